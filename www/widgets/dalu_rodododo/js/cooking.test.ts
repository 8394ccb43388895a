/*
 * Holds the timer arithmetic and the model to worked numbers. The plain functions get timers and
 * edits by hand, in minutes; the last two tests each drive a fresh model, through its reports or
 * its mappings. The ready time is read against the real clock, so it is rounded to whole minutes.
 */
import { expect, test } from 'vitest';
import { type Edits, edited, HIGH, LOW, nextMode, OFF, readyAt, WARM, withMode } from './cooking.ts';
import { Model } from './model.ts';

test('the button goes round, and from an unknown mode as from Off', () => {
  expect([OFF, HIGH, LOW, WARM, 1, Number.NaN].map(nextMode)).toEqual([HIGH, LOW, WARM, OFF, HIGH, HIGH]);
});

test('a timer is proposed as the cooker has it, and a usual time follows the heat', () => {
  const idle = { mode: HIGH, time: 0 };
  expect(edited(idle, {})).toEqual({ mode: LOW, time: 600 });
  expect(edited({ mode: WARM, time: 95 }, {})).toEqual({ mode: WARM, time: 95 });
  expect(edited({ mode: OFF, time: 95 }, {})).toEqual({ mode: HIGH, time: 95 });
  const timeAfter = (cooker: typeof idle, edits: Edits, mode: number) =>
    edited(cooker, withMode(cooker, edits, mode)).time;
  // An untouched proposal has no time of its own, so Warm brings 360. A usual 360 turns into 600
  // with Low, while 480 is no usual time and stays.
  expect(timeAfter(idle, {}, WARM)).toBe(360);
  expect(timeAfter(idle, { mode: HIGH, time: 360 }, LOW)).toBe(600);
  expect(timeAfter(idle, { time: 480 }, HIGH)).toBe(480);
  expect(timeAfter({ mode: LOW, time: 600 }, {}, HIGH)).toBe(360);
});

test('what nobody has changed follows the cooker', () => {
  const edits = withMode({ mode: OFF, time: 0 }, {}, HIGH);
  // Only the mode was edited, so the 120 minutes are the cooker's.
  expect(edited({ mode: LOW, time: 120 }, edits)).toEqual({ mode: HIGH, time: 120 });
  expect(edited({ mode: LOW, time: 60 }, { time: 90 })).toEqual({ mode: LOW, time: 90 });
});

test('a meal is ready when its timer ends, or was when the warm hours began', () => {
  expect(readyAt({ mode: LOW, time: 120 }, 0)).toBe(7200);
  // Warm lasts 360 minutes and 300 are left, so the meal was ready 60 minutes ago.
  expect(readyAt({ mode: WARM, time: 300 }, 0)).toBe(-3600);
});

test('the ready time stays while the timer counts down, and follows one that is set anew', () => {
  const model = new Model();
  const minutesAfter = (values: object) => {
    model.report({ ...values });
    return Math.round((model.get('endTime') - Date.now() / 1000) / 60);
  };
  // 119 is one minute on and keeps the moment set at 120. 180 rises and 30 leaps down by 150, so
  // both set it anew.
  const reports = [{ mode: '51', time: '120' }, { time: '119' }, { time: '180' }, { time: '30' }];
  expect(reports.map(minutesAfter)).toEqual([120, 120, 180, 30]);
  // 1500 is over the limit of 1425, and the model puts 0 in its place.
  model.report({ time: '1500' });
  expect(model.hasTimer).toBe(false);
});

test('the cloud service has its own names', () => {
  const model = new Model();
  expect(model.mapToLocal({ status: '54', eventDuration: '90' })).toMatchObject({ mode: '50', time: '90' });
  // A status wins over a mode that comes with it.
  expect(model.mapToLocal({ status: '0', mode: '52' })).toMatchObject({ mode: '0' });
  expect(model.mapToLocal({ mode: 51, time: 5 })).toEqual({ mode: 51, time: 5 });
  expect(model.mapToRemote({ mode: 51, time: 600, cookTime: 600 })).toEqual({
    status: 51,
    eventDuration: 600,
    cookTime: 600,
  });
});
