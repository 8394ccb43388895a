/**
 * What a person chose, until the device has answered.
 *
 * Devices report their state at any time, also while a choice waits to be sent or is on its way. A report
 * never takes a choice back; it only says what returns when the choice fails.
 */
import _ from 'underscore';
import { onPlatform } from '../../../common/shell.ts';
import type { Values } from './answers.ts';

export interface Device {
  get(name: string): unknown;
  set(values: Values): unknown;
  /**
   * Calls the device. The call itself goes out at once: the page may be about to close. `isDone` is false while the
   * device still reports itself as it was before.
   */
  send(values: Values, isDone: () => boolean): Promise<unknown>;
  /** A call has ended, and the device shows what came of it. */
  ended(names: string[], isTaken: boolean): void;
}

export interface Timing {
  /** Sends the values after so many milliseconds; choices of that time go with them. */
  delay?: number;
  /** Shows the values only when the device has taken them. */
  wait?: boolean;
}

/** Values that go out with one call. */
interface Batch {
  values: Values;
  /** What the device has reported of them while it had this call to answer, and its state before that. */
  reported: Values;
  before?: Values;
  isShown: boolean;
  isSent: boolean;
  timer?: ReturnType<typeof setTimeout>;
  send(): void;
  settled: Promise<unknown>;
}

const pick = (values: Values, isWanted: (name: string) => boolean): Values =>
  Object.fromEntries(Object.entries(values).filter(([name]) => isWanted(name)));

/** Lists and records must not change with those that show. */
const copy = (value: unknown): unknown => (typeof value === 'object' ? structuredClone(value) : value);

/** Whether all values are those of the others. Devices report texts, and widgets choose numbers too. */
const agree = (values: Values, others: Values = {}): boolean =>
  Object.entries(values).every(([name, value]) => String(value) === String(others[name]));

/** The choices of all devices that wait for their time. None gets lost when the page is left or the app pauses. */
const waiting = new Set<Batch>();
const sendAll = () => {
  for (const batch of waiting) batch.send();
};
addEventListener('pagehide', sendAll);
onPlatform('pause', sendAll);

export class Choices {
  /** The device's state by its own word: what it has reported, and the choices that it has taken. */
  confirmed: Values = {};
  private batches: Batch[] = [];

  constructor(private readonly device: Device) {}

  /** Whether the value that shows is a choice without an answer. */
  has(name: string): boolean {
    return this.batches.some(({ isShown, values }) => isShown && name in values);
  }

  /** Shows what the device says of itself, but for what was chosen. */
  report(values: Values): void {
    const { asked } = this;
    if (asked) {
      asked.before ??= this.confirmed;
      Object.assign(
        asked.reported,
        pick(values, name => name in asked.values),
      );
    }
    this.confirm(values);
    this.device.set(pick(values, name => !this.has(name)));
  }

  /** Calls the device with the values, at their time. Resolves or rejects with its answer. */
  choose(values: Values, { delay = 0, wait = false }: Timing = {}): Promise<unknown> {
    // A value that the device never reported can still return to what it was.
    const unknown = Object.keys(values).filter(name => !(name in this.confirmed));
    this.confirm(Object.fromEntries(unknown.map(name => [name, this.device.get(name)])));

    const batch = this.batches.find(({ isSent, isShown }) => !isSent && isShown !== wait) ?? this.open(!wait);
    Object.assign(batch.values, values);
    if (!wait) this.device.set(values);
    clearTimeout(batch.timer);
    if (delay) batch.timer = setTimeout(batch.send, delay);
    else batch.send();
    return batch.settled;
  }

  /** Shows the confirmed values again, but for those that are chosen. */
  restore(names: string[]): void {
    this.device.set(structuredClone(pick(this.confirmed, name => names.includes(name) && !this.has(name))));
  }

  /** The call that the device is at: it answers them in their order. */
  private get asked(): Batch | undefined {
    return this.batches.find(({ isSent }) => isSent);
  }

  private confirm(values: Values): void {
    this.confirmed = { ...this.confirmed, ..._.mapObject(values, copy) };
  }

  private open(isShown: boolean): Batch {
    const batch = { values: {}, reported: {}, isShown, isSent: false } as unknown as Batch;
    // Devices also report for other reasons. As long as nothing has changed, that says nothing about the choice.
    const hasChanged = () => !agree(batch.reported, batch.before);
    const isDone = () => batch === this.asked && (hasChanged() || agree(batch.reported, batch.values));
    const end = (isTaken: boolean) => {
      const names = Object.keys(batch.values);
      this.batches = this.batches.filter(other => other !== batch);
      if (isTaken) this.confirm({ ...batch.values, ...(hasChanged() && batch.reported) });
      this.restore(names);
      this.device.ended(names, isTaken);
    };
    batch.settled = new Promise((resolve, reject) => {
      batch.send = () => {
        batch.isSent = true;
        clearTimeout(batch.timer);
        waiting.delete(batch);
        // Whoever waits gets the answer first, because a listener of the new state may fail.
        this.device.send(batch.values, isDone).then(
          answer => {
            resolve(answer);
            end(true);
          },
          reason => {
            reject(reason);
            end(false);
          },
        );
      };
    });
    waiting.add(batch);
    this.batches.push(batch);
    return batch;
  }
}
