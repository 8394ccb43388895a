import { pause } from '../../../js/common/pause.ts';

interface Waiting {
  element: Element;
  work(): Promise<unknown>;
}

/** About as many tiles as a screen shows. */
export const SCREENFUL = 12;

/** As many as come out of sight without holding up a tap. */
const UNSEEN = 24;

/** Resolves when the browser has drawn what there is. On a page that nobody sees it doesn't draw. */
const nextPicture = (): Promise<unknown> =>
  new Promise(resolve => {
    requestAnimationFrame(() => setTimeout(resolve));
    if (document.hidden) setTimeout(resolve);
  });

function isInSight({ element }: Waiting): boolean {
  const { top, bottom } = element.getBoundingClientRect();
  return bottom > 0 && top < innerHeight;
}

/**
 * Fills the places of a long list a few at a time, so that the browser can draw and take taps in between.
 * Those that a person is looking at come first, and the others in the order in which they were asked for.
 */
export class Turns {
  private readonly waiting = new Set<Waiting>();
  private isAtWork = false;

  take<Result>(element: Element, work: () => Promise<Result>): Promise<Result> {
    return new Promise((resolve, reject) => {
      this.waiting.add({ element, work: () => work().then(resolve, reject) });
      if (!this.isAtWork) this.begin();
    });
  }

  private async begin(): Promise<void> {
    this.isAtWork = true;
    // What comes in the same go is done in the same go.
    await null;
    // To ask what is in sight would make the browser lay the list out twice before its first picture.
    await this.work([...this.waiting], true);
    while (this.waiting.size) {
      const inSight = [...this.waiting].filter(isInSight);
      await this.work(inSight.length ? inSight : [...this.waiting], inSight.length > 0);
    }
    this.isAtWork = false;
  }

  private async work(next: Waiting[], isSeen: boolean): Promise<void> {
    const turn = next.slice(0, isSeen ? SCREENFUL : UNSEEN);
    for (const waiting of turn) this.waiting.delete(waiting);
    await Promise.all(turn.map(({ work }) => work()));
    if (this.waiting.size) await (isSeen ? nextPicture() : pause(0));
  }
}
