/*
 * Runs whole deliveries of rule changes against a simulated home with devices, a cloud, a clock
 * and a second phone. A typical test notes what the devices hold, sets a network or a fault with
 * home.patch, lets changeRules make a change, and then checks both the outcome and the devices.
 * 'failed' goes with a change that is taken back, and 'undelivered' with one that the phone keeps,
 * which is why many tests lift the fault afterwards and call syncRules or fetchRules. The stored
 * rules end at id 13, so the first new one is usually 'Rule 14'.
 */
import { describe, expect, test, vi } from 'vitest';
import type { Surroundings } from '../../../../home/home.ts';
import { ask } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import { ruleKinds } from '../../common/constants/rules.ts';
import { plugins } from '../../common/constants/services.ts';
import { timeout } from '../../common/constants/timeout.ts';
import { session } from '../../common/storage.ts';
import { parseXml, textIn } from '../../common/xml.ts';
import type { Change } from '../model/change.ts';
import { fileHolders } from '../model/cloud_lists.ts';
import { hostOf } from '../model/device_ids.ts';
import type { DeviceEntry } from '../model/record.ts';
import { nextRuleId, type RulesFile, type StoredRule } from '../model/rows.ts';
import { toRecord, toStored } from '../model/stored.ts';
import { type Draft, recordOf } from '../model/test_records.ts';
import { at, bulbRows, row, rule } from '../model/test_rules.ts';
import { readRules } from '../store/read.ts';
import { ruleLocal, ruleSession } from '../store/storage.ts';
import { onRulesFile } from '../store/tables.ts';
import { getCloudDeviceList } from './cloud.ts';
import { changeRules, syncRules } from './course.ts';
import { fetchRules, storeCloudDB } from './file.ts';
import { findRoad } from './road.ts';
import { askSky } from './schedules.ts';
import { failing, home, idOf, isOn, set, udnOf, until, ways } from './test_home.ts';

// Some tests wait in real time for shortened timeouts and poll for up to ten seconds, which
// Vitest's default limit of five seconds would cut off.
vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 });

const { TIME_INTERVAL, NOTIFY_ME } = ruleKinds;

/** What the devices hold. A day without entries is the same day, wherever the home is. */
async function held() {
  const { rules, schedules } = await home.state();
  // A day string begins with the number of its entries, so '2|28800,1|72000,0' counts and '0'
  // doesn't. A week is dropped when none of its days has entries. That is why a device whose last
  // rule has ended is expected to be undefined here, not a week of zeros.
  const weeks = Object.entries(schedules).filter(([, week]) => week.some(day => /^[1-9]/.test(day)));
  return { rules, weeks: Object.fromEntries(weeks) };
}

/** For a switch and a bulb, and a notification: it takes every step of a delivery. */
const newRules = (file: RulesFile) => {
  // The ids come from the file that changeRules hands over at that moment. The same function can
  // therefore run several times, and each run adds two rules instead of replacing the earlier
  // ones.
  const id = Number(nextRuleId(file));
  const sensorMessage = { NotifyRuleID: 7, NotificationMessage: 'Hello', NotificationDuration: '300' };
  return {
    put: [
      rule(id, TIME_INTERVAL, [row(idOf('Hallway')), ...bulbRows(idOf('Bedside'))]),
      rule(id + 1, NOTIFY_ME, [row(idOf('Porch'), { Type: 0, Level: 1 })], { sensorMessage }),
    ],
  };
};

/** Of the other phone. */
const sunrise = {
  name: 'Theirs',
  kind: TIME_INTERVAL,
  rows: [{ DeviceID: idOf('Hallway'), StartTime: at(5), StartAction: 1, EndAction: 2 }],
};

