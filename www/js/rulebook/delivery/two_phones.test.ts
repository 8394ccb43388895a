/**
 * Whatever two phones do, and whatever fails meanwhile: in the end the devices run the newest file, and no rule is
 * gone that nobody deleted. `VITE_SEED=2 VITE_RUNS=60` takes other ways, and more of them.
 */
import fc from 'fast-check';
import { expect, test, vi } from 'vitest';
import { actions } from '../../common/constants/actions.ts';
import { ruleKinds } from '../../common/constants/rules.ts';
import { timeout } from '../../common/constants/timeout.ts';
import type { Change } from '../model/change.ts';
import { nextRuleId, type StoredRule } from '../model/rows.ts';
import { at, bulbRows, row, rule } from '../model/test_rules.ts';
import { changeRules, syncRules } from './course.ts';
import { findRoad } from './road.ts';
import { failing, home, idOf, udnOf } from './test_home.ts';

const { TIME_INTERVAL } = ruleKinds;

const names = ['Hallway', 'Washing machine', 'Bedside'];
const calls = [
  actions.READ_DB_FROM_PLUGIN,
  actions.GET_RULE_SCHEDULE_STRING,
  actions.PUSH_SCH_STR_TO_PLUGIN,
  actions.PUSH_LED_SCH_STR_TO_PLUGIN,
  actions.PUSH_DB_TO_PLUGIN,
  actions.STORE_DB_FROM_CLOUD,
  actions.SET_REMOTE_DB_VERSION,
];
const requests = ['list', 'getDbVersion', 'updateweeklycalendar', 'CalendarList', 'setDbVersion', 'download'];
/**
 * Seven calls with two faults each, then six requests: 20 troubles. A pick of 3 is the second call
 * kept silent, 14 is the first request failing, and 20 starts again at the first.
 */
const troubles = [
  ...calls.flatMap(call => [
    failing(`DevicePlugin ${call}`, 'refuse'),
    failing(`DevicePlugin ${call}`, 'silent'),
  ]),
  ...requests.map(cloudTroubleWith => ({ cloudTrouble: '500' as const, cloudTroubleWith })),
];

/**
 * A pick beyond the end wraps round. The list must not be empty, or the result is undefined in
 * spite of its type.
 */
const chosen = <Item>(items: readonly Item[], pick: number): Item => items[pick % items.length]!;
const listed = async () => (await home.state()).rules.map(({ Name }) => String(Name));
const plugIn = () => Promise.all(names.map(name => home.patchDevice(udnOf(name), { fault: null })));
const calm = { cloudTrouble: '', faults: {} } as const;

