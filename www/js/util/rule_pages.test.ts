/*
 * Drives the ways into and out of the rules against the home from test_home.ts, and checks which
 * pages were loaded, in order, and which messages a person had to read. A test first patches the
 * network, the cloud service or a device, then starts the work, then compares the pages, the
 * session and the home's own state. Page loads land in a list instead of happening, while popups
 * are real dialogs that messagesOf reads and clicks away. Tests that arrange nothing count on a
 * home that already has rules.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { items } from '../../lang/lang.ts';
import { actions } from '../common/constants/actions.ts';
import { returnPoints, ruleKinds } from '../common/constants/rules.ts';
import { filePath } from '../common/pages.ts';
import { changeRules } from '../rulebook/delivery/course.ts';
import { failing, home, idOf, oldFirmware, udnOf } from '../rulebook/delivery/test_home.ts';
import { freshRecord } from '../rulebook/model/kind_table.ts';
import { at, bulbRows, row, rule } from '../rulebook/model/test_rules.ts';
import { readRules } from '../rulebook/store/read.ts';
import { ruleSession } from '../rulebook/store/storage.ts';
import { storeRemoteValue } from './remote_lists.ts';
import { deliverRules } from './rule_delivery.ts';
import { DBInitialize, DBInitializeSettingAbout } from './rule_start.ts';
import { convertSelectedDayOrRangeToString } from './rule_texts.ts';

vi.setConfig({ testTimeout: 30_000, hookTimeout: 60_000 });

/**
 * vi.mock is moved above the imports, so the list its functions write to has to be made up there
 * too.
 */
const opened = vi.hoisted((): string[] => []);
vi.mock('./navigation.ts', () => ({
  loadUrl: (page: string) => opened.push(page),
  loadPreviousUrl: () => opened.push('back'),
}));
beforeEach(() => {
  // Emptied in place, because the mocked functions hold this very array.
  opened.length = 0;
});

/** Reads every popup that comes until the work has ended. No overlay may lie over one, or stay. */
async function messagesOf(work: Promise<unknown>): Promise<string[]> {
  const messages: string[] = [];
  let hasEnded = false;
  // Set on success and on failure alike, so work that rejects can't keep the wait going.
  work.finally(() => (hasEnded = true));
  await vi.waitUntil(
    async () => {
      const popup = document.querySelector('dialog[open]');
      // Goes on polling while there is nothing to read and the work still runs. An overlay also
      // holds it back, so one that covers a popup or outlives the work lets the wait run into its
      // 20 seconds.
      if ((!popup && !hasEnded) || (await home.state()).overlays.length) return false;
      if (popup) messages.push(popup.querySelector('p')!.textContent);
      popup?.querySelector('button')?.click();
      // After a click another round looks for the next popup. The wait ends only in a round that
      // finds none once the work is over.
      return !popup;
    },
    { timeout: 20_000 },
  );
  return messages;
}

const { ENABLED_RULES, CREATE_RULE } = filePath;
const away = { network: 'Remote_Mobile' } as const;
const stateOf = (id: string) => ruleSession.RULES_DATA.get()?.find(({ RuleID }) => RuleID === id)?.State;

// Each row gives the surroundings, the messages in order and the pages. A failed change loads no
// page, so the person can try again, whereas an undelivered one is in the phone's file and leaves
// for the list after its message.
test.each([
  [{}, [], [ENABLED_RULES]],
  [{ rulesPush: 'refused' }, [items.RULE_SAVE_FAIL], []],
  [{ rulesPush: 'out of step' }, [items.RULE_SAVE_FAIL, items.RuleCantBeSaved], []],
  [{ network: 'No_Network' }, [items.RULE_SAVE_FAIL], []],
  [away, [], [ENABLED_RULES]],
  [{ ...away, cloudTrouble: '503' }, [items.RULE_NOT_DELIVERED], [ENABLED_RULES]],
  [{ ...away, remoteEnabled: false }, [], [filePath.REMOTE_NOT_AVAILABLE]],
] as const)('a change with %j has one end', async (surroundings, messages, pages) => {
  await home.patch(surroundings);
  expect(await messagesOf(deliverRules(() => ({ disable: ['1'] })))).toEqual(messages);
  expect(opened).toEqual(pages);
});

