/** Whatever gets lost between app and devices, what shows is soon what they do. */
import fc from 'fast-check';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Values } from '../../../common/device_record.ts';
import { hearRecord, smartDeviceCallbacks } from '../../libs/openCalls.ts';
import { DaluDeviceModel } from './devicemodel.ts';
import { Proof } from './proof.ts';

const LATENCY = 100;
/**
 * A command is carried out at most 25,100 ms after it was sent, and its record follows 20 ms
 * later, so this leaves time for a last question.
 */
const HALF_A_MINUTE = 30_000;

/**
 * A refused command is answered with a success of 'false', a lost one gets no answer at all.
 */
type Fate = 'taken' | 'refused' | 'lost';

/** A person waits, and changes something of one device. What is due to happen to the command is told here too. */
interface Step {
  device: number;
  wait: number;
  change: Values;
  fate: Fate;
  late: number;
  isWhole: boolean;
  isReadLost: boolean;
}

const one = (...values: string[]) => fc.constantFrom(...values);
const steps = fc.array(
  fc.record<Step>({
    device: fc.nat(1),
    wait: fc.oneof(fc.constant(0), fc.nat(2_000), fc.nat(20_000)),
    change: fc.oneof(
      fc.record({ mode: one('0', '1', '2') }),
      fc.record({ level: one('65', '80') }),
      fc.record({ mode: one('0', '1'), level: one('65', '80') }),
      fc.record({ friendlyName: one('Stew', 'Soup') }),
    ),
    fate: fc.constantFrom<Fate>('taken', 'taken', 'taken', 'refused', 'lost'),
    late: fc.oneof(fc.constant(0), fc.constant(0), fc.nat(25_000)),
    isWhole: fc.boolean(),
    isReadLost: fc.boolean(),
  }),
  { minLength: 1, maxLength: 12 },
);

/**
 * Holds what the device really does in `values` and `properties`, beside the model that the app
 * would show of it.
 */
class Device {
  readonly values: Values = { mode: '0', level: '80' };
  readonly properties: Values = { friendlyName: 'Stew', isDiscovered: 'true' };
  readonly model: DaluDeviceModel;
  /** Commands are taken in their order. */
  private free = 0;

  constructor(readonly udn: string) {
    // The maps are copies: the model writes into its record in place, which would otherwise change
    // what the device does and make the comparison empty.
    const baseObject = {
      information: { udn },
      properties: { ...this.properties },
      attributes: { ...this.values },
      deviceCapabilities: {},
    };
    this.model = new DaluDeviceModel(undefined, { baseObject });
    this.model.saveToCache = async () => {};
    this.model.report({ ...this.properties, ...this.values });
  }

  obey(action: string, changes: Values, { fate, late, isWhole }: Step): void {
    // A command never overtakes an earlier one. If one sent at 0 is 5,000 late, it is done at
    // 5,100, and one sent at 1,000 without delay waits until then too.
    this.free = Math.max(this.free, Date.now() + LATENCY + late);
    setTimeout(() => {
      if (fate === 'lost') return;
      if (fate === 'taken')
        Object.assign(action === 'setDeviceState' ? this.values : this.properties, changes);
      smartDeviceCallbacks.onDeviceChanged(this.udn, JSON.stringify({ success: `${fate === 'taken'}` }));
      // The answer carries no values. They follow in a record 20 ms later, either all attributes
      // or just the changed ones.
      if (fate === 'taken')
        setTimeout(() => this.tell(isWhole ? Object.keys(this.values) : Object.keys(changes)), 20);
    }, this.free - Date.now());
  }

  /** As the device list hands it on. */
  tell(names = Object.keys(this.values)): void {
    // A changed name isn't among `values` and drops out here; the properties go along whole with
    // each record anyway.
    const attributes = Object.fromEntries(
      names.filter(name => name in this.values).map(name => [name, this.values[name]]),
    );
    this.model.takeRecord({ properties: { ...this.properties }, attributes });
    hearRecord(this.udn);
  }

  get state(): Values {
    return { friendlyName: this.properties['friendlyName'], ...this.values };
  }

  get shown(): Values {
    // Compares as text, and only the names in `state`, so `isDiscovered` plays no part.
    return Object.fromEntries(Object.keys(this.state).map(name => [name, String(this.model.get(name))]));
  }
}

/** Time that passes as quickly as its timers can run. */
class Clock {
  now = 0;
  private timers = new Map<number, { due: number; run: () => void }>();
  private count = 0;

  set = (run: () => void, time = 0): number => {
    this.count += 1;
    this.timers.set(this.count, { due: this.now + Math.max(0, time), run });
    return this.count;
  };
  clear = (timer: number) => void this.timers.delete(timer);

  /**
   * Runs the timers due up to and including the end, also those set on the way.
   */
  async pass(time: number): Promise<void> {
    const end = this.now + time;
    for (;;) {
      // All that promises bring about comes before the next timer.
      for (let turn = 0; turn < 40; turn++) await null;
      // Sorting is stable and the map keeps the order of insertion, so timers due at the same
      // moment run in the order they were set.
      const [timer, next] = [...this.timers].sort(([, a], [, b]) => a.due - b.due)[0] ?? [0];
      if (!next || next.due > end) break;
      this.timers.delete(timer);
      // The clock moves before the timer runs, so that what it sets counts from its own moment.
      this.now = next.due;
      next.run();
    }
    this.now = end;
  }
}

