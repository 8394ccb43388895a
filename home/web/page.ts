/** What a site makes of a visit: a page, another address, or the end of its window. */
export type Visit = { html: string } | { goTo: string } | 'close';

/** A page of a site that isn't the app's. Its parts are markup, and never come from a visitor. */
export const page = (title: string, ...parts: string[]): { html: string } => ({
  html: `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { margin: 0; padding: 20px; background: #fdfbf6; color: #2a2622; font: 16px/1.5 Georgia, serif; }
  h1 { font-size: 24px; line-height: 1.2; }
  a { display: block; margin: 12px 0; padding: 12px; border: 1px solid; border-radius: 6px; color: #1b4f8f; text-align: center; }
  summary { padding: 10px 0; font-weight: bold; }
  video { width: 100%; }
</style>
<main><h1>${title}</h1>${parts.join('\n')}</main>`,
});

/** A link, in the in-app browser, to the same address with the visitor's answer. */
export function choice(address: URL, answer: string, label: string): string {
  const next = new URL(address);
  next.searchParams.set('answer', answer);
  return `<a href="?address=${encodeURIComponent(next.href)}">${label}</a>`;
}
