/*
 * Lists partners' policies as a card of rows that lead to their sites, with the way back to the
 * legal page.
 */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { element } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { card, siteRow } from '../page/rows.ts';

/**
 * Each id serves twice: as the key of the site's address in `items`, and as the row's element id.
 */
const policies = [
  ['Rodod_Odo_info_link', items.ThirdPartyPolicy_Rodod_Odo],
  ['ZuRodaze_info_Link', items.ThirdPartyPolicy_ZuRodaze],
  ['Videro_info_Link', items.ThirdPartyPolicy_Videro],
  ['Doruvovu_Telvarn_info_Link', items.ThirdPartyPolicy_Doruvovu_Telvarn],
  ['Quindel_info_Link', items.ThirdPartyPolicy_Quindel],
] as const;

element('content').append(
  card(...policies.map(([id, brand]) => Object.assign(siteRow(brand, items[id]), { id }))),
);
startPage({ title: items.Third_party_heading, back: filePath.LEGAL, onResume: stay });