// Each test runs once for every way to reach the devices. It calls go itself, since some need to
// prepare the home or read from it before the network changes.
describe.each(Object.entries(ways))('%s', (_, go) => {
  test('rules of every kind end when they are deleted, and run through a week when they are saved', async () => {
    const { rules } = await readRules();
    const { rules: listed } = await held();
    await go();
    // With every rule gone the devices must hold nothing, so whatever runs later in this test can
    // only come from the rules that are saved again.
    expect(await changeRules(() => ({ remove: rules.map(({ RuleID }) => RuleID) }))).toBe('delivered');
    expect(await held()).toEqual({ rules: [], weeks: {} });

    // This one crosses midnight: 22:00 plus three hours is 25:00, or 1:00 on the next day. DayID 6
    // is the evening of weekday 5, so the looks on weekday 6 find the machine on at 0:59 and off
    // at 1:01.
    const night = rule(20, TIME_INTERVAL, [
      row(idOf('Washing machine'), { DayID: 6, StartTime: at(22), RuleDuration: at(3) }),
    ]);
    // Another phone wrote them, and the editors write them alike.
    const written = rules.map(stored => toStored(toRecord(stored)!, stored.RuleID)!);
    expect(await changeRules(() => ({ put: [...written, night] }))).toBe('delivered');
    // Going to a record and back must lose nothing, or the rules read here would differ from those
    // at the start of the test.
    expect((await readRules()).rules).toEqual([...rules, night]);
    expect((await held()).rules).toEqual([...listed, expect.anything()]);

    // Weekday 0 at 23:45 lies just before the first look, and the looks then follow the week in
    // order. The machine is switched off by hand so that an earlier state can't pass for the work
    // of the night rule.
    await until(0, at(23, 45));
    await set('Washing machine', { binaryState: '0' });
    const seen: string[] = [];
    const look = async (name: string, weekday: number, seconds: number) => {
      await until(weekday, seconds);
      seen.push(`${name} ${(await isOn(name)) ? 'on' : 'off'}`);
    };
    // Sun times are kept by weekday, in seconds of the day. Looking five minutes before and after
    // sunset shows that the sun, not a fixed time, turns the door light on.
    const { sunset } = (await askSky(await readRules())).sunTimes.get(1)!;
    await look('Front door', 1, sunset - 300);
    await look('Front door', 1, sunset + 300);
    await look('Front door', 1, at(23, 1));
    await look('Sofa', 3, at(17, 58));
    await look('Sofa', 3, at(18, 1));
    await look('Sofa', 3, at(22, 32));
    await look('Washing machine', 6, at(0, 59));
    await look('Washing machine', 6, at(1, 1));
    await look('Sofa', 6, at(18, 30));
    await look('Desk', 6, at(19) + 5);
    await look('Desk', 6, at(22, 1));
    expect(seen.join(', ')).toBe(
      'Front door off, Front door on, Front door off, Sofa off, Sofa on, Sofa off, ' +
        'Washing machine on, Washing machine off, Sofa off, Desk on, Desk off',
    );

    // From here on events are tried instead of times. The number of notifications so far is noted
    // first, so that the list at the end holds only the new ones.
    await until(0, at(10));
    const before = (await home.state()).notifications.length;
    await set('Stairs', { binaryState: '1' });
    await set('Garage door', { sensor: '0' });
    await set('Terrace door', { binaryState: '0' });
    await set('Kitchen fan', { binaryState: '1' });
    expect([await isOn('Hallway'), await isOn('Front door')]).toEqual([true, true]);
    // One second more than a quarter of an hour, enough for the countdown of the fan to run out.
    // The fan is then switched on again, to see the thermostat's away state turn it off as well.
    await home.advance(901);
    expect(await isOn('Kitchen fan')).toBe(false);
    await set('Kitchen fan', { binaryState: '1' });
    await set('Ground floor', { awayState: 'away' });
    expect(await isOn('Kitchen fan')).toBe(false);
    const { notifications } = await home.state();
    expect(notifications.slice(before).map(({ text }) => text)).toEqual([
      "Somebody's on the stairs.",
      'The garage door is open.',
      'Was opened.',
    ]);
  });

  test('sunset until sunrise on weekdays ends on Saturday morning, also for one in a notification', async () => {
    const { sunTimes } = await askSky(await readRules());
    const [{ sunset }, { sunrise }] = [sunTimes.get(5)!, sunTimes.get(6)!];
    // The odd seconds mark the sun: a time ending 2 seconds after sunset follows sunset, and 1
    // second after sunrise follows sunrise. With sunset at 61200 and sunrise at 25200 the start is
    // 61202 and the duration 50399, so the end is 111601, which is sunrise plus 1 on the next day.
    const night = { DayID: 8, StartTime: sunset + 2, RuleDuration: at(24) + sunrise + 1 - (sunset + 2) };
    const rows = [row(idOf('Washing machine'), night), ...bulbRows(idOf('Bedside'), night)];
    await go();
    const change = { put: [rule(20, TIME_INTERVAL, rows)], enable: ['10'] };
    expect(await changeRules(() => change)).toBe('delivered');
    const seen: boolean[] = [];
    await until(5, at(12));
    for (const [weekday, seconds] of [
      [5, sunset + 600],
      [6, sunrise - 600],
      [6, sunrise + 600],
      [6, at(23)],
    ]) {
      await until(weekday!, seconds!);
      seen.push(await isOn('Bedside'), await isOn('Washing machine'));
    }
    // Each look adds two values, the bulb and then the switch. Both are on after Friday's sunset
    // and until ten minutes before Saturday's sunrise, and both stay off after it, even late on
    // Saturday evening.
    expect(seen).toEqual([true, true, true, true, false, false, false, false]);
  });

  test('a new rule runs, also when the shell answers by texts', async () => {
    await go();
    await home.patch({ rowsAsText: true, weeksAsText: true });
    expect(await changeRules(newRules)).toBe('delivered');
    // The rows of newRules start at 8:00 by default, so one minute later both the switch and the
    // bulb must be on.
    await until(1, at(8, 1));
    expect([await isOn('Hallway'), await isOn('Bedside')]).toEqual([true, true]);
  });

  test('a device that is taken out of a rule keeps its own week, and the file goes once', async () => {
    const { rules } = await readRules();
    const { weeks } = await held();
    const [door, hallway] = [udnOf('Front door'), udnOf('Hallway')];
    // This is saved before go, so the door has rule 20 in its week, whichever way the second
    // change takes. That change puts the same id with the hallway alone, and so takes the door out
    // of the rule.
    await changeRules(() => ({ put: [rule(20, TIME_INTERVAL, [row(door)])] }));
    await go();
    const { ruleVersions } = await home.state();
    await changeRules(() => ({ put: [rule(20, TIME_INTERVAL, [row(hallway)])] }));
    const now = await home.state();
    // The door must be back at the week it had before rule 20, with the entries of its other
    // rules, rather than be emptied.
    expect(now.schedules[door]).toEqual(weeks[door]);
    // Two entries, on at 28800 and off at 72000: the default row runs from 8:00 to 20:00.
    expect(now.schedules[hallway]![0]).toMatch(/^2\|28800,1\|72000,0/);
    // One step up means that the file reached the door once, though the door had to be told both a
    // new week and a new file.
    expect(now.ruleVersions[door]).toBe(ruleVersions[door]! + 1);
    expect(now.rules).toHaveLength(rules.length + 1);
  });
});

