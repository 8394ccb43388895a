import $ from 'jquery';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { makeFrame } from '../../../js/common/frames.ts';

export type PageType = 'page' | 'card' | 'fullscreen' | 'iframe';

/** A screen of the widget app. Once it is open it stays, with all that it shows; only the sight of it changes. */
export interface Page {
  type: PageType;
  $el: JQuery;
  /** A frame has none. */
  sandbox?: Sandbox;
  /** Runs at each visit but the first. */
  refresh?(): void;
}

/** Opens a widget as a page. Rejects when it can't be loaded, and leaves nothing of it then. */
export async function openWidget(
  router: Sandbox,
  name: string,
  type: PageType,
  place: Element,
): Promise<Page> {
  const $el = $('<div class="widget offscreen">').attr('data-imra-widget', name);
  $el.toggleClass('fullscreen', type === 'fullscreen');
  const starting = router.start($('<div>').append($el), { widget: name });
  $el.appendTo(place);
  const [sandbox] = await starting;
  if (sandbox) return { type, $el, sandbox };
  $el.remove();
  throw new Error(`There is no page "${name}"`);
}

export async function openFrame(address: string, place: Element): Promise<Page> {
  const $frame = $(makeFrame(address));
  const $el = $('<div class="widget offscreen">').append($frame).appendTo(place);
  await new Promise(resolve => $frame.one('load', resolve));
  return { type: 'iframe', $el, refresh: () => $frame.prop('src', address) };
}
