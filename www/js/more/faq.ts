/*
 * Shows the help site from the texts inside the page, with the FAQ title on both.
 */
import { items } from '../../lang/lang.ts';
import { element } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { showSite } from '../page/web.ts';

showSite(element('content'), 'faq', items.Help_Url, items.SetupInstructions_FAQ);
startPage({ title: items.SetupInstructions_FAQ, onResume: stay });
