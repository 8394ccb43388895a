/**
 * What a person chose, until the device has answered.
 *
 * Devices report their state at any time, also while a choice waits to be sent or is on its way. A report
 * never takes a choice back; it only says what returns when the choice fails.
 */
import _ from 'underscore';
import type { Values } from '../../../common/device_record.ts';
import { onLeaving } from '../../../common/shell.ts';
import type { Echo } from '../../libs/openCalls.ts';
import { Proof } from './proof.ts';

export interface Device {
  set(values: Values): unknown;
  /** It keeps a value of that name itself. The others are the widget's own. */
  has(name: string): boolean;
  /** What a value that the device has never reported was before it was chosen. */
  former(name: string, chosen: unknown): unknown;
  /** Calls the device. The call itself goes out at once: the page may be about to close. */
  send(values: Values, call: Call): Promise<unknown>;
  /** Has the device say these, and resolves when it has answered. */
  ask(names: string[]): Promise<unknown>;
  /** These are the device's values from now on. */
  keep(values: Values): void;
  /** A call has ended, and the device shows what came of it. */
  ended(isTaken: boolean): void;
}

/** The shell can bring several answers and records in one go, so each counts at once and not when a promise settles. */
export interface Call {
  /** How the device's newest record has these values. */
  echo(sent: Values): Echo;
  /** The shell says that the device has taken them. */
  take(sent: Values): void;
}

export interface Timing {
  /** Sends the values after so many milliseconds. Another choice of one of them meanwhile goes out in the same call. */
  delay?: number;
  /** Choices that say so and wait at the same time go out in one call. */
  together?: boolean;
  /** Shows the values only when the device has taken them. */
  wait?: boolean;
  /** Sends the values at once, and those that are waiting before them. */
  alone?: boolean;
}

/** Values that go out with one call. */
interface Batch {
  values: Values;
  isShown: boolean;
  together: boolean;
  /** The moment at which they went out. */
  sentAt?: number;
  /** The device's values at that moment. */
  before: Values;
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

/** Timers run and filters wear by themselves, but such a value stays near the old one. */
function isNearer(said: unknown, chosen: unknown, old: unknown): boolean {
  const way = (from: unknown) => Math.abs(Number(said) - Number(from));
  return Number.isNaN(way(chosen) + way(old)) ? !isSame(said, old) : way(chosen) < way(old);
}

/** The choices of all devices that wait for their time. None gets lost when the page is left or the app pauses. */
const waiting = new Set<Batch>();
onLeaving(() => {
  for (const batch of waiting) batch.send();
});

export class Choices {
  /** What shows when nothing is chosen: what the device has said, and the choices that it is said to have taken. */
  confirmed: Values = {};
  /** Counts what is said and chosen. */
  moment = 0;
  /** When each value was last said or chosen. */
  private readonly moments = new Map<string, number>();
  /** What the device's newest record says. */
  private news: Values = {};
  private batches: Batch[] = [];
  private readonly proof: Proof;

  constructor(private readonly device: Device) {
    this.proof = new Proof(names => device.ask(names));
  }

  /** Whether the value that shows is a choice without an answer. */
  has(name: string): boolean {
    return this.batches.some(({ isShown, values }) => isShown && name in values);
  }

  /** The device's own word, before it is reported. */
  hear(said: Values): void {
    this.news = said;
    this.touch(said);
    this.proof.take(Object.keys(said));
  }

  /** What counts of the answer to a question: nothing that was said or chosen since. */
  hearAnswer(answer: Values, asked: number): Values {
    const said = pick(answer, name => !(this.moments.get(name)! > asked));
    this.hear(said);
    return said;
  }

  /** Shows the device's values, but for what was chosen. */
  report(values: Values): void {
    this.confirm(values);
    this.device.set(pick(values, name => !this.has(name)));
  }

  /** The device is said to have taken these. It owes the proof. */
  take(values: Values): void {
    this.report(values);
    this.touch(values);
    this.proof.expect(Object.keys(values));
  }

  /** Calls the device with the values, at their time. Resolves or rejects with its answer. */
  choose(
    values: Values,
    { delay = 0, together = false, wait = false, alone = false }: Timing = {},
  ): Promise<unknown> {
    if (alone) for (const batch of this.batches) if (batch.sentAt === undefined) batch.send();
    const unknown = pick(values, name => !(name in this.confirmed));
    this.confirm(_.mapObject(unknown, (value, name) => this.device.former(name, value)));
    this.touch(values);

    const isShared = (batch: Batch) =>
      batch.sentAt === undefined &&
      batch.isShown !== wait &&
      ((together && batch.together) || Object.keys(values).some(name => name in batch.values));
    const batch = this.batches.find(isShared) ?? this.open(!wait, together);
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

  private touch(values: Values): void {
    this.moment += 1;
    for (const name of Object.keys(values)) this.moments.set(name, this.moment);
  }

  private confirm(values: Values): void {
    this.confirmed = { ...this.confirmed, ..._.mapObject(values, copy) };
    this.device.keep(values);
  }

  private echo(sent: Values, before: Values): Echo {
    const names = Object.keys(sent);
    if (!names.some(name => name in this.news)) return undefined;
    const now = this.confirmed;
    const isChosen = (name: string) => isSame(now[name], sent[name]);
    if (names.every(isChosen)) return 'same';
    const changes = names.filter(name => !isSame(sent[name], before[name]));
    const isAnswered = (name: string) => isNearer(now[name], sent[name], before[name]);
    return changes.some(isChosen) || changes.every(isAnswered) ? 'other' : 'old';
  }

  private open(isShown: boolean, together: boolean): Batch {
    const batch = { values: {}, isShown, together } as Batch;
    const end = (isTaken: boolean) => {
      this.batches = this.batches.filter(other => other !== batch);
      const names = Object.keys(batch.values);
      const [known, own] = _.partition(names, name => this.device.has(name));
      if (isTaken) this.confirm(_.pick(batch.values, own));
      else this.touch(batch.values);
      this.proof.expect(known.filter(name => !isTaken || this.moments.get(name)! <= batch.sentAt!));
      this.restore(names);
      this.device.ended(isTaken);
    };
    batch.settled = new Promise((resolve, reject) => {
      batch.send = () => {
        batch.sentAt = this.moment;
        batch.before = this.confirmed;
        clearTimeout(batch.timer);
        waiting.delete(batch);
        // Whoever waits gets the answer first, because a listener of the new state may fail.
        const call: Call = { echo: sent => this.echo(sent, batch.before), take: sent => this.take(sent) };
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
