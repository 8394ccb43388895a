/** What the rules' code finds in a web view, as far as it uses that. */
import { Document, Element, DOMParser as Parser } from '@xmldom/xmldom';

/** The rules select by the names of elements alone. */
const selecting = {
  querySelectorAll(this: Document, name: string) {
    return [...this.getElementsByTagName(name)];
  },
  querySelector(this: Document, name: string) {
    return this.getElementsByTagName(name)[0] ?? null;
  },
  closest(this: Element, name: string): Element | null {
    for (let element: Element | null = this; element; element = element.parentElement)
      if (element.nodeName === name) return element;
    return null;
  },
};
for (const { prototype } of [Document, Element]) Object.assign(prototype, selecting);

export const DOMParser = Parser;

export const AbortSignal = { timeout: (milliseconds: number) => milliseconds };

export class Storage {
  private kept = new Map<string, string>();

  getItem = (key: string): string | null => this.kept.get(key) ?? null;
  setItem = (key: string, value: string): void => void this.kept.set(key, String(value));
  removeItem = (key: string): void => void this.kept.delete(key);
}
