/** A page load ends everything, so a page is held while work runs that must not end half-way. */
import { isLeaving } from '../common/pages.ts';
import { withProgress } from './progress.ts';

let holds = 0;
let putOff: (() => void) | undefined;

export const isHeld = (): boolean => holds > 0;

/** Meanwhile the way back does nothing. Tabs, the menu, a change of the network and a return to the app wait. */
export async function holdPage<Result>(work: () => Promise<Result>): Promise<Result> {
  holds++;
  try {
    return await work();
  } finally {
    if (--holds === 0) {
      if (!isLeaving()) putOff?.();
      putOff = undefined;
    }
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
  });

/** Does at once what may leave the page, or the last of it when the page is no longer held. */
export function whenFree(react: () => void): void {
  if (holds) putOff = react;
  else react();
}
