/*
 * Tries the rules engine from end to end: what it saves goes over the bridge to an air purifier in
 * a simulated home, and is read back from there. Before each test a home is opened and the
 * purifier put into it. The engines that a test builds all aim at this one appliance, so a second
 * engine can play another phone. The home lists the calls it got, by which tests count what was
 * sent, and it takes faults that last until they are lifted. Timers are faked only once the home
 * is open.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openHome } from '../../../../../test/simulated_home.ts';
import type { Sandbox } from '../../imra/sandbox.ts';
import { Engine } from './engine.ts';
import { RuleModel } from './model.ts';
import type { EngineRule } from './rule.ts';

/**
 * Ends in the serial that `beforeEach` posts. The two must stay alike, or calls miss the
 * appliance.
 */
const udn = 'uuid:AirPurifier-1_0-221409S0000070';
/**
 * Both ids are needed: the week's rules name `do`, the appliance's own rule in the last test names
 * `do_if`.
 */
const template = ['do', 'do_if'].map(id => `<template><id>${id}</id></template>`).join('');

let home: Awaited<ReturnType<typeof openHome>>;

beforeEach(async () => {
  sessionStorage.clear();
  home = await openHome('empty');
  // The levers lie beside the home's end of the bridge.
  const bridge = [...document.querySelectorAll<HTMLScriptElement>('script[src*="/home/bridge.js"]')].at(-1)!;
  const purifier = { kind: 'AirPurifier', serial: '221409S0000070', name: 'Bedroom' };
  const body = JSON.stringify(purifier);
  await fetch(bridge.src.replace('bridge.js', 'devices'), { method: 'POST', body });
});
afterEach(() => {
  // Tests that fake the timers don't put them back themselves. Left so, timeouts of the next test
  // would never fire.
  vi.useRealTimers();
});

interface Given {
  isRemoteEnabled?: boolean;
  defaults?: EngineRule[];
  renewRule?: (rule: EngineRule) => EngineRule;
}

/**
 * Each engine starts with no rules, so what it has later came from the appliance or from its own
 * saves. `heard` collects the names of the collection's events in their order.
 */
function createEngine({ isRemoteEnabled = false, defaults = [], renewRule }: Given = {}) {
  const sandbox = {
    name: 'dalu_humidifier',
    i18n: { t: (key: string, { friendlyName }: { friendlyName: string }) => `${key} ${friendlyName}` },
    model: {
      baseObject: { information: { udn, mac: 'A0' } },
      isRemoteEnabled,
      getDefaultRules: defaults,
      renewRule,
      // Answers whatever is asked for with this name. The last test finds it again behind the key
      // of a translated message.
      get: () => 'Bedroom',
    },
    emit() {},
  };
  const engine = new Engine({ sandbox: sandbox as unknown as Sandbox, template });
  const heard: string[] = [];
  engine.collection.on('all', event => heard.push(event));
  return { engine, sandbox, heard };
}

/** One rule a day, from seven in the morning for an hour. */
const week = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'].map(
  (day, number): EngineRule => ({
    min_version: '1',
    max_version: '2',
    id: `air-${number}`,
    name: 'Air purifier rule',
    template: 'do',
    enabled: 'true',
    parameters: {
      'when-days': [day],
      'when-time': '25200',
      'when-duration': '3600',
      'action-start': { Mode: 'Medium' },
      'action-done': { Mode: 'Off' },
    },
  }),
);
const [sunday, ...otherDays] = week as [EngineRule, ...EngineRule[]];
/**
 * Has the id of `sunday`, but begins at eight: 8 × 3600 = 28800. To a save it is a changed rule,
 * not another one.
 */
const lateSunday = { ...sunday, parameters: { ...sunday.parameters, 'when-time': '28800' } };

/** Saves, and tells whether it worked. */
const save = (engine: Engine, rules: readonly EngineRule[]): Promise<boolean> =>
  new Promise(resolve => {
    // Must be listening before the save begins. After a success the listener stays, and a later
    // failure calls it too, which does nothing to a promise that is already settled.
    engine.collection.once('saveError', () => resolve(false));
    engine.saveRules(
      () => rules,
      () => resolve(true),
    );
  });

/** What the appliance holds, as another phone sees it. */
async function onAppliance(): Promise<readonly EngineRule[]> {
  // A new engine holds nothing, so its rules can only come from this read. The read itself adds a
  // "GetRules" and a hand-over to the home's list, which counts taken afterwards include.
  const { engine } = createEngine();
  await engine.collection.fetch();
  return engine.rules;
}

