/** Where the start page leads. The list is the widget app's own, as on its entry page. */
import { openList } from '../page/list_page.ts';

openList();
