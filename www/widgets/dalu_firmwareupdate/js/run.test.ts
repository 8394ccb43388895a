/*
 * Plays sequences of events through `advance` and checks the records and effects that come out. A
 * table of named cases covers single rules, and a property test covers random histories. Both go
 * through `play`, which keeps its own clock, so no real time passes and no store is touched. The
 * small builders above it produce events for four devices: a plug without a bridge, two bulbs in
 * group 1 and a bulb without a group.
 */
import fc from 'fast-check';
import { expect, test } from 'vitest';
import { type Code, codes } from '../../../js/common/constants/firmware.ts';
import { isInProgress, offersOf, type Records } from './records.ts';
import { advance, type Device, type Effect, type RunEvent, SILENCE_LIMIT } from './run.ts';

/** "a" and "b" are bulbs of one group. */
const placeOf = (udn: string) =>
  udn === 'plug' ? {} : { bridgeUDN: 'link', groupID: udn === 'c' ? '' : '1' };
/**
 * The version is "old" unless a case says otherwise, which stands for a device that hasn't
 * installed anything yet.
 */
const device = (udn: string, fwStatus?: Code, firmwareVersion = 'old'): Device => ({
  place: placeOf(udn),
  fwStatus,
  firmwareVersion,
});

/**
 * An offer can be recognised as installed by either member: the version "new", or the build "2"
 * that a bulb reports.
 */
const offer = (udn: string): RunEvent => ({
  type: 'offer',
  record: { udn, url: 'there', version: 'new', versionRev: '2', ...placeOf(udn) },
});
const start = (...udns: string[]): RunEvent => ({ type: 'start', udns });
/**
 * The device in a status still has the old version, so a run first heard of this way gets "old" as
 * its `baseVersion`.
 */
const status = (udn: string, code: Code): RunEvent => ({ type: 'status', udn, code, device: device(udn) });
const report = (udn: string, code?: Code, version?: string): RunEvent => ({
  type: 'report',
  udn,
  device: device(udn, code, version),
});

/** A number is a silence of so many milliseconds. After a restart there is only what was stored. */
type Step = RunEvent | number | 'restart';

/**
 * Feeds the steps to `advance` in order, starting from no records at time 0, and sums up what came
 * of them. Each call starts afresh, so the same steps give the same result.
 */
function play(steps: Step[]) {
  let records: Records = [];
  let now = 0;
  const effects: Effect[] = [];
  for (const step of steps) {
    // The round trip through JSON drops members that are undefined. The clock and the effects so
    // far are kept, so a case can count ends across a restart.
    if (step === 'restart') records = JSON.parse(JSON.stringify(records));
    else {
      if (typeof step === 'number') now += step;
      // A silence moves the clock first and then ticks once, so the tick sees the whole of it.
      const outcome = advance(records, typeof step === 'number' ? { type: 'tick' } : step, now);
      records = outcome.records;
      effects.push(...outcome.effects);
    }
  }
  const lines = (type: 'show' | 'tell') =>
    effects.flatMap(effect => (effect.type === type ? `${effect.udn} ${effect.code}` : []));
  // `flatMap` removes one level of arrays, so each list of failures is wrapped to keep the runs
  // apart.
  return {
    records,
    shown: lines('show'),
    told: lines('tell'),
    ends: effects.flatMap(effect => (effect.type === 'end' ? [effect.failed] : [])),
    offered: offersOf(records).map(({ udn }) => udn),
    goesOn: isInProgress(records),
  };
}

/**
 * The report before the start leaves 4 as the last code told. Another 4 is then no news, and only
 * a different code or the new version moves the run.
 */
const started = [offer('plug'), report('plug', 4), start('plug')];
/**
 * One end with nobody failed. An empty `ends` would mean that no run has ended.
 */
const succeeded = { ends: [[]], offered: [] };
const failed = { ends: [['plug']], offered: ['plug'] };

