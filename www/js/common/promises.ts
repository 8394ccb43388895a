export type Queue = <Result>(work: () => Promise<Result>) => Promise<Result>;

/** One piece of work at a time: each begins when the one before it has ended, well or not. */
export function queue(): Queue {
  let last: Promise<unknown> = Promise.resolve();
  return work => {
    const result = last.then(work);
    last = result.catch(() => {});
    return result;
  };
}

/** Like `Promise.all`, but a failure is told only when all the others have ended too. */
export async function allEnded<Result>(work: Promise<Result>[]): Promise<Result[]> {
  await Promise.allSettled(work);
  return Promise.all(work);
}

/** For a promise of which not every caller wants to know how it ends. */
export function quietly<Result>(promise: Promise<Result>): Promise<Result> {
  promise.catch(() => {});
  return promise;
}
