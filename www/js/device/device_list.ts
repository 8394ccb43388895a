/** The place of the page app's older list. Until that is built, it shows the widget app's own. */
import { openList } from '../page/list_page.ts';

openList();