describe('at home, nothing changes', () => {
  const calls = [
    actions.GET_NETWORK_TYPE,
    actions.GET_RULE_SCHEDULE_STRING,
    actions.PUSH_SCH_STR_TO_PLUGIN,
    actions.SET_NOTIFY_MESSAGE,
    actions.PUSH_LED_SCH_STR_TO_PLUGIN,
    actions.PUSH_DB_TO_PLUGIN,
  ];
  // Silence is tried only for the calls between reading and the file, so the slice leaves out the
  // first two and the last. An unanswered file has a test of its own, because its change is kept
  // and not taken back.
  const faults = [
    ...calls.map(action => [`DevicePlugin ${action}`, 'refuse'] as const),
    ...calls.slice(2, -1).map(action => [`DevicePlugin ${action}`, 'silent'] as const),
    ['DatabasePlugin transaction', 'refuse'] as const,
  ];

  test.each(faults)('when %s is met with %s', async (call, fault) => {
    const [file, devices] = [await readRules(), await held()];
    await home.patch(failing(call, fault));
    // Silence ends only by the timeout, so it is cut to a second and a half to keep the wait
    // short.
    if (fault === 'silent') Object.assign(timeout, { RULES_ANSWER: 1500 });
    expect(await changeRules(newRules)).toBe('failed');
    await home.patch({ faults: {} });
    // The change must be gone from three places: the file on the phone, the devices, and the list
    // of rules that the session keeps for the pages.
    expect((await readRules()).rules).toEqual(file.rules);
    expect(await held()).toEqual(devices);
    expect(JSON.stringify(ruleSession.RULES_DATA.get())).not.toContain('Rule 14');
  });

  test('but when the file has no answer, for the devices may have it: it is kept, and sent again', async () => {
    const { rules } = await held();
    await home.patch(failing(`DevicePlugin ${actions.PUSH_DB_TO_PLUGIN}`, 'silent'));
    Object.assign(timeout, { RULES_ANSWER: 1500 });
    expect(await changeRules(newRules)).toBe('undelivered');
    expect((await readRules()).rules).toHaveLength(rules.length + 2);
    // Only once the fault is lifted can the second sending succeed. The count below is still two
    // more than before, so sending the file again doubles nothing even if it had arrived the first
    // time.
    await home.patch({ faults: {} });
    expect(await syncRules('home')).toBe('delivered');
    expect((await held()).rules).toHaveLength(rules.length + 2);
  });

  test('when one of two devices refuses: the other gets its old week again, and the next try owes nobody', async () => {
    const devices = await held();
    await home.patchDevice(udnOf('Hallway'), { fault: 'refuse' });
    // The front door may already have its new week when the hallway refuses. Giving it back its
    // old one is what makes the devices equal to the first snapshot.
    const both = rule(20, TIME_INTERVAL, [row(idOf('Front door')), row(idOf('Hallway'))]);
    expect(await changeRules(() => ({ put: [both] }))).toBe('failed');
    expect(await held()).toEqual(devices);
    await home.patchDevice(udnOf('Hallway'), { fault: null });
    expect(await changeRules(() => ({ put: [both] }))).toBe('delivered');
    // Null means that no device is still waiting for a week. Anything left from the failed try
    // could later be sent over the week that has just been delivered.
    expect(ruleLocal.owedWeeks.get()).toBeNull();
  });

  test('when the phone leaves half-way: the old weeks follow at the next start', async () => {
    const devices = await held();
    // A longer pause after the bulbs leaves time to change the network in the middle of a
    // delivery. The saving isn't awaited yet: first the bulb's new week has to show up, which
    // proves that the delivery is half done.
    Object.assign(timeout, { AFTER_BULBS: 2000 });
    const saving = changeRules(newRules);
    await vi.waitFor(async () => expect((await held()).weeks[udnOf('Bedside')]).toBeDefined(), 10_000);
    await home.patch({ network: 'Remote_Mobile' });
    expect(await saving).toBe('failed');
    // The bulb still has the new week at this point, since the phone left before it could be taken
    // back. This call has to restore it through the cloud.
    await syncRules('cloud');
    expect(await held()).toEqual(devices);
  });

  test.each<[string, Partial<Surroundings>]>([
    ['a device that refuses', {}],
    ['a file that is refused', { rulesPush: 'refused' }],
    ['a file that is out of step', { rulesPush: 'out of step' }],
  ])('with %s, though another phone has saved since the rules were opened', async (_, surroundings) => {
    // The other phone's rule is for the hallway, which the change touches too. The week to go back
    // to is therefore the one with that rule in it, not the one this phone knew when it opened the
    // rules.
    await home.otherPhone([sunrise]);
    const devices = await held();
    // The case without surroundings stands for the refusing device. In the other two cases it is
    // the file that fails, after the weeks have been sent.
    if (!surroundings.rulesPush) await home.patchDevice(udnOf('Front door'), { fault: 'refuse' });
    await home.patch(surroundings);
    const both = rule(20, TIME_INTERVAL, [row(idOf('Hallway')), row(idOf('Front door'))]);
    expect(await changeRules(() => ({ put: [both] }))).toMatch(/failed|outOfStep/);
    expect(await held()).toEqual(devices);
    // Taking back the change must not take back the other phone's rule: the list in the session
    // has to show it as well.
    expect(ruleSession.RULES_DATA.get()?.map(({ Name }) => Name)).toContain(sunrise.name);
  });

  test('when another phone saves meanwhile; its rule stays, and the next try works', async () => {
    // The pause lies between writing the phone's file and sending it. onWritten starts the other
    // phone's save within it, so the versions no longer match when this phone delivers.
    Object.assign(timeout, { BEFORE_DELIVERY: 1000 });
    let theirs: Promise<unknown> | undefined;
    const onWritten = () => (theirs = home.otherPhone([sunrise]));
    const before = await held();
    expect(await changeRules(newRules, { onWritten })).toBe('outOfStep');
    await theirs;
    const devices = await held();
    // Only the other phone's rule has been added. Two more would mean that this phone had
    // overwritten the file or merged its own rules into it.
    expect(devices.rules).toHaveLength(before.rules.length + 1);
    expect(devices.weeks[udnOf('Hallway')]).toBeDefined();
    expect(await changeRules(newRules)).toBe('delivered');
    expect((await held()).rules).toHaveLength(devices.rules.length + 2);
  });
});

