/*
 * Plays out how saves end when the shell's words and the device's records arrive in different
 * orders and mixtures. A model starts from a cooker with mode "0" and time "90", `outcomes` starts
 * the saves and then feeds it words through `say`, and the tests compare how each save ended with
 * what the model shows. The native bridge is a stub that never answers, so a save hears only what
 * a test says, or runs into its timeout.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Values } from '../../../common/device_record.ts';
import { hearRecord, smartDeviceCallbacks } from '../../libs/openCalls.ts';
import { DaluDeviceModel } from './devicemodel.ts';

const udn = 'uuid:Cooker';
let model: DaluDeviceModel;

/** A shell says "true", "false" or that the device was updated, or brings a record, which the device list hands on. */
type Word = 'true' | 'false' | 'updated' | Values;

function say(word: Word): void {
  if (typeof word === 'string') {
    const answer = word === 'updated' ? { success: 'true', onDeviceUpdated: true } : { success: word };
    smartDeviceCallbacks.onDeviceChanged(udn, answer);
  } else {
    // The record has to be in the model before the waiting calls hear of it, because they judge by
    // what the newest record says of their values.
    model.takeRecord({ attributes: word });
    hearRecord(udn);
  }
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  vi.stubGlobal('nativeBridge', { exec() {} });
  const baseObject = {
    information: { udn, modelCode: 'Cooker' },
    properties: { friendlyName: 'Stew' },
    attributes: { mode: '0', time: '90' },
    deviceCapabilities: {},
  };
  // `cookTime` is in no part of the record: it stands for a value that is the widget's own.
  model = new DaluDeviceModel({ cookTime: 90 }, { baseObject });
  model.report({ ...baseObject.properties, ...baseObject.attributes });
  model.preserveState();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Saves one after the other, lets the shell say everything in one go, and tells how each save has ended. */
async function outcomes(saves: Values[], words: Word[]): Promise<string> {
  // A rejection becomes its `error`, such as "kept", or "refused" when it has none.
  const ends = saves.map(values =>
    model.save(values).then(
      () => 'taken',
      ({ error }) => error ?? 'refused',
    ),
  );
  // No promise callback runs between two words, so a later word meets calls that were settled only
  // a moment ago.
  words.forEach(say);
  // A call that is still unanswered gives up after 15 seconds, so by now each save has ended.
  await vi.advanceTimersByTimeAsync(15_000);
  return (await Promise.all(ends)).join(' ');
}

const [low, high, off, time] = [{ mode: '51' }, { mode: '52' }, { mode: '0' }, { time: '30' }];

// Each row has its saves, the words, how the saves end, and the mode that shows afterwards. When
// 52 is sent over "0" and the record says 51, that is 1 away from the choice and 51 from the old
// value, so the save counts as taken and 51 shows. A record that still says "0" is nearer the old
// value, and the save ends as "kept".
test.each<[string, Values[], Word[], string, string]>([
  ['a record without the chosen name', [low], [{ time: '89' }, 'false'], 'refused', '0'],
  ['the same when nothing is to change', [off], [{ time: '89' }, 'false'], 'refused', '0'],
  ['a timer that ticks meanwhile', [{ ...low, time: 90 }], [{ ...off, time: '89' }, 'false'], 'refused', '0'],
  ['a record alone that has some of it', [{ ...low, time: 30 }], [{ ...low, time: '90' }], 'taken', '51'],
  ['a record alone that makes something else of it', [high], [low], 'taken', '51'],
  ['two records', [low, off], [low, off], 'taken taken', '0'],
  ['a record and a refusal', [low, high], [low, 'false'], 'taken refused', '51'],
  ['a refusal and a record', [low, high], ['false', high], 'refused taken', '52'],
  ['the record of the save before', [low, high], ['true', low, 'false'], 'taken refused', '51'],
  ['a record that names both', [low, time], [{ ...low, ...time }], 'taken taken', '51'],
  ['the same with the word for the second', [low, time], ['true', { ...low, ...time }], 'taken taken', '51'],
  ['a record that is left of three', [off, high, off], [off], 'taken kept taken', '0'],
  ['a record of the first, and a word for the second', [low, high], [low, 'true'], 'taken taken', '52'],
  ['a word that comes with the record of another save', [low, time], ['true', time], 'kept taken', '0'],
  ['a record that keeps the old value', [low], [off], 'kept', '0'],
  ['a newer record right after the word', [high], ['true', low], 'taken', '51'],
  ['a record in part right after the word', [high], ['true', { time: '89' }], 'taken', '52'],
  ['a notice without a record', [low], ['updated'], 'taken', '51'],
  ['a notice while only a name waits', [{ friendlyName: 'A' }], ['updated', 'false'], 'refused', '0'],
  [
    'a state that is taken beside a refused name',
    [{ ...low, friendlyName: 'A' }],
    ['true', 'false'],
    'refused',
    '51',
  ],
])('%s', async (_name, saves, words, ends, mode) => {
  expect([await outcomes(saves, words), model.get('mode')]).toEqual([ends, mode]);
  // Undo must change nothing here: the mode that shows is also the confirmed one, and the record
  // holds it too.
  model.undo();
  expect([model.get('mode'), model.baseObject.attributes['mode']]).toEqual([mode, mode]);
});

test('what was only pre-saved goes back by undo, and when the device refuses it', async () => {
  const values = { ...high, cookTime: 0 };
  const shown = () => model.pick('mode', 'cookTime');
  model.preSave(values);
  expect([shown(), model.baseObject.attributes['mode']]).toEqual([values, '0']);
  model.undo();
  expect(shown()).toEqual({ ...off, cookTime: 90 });

  model.preSave(values);
  // The record names neither of the saved values, so only the refusal ends this save.
  expect(await outcomes([values], [{ time: '89' }, 'false'])).toBe('refused');
  model.undo();
  expect(shown()).toEqual({ ...off, cookTime: 90 });

  model.preSave(high);
  model.takeRecord({ properties: { friendlyName: 'Soup' } });
  model.undo();
  expect(model.pick('mode', 'friendlyName')).toEqual({ ...off, friendlyName: 'Soup' });
});

test('a record in part sets all of its part, with the newest that is known of it', () => {
  model.report({ time: '60' });
  model.set(high);
  // The mode was only set, never saved, so it gives way to the confirmed "0". The time is the
  // reported "60", not the "90" of the first record.
  model.takeRecord({ attributes: { cookedTime: '1' }, information: { udn } });
  expect(model.attributes).toMatchObject({ ...off, time: '60', cookedTime: '1', modelCode: 'Cooker' });
});
