/**
 * How a text of the string tables gets into a page.
 *
 * Texts may hold markup. The values put into their slots come from people, devices and networks, and never do.
 */
export type Value = string | number;

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export const escapeMarkup = (value: Value): string =>
  String(value).replace(/[&<>"']/g, sign => entities[sign]!);

/** Fills the slots in one pass, so that a value which looks like a slot stays as it is. Slots without a value stay. */
function fill(template: string, values: readonly Value[], write: (value: Value) => string): string {
  let next = 0;
  return template.replace(/%@/g, slot => (next < values.length ? write(values[next++]!) : slot));
}

/** A text with its slots filled, for places that show plain text. */
export const fillText = (template: string, ...values: Value[]): string => fill(template, values, String);

/** A text with its slots filled, as markup. */
export const fillMarkup = (template: string, ...values: Value[]): string =>
  fill(template, values, escapeMarkup);

export function setText(element: Element, template: string, ...values: Value[]): void {
  element.textContent = fillText(template, ...values);
}

export function setMarkup(element: Element, template: string, ...values: Value[]): void {
  element.innerHTML = fillMarkup(template, ...values);
}

/** What a text of the tables reads as, on one line: for names, labels, and texts that were stored. */
export function plainText(markup: string): string {
  const { body } = new DOMParser().parseFromString(markup.replace(/<br\s*\/?>/g, ' '), 'text/html');
  return body.textContent.replace(/\s+/g, ' ').trim();
}
