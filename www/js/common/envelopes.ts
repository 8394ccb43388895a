/**
 * The cloud service only hands a device's messages on. Each travels as a CDATA section in an envelope,
 * a `plugin` element that names its recipient.
 */
import { writeXml } from './xml.ts';

export const envelope = (address: object, message: object | string): string =>
  writeXml({
    plugin: { ...address, content: { __cdata: typeof message === 'string' ? message : writeXml(message) } },
  });

/** A whole request. `sharedContent` travels once for all its envelopes. */
export const request = (envelopes: readonly string[], sharedContent?: string): string =>
  `<plugins>${envelopes.join('')}${writeXml({ sharedContent })}</plugins>`;
