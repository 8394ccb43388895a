/** Rules between the XML that appliances give and take, and the records that the app works on. */

import { parseXml, readElement, writeXml, type XmlRecord, type XmlValue } from '../../../common/xml.ts';
import { readAction, readCondition, writeAction, writeCondition } from './language.ts';
import type { EngineRule, Parameters, RuleTemplate } from './rule.ts';

const actions = ['action-start', 'action-done', 'action-fail'] as const;

const OFFLINE = '3';

const codesIn = (document: Document | null): string[] =>
  Array.from(document?.querySelectorAll('errorCode') ?? [], code => code.textContent);

/** An appliance answers with bare elements, the cloud service with a whole document. */
const parseAnswer = (answer: string) =>
  parseXml(answer.includes('<?xml') ? answer : `<answer>${answer}</answer>`);

/** No code gives "". */
export const errorCode = (answer: string): string => codesIn(parseAnswer(answer)).join('');

/** It may have been about to name an error. */
export const isBrokenOff = (answer: string): boolean => answer.trim().startsWith('<') && !parseAnswer(answer);

function findRules(document: Document): Element[] | null {
  const root = document.documentElement;
  const codes = codesIn(document).map(code => code.trim());
  if (codes.some(code => !['', '0'].includes(code))) return null;
  if (root.nodeName === 'rule') return [root];
  const list = document.querySelector(
    'rules:root, :is(ruleList, answer):root > rules, plugins:root > plugin > rules',
  );
  if (list) return [...list.children].filter(({ nodeName }) => nodeName === 'rule');
  // An appliance without rules may also say nothing at all, or nothing but its error code.
  const isBare = ['answer', 'errorCode'].includes(root.nodeName) && !document.querySelector('rule');
  if (isBare && (codes.includes('0') || !root.textContent.trim())) return [];
  // Or it leaves the list out. So does the cloud service for one that it can't reach.
  const isOffline = document.querySelector('plugin > status')?.textContent.trim() === OFFLINE;
  return ['ruleList', 'plugins'].includes(root.nodeName) && !isOffline ? [] : null;
}

/** Only a CDATA section is in the rule language; plain text stays what it is. */
const readText = <Read>(value: XmlValue, read: (text: string) => Read): Read | XmlValue => {
  const text = value === '' ? value : (value as XmlRecord)['__cdata'];
  return typeof text === 'string' ? read(text) : value;
};

/** Names, times and the like are the same in a CDATA section as without. */
const plainFields = (record: XmlRecord): XmlRecord => {
  const plain = (value: XmlValue) =>
    Object.keys(value).join() === '__cdata' ? (value as XmlRecord)['__cdata']! : value;
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, plain(value)]));
};

function readParameters(parameters: XmlRecord = {}): Parameters {
  const read: Record<string, unknown> = plainFields(parameters);
  const { 'when-days': days } = read;
  const { conditions } = parameters;
  if (days !== undefined) read['when-days'] = days ? String(days).split(',') : [];
  if (conditions !== undefined) {
    const { condition = [] } = conditions as XmlRecord;
    read['conditions'] = { condition: [condition].flat().map(text => readText(text, readCondition)) };
  }
  for (const name of actions) {
    if (parameters[name] !== undefined) read[name] = readText(parameters[name], readAction);
  }
  return read;
}

/** The rules of an appliance's answer, or null when it is no answer but a refusal. */
export function toJSON(answer: string): EngineRule[] | null {
  const document = parseXml(answer) ?? parseAnswer(answer);
  const rules = document && findRules(document);
  if (!rules) return null;
  return rules
    .filter(rule => rule.children.length)
    .map(element => {
      const { _xmlns, ...rule } = plainFields(readElement(element) as XmlRecord);
      return {
        ...rule,
        parameters: readParameters(rule['parameters'] as XmlRecord | undefined),
      } as unknown as EngineRule;
    });
}

/** The templates of an appliance's answer, or null when it is a refusal. */
export function readTemplates(answer: string): RuleTemplate[] | null {
  const list = parseXml(answer)?.querySelector('templates');
  if (!list) return null;
  return Array.from(list.querySelectorAll(':scope > template'), ({ children }) => {
    const fields = Array.from(children, ({ nodeName, textContent }) => [nodeName, textContent]);
    return Object.fromEntries(fields);
  });
}

const writeText = <Part>(part: Part | string | undefined, write: (part: Part) => string): unknown =>
  typeof part === 'object' ? { __cdata: write(part as Part) } : part;

export const toXML = (rules: readonly EngineRule[]): string =>
  rules
    .map(rule => {
      const { parameters } = rule;
      const { 'when-days': days, conditions } = parameters;
      const written: Record<string, unknown> = { ...parameters, 'when-days': days?.join() };
      if (conditions) {
        written['conditions'] = {
          condition: conditions.condition.map(group => writeText(group, writeCondition)),
        };
      }
      for (const name of actions) written[name] = writeText(parameters[name], writeAction);
      return writeXml({ rule: { ...rule, parameters: written } });
    })
    .join('');
