/*
 * Runs the form checks in a started app, because starting it is what gives models `validate` and
 * the sandbox its `FormValidation`. One model with three ordered rules serves all the tests, and
 * what was found wrong is read from the popups in the document or from a hook. The tests of the
 * pause fake the clock after the app has started, and real timers return after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Model, View } from '../../plugins/view.overrides.ts';
import { startApp } from '../../test/app.ts';

class Named extends Model {
  validation = () => ({
    friendlyName: [
      { required: true, msg: 'A name is required.' },
      { maxLength: 5, msg: 'Too long.' },
      { fn: (name: unknown) => /^\w+$/.test(String(name)), msg: 'Letters only.' },
    ],
  });
}

const messages = () =>
  [...document.querySelectorAll('.smartPopup .message')].map(({ textContent }) => textContent);
afterEach(() => vi.useRealTimers());

async function bind(friendlyName: string, type?: number) {
  const { sandbox } = await startApp();
  document.body.innerHTML = '';
  const view = new View({ sandbox, model: new Named({ friendlyName }) });
  view.$el.html(`<input name="friendlyName">`);
  const form = new sandbox.FormValidation();
  form.bind(view, {}, type);
  // Binding again must add no second listener: `bind` skips elements that are already marked
  // `isValidating`.
  form.bind(view, {}, type);
  return { form, type: (text: string) => view.$('input').val(text).trigger('keyup') };
}

// `Lamps!` breaks two rules, with six characters and a `!`, yet the earlier rule gives the one
// message.
test.each([
  [' ', 'A name is required.'],
  ['Lamps!', 'Too long.'],
  ['Lam!', 'Letters only.'],
  ['Lamp', undefined],
])('"%s" %s', async (name, message) => {
  const { form } = await bind(name, 2);
  expect(form.validate()).toEqual(message && { friendlyName: message });
  expect(messages()).toEqual(message ? [message] : []);
});

test('what is typed is checked when the person pauses', async () => {
  const { type } = await bind('Lamp');
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  type('Lam!');
  vi.advanceTimersByTime(400);
  // Starts the pause anew: the check now falls at 400 + 500 = 900 ms, so 499 ms after this there
  // is still no popup.
  type('Lamps!');
  vi.advanceTimersByTime(499);
  expect(messages()).toEqual([]);
  vi.advanceTimersByTime(1);
  expect(messages()).toEqual(['Too long.']);
});

test('of type 2 it is a pressed button that is checked, once, and a form may say it in its own way', async () => {
  const { sandbox } = await startApp();
  const view = new View({ sandbox, model: new Named() });
  view.$el.html(
    '<button class="validation-btn" name="friendlyName" value="Lam!"></button><button class="validation-btn"></button>',
  );
  const said: string[] = [];
  const form = new sandbox.FormValidation();
  for (const _ of [1, 2])
    form.bind(view, { preValidationInvalid: (_view, _name, message) => said.push(message) }, 2);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // Four clicks, but each button's second one replaces its pending check, and the button without a
  // name has no rule to break.
  view.$('button').trigger('click').trigger('click');
  vi.advanceTimersByTime(500);
  expect(said).toEqual(['Letters only.']);
});
