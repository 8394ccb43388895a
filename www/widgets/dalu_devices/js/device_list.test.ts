import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { extensions } from '../../../js/app/features/loadExtensions/dalu.ts';
import { Imra } from '../../../js/app/imra/imra.ts';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { chooseWidget } from '../../../js/app/libs/deviceWidgets.ts';
import { open } from '../../../js/app/libs/openCalls.ts';
import { type GroupID, hearDevices } from '../../../js/app/libs/shellReports.ts';
import { show } from '../../../js/app/test/app.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';
import { local, session } from '../../../js/common/storage.ts';
import { DeviceList } from './device_list.ts';

/** Every device has the same widget here: it writes down what it hears. */
vi.mock('../../../js/app/features/app/widgets.ts', async () => {
  // Imported inside the factory because vitest hoists vi.mock above the file's imports.
  const { PlainView } = await import('../../../js/app/extensions/viewtype.ts');
  class Widget extends PlainView {
    override initialize(): void {
      // The array and the view are put on the widget's own sandbox, where a test can find them by
      // the item's key.
      const heard: string[] = [];
      Object.assign(this.sandbox, { heard, view: this });
      for (const event of ['add', 'remove', 'deviceUpdated'] as const)
        this.sandbox.on(event, ({ information }: Partial<DeviceRecord>) =>
          heard.push(`${event} ${information!.udn}`),
        );
    }

    /**
     * Logged like an event, so the tests can check its place among the others.
     */
    ungroupSandboxes(udns: string[]): void {
      (this.sandbox as Sandbox & { heard: string[] }).heard.push(`ungroup ${udns}`);
    }
  }
  const folder = { main: async () => ({ default: Widget }), locales: {} };
  // Every widget name is known except dalu_vantor, which stands for a device that has no widget.
  return { appWidgets: { has: (name: string) => name !== 'dalu_vantor', get: () => folder } };
});
const { appWidgets } = await import('../../../js/app/features/app/widgets.ts');

let sandbox: Sandbox;
let list: DeviceList;
const options = {
  ready: Promise.resolve(),
  changed: () => {},
  isUpdating: () => false,
  isEditing: () => false,
};

/**
 * An empty groupID means that the device stands alone. Tests spread the result and replace whole
 * sections to make partial records.
 */
const record = (udn: string, groupID: GroupID = '', productType = 'Lighting'): DeviceRecord => ({
  information: { udn, productType },
  properties: { groupID, isDiscovered: 'true' },
  attributes: {},
  deviceCapabilities: {},
});

beforeEach(async () => {
  // The order lives in local storage and would otherwise carry over from one test to the next.
  local.deviceOrder.remove();
  const app = new Imra({ widgets: { sources: { default: appWidgets } } });
  for (const extension of extensions) app.use(extension);
  await app.start();
  sandbox = app.createSandbox();
  const page = show('<ul id="dalu_devices"></ul>');
  list = new DeviceList(sandbox, $(page), options);
});

/**
 * The promise lets a test wait for the widgets before it looks at their sandboxes.
 */
function start(records: DeviceRecord[]): Promise<unknown> {
  list.start(records);
  return list.entries.started();
}

/** The keys of the items, in the order in which a person sees them. */
const items = () =>
  $('#dalu_devices li')
    .map((_, { dataset }) => dataset['udn'])
    .get()
    .join();
/**
 * Gives undefined while there is no such item or its widget hasn't been initialised yet.
 */
const heardBy = (key: string) => (sandbox.sandboxes[key] as Sandbox & { heard?: string[] })?.heard;

test('a bad record hides only itself', async () => {
  // Nothing at all, no information, an empty type, a type without a widget, and a type that would
  // make a path. The mocked has() turns down only dalu_vantor, so '../x' has to be stopped
  // elsewhere.
  const bad = [
    null,
    {},
    record('nameless', '', ''),
    record('later', '', 'Vantor'),
    record('odd', '', '../x'),
  ];
  await start([record('a'), ...(bad as DeviceRecord[]), record('b')]);
  expect(items()).toBe('a,b');
});

test('a device is listed whatever its id says', async () => {
  // On a plain object this key reaches the prototype, and 'constructor' looks as if it were
  // already present.
  const odd = '__proto__';
  const udns = ['a', odd, 'constructor', 'b'];
  await start(udns.map(udn => record(udn)));
  list.update({ information: { udn: odd }, attributes: { onOff: '1' } });
  expect(items()).toBe(udns.join());
  expect(sandbox.widgets[odd]!.attributes).toEqual({ onOff: '1' });
  // A merge into the prototype would show up on every object, even on this empty one.
  expect({}).not.toHaveProperty('onOff');
});

test('list, sandbox and widget hold the same record, and an entry goes as a whole', async () => {
  const device = record('a');
  await start([device]);
  const widget = sandbox.sandboxes['a'] as Sandbox;
  // toBe checks identity: a copy would pass a comparison by value, but later updates would no
  // longer reach all the holders.
  expect(sandbox.widgets['a']).toBe(device);
  expect(widget.information).toBe(device.information);
  list.remove({ udn: 'a' });
  expect([items(), sandbox.widgets, sandbox.sandboxes, widget.stopped]).toEqual(['', {}, {}, true]);
});

