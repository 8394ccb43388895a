import { table } from './table.ts';
import { escapeMarkup } from './text.ts';

/**
 * An element as plain data. One that holds only text is that text. Any other is a record with a field
 * for each child (a list, when there are several of one name), its attributes named with a leading "_",
 * and a CDATA section as `__cdata`.
 */
export type XmlValue = string | XmlRecord | XmlValue[];
export interface XmlRecord {
  [field: string]: XmlValue;
}

/** Null for what isn't XML. */
export function parseXml(text: string): Document | null {
  const document = new DOMParser().parseFromString(text.trim(), 'application/xml');
  return document.querySelector('parsererror') ? null : document;
}

/** The text of the first element that fits, or none. */
export const textIn = (source: ParentNode | undefined, selector: string): string =>
  source?.querySelector(selector)?.textContent ?? '';

export function readElement(element: Element): XmlValue {
  const record: XmlRecord = table();
  for (const { name, value } of element.attributes) record[`_${name}`] = value;
  for (const child of element.children) {
    const value = readElement(child);
    const before = record[child.nodeName];
    record[child.nodeName] = before === undefined ? value : [before, value].flat();
  }
  const sections = [...element.childNodes].filter(node => node.nodeType === Node.CDATA_SECTION_NODE);
  if (sections.length) record['__cdata'] = sections.map(node => node.nodeValue).join('');
  return Object.keys(record).length ? record : (element.textContent ?? '');
}

/** No XML may hold these, however they are escaped. */
const impossible = /[^\t\n\r\x20-\uD7FF\uE000-\uFFFD\u{10000}-\u{10FFFF}]/gu;

function writeField(name: string, value: unknown): string {
  if (Array.isArray(value)) return value.map(item => writeField(name, item)).join('');
  if (value === undefined) return '';
  if (name === '__cdata') return `<![CDATA[${String(value).replaceAll(']]>', ']]]]><![CDATA[>')}]]>`;
  if (typeof value !== 'object' || !value) return `<${name}>${escapeMarkup(String(value ?? ''))}</${name}>`;
  const fields = Object.entries(value);
  const attributes = fields.filter(([field]) => /^_[^_]/.test(field));
  const children = fields.filter(field => !attributes.includes(field));
  const start = [name, ...attributes.map(([field, text]) => `${field.slice(1)}="${escapeMarkup(text)}"`)];
  return `<${start.join(' ')}>${writeXml(Object.fromEntries(children))}</${name}>`;
}

/** Every field as an element, in the record's order. */
export const writeXml = (record: object): string =>
  Object.entries(record)
    .map(([name, value]) => writeField(name, value))
    .join('')
    .replace(impossible, '');