// Only the members that a case names are compared. For the plug that gets stuck: its 3 at time 0
// starts the silence, the repeated 3 at SILENCE_LIMIT - 1 doesn't renew the timestamp, and one
// millisecond later the tick fails it. The last 3 is no news, so no second run begins.
test.each<[string, Step[], Partial<ReturnType<typeof play>>]>([
  ['an old 4 ends nothing', [...started, report('plug', 4)], { goesOn: true, shown: [] }],
  [
    'nor does it while the device waits',
    [...started, status('plug', 7), report('plug', 4)],
    { goesOn: true },
  ],
  ['a 4 after running does', [...started, report('plug', 3), 'restart', report('plug', 4)], succeeded],
  ['so does the new version, unseen', [...started, 'restart', report('plug', 4, 'new')], succeeded],
  ['a bulb tells its build alone', [offer('c'), start('c'), report('c', undefined, '2')], succeeded],
  ['a failure is on offer again', [...started, status('plug', 5), report('plug', 5)], failed],
  [
    'the failure of last time is not that of the retry',
    [...started, report('plug', 5), start('plug'), report('plug', 5)],
    { goesOn: true },
  ],
  [
    'a failure is remembered to the end',
    [offer('c'), ...started, start('c'), status('plug', 2), 'restart', status('c', 4)],
    failed,
  ],
  ['an offer that no search repeats lapses', [offer('plug'), 7 * 86_400_000], { records: [], ends: [] }],
  ['silence is a failure', [...started, SILENCE_LIMIT], { ...failed, shown: ['plug 6'] }],
  [
    'a device that is stuck begins no second run',
    [...started, report('plug', 3), SILENCE_LIMIT - 1, report('plug', 3), 1, report('plug', 3)],
    failed,
  ],
  [
    'waiting is no silence while others go on',
    [status('c', 7), SILENCE_LIMIT - 1, status('plug', 0), SILENCE_LIMIT - 1],
    { goesOn: true },
  ],
  [
    'a reported 0 takes no step back',
    [...started, status('plug', 3), report('plug', 0)],
    { shown: ['plug 3', 'plug 3'] },
  ],
  [
    'an end without a run is passed over',
    [offer('plug'), status('plug', 5), status('c', 4)],
    { shown: [], ends: [] },
  ],
  [
    "another phone's failure leaves no offer",
    [status('plug', 0), status('plug', 2)],
    { ends: [['plug']], records: [] },
  ],
  [
    "another phone's success withdraws ours",
    [offer('plug'), report('plug', 4, 'new')],
    { records: [], ends: [] },
  ],
  [
    'who has left is on offer no more, alone or with the group, unless it is being updated',
    [
      offer('a'),
      offer('c'),
      ...started,
      ...['1', 'c', 'plug'].map((key): RunEvent => ({ type: 'gone', key })),
    ],
    { offered: [], goesOn: true, records: [expect.objectContaining({ udn: 'plug' })] },
  ],
  [
    'a reset forgets offers, and no run',
    [offer('c'), ...started, { type: 'reset' }, status('plug', 4)],
    succeeded,
  ],
  [
    'a group shows its foremost member, and its failure in the end',
    [status('a', 3), status('b', 0), status('b', 2), status('a', 4)],
    { shown: ['a 3', 'b 3', 'b 3', 'a 2'], told: ['a 3', 'a 3', 'a 3', 'a 4'], ends: [['b']] },
  ],
  [
    'the shell hears that a member is done while the next waits',
    [status('a', 3), status('b', 7), status('a', 4), status('plug', 0)],
    { shown: ['a 3', 'b 3', 'a 7', 'plug 0'], told: ['a 3', 'a 3', 'a 4'] },
  ],
])('%s', (_name, steps, expected) => expect(play(steps)).toMatchObject(expected));

const udns = fc.constantFrom('plug', 'a', 'b', 'c');
const anyCode = fc.constantFrom(...Object.values(codes));
/**
 * Reports carry the old version twice as often as the new one, so that runs aren't cut short too
 * often. The size lets histories grow up to the full 40 steps.
 */
const steps = fc.array(
  fc.oneof(
    udns.map(offer),
    fc.uniqueArray(udns).map(some => start(...some)),
    fc.tuple(udns, anyCode).map(given => status(...given)),
    fc
      .tuple(udns, fc.option(anyCode, { nil: undefined }), fc.constantFrom('old', 'old', 'new'))
      .map(given => report(...given)),
    fc.constantFrom<Step>('restart', { type: 'reset' }),
    fc.nat(SILENCE_LIMIT),
  ),
  { maxLength: 40, size: 'max' },
);

// The history is played twice: once to learn its state, then again with a silence of SILENCE_LIMIT
// after it, broken by repeated reports and a restart. Exactly one more end must come if a run was
// going on, and none otherwise.
test('whatever has happened, a run ends once when nothing more does, though devices repeat themselves', () => {
  fc.assert(
    fc.property(steps, before => {
      const { records, goesOn, ends } = play(before);
      // Each device repeats the code it told last, with the old version. That is no step, so it
      // mustn't renew a timestamp.
      const repeated = records.map(({ udn, reported }) => report(udn, reported));
      const half = SILENCE_LIMIT / 2;
      // The two halves add up to the limit. If the repeats in between counted as steps, the second
      // tick would find only half of it and the run would go on.
      const after = play([...before, half, ...repeated, 'restart', half, ...repeated]);
      expect(after.goesOn).toBe(false);
      expect(after.ends).toHaveLength(ends.length + Number(goesOn));
      // Nothing of a run may stay behind, or the next offer for that device would be ignored as
      // one that takes part.
      expect(after.records.filter(record => record.status !== undefined || record.isStarted)).toEqual([]);
    }),
    { numRuns: 1000 },
  );
});