let clock: Clock;
let now: Step;
let reads: number;
let devices: Device[];

function exec(
  success: (answer: unknown) => void,
  _error: unknown,
  _service: string,
  action: string,
  args: unknown[],
) {
  const [{ udn } = { udn: '' }, changes] = args as [{ udn: string }?, Values?];
  const device = devices.find(each => each.udn === udn);
  // Only a call with changes is a command. Its fate is that of the latest step, so `now` has to be
  // set before a save.
  if (changes) return device!.obey(action, changes, now);
  reads += 1;
  // Of three reads in a row only the third is answered. The count runs on across walks and
  // devices.
  if (now.isReadLost && reads % 3) return;
  setTimeout(() => {
    // A read of one device gives its attributes without the name; a call that names none brings a
    // record from each device.
    if (device) success({ ...device.values });
    else for (const each of devices) each.tell();
  }, LATENCY);
}

beforeEach(() => {
  reads = 0;
  clock = new Clock();
  vi.stubGlobal('setTimeout', clock.set);
  vi.stubGlobal('clearTimeout', clock.clear);
  vi.stubGlobal('nativeBridge', { exec });
  // `obey` subtracts this time from a due time, so it must come from the same clock as the timers.
  vi.spyOn(Date, 'now').mockImplementation(() => clock.now);
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

async function walk(way: Step[]): Promise<void> {
  devices = [new Device('uuid:One'), new Device('uuid:Other')];
  for (const step of way) {
    await clock.pass(step.wait);
    now = step;
    // Refusals and time-outs are expected here; only the state at the end counts.
    devices[step.device]!.model.save(step.change).catch(() => {});
  }
  await clock.pass(HALF_A_MINUTE);
}

test('half a minute after the last tap every device shows what it does', async () => {
  const property = fc.asyncProperty(steps, async way => {
    await walk(way);
    for (const { shown, state } of devices) expect(shown).toEqual(state);
  });
  // The fixed seed gives the same 900 walks each time, so a failure can be repeated.
  await fc.assert(property, { seed: 1, numRuns: 900 });
});

test('a device that has confirmed a change stays there, though it misses all questions until it speaks', async () => {
  const device = new Device('uuid:One');
  devices = [device];
  vi.stubGlobal('nativeBridge', { exec() {} });
  device.model.save({ mode: '1' }).catch(() => {});
  smartDeviceCallbacks.onDeviceChanged(device.udn, { success: 'true' });
  // Covers a whole silent round of `Proof`: 3,000 ms of waiting and four tries of 5,000 make
  // 23,000.
  await clock.pass(HALF_A_MINUTE);
  expect(device.model.get('isDiscovered')).toBe('true');
  vi.stubGlobal('nativeBridge', { exec });
  now = { isReadLost: false } as Step;
  // The record leaves out `mode`, which the device never changed from '0', so only a new question
  // can correct the '1' that was chosen.
  device.tell(['level']);
  await clock.pass(5_000);
  expect(device.shown).toEqual(device.state);
});

test('a device whose new name no record repeats is still there', async () => {
  const device = new Device('uuid:One');
  vi.stubGlobal('nativeBridge', { exec() {} });
  // Nothing catches a rejection here, so a save that failed would fail the run.
  device.model.save({ friendlyName: 'Soup' });
  smartDeviceCallbacks.onDeviceChanged(device.udn, { success: 'true' });
  await clock.pass(HALF_A_MINUTE);
  expect(device.model.pick('friendlyName', 'isDiscovered')).toEqual({
    friendlyName: 'Soup',
    isDiscovered: 'true',
  });
});

test('of two lost commands, only one that nothing has come after leaves the device missing', async () => {
  const device = new Device('uuid:One');
  devices = [device];
  now = { fate: 'lost', late: 0, isReadLost: false } as Step;
  // Turns a rejection into its `error`, so that both reasons can be compared in the end.
  const lose = (change: Values) => device.model.save(change).catch(({ error }) => error);
  const first = lose({ mode: '1' });
  await clock.pass(10_000);
  const second = lose({ level: '65' });
  await clock.pass(HALF_A_MINUTE);
  expect(await Promise.all([first, second])).toEqual(['timeout', 'kept']);
});

test('an error in one check ends no later one', async () => {
  const ask = vi.fn(async () => {});
  ask.mockImplementationOnce(() => {
    throw new Error('a listener failed');
  });
  const proof = new Proof(ask);
  // The expectation is attached before time passes, or the rejection would come while nobody
  // handles it.
  const failed = expect(proof.expect(['mode'])).rejects.toThrow('a listener failed');
  await clock.pass(5_000);
  await failed;
  ask.mockClear();
  // Would return at once, without a question, if the failed round had left `isAtWork` set.
  proof.expect(['mode']);
  await clock.pass(5_000);
  expect(ask).toHaveBeenCalled();
});

test('devices that answer are hardly ever asked', async () => {
  for (const way of fc.sample(steps, { seed: 1, numRuns: 100 }))
    await walk(way.map(step => ({ ...step, fate: 'taken', late: 0 })));
  // The limit holds for all 100 walks together. Each record comes about 120 ms after its command
  // is free to go, well within the 3,000 that `Proof` waits before it asks.
  expect(reads).toBeLessThan(5);
});