test('a phone without room opens its rules, and says why it can change none', async () => {
  const { setItem } = Storage.prototype;
  const storing = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(function (
    this: Storage,
    ...item
  ) {
    // Only localStorage is full. Other storage goes on to the real setItem, taken before the spy,
    // which needs the right "this" and therefore a plain function here.
    if (this === localStorage) throw new DOMException('Full', 'QuotaExceededError');
    setItem.apply(this, item);
  });
  expect(await messagesOf(DBInitialize())).toEqual([]);
  expect(await messagesOf(deliverRules(() => ({ disable: ['1'] })))).toEqual([items.RULES_NO_ROOM]);
  // One page for two pieces of work: the refused change loads none and leaves rule 1 enabled.
  expect([opened, stateOf('1')]).toEqual([[ENABLED_RULES], '1']);
  storing.mockRestore();
});

test("what still hasn't reached its devices is told again", async () => {
  await home.patch({ ...away, cloudTrouble: '503' });
  // With "stay" this change loads no page, so the one expected below comes from DBInitialize
  // alone.
  await messagesOf(deliverRules(() => ({ disable: ['1'] }), { goBack: 'stay' }));
  expect(await messagesOf(DBInitialize())).toEqual([items.RULE_NOT_DELIVERED]);
  expect(opened).toEqual([ENABLED_RULES]);
});

test.each([{ gone: [], made: [{}] }, { edits: [{}] }, { edits: [{ is: { RuleID: '20' } }] }])(
  'a stored change that is no change, %j, keeps nobody from the rules',
  async stored => {
    localStorage.setItem('unsentRules', JSON.stringify(stored));
    await DBInitialize();
    expect(opened).toEqual([ENABLED_RULES]);
  },
);

test('a change leads to where the person was going', async () => {
  ruleSession.PENDING_FIRMWARE.set('pendingFirmware');
  await deliverRules(() => ({}), { goBack: returnPoints.LOCATION_SETTINGS });
  await deliverRules(() => ({}), { goBack: 'stay' });
  await deliverRules(() => ({}));
  await deliverRules(({ rules }) => ({ remove: rules.map(({ RuleID }) => RuleID) }));
  // Four changes, three pages. The return to the settings comes before the firmware errand and
  // leaves its flag alone; "stay" loads nothing; the third change uses the flag up. The fourth
  // therefore gets past the errand, finds no rules left and opens the chooser.
  expect(opened).toEqual(['back', filePath.MORE_NEW_FIRMWARE, CREATE_RULE]);
});

// An empty list of pages also means that DBInitialize has to answer false, which only giveUp does.
// Refusing devices lead there only when the phone has no earlier rules to show.
test.each([
  ['rules', () => {}, [ENABLED_RULES]],
  ['no rules', () => home.reset('default'), [CREATE_RULE]],
  [
    'devices that keep their file',
    () => home.patch(failing(`DevicePlugin ${actions.READ_DB_FROM_PLUGIN}`, 'refuse')),
    [ENABLED_RULES],
  ],
  [
    'devices that keep their file from a new phone',
    async () => {
      await home.reset();
      await home.patch(failing(`DevicePlugin ${actions.READ_DB_FROM_PLUGIN}`, 'refuse'));
    },
    [],
  ],
  ['a file of a newer app', () => home.rulesFile('newer'), [filePath.UPDATE_APP]],
  ['such a file, away', () => home.rulesFile('newer').then(() => home.patch(away)), [filePath.UPDATE_APP]],
  ['a cloud service that is down', () => home.patch({ ...away, cloudTrouble: '503' }), [ENABLED_RULES]],
  ['no remote access', () => home.patch({ ...away, remoteEnabled: false }), [filePath.REMOTE_NOT_AVAILABLE]],
  ['no network', () => home.patch({ network: 'No_Network' }), []],
])('the way in, with %s', async (_, arrange, pages) => {
  await arrange();
  const start = DBInitialize();
  expect(await messagesOf(start)).toEqual([]);
  expect(opened).toEqual(pages);
  // Lack of remote access counts as true, since giveUp opens a page that explains it.
  expect(await start).toBe(pages.length > 0);
});

test('the settings get the file, and go on', async () => {
  await DBInitializeSettingAbout(returnPoints.MORE_LOCATION_SETTINGS);
  expect(opened).toEqual([filePath.MORE_SETTING_ABOUT]);
});

