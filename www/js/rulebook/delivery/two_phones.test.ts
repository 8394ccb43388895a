/** Whatever two phones do, and whatever fails meanwhile: in the end the devices run the newest file, and no rule is lost. */
import fc from 'fast-check';
import { expect, test, vi } from 'vitest';
import { actions } from '../../common/constants/actions.ts';
import { ruleKinds } from '../../common/constants/rules.ts';
import { timeout } from '../../common/constants/timeout.ts';
import type { Change } from '../model/change.ts';
import { nextRuleId, type RulesFile, type StoredRule } from '../model/rows.ts';
import { at, bulbRows, row, rule } from '../model/test_rules.ts';
import { changeRules, syncRules } from './course.ts';
import { findRoad } from './road.ts';
import { failing, home, idOf, udnOf } from './test_home.ts';

vi.setConfig({ testTimeout: 600_000 });

const names = ['Hallway', 'Washing machine', 'Bedside'];
const faults = [
  ...[
    actions.READ_DB_FROM_PLUGIN,
    actions.GET_RULE_SCHEDULE_STRING,
    actions.PUSH_SCH_STR_TO_PLUGIN,
    actions.PUSH_LED_SCH_STR_TO_PLUGIN,
    actions.PUSH_DB_TO_PLUGIN,
    actions.STORE_DB_FROM_CLOUD,
    actions.SET_REMOTE_DB_VERSION,
  ].flatMap(action => [
    failing(`DevicePlugin ${action}`, 'refuse'),
    failing(`DevicePlugin ${action}`, 'silent'),
  ]),
  ...['list', 'getDbVersion', 'updateweeklycalendar', 'CalendarList', 'setDbVersion', 'download'].map(
    cloudTroubleWith => ({ cloudTrouble: '500' as const, cloudTroubleWith }),
  ),
];

type Step =
  | {
      do: 'save' | 'edit' | 'disable' | 'delete' | 'their save' | 'their renaming' | 'their deletion';
      pick: number;
    }
  | { do: 'open' | 'leave' | 'return' }
  | { do: 'fault'; pick: number }
  | { do: 'plug' | 'unplug'; pick: number };

const picking = <Name extends string>(...steps: Name[]) =>
  fc.record({ do: fc.constantFrom(...steps), pick: fc.nat(99) });

const going = fc.record({ do: fc.constantFrom('leave' as const, 'return' as const) });

/** A change here meets one of the other phone, and a fault. Single random steps seldom bring the three together. */
const anyRound: fc.Arbitrary<Step[]> = fc.tuple(
  going,
  picking('their save', 'their renaming', 'their deletion'),
  fc.oneof({ weight: 4, arbitrary: picking('fault') }, { weight: 1, arbitrary: picking('unplug', 'plug') }),
  fc.oneof(
    { weight: 4, arbitrary: picking('save', 'edit', 'disable', 'delete') },
    { weight: 1, arbitrary: fc.record({ do: fc.constant('open' as const) }) },
  ),
);

async function walk(steps: Step[]): Promise<void> {
  let count = 0;
  /** By the number in its name, which a renaming keeps. */
  const kept = new Set<string>();
  const gone = new Set<string>();
  const key = (name: unknown) => /^Rule \d+|^[^']+/.exec(String(name))![0];
  const listed = async () => (await home.state()).rules.map(({ Name }) => String(Name));
  for (const name of await listed()) kept.add(key(name));
  const plugIn = () => Promise.all(names.map(name => home.patchDevice(udnOf(name), { fault: null })));

  const change = async (make: (file: RulesFile, picked: StoredRule) => Change, pick: number) =>
    changeRules(file => make(file, file.rules[pick % file.rules.length]!));

  for (const step of steps) {
    const pick = 'pick' in step ? step.pick : 0;
    const device = names[pick % names.length]!;
    const theirs = (await listed())[pick % (await listed()).length];
    if (step.do === 'save') {
      const id = 100 + count++;
      const outcome = await changeRules(file => ({
        put: [
          {
            ...rule(
              id,
              ruleKinds.TIME_INTERVAL,
              device === 'Bedside' ? bulbRows(idOf(device)) : [row(idOf(device))],
            ),
            RuleID: nextRuleId(file),
          },
        ],
      }));
      if (outcome === 'delivered' || outcome === 'undelivered') kept.add(`Rule ${id}`);
    }
    if (step.do === 'edit')
      await change(
        (_, picked) => ({
          put: [{ ...picked, rows: picked.rows.map(each => ({ ...each, StartTime: at(pick % 24) })) }],
        }),
        pick,
      );
    if (step.do === 'disable') await change((_, picked) => ({ disable: [picked.RuleID] }), pick);
    if (step.do === 'delete') {
      let name = '';
      const outcome = await change((_, picked) => {
        name = key(picked.Name);
        return { remove: [picked.RuleID] };
      }, pick);
      kept.delete(name);
      if (outcome === 'delivered') gone.add(name);
    }
    // Whom the other phone doesn't reach is its own concern.
    if (step.do.startsWith('their')) await plugIn();
    if (step.do === 'their save') {
      const name = `Rule ${100 + count++}`;
      kept.add(name);
      await home.otherPhone([
        {
          name,
          kind: ruleKinds.TIME_INTERVAL,
          rows: [{ DeviceID: idOf('Hallway'), StartTime: at(5), StartAction: 1, EndAction: 2 }],
        },
      ]);
    }
    if (step.do === 'their renaming' && theirs)
      await home.otherPhone([], { renamed: { [theirs]: `${theirs}'` } });
    if (step.do === 'their deletion' && theirs) {
      kept.delete(key(theirs));
      await home.otherPhone([], { deleted: [theirs] });
    }
    if (step.do === 'open') await syncRules(await findRoad());
    if (step.do === 'leave') await home.patch({ network: 'Remote_Mobile' });
    if (step.do === 'return') await home.patch({ network: 'Home' });
    if (step.do === 'fault')
      await home.patch({ cloudTrouble: '', faults: {}, ...faults[pick % faults.length] });
    if (step.do === 'unplug') await home.patchDevice(udnOf(device), { fault: 'unplugged' });
    if (step.do === 'plug') await home.patchDevice(udnOf(device), { fault: null });
  }

  await home.patch({ cloudTrouble: '', faults: {} });
  await plugIn();
  expect(await syncRules(await findRoad())).not.toBe('undelivered');
  const { rules, weeks } = await home.state();
  const left = rules.map(({ Name }) => key(Name));
  expect([...kept].filter(name => !left.includes(name))).toEqual([]);
  expect([...gone].filter(name => left.includes(name))).toEqual([]);
  // They make their weeks anew from the newest file.
  await home.otherPhone([]);
  expect(weeks).toEqual((await home.state()).weeks);
}

test('two phones, at home and away', async () => {
  await fc.assert(
    fc.asyncProperty(fc.array(anyRound, { minLength: 1, maxLength: 3 }), async rounds => {
      Object.assign(timeout, { RULES_ANSWER: 400 });
      sessionStorage.clear();
      localStorage.clear();
      await home.reset();
      await home.patch({ latency: 0 });
      await syncRules('home');
      await walk(rounds.flat());
    }),
    {
      numRuns: Number(import.meta.env['VITE_RUNS'] ?? 10),
      seed: Number(import.meta.env['VITE_SEED'] ?? 1),
      endOnFailure: true,
    },
  );
});
