/*
 * Runs saving, enabling, disabling and deleting against a simulated home, from the editor's record
 * to the stored rules, the popups and what the devices do. Most tests build a record with `make`,
 * start the work without awaiting it, press the popup buttons through `answering` and then read
 * the rules or the home again. Navigation is replaced by a list of opened pages, which is emptied
 * before each test together with the device lists. Many tests count on rules the home already
 * holds, such as 'Lights out' and 'Fan timer', and find a newly saved one under the name 'Mine'.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { followBackButton } from '../../common/back_button.ts';
import { ask } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import { plugins } from '../../common/constants/services.ts';
import { filePath } from '../../common/pages.ts';
import { session } from '../../common/storage.ts';
import { changeRules, type Outcome } from '../../rulebook/delivery/course.ts';
import { askSky } from '../../rulebook/delivery/schedules.ts';
import { failing, home, isOn, oldFirmware, set, udnOf, until } from '../../rulebook/delivery/test_home.ts';
import { setDevice } from '../../rulebook/model/entries.ts';
import { kinds } from '../../rulebook/model/kind_table.ts';
import type { DeviceEntry, Kind } from '../../rulebook/model/record.ts';
import { toStored } from '../../rulebook/model/stored.ts';
import { type Draft, recordOf } from '../../rulebook/model/test_records.ts';
import { at } from '../../rulebook/model/test_rules.ts';
import { readRules } from '../../rulebook/store/read.ts';
import { ruleSession } from '../../rulebook/store/storage.ts';
import { wDevices } from '../../util/device_lists.ts';
import { storeRemoteValue } from '../../util/remote_lists.ts';
import { DBInitialize } from '../../util/rule_start.ts';
import { findDevices } from './devices.ts';
import { createRule, editRule } from './draft.ts';
import { deviceLists } from './known_devices.ts';
import { deleteRule, disableRule, enableRule, saveRule } from './save.ts';

// A single popup may take up to 20 seconds to be found, and some tests move the home's clock
// through days.
vi.setConfig({ testTimeout: 90_000, hookTimeout: 60_000 });

/**
 * `vi.mock` is moved above the imports, so the list its functions write to has to be hoisted as
 * well.
 */
const opened = vi.hoisted((): string[] => []);
// No page is really left, so a test can go on after a save and compare the pages in the order they
// were asked for.
vi.mock('../../util/navigation.ts', () => ({
  loadUrl: (page: string) => opened.push(page),
  loadPreviousUrl: () => opened.push('back'),
}));

beforeEach(async () => {
  // Emptied in place, because the mocked functions hold on to this same array.
  opened.length = 0;
  // These lists live in a module and outlast a test, so devices found earlier would still be there
  // for the next one.
  for (const list of Object.keys(wDevices)) delete wDevices[list];
  const { devices } = await home.state();
  const listed = devices.map(({ information, properties }) => [
    information.udn,
    { ...properties, information },
  ]);
  // Keyed by udn, with a device's properties laid flat beside its `information`.
  session.SFW_DEVICE_LIST.set(Object.fromEntries(listed));
});

const places = {
  'at home': async () => {},
  async away() {
    // Asked for before the network turns remote, so that the session holds the answer given at
    // home.
    ruleSession.FIRMWARE_VERSION_DATA.set(await ask(plugins.APP, actions.GET_FW_VERSION));
    await home.patch({ network: 'Remote_Mobile' });
    session.REMOTE_MODE.set('true');
    await storeRemoteValue();
  },
};

/**
 * The `!` is for the compiler alone: a name that isn't stored gives undefined, which one test
 * below expects. Of two rules with the same name it gives the first.
 */
const stored = async (name: string) => (await readRules()).rules.find(({ Name }) => Name === name)!;
/**
 * Goes straight to `changeRules`, past the checks and popups of save.ts, and takes the ids from
 * the file it is handed.
 */
const removeAll = () => changeRules(({ rules }) => ({ remove: rules.map(({ RuleID }) => RuleID) }));

async function offered(name: string, ...lists: Parameters<typeof findDevices>) {
  const device = (await findDevices(...lists)).devices.find(each => each.name === name);
  // Stops a test with the device's name, where an undefined device would fail later and less
  // clearly.
  if (!device) throw new Error(`${name} isn't offered`);
  return device;
}

