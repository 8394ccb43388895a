import { expect, test } from 'vitest';
import './second_tap.ts';

function tap(element: Element, time: number, x = 50, pointerType = 'touch'): void {
  const tap = { bubbles: true, cancelable: true, pointerType, clientX: x, clientY: 50 };
  for (const type of ['pointerdown', 'click'])
    element.dispatchEvent(Object.defineProperty(new PointerEvent(type, tap), 'timeStamp', { value: time }));
}

function showButton(): { button: HTMLElement; heard: string[] } {
  const button = document.createElement('button');
  button.style = 'position: fixed; inset: 0 auto auto 0; width: 100px; height: 100px';
  button.innerHTML = '<i>+</i>';
  const heard: string[] = [];
  for (const type of ['pointerdown', 'click']) button.addEventListener(type, () => heard.push(type));
  document.body.replaceChildren(button);
  return { button, heard };
}

const all = ['pointerdown', 'click'];

test.each([
  ['soon and near', 699, 89, 'touch', []],
  ['later', 700, 50, 'touch', all],
  ['elsewhere', 300, 90, 'touch', all],
  ['by a key', 300, 50, '', all],
])('a second tap %s, on what has come instead', (_name, pause, x, pointerType, expected) => {
  tap(showButton().button, 10_000);
  const { button, heard } = showButton();
  tap(button, 10_000 + pause, x, pointerType);
  expect(heard).toEqual(expected);
});

test('what was passed over counts as no tap', () => {
  tap(showButton().button, 20_000);
  const { button, heard } = showButton();
  for (const pause of [200, 400, 700]) tap(button, 20_000 + pause);
  expect(heard).toEqual(all);
});

test('what stays takes every tap, and so does its neighbour', () => {
  const { button, heard } = showButton();
  const neighbour = document.body.appendChild(document.createElement('button'));
  neighbour.addEventListener('click', () => heard.push('neighbour'));
  tap(button, 30_000);
  tap(button.firstElementChild!, 30_100);
  tap(neighbour, 30_200, 80);
  expect(heard).toEqual([...all, ...all, 'neighbour']);
});
