import { describe, expect, test } from 'vitest';
import { units } from './en/units.ts';
import { type EnglishKey, texts as english } from './en.ts';

type Table = Partial<Record<string, string | null>>;

/** Every table that stands in this folder, a new one too. */
const tables = import.meta.glob<Table>(['./??.ts', './en_UK.ts'], { eager: true, import: 'texts' });
const sources = import.meta.glob<string>('./??/*.ts', { eager: true, import: 'default', query: '?raw' });
const pages = import.meta.glob<string>('../**/*.html', { eager: true, import: 'default', query: '?raw' });

/** Texts that a table may fill and join in its own way. */
const filledOtherwise: Record<string, string[]> = {
  './de.ts': ['SetupPlugin_UnsecureNetwork'],
  './es.ts': ['SetupPlugin_UnsecureNetwork', 'EmailInfo1'],
  './en_UK.ts': [
    'Setup_Unsuccessful',
    'Devices_Remote_MotionSensed',
    'SetupPlugin_UnsecureNetwork',
    'EmailInfo1',
  ],
  './ja.ts': ['Devices_Remote_MotionSensed', 'SetupPlugin_UnsecureNetwork'],
  './cs.ts': [
    'Devices_Remote_MotionSensed',
    'SetupPlugin_UnsecureNetwork',
    'EmailInfo1',
    'youHaveSetTheLocation',
  ],
  './ko.ts': ['Devices_Remote_MotionSensed', 'SetupPlugin_UnsecureNetwork'],
  './ru.ts': ['Devices_Remote_MotionSensedYesterday', 'SetupPlugin_UnsecureNetwork', 'InvalidEmailMessage'],
};

/** The start page cuts its status line at the first comma. */
const statusTexts = [
  'AppStatusLookingForHomeNetwork',
  'AppStatusDiscoveringNetworks',
  'AppStatusConnectingHomeNetwork',
  'AppStatusEnablingRemoteAccees',
  'OpenningConnection',
] satisfies EnglishKey[] as string[];

/** A name, a time or a number joins these without a blank of its own. */
const joinedTexts = [
  'today',
  'EmailInfo1',
  'Videro',
  'Doruvovu',
  'ZuRodaze',
  'RododOdo',
  'ConnectedTo',
  'ExportNextEmail',
  'ExportNextEmailWillArrive',
  'And',
  'spaceDayDot',
  'spaceDaysDot',
] satisfies EnglishKey[] as string[];

const writtenWithoutBlanks = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;

const placesIn = (text: string): string => (text.match(/%@|@@@|%d|\[\d\]/g) ?? []).sort().join(' ');

const isSoundMarkup = (text: string): boolean => {
  const { body } = new DOMParser().parseFromString(text, 'text/html');
  const elements = [...body.querySelectorAll('*')];
  const closed = text.match(/<\/(b|span|sup|ul|ol|li)>/g) ?? [];
  return (
    elements.every(element => element.matches('br, b, span, sup, ul, ol, li')) &&
    elements.every(element => element.getAttributeNames().every(name => /^(class|id|name)$/.test(name))) &&
    elements.filter(element => !element.matches('br')).length === closed.length
  );
};

function* faultsOf(table: Table, otherwise: string[] = []): Generator<string> {
  for (const [key, text] of Object.entries(table)) {
    if (text === null || text === undefined) continue;
    const isOther = otherwise.includes(key);
    const places = placesIn(english[key as EnglishKey] ?? text);
    if (!text.trim()) yield `${key} is empty`;
    if (placesIn(text) !== places && !isOther) yield `${key} needs these places: ${places}`;
    if (!isSoundMarkup(text)) yield `${key} has unsound markup`;
    if (statusTexts.includes(key) && text.includes(',')) yield `${key} has a comma`;
    if (joinedTexts.includes(key) && !isOther && text === text.trim() && !writtenWithoutBlanks.test(text))
      yield `${key} has no blank at its end`;
  }
}

