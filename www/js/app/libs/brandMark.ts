/** French texts write the registered mark in their own way. */
const FRENCH_MARK = 'ᴹᴰ';

/** A partner's name with the registered mark of the language. Some arrive with an "Â" that nobody wrote before it. */
export function withBrandMark(name: string, language: string): string {
  const clean = name.replace(/Â(?=®|ᴹᴰ)/g, '');
  return language === 'fr-FR' ? clean.replaceAll('®', FRENCH_MARK) : clean.replaceAll(FRENCH_MARK, '®');
}
