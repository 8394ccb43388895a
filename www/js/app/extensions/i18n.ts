/**
 * The texts of the widget app: those of the app itself, and a namespace for each widget.
 *
 * Only the phone's language is loaded, and English for each text that it lacks.
 */
import type { TemplateDelegate } from 'handlebars';
import i18next from 'i18next';
import $ from 'jquery';
import { local } from '../../common/storage.ts';
import { escapeMarkup, type Value } from '../../common/text.ts';
import type { Extension } from '../imra/extensions.ts';
import { atHand, type Texts, type WidgetFolder } from '../imra/widget_source.ts';

type Values = Record<string, Value>;

declare module '../imra/sandbox.ts' {
  interface Core {
    i18n: I18n;
  }
  interface Sandbox {
    i18n: I18n;
  }
}

const FALLBACK = 'en-US';
const appTexts = {
  ...atHand(import.meta.glob<Texts>('../../../locales/en-US.json', { import: 'default', eager: true })),
  ...import.meta.glob<Texts>(['../../../locales/*.json', '!**/en-US.json'], { import: 'default' }),
};
const languageOf = (path: string): string => path.replace(/.*\/(.+)\.json/, '$1');

/** "de" of "de-DE". Given a region too, the library would check that name anew for every text. */
const spoken = (language: string): string => language.slice(0, 2).toLowerCase();

/** The phone's locale is a name like "de_AT". Any German is better than English for someone who reads German. */
export function chooseLanguage(locale: string | null): string {
  return (
    Object.keys(appTexts)
      .map(languageOf)
      .find(language => spoken(language) === spoken(locale ?? '')) ?? FALLBACK
  );
}

/** Our tables have one plural, "key_plural". The library looks for one under each name that some language has. */
function withPlurals(texts: object): object {
  const entries = Object.entries(texts).flatMap(([key, text]) =>
    key.endsWith('_plural')
      ? ['few', 'many', 'other'].map(form => [key.replace(/plural$/, form), text]).concat([[key, text]])
      : [[key, typeof text === 'object' && !Array.isArray(text) ? withPlurals(text) : text]],
  );
  return Object.fromEntries(entries);
}

export class I18n {
  private service = i18next.createInstance();
  /** Texts without slots, by key: the tiles of a list all ask for the same ones. */
  private readonly plain = new Map<string, string>();
  /** By template and namespace. */
  private readonly originals = new Map<TemplateDelegate, Record<string, DocumentFragment>>();

  /** `lng` is the language's code, as in the names of the translation files. */
  constructor(readonly lng: string) {
    this.service.init({
      lng: spoken(lng),
      fallbackLng: spoken(FALLBACK),
      defaultNS: 'translation',
      // A text that a widget lacks is the app's.
      fallbackNS: 'app',
      resources: {},
      showSupportNotice: false,
      // A text's slots are written "__name__". What nobody fills stays: some widgets fill it themselves.
      interpolation: { prefix: '__', suffix: '__', escapeValue: false },
      missingInterpolationHandler: (_text, match) => match[0],
    });
  }

  /** Loads the texts of one namespace, in the chosen language and in English. */
  async addTexts(namespace: string, locales: WidgetFolder['locales']): Promise<void> {
    const languages = new Set([this.lng, FALLBACK]);
    await Promise.all(
      [...languages].map(async language => {
        try {
          const texts = await locales[language]?.();
          if (texts) this.service.addResourceBundle(spoken(language), namespace, withPlurals(texts));
          this.plain.clear();
        } catch (error) {
          console.error(`i18n: no ${language} texts for ${namespace}`, error);
        }
      }),
    );
  }

  /** The text of "namespace:key.of.the.text", with its slots filled. A number as `count` chooses singular or plural. */
  t(key: string, values?: Values): string {
    if (values) return this.service.t(key, values);
    const text = this.plain.get(key) ?? this.service.t(key);
    this.plain.set(key, text);
    return text;
  }

  /** The same as markup: the text may hold some, and what is filled in can't. */
  markup(key: string, values: Values = {}): string {
    const escaped = Object.entries(values).map(([name, value]) => [name, escapeMarkup(value)]);
    return this.t(key, Object.fromEntries(escaped));
  }

  /**
   * Renders a template. Its `{{i18n "key"}}` are texts of the namespace and its `{{t "key"}}` the app's own, unless
   * the key names another.
   */
  translate(template: TemplateDelegate, namespace: string, values?: object): JQuery {
    const fragment = values ? this.render(template, namespace, values) : this.original(template, namespace);
    return $([...fragment.cloneNode(true).childNodes] as HTMLElement[]);
  }

  /** A template without values is rendered once: two hundred tiles of a kind begin as its copies. */
  private original(template: TemplateDelegate, namespace: string): DocumentFragment {
    const known = this.originals.get(template) ?? {};
    this.originals.set(template, known);
    known[namespace] ??= this.render(template, namespace);
    return known[namespace];
  }

  private render(template: TemplateDelegate, namespace: string, values: object = {}): DocumentFragment {
    const t = (key: string) => ({ toHTML: () => this.t(key) });
    const i18n = (key: string) => t(key.includes(':') ? key : `${namespace}:${key}`);
    const element = document.createElement('template');
    element.innerHTML = template(values, { helpers: { i18n, t } }).trim();
    return element.content;
  }
}

export const i18n: Extension = {
  name: 'i18n',

  async initialize({ core, sandbox }) {
    const service = new I18n(chooseLanguage(local.DEVICE_LANG.get()));
    document.documentElement.lang = service.lng;
    core.i18n = sandbox.i18n = service;
    const locales = Object.fromEntries(
      Object.entries(appTexts).map(([path, load]) => [languageOf(path), load]),
    );
    // Two names for the same texts: they came to be called both.
    await Promise.all(['app', 'translation'].map(namespace => service.addTexts(namespace, locales)));
  },
};
