/** Every page of the app, for those who work on it. */
import { filePath } from './common/pages.ts';
import { element } from './page/element.ts';
import { startPage, stay } from './page/frame.ts';
import { card, linkRow } from './page/rows.ts';
import { loadUrl } from './util/navigation.ts';

const pages: string[] = import.meta.env['PAGES'];
const rows = pages
  .filter(path => path !== filePath.DEBUG_VIEWS)
  .sort()
  .map(path => linkRow({ label: path }, () => loadUrl(path)));

element('content').append(card(...rows));
startPage({ menu: false, back: false, onResume: stay });