/** With devices as its editor would offer them. */
async function make(kind: Kind, chosen: Record<string, DeviceEntry>, draft: Draft = {}) {
  const devices: Draft['devices'] = [];
  for (const [name, entry] of Object.entries(chosen))
    devices.push([await offered(name, ...kinds[kind].devices), entry]);
  // A draft may bring sun times of its own, as it is spread after them. The devices come last, so
  // they are those in `chosen` whatever the draft says.
  return recordOf(kind, { sun: (await askSky(await readRules())).sunTimes, ...draft, devices });
}

/** Answers the popups that come, with the buttons of those ids. No overlay may lie over one, or stay. */
async function answering(work: Promise<Outcome>, ...buttons: string[]) {
  // `work` has to be running already and not awaited by the caller, since it can't end before its
  // popups are answered. The ids are pressed in the order given, and `said` gets one text for
  // each.
  const said: string[] = [];
  const isUncovered = async () => !(await home.state()).overlays.length;
  for (const id of buttons) {
    const button = await vi.waitUntil(() => document.getElementById(id), { timeout: 20_000 });
    // The button may exist while the splash still lies over it, which a person couldn't tap
    // through. This fails if the splash isn't taken away.
    await vi.waitUntil(isUncovered, { timeout: 5000 });
    // Read before the click, because the answer takes the dialog out of the page.
    said.push(button.closest('dialog')!.querySelector('p')!.textContent);
    button.click();
    // Waits for this popup to go, so that the search for the next id can't find a button of the
    // old one.
    await vi.waitUntil(() => !button.isConnected);
  }
  const outcome = await work;
  // Once the work is done, the splash that `deliver` shows has to be gone as well.
  await vi.waitUntil(isUncovered, { timeout: 5000 });
  return { outcome, said };
}

