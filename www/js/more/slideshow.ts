/** The steps of setting up a switch, one a slide. */

import { followSlides } from '../../components/slides.ts';
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { button, element, make, markup, picture } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { loadPreviousUrl, loadUrl } from '../util/navigation.ts';
import { wifiSteps } from './setup_steps.ts';

declare global {
  interface Window {
    pageRef?: 'internalPage';
  }
}

const TIME_A_SLIDE = 3000;

const slide = ({ icon, text }: { icon: string; text: string }) =>
  make('section', {}, picture(icon), make('h2', {}, markup(text)));

/**
 * Builds the slides and their controls, then starts the page. The device's own step comes first,
 * with the caller's icon, and the four of `wifiSteps` follow, which makes five slides.
 */
export function startSlideshow(title: string, icon: string): void {
  window.pageRef = 'internalPage';
  const slides = element('slides');
  const dots = make('ol', { id: 'dots' });
  slides.append(...[{ icon, text: items.SetupInstructions_1_PlugMeIn }, ...wifiSteps].map(slide));
  const move = followSlides(slides, dots);

  let timer: ReturnType<typeof setInterval> | undefined;
  // Reads `play`, which is declared further down; that works because nothing calls this before the
  // button exists.
  const setPlaying = (isPlaying: boolean) => {
    clearInterval(timer);
    play.ariaPressed = String(isPlaying);
    // A falsy answer from `move` ends the playing, which also clears this interval and releases
    // the button.
    if (isPlaying) timer = setInterval(() => move(1) || setPlaying(false), TIME_A_SLIDE);
  };
  // Playing stops first, or the timer could move the slides on right after a step by hand.
  const step = (by: 1 | -1) => () => {
    setPlaying(false);
    move(by);
  };
  // Before the first tap `ariaPressed` is null, which counts as not playing, so that tap starts
  // it.
  const play = button(items.SetupInstructions_play, () => setPlaying(play.ariaPressed !== 'true'));
  const toolbar = make(
    'div',
    { className: 'toolbar' },
    button(items.SetupInstructions_close, loadPreviousUrl),
    play,
    button(items.SetupInstructions_previous, step(-1)),
    button(items.SetupInstructions_next, step(1)),
    button(items.SetupInstructions_Demo, () => loadUrl(filePath.VIDEO_DEMO)),
  );
  slides.after(make('footer', { className: 'slide-controls' }, dots, toolbar));
  startPage({ title, menu: false });
}