describe('at home, without a safety copy,', () => {
  // Only the faults are kept, so that a test can spread them beside others. A patch replaces the
  // whole set of faults, as the tests that clear it with an empty object rely on.
  const noCopy = failing(`DevicePlugin ${actions.CLONE_DB}`, 'refuse').faults;

  test('rules are changed all the same', async () => {
    await home.patch({ faults: noCopy });
    expect(await changeRules(newRules)).toBe('delivered');
  });

  test('a file that is refused keeps the change, and is sent again', async () => {
    const { rules } = await held();
    await home.patch({ faults: noCopy, rulesPush: 'refused' });
    // With a safety copy a refused file makes the change fail. Without one there is nothing to go
    // back to, so the change is kept and waits for the next sync.
    expect(await changeRules(newRules)).toBe('undelivered');
    await home.patch({ rulesPush: 'taken' });
    expect(await syncRules('home')).toBe('delivered');
    expect((await held()).rules).toHaveLength(rules.length + 2);
  });

  test('a change that could not be written never comes', async () => {
    const { rules } = await held();
    // The fault begins inside the decision, so the rules can still be read and only the writing
    // fails. The later sync must then not bring the deletion after all.
    const decide = async () => {
      await home.patch({ faults: { ...noCopy, 'DatabasePlugin transaction': 'refuse' } });
      return { remove: ['1'] };
    };
    expect(await changeRules(decide)).toBe('failed');
    await home.patch({ faults: {} });
    await syncRules('home');
    expect((await held()).rules).toEqual(rules);
  });
});

describe('at home, a device that is unplugged', () => {
  const [door, hallway] = [udnOf('Front door'), udnOf('Hallway')];
  const both = rule(20, TIME_INTERVAL, [row(door), row(hallway)]);

  test.each<[string, Change]>([
    ['deleted', { remove: ['20'] }],
    ['disabled', { disable: ['20'] }],
    ['saved without it', { put: [{ ...both, rows: [row(door, { StartTime: at(9) })] }] }],
  ])("doesn't keep its rule from being %s, and hears of it when it is back", async (_, change) => {
    await changeRules(() => ({ put: [both] }));
    await home.patchDevice(hallway, { fault: 'unplugged' });
    // The door is within reach and must change at once, while the hallway's part is remembered.
    // The outcome stays 'undelivered' as long as one device is owed something.
    expect(await changeRules(() => change)).toBe('undelivered');
    const { schedules, ruleVersions } = await home.state();
    // Both devices had the default start of 8:00, which is 28800. It is gone in all three cases:
    // the rule is deleted, disabled, or moved to 9:00, which would read 32400.
    expect(schedules[door]![0]).not.toContain('|28800,1');

    // While it stays away, nobody else is troubled.
    await syncRules('home');
    expect((await home.state()).ruleVersions).toEqual(ruleVersions);
    // That the hallway is away can be learned from the session's list of devices, or, once that
    // list is removed, from the properties the shell gives. Either way the sync must end as
    // 'unchanged' without trying the device.
    session.SFW_DEVICE_LIST.set({ [hallway]: { isDiscovered: false } });
    expect(await syncRules('home')).toBe('unchanged');
    session.SFW_DEVICE_LIST.remove();
    await home.patchDevice(hallway, { properties: { hide: '1', isDiscovered: 'false' } });
    expect(await syncRules('home')).toBe('unchanged');

    // The shell still calls it hidden.
    await home.patchDevice(hallway, { fault: null, properties: { isDiscovered: 'true' } });
    await syncRules('home');
    const now = await home.state();
    // None of the three changes leaves the hallway in a rule, so its day must be without entries.
    // Its file must also have caught up with the version of the door.
    expect(now.schedules[hallway]![0]).toBe('0');
    expect(now.ruleVersions[hallway]).toBe(now.ruleVersions[door]);
    expect(ruleLocal.owedWeeks.get()).toBeFalsy();
  });
});

test('rules that come back from waiting each keep their own offset from the sun', async () => {
  const { sunrise, sunset } = (await askSky(await readRules())).sunTimes.get(1)!;
  const onAt = (id: number, StartTime: number, OnModeOffset: number) =>
    rule(id, ruleKinds.SIMPLE_SWITCH, [
      row(idOf('Washing machine'), { StartTime, OnModeOffset, RuleDuration: 0, EndAction: 2 }),
    ]);
  // The first rule is meant for an hour after sunrise and the second for an hour before sunset.
  // Both are put in one change, so an offset of one could be taken for the other's.
  const put = [onAt(20, sunrise + 1, 3600), onAt(21, sunset + 2, -3600)];
  await changeRules(() => ({ put }), { isUnblocking: true });
  // The machine is switched off an hour and a half before sunset and looked at half an hour before
  // it. Only the second rule, due at sunset minus 3600, can have turned it on in between. With the
  // offset of the first it would come on an hour after sunset, too late for the look.
  await until(1, sunset - 5400);
  await set('Washing machine', { binaryState: '0' });
  await until(1, sunset - 1800);
  expect(await isOn('Washing machine')).toBe(true);
});

test('a switch is still in Away mode when a rule of it comes back from waiting', async () => {
  const udn = idOf('Washing machine');
  const away = rule(20, ruleKinds.AWAY_MODE, [row(udn)]);
  await changeRules(() => ({ put: [away] }));
  const week = (await held()).weeks[udn];
  const early = rule(21, ruleKinds.SIMPLE_SWITCH, [row(udn, { DayID: 1, RuleDuration: 0, EndAction: 2 })]);
  await changeRules(() => ({ put: [early] }), { isUnblocking: true });
  // The new rule is for DayID 1 alone, which falls on the last of the seven days. The six others
  // must still hold the Away mode's entries exactly as they were.
  expect((await held()).weeks[udn]!.slice(0, 6)).toEqual(week!.slice(0, 6));
});

// A time is either in seconds of the day or an offset in seconds from the sun, so sunset with -900
// is a quarter of an hour before sunset. The optional entry is spread last and so overrides the
// fields set for the bulb.
test.each<[string, Draft, DeviceEntry?]>([
  ['by the clock', { start: at(18), end: at(23) }],
  ['until after sunrise', { start: at(5), end: { sun: 'sunrise', offset: 1800 } }],
  ['through the night', { start: { sun: 'sunset', offset: -900 }, end: { sun: 'sunrise', offset: 900 } }],
  ['on at sunset', { start: { sun: 'sunset', offset: -900 } }],
  ['off at sunrise', { start: { sun: 'sunrise', offset: 900 } }, { StartAction: 0 }],
])('a bulb that fades gets the same week from another phone: %s', async (_, window, entry) => {
  const [id, bridgeUDN] = [udnOf('Bedside'), hostOf(idOf('Bedside'))];
  const devices: Draft['devices'] = [
    [
      { id, bridgeUDN, name: '' },
      { FadeIn: 300, FadeOut: 600, ...entry },
    ],
  ];
  await changeRules(() => ({ put: [toStored(recordOf('schedule', { ...window, devices }), '20')!] }));
  const week = (await held()).weeks[id];
  // The other phone saves without adding a rule, so the bulb's week is built anew from the same
  // file. It has to match the one that this phone built.
  await home.otherPhone();
  // Without this line two missing weeks would compare as equal, and the test would pass though
  // nothing had been delivered.
  expect(week).toBeDefined();
  expect((await held()).weeks[id]).toEqual(week);
});