// Runs the four tests inside once at home and once away, so a rule has to come out the same by
// either way of delivery.
describe.each(Object.entries(places))('%s', (_, go) => {
  // Runs after the outer `beforeEach`, so going away starts from device lists that are already
  // reset and filled.
  beforeEach(go);

  test('schedules run', async () => {
    await removeAll();
    const sunset = { sun: 'sunset', offset: -900 } as const;
    const bulb = { Brightness: '50%', FadeIn: 100 };
    // The array is complete before the loop begins, so all four records are made while the home
    // has no rules, and then saved one by one.
    for (const record of [
      await make(
        'schedule',
        { Hallway: {}, 'Garage door': {} },
        { days: 'Mon-Tue', start: sunset, end: at(23) },
      ),
      await make('schedule', { 'Living room': bulb }, { days: 'Wed', start: at(22), end: at(1) }),
      await make('schedule', { Desk: bulb, 'Kitchen fan': {} }, { days: 'Thu', start: at(7) }),
      await make('away', { 'Washing machine': {} }, { days: 'Weekends', start: at(19), end: at(21) }),
    ])
      expect(await saveRule(record)).toBe('delivered');

    // Monday at 1:00, ahead of the first start that is looked at.
    await until(1, at(1));
    // Switched off by hand, so that finding one on later shows that its rule has run.
    for (const name of ['Hallway', 'Kitchen fan', 'Washing machine']) await set(name, { binaryState: '0' });
    // Taken from the same source as the sun times in `make`, so that test and rule mean the same
    // sunset.
    const dusk = (await askSky(await readRules())).sunTimes.get(1)!.sunset;
    // In the order of the week, so the clock moves forward from look to look. The offset of -900
    // puts Hallway's start between the first two: off at dusk - 1200, on at dusk - 600. The
    // Wednesday rule crosses midnight, so its end at 1:00 falls on day 4: on at 0:58, off at 1:01.
    const looks: [weekday: number, time: number, on: boolean, ...names: string[]][] = [
      [1, dusk - 1200, false, 'Hallway'],
      [1, dusk - 600, true, 'Hallway'],
      [1, at(23, 1), false, 'Hallway'],
      [4, at(0, 58), true, 'Sofa'],
      [4, at(1, 1), false, 'Sofa', 'Kitchen fan'],
      [4, at(7, 1), true, 'Desk', 'Kitchen fan'],
      [6, at(19) + 5, true, 'Washing machine'],
      [6, at(21, 1), false, 'Washing machine'],
    ];
    for (const [weekday, time, on, ...names] of looks) {
      await until(weekday, time);
      // The message names device, day and time, which the bare true or false of a failure
      // wouldn't.
      for (const name of names) expect(await isOn(name), `${name} on day ${weekday} at ${time}`).toBe(on);
    }
  });

  test('rules that wait for something run', async () => {
    await removeAll();
    await until(1, at(12));
    // What sets a rule off comes from lists of its own and goes into `more`, while `make` looks up
    // the devices that the rule switches.
    const sensor = await offered('Stairs', 'motionSensors');
    const module = await offered('Garage door', 'moduleSensors');
    const thermostat = await offered('Ground floor', 'thermostats');
    for (const record of [
      await make('autoOff', { 'Kitchen fan': {} }, { more: { CountdownTime: 60 } }),
      await make('motion', { Hallway: {}, Desk: {} }, { more: { SelectedSensors: sensor.id } }),
      await make('module', { 'Front door': {} }, { more: { Sensors: { [module.id]: { state: 1 } } } }),
      await make(
        'thermostat',
        { 'Reading lamp': {} },
        { more: { nests: { [thermostat.id]: { awayState: 'away' } } } },
      ),
    ])
      expect(await saveRule(record)).toBe('delivered');

    const names = ['Kitchen fan', 'Hallway', 'Front door', 'Reading lamp'];
    // A known start for the four. The lines after it switch the fan and the lamp on by hand, and
    // leave Hallway and Front door to their rules.
    for (const name of names) await set(name, { binaryState: '0' });
    for (const name of ['Kitchen fan', 'Reading lamp', 'Stairs']) await set(name, { binaryState: '1' });
    await set('Garage door', { sensor: '0' });
    const states = () => Promise.all([...names, 'Desk'].map(isOn));
    // Hallway and Desk are on because of Stairs, and Front door because of the garage door's
    // sensor.
    expect(await states()).toEqual([true, true, true, true, true]);
    await set('Stairs', { binaryState: '0' });
    await set('Garage door', { sensor: '1' });
    await set('Ground floor', { awayState: 'away' });
    // 301 is well past the fan's countdown of 60, and gives the other rules time to switch off
    // too.
    await home.advance(301);
    expect(await states()).toEqual([false, false, false, false, false]);
  });

  test('notifications come, also after they were disabled and enabled', async () => {
    await removeAll();
    await until(1, at(12));
    await set('Washing machine', { binaryState: '0' });
    // The text serves as both name and message, so a notification can be traced to its rule and
    // `stored` can find it.
    const saying = (text: string, State = '1') => ({ more: { RuleName: text, NotifyMessage: text, State } });
    for (const record of [
      await make('notifyMotion', { Stairs: {} }, saying("Who's there?", '0')),
      await make('notifyModule', { 'Garage door': {} }, saying('Gate')),
      await make('notifyPower', { 'Washing machine': { Level: 300 } }, saying('Still on')),
      await make('notifyDoor', { 'Terrace door': {} }, saying('Door')),
      await make('notifyFob', { 'School bag': {} }, saying('Bag')),
    ])
      expect(await saveRule(record)).toBe('delivered');
    // This one was saved with state '0', so its notification below depends on the enabling having
    // reached the home.
    expect(await enableRule(await stored("Who's there?"))).toBe('delivered');

    // Counted first, so that notifications from before don't mix with those compared below.
    const before = (await home.state()).notifications.length;
    await set('Stairs', { binaryState: '1' });
    await set('Garage door', { sensor: '0' });
    // Turned to the opposite of what it is, since a device already in the wanted state would give
    // no change to report.
    for (const name of ['Terrace door', 'School bag'])
      await set(name, { binaryState: (await isOn(name)) ? '0' : '1' });
    await set('Washing machine', { binaryState: '1' });
    // One more than the Level of 300 in the power rule, whose 'Still on' is therefore expected
    // last. The door and the bag are expected with texts other than the message saved for them.
    await home.advance(301);
    expect((await home.state()).notifications.slice(before).map(({ text }) => text)).toEqual([
      "Who's there?",
      'Gate',
      'Was opened.',
      expect.stringMatching(/^Has /),
      'Still on',
    ]);
  });

  test('a rule for old firmware waits, can be edited meanwhile, and runs after the update', async () => {
    const udn = udnOf('Hallway');
    // Kept so that the same version can be installed again at the end.
    const { firmwareVersion } = (await home.state()).devices.find(
      each => each.information.udn === udn,
    )!.properties;
    // Sets the version on the device and in the session, so that both tell the same story at home
    // and away.
    const install = async (version: unknown) => {
      await home.patchDevice(udn, { properties: { firmwareVersion: version } });
      ruleSession.FIRMWARE_VERSION_DATA.set([{ udn, devicefirmware: `${version}` }]);
    };
    await install(oldFirmware.properties.firmwareVersion);
    const record = await make('schedule', { Hallway: {} }, { start: { sun: 'sunset', offset: 0 } });
    await answering(saveRule(record), 'sunrise_firmware_upgrade_later');
    // The waiting rule is opened in its editor, which fills RULE_NEW for the second save.
    editRule(await stored('Mine'));
    await answering(saveRule(ruleSession.RULE_NEW.get()!), 'sunrise_firmware_upgrade_updatenow');
    // 'Update' keeps the rule just as 'later' does: disabled, and marked as waiting.
    expect(await stored('Mine')).toMatchObject({ State: '0', isBlocked: true });
    // One page for each step: the list after 'later', the editor, and the firmware page after
    // 'update'.
    expect(opened).toEqual([filePath.ENABLED_RULES, filePath.TIMER_RULE, filePath.MORE_NEW_FIRMWARE]);

    await install(firmwareVersion);
    // No save is made after the update. Starting the rules again has to be enough to bring the
    // waiting rule to the device.
    await DBInitialize();
    expect((await home.state()).schedules[udn]![0]).toMatch(/^1\|\d+2,1/);
  });
});

