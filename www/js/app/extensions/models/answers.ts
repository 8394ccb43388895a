/** Turns what the shell and the cloud service answer about a device into names and values. */

import type { DeviceRecord, Values } from '../../../common/device_record.ts';
import { parseXml, readElement, type XmlRecord, type XmlValue } from '../../../common/xml.ts';

const listOf = (value: XmlValue | undefined): XmlValue[] =>
  value === undefined ? [] : Array.isArray(value) ? value : [value];
const isRecord = (value: XmlValue | undefined): value is XmlRecord =>
  typeof value === 'object' && !Array.isArray(value);

/** The names and values of a list of `attribute` elements, or nothing when the element is no such list. */
function readAttributes(element: XmlValue | undefined): Values | undefined {
  if (!isRecord(element) || !('attribute' in element)) return undefined;
  const attributes = listOf(element['attribute']).filter(isRecord);
  return Object.fromEntries(attributes.map(({ name, value }) => [String(name), value]));
}

/** One device of the cloud's answer. An answer about none, or about several, says nothing. */
export function readCloudAnswer(answer: Document | Element): Values {
  const root = answer instanceof Document ? answer.documentElement : answer;
  const { plugin } = (root.nodeName === 'plugins' ? readElement(root) : {}) as XmlRecord;
  if (!isRecord(plugin)) return {};
  return Object.assign(
    {},
    ...Object.entries(plugin).map(([name, value]) => readAttributes(value) ?? { [name]: value }),
  );
}

/** A cloud record given as text. Its attributes, when it has any, are all that counts. */
export function readCloudRecord(text: string): Values {
  const root = parseXml(text)?.documentElement;
  const plugin = root?.nodeName === 'plugin' ? readElement(root) : {};
  return isRecord(plugin) ? (readAttributes(plugin['attributeLists']) ?? plugin) : {};
}

/**
 * The shell's answer, flat. It may be the device's record, and attributes may come in a list of their own, each as a
 * value or as an object with one.
 */
export function readShellAnswer({ attributeList, ...given }: Values): Values {
  const { attributes, deviceCapabilities, properties, information, ...answer } =
    given as Partial<DeviceRecord>;
  const list: Values = typeof attributeList === 'string' ? JSON.parse(attributeList) : (attributeList ?? {});
  const plain = (data: unknown) => (data && typeof data === 'object' && 'value' in data ? data.value : data);
  return {
    ...answer,
    ...attributes,
    ...deviceCapabilities,
    ...properties,
    ...information,
    ...Object.fromEntries(Object.entries(list).map(([name, data]) => [name, plain(data)])),
  };
}
