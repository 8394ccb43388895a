import type { Extension } from '../../imra/extensions.ts';

declare module '../../imra/sandbox.ts' {
  interface Util {
    Stylesheet: typeof Stylesheet;
  }
}

/** A widget's style element in the head of the page: one for all widgets of a name, each text once. */
export class Stylesheet {
  private element: HTMLStyleElement;

  constructor(name: string, styles?: string) {
    const id = `stylesheet-${name}`;
    const known = document.getElementById(id) as HTMLStyleElement | null;
    this.element = known ?? document.head.appendChild(Object.assign(document.createElement('style'), { id }));
    if (styles) this.processStyles(styles);
  }

  processStyles(styles: string): void {
    const isThere = [...this.element.childNodes].some(node => node.nodeValue === styles);
    if (!isThere) this.element.append(styles);
  }

  /** Such a rule lasts until the next text is added, when the browser reads the element anew. */
  addRule(selector: string, declarations: string, index = 0): void {
    this.element.sheet!.insertRule(`${selector} {${declarations}}`, index);
  }

  findRules(selector: string): { rule: CSSStyleRule; index: number }[] {
    return [...this.element.sheet!.cssRules].flatMap((rule, index) =>
      rule instanceof CSSStyleRule && rule.selectorText === selector ? [{ rule, index }] : [],
    );
  }

  deleteRule(selector: string): void {
    for (const { index } of this.findRules(selector).reverse()) this.element.sheet!.deleteRule(index);
  }
}

export const css: Extension = {
  name: 'css',
  initialize({ core }) {
    core.util.Stylesheet = Stylesheet;
  },
};
