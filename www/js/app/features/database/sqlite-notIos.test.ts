import { expect, test } from 'vitest';
import { openHome } from '../../../../../test/simulated_home.ts';
import { type DeviceRule, database } from './sqlite-notIos.ts';

const rule = (name: string): DeviceRule => ({
  type: 'Timer',
  state: '1',
  dayId: 0,
  startTime: 60,
  ruleDuration: 3600,
  name,
  startAction: 1,
  endAction: 0,
});

test('a device has one rule after an update, and keeps the old one when that fails', async () => {
  await openHome();
  const names = async () => (await database.getRules('lamp')).map(({ Name }) => Name);
  await database.insertRule('fan', rule('Fan'));
  await database.insertRule('lamp', rule("Bob's"));
  await database.insertRule('lamp', rule('Second'));
  expect((await database.getRules('lamp')).map(({ RuleID }) => Number(RuleID))).toEqual([2, 3]);
  expect(await names()).toEqual(["Bob's", 'Second']);

  await expect(database.updateRule('lamp', { ...rule('Broken'), type: {} as never })).rejects.toBeDefined();
  expect(await names()).toEqual(["Bob's", 'Second']);
  await database.updateRule('lamp', rule('Third'));
  expect(await names()).toEqual(['Third']);
  expect(await database.getRules('fan')).toHaveLength(1);

  await database.deleteRule(1);
  expect(await database.getRules('fan')).toEqual([]);
});
