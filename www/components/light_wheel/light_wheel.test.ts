/*
 * Checks the arithmetic of the wheels on its own, then both pickers as a finger meets them.
 * `place` puts a picker on the page, waits for its first drawing and returns helpers that read the
 * handle's place, send pointer events and list the events told. Most taps are made by hand-built
 * events; the drag uses the shared `pointer` helper.
 */
import { afterEach, expect, test } from 'vitest';
import { pointer } from '../../js/app/test/pointer.ts';
import { colorPickerInitialization } from '../../js/uncalled/pickers.ts';
import '../color_picker.ts';
import '../temperature_picker.ts';
import { angleToTemperature, rgb2hex, unpackTemperature } from './colours.ts';

async function place<Name extends 'color-picker' | 'temperature-picker'>(
  name: Name,
  start: Record<string, string> = {},
) {
  const wheel = document.body.appendChild(document.createElement(name));
  for (const [attribute, value] of Object.entries(start)) wheel.setAttribute(attribute, value);
  // The disc and its listeners exist only after the first drawing; an event sent earlier would
  // reach nothing.
  await wheel.updateComplete;
  const told: string[] = [];
  for (const type of ['drag-start', 'drag-end', 'prefix-selected'])
    wheel.addEventListener(type, () => told.push(type));
  const find = (selector: string) => wheel.shadowRoot!.querySelector<HTMLElement>(selector)!;
  const handle = () => `${find('drag-picker').style.left} ${find('drag-picker').style.top}`;
  /** Measured from the middle. */
  const send = (type: string, x = 0, y = 0) => {
    // The disc is 250 wide and high, so its middle lies 125 from the corner. These events all have
    // pointer id 0 and button 0 by default, so a release matches the press before it.
    const { left, top } = find('.disc').getBoundingClientRect();
    find('.disc').dispatchEvent(
      new PointerEvent(type, { isPrimary: true, clientX: left + 125 + x, clientY: top + 125 + y }),
    );
  };
  return { wheel, told, find, handle, send };
}

afterEach(() => document.body.replaceChildren());

test.each([
  [2700, [255, 181, 0]],
  [2900, [255, 181, 2]],
  [3500, [255, 244, 131]],
  [3650, [255, 255, 171]],
  [3800, [255, 255, 229]],
  [3900, [255, 255, 240]],
  [4000, [255, 255, 255]],
  [4100, [253, 255, 255]],
  [4600, [231, 253, 255]],
  [5000, [199, 235, 255]],
  [5050, [196, 230, 255]],
  [6200, [120, 142, 255]],
  [6500, [117, 142, 255]],
])('%i K is drawn as %j', (kelvin, channels) => expect(unpackTemperature(kelvin)).toBe(rgb2hex(channels)));

// At 0.25 the sum is 4000 + 2 × 0.25 × 2500 = 5250, and 0.75 mirrors to the same. At -0.001 it is
// 3997.4, which is rounded down to a multiple of 50: 3950. From just above 0.494 on, the coolest
// end is taken.
test('the ring runs from warm to cool, above and below', () => {
  const angles = [-0.5, -0.25, -0.001, 0, 0.25, 0.495, 0.5, 0.75, 1, -0.75];
  expect(angles.map(angleToTemperature)).toEqual([
    2700, 3350, 3950, 4000, 5250, 6500, 6500, 5250, 4000, 3350,
  ]);
});

// Hue 0 lies at the left, 90 at the top and 180 at the right. For the tap far above the disc, hue
// 90 gives red 127.5, rounded to 128 or "80", full green and no blue, while the handle stops at
// the edge.
test.each([
  [-125, 0, '#ff0000', '0px 125px'],
  [75, 0, '#00ffff', '200px 125px'],
  [0, 0, '#ffffff', '125px 125px'],
  [0, -300, '#80ff00', '125px 0px'],
])('a tap at %i, %i of the disc picks %s', async (x, y, colour, at) => {
  const { wheel, told, handle, send } = await place('color-picker', { color: '#4042f7' });
  send('pointerdown', x, y);
  send('pointerup', x, y);
  // Without a move there is no "drag-start", but each lift of a pressed finger tells "drag-end".
  expect([wheel.selectedColor, handle(), told]).toEqual([colour, at, ['drag-end']]);
});

test('a drag chooses a colour only when the finger is lifted, also beside the disc', async () => {
  const { wheel, told, find } = await place('color-picker', { color: '#4042f7' });
  const finger = pointer('touch', find('.disc'));
  await finger.down();
  // The first move passes the slop of 4 pixels and starts the drag; the second leaves the disc,
  // whose radius is 125, and must still be followed without a second start.
  for (const x of [-50, -160]) await finger.move(x, 0);
  await expect.poll(() => told).toEqual(['drag-start']);
  expect(wheel.selectedColor).toBe('#4042f7');
  await finger.up();
  await expect.poll(() => told).toEqual(['drag-start', 'drag-end']);
  // Leaves room for a finger slightly off the horizontal: green and blue may each be up to 15.
  expect(wheel.selectedColor).toMatch(/^#ff0.0.$/);
});

test.each(['color-picker', 'temperature-picker'] as const)(
  '%s takes neither a release that began elsewhere nor a broken touch',
  async name => {
    const { wheel, told, handle, send } = await place(name);
    const before = [handle(), wheel.selectedColor];
    send('pointerup', 100);
    send('pointerdown', 100);
    send('pointercancel');
    // Spreading `told` into the list makes the comparison fail if any event was told.
    expect([handle(), wheel.selectedColor, ...told]).toEqual(before);
  },
);

test('the ring starts at its temperature, puts the handle under the finger, and takes presets', async () => {
  const { wheel, told, find, handle, send } = await place('temperature-picker', { temperature: '2700' });
  // 2700 is the warm end, an angle of -0.5, thus the far left. The handle's places lie on a circle
  // of radius 100 around 90, 90.
  expect([find('output').textContent, handle()]).toEqual(['2700K', '-10px 90px']);
  send('pointerdown', 0, -100);
  expect([wheel.selectedTemperature, handle()]).toEqual([4000, '90px -10px']);
  // 3500 gives (3500 - 4000) / 2 / 1300, about -0.19 half turns or -35 degrees, hence 33 and 8.
  // The finger was never lifted, so no "drag-end" is told.
  find('[temperature="3500"]').click();
  expect([wheel.selectedTemperature, wheel.selectedColor, handle(), told]).toEqual([
    3500,
    '#fff483',
    '33px 8px',
    ['prefix-selected'],
  ]);
});

test('a bulb that has told no white shows no number', async () => {
  const { find } = await place('temperature-picker', { temperature: 'Infinity' });
  expect(find('output').textContent).toBe('–');
});

test('a page gets a colour wheel whose presets work', async () => {
  document.body.innerHTML = '<div class="colorPicker"></div>';
  colorPickerInitialization('#ff0000');
  const wheel = document.querySelector('color-picker')!;
  await wheel.updateComplete;
  expect(wheel.selectedColor).toBe('#ff0000');
  wheel.shadowRoot!.querySelectorAll('button')[5]!.click();
  // "#ffb400" has hue 42 and full saturation, which a preset places 75 from the middle: 125 - 75 ×
  // cos 42° is about 70.
  expect([
    wheel.selectedColor,
    wheel.shadowRoot!.querySelector<HTMLElement>('drag-picker')!.style.left,
  ]).toEqual(['#ffb400', '70px']);
});
