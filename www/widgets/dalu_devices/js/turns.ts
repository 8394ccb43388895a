import { pause } from '../../../js/common/pause.ts';

type Work = () => Promise<unknown>;

/** About as many tiles as a screen shows, and as many as then come without being felt. */
const FIRST = 12;
const NEXT = 40;

/** Resolves when the browser has drawn what there is. On a page that nobody sees it doesn't draw. */
const nextPicture = (): Promise<unknown> =>
  new Promise(resolve => {
    requestAnimationFrame(() => setTimeout(resolve));
    if (document.hidden) setTimeout(resolve);
  });

/** Does long work a little at a time, so that the browser can draw and take taps in between. */
export class Turns {
  private readonly waiting: Work[] = [];
  private isAtWork = false;

  take<Result>(work: () => Promise<Result>): Promise<Result> {
    return new Promise((resolve, reject) => {
      this.waiting.push(() => work().then(resolve, reject));
      if (!this.isAtWork) this.begin();
    });
  }

  private async begin(): Promise<void> {
    this.isAtWork = true;
    // What comes in the same go is done in the same go.
    await null;
    for (let count = FIRST; this.waiting.length; count = NEXT) {
      await Promise.all(this.waiting.splice(0, count).map(work => work()));
      // The first tiles are to be seen at once. After that it is enough that taps get through.
      if (this.waiting.length) await (count === FIRST ? nextPicture() : pause(0));
    }
    this.isAtWork = false;
  }
}