test('a device goes from group to group as the shell reports it, and groups go with their last member', async () => {
  await start([record('a'), record('b', 'G'), record('c')]);
  // The group stands where its first member was listed.
  expect(items()).toBe('a,G,c');
  await vi.waitFor(() => expect(heardBy('G')).toEqual(['add b']));

  list.update(record('a', 'G'));
  await vi.waitFor(() => expect([items(), heardBy('G')]).toEqual(['G,c', ['add b', 'add a']]));
  // G still has a, so it stays, and the new group H goes to the end.
  list.update(record('b', 'H'));
  await vi.waitFor(() => expect([items(), heardBy('H')]).toEqual(['G,c,H', ['add b']]));
  expect(heardBy('G')).toContain('remove b');
  // Held on to here because the group's sandbox can't be looked up once its last member has left.
  const heard = heardBy('G');
  list.update(record('a'));
  expect(heard?.at(-1)).toBe('ungroup a');
  // The device takes the place of the group that it was the last to leave.
  await vi.waitFor(() => expect(items()).toBe('a,c,H'));
  list.removeGroup('H');
  await vi.waitFor(() => expect(items()).toBe('a,c,b'));
  expect(Object.keys(sandbox.widgets).sort()).toEqual(['a', 'b', 'c']);
});

test('records in part list a device, move it and are made whole, but bring no hidden one back', async () => {
  const { information, properties } = record('a');
  // Comes before the first answer and lacks most sections. Its name is the newer one, so it must
  // outlast the 'Old' that start() brings, while isDiscovered is filled in from there.
  list.add({ information: { ...information }, properties: { friendlyName: 'New' } } as never);
  await start([
    { ...record('a'), properties: { ...properties, friendlyName: 'Old' }, attributes: { onOff: '1' } },
    { information: record('b').information, properties } as DeviceRecord,
    { ...record('hidden'), properties: { hide: '1' } },
  ]);
  // Attributes alone don't make a hidden device visible.
  list.update({ information: record('hidden').information, attributes: { onOff: '0' } });
  expect(items()).toBe('a,b');
  expect(sandbox.widgets['a']).toMatchObject({ properties: { friendlyName: 'New', isDiscovered: 'true' } });

  list.update({ information: { udn: 'a' }, attributes: { level: '9' } });
  // A groupID in a partial record is enough to move the device, and the attributes merged so far
  // must survive the move.
  list.update({ information: { udn: 'a' }, properties: { groupID: 'G' } });
  await vi.waitFor(() => expect([items(), heardBy('G')]).toEqual(['b,G', ['add a']]));
  expect(sandbox.widgets['a']!.attributes).toEqual({ onOff: '1', level: '9' });
});

test('the first answer brings back nobody who has left or was hidden meanwhile', async () => {
  for (const udn of ['removed', 'hidden', 'returned']) list.add(record(udn));
  // 'unseen' leaves without ever having been listed, and 'returned' is added again below. Only the
  // latter may appear when the first answer names all of them.
  for (const udn of ['removed', 'unseen', 'returned']) list.remove({ udn });
  list.hide({ udn: 'hidden' });
  list.add(record('returned'));
  await start(['a', 'removed', 'unseen', 'hidden', 'returned'].map(udn => record(udn)));
  expect(items()).toBe('returned,a');

  const hidden = { ...record('hidden'), properties: { hide: 1 } };
  // After a reset the hidden mark comes from the record itself, so a later record without it lists
  // the device.
  list.reset();
  for (const listed of [record('a'), hidden]) list.add(listed);
  await vi.waitFor(() => expect(items()).toBe('a'));
  list.add(record('hidden'));
  await vi.waitFor(() => expect(items()).toBe('hidden,a'));
});

test('a hidden device comes back when it is reported as there, though the shell still calls it hidden', async () => {
  const hidden = (isDiscovered: boolean) => ({ ...record('b'), properties: { hide: 1, isDiscovered } });
  await start([record('a'), hidden(false)]);
  list.add(hidden(false));
  expect(items()).toBe('a');
  // Being discovered outweighs the hide flag. Once listed, the device stays even if the next
  // record says that it is away.
  list.update(hidden(true));
  await vi.waitFor(() => expect(items()).toBe('a,b'));
  list.update(hidden(false));
  expect(items()).toBe('a,b');
});

// The state arrives as a property while binaryState is empty. Both ways in, the first answer and
// the shell's callback, have to carry it over.
test('a device is on that tells so among its properties, whenever it was found', async () => {
  hearDevices(list, sandbox);
  const shell = window.smartDevicePlugin as { onDeviceAdded(record: DeviceRecord): void };
  const isOn = (udn: string) => ({
    ...record(udn),
    properties: { state: '1' },
    attributes: { binaryState: '' },
  });
  await start([isOn('a')]);
  shell.onDeviceAdded(isOn('b'));
  expect(Object.values(sandbox.widgets).map(({ attributes }) => attributes['binaryState'])).toEqual([
    '1',
    '1',
  ]);
});