describe('away from home', () => {
  // Every kind of request that a delivery makes is met with an error in turn, so that a break at
  // any step is covered. The cases added below hit all requests at once, or the shell's calls.
  const requests = [
    'list',
    'updateweeklycalendar',
    'editPNRuleMessage',
    'CalendarList',
    'upload',
    'getDbVersion',
    'setDbVersion',
  ];

  test.each<Partial<Surroundings>>([
    ...requests.map(cloudTroubleWith => ({ cloudTrouble: '500' as const, cloudTroubleWith })),
    { cloudTrouble: '503' },
    { cloudTrouble: 'silent', cloudTroubleWith: 'upload' },
    failing('WebServicePlugin getAuthCode', 'refuse'),
    failing(`NativeUtilPlugin ${actions.GENERATE_AUTH_CODE}`, 'refuse'),
    failing(`DevicePlugin ${actions.CREATE_CLOUD_REQUEST_FOR_SCHEDULE_STRING}`, 'refuse'),
  ])('with %j the phone keeps the change, and delivers it later', async trouble => {
    const { rules } = await held();
    await home.patch({ network: 'Remote_Mobile', ...trouble });
    if (trouble.cloudTrouble === 'silent') Object.assign(timeout, { RULES_ANSWER: 3000 });
    expect(await changeRules(newRules)).toBe('undelivered');
    expect((await held()).rules).toEqual(rules);
    // The shell may be told the new version only once the delivery has gone through. Noting it
    // earlier would make the phone's file pass for one that the devices have.
    expect(
      (await home.state()).calls.filter(({ action }) => action === actions.SET_REMOTE_DB_VERSION),
    ).toEqual([]);

    // Some cases fail in the cloud and others in the shell, so both kinds of trouble are lifted.
    await home.patch({ cloudTrouble: '', faults: {} });
    await syncRules('cloud');
    const now = await held();
    expect(now.rules).toHaveLength(rules.length + 2);
    expect(Object.keys(now.weeks)).toEqual(expect.arrayContaining([udnOf('Hallway'), udnOf('Bedside')]));
  });

  /** What a request says to three devices, each message with the texts that matter. */
  const messagesIn = (request: string): string[] =>
    [...(parseXml(request)?.querySelectorAll('plugins > plugin') ?? [])].flatMap(envelope => {
      // The first element names the recipient by the end of its udn, hence the comparison with
      // endsWith. The content is XML held as text, so it has to be parsed a second time.
      const recipient = envelope.firstElementChild!.textContent;
      const name = ['Hallway', 'Porch', 'Dalu Link'].find(one => udnOf(one).endsWith(recipient));
      const message = parseXml(textIn(envelope, 'content'))!;
      const texts = message.querySelectorAll('UDN, messageText, dbVersion, ruleDbVersion, processDb');
      const said = [...texts].map(({ textContent }) => textContent);
      // A message becomes one line such as 'Hallway setDbVersion 2': the device, the root element
      // and the texts that matter. For a recipient other than the three, the empty array makes
      // flatMap drop the message.
      return name ? [name, message.documentElement.nodeName, ...said].join(' ') : [];
    });

  const bulb = row(idOf('Bedside'), { ZBCapabilityStart: null, ZBCapabilityEnd: null });
  // The doubled quote is expected in the message just as it stands here. The angle brackets and
  // the ampersand have to survive two layers of XML, the message and the envelope around it.
  const sensorMessage = { NotifyRuleID: 7, NotificationMessage: "It''s <R&D>", NotificationDuration: '300' };

  test.each<[keyof typeof ways, string, StoredRule, string[]]>([
    [
      'away, by calendars',
      'Away mode of a bulb',
      rule(20, ruleKinds.AWAY_MODE, [bulb]),
      [
        `Dalu Link SimulatedRuleData ${bulb.DeviceID}`,
        'Dalu Link CalendarList',
        'Hallway setDbVersion 2',
        'Dalu Link setDbVersion 2',
        'Porch setDbVersion 2',
      ],
    ],
    [
      'away, by the file alone',
      'a notification',
      rule(20, NOTIFY_ME, [row(idOf('Porch'), { Type: 0, Level: 1 })], { sensorMessage }),
      [
        "Porch editPNRuleMessage 'It''s <R&D>'",
        'Hallway ruleDbData 0 2',
        'Dalu Link ruleDbData 0 2',
        'Porch ruleDbData 1 2',
      ],
    ],
  ])('%s: who is told what of %s', async (way, _, put, messages) => {
    await ways[way]();
    // The spy only records, and the requests still reach the cloud of the simulated home. It is
    // restored before the checks.
    const requests = vi.spyOn(window, 'fetch');
    await changeRules(() => ({ put: [put] }));
    const told = requests.mock.calls.flatMap(([, options]) => messagesIn(String(options?.body)));
    requests.mockRestore();
    // Questions about the version are left out, and the order of the rest counts. In ruleDbData
    // the last number is the new version, and the one before it is 1 only for Porch, the device
    // whose rule has changed.
    expect(told.filter(message => !message.endsWith('getDbVersion'))).toEqual(messages);
    expect((await home.calls('DevicePlugin', actions.SET_REMOTE_DB_VERSION)).at(-1)?.args).toEqual([2]);
  });

  test.each<[keyof typeof ways, string]>([
    ['away, by the file alone', 'delivered'],
    // No calendar says which part of the module it is for.
    ['away, by calendars', 'undelivered'],
  ])("%s: the last rule of a module's relay is deleted, and its sensor has others", async (way, outcome) => {
    const door = idOf('Garage door');
    // The module has two parts with weeks of their own, told apart by what follows the colon in
    // the id. Rule 20 is the only one of the switch, so deleting it must empty that part and leave
    // the sensor's alone.
    await changeRules(() => ({ put: [rule(20, TIME_INTERVAL, [row(`${door}:switch`)])] }));
    const week = (await held()).weeks[`${door}:sensor`];
    await ways[way]();
    expect(await changeRules(() => ({ remove: ['20'] }))).toBe(outcome);
    expect((await held()).weeks[`${door}:sensor`]).toEqual(week);
    // At home the part can be named, so what the calendars left open is settled here. The last
    // check makes sure that no week was sent to the module as a whole.
    await home.patch({ network: 'Home' });
    await syncRules('home');
    expect((await held()).weeks).toMatchObject({ [`${door}:sensor`]: week });
    expect((await held()).weeks[door]).toBeUndefined();
  });

  test('a file that was long on its way and comes over the change takes nothing along', async () => {
    const { rules } = await held();
    await home.patch({ network: 'Remote_Mobile' });
    const [source] = fileHolders(await getCloudDeviceList());
    // The download begins when the change has been written, and nobody waits for it. It may
    // therefore replace the phone's file while the delivery is under way, and the new rules must
    // survive that.
    const onWritten = () => void storeCloudDB(source!.macAddress, 0);
    expect(await changeRules(newRules, { onWritten })).toBe('delivered');
    expect((await held()).rules).toHaveLength(rules.length + 2);
  });

  test('a deleted rule of a device that was off line ends when it is back', async () => {
    const door = udnOf('Front door');
    await home.patch({ network: 'Remote_Mobile' });
    await home.patchDevice(door, { fault: 'unplugged' });
    expect(await changeRules(() => ({ remove: ['2'] }))).toBe('undelivered');
    await home.patchDevice(door, { fault: null });
    // Plugging the device in again changes nothing by itself: it still runs the week of the
    // deleted rule until the sync at home reaches it.
    expect((await held()).weeks[door]).toBeDefined();
    await home.patch({ network: 'Home' });
    await syncRules('home');
    expect((await held()).weeks[door]).toBeUndefined();
  });

  test("changes that no device has outlive the download of another phone's file", async () => {
    const names = async () => (await held()).rules.map(({ Name }) => Name);
    const before = await names();
    await home.patch({ network: 'Remote_Mobile', cloudTrouble: '503' });
    expect(await changeRules(newRules)).toBe('undelivered');
    // Rule 2 is known to the devices, but rule 14 was made a moment ago and exists only on this
    // phone. Of the two new rules just 'Rule 15' is left to be delivered.
    expect(await changeRules(() => ({ remove: ['2', '14'] }))).toBe('undelivered');
    await home.otherPhone();
    await home.otherPhone();
    await home.patch({ cloudTrouble: '' });
    await fetchRules('cloud');
    await syncRules('cloud');
    const theirs = 'From the other phone';
    // The stored rules lose their second, then come the two of the other phone, and the phone's
    // own follows last. It keeps its name though its id has changed, because the others have taken
    // 14 and 15.
    expect(await names()).toEqual([...before.toSpliced(1, 1), theirs, theirs, 'Rule 15']);
    expect((await held()).weeks[udnOf('Front door')]).toBeUndefined();

    // Once sent, they are rules like all others.
    await changeRules(() => ({ remove: ['16'] }));
    await fetchRules('cloud');
    // The merge left one more than before by the sum -1 + 2 + 1 - 1: one old rule deleted, two of
    // theirs, one own, and that one now removed. A fetch must not bring it back as if it were
    // still unsent.
    expect((await readRules()).rules).toHaveLength(before.length + 1);
  });

  test('a file that could not be brought up to date replaces no newer rule', async () => {
    await home.otherPhone();
    const devices = await held();
    await home.patch({ network: 'Remote_WiFi', cloudTrouble: '500', cloudTroubleWith: 'download' });
    await fetchRules('cloud');
    expect(await changeRules(newRules)).toBe('undelivered');
    await syncRules('cloud');
    // The download still fails, so the phone knows that its file is behind. Sending it now would
    // wipe out the other phone's rule, so the devices must stay untouched until a download
    // succeeds.
    expect(await held()).toEqual(devices);
    await home.patch({ cloudTrouble: '' });
    await syncRules('cloud');
    expect((await held()).rules).toHaveLength(devices.rules.length + 2);
  });

  test('silence says nothing of the rules that the devices have', async () => {
    await home.reset();
    const { rules, devices } = await home.state();
    const all = (fault: 'silent' | null) =>
      Promise.all(devices.map(({ information }) => home.patchDevice(information.udn, { fault })));
    await home.patch({ network: 'Remote_Mobile' });
    await all('silent');
    // Nobody has answered, so the phone can't say whether its file is the newest. Taking silence
    // for an empty home would lose the stored rules in the change that follows.
    expect(await fetchRules('cloud')).toBe('uncertain');
    await all(null);
    expect(await changeRules(newRules)).toBe('delivered');
    expect((await held()).rules).toHaveLength(rules.length + 2);
  });

  test('a change finds its rule under another name', async () => {
    await home.patch({ network: 'Remote_Mobile', cloudTrouble: '503' });
    expect(await changeRules(() => ({ remove: ['1'], disable: ['2'] }))).toBe('undelivered');
    const [one, two, ...others] = (await held()).rules.map(({ Name }) => String(Name));
    // The two rules that the waiting changes are about get new names in the meantime. A name alone
    // can therefore not be what the phone finds them by.
    await home.otherPhone([], { renamed: { [one!]: 'One', [two!]: 'Two' } });
    await home.patch({ cloudTrouble: '' });
    expect(await syncRules('cloud')).toBe('delivered');
    const now = await held();
    const states = Object.fromEntries(now.rules.map(({ Name, State }) => [Name, State]));
    // 'One' must be missing, as it was deleted, and 'Two' must be disabled. All others stay
    // enabled, which shows that the changes hit no wrong rule.
    expect(states).toEqual({ Two: '0', ...Object.fromEntries(others.map(name => [name, '1'])) });
    expect(now.weeks[udnOf('Front door')]).toBeUndefined();
  });

  test("another phone's rules are fetched; when that fails, the phone's own file serves", async () => {
    const { rules } = await readRules();
    await home.otherPhone();
    await home.patch({ network: 'Remote_WiFi', cloudTrouble: '500', cloudTroubleWith: 'download' });
    await fetchRules('cloud');
    expect((await readRules()).rules).toEqual(rules);
    await home.patch({ cloudTrouble: '' });
    await fetchRules('cloud');
    expect((await readRules()).rules).toHaveLength(rules.length + 1);
  });
});

