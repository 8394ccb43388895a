import { pageAddress } from './pages.ts';

/** A frame for a page of the app, or for one of the web that comes by a safe way and can't touch the app. */
export function makeFrame(address: string): HTMLIFrameElement {
  const { href, protocol } = new URL(address, location.href);
  const isOwn = href.startsWith(pageAddress(''));
  if (!isOwn && protocol !== 'https:') throw new Error(`The app has no frame for ${address}`);
  const frame = document.createElement('iframe');
  if (!isOwn) frame.sandbox.add('allow-scripts', 'allow-forms');
  frame.src = href;
  return frame;
}