/** What was sent to the appliance, by the action's name. */
const sent = async (action: string): Promise<string[]> =>
  (await home.state()).calls
    .filter(({ args }) => args[2] === action)
    .map(({ args }) => JSON.stringify(args[3]));

/** A call is listed before it is carried out. With the answer of a later one, all earlier ones are under way. */
const areBegun = () =>
  new Promise(resolve => window.nativeBridge!.exec(resolve, resolve, 'DevicePlugin', '2012', []));

const handedOver = async () =>
  (await home.state()).calls.filter(({ action }) => action === 'syncRulesToNative').map(({ args }) => args);

test('an appliance keeps a week of rules, runs them, and forgets the deleted one', async () => {
  const { engine } = createEngine();
  expect(await save(engine, week)).toBe(true);
  // Equal only because the week has its versions already: a rule without them would come back with
  // "1" and "2" added.
  expect(await onAppliance()).toEqual(week);
  expect(await save(engine, otherDays)).toBe(true);
  expect(await onAppliance()).toEqual(otherDays);
  // The last hand-over is that of the read in `onAppliance`, the one before it that of the save.
  expect((await handedOver()).at(-2)).toEqual([udn, otherDays, 'syncToWebview']);

  // Moves the home's clock on to the next such weekday, one minute past the hour. From a Tuesday
  // (2) to Sunday (0) that is (0 - 2 + 7) % 7 = 5 days. The same weekday gives 0, and so a whole
  // week, for the clock must go forwards.
  const modeOn = async (day: number, hour: number) => {
    const now = new Date((await home.state()).clock);
    const then = new Date(now);
    then.setDate(now.getDate() + ((day - now.getDay() + 7) % 7 || 7));
    then.setHours(hour, 1);
    return (await home.advance((then.getTime() - now.getTime()) / 1000)).devices[0]!.attributes['mode'];
  };
  // Monday 7:01 lies within the rule's hour, Tuesday 8:01 just behind it, and Sunday's rule has
  // been deleted.
  expect(await modeOn(1, 7)).toBe('2');
  expect(await modeOn(2, 8)).toBe('0');
  expect(await modeOn(0, 7)).toBe('0');
});

test('templates are read back, and sent again when that is asked for', async () => {
  const { engine } = createEngine();
  // Building an engine sends nothing yet.
  expect(await engine.templateCollection.fetch()).toEqual([]);
  await engine.getTemplates();
  await engine.setTemplates();
  expect(await sent('SetTemplates')).toHaveLength(2);
  expect(await engine.templateCollection.fetch()).toEqual([{ id: 'do' }, { id: 'do_if' }]);
  await home.patchDevice(udn, { fault: 'refuse' });
  await expect(engine.templateCollection.fetch()).rejects.toBeDefined();
});

test('one rule is written, read and deleted, and the others stay', async () => {
  const { engine, sandbox } = createEngine();
  const single = (rule: EngineRule) => new RuleModel(rule, { sandbox: sandbox as unknown as Sandbox });
  await save(engine, week);
  await single(lateSunday).save();
  // Made from the old rule, so that the later time can only have come from the appliance.
  const read = single(sunday);
  await read.fetch();
  expect(read.rule).toEqual(lateSunday);
  await read.delete();
  await expect(read.fetch()).rejects.toBeDefined();
  await engine.getRules();
  expect(engine.rules).toEqual(otherDays);
  expect(await handedOver()).toContainEqual([udn, lateSunday, '']);
});

test('a save sends no more than it must', async () => {
  const { engine } = createEngine();
  await save(engine, week);
  // A copy, so that the rules must be found equal by what they say and not by being the same
  // objects. No "SetRules" follows, but the rules are handed over all the same.
  await save(engine, structuredClone(week));
  expect(await sent('SetRules')).toHaveLength(1);
  expect(await handedOver()).toHaveLength(2);
  await save(engine, [lateSunday, ...otherDays]);
  expect((await sent('SetRules'))[1]!.match(/<rule>/g)).toHaveLength(1);
});

const troubles = [
  ['the appliance refuses', { fault: 'refuse' }],
  ['the appliance is gone', { properties: { isDiscovered: false } }],
] as const;
/**
 * Lifts either trouble, whichever of the two was set.
 */
const wellAgain = { fault: null, properties: { isDiscovered: true } };

