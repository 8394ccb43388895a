/*
 * Shows one legal page in a web view, or else the list of them with the licence text below. The
 * query of the address decides: a row of the list leads to filePath.LEGAL with the id of its view
 * as the query, and a query that names no view gives the list.
 */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { element, make, markup } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { card, pageRow, siteRow } from '../page/rows.ts';
import { showSite } from '../page/web.ts';

const views = {
  legal_warranty_url: [items.WarrantyTextLink, items.Warranty_Info_Link],
  legal_regulatory_url: [items.RegulatoryTextLink, items.Regulatory_Info_Link],
  legal_gpl_url: [items.GPLTextLink, items.GPL_Info_Link],
} as const;

const content = element('content');
/**
 * The whole query has to match, so '?legal_gpl_url&x=1' finds no view.
 */
const view = Object.entries(views).find(([id]) => location.search === `?${id}`);

if (view) {
  const [id, [title, address]] = view;
  content.className = 'web';
  showSite(content, id, address, title);
  startPage({ title, back: filePath.LEGAL, onResume: stay });
} else {
  // Some languages part their paragraphs with markup, others with empty lines.
  const paragraphs = items.EULA.split(/(?:\s*<br\s*\/?>){2,}|\n\s*\n/);
  // A single break stays inside its paragraph, since the split needs two in a row or an empty
  // line.
  content.append(
    card(
      ...Object.entries(views).map(([id, [title]]) => pageRow(title, `${filePath.LEGAL}?${id}`)),
      siteRow(items.MorvexPrivacyPolicy, items.Morvex_Privacy_Policy_Link),
      pageRow(items.ThirdPartyPolicy, filePath.THIRD_PARTY_POLICIES),
    ),
    make('article', { className: 'prose licence' }, ...paragraphs.map(text => make('p', {}, markup(text)))),
  );
  startPage({ title: items.LegalLabel, back: filePath.MORE_SETTING_ABOUT, onResume: stay });
}
