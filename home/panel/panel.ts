import type { EngineRule } from '../../www/js/app/libs/rulesEngine/rule.ts';
import { element } from '../../www/js/page/element.ts';
import type { Fault } from '../faults.ts';
import type { Snapshot } from '../home.ts';

const app = element<HTMLIFrameElement>('app');

const pull = (method: string, path: string, sent?: object) =>
  fetch(`/home${path}`, { method, body: JSON.stringify(sent ?? {}) });

/** The phone's surroundings that can be changed by hand: a list to choose from, or yes and no. */
const controls: { name: keyof Snapshot; label: string; options?: Record<string, string> }[] = [
  {
    name: 'network',
    label: 'Network',
    options: {
      Home: 'Home Wi-Fi',
      Remote_WiFi: 'Another Wi-Fi',
      Remote_Mobile: 'Mobile data',
      No_Network: 'None',
      DALU: "A new device's own",
      TAVREL: "A new camera's own",
    },
  },
  {
    name: 'loss',
    label: 'Without a network because',
    options: { none: 'none is near', airplaneMode: 'airplane mode', notConnected: 'radios are off' },
  },
  {
    name: 'locale',
    label: 'Language',
    options: { en_US: 'English', de_DE: 'German', fr_FR: 'French', xx_XX: 'Unknown' },
  },
  { name: 'remoteEnabled', label: 'Remote access' },
  { name: 'getStarted', label: 'Never set up a device' },
  { name: 'networkChanged', label: 'Other network than at setup' },
  { name: 'cloudAvailable', label: 'Cloud service is up' },
  {
    name: 'afterSetup',
    label: 'Goes from a new device to',
    options: { Home: 'home Wi-Fi', Remote_WiFi: 'another Wi-Fi', Remote_Mobile: 'mobile data' },
  },
  {
    name: 'remoteStatus',
    label: 'New devices register',
    options: { S: 'well', E: 'in vain' },
  },
  {
    name: 'registration',
    label: 'The cloud says of them',
    options: {
      registered: 'where they belong',
      homeless: 'no home yet',
      two: 'two records',
      mixed: 'two, one without a home',
      none: 'nothing',
      400: 'error 400',
      403: 'error 403',
      503: 'error 503',
      silent: 'never a word',
    },
  },
  { name: 'recordAlone', label: 'Answer changes by record alone' },
];

for (const { name, label, options } of controls) {
  const row = document.createElement('label');
  const control = document.createElement(options ? 'select' : 'input');
  control.name = name;
  if (control instanceof HTMLInputElement) control.type = 'checkbox';
  else control.append(...Object.entries(options ?? {}).map(([value, text]) => new Option(text, value)));
  control.onchange = () =>
    pull('PATCH', '', { [name]: control instanceof HTMLInputElement ? control.checked : control.value });
  row.append(label, control);
  element('phone').append(row);
}

const faults: [label: string, fault: Fault][] = [
  ['answers', null],
  ['refuses', 'refuse'],
  ['is silent', 'silent'],
  ['answers after 5 s', { late: 5 }],
  ['answers after 20 s', { late: 20 }],
  ['is unplugged', 'unplugged'],
];

function button(text: string, act: () => void, label = text): HTMLButtonElement {
  const element = document.createElement('button');
  element.textContent = text;
  element.ariaLabel = label;
  element.onclick = act;
  return element;
}

/** Which attribute says whether a device is on, by the part of its record. */
function powerOf({ attributes, deviceCapabilities }: Snapshot['devices'][number]) {
  const values = { ...attributes, ...deviceCapabilities };
  const name = ['binaryState', 'onOff', 'switch'].find(known => known in values);
  return name && { name, isOn: values[name] !== '0' };
}

/** A rule of an appliance, as the shell was last told, in one line. */
function describe({ id, enabled, parameters }: EngineRule): string {
  const {
    'when-days': days,
    'when-time': time,
    'when-duration': duration,
    'action-start': start,
  } = parameters;
  const clockTime = (seconds: number) => new Date(seconds * 1000).toISOString().slice(11, 16);
  const [from, length] = [Number(time) || 0, Number(duration) || 0];
  const when = days
    ? `${days.join(', ')} ${clockTime(from)} to ${clockTime(from + length)}`
    : 'on its condition';
  const { notifications, ...changes } = start ?? {};
  const what = Object.entries(changes).map(([name, value]) => `${name} ${value}`);
  if (notifications) what.push('tells the phone');
  return `Rule ${id}${enabled === 'true' ? '' : ' (off)'}: ${[when, ...what].join(', ')}`;
}

/** Another phone puts bulbs into groups, and takes them out. */
const groups = { '': 'no group', 1418908500: 'Living room', 1418908501: 'Upstairs' };

