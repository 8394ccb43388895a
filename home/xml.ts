/** How devices and the cloud read XML: by the names of elements, and not with the app's reader. */

const SECTION = String.raw`<!\[CDATA\[.*?\]\]>`;

const entities: Record<string, string> = { lt: '<', gt: '>', quot: '"', apos: "'", amp: '&' };

/** What each element of that name holds. A CDATA section may hold anything but its own end. */
export function contents(xml: string, name: string): string[] {
  const element = new RegExp(`<${name}(?:\\s[^>]*)?>((?:${SECTION}|(?!</${name}>).)*)</${name}>`, 'gs');
  return Array.from(xml.matchAll(element), ([, content]) => content!);
}

export const decode = (content: string): string =>
  content.replace(
    /<!\[CDATA\[(.*?)\]\]>|&(?:#(\d+)|(\w+));/gs,
    (whole, section, code, name) =>
      section ?? (code ? String.fromCodePoint(code) : (entities[name] ?? whole)),
  );

/** The text of the first element of that name; empty when there is none. */
export const textIn = (xml: string, name: string): string => decode(contents(xml, name)[0] ?? '');
