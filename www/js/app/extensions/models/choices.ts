/**
 * What a person chose, until the device has answered.
 *
 * Devices report their state at any time, also while a choice waits to be sent or is on its way. A report
 * never takes a choice back; it only says what returns when the choice fails.
 */
import { onPlatform } from '../../../common/shell.ts';
import type { Values } from './answers.ts';

export interface Device {
  get(name: string): unknown;
  set(values: Values): unknown;
  /** The state that the device has confirmed, by a report or by taking a choice. */
  originalState?: Values;
  /** Calls the device. The call itself goes out at once: the page may be about to close. */
  send(values: Values): Promise<unknown>;
}

/** Why a save ends that `undo` has cancelled. Nothing went wrong. */
export class TakenBack extends Error {
  override name = 'TakenBack';
}

/** Values that go out with one call. */
interface Batch {
  values: Values;
  /** What the device has reported of them since they were sent. */
  reported: Values;
  isSent: boolean;
  timer?: ReturnType<typeof setTimeout>;
  send(): void;
  cancel(): void;
  settled: Promise<unknown>;
}

const pick = (values: Values, isWanted: (name: string) => boolean): Values =>
  Object.fromEntries(Object.entries(values).filter(([name]) => isWanted(name)));

/** The choices of all devices that wait for their time. None gets lost when the page is left or the app pauses. */
const waiting = new Set<Batch>();
const sendAll = () => {
  for (const batch of waiting) batch.send();
};
addEventListener('pagehide', sendAll);
onPlatform('pause', sendAll);

export class Choices {
  private batches: Batch[] = [];

  constructor(private readonly device: Device) {}

  /** Whether the value that the device shows is a choice without an answer. */
  has(name: string): boolean {
    return this.batches.some(({ values }) => name in values);
  }

  /** Shows what the device says of itself, but for what was chosen. */
  report(values: Values): void {
    this.device.originalState = { ...this.device.originalState, ...structuredClone(values) };
    for (const { isSent, values: chosen, reported } of this.batches)
      if (isSent)
        Object.assign(
          reported,
          pick(values, name => name in chosen),
        );
    this.device.set(pick(values, name => !this.has(name)));
  }

  /** Shows the values at once and sends them after the delay, with whatever else is chosen until then. */
  choose(values: Values, delay = 0): Promise<unknown> {
    // A value that the device never reported can still return to what it was.
    const unknown = Object.keys(values).filter(name => !(name in (this.device.originalState ?? {})));
    const before = Object.fromEntries(unknown.map(name => [name, this.device.get(name)]));
    this.device.originalState = { ...before, ...this.device.originalState };

    const batch = this.batches.find(({ isSent }) => !isSent) ?? this.open();
    Object.assign(batch.values, values);
    this.device.set(values);
    clearTimeout(batch.timer);
    if (delay) batch.timer = setTimeout(batch.send, delay);
    else batch.send();
    return batch.settled;
  }

  /** Drops what hasn't been sent yet. */
  cancel(): void {
    for (const batch of this.batches) if (!batch.isSent) batch.cancel();
  }

  private open(): Batch {
    const batch = { values: {}, reported: {}, isSent: false } as unknown as Batch;
    const settle = (taken: Values) => {
      clearTimeout(batch.timer);
      waiting.delete(batch);
      this.batches = this.batches.filter(other => other !== batch);
      const confirmed = { ...this.device.originalState, ...structuredClone(taken) };
      this.device.originalState = confirmed;
      this.device.set(structuredClone(pick(confirmed, name => name in batch.values && !this.has(name))));
    };
    batch.settled = new Promise((resolve, reject) => {
      batch.cancel = () => {
        settle({});
        reject(new TakenBack());
      };
      batch.send = () => {
        batch.isSent = true;
        clearTimeout(batch.timer);
        waiting.delete(batch);
        this.device.send(batch.values).then(
          answer => {
            settle({ ...batch.values, ...batch.reported });
            resolve(answer);
          },
          reason => {
            settle({});
            reject(reason);
          },
        );
      };
    });
    waiting.add(batch);
    this.batches.push(batch);
    return batch;
  }
}
