import { beforeEach, expect, test, vi } from 'vitest';
import '../../css/dalu.css';
import type { EditSection } from '../../js/app/extensions/views/tileanddrawer.ts';
import { hearRecord, smartDeviceCallbacks } from '../../js/app/libs/openCalls.ts';
import { Model, View } from '../../js/app/plugins/view.overrides.ts';
import { showTiles, udnOf } from '../../js/app/test/tiles.ts';
import { session } from '../../js/common/storage.ts';

let sent: unknown[];
let spinners: number;

beforeEach(() => {
  sent = [];
  spinners = 0;
  sessionStorage.clear();
  window.nativeBridge = {
    exec(success, _error, _service, action, args) {
      if (String(action).startsWith('setDevice')) sent.push(args[1]);
      else if (typeof action === 'number') spinners += 1;
      success({});
    },
  };
});

const find = (selector: string) => document.querySelector<HTMLInputElement>(`.dalu_edit_device ${selector}`)!;
const alertText = () => document.querySelector('.smartPopup .message')?.textContent;

async function open({ name = 'Lamp', widget = 'dalu_socket', section = {} as Partial<EditSection> } = {}) {
  const page = await showTiles([{ name }]);
  const sandbox = Object.assign(page.started[0]!, { name: widget });
  document.body.insertAdjacentHTML('beforeend', '<div data-imra-widget="dalu_edit_device@app"></div>');
  const [editor] = await page.sandbox.start(document.body);
  class Section extends View {
    override initialize(): void {
      Object.assign(this, { model: sandbox.model }, section);
    }
  }
  const opened = new Promise<void>(resolve => sandbox.on('finishOpen', resolve));
  editor!.emit('edit:start', { sandbox, edit: { View: Section } });
  await opened;
  const answer = (answer: object) => smartDeviceCallbacks.onDeviceChanged(udnOf(name), { ...answer });
  return { sandbox, answer };
}

function saveAs(name: string): void {
  find('input').value = name;
  find('input').dispatchEvent(new Event('input'));
  find('.done-btn').click();
}

test.each<[string, string, RegExp | undefined]>([
  ['a'.repeat(30), 'dalu_socket', undefined],
  ['a'.repeat(31), 'dalu_socket', /less than 30/],
  ['   ', 'dalu_socket', /is required/],
  ['Küche', 'dalu_socket', /only letters/],
  ['Café', 'dalu_socket', undefined],
  ['Brew®', 'dalu_socket', /only letters/],
  ['Brew® 2ᴹᴰ', 'dalu_coffeemaker', undefined],
  ['Brew®®', 'dalu_coffeemaker', /only letters/],
])('"Café" is saved as "%s" on a %s', async (name, widget, problem) => {
  const { answer } = await open({ name: 'Café', widget });
  saveAs(name);
  answer({ success: 'true' });
  expect(alertText()).toEqual(problem && expect.stringMatching(problem));
  expect(sent).toEqual(problem ? [] : [{ friendlyName: name }]);
});

test("a section's values go with the name, and a new record answers them", async () => {
  const model = Object.assign(new Model({ level: '10', binaryState: '1' }), { editArray: ['level'] });
  const { sandbox, answer } = await open({ section: { model } });
  saveAs('Light');
  expect(sent).toEqual([{ level: '10' }, { friendlyName: 'Light' }]);
  sandbox.emit('deviceUpdated', { attributes: { level: '10' } });
  hearRecord(udnOf('Lamp'));
  answer({ success: 'true' });
  await vi.waitFor(() => expect(find('input')).toBeNull(), 5_000);
  expect(sandbox.model.attributes).toMatchObject({ friendlyName: 'Light', level: '10', binaryState: '0' });
});

test('a section can stop the save, or fail it', async () => {
  await open({ section: { formValidation: { validate: () => 'wrong' } } });
  saveAs('Light');
  expect([sent, spinners]).toEqual([[], 0]);

  const { answer } = await open({ section: { childViews: { cost: { save: () => Promise.reject() } } } });
  saveAs('Light');
  answer({ success: 'true' });
  await vi.waitFor(() => expect(alertText()).toMatch(/Could not edit/));
});

test("a refused name leaves the device's model, also when the section works on that", async () => {
  const { sandbox, answer } = await open();
  saveAs('Light');
  answer({ success: 'false' });
  await vi.waitFor(() => expect(alertText()).toMatch(/Could not edit/));
  expect([sandbox.model.get('friendlyName'), sandbox.properties!['friendlyName']]).toEqual(['Lamp', 'Lamp']);
});

test('a bulb shows its shape and, at home, its identifier; a camera keeps its name', async () => {
  await open({ widget: 'dalu_lighting' });
  expect([find('.icon').matches('.bulb_mrvl_'), find('.ID_label').checkVisibility()]).toEqual([true, true]);
  session.REMOTE_MODE.set('true');
  await open({ widget: 'dalu_tavrelsensor' });
  expect([find('input').disabled, find('.ID_label').checkVisibility()]).toEqual([true, false]);
});