test.each(troubles)('when %s, rules stay as they are and another try does it', async (_, trouble) => {
  const { engine } = createEngine();
  await save(engine, week);
  const handed = await handedOver();
  const deleted = vi.fn();

  await home.patchDevice(udn, trouble);
  expect(await save(engine, [lateSunday])).toBe(false);
  await expect(engine.collection.fetch()).rejects.toBeDefined();
  // Doesn't reject when the appliance fails. That the callback stays silent is the only sign here.
  await engine.deleteRules(deleted);
  // The collection gives its rules up only after the appliance has agreed to a write.
  expect(engine.rules).toHaveLength(7);
  expect(deleted).not.toHaveBeenCalled();
  expect(await handedOver()).toEqual(handed);

  await home.patchDevice(udn, wellAgain);
  expect(await save(engine, [lateSunday])).toBe(true);
  expect(await onAppliance()).toEqual([lateSunday]);
  await engine.deleteRules(deleted);
  expect(deleted).toHaveBeenCalledOnce();
  expect(await onAppliance()).toEqual([]);
});

test('a save without an answer fails, and the next one leaves nothing to chance', async () => {
  const { engine } = createEngine();
  await save(engine, week);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // Only the write goes unanswered. The "GetRules" with which a save begins still gets its answer.
  await home.pull(udn, 'rulesFaultAt', 'SetRules');
  await home.pull(udn, 'rulesFault', 'silent');
  const saved = save(engine, [lateSunday]);
  // Time may move only when the write is under way: a limit that starts afterwards would never run
  // out.
  await expect.poll(() => sent('SetRules')).toHaveLength(2);
  await vi.advanceTimersByTimeAsync(15_000);
  expect(await saved).toBe(false);
  await home.pull(udn, 'rulesFault', 'none');
  // Works whether or not the silent write was carried out, since a save first asks what is held:
  // either the late Sunday is changed back, or the six other days are deleted.
  expect(await save(engine, [sunday])).toBe(true);
  expect(await onAppliance()).toEqual([sunday]);
});

test('of two saves at once the later one counts', async () => {
  const { engine } = createEngine();
  // The saves queue up, and each compares with what the one before it left. The last finds six
  // other days, deletes them and adds its own rule.
  await Promise.all([save(engine, [sunday]), save(engine, otherDays), save(engine, [lateSunday])]);
  expect(await onAppliance()).toEqual([lateSunday]);
  expect(engine.rules).toEqual([lateSunday]);
});

