import { beforeEach, expect, test } from 'vitest';
import './second_tap.ts';
import { session } from './storage.ts';

let start = 0;
beforeEach(() => {
  start += 10_000;
});

function touch(element: Element, type: string, time: number, x = 50, pointerType = 'touch'): void {
  const tap = { bubbles: true, cancelable: true, pointerType, clientX: x, clientY: 50 };
  element.dispatchEvent(
    Object.defineProperty(new PointerEvent(type, tap), 'timeStamp', { value: start + time }),
  );
}

function tap(element: Element, time: number, x?: number, pointerType?: string): void {
  for (const type of ['pointerdown', 'click']) touch(element, type, time, x, pointerType);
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

// The first of all, as the page has heard no finger yet.
test('of a finger that came down before the page could hear it, the click is passed over', () => {
  session.lastTap.set({ time: performance.timeOrigin - 100, x: 50, y: 50 });
  const { button, heard } = showButton();
  touch(button, 'click', 0);
  expect(heard).toEqual([]);
});

test.each([
  ['soon and near', 349, 89, 'touch', []],
  ['later', 350, 50, 'touch', all],
  ['elsewhere', 300, 90, 'touch', all],
  ['by a key', 300, 50, '', all],
])('a second tap %s, on what has come instead', (_name, pause, x, pointerType, expected) => {
  tap(showButton('First').button, 0);
  const { button, heard } = showButton();
  tap(button, pause, x, pointerType);
  expect(heard).toEqual(expected);
});

test('a finger that came down soon does nothing, however long it stays', () => {
  tap(showButton('First').button, 0);
  const { button, heard } = showButton();
  touch(button, 'pointerdown', 300);
  touch(button, 'click', 900);
  expect(heard).toEqual([]);
});

test('what was passed over counts as no tap', () => {
  tap(showButton('First').button, 0);
  const { button, heard } = showButton();
  for (const pause of [100, 200, 350]) tap(button, pause);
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
