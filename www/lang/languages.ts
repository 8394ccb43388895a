/*
 * Decides which translation, if any, is laid over English for a phone's locale on a given page.
 * The list pairs locales with a loader and with the pages to leave out, and chooseLanguage
 * searches it without loading anything; the caller runs the loader of the entry it gets back.
 */
import type { Translation } from './en.ts';

export interface Language {
  /** The phone's locales that choose it, compared letter by letter. */
  locales: readonly string[];
  /** Its table. A language without one shows English. */
  load?: () => Promise<{ texts: Translation }>;
  /** Pages that don't carry it, and show English instead. */
  missingOn?: readonly string[];
}

/**
 * Spread into the Russian entry's missingOn, which with its own two pages comes to 14.
 */
const energyAndNotificationPages = [
  'device/data_export',
  'device/edit_cost_per',
  'device/export_email',
  'device/export_interval',
  'device/power_threshold_settings',
  'rules/edit_notify_rule',
  'rules/notify_message',
  'rules/notify_rule',
  'rules/notify_rule_details',
  'rules/orlant_what_happens',
  'rules/select_controlled_switches',
  'rules/select_orlants',
];

/** The languages laid over English. Every other locale sees English alone. */
export const languages: readonly Language[] = [
  { locales: ['de_DE'], load: () => import('./de.ts') },
  { locales: ['es_ES', 'es_US'], load: () => import('./es.ts') },
  { locales: ['fr_FR', 'fr_CA'], load: () => import('./fr.ts') },
  {
    locales: ['it_IT'],
    // The import sits inside a function, so the table is fetched only when the loader is called.
    load: () => import('./it.ts'),
    missingOn: [
      'debug_views',
      'edit_dalu_details',
      'get_started',
      'setup_email',
      'setup_name',
      'setup_success',
      'device/auto_set_threshold',
      'device/device_list',
      'more/nest',
      'rules/nest_rule',
    ],
  },
  {
    locales: ['ja_JP'],
    load: () => import('./ja.ts'),
    missingOn: ['debug_views', 'eula', 'led/device/led_edit_device'],
  },
  {
    locales: ['ko_KR'],
    load: () => import('./ko.ts'),
    missingOn: ['debug_views', 'eula', 'led/device/led_edit_device'],
  },
  {
    locales: ['ru_RU'],
    load: () => import('./ru.ts'),
    missingOn: ['debug_views', 'device/auto_set_threshold', ...energyAndNotificationPages],
  },
  { locales: ['zh_CN'], load: () => import('./zh.ts') },
];

/**
 * Yields undefined for a null locale, an unlisted one or a page in missingOn, and all three mean
 * English. For example, es_US on index gives the Spanish entry, while it_IT on more/nest gives
 * undefined. Page names must match exactly, and an entry without missingOn counts as present
 * everywhere.
 */
export const chooseLanguage = (locale: string | null, page: string): Language | undefined =>
  languages.find(
    ({ locales, missingOn = [] }) => locale !== null && locales.includes(locale) && !missingOn.includes(page),
  );