/**
 * The kinds don't mark themselves alike: three store '1', the door stores 'true'. `flagged` gives
 * the kinds whose mark is set now.
 */
const kindFlags = {
  notifyMotion: () => ruleSession.GCM_SENSOR.get() === '1',
  notifyModule: () => ruleSession.GCM_VANTOR_SENSOR.get() === '1',
  notifyFob: () => ruleSession.GCM_KEYCHAIN_PRESENCE.get() === '1',
  notifyDoor: () => ruleSession.GCM_DOOR_WINDOW.get() === 'true',
};

const flagged = () => Object.entries(kindFlags).flatMap(([kind, isSet]) => (isSet() ? kind : []));

test('each rule of a lived-in home opens in its editor, and is the same after saving', async () => {
  // Looks for the devices of all the lists first, so that the editors can put names to the ids in
  // the rules.
  await findDevices(...deviceLists);
  const file = await readRules();
  const seen: string[] = [];
  for (const rule of file.rules) {
    editRule(rule);
    const record = ruleSession.RULE_NEW.get()!;
    // A device that wasn't recognised would stand in the record without a name.
    expect(Object.values(record.Devices).filter(({ FName }) => !FName)).toEqual([]);
    // The slice takes six characters off the front and the five of '.html' off the end, leaving
    // for example 'timer_rule'.
    seen.push(`${record.kind} ${opened.at(-1)!.slice(6, -5)}`);
    // Compares the whole list, so a mark left over from the rule opened before fails here as well.
    expect(flagged()).toEqual(record.kind in kindFlags ? [record.kind] : []);
    expect(await saveRule(record), rule.Name).toBe('delivered');
  }
  // A Set keeps the order of first appearance, so this list follows the order in which the kinds
  // occur in the file.
  expect([...new Set(seen)]).toEqual([
    'schedule timer_rule',
    'away timer_rule',
    'autoOff countdown_timer_rule',
    'motion edit_sensors_rule',
    'module vantor_rule',
    'thermostat nest_rule',
    'notifyMotion notify_rule',
    'notifyPower edit_notify_rule',
    'notifyModule notify_rule',
    'notifyDoor notify_rule',
    'notifyFob notify_rule',
  ]);
  // Saving an untouched record has to give back the same rule, down to its place in the file.
  expect(await readRules()).toEqual(file);

  // The editor opened last may have left its marks. A new rule has to start without them, and
  // 'notifyPower' has none of its own.
  createRule('notifyPower');
  expect([ruleSession.isEditNotificationRule.get(), flagged()]).toEqual([null, []]);
});