// These must equal the collection's `TIME_LIMIT`, for the test looks one millisecond before the
// end and right at it.
test.each([
  [false, 7000],
  [true, 12_000],
])(
  'a read that takes too long ends, and its rules are still welcome (remote: %s)',
  async (isRemoteEnabled, limit) => {
    await save(createEngine().engine, week);
    const { engine, heard } = createEngine({ isRemoteEnabled });
    const before = (await sent('GetRules')).length;
    await home.patchDevice(udn, { fault: { late: 1 } });
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    // The second call joins the running read. Hence one request and one "getRulesTimeout", though
    // both promises reject.
    const reads = [engine.collection.fetch(), engine.collection.fetch()];
    // Attached before time moves on, or the rejections would count as unhandled.
    const ends = Promise.allSettled(reads);
    await vi.advanceTimersByTimeAsync(limit - 1);
    expect(heard).toEqual([]);
    await vi.advanceTimersByTimeAsync(1);
    expect(heard).toEqual(['getRulesTimeout']);
    expect((await ends).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
    await expect.poll(() => heard, { timeout: 5000 }).toEqual(['getRulesTimeout', 'sync', 'request']);
    expect(engine.rules).toEqual(week);
    expect(await sent('GetRules')).toHaveLength(before + 1);
  },
);

test('an appliance that is too slow for a view takes a save all the same', async () => {
  const { engine, heard } = createEngine();
  await home.patchDevice(udn, { fault: { late: 1 } });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const saved = save(engine, week);
  await expect.poll(() => sent('GetRules')).toHaveLength(1);
  // Twice what a view waits at home. A save has a limit of its own and doesn't tell
  // "getRulesTimeout".
  await vi.advanceTimersByTimeAsync(14_000);
  expect(await saved).toBe(true);
  expect(heard).toEqual([]);
});

test('after a read without an answer the next one works', async () => {
  const { engine, heard } = createEngine();
  await home.patchDevice(udn, { fault: 'silent' });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const read = engine.collection.fetch().catch(() => 'too late');
  await vi.advanceTimersByTimeAsync(7000);
  expect(await read).toBe('too late');
  await home.patchDevice(udn, wellAgain);
  await engine.collection.fetch();
  // Long enough for a timer left over from the second read to show itself as another timeout.
  await vi.advanceTimersByTimeAsync(7000);
  expect(heard.filter(event => event === 'getRulesTimeout')).toHaveLength(1);
});

test("a slow read doesn't undo a save that was faster", async () => {
  const { engine, heard } = createEngine();
  await save(engine, week);
  await home.patchDevice(udn, { fault: { late: 0.5 } });
  const read = engine.collection.fetch();
  await expect.poll(() => sent('GetRules')).toHaveLength(2);
  // Makes sure that the read has met the delay before it is lifted.
  await areBegun();
  await home.patchDevice(udn, wellAgain);
  // Raises the collection's `turn`, so the late answer is dropped and the rules are read once
  // more. That is why "sync" is heard only once.
  await save(engine, [lateSunday]);
  await read;
  expect(engine.rules).toEqual([lateSunday]);
  expect(heard).toEqual(['sync', 'request']);
});

test('templates come first, once in a run of the app, and again after a reset that it has not heard of', async () => {
  // A refused attempt mustn't count as done: the next one has to send the templates after all.
  await home.patchDevice(udn, { fault: 'refuse' });
  const { engine } = createEngine();
  await expect(engine.getTemplates()).rejects.toBeDefined();
  await home.patchDevice(udn, wellAgain);
  await Promise.all([engine.getTemplates(), save(engine, week), createEngine().engine.getTemplates()]);
  const before = (await sent('SetTemplates')).length;
  await createEngine().engine.getTemplates();
  expect(await sent('SetTemplates')).toHaveLength(before);

  await home.pull(udn, 'forgetRules');
  expect(await save(engine, week)).toBe(true);
  expect(await engine.templateCollection.fetch()).toHaveLength(2);
  expect(await onAppliance()).toEqual(week);
});

test('a save changes what the appliance holds by then, and not what was read of it', async () => {
  const { engine } = createEngine();
  await save(engine, [sunday]);
  await save(createEngine().engine, otherDays);
  // This engine still knows only Sunday, while the appliance holds Monday to Saturday. `held` is
  // the latter: Monday is dropped and Sunday put at the end. From its own rules only Sunday would
  // be left.
  await engine.setRules(held => [...held.slice(1), sunday]);
  expect(await onAppliance()).toEqual([...otherDays.slice(1), sunday]);
});

test('rules that the appliance cannot run any more are stored again as soon as they are read', async () => {
  await save(createEngine().engine, week);
  const renewRule = (rule: EngineRule) => (rule.id === sunday.id ? lateSunday : rule);
  await createEngine({ renewRule }).engine.getRules();
  // Polled, as `getRules` doesn't wait until the renewed rule is stored.
  await expect.poll(onAppliance).toEqual([lateSunday, ...otherDays]);
});

test('what another phone deletes meanwhile is not stored again', async () => {
  await save(createEngine().engine, week);
  const renewRule = (rule: EngineRule) => (rule.id === sunday.id ? lateSunday : rule);
  const { engine } = createEngine({ renewRule });
  await engine.getTemplates();
  await home.patchDevice(udn, { fault: { late: 0.5 } });
  const read = engine.getRules();
  await expect.poll(() => sent('GetRules')).toHaveLength(2);
  await areBegun();
  await home.patchDevice(udn, wellAgain);
  // The slow read began when Sunday was still there. Were its rules written back as they came,
  // Sunday would return. A save asks anew and finds nothing to renew.
  await save(createEngine().engine, otherDays);
  await read;
  // Behind the renewal.
  await engine.getRules();
  expect(await onAppliance()).toEqual(otherDays);
});

test('away from home the cloud service brings the answers', async () => {
  await home.patch({ network: 'Remote_WiFi' });
  // `isRemoteEnabled` stays false: only the home's network differs from the other tests.
  const { engine } = createEngine();
  expect(await save(engine, week)).toBe(true);
  expect(await onAppliance()).toEqual(week);
});

test("an appliance's own rules are added to the others, and never changed", async () => {
  const low: EngineRule = {
    ...sunday,
    id: 'humidifier-low',
    template: 'do_if',
    parameters: {
      'action-start': { notifications: [{ platform: 'BOTH', message: 'HumidifierLow', replacements: [] }] },
    },
  };
  const { engine } = createEngine({ defaults: [low] });
  await save(engine, [sunday]);
  await engine.defaultRules();
  const [first, added] = await onAppliance();
  expect(first).toEqual(sunday);
  // The message is stored translated: the stub gives back the key, with the appliance's name
  // behind it.
  expect(added!.parameters['action-start']!.notifications![0]!.message).toBe(
    'dalu_humidifier:rules.HumidifierLow Bedroom',
  );
  // `low` still has the untranslated message. Its id is among the defaults, so the stored rule
  // counts as equal and stays.
  await save(engine, [sunday, low]);
  expect(await onAppliance()).toEqual([first, added]);
});
