/*
 * Shows a help site inside the page: the address that the session holds, or else the general one
 * from the texts.
 */
import { items } from '../../lang/lang.ts';
import { session } from '../common/storage.ts';
import { element } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { showSite } from '../page/web.ts';

showSite(element('content'), 'help_center', session.HELP_URL.get() ?? items.Help_Url, items.HelpCenter);
startPage({ title: items.HelpCenter, menu: false, onResume: stay });
