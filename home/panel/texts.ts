/*
 * Builds a page of all the English texts that the topic files hold, filled with sample values, and
 * lets a search box narrow it. The tables are loaded first, then sorted into topics and written
 * into the document as one section each. The search works on those drawn sections and not on the
 * tables, so they must be in place before the first run of filter.
 */
import { fillMarkup } from '../../www/js/common/text.ts';
import { type EnglishKey, texts } from '../../www/lang/en.ts';

type Table = Partial<Record<EnglishKey, string>>;

/**
 * Eager loading gives the modules themselves and not promises, so the topics can be built at once.
 */
const modules = import.meta.glob<Record<string, Table>>('../../www/lang/en/*.ts', { eager: true });

/** What stands in the slots, for texts whose values aren't a rule, a device and times. */
const samples: Partial<Record<EnglishKey, string[]>> = {
  SetupPlugin_UnsecureNetwork: ['Home Wi-Fi'],
  Setup_HomeConnect_AlertMessage: ['Home Wi-Fi'],
  ExportConfirmation: ['anna@example.com'],
  InvalidEmailMessage: ['anna@'],
  ExportNextEmailDay: ['1'],
  ExportNextEmailDays: ['12'],
  FWUPGRADE_IN_QUE: ['5'],
  CitySelectedMessage: ['Chicago'],
  youHaveSetTheLocation: ['Chicago'],
  WeakSignalAlertMessage: ['Reading lamp'],
  Devices_Remote_MotionSensedYesterday: ['7:30 pm'],
  TurnOnAt: ['7:30 pm'],
  TurnOffAt: ['7:30 pm'],
  RuleDetail_EndTimeOn: ['7:30 pm'],
  RuleDetail_EndTimeOff: ['7:30 pm'],
  RuleDetail_AfterMotionStopsStaysOff: ['5 minutes'],
  RuleDetail_AfterMotionStopsStaysOn: ['5 minutes'],
  RuleDetail_AfterMotionStopsTurnsOff: ['5 minutes'],
  RuleDetail_AfterMotionStopsTurnsOn: ['5 minutes'],
  RuleConflictSimpleAndTimer: ['Evening', 'Turns On', 'Reading lamp', '7:30 pm'],
  RuleConflictSensorRuleWithMotionON: [
    'Evening',
    'Turns On Reading lamp',
    'Hall sensor',
    '7:30 pm',
    '9:00 pm',
  ],
  RuleConflictSensorRuleWithMotionAllDayON: ['Evening', 'Turns On Reading lamp', 'Hall sensor'],
  RuleConflictNotifyRule: ['Evening', '7:30 pm', '9:00 pm'],
  RuleConflictNest: ['Evening.'],
  ReportaProblem_Thankyou_Suggession: ['Setup', 'Light Switch'],
  ReportaProblemEmailTemplate: [
    'Anna',
    'anna@example.com',
    'Light Switch',
    'Setup',
    "It won't connect",
    '555 0100',
  ],
};
/**
 * Used for each key without samples of its own, in the order in which rule texts name them.
 */
const ruleValues = ['Evening', 'Reading lamp', 'Hall sensor', '7:30 pm', '9:00 pm'];

/** The text as a screen shows it, with marks around what the screen puts in or joins to it. */
function show(key: EnglishKey): string {
  // Slots written as %@ or as a digit in brackets become the same marked slot, which fillMarkup
  // fills below. A single space at either end means that a screen joins something there, so "Turns
  // on " gains a marked "…" after it.
  const text = texts[key]
    .replace(/%@|\[\d\]/g, '<mark>%@</mark>')
    .replace('%d', '<mark>15</mark>')
    .replace('@@@', '<mark>123456</mark>')
    .replace(/^ (?=\S)/, '<mark>…</mark> ')
    .replace(/(?<=\S) $/, ' <mark>…</mark>');
  return fillMarkup(text, ...(samples[key] ?? ruleValues));
}

const order = Object.keys(texts);
/**
 * A topic is named after its file: a path that ends in /motion_rules.ts gives "motion rules". Keys
 * that texts lacks are dropped, because show would find no text for them. Topics then follow the
 * place of their first key in texts.
 */
const topics = Object.entries(modules)
  .map(([file, exports]) => ({
    name: file.replace(/.*\/|\.ts$/g, '').replace('_', ' '),
    keys: Object.values(exports).flatMap(table =>
      Object.keys(table).filter(key => Object.hasOwn(texts, key)),
    ),
  }))
  .sort((one, other) => order.indexOf(one.keys[0]!) - order.indexOf(other.keys[0]!));

for (const { name, keys } of topics) {
  const section = document.createElement('section');
  // Set as HTML because show returns marks as tags, which would otherwise appear as plain
  // characters.
  section.innerHTML = `<h2>${name}</h2><dl>${keys
    .map(key => {
      const isLong = texts[key as EnglishKey].length > 1500;
      return `<div${isLong ? ' class="long"' : ''}><dd>${show(key as EnglishKey)}</dd><dt>${key}</dt></div>`;
    })
    .join('')}</dl>`;
  document.body.append(section);
}

const search = document.querySelector('input')!;
const found = document.querySelector('output')!;

function filter(): void {
  const wanted = search.value.toLowerCase();
  let count = 0;
  for (const section of document.querySelectorAll('section')) {
    const entries = [...section.querySelectorAll('div')];
    // An entry's content holds both the text and its key, so either can be searched for, in upper
    // or lower case. The sample values count too.
    for (const entry of entries) entry.hidden = !entry.textContent.toLowerCase().includes(wanted);
    const shown = entries.filter(entry => !entry.hidden).length;
    // A topic without a match hides its heading as well.
    section.hidden = !shown;
    count += shown;
  }
  found.textContent = `${count} texts`;
}
search.oninput = filter;
// Run once by hand, so that the count stands there before anything is typed.
filter();