describe('with another shell or cloud', () => {
  const names = async () => (await held()).rules.map(({ Name }) => Name);

  test.each<Partial<Surroundings>>([
    { versionsNoted: 'told' },
    { versionsNoted: 'cloud', tellsNoVersion: false },
    { versionsNoted: 'told', listsTakers: false },
  ])('%j changes go on reaching the devices, at home and away', async surroundings => {
    await home.reset();
    await home.patch({ latency: 0, ...surroundings });
    const before = await names();
    expect(await changeRules(newRules)).toBe('delivered');
    await home.patch({ network: 'Remote_Mobile' });
    await home.otherPhone();
    expect(await changeRules(newRules)).toBe('delivered');
    expect(await changeRules(newRules)).toBe('delivered');
    // Three changes with two rules each and one rule of the other phone make seven. Fewer would
    // mean that a delivery had overwritten an earlier one, and more that a change had been sent
    // twice.
    expect(await names()).toHaveLength(before.length + 7);
    expect(ruleLocal.unsentRules.get()).toBeNull();
  });

  test.each(Object.values(ways))('that begins with an empty file, the rules are fetched: %s', async go => {
    const { rules } = await held();
    await go();
    await home.patch({ renewsSkeleton: true });
    // This puts an empty file in the place of the phone's own. The sync has to notice that and
    // fetch the rules, not deliver the emptiness to the devices.
    await ask(plugins.DEVICE, actions.COPY_DB_SKELETON);
    // Older ones lack a table.
    await onRulesFile([['DROP TABLE BLOCKEDRULES']]);
    await syncRules(await findRoad());
    expect((await readRules()).rules).toHaveLength(rules.length);
    expect(await changeRules(newRules)).toBe('delivered');
    expect((await held()).rules).toHaveLength(rules.length + 2);
  });

  test('that begins with an empty file, a rule that was made after a failed fetch replaces no other', async () => {
    const { rules } = await held();
    await home.patch({ renewsSkeleton: true, network: 'Remote_Mobile', cloudTrouble: '500' });
    await ask(plugins.DEVICE, actions.COPY_DB_SKELETON);
    await syncRules('cloud');
    expect(await changeRules(newRules)).toBe('undelivered');
    await home.patch({ cloudTrouble: '' });
    expect(await changeRules(newRules)).toBe('delivered');
    // Both changes were decided on, the first of them on an empty file, where new ids begin low
    // and can equal those of the home's rules. All four must arrive as rules of their own, beside
    // every old one.
    expect((await held()).rules).toHaveLength(rules.length + 4);
  });

  test('that begins with an empty file, what was deleted away stays so after a fetch without an answer', async () => {
    const [gone] = (await readRules()).rules;
    await home.patch({ renewsSkeleton: true, network: 'Remote_Mobile', cloudTrouble: '500' });
    expect(await changeRules(() => ({ remove: [gone!.RuleID] }))).toBe('undelivered');
    await home.otherPhone();
    await home.patch({ network: 'Home', cloudTrouble: '' });
    // The shell reads a device's file, and then the empty one takes its place. The deletion must
    // therefore come from what the app itself has kept, since neither file tells of it.
    await ask(plugins.DEVICE, actions.READ_DB_FROM_PLUGIN);
    await ask(plugins.DEVICE, actions.COPY_DB_SKELETON);
    await syncRules('home');
    expect(await names()).not.toContain(gone!.Name);
  });

  test('that counts no versions at home, nothing of another phone is overwritten after a lost answer', async () => {
    await home.patch({ versionsNoted: 'cloud' });
    const [theirs, gone] = (await readRules()).rules;
    await home.patch({ faults: { [`DevicePlugin ${actions.PUSH_DB_TO_PLUGIN}`]: { late: 2 } } });
    Object.assign(timeout, { RULES_ANSWER: 1500 });
    expect(await changeRules(file => ({ ...newRules(file), disable: [gone!.RuleID] }))).toBe('undelivered');
    await home.patch({ faults: {} });
    // The file does arrive, only later than the phone is willing to wait. The other phone must act
    // after that, or it couldn't delete a rule that it has never seen.
    await vi.waitFor(async () => expect(await names()).toContain('Rule 14'), 10_000);
    await home.otherPhone([], { renamed: { [theirs!.Name]: 'Mine' }, deleted: ['Rule 14', gone!.Name] });

    await syncRules('home');
    const now = (await held()).rules;
    expect(now).toContainEqual(expect.objectContaining({ Name: 'Mine' }));
    // The new rule was deleted by the other phone, but this one never learned that it had arrived.
    // It comes back disabled and is listed by name among the returned rules, while the other
    // phone's rename and deletion stand.
    expect(now).toContainEqual(expect.objectContaining({ Name: 'Rule 14', State: '0' }));
    expect(now).not.toContainEqual(expect.objectContaining({ Name: gone!.Name }));
    expect(ruleLocal.returnedRules.get()).toEqual(['Rule 14']);
  });

  test('whose answers list whom it reached and whom not, a device that is away still gets its week', async () => {
    const door = udnOf('Front door');
    await home.patch({ network: 'Remote_Mobile', listsUnreached: true });
    await home.patchDevice(door, { fault: 'silent' });
    expect(await changeRules(() => ({ remove: ['2'] }))).toBe('undelivered');
    await home.patchDevice(door, { fault: null });
    // The first answer had to be read as not reaching the door, or the phone would count the
    // deletion as delivered and send nothing here.
    await syncRules('cloud');
    expect((await held()).weeks[door]).toBeUndefined();
  });
});

