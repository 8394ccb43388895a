import { expect, test } from 'vitest';
import { HIGH, LOW, nextMode, OFF, proposal, readyAt, WARM, withMode } from './cooking.ts';
import { Model } from './model.ts';

test('the button goes round, and from an unknown mode as from Off', () => {
  expect([OFF, HIGH, LOW, WARM, 1, Number.NaN].map(nextMode)).toEqual([HIGH, LOW, WARM, OFF, HIGH, HIGH]);
});

test('a running timer is proposed as it is, and a usual time follows the heat', () => {
  expect(proposal({ mode: HIGH, time: 0 })).toEqual({ mode: LOW, time: 600 });
  expect(proposal({ mode: WARM, time: 95 })).toEqual({ mode: WARM, time: 95 });
  expect(proposal({ mode: OFF, time: 95 })).toEqual({ mode: HIGH, time: 95 });
  expect(withMode({ mode: LOW, time: 600 }, WARM).time).toBe(360);
  expect(withMode({ mode: HIGH, time: 360 }, LOW).time).toBe(600);
  expect(withMode({ mode: LOW, time: 480 }, HIGH).time).toBe(480);
});

test('a meal is ready when its timer ends, or was when the warm hours began', () => {
  expect(readyAt({ mode: LOW, time: 120 }, 0)).toBe(7200);
  expect(readyAt({ mode: WARM, time: 300 }, 0)).toBe(-3600);
});

test('the ready time stays while the timer counts down, and follows one that is set anew', () => {
  const model = new Model();
  const minutesAfter = (values: object) => {
    model.report({ ...values });
    return Math.round((model.get('endTime') - Date.now() / 1000) / 60);
  };
  const reports = [{ mode: '51', time: '120' }, { time: '119' }, { time: '180' }, { time: '30' }];
  expect(reports.map(minutesAfter)).toEqual([120, 120, 180, 30]);
  model.report({ time: '1500' });
  expect(model.hasTimer).toBe(false);
});

test('the cloud service has its own names', () => {
  const model = new Model();
  expect(model.mapToLocal({ status: '54', eventDuration: '90' })).toMatchObject({ mode: '50', time: '90' });
  expect(model.mapToLocal({ status: '0', mode: '52' })).toMatchObject({ mode: '0' });
  expect(model.mapToLocal({ mode: 51, time: 5 })).toEqual({ mode: 51, time: 5 });
  expect(model.mapToRemote({ mode: 51, time: 600, cookTime: 600 })).toEqual({
    status: 51,
    eventDuration: 600,
    cookTime: 600,
  });
});
