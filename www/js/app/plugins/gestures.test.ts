/*
 * Plays presses on the recorder's pad and reads the notes that the widget keeps. Tap, hold and
 * drag follow each other on one pad, so each step starts from the clock and tap times left by the
 * last, while `splice(0)` empties the notes.
 */
import { expect, test, vi } from 'vitest';
import { show, startApp } from '../test/app.ts';
import { pointer } from '../test/pointer.ts';
import type Recorder from '../test/widgets/recorder/main.ts';

/**
 * Kept before the timers are faked, so that `rest` waits in real time while the fake clock stands
 * still.
 */
const realTimeout = setTimeout;
/** A finger that leaves on the move is a fling, and the browser takes the next touch as its end. */
const rest = () => new Promise(resolve => realTimeout(resolve, 200));

async function openPad() {
  const app = await startApp();
  const page = show('<div data-imra-widget="recorder" style="padding: 100px"></div>');
  const [sandbox] = await app.sandbox.start(page);
  const { notes } = sandbox!._widget as Recorder;
  const pad = page.querySelector('.pad')!;
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance'] });
  return { notes, pad };
}

test.each(['touch', 'mouse'] as const)('tap, hold and drag by %s', async kind => {
  const { notes, pad } = await openPad();
  const finger = pointer(kind, pad);

  await finger.down();
  await finger.up();
  expect(notes.splice(0)).toEqual(['tap']);

  vi.advanceTimersByTime(499);
  await finger.down();
  await finger.up();
  expect(notes.splice(0), 'too soon after the first').toEqual([]);

  vi.advanceTimersByTime(500);
  await finger.down();
  vi.advanceTimersByTime(500);
  await finger.up();
  expect(notes.splice(0), 'the end of a hold is no tap').toEqual(['hold']);

  await finger.down();
  // 5 pixels are within the slop of 10 and start nothing. 60 start the drag and clear the hold
  // timer, so the next 500 ms bring no hold.
  await finger.move(5, 0);
  await finger.move(60, 0);
  vi.advanceTimersByTime(500);
  await rest();
  await finger.up(60);
  expect(notes.splice(0), 'a drag is no hold').toEqual([expect.stringMatching(/^dragged (59|60)/)]);

  await finger.down();
  await finger.up();
  expect(notes.splice(0)).toEqual(['tap']);
  vi.useRealTimers();
});
