/** The devices need new firmware before their rules can be shown. */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { element } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { loadUrl } from '../util/navigation.ts';

startPage({ title: items.RulesListTitle, back: filePath.DEVICE_LIST });

element('update_now').addEventListener('click', () => loadUrl(filePath.MORE_NEW_FIRMWARE));