test('a device without a name takes the names of no others along', async () => {
  await home.patchDevice(udnOf('Hallway'), { properties: { friendlyName: null } });
  await findDevices('switches');
  // Hallway's missing name must not keep Front door from being found under its own.
  expect(Object.values(ruleSession.KNOWN_DEVICES.get() ?? {})).toContainEqual(
    expect.objectContaining({ name: 'Front door' }),
  );
});

test('what is refused is told, and nothing is written', async () => {
  const file = await readRules();
  // At 23:30 this meets the stored 'Lights out', which switches the same lamp off at that time.
  const clash = await make('schedule', { 'Reading lamp': {} }, { start: at(23, 30) });
  // The entries are awaited one after the other, so there is one popup at a time. An empty
  // `Devices` is refused before the rules are read. The day 'Never' gets past that check and is
  // refused when the rule is made. The clash comes twice to press both of its buttons.
  const told = [
    await answering(saveRule(clash), 'rule_duplicate_ok_btn'),
    await answering(saveRule({ ...clash, Devices: {} }), 'device_not_selected_ok'),
    await answering(saveRule(await make('motion', { Hallway: {} })), 'sensor_not_selected_ok'),
    await answering(saveRule({ ...clash, SelectedDayOrRange: 'Never' }), 'rule_incomplete_ok'),
    await answering(saveRule(clash), 'rule_duplicate_learn_more_btn'),
  ];
  expect(told[0]!.said[0]).toContain('the rule Lights out which Turns Off Reading lamp at 11:30 PM.');
  // 'Learn more' is the one answer that opens a page; after OK the person stays in the editor.
  expect([await readRules(), opened]).toEqual([file, [filePath.HELP_CENTER]]);
});

test('enabling is checked like saving', async () => {
  // While 'Lights out' is disabled, the same clash is saved without a popup. It turns up again
  // when the old rule is enabled and meets 'Mine'.
  await disableRule(await stored('Lights out'));
  await saveRule(await make('schedule', { 'Reading lamp': {} }, { start: at(23, 30) }));
  const { said } = await answering(enableRule(await stored('Lights out')), 'rule_duplicate_ok_btn');
  expect([said[0], (await stored('Lights out')).State]).toEqual([
    expect.stringContaining('rule Mine which'),
    '0',
  ]);
});

test("a rule that waits for a module's sensor is neither saved nor enabled without one", async () => {
  await disableRule(await stored('Coming home'));
  // Opened while the sensor is still there, so the save below is refused for what changed after
  // the editor was opened.
  editRule(await stored('Garage watch'));
  // Read after the disabling above, so the comparison covers the two refused attempts alone.
  const file = await readRules();
  await set('Garage door', { sensorPresent: '0' });
  // Reads the rule anew at each call, because `enableRule` compares it with the file and refuses
  // one that has changed.
  const enabling = () => stored('Coming home').then(enableRule);
  for (const refused of [() => saveRule(ruleSession.RULE_NEW.get()!), enabling])
    expect((await answering(refused(), 'rule_without_sensor_ok')).outcome).toBe('unchanged');
  expect(await readRules()).toEqual(file);

  // Now the plugin call itself fails. A sensor that can't be checked doesn't hold the rule up, so
  // it is enabled without a popup.
  await home.patch(failing('DevicePlugin selectVantor', 'refuse'));
  expect(await enabling()).toBe('delivered');
});

