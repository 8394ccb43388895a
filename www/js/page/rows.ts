/** The rows that settings and editors are made of. */
import { loadExternalUrl, loadUrl } from '../util/navigation.ts';
import { type Content, icon, make, markup } from './element.ts';

export interface Row {
  label: Content;
  id?: string;
  /** A smaller line below the label. */
  detail?: Content;
  /** What stands at the row's end. */
  value?: Content;
  /** The name of one of our icons, or a picture. */
  icon?: string | Node;
}

function row<Tag extends 'div' | 'button' | 'label'>(tag: Tag, parts: Row, control?: Node) {
  const { label, id, detail, value, icon: picture } = parts;
  const made = make(tag);
  made.className = 'row';
  if (id) made.id = id;
  if (picture) made.append(typeof picture === 'string' ? icon(picture) : picture);
  made.append(
    make('span', { className: 'label' }, label, detail && make('small', {}, detail)),
    make('span', { className: 'value' }, value),
    control ?? '',
  );
  return made;
}

/** Changes what stands at a row's end. */
export const setValue = (row: Element, value: Content): void =>
  row.querySelector('.value')!.replaceChildren(value);

/** A row that only tells something. */
export const textRow = (parts: Row): HTMLElement => row('div', parts);

/** A row that leads on. */
export function linkRow(parts: Row, onTap: () => void): HTMLButtonElement {
  const button = row('button', parts, icon('forward'));
  button.type = 'button';
  button.addEventListener('click', () => onTap());
  return button;
}

/** A row that opens a page of the app; `label` is a text of the tables. */
export const pageRow = (label: string, path: string): HTMLButtonElement =>
  linkRow({ label: markup(label) }, () => loadUrl(path));

/** The same for an address that the phone's own browser opens. */
export const siteRow = (label: string, address: string): HTMLButtonElement =>
  linkRow({ label: markup(label) }, () => loadExternalUrl(address));

type Checkable = Row & { checked?: boolean };
type OnChange = (checked: boolean, input: HTMLInputElement) => void;

function inputRow(parts: Checkable, properties: Partial<HTMLInputElement>, onChange?: OnChange) {
  const input = make('input', { checked: parts.checked ?? false, ...properties });
  input.addEventListener('change', () => onChange?.(input.checked, input));
  return row('label', parts, input);
}

export const switchRow = (parts: Checkable, onChange?: OnChange): HTMLLabelElement =>
  inputRow(parts, { type: 'checkbox', className: 'toggle', role: 'switch' }, onChange);

/** One of several that may be chosen together. */
export const checkRow = (parts: Checkable, onChange?: OnChange): HTMLLabelElement =>
  inputRow(parts, { type: 'checkbox', className: 'check' }, onChange);

/** Only one row of a `group` is chosen at a time. */
export const choiceRow = (group: string, parts: Checkable, onChoose?: () => void): HTMLLabelElement =>
  inputRow(parts, { type: 'radio', className: 'check', name: group }, onChoose);

/** Something to type in, under its label, which is a text of the tables. */
export const field = (label: string, input: HTMLElement): HTMLLabelElement =>
  make('label', { className: 'field' }, make('span', {}, markup(label)), input);

/** Says what is wrong, from when it is no longer `hidden`. */
export const problem = (text: string): HTMLElement =>
  make('p', { className: 'problem', role: 'alert', hidden: true }, markup(text));

/** Rows on one card. */
export const card = (...rows: (Node | false | undefined)[]): HTMLElement =>
  make('div', { className: 'rows' }, ...rows);

/** The words above a card. */
export const heading = (text: Content): HTMLElement => make('h2', { className: 'heading' }, text);

/** The small words below one. */
export const hint = (text: Content): HTMLElement => make('p', { className: 'hint' }, text);
