/*
 * Checks that a unit left in the session is stored for widgets and used up by one look.
 */
import { expect, test } from 'vitest';
import { local, session } from '../../common/storage.ts';
import { startApp } from '../test/app.ts';

test('the unit chosen in the page app reaches the widgets, once', async () => {
  const { globalsettings } = (await startApp()).sandbox;
  await expect(globalsettings.get('tempUnit')).rejects.toBeUndefined();
  for (const [chosen, value] of [
    ['C', '0'],
    ['F', '1'],
  ] as const) {
    session.globalsettings.set({ temperature: { value: chosen } });
    globalsettings.checkForChanges();
    expect(await globalsettings.get('tempUnit')).toMatchObject({ key: 'tempUnit', value });
  }
  // The last choice was F, so a second look that still found it would put '1' back.
  local.tempUnit.set('0');
  globalsettings.checkForChanges();
  expect(local.tempUnit.get()).toBe('0');
  local.tempUnit.remove();
});