describe('a rule that waits for firmware', () => {
  const hallway = udnOf('Hallway');
  const weeks = async () => {
    const { schedules } = await home.state();
    return [hallway, udnOf('Bedside')].map(udn => schedules[udn]?.[0] ?? '0');
  };

  beforeEach(async () => {
    // The start is 64802 and the duration 17998, so the rule ends at 82800, the number expected of
    // the hallway below.
    const bySun = { StartTime: at(18) + 2, RuleDuration: at(5) - 2 };
    const rows = [2, 3].flatMap(DayID => [
      row(hallway, { ...bySun, DayID }),
      ...bulbRows(idOf('Bedside'), { ...bySun, DayID }),
    ]);
    // Blocked and with rows, the rule is one that autoEnableBlockedRules tries at the next start.
    await changeRules(() => ({
      put: [rule(20, ruleKinds.TIME_INTERVAL, rows, { State: '0', isBlocked: true })],
    }));
  });

  test('waits while its device is old, which is asked once', async () => {
    await home.patchDevice(hallway, oldFirmware);
    await DBInitialize();
    const asked = (await home.state()).calls.filter(
      ({ action }) => action === actions.GET_FIRMWARE_VERSION_SRSS,
    );
    // The rule has two rows for this device, one a day, yet may cause only one question.
    expect(asked.filter(({ args }) => args[0] === hallway)).toHaveLength(1);
    expect([stateOf('20'), opened]).toEqual(['0', [ENABLED_RULES]]);
  });

  test.each([[{}], [away]])('runs once it is new, with %j', async surroundings => {
    await home.patch(surroundings);
    // After an ordinary change by way of the cloud this wish would open the chooser. The start
    // doesn't go through leaveAfterChange, so the list is expected on both roads.
    ruleSession.RULES_REMOTE_MODE.set('true');
    await DBInitialize();
    expect([stateOf('20'), opened]).toEqual(['1', [ENABLED_RULES]]);
    expect(await weeks()).toEqual([
      expect.stringMatching(/^2\|\d+2,1\|82800,0#/),
      expect.stringMatching(/^4\|64802,10006=1/),
    ]);
    expect((await readRules()).rules.at(-1)?.isBlocked).toBeUndefined();
  });

  test.each([
    [{ rulesPush: 'refused' }],
    [{ ...away, cloudTrouble: '500', cloudTroubleWith: 'setDbVersion' }],
  ] as const)('is set back with %j', async surroundings => {
    await home.patch(surroundings);
    await DBInitialize();
    // The file, the session and the devices are checked in turn, as a change that fails halfway
    // must leave none of them with an enabled rule.
    expect((await readRules()).rules.at(-1)).toMatchObject({ State: '0', isBlocked: true });
    expect([stateOf('20'), opened]).toEqual(['0', [ENABLED_RULES]]);
    expect(await weeks()).toEqual([expect.stringMatching(/^0/), '0']);
  });
});

test.each([
  ['in the devices too', null, []],
  ['and the person hears when it keeps them', 'refuse', [items.RULE_NOT_DELIVERED]],
] as const)('the rules of a module that has lost its sensor are disabled, %s', async (_, fault, messages) => {
  // The fault decides only whether a message comes. The rules are disabled in both cases.
  await home.patchDevice(udnOf('Garage door'), { attributes: { sensorPresent: '0' }, fault });
  expect(await messagesOf(DBInitialize())).toEqual(messages);
  const disabled = (await home.state()).rules.filter(({ State }) => State === '0');
  expect(disabled.map(({ Name }) => Name)).toEqual(['Coming home', 'Garage watch']);
  expect([stateOf('7'), opened]).toEqual(['0', [ENABLED_RULES]]);
});

test('away from home the devices are kept by kind, and stay when the service fails', async () => {
  await home.patch(away);
  expect(await storeRemoteValue()).toBe(true);
  await home.patch({ cloudTrouble: '500' });
  expect(await storeRemoteValue()).toBe(false);
  // Read after the failed second call, so these lists show that the earlier ones were kept.
  const bulbs = ruleSession.LED_DATA.get()?.map(({ friendlyName }) => friendlyName);
  expect(bulbs).toEqual(expect.arrayContaining(['Living room', 'Desk']));
  expect(bulbs).not.toContain('Sofa');
  expect(ruleSession.FOB_DATA.get()?.map(({ udn }) => udn)).toContain(idOf('School bag'));
  expect(ruleSession.REMOTE_CALL_ENABLE.get()).toBe(true);
});

// A missing value is read as daily. The order of days counts: "Sun-Sat" isn't taken for the
// weekend, but split at the hyphen and named day by day.
test.each([
  [undefined, 'Daily'],
  ['Weekend', 'Weekends'],
  ['Mon-Tue-Wed-Thu-Fri', 'Weekdays'],
  ['Sun-Sat', 'Sun, Sat'],
])('the days %s read "%s"', (SelectedDayOrRange, text) =>
  expect(convertSelectedDayOrRangeToString({ ...freshRecord('schedule'), SelectedDayOrRange })).toBe(text),
);
