/** The widget app's entry page. */
import { openList } from './list_page.ts';

openList();