test('a stored auto-off rule gives way to a schedule, and a new one has to be adjusted', async () => {
  const record = await make('schedule', { 'Kitchen fan': {} }, { start: at(8), end: at(9) });
  // This button agrees that the auto-off rule is disabled. The popup further down has the same
  // button id but is a refusal, where OK changes nothing.
  await answering(saveRule(record), 'ok_btn_other');
  const file = await readRules();
  expect([await stored('Mine'), await stored('Fan timer')]).toMatchObject([{ State: '1' }, { State: '0' }]);

  // The other way round: now the schedule is stored, and the auto-off rule is the one that has to
  // change, both when saved as new and when the old one is enabled.
  const autoOff = await make('autoOff', { 'Kitchen fan': {}, Hallway: {} });
  const fanTimer = await stored('Fan timer');
  for (const refused of [() => saveRule(autoOff), () => enableRule(fanTimer)])
    expect(await answering(refused(), 'ok_btn_other')).toEqual({
      outcome: 'unchanged',
      said: [expect.stringMatching(/the rule Mine ?\. Please adjust this rule to a different time or/)],
    });
  // The OK was for that test only.
  expect((await answering(saveRule(record), 'rule_duplicate_ok_btn')).outcome).toBe('unchanged');
  expect(await readRules()).toEqual(file);
});

test('a stored auto-off rule gives way to a schedule that waits for firmware, too', async () => {
  await home.patchDevice(udnOf('Kitchen fan'), oldFirmware);
  const record = await make('schedule', { 'Kitchen fan': {} }, { start: { sun: 'sunset', offset: 0 } });
  // Two questions in a row. After each consent the decision starts again with a fresh file, and
  // the answers kept so far save the person from hearing the firmware question twice.
  await answering(saveRule(record), 'sunrise_firmware_upgrade_later', 'ok_btn_other');
  // The auto-off rule is disabled at once, although the schedule that it gives way to isn't
  // running yet.
  expect(await stored('Mine')).toMatchObject({ State: '0', isBlocked: true });
  expect((await stored('Fan timer')).State).toBe('0');
});

test.each([
  ['that auto-off rules give way', 'Kitchen fan', 'ok_btn_other'],
  ['that a rule has to wait for firmware', 'Hallway', 'sunrise_firmware_upgrade_later'],
])('who goes back when told %s has saved nothing', async (_, name, button) => {
  // Lets the popup hear the back button.
  followBackButton(vi.fn());
  // Done for both rows, but it matters to the second alone: the first saves a rule for Kitchen
  // fan, whose firmware isn't touched.
  await home.patchDevice(udnOf('Hallway'), oldFirmware);
  const file = await readRules();
  // Not awaited, as it ends only after the back button below.
  const saving = saveRule(
    await make('schedule', { [name]: {} }, { start: { sun: 'sunset', offset: 0 }, end: at(23) }),
  );
  await vi.waitUntil(() => document.getElementById(button), { timeout: 20_000 });
  // The event that the platform sends for the phone's back button. The popup answers it with BACK.
  document.dispatchEvent(new Event('backbutton'));
  // No outcome but 'unchanged' will do, with the file as it was and no page opened, so the person
  // is still in the editor.
  expect([await saving, await readRules(), opened]).toEqual(['unchanged', file, []]);
});

test.each(Object.entries(places))(
  'a rule that another phone saves during a question stays, %s',
  async (_, go) => {
    await go();
    const saving = saveRule(await make('schedule', { 'Kitchen fan': {} }, { start: at(8), end: at(9) }));
    // The question is open and the rules have been read once. What the other phone saves now is
    // unknown to that first reading.
    await vi.waitUntil(() => document.getElementById('ok_btn_other'), { timeout: 20_000 });
    const row = { DeviceID: udnOf('Hallway'), StartTime: at(3), RuleDuration: at(1) };
    await home.otherPhone([{ name: 'Theirs', kind: 'Time Interval', rows: [row] }]);
    // Consent makes `deliver` start again with the file as it is now. Writing from the first
    // reading would lose 'Theirs'.
    document.getElementById('ok_btn_other')!.click();
    expect(await saving).toBe('delivered');
    const { rules } = await home.state();
    // 'Mine' stands last because it was added to a file that already held 'Theirs'.
    expect(rules.slice(-2)).toMatchObject([{ Name: 'Theirs' }, { Name: 'Mine' }]);
  },
);