describe.each(Object.entries(tables))('%s', (file, table) => {
  test('has sound texts', () => {
    const all = Object.keys(english);
    const lacking = all.filter(key => !table[key]);
    // A table that has just been begun would name nearly all of them.
    const names = lacking.length < all.length / 2 ? `: ${lacking.join(', ')}` : '.';
    if (lacking.length) console.info(`${lacking.length} texts are missing and show in English${names}`);
    expect([...faultsOf(table, filledOtherwise[file])]).toEqual([]);
  });
});

/** Names of products, and texts that these tables have always had in English words of their own. */
// biome-ignore format: a list to skim, not to read
const inLatinLetters = [
  'DefaultName_TavrelMotion', 'DefaultName_DaluRododOdo', 'DefaultName_DaluSmart', 'DefaultName_TelVarnIron',
  'DefaultName_PetFeeder', 'DataExport_Email', 'DataExport_LastExport', 'GPS', 'demoRodododo', 'demoHeater',
  'demoHumidifier', 'demoAirPurifier', 'demoPageVantor', 'Led_EditDevice_DeviceID', 'NewMotionRuleTitle',
  'NewTimeIntervalRuleTitle', 'askAllowAccessLocation', 'tellus_email_heading', 'MorvexString',
];

test.each([
  ['ru', /\p{Script=Cyrillic}/u],
  ['ja', /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u],
  ['ko', /\p{Script=Hangul}/u],
  ['zh', /\p{Script=Han}/u],
])('no English was copied into the table %s', (language, script) => {
  // A text that is meant to be the English one refers to it.
  const source = Object.entries(sources).flatMap(([file, text]) =>
    file.startsWith(`./${language}/`) ? text : [],
  );
  const referred = [...source.join('').matchAll(/(\w+):\s+english\./g)].map(([, key]) => key);
  if (language === 'ko') referred.push(...Object.keys(units));
  const copied = Object.entries(tables[`./${language}.ts`]!)
    .filter(([, text]) => /[a-z]{2}/i.test(text!) && !/^(https:|\S+@)/.test(text!) && !script.test(text!))
    .filter(([key]) => !referred.includes(key) && !inLatinLetters.includes(key));
  expect(copied).toEqual([]);
});

test('a fault is found and named', () => {
  const faults = faultsOf({
    ExportConfirmation: 'Jetzt senden?',
    RuleConflictNest: 'Konflikt mit <b>%@',
    Password: 'Ohne <space>',
    AppStatusConnectingHomeNetwork: 'Moment, bitte',
    ConnectedTo: 'Verbunden mit',
  });
  expect([...faults]).toEqual([
    'ExportConfirmation needs these places: %@',
    'RuleConflictNest has unsound markup',
    'Password has unsound markup',
    'AppStatusConnectingHomeNetwork has a comma',
    'ConnectedTo has no blank at its end',
  ]);
});

test('the English texts have the places that screens fill', () => {
  const places = {
    RuleDuplicateText: 1,
    RuleConflictSimpleAndTimer: 4,
    RuleConflictSensorRuleWithMotionON: 5,
    RuleConflictSensorRuleWithMotionAllDayON: 3,
    RuleConflictNotifyRule: 3,
    RuleConflictNotifyRuleAllDay: 1,
    RuleConflictNest: 1,
    InvalidEmailMessage: 1,
    ExportConfirmation: 1,
    ExportNextEmailDay: 1,
    ExportNextEmailDays: 1,
    Devices_Remote_MotionSensedYesterday: 1,
    WeakSignalAlertMessage: 1,
  };
  const found = Object.keys(places).map(key => [key, english[key as EnglishKey].split('%@').length - 1]);
  expect(Object.fromEntries(found)).toEqual(places);
  expect(english.ifttt_URL.split('@@@')).toHaveLength(2);
});

test('every text that a page names exists', () => {
  const unknown = Object.entries(pages).flatMap(([page, markup]) =>
    [...markup.matchAll(/_(?:key|label)="([^"]+)"/g)]
      .filter(([, key]) => !Object.hasOwn(english, key!))
      .map(([, key]) => `${page}: ${key}`),
  );
  expect(unknown).toEqual([]);
});
