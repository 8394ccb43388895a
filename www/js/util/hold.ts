/** A page load ends everything, so a page is held while work runs that must not end half-way. */
import { isLeaving } from '../common/pages.ts';
import { withProgress } from './progress.ts';

let holds = 0;
let putOff: (() => void) | undefined;

export const isHeld = (): boolean => holds > 0;

/** Meanwhile the back button does nothing, and a change of the network or a return to the app waits. */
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

/** Reacts to news of the phone at once, or to the last of them when the page is no longer held. */
export function whenFree(react: () => void): void {
  if (holds) putOff = react;
  else react();
}
