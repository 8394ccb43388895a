/**
 * The cloud service only hands a device's messages on. Each travels as a CDATA section in an envelope,
 * a `plugin` element that names its recipient.
 */
import { writeXml } from './xml.ts';

export const envelope = (address: object, message: object | string): string =>
  writeXml({
    plugin: { ...address, content: { __cdata: typeof message === 'string' ? message : writeXml(message) } },
  });

/** A whole request. `sharedContent` travels once for all its envelopes, in the form that the shell has given it. */
export function request(envelopes: readonly string[], sharedContent?: string): string {
  const shared = sharedContent ? `<sharedContent>${sharedContent}</sharedContent>` : '';
  return `<plugins>${envelopes.join('')}${shared}</plugins>`;
}
