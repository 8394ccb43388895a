/**
 * What goes wrong with the next answers: refused, never given, or given so many seconds late. A device that
 * is unplugged doesn't answer either, and the shell notices it after a while.
 */
export type Fault = 'refuse' | 'silent' | 'unplugged' | { late: number } | null;

/** A no that the app is meant to hear, as opposed to a mistake of the simulation. */
export class Refusal extends Error {}

/** A no of the partner's service, with its reason. The shell passes that on in the place of an answer. */
export class PartnerRefusal extends Refusal {
  constructor(
    readonly status: string,
    readonly type: string,
  ) {
    super(`The partner's service refused: ${type}`);
  }
}

/** Milliseconds that an answer usually takes. */
export const LATENCY = 40;

export const pause = (fault?: Fault, time = LATENCY): Promise<void> =>
  new Promise(resolve => setTimeout(resolve, fault && typeof fault === 'object' ? fault.late * 1000 : time));

/** An answer that never comes. */
export const silence = (): Promise<never> => new Promise(() => {});
