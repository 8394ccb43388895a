export const pause = (milliseconds: number): Promise<void> =>
  new Promise(resolve => setTimeout(resolve, milliseconds));

/** Ends with the work, but succeeds no sooner than after the given time. */
export const atLeast = async <Result>(milliseconds: number, work: Promise<Result>): Promise<Result> =>
  (await Promise.all([work, pause(milliseconds)]))[0];
