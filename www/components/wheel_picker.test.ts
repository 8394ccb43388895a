/*
 * Puts real pickers on the page, turns them by key, pointer, mouse wheel and click, and compares
 * three things: the rows that are seen, the value, and the changes that were told. The value
 * follows a turn at once, but a change is told only when the wheels have come to rest, so the
 * tests poll for it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { pointer } from '../js/app/test/pointer.ts';
import {
  closePickers,
  digits,
  list,
  numbers,
  pickOnWheels,
  type Scale,
  timeOfDay,
  timeSpan,
  WheelPicker,
} from './wheel_picker.ts';
import '../css/dalu.css';

const drums = () => [...document.querySelectorAll<HTMLElement>('.wheel-drum')];
/**
 * Minutes 0, 15, 30 and 45, with 0:15 as the lowest value, though the wheels can be turned to
 * 0:00.
 */
const quarters = timeSpan({ min: 900, step: 900 });

/** The rows that lie on the band, as a person sees them. */
const seen = () =>
  drums()
    .map(drum => {
      const { x, y, width, height } = drum.getBoundingClientRect();
      // Asks what is painted in the middle of the drum, so a row that is marked but not scrolled
      // to would fail.
      return document.elementFromPoint(x + width / 2, y + height / 2)?.textContent;
    })
    .join(' ');

function place(scale: Scale, value: number) {
  const picker = document.body.appendChild(new WheelPicker(scale, value));
  const told: number[] = [];
  picker.addEventListener('change', () => told.push(picker.value));
  return { picker, told };
}

/**
 * Wheels count from the left: in a time of day 0 is the hour and 1 the minute.
 */
async function press(wheel: number, keys: string): Promise<void> {
  drums()[wheel]!.focus();
  await userEvent.keyboard(keys);
}

afterEach(() => {
  closePickers();
  document.body.replaceChildren();
  document.documentElement.lang = 'en';
});

// Each row has the text, the scale, the value and the value one row further on the first wheel.
// 28_801 is one second past 8:00; the second is kept until the turn, then dropped, which gives
// 32_400. 21_550 is too large for the first digit, so 21 gets a row after 9, and the next row is
// 0.
test.each<[string, Scale, number, number]>([
  ['12 05 am', timeOfDay(), 300, 3900],
  ['12 05 pm', timeOfDay(), 43_500, 47_100],
  ['23 59', timeOfDay({ hours: 24 }), 86_340, 3540],
  ['8 00 am', timeOfDay(), 28_801, 32_400],
  ['0 50', quarters, 3000, 6600],
  ['0 2 5 0', digits({ whole: 1, decimals: 3 }), 250, 1250],
  ['21 5 5 0', digits({ whole: 1, decimals: 3 }), 21_550, 550],
  ['1', numbers({ min: 2, max: 99 }), 1, 2],
  ['15 min', list([0, 900, 1800], { text: seconds => `${seconds / 60} min` }), 900, 1800],
])('wheels show "%s", and keep the value until the first is turned', async (text, scale, value, next) => {
  const { picker, told } = place(scale, value);
  expect([seen(), picker.value]).toEqual([text, value]);
  await press(0, '{ArrowDown}');
  await expect.poll(() => told).toEqual([next]);
});

// Home turns the minutes to 0. That makes 0, which is raised to 900, or 61_200, which is excepted
// and goes on by a minute to 61_260.
test.each<[string, Scale, number, number]>([
  ['0 15', quarters, 1800, 900],
  ['5 01 pm', timeOfDay({ except: 61_200 }), 63_000, 61_260],
])('what may not be chosen turns on to "%s"', async (text, scale, value, allowed) => {
  const { picker, told } = place(scale, value);
  await press(1, '{Home}');
  expect(picker.value).toBe(allowed);
  await expect.poll(seen).toBe(text);
  await expect.poll(() => told).toEqual([allowed]);
});

test.each(['touch', 'mouse'] as const)('a drag by %s is told once, after the release', async kind => {
  const { told } = place(numbers({ min: 1, max: 3 }), 1);
  const finger = pointer(kind, drums()[0]!);
  await finger.down();
  for (const y of [-20, -60, -140]) await finger.move(0, y);
  // Longer than a wheel needs to come to rest, so only the held button keeps the change from being
  // told.
  await new Promise(resolve => setTimeout(resolve, 250));
  expect(told).toEqual([]);
  await finger.up(0, -140);
  await expect.poll(() => [seen(), told]).toEqual(['3', [3]]);
});

test('a notch of the mouse wheel turns one row, and a tap picks the row beside', async () => {
  const { picker } = place(numbers({ min: 1, max: 9 }), 5);
  // Three times the way that one row needs, yet it turns just one.
  drums()[0]!.dispatchEvent(new WheelEvent('wheel', { deltaY: -120 }));
  await expect.poll(seen).toBe('4');
  await page.getByText('3').click();
  expect(picker.value).toBe(3);
});

// A hidden list can't scroll, so the wheels must line up again when they are shown.
test('a value that was set while the picker was hidden shows, and is told to nobody', async () => {
  const { picker, told } = place(timeOfDay(), 0);
  picker.hidden = true;
  await new Promise(requestAnimationFrame);
  picker.value = 63_000;
  await new Promise(requestAnimationFrame);
  picker.hidden = false;
  await expect.poll(seen).toBe('5 30 pm');
  expect([picker.value, told]).toEqual([63_000, []]);
});

// Without a value the wheels begin at 0:15, so one row down gives 1800. The last column counts the
// calls of onCancel.
test.each([
  ['Set, while the wheel still turns', () => page.getByText('Régler').click(), 1800, 0],
  ['Enter', () => userEvent.keyboard('{Enter}'), 1800, 0],
  ['Cancel', () => page.getByText('Annuler').click(), undefined, 1],
  ['its screen going away', closePickers, undefined, 0],
])('a sheet is closed by %s', async (_how, close, answer, cancels) => {
  // Just the first two letters choose the words, hence the French buttons above.
  document.documentElement.lang = 'fr-FR';
  const onCancel = vi.fn();
  const picking = pickOnWheels({ title: '<b>Time</b>', scale: quarters, onCancel });
  expect(document.querySelector('h2')!.textContent).toBe('<b>Time</b>');
  await press(1, '{ArrowDown}');
  await close();
  expect([await picking, onCancel.mock.calls.length, drums()]).toEqual([answer, cancels, []]);
});