test('a group that the shell reports before its bulbs is none of them', async () => {
  hearDevices(list, sandbox);
  const shell = window.smartDevicePlugin as { onGroupUpdated(id: GroupID, record: DeviceRecord): void };
  // The group's record has an empty udn and comes before any member. Taken for a device, it would
  // add an entry to sandbox.widgets.
  shell.onGroupUpdated(17, record('', 17));
  await start([record('a', 17)]);
  shell.onGroupUpdated(17, record('', 17));
  expect(items()).toBe('17');
  expect(Object.keys(sandbox.widgets)).toEqual(['a']);
  expect(heardBy('17')).toContain('deviceUpdated 17');
});

test('a group whose id is a number can be dissolved, and hears its own last words', async () => {
  await start([record('a', 17), record('b', 17)]);
  // Object keys are strings, so the group with the number 17 is found under '17'.
  const group = sandbox.sandboxes['17'] as Sandbox;
  const component = sandbox.widgets['a']!.component!;
  component.isEditing = true;
  // The options say that nothing is being edited, so the true can only come from the assignment
  // above.
  expect(component.isEditing).toBe(true);

  const heard = vi.fn();
  group.on('ungroup', heard);
  list.removeGroup(17);
  await vi.waitFor(() => expect(items()).toBe('a,b'));
  // The item has gone from the page, but its sandbox still delivers events and is stopped only
  // later.
  group.emit('ungroup');
  expect(heard).toHaveBeenCalled();
  await vi.waitFor(() => expect(group.stopped).toBe(true), 3_000);
});

test('a record reaches a widget that is still starting, and then answers the call that waits', async () => {
  const answer = vi.fn();
  const call = () => open('G', { action: 'setGroupState', echo: () => 'same', answer });
  // The call is open before the group exists, so its answer depends on a record that comes
  // afterwards.
  call();
  list.add(record('b', 'G'));
  list.update({ information: { udn: 'G' } });
  // The widget is still starting here. Answering now would come before it has heard the record.
  expect(answer).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(answer).toHaveBeenCalled());
  expect(heardBy('G')).toContain('deviceUpdated G');

  // A refusal that comes right after a record is for the next call.
  call();
  list.update({ information: { udn: 'G' } });
  // With the widget running, the record answers the second call at once, so nothing has to be
  // awaited.
  expect(answer).toHaveBeenCalledTimes(2);
});

test('later records of a bridge are merged in, and the summary follows them', () => {
  // The product type is Lighting as everywhere else, so only the udn marks it as a bridge.
  const bridge = record('uuid:Bridge-1_0-1');
  list.add(bridge);
  expect(session.BridgePresent.get()).toBe('true');
  list.update({ ...record('uuid:Bridge-1_0-1'), properties: { isDiscovered: 'false' } });
  expect(session.BridgePresent.get()).toBe('false');
  // The first record itself is kept and later ones are merged into it. That is why groupID is
  // still there although the update didn't name it.
  expect(sandbox.bridges['uuid:Bridge-1_0-1']).toBe(bridge);
  expect(bridge.properties).toEqual({ groupID: '', isDiscovered: 'false' });
  expect(items()).toBe('');
});

test("a bridge's banner hears the whole record when only a part of it came", async () => {
  const bridge = record('uuid:Bridge-1_0-1');
  await start([bridge]);
  const heard = vi.fn();
  (sandbox.sandboxes[bridge.information.udn] as Sandbox).on('deviceUpdated', heard);
  // Only attributes are sent, so an isDiscovered that reaches the banner must come from the merged
  // record.
  list.update({ information: bridge.information, attributes: { channel: '11' } });
  await vi.waitFor(() => expect(heard.mock.lastCall?.[0].properties.isDiscovered).toBe('true'));
});

test.each([
  [{ productType: 'HeaterB' }, 'dalu_heatera'],
  [{ productType: 'MyTavrelHD' }, 'dalu_tavrelsensor'],
  [{ productType: 'Lighting', modelCode: ' KeyFob' }, 'dalu_tamaru'],
  [{ modelName: 'Socket' }, 'dalu_socket'],
  [{ productType: '', modelCode: 'LightSwitch' }, 'dalu_lightswitch'],
])('%o is shown by %s', (information, widget) => {
  // The row replaces the whole information, so some cases have no product type at all. ' KeyFob'
  // shows that a model code can outweigh the type and that its leading space does no harm.
  expect(chooseWidget({ ...record('a'), information: { udn: 'a', ...information } })).toBe(widget);
});

test.each(['[1,2]', '{"expire":9,"data":["a"]}', '{"a":', 'null'])(
  'the order %s counts as none',
  async stored => {
    localStorage.setItem('deviceOrder', stored);
    const [first, second] = [record('b'), record('a')];
    // Created again because the list from beforeEach was made before the bad value was stored.
    list = new DeviceList(sandbox, $(document.body), options);
    await start([first, second]);
    list.order.save();
    // The devices keep the order of the first answer, b before a, and saving replaces the unusable
    // value with their positions.
    expect(local.deviceOrder.get()).toEqual({ b: 0, a: 1 });
  },
);
