/**
 * The page app's device list, which has the widget app inside it.
 *
 * The widget app comes first: both answer the shell, and each only adds to what is there.
 */
import { items } from '../../lang/lang.ts';
import { start } from '../app/features/app/dalu.ts';
import { page } from '../dalu.ts';

page.MORE_MENU_PAGE = true;
document.querySelector('.more_tab_icon')!.ariaLabel = items.More;
document.querySelector('.reachabilityIcon')!.ariaLabel = items.NoNetwork_Title;

start({ isSmartCache: false }).finally(() => {
  document.getElementById('dalu_light')!.hidden = false;
});