/** What can happen, and what must come of it. */
function stepsOf(kept: Set<string>, gone: Set<string>) {
  // Both phones' new rules draw on this one count, so that `kept` and `gone`, which go by name,
  // can tell them apart.
  let count = 100;

  const change = async (pick: number, make: (picked: StoredRule) => Change) => {
    let name = '';
    // The rule is picked from the file that `changeRules` hands over, not from one read earlier,
    // so its name is only known inside the callback.
    const outcome = await changeRules(({ rules }) => {
      const picked = chosen(rules, pick);
      name = picked.Name;
      return make(picked);
    });
    return { outcome, name };
  };

  /** Whom the other phone doesn't reach is its own concern. */
  const theirs = async (pick: number, deliver: (name: string) => Promise<unknown>) => {
    // An earlier step may have left a device unplugged. All are back before the other phone acts.
    await plugIn();
    await deliver(chosen(await listed(), pick));
  };

  return {
    async save(pick: number) {
      const made = rule(count++, TIME_INTERVAL, [row(idOf('Hallway'))]);
      // An odd pick saves a bulb rule, an even one a switch rule.
      if (pick % 2) made.rows = bulbRows(idOf('Bedside'));
      const outcome = await changeRules(file => ({ put: [{ ...made, RuleID: nextRuleId(file) }] }));
      // Any other outcome counts as saved, even if the devices haven't been reached yet: from then
      // on the rule must not get lost.
      if (outcome !== 'failed' && outcome !== 'outOfStep') kept.add(made.Name);
    },
    edit: (pick: number) =>
      change(pick, picked => ({
        put: [{ ...picked, rows: picked.rows.map(each => ({ ...each, StartTime: at(pick % 24) })) }],
      })),
    disable: (pick: number) => change(pick, ({ RuleID }) => ({ disable: [RuleID] })),
    async delete(pick: number) {
      const { outcome, name } = await change(pick, ({ RuleID }) => ({ remove: [RuleID] }));
      // Once a deletion was tried, the rule need not survive, whatever the outcome. Only a
      // delivered one must stay gone; after any other, the final check accepts both.
      kept.delete(name);
      if (outcome === 'delivered') gone.add(name);
    },
    open: async () => syncRules(await findRoad()),

    theirSave: (pick: number) =>
      theirs(pick, async () => {
        const name = `Rule ${count++}`;
        kept.add(name);
        const early = { DeviceID: idOf('Hallway'), StartTime: at(5), StartAction: 1, EndAction: 2 };
        await home.otherPhone([{ name, kind: TIME_INTERVAL, rows: [early] }]);
      }),
    theirRenaming: (pick: number) =>
      theirs(pick, async name => {
        const renamed = `${name}'`;
        await home.otherPhone([], { renamed: { [name]: renamed } });
        // Only a rule that had to survive passes that duty on to its new name. One whose deletion
        // was left in doubt stays in doubt under the new name too.
        if (kept.delete(name)) kept.add(renamed);
      }),
    theirDeletion: (pick: number) =>
      theirs(pick, async name => {
        kept.delete(name);
        await home.otherPhone([], { deleted: [name] });
      }),

    leave: () => home.patch({ network: 'Remote_Mobile' }),
    return: () => home.patch({ network: 'Home' }),
    // `calm` comes first, so a new trouble replaces the last one instead of adding to it.
    trouble: (pick: number) => home.patch({ ...calm, ...chosen(troubles, pick) }),
    unplug: (pick: number) => home.patchDevice(udnOf(chosen(names, pick)), { fault: 'unplugged' }),
  };
}

type Step = keyof ReturnType<typeof stepsOf>;
/**
 * A step that is named more than once is drawn more often: with "trouble" three times beside one
 * "unplug", three faults in four are troubles.
 */
const oneOf = (...steps: Step[]) => fc.tuple(fc.constantFrom(...steps), fc.nat(99));

/** A change here meets one of the other phone, and a fault. Single random steps seldom bring the three together. */
const round = fc.tuple(
  oneOf('leave', 'return'),
  oneOf('theirSave', 'theirRenaming', 'theirDeletion'),
  oneOf('trouble', 'trouble', 'trouble', 'unplug'),
  oneOf('save', 'edit', 'disable', 'delete', 'open'),
);

/**
 * `beforeEach` runs once for the whole test, but this runs for every generated case, so it has to
 * clean up for itself. The short answer time keeps silent calls from holding up each case.
 */
async function walk(rounds: [Step, number][][]): Promise<void> {
  sessionStorage.clear();
  localStorage.clear();
  Object.assign(timeout, { RULES_ANSWER: 400 });
  await home.reset();
  await home.patch({ latency: 0 });
  await syncRules('home');

  const kept = new Set(await listed());
  const gone = new Set<string>();
  const steps = stepsOf(kept, gone);
  for (const [step, pick] of rounds.flat()) await steps[step](pick);

  // Faults end here, but the network stays as the last round left it, so the closing sync has to
  // succeed from away as well.
  await home.patch(calm);
  await plugIn();
  expect(await syncRules(await findRoad())).not.toBe('undelivered');
  // Taken before the other phone's empty change below, which makes the weeks anew. Read later,
  // they would only be compared with themselves.
  const { weeks } = await home.state();
  const left = await listed();
  expect([...kept].filter(name => !left.includes(name))).toEqual([]);
  expect([...gone].filter(name => left.includes(name))).toEqual([]);
  // With this the devices make their weeks anew from the newest file.
  await home.otherPhone([]);
  expect(weeks).toEqual((await home.state()).weeks);
}

vi.setConfig({ testTimeout: 600_000 });

// With a fixed seed, each run takes the same ways. `endOnFailure` reports the first failing case
// as it is, without spending time on shrinking it.
test('two phones, at home and away', () =>
  fc.assert(fc.asyncProperty(fc.array(round, { minLength: 1, maxLength: 3 }), walk), {
    numRuns: Number(import.meta.env['VITE_RUNS'] ?? 10),
    seed: Number(import.meta.env['VITE_SEED'] ?? 1),
    endOnFailure: true,
  }));
