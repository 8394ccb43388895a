/** How devices and the cloud read and write XML. With the app's own module, both would agree on its mistakes. */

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

const encode = (text: string): string => text.replace(/[<>&"']/g, sign => `&#${sign.charCodeAt(0)};`);

function write(name: string, value: unknown): string {
  if (value === undefined) return '';
  if (Array.isArray(value)) return value.map(item => write(name, item)).join('');
  if (name === '__cdata') return `<![CDATA[${String(value).replaceAll(']]>', ']]]]><![CDATA[>')}]]>`;
  const content = value && typeof value === 'object' ? writeXml(value) : encode(String(value ?? ''));
  return `<${name}>${content}</${name}>`;
}

/** An element for each field, or for each item of its list. `__cdata` is a CDATA section. */
export const writeXml = (record: object): string =>
  Object.entries(record)
    .map(([name, value]) => write(name, value))
    .join('');
