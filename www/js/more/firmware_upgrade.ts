/** Firmware is updated in the widget app. This page takes no place in the history, or going back would end here. */
import { FIRMWARE_SCREEN } from '../common/more_menu.ts';
import { filePath, pageAddress } from '../common/pages.ts';
import { session } from '../common/storage.ts';

session.FROM_SAVE_RULE_PAGE.remove();
location.replace(pageAddress(filePath.DEVICE_LIST + FIRMWARE_SCREEN));
