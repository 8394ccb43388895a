/** A page load ends everything, so a page is held while work runs that must not end half-way. */
import { isLeaving } from '../common/pages.ts';
import { withProgress } from './progress.ts';

/** How long a page still says what came of the work, when no popup does. */
const READING_TIME = 3000;

let holds = 0;
const unread = new Set<object>();
let putOff: (() => void) | undefined;
let goingOn: ReturnType<typeof setTimeout> | undefined;

export const isHeld = (): boolean => holds > 0;
const isFree = () => !holds && !unread.size;

/** Never at once: whoever waited for the work may now open a popup about it. */
function goOn(delay = 0): void {
  clearTimeout(goingOn);
  goingOn = setTimeout(() => {
    if (!isFree()) return;
    if (!isLeaving()) putOff?.();
    putOff = undefined;
  }, delay);
}

/** Meanwhile the way back does nothing. Tabs, the menu, a change of the network and a return to the app wait. */
export async function holdPage<Result>(work: () => Promise<Result>): Promise<Result> {
  holds++;
  try {
    return await work();
  } finally {
    holds--;
    goOn();
  }
}

/** Holds the page under the shell's spinner, and takes no taps. */
export const busy = <Result>(work: () => Promise<Result>): Promise<Result> =>
  holdPage(async () => {
    document.body.inert = true;
    try {
      return await withProgress(work());
    } finally {
      document.body.inert = false;
    }
  }).finally(() => goOn(READING_TIME));

/** The same page changes wait until a popup was read, and what is typed in it was taken. Ends with the answer. */
export function holdFor(popup: object): () => void {
  unread.add(popup);
  return () => {
    unread.delete(popup);
    goOn();
  };
}

/** Does at once what may leave the page, or the last of it when the page is no longer held. */
export function whenFree(react: () => void): void {
  if (isFree()) react();
  else putOff = react;
}
