/*
 * Mounts one tile, mixes the editing methods into it, and checks which buttons can be seen during
 * and after edit mode.
 */
import { expect, test, vi } from 'vitest';
import '../../../css/dalu.css';
import type { TileAndDrawerView } from '../extensions/views/tileanddrawer.ts';
import { showTiles } from '../test/tiles.ts';
import { deviceEditing } from './deviceEditing.ts';

test.each([
  ['android', ['EDIT', 'ORDER']],
  ['ios', ['EDIT']],
])('on %s the buttons take the place of the power button, and give it back', async (platform, labels) => {
  // The root's class must be set before editing starts, because the edit view looks at it once,
  // while rendering.
  document.documentElement.className = platform;
  const { list, started } = await showTiles([{ name: 'Lamp' }]);
  const tile = Object.assign((started[0]!.view as TileAndDrawerView).tileView!, deviceEditing);
  // A visible button without text is counted as the power button.
  const buttons = () =>
    [...list.querySelectorAll('button')]
      .filter(button => button.checkVisibility({ visibilityProperty: true }))
      .map(button => button.textContent || 'power');
  const edit = vi.fn();
  tile.sandbox.on('edit', edit);

  // Cancelling before any start must do no harm, and the second start must not add a second pair
  // of buttons.
  tile.cancelEditing();
  tile.startEditing();
  tile.startEditing();
  expect(buttons()).toEqual(labels);
  list.querySelector<HTMLElement>('.edit')!.click();
  expect(edit.mock.calls[0]![0]).toBe(tile);
  tile.cancelEditing();
  expect(buttons()).toEqual(['power']);
});
