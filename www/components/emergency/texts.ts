/** The notice has tables of its own, and leaves the texts of the app around it alone. */
import { ask, hasShell } from '../../js/common/bridge.ts';
import { actions } from '../../js/common/constants/actions.ts';
import { plugins } from '../../js/common/constants/services.ts';
import english from './locales/en-US/translation.json';

type Texts = typeof english;

/** An alarm doesn't wait for a file. Each table holds what differs from English. */
const tables = import.meta.glob<{ [Group in keyof Texts]?: Partial<Texts[Group]> }>(
  './locales/*/translation.json',
  { eager: true, import: 'default' },
);

/** Takes a locale's name, "de_DE", as well as a language's, "de-DE". */
export function textsFor(locale = 'en-US'): Texts {
  const table = tables[`./locales/${locale.replace('_', '-')}/translation.json`];
  return {
    banner: { ...english.banner, ...table?.banner },
    emergencyContact: { ...english.emergencyContact, ...table?.emergencyContact },
  };
}

/** Texts don't change under the eyes of somebody who is reading them. */
const LOCALE_PATIENCE = 500;

export async function phoneLocale(): Promise<string> {
  if (!hasShell()) return navigator.languages[0] ?? navigator.language;
  const asking = ask<string>(plugins.GLOBALIZATION, actions.GET_LOCALE_NAME, [], LOCALE_PATIENCE);
  return (await asking.catch(() => '')) || 'en-US';
}
