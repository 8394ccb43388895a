/** French texts write the registered mark in their own way. */
const FRENCH_MARK = 'ᴹᴰ';

/** A wrongly read registered or trademark sign leaves an "Â" before it. Others belong to the name. */
export const cleanName = (name: string): string => name.replace(/Â(?=®|ᴹᴰ)/g, '');

/** A partner's name with the registered mark of the language. */
export function withBrandMark(name: string, language: string): string {
  const clean = cleanName(name);
  return language === 'fr-FR' ? clean.replaceAll('®', FRENCH_MARK) : clean.replaceAll(FRENCH_MARK, '®');
}
