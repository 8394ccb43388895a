/*
 * Shows the site at the address from the texts inside the page, under the app's name and without
 * the menu.
 */
import { items } from '../../lang/lang.ts';
import { element } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { showSite } from '../page/web.ts';

showSite(element('content'), 'app_store', items.HybridDaluAppUrl, items.app_name);
startPage({ title: items.app_name, menu: false, onResume: stay });
