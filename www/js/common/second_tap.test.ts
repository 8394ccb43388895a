import { beforeEach, expect, test } from 'vitest';
import './second_tap.ts';

let start = 0;
beforeEach(() => {
  start += 10_000;
});

function tap(element: Element, time: number, x = 50, pointerType = 'touch'): void {
  const tap = { bubbles: true, cancelable: true, pointerType, clientX: x, clientY: 50 };
  for (const type of ['pointerdown', 'click'])
    element.dispatchEvent(
      Object.defineProperty(new PointerEvent(type, tap), 'timeStamp', { value: start + time }),
    );
}

function showButton(label = 'Next'): { button: HTMLElement; heard: string[] } {
  const button = document.createElement('button');
  button.style = 'position: fixed; inset: 0 auto auto 0; width: 100px; height: 100px';
  button.innerHTML = `<i>${label}</i>`;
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
  tap(showButton('First').button, 0);
  const { button, heard } = showButton();
  tap(button, pause, x, pointerType);
  expect(heard).toEqual(expected);
});

test('what was passed over counts as no tap', () => {
  tap(showButton('First').button, 0);
  const { button, heard } = showButton();
  for (const pause of [200, 400, 700]) tap(button, pause);
  expect(heard).toEqual(all);
});

test.each([false, true])('what stays takes every tap, and so does its neighbour (drawn anew: %s)', isNew => {
  const first = showButton();
  tap(first.button, 0);
  const { button, heard } = isNew ? showButton() : first;
  const neighbour = document.body.appendChild(document.createElement('button'));
  neighbour.addEventListener('click', () => heard.push('neighbour'));
  tap(button.firstElementChild!, 100);
  tap(neighbour, 200, 80);
  expect(heard.slice(-3)).toEqual([...all, 'neighbour']);
});

test('a popup that has closed isn’t drawn anew by a page with the same button', () => {
  const popup = document.createElement('dialog');
  const { button } = showButton();
  button.replaceWith(popup);
  popup.append(button);
  tap(button, 0);
  const { button: below, heard } = showButton();
  tap(below, 300);
  expect(heard).toEqual([]);
});