function deviceRow(device: Snapshot['devices'][number], fault: Fault, rules: readonly EngineRule[]) {
  const { information, properties } = device;
  const path = `/devices/${encodeURIComponent(information.udn)}`;
  const patch = (changes: object) => pull('PATCH', path, changes);
  const row = document.createElement('li');
  const name = document.createElement('span');
  name.className = 'name';
  name.textContent = properties.friendlyName ?? '';
  const kind = document.createElement('small');
  kind.textContent = [information.productType, properties.hide && 'hidden in the app']
    .filter(Boolean)
    .join(', ');
  name.append(kind);
  for (const rule of rules) {
    const line = document.createElement('small');
    line.textContent = describe(rule);
    name.append(line);
  }
  row.append(name);

  if (information.bridgeUDN) {
    const select = document.createElement('select');
    select.append(...Object.entries(groups).map(([id, group]) => new Option(group, id)));
    select.value = properties.groupID ?? '';
    select.onchange = () =>
      patch({
        properties: { groupID: select.value, groupName: select.value && select.selectedOptions[0]?.text },
      });
    row.append(select);
  }
  const power = powerOf(device);
  if (power) {
    const { name, isOn } = power;
    const toggle = button(isOn ? 'On' : 'Off', () => patch({ attributes: { [name]: isOn ? 0 : 1 } }));
    toggle.className = isOn ? 'on' : '';
    row.append(toggle);
  }
  const select = document.createElement('select');
  select.append(...faults.map(([label], i) => new Option(label, String(i))));
  select.selectedIndex = faults.findIndex(([, value]) => JSON.stringify(value) === JSON.stringify(fault));
  select.onchange = () => patch({ fault: faults[select.selectedIndex]?.[1] });
  row.append(
    select,
    button('✕', () => pull('DELETE', path), `Remove ${properties.friendlyName}`),
  );
  return row;
}

function newDeviceRow({ ssid, productType, setup, hasJoined }: Snapshot['newDevices'][number]) {
  const row = document.createElement('li');
  row.innerHTML = '<span class="name"></span><button type="button">Join its Wi-Fi</button>';
  row.querySelector('span')!.textContent = ssid;
  const kind = document.createElement('small');
  kind.textContent = [productType, setup.toLowerCase().replaceAll('_', ' '), hasJoined && 'set up']
    .filter(Boolean)
    .join(', ');
  row.querySelector('span')!.append(kind);
  row.querySelector('button')!.onclick = () => pull('POST', '/join', { ssid });
  return row;
}

function show(home: Snapshot): void {
  for (const { name } of controls) {
    const control = element<HTMLFormElement>('phone').elements.namedItem(name) as HTMLInputElement;
    if (control.type === 'checkbox') control.checked = Boolean(home[name]);
    else control.value = String(home[name]);
  }
  element('devices').replaceChildren(
    ...home.devices.map(device => {
      const { udn } = device.information;
      const rules = (home.preferences[`rules ${udn}`] ?? []) as EngineRule[];
      return deviceRow(device, home.deviceFaults[udn] ?? null, rules);
    }),
  );
  element('new_devices').replaceChildren(...home.newDevices.map(newDeviceRow));
  const kinds = element<HTMLFormElement>('add').elements.namedItem('kind') as HTMLSelectElement;
  if (!kinds.length) kinds.append(...home.kinds.map(kind => new Option(kind)));
  element('clock').textContent = new Date(home.clock).toLocaleString();
  element('calls').replaceChildren(
    ...home.calls.toReversed().map(({ service, action, args }) => {
      const line = document.createElement('li');
      line.textContent = `${service} ${action} ${JSON.stringify(args)}`;
      return line;
    }),
  );
}

element<HTMLFormElement>('add').onsubmit = event => {
  event.preventDefault();
  const { kind, name } = Object.fromEntries(new FormData(event.target as HTMLFormElement));
  pull('POST', '/devices', { kind, name: name || undefined, serial: `2214${Date.now()}` });
  element<HTMLFormElement>('add').reset();
};
element('relist').onclick = () => pull('POST', '/relist');

setInterval(async () => show(await (await fetch('/home')).json()), 1000);

document.addEventListener('click', ({ target }) => {
  const { event, seconds } = (target as HTMLElement).dataset;
  if (event) pull('POST', '/event', { event });
  if (seconds) pull('POST', '/clock', { advance: Number(seconds) });
});
/** What the app keeps for a session ends with it. */
const restart = () => {
  sessionStorage.clear();
  app.contentWindow?.location.replace('/index.html');
};
element('restart').onclick = restart;
element('reset').onclick = () => pull('POST', '/reset').then(restart);
