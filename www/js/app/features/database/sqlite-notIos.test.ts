import { beforeEach, expect, test, vi } from 'vitest';
import { openHome } from '../../../../../test/simulated_home.ts';
import { Database, type DeviceRule, type Result } from './sqlite-notIos.ts';

const rule = (FRIENDLYNAME: string): DeviceRule => ({
  type: 'Timer',
  state: '1',
  dayId: 0,
  startTime: 60,
  ruleDuration: 3600,
  switchArray: [{ FRIENDLYNAME, STARTACTION: 1, ENDACTION: 0 }],
});

let home: Awaited<ReturnType<typeof openHome>>;
const resume = () => document.dispatchEvent(new Event('resume'));

beforeEach(async () => {
  home = await openHome();
  resume();
});

test('a device has one rule after an update, and keeps the old one when that fails', async () => {
  const database = new Database();
  const rows = async (id: string) => ((await database.getRules({ id })) as Result).attributes ?? [];
  const names = async () => (await rows('lamp')).map(({ Name }) => Name);
  await database.insertRule({ id: 'fan', rule: rule('Fan') });
  await database.insertRule({ id: 'lamp', rule: rule("Bob's") });
  await database.insertRule({ id: 'lamp', rule: rule('Second') });
  expect((await rows('lamp')).map(({ RuleID }) => Number(RuleID))).toEqual([2, 3]);
  expect(await names()).toEqual(["Bob's", 'Second']);

  await expect(
    database.updateRule({ id: 'lamp', rule: { ...rule('Broken'), type: {} as never } }),
  ).rejects.toBeDefined();
  expect(await names()).toEqual(["Bob's", 'Second']);
  await database.updateRule({ id: 'lamp', rule: rule('Third') });
  expect(await names()).toEqual(['Third']);
  expect(await rows('fan')).toHaveLength(1);

  await database.deleteRule({ id: 1 });
  expect(await database.getRules({ id: 'fan' })).toEqual({ length: 0, noResults: true });
});

test('its version is written down once, and counts for those that come later', async () => {
  await new Database().transaction('UPDATE DBVERSION SET version = ?', ['2.0']);
  const database = new Database();
  expect((await database.transaction('SELECT name FROM DBVERSION')).attributes).toEqual([
    { name: 'daluTestDB' },
  ]);
  expect(database.dbVersion).toBe('2.0');
  expect(await database.transaction("SELECT name FROM sqlite_master WHERE type = 'table'")).toHaveLength(6);
});

test.each([
  [{ network: 'No_Network' }, 'No_Network'],
  [{ network: 'Remote_WiFi', remoteEnabled: false }, false],
] as const)('with %j nothing runs, until the phone is back', async (surroundings, reason) => {
  await home.patch(surroundings);
  const database = new Database();
  const errorCallback = vi.fn();
  await expect(database.getRules({ id: 'fan', errorCallback })).rejects.toBe(reason);
  expect(errorCallback).toHaveBeenCalledWith('Database Error');
  await home.patch({ network: 'Home' });
  resume();
  expect(await database.getRules({ id: 'fan', callback() {} })).toEqual([{}]);
});
