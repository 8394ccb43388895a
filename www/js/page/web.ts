/** Content that lives on the web, in an element of the class "web". */
import { items } from '../../lang/lang.ts';
import { makeFrame } from '../common/frames.ts';
import { plainText } from '../common/text.ts';
import { isOffline } from '../common/whereabouts.ts';
import { reportError } from '../util/log.ts';
import { make, markup, picture } from './element.ts';

/**
 * Without `text` the notice is only a picture and a title. A dropped connection shows it that way,
 * while `noNetwork` adds a line of advice.
 */
const failure = (title: string, text?: string) =>
  make(
    'div',
    { className: 'notice' },
    picture('no-wifi', 'warning'),
    make('h2', {}, markup(title)),
    text && make('p', {}, markup(text)),
  );

const noNetwork = () => failure(items.NoNetwork_Title, items.radiosOffMode);

/**
 * The spinner stands beside the frame until the frame's load event removes it. The handler is set
 * before the frame enters the document, so an early load is not missed. Anything thrown on the way
 * ends as a notice in the same holder.
 */
export function showSite(holder: HTMLElement, id: string, address: string, title: string): void {
  try {
    const spinner = make('div', { className: 'spinner' });
    const site = { id, title: plainText(title), onload: () => spinner.remove() };
    if (isOffline()) holder.replaceChildren(noNetwork());
    else holder.replaceChildren(Object.assign(makeFrame(address), site), spinner);
  } catch (error) {
    reportError(error);
    holder.replaceChildren(failure(items.networkError));
  }
}

/**
 * A refused start is tried once more without sound. If that fails too, it is only logged and the
 * controls stay usable; an `error` event replaces the whole video.
 */
export function showVideo(holder: HTMLElement, src: string): void {
  if (isOffline()) {
    holder.replaceChildren(noNetwork());
    return;
  }
  const video = make('video', { preload: 'auto', controls: true, autoplay: true, playsInline: true, src });
  video.setAttribute('type', 'video/mp4');
  video.addEventListener('error', () => holder.replaceChildren(failure(items.networkError)));
  holder.replaceChildren(video);
  // Some web views start by themselves only what makes no sound.
  video.play().catch(() => Object.assign(video, { muted: true }).play().catch(reportError));
}
