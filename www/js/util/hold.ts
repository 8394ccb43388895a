/** A change of the network and a return to the app load other pages. Some work has to end first. */
import { isLeaving } from '../common/pages.ts';

let holds = 0;
let putOff: (() => void) | undefined;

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

/** Reacts to news of the phone at once, or to the last of them when the page is no longer held. */
export function whenFree(react: () => void): void {
  if (holds) putOff = react;
  else react();
}