test('the list hears of an overlap with Away mode, unless the save failed', async () => {
  const record = await make('schedule', { 'Reading lamp': {} }, { start: at(20), end: at(23) });
  // The home refuses the rules, so the save gets through its checks and fails at delivery.
  await home.patch({ rulesPush: 'refused' });
  const saving = saveRule(record);
  // The message about the failure has to be answered before the save can end.
  (await vi.waitUntil(() => document.querySelector<HTMLElement>('#ruleSaveFail button'), 20_000)).click();
  // `admit` had set the mark by then, and `run` takes it away again for an outcome of 'failed'.
  expect([await saving, ruleSession.away_conflict.get()]).toEqual(['failed', null]);
  await home.patch({ rulesPush: 'taken' });
  // The second call finds the first on its way and returns before it clears anything, so the mark
  // set by the first is still there afterwards.
  expect(await Promise.all([saveRule(record), saveRule(record)])).toEqual(['delivered', 'unchanged']);
  expect(ruleSession.away_conflict.get()).toBe('1');
});

test('a notification for an old sensor waits or leads to the update; a check that fails lets it pass', async () => {
  await home.patchDevice(udnOf('Porch'), oldFirmware);
  const record = await make('notifyMotion', { Porch: {} });
  // For a new notification 'update' leads away without saving, unlike a schedule, which is kept
  // and waits.
  await answering(saveRule(record), 'update_nw_btn');
  expect([await stored('Mine'), opened]).toEqual([undefined, [filePath.MORE_NEW_FIRMWARE]]);
  await answering(saveRule(record), 'later_btn');
  expect(await stored('Mine')).toMatchObject({ State: '0', isBlocked: true });
  // Makes the firmware check itself fail. The gate then finds nothing lacking, so the waiting rule
  // is enabled without a question.
  await home.patch(failing(`DevicePlugin ${actions.MOTION_NOTIFY_FW_VER_CHECK}`, 'refuse'));
  await enableRule(await stored('Mine'));
  // Also demands that the rule is no longer marked as waiting, which its state alone wouldn't
  // show.
  const isRunning = expect.toSatisfy(rule => rule.State === '1' && !rule.isBlocked);
  expect(await stored('Mine')).toEqual(isRunning);

  // An edit leaves its state alone.
  await home.patch({ faults: {} });
  // With the fault gone the question comes again. 'Later' would make a new rule wait, but this one
  // is running and keeps running under its new name.
  editRule(await stored('Mine'));
  await answering(saveRule({ ...ruleSession.RULE_NEW.get()!, RuleName: 'Ours' }), 'later_btn');
  expect(await stored('Ours')).toEqual(isRunning);
});

test('a page acts on the rule that it shows, or not at all', async () => {
  const rule = await stored('Porch light');
  editRule(rule);
  const record = ruleSession.RULE_NEW.get()!;
  // Another phone changes the one, and makes another of the same name.
  const theirs = toStored(setDevice(record, await offered('Hallway', 'switches')), rule.RuleID)!;
  // The first has the shown rule's id but other devices, the second the same content but another
  // id. Neither may pass for the rule on the page.
  await changeRules(() => ({ put: [theirs, { ...rule, RuleID: '40' }] }));
  // Read after the other phone's changes, so it is what has to be left when the three attempts are
  // over.
  const { rules } = await readRules();
  const late = { ...record, SelectedDayOrRange: 'Mon' };
  // Saving, deleting and disabling all compare the shown rule with the file before they act, so
  // they end alike: message, list, nothing written.
  for (const act of [() => saveRule(late), () => deleteRule(rule), () => disableRule(rule)]) {
    opened.length = 0;
    const { outcome } = await answering(act(), 'rule_deleted_ok');
    expect([outcome, opened, (await readRules()).rules]).toEqual([
      'unchanged',
      [filePath.ENABLED_RULES],
      rules,
    ]);
  }
  // Read afresh, a rule of that name can be deleted. The length shows that its namesake stays.
  expect(await deleteRule(await stored('Porch light'))).toBe('delivered');
  expect((await readRules()).rules).toHaveLength(rules.length - 1);
});
