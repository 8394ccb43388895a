/*
 * Checks the energy plug's counters and its mailed exports by moving the clock of a simulated
 * home. The tests share one home, which is emptied after each of them.
 */
import { afterEach, expect, test } from 'vitest';
import { Home } from '../home.ts';

const DAY = 86_400;
const home = new Home('empty');
afterEach(() => home.reset('empty'));

/** At noon on a first of the month, so that no day ends by chance. */
function plug(attributes = {}) {
  const now = new Date();
  home.advance((new Date(now.getFullYear() + 1, 5, 1, 12).getTime() - now.getTime()) / 1000);
  return home.devices.add({ kind: 'Orlant', serial: '1', attributes: { binaryState: '1', ...attributes } });
}

// An hour at 100 W is 6000000 milliwatt-minutes, and an hour at 8 W adds 480000. As 8 W is not
// above the threshold of 8000, the second hour counts as standby.
test('time counts above the threshold, energy also in standby, and each day anew', () => {
  const device = plug({ powerNow: '100000' });
  home.advance(3600);
  device.pull('load', 8);
  home.advance(3600);
  expect(device.values).toMatchObject({
    binaryState: '8',
    onFor: '3600',
    tttOn: '3600',
    todayTotalKwh: '6480000',
  });

  device.pull('power', false);
  home.advance(14 * DAY);
  expect(device.values).toMatchObject({ powerNow: '0', tttOn: '0', todayTotalKwh: '0', onFor: '3600' });
  // Not exactly zero, because taking off each old day rounds to whole seconds.
  expect(Number(device.values.past14TotalTime)).toBeLessThan(14);
  device.change({ binaryState: '1', powerThreshold: '2000' });
  expect(device.values).toMatchObject({ binaryState: '1', powerNow: '8000', onFor: '0' });
});

// Five weeks hold five Sundays, and from the first of June one last day of a month.
test.each([
  ['1', 35],
  ['2', 5],
  ['3', 1],
  ['4', 0],
])('an export now is sent once, and the schedule %s sends %d more in five weeks', (dataExportType, more) => {
  const device = plug({ emailAddress: 'ann@example.org', dataExportType });
  device.change({ dataExportType: '0' });
  home.advance(35 * DAY);
  expect(home.mailbox.letters).toHaveLength(1 + more);
  expect(device.values.dataExportType).toBe(dataExportType);
});
