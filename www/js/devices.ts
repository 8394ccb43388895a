/** The widget app's entry page. */
import { start } from './app/features/app/dalu.ts';
import { local } from './common/storage.ts';
import { setMarkup } from './common/text.ts';

const header = document.getElementById('pageHeader')!;
const looking = document.getElementById('lookingForDevices')!;

// The start page left it in the phone's language.
setMarkup(looking, local.LookingForDevices.get() ?? '');
// Firmware updates fill the screen, and a widget that the address names looks for no others.
header.hidden = location.href.includes('showFirmwareUpdate');
looking.hidden = header.hidden || location.search.includes('widget=');

start({ isSmartCache: true });