test('a new rule whose upload was lost runs, though another phone has saved something else since', async () => {
  await home.patch({ network: 'Remote_Mobile', cloudTrouble: 'silent', cloudTroubleWith: 'setDbVersion' });
  vi.spyOn(AbortSignal, 'timeout').mockImplementation(() => {
    const abort = new AbortController();
    setTimeout(() => abort.abort(), 1500);
    return abort.signal;
  });
  expect(await changeRules(newRules)).toBe('undelivered');
  vi.restoreAllMocks();
  await home.patch({ cloudTrouble: '' });
  await home.otherPhone();
  expect(await syncRules('cloud')).toBe('delivered');
  const own = (await held()).rules.filter(({ Name }) => /^Rule 1[45]/.test(String(Name)));
  // Both rules must be enabled. Unlike a rule that another phone has deleted, they were still in
  // the file, so they don't count as returned.
  expect(own.map(({ State }) => State)).toEqual(['1', '1']);
  expect(ruleLocal.returnedRules.get()).toBeNull();
});

test("a home's first rule stays deleted, though the phone that made it has missed its delivery", async () => {
  await changeRules(({ rules }) => ({ remove: rules.map(({ RuleID }) => RuleID) }));
  await home.patch({ faults: { [`DevicePlugin ${actions.PUSH_DB_TO_PLUGIN}`]: { late: 2 } } });
  Object.assign(timeout, { RULES_ANSWER: 1500 });
  const first = rule(20, TIME_INTERVAL, [row(idOf('Hallway'))]);
  expect(await changeRules(() => ({ put: [first] }))).toBe('undelivered');
  await home.patch({ faults: {} });
  // The rule has reached the devices although the phone was told 'undelivered'. Only then can the
  // other phone delete it.
  await vi.waitFor(async () => expect((await held()).rules).toHaveLength(1), 10_000);
  await home.otherPhone([], { deleted: [first.Name] });
  await syncRules('home');
  // The home is empty again, just as it was before the rule was made. The phone must take that for
  // a deletion and not for a file that has yet to receive its rule.
  expect((await held()).rules).toEqual([]);
});

