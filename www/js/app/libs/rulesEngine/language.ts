/**
 * The texts in which an appliance keeps what a rule does and on what condition:
 *
 *     attribute.Mode='High' attribute.SetTemperature=70 notify(BOTH,'HeaterOn',attribute.FriendlyName)
 *     attribute.Mode=='Ready' and attribute.NoWater~=1
 *     attribute_changes_to('Mode', 'Brewed')
 */
import type { Action, Notification, Term, Value } from './rule.ts';

const CHANGES_TO = 'attribute_changes_to';

/** Texts may come from people. Nothing in them can end the quotes, the line or the section that they stand in. */
const quote = (text: string): string =>
  `'${text
    .replaceAll("'", '’')
    .replace(/[\p{Cc}\p{Zl}\p{Zp}]/gu, '')
    .replace(/\]\]+>+/g, '')}'`;

function writeValue(value: Value): string {
  const text = String(value);
  if (/^[-+]?\d+$/.test(text)) return String(BigInt(text));
  return /^(true|false|-?Infinity)$/.test(text) ? text : quote(text);
}

const writeNotification = ({ platform, message, replacements }: Notification): string =>
  `notify(${[platform, quote(message), ...replacements.map(name => `attribute.${name}`)]}) `;

export const writeAction = (action: Action): string =>
  Object.entries(action)
    .map(([name, value]) =>
      Array.isArray(value)
        ? value.map(writeNotification).join('')
        : `attribute.${name}=${writeValue(value ?? '')} `,
    )
    .join('');

function writeTerm({ key, value, logic, method }: Term): string {
  const joined = logic ? ` ${logic} ` : '';
  if (method) return `${joined}${method}('${key}', ${writeValue(value)})`;
  const [, not, text] = /^(!?)(.*)$/s.exec(String(value))!;
  return `${joined}attribute.${key}${not ? '~=' : '=='}${writeValue(text!)}`;
}

export const writeCondition = (terms: readonly Term[]): string => terms.map(writeTerm).join('');

// Appliances are free with blanks, and some leave quotes out or behind. Nothing parts terms without logic.
const value = String.raw`\s*(?:'(?<quoted>[^']*)'|(?<bare>(?:(?!attribute[._])[^\s'(),])*))'*`;
const attribute = String.raw`attribute\.(?<name>[^\s=~'(),]+)\s*(?<operator>==?|~=)`;
const change = String.raw`${CHANGES_TO}\s*\(\s*'?(?<key>[^\s',]*)'?\s*,`;
const message = String.raw`\s*(?:'(?<message>.*?)'|(?<word>[^,)]*))`;
const replacements = String.raw`(?<replacements>(?:\s*,\s*attribute\.[^\s,)]+)*)`;

const items = new RegExp(
  String.raw`notify\s*\((?<platform>[^,)]*)(?:,${message})?${replacements}\s*\)|${attribute}${value}`,
  'gs',
);
const terms = new RegExp(String.raw`(?<logic>(?:\b(?:and|or)\s+)*)(?:${change}|${attribute})${value}`, 'g');

type Found = Record<string, string | undefined>;
const findAll = (pattern: RegExp, text: string): Found[] =>
  Array.from(text.matchAll(pattern), ({ groups }) => groups as Found);

const readValue = ({ operator, quoted, bare }: Found): string =>
  (operator === '~=' ? '!' : '') + (quoted ?? bare ?? '');

const readNotification = ({ platform, message, word, replacements }: Found): Notification => ({
  platform: (['BOTH', 'ANDROID'] as const).find(name => platform?.includes(name)) ?? 'IOS',
  message: message ?? word?.trim() ?? '',
  replacements: Array.from(replacements!.matchAll(/attribute\.([^\s,]+)/g), ([, name]) => name!),
});

/** What isn't in the language is passed over. */
export function readAction(text: string): Action {
  const action: Action = {};
  for (const found of findAll(items, text)) {
    if (found.name) action[found.name] = readValue(found);
    else action.notifications = [...(action.notifications ?? []), readNotification(found)];
  }
  return action;
}

export const readCondition = (text: string): Term[] =>
  findAll(terms, text).map(found => ({
    key: (found.key ?? found.name)!,
    value: readValue(found),
    ...(found.logic && { logic: found.logic.includes('and') ? 'and' : 'or' }),
    ...(found.key !== undefined && { method: CHANGES_TO }),
  }));
