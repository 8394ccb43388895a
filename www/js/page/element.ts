import { fillMarkup, plainText, type Value } from '../common/text.ts';

/** An element that the page is known to hold. */
export const element = <Type extends HTMLElement>(id: string) => document.getElementById(id) as Type;

/** A string always goes into the page as text. */
export type Content = Node | string;

/** A new element with properties and content. Missing content is left out. */
export function make<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]> = {},
  ...content: (Content | false | undefined)[]
): HTMLElementTagNameMap[Tag] {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...content.filter(part => part !== false && part !== undefined));
  return made;
}

/** For news at the end of a page, which on a low screen would lie below its edge, or under its footer. */
export const reveal = (news: Element): void => news.scrollIntoView({ block: 'center', behavior: 'smooth' });

/** A text of the string tables as content, with its slots filled. */
export const markup = (text: string, ...values: Value[]): DocumentFragment =>
  make('template', { innerHTML: fillMarkup(text, ...values) }).content;

export const icon = (name: string): HTMLElement => make('i', { className: `icon icon-${name}` });

/** An icon, large and on a coloured ground. */
export const picture = (name: string, kind: 'warning' | '' = ''): HTMLElement =>
  make('div', { className: `picture ${kind}` }, icon(name));

/** `label` is a text of the tables. */
export const button = (label: string, onTap: () => void, kind: 'primary' | 'danger' | '' = '') =>
  make('button', { type: 'button', className: `button ${kind}`, onclick: () => onTap() }, markup(label));

/** A button that shows only a picture; `label` is a text of the tables. */
export const iconButton = (name: string, label: string, onclick?: () => void): HTMLButtonElement =>
  make(
    'button',
    { type: 'button', className: 'icon-button', ariaLabel: plainText(label), onclick: () => onclick?.() },
    icon(name),
  );