test('a notification that waited is told its text, though another change of its device came first', async () => {
  const porch = idOf('Porch');
  await home.patch({ network: 'Remote_Mobile', cloudTrouble: '503' });
  expect(await changeRules(newRules)).toBe('undelivered');
  await home.patch({ network: 'Home', cloudTrouble: '' });
  const motion = rule(30, ruleKinds.MOTION_CONTROLLED, [row(porch, { Type: 0 }), row(idOf('Hallway'))]);
  // This delivery also carries the notification that has waited since the cloud failed. The motion
  // rule uses the same device, so the text could be forgotten once that device counts as served.
  expect(await changeRules(() => ({ put: [motion] }))).toBe('delivered');
  await syncRules('home');
  await until(1, at(12));
  const before = (await home.state()).notifications.length;
  await set('Porch', { binaryState: '1' });
  // The list must hold exactly one notification, and its text must be the one from newRules.
  expect((await home.state()).notifications.slice(before)).toMatchObject([{ text: 'Hello' }]);
});

test('away from home beside a thermostat alone, the phone has its own file', async () => {
  const { devices } = await home.state();
  // The thermostat is the only device left, and it isn't one that could hand over a file. The
  // answer must then be 'newest' and not 'uncertain', or the phone would go on waiting for a file
  // that nobody has.
  for (const { information } of devices)
    if (information.udn !== udnOf('Ground floor')) await home.removeDevice(information.udn);
  await home.patch({ network: 'Remote_Mobile' });
  expect(await fetchRules('cloud')).toBe('newest');
});

test('the rules of a newer app stay as they are', async () => {
  await home.rulesFile('newer');
  const devices = await held();
  // Home comes twice, so that a try away from home can't leave something behind that lets the next
  // one at home overwrite the file.
  for (const network of ['Home', 'Remote_Mobile', 'Home'] as const) {
    await home.patch({ network });
    expect(await changeRules(newRules)).toBe('tooNew');
  }
  expect(await held()).toEqual(devices);
});

test('changes that are made at once queue, and none is lost', async () => {
  const { rules } = await held();
  // None of the three is awaited before the next begins. If the last one decided on the same file
  // as the first, both would use ids 14 and 15, and the count below would grow by two instead of
  // four.
  const outcomes = await Promise.all([
    changeRules(newRules),
    changeRules(() => undefined),
    changeRules(newRules),
  ]);
  expect(outcomes).toEqual(['delivered', 'unchanged', 'delivered']);
  expect((await held()).rules).toHaveLength(rules.length + 4);
});

test('a new location reaches the rules that follow the sun, and no others', async () => {
  // The start is 2 seconds past 17:00, which marks it as sunset, and the duration is 2 seconds
  // short of five hours, so the end is 22:00 sharp and follows the clock.
  const dusk = bulbRows(idOf('Bedside'), { StartTime: at(17) + 2, RuleDuration: at(5) - 2 });
  await changeRules(() => ({ put: [rule(20, TIME_INTERVAL, dusk)] }));
  const { weeks } = await held();
  const place = {
    cityName: 'Ume',
    countryName: '',
    countryCode: '',
    region: '',
    latitude: '63.8',
    longitude: '20.3',
  };
  expect(await changeRules(() => ({ location: place }))).toBe('delivered');
  // Each of the seven days must name the new coordinates. Only the two devices with a rule that
  // follows the sun are expected to change, and all other weeks stay as they were.
  const moved = Array(7).fill(expect.stringContaining('#63.8,20.3'));
  expect((await held()).weeks).toEqual({ ...weeks, [udnOf('Front door')]: moved, [udnOf('Bedside')]: moved });
});
