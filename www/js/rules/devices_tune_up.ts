/** The devices need new firmware before their rules can be shown. */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import * as daluUtil from '../dalu_util.ts';
import { element } from '../page/element.ts';
import { startPage } from '../page/frame.ts';

startPage({ title: items.RulesListTitle, back: filePath.DEVICE_LIST });

element('update_now').addEventListener('click', () => daluUtil.loadUrl(filePath.MORE_NEW_FIRMWARE));
