/**
 * What a person chose, until the device has answered.
 *
 * Devices report their state at any time, also while a choice waits to be sent or is on its way. A report
 * never takes a choice back; it only says what returns when the choice fails.
 */
import _ from 'underscore';
import type { Values } from '../../../common/device_record.ts';
import { onLeaving } from '../../../common/shell.ts';

export interface Device {
  set(values: Values): unknown;
  /** What a value that the device has never reported was before it was chosen. */
  former(name: string, chosen: unknown): unknown;
  /** Calls the device. The call itself goes out at once: the page may be about to close. */
  send(values: Values, call: Call): Promise<unknown>;
  /** These are the device's own values from now on. */
  keep(values: Values): void;
  /** A call has ended, and the device shows what came of it. */
  ended(isTaken: boolean): void;
  /** The values that it also changes by itself. */
  moving(): Moving;
}

/**
 * Values that a device also changes by itself, as a timer runs on. Such a change answers no choice, so each value
 * has the test whether another than the chosen one does.
 */
export type Moving = Record<string, (said: unknown, chosen: unknown) => boolean>;

export const never = (): boolean => false;

/** What counts down may have begun to. */
export const shortBy =
  (most: number) =>
  (said: unknown, chosen: unknown): boolean => {
    const gone = Number(chosen) - Number(said);
    return gone > 0 && gone <= most;
  };

/** The shell can bring several answers and records in one go, so each counts at once and not when a promise settles. */
export interface Call {
  /** Whether the record that has just come is the answer to these values. */
  isDone(values: Values): boolean;
  /** The device has taken these values: as they are, or as that record has them. */
  take(values: Values, isByRecord: boolean): void;
}

export interface Timing {
  /** Sends the values after so many milliseconds; choices of that time go with them. */
  delay?: number;
  /** Shows the values only when the device has taken them. */
  wait?: boolean;
  /** Sends the values at once, in a call of their own. Choices that are waiting go out before them. */
  alone?: boolean;
}

/** What a record says, and the state that it found. */
interface News {
  said: Values;
  before: Values;
}

/** Values that go out with one call. */
interface Batch {
  values: Values;
  /** The newest record since they went out. */
  news?: News;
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

/** Devices report texts, and widgets choose numbers too. */
const isSame = (one: unknown, other: unknown): boolean => String(one) === String(other);

/**
 * Devices also report for other reasons, so a record answers a choice only by what was to change: it has one such
 * value as chosen, or the device has made something else of them all. A value that moves by itself may come to the
 * chosen one without any answer, so all of its kind have to be there.
 */
function answers({ said, before }: News, chosen: Values, moving: Moving): boolean {
  const changes = Object.keys(chosen).filter(name => !isSame(chosen[name], before[name]));
  const names = changes.length ? changes : Object.keys(chosen);
  const [movers, others] = _.partition(names, name => name in moving);
  const now = { ...before, ...said };
  const isNew = (name: string) => name in said && !isSame(said[name], before[name]);
  const isChosen = (name: string) => name in said && isSame(said[name], chosen[name]);
  const isThere = (name: string) => isSame(now[name], chosen[name]) || moving[name]!(now[name], chosen[name]);
  return (
    others.some(isChosen) ||
    (movers.some(name => isNew(name) || isChosen(name)) && movers.every(isThere)) ||
    (!movers.length && others.every(isNew))
  );
}

/** The choices of all devices that wait for their time. None gets lost when the page is left or the app pauses. */
const waiting = new Set<Batch>();
onLeaving(() => {
  for (const batch of waiting) batch.send();
});

export class Choices {
  /** The device's state by its own word: what it has reported, and the choices that it has taken. */
  confirmed: Values = {};
  /** Counts the device's words. */
  moment = 0;
  private readonly moments = new Map<string, number>();
  private batches: Batch[] = [];

  constructor(private readonly device: Device) {}

  /** Whether the value that shows is a choice without an answer. */
  has(name: string): boolean {
    return this.batches.some(({ isShown, values }) => isShown && name in values);
  }

  /** The values that the device has reported, taken or stuck to after that moment. */
  confirmedSince(moment: number): Values {
    return pick(this.confirmed, name => this.moments.get(name)! > moment);
  }

  /** A record with these values is about to be reported. It may be the answer to a call. */
  announce(said: Values): void {
    for (const batch of this.batches) if (batch.isSent) batch.news = { said, before: this.confirmed };
  }

  /** Shows what the device says of itself, but for what was chosen. */
  report(values: Values): void {
    this.confirm(values);
    this.device.set(pick(values, name => !this.has(name)));
  }

  /** Calls the device with the values, at their time. Resolves or rejects with its answer. */
  choose(values: Values, { delay = 0, wait = false, alone = false }: Timing = {}): Promise<unknown> {
    if (alone) for (const batch of this.batches) if (!batch.isSent) batch.send();
    const unknown = pick(values, name => !(name in this.confirmed));
    this.confirm(_.mapObject(unknown, (value, name) => this.device.former(name, value)));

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
    this.report(structuredClone(_.pick(this.confirmed, names)));
  }

  private confirm(values: Values): void {
    this.confirmed = { ...this.confirmed, ..._.mapObject(values, copy) };
    this.moment += 1;
    for (const name of Object.keys(values)) this.moments.set(name, this.moment);
    this.device.keep(values);
  }

  private open(isShown: boolean): Batch {
    const batch = { values: {}, isShown, isSent: false } as Batch;
    const taken = new Set<string>();
    const call: Call = {
      isDone: values => Boolean(batch.news && answers(batch.news, values, this.device.moving())),
      take: (values, isByRecord) => {
        const said = isByRecord && call.isDone(values) ? batch.news!.said : {};
        this.confirm(pick(values, name => !(name in said || taken.has(name))));
        for (const name of Object.keys(values)) taken.add(name);
      },
    };
    const end = (isTaken: boolean) => {
      if (isTaken) call.take(batch.values, true);
      this.batches = this.batches.filter(other => other !== batch);
      this.restore(Object.keys(batch.values));
      this.device.ended(isTaken);
    };
    batch.settled = new Promise((resolve, reject) => {
      batch.send = () => {
        batch.isSent = true;
        clearTimeout(batch.timer);
        waiting.delete(batch);
        // Whoever waits gets the answer first, because a listener of the new state may fail.
        this.device.send(batch.values, call).then(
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
