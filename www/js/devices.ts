/** The widget app's entry page. */
import { openList } from './page/list_page.ts';

openList();
