/** Escapes what could end a text in a script, an attribute or a message, and what nobody sees. */
export const encodeToUTF = (text: string): string =>
  // biome-ignore lint/suspicious/noControlCharactersInRegex: control characters are what it is looking for
  text.replace(/[\\/"'&<>\-%\x00-\x1f\x7f-\xa0\u2000-\u200f\u2028-\u202f]/g, character => {
    const code = character.charCodeAt(0).toString(16);
    return code.length > 2 ? `\\u${code.padStart(4, '0')}` : `\\x${code.padStart(2, '0')}`;
  });

/** What each byte looks like to a program that takes it for a character of its own. */
const misread = new TextDecoder('windows-1252').decode(Uint8Array.from({ length: 256 }, (_, byte) => byte));

/** Undoes the reading of UTF-8 as single bytes, when that is what happened to a text: "SÃ£o" is "São". */
function decode(text: string): string {
  const bytes = Array.from(text, character => {
    const code = character.charCodeAt(0);
    return code < 256 ? code : misread.indexOf(character);
  });
  if (bytes.includes(-1)) return text;
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(Uint8Array.from(bytes));
  } catch {
    return text;
  }
}

/** The name of a city in plain letters. In other scripts than Latin, marks make letters of their own, and stay. */
export const removeDiacriticChar = (city: string): string =>
  decode(city)
    .normalize('NFD')
    .replace(/(?<=\p{Script=Latin})\p{M}+/gu, '')
    .normalize('NFC');
