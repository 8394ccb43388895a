import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { element } from '../page/element.ts';
import { loadUrl } from '../util/navigation.ts';
import { startSetupScreen } from './screen.ts';

/** Each instruction on its own, so that it can be read. */
const instructions = items.heaterEulaTextView.split(/<br\s*\/?>/).filter(Boolean);
element('safety').innerHTML = instructions.map(text => `<p>${text}</p>`).join('');

element('acceptEula').addEventListener('click', () => loadUrl(filePath.EDIT_DALU_DETAILS));
startSetupScreen({ title: undefined });
