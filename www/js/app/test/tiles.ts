/** A list of sample devices, laid out like the app's own, and a shell that answers for them. */
import type { DeviceRecord } from '../../common/device_record.ts';
import type { Sandbox } from '../imra/sandbox.ts';
import { smartDeviceCallbacks } from '../libs/openCalls.ts';
import { show, startApp } from './app.ts';

/**
 * Only the name is required: a bare sample counts as discovered and off, has an empty status and
 * runs the switch widget.
 */
export interface Sample {
  name: string;
  /** A folder of `widgets/`. */
  widget?: 'lamp' | 'switch' | 'controls';
  status?: string;
  isOn?: boolean;
  isDiscovered?: boolean;
  fwStatus?: string;
  /** What the device list or a group adds to the record. */
  component?: Record<string, unknown>;
}

/**
 * The names "Never says no" and "Silent" are more than labels. answerSlowly picks out those two
 * devices by the udn made from them, so renaming them here alone would make them answer like the
 * rest.
 */
export const samples: Sample[] = [
  { name: 'Reading lamp', widget: 'lamp', isOn: true, status: 'Auto-off in 12 min' },
  { name: 'Kitchen fan' },
  { name: 'Living room', widget: 'lamp', isOn: true, status: '3 bulbs, 68 %' },
  { name: 'Coffee maker', status: 'Next brew tomorrow, 6:30 am' },
  { name: 'Heater', isDiscovered: false },
  { name: 'Hallway', widget: 'lamp', status: 'Last motion 7:05 pm' },
  { name: 'Never says no', status: 'Refuses' },
  { name: 'Silent', status: 'Takes no orders' },
  { name: 'Washing machine', widget: 'lamp', isOn: true, status: 'On for 48 min' },
  { name: 'Bedside', widget: 'lamp', status: '68 %, warm white' },
  {
    name: 'Lampe im Arbeitszimmer neben dem großen Bücherregal',
    widget: 'lamp',
    status: 'Schaltet sich in 12 Minuten automatisch aus',
  },
  { name: 'Garage', isOn: true },
  { name: 'Wheels and steppers', widget: 'controls', status: 'The shared controls' },
];

/**
 * Drops spaces and nothing else, so "Kitchen fan" gives "uuid:Kitchenfan". Names that differ only
 * in their spaces would share one udn.
 */
export const udnOf = (name: string): string => `uuid:${name.replaceAll(' ', '')}`;

/**
 * Flags become strings here: isDiscovered false turns into "false", which is truthy, and
 * binaryState is "1" or "0", with "0" also for a sample that leaves isOn out.
 */
const recordOf = ({
  name,
  status = '',
  isOn,
  isDiscovered = true,
  fwStatus = '',
  component = {},
}: Sample): DeviceRecord => ({
  information: { udn: udnOf(name), productType: 'Lighting', productName: 'Bulb' },
  properties: {
    friendlyName: name,
    isDiscovered: String(isDiscovered),
    fwStatus,
    status,
    icon: '',
    groupID: '',
  },
  attributes: { binaryState: isOn ? '1' : '0', level: '68', fade: '10' },
  deviceCapabilities: {},
  component,
});

export interface TilesPage {
  list: HTMLElement;
  sandbox: Sandbox;
  /** Of all devices, in the order of their start. */
  started: Sandbox[];
  add(samples: Sample[]): Promise<void>;
}

/**
 * The devices come last because they need the #devices list, which is there only after show has
 * replaced the body.
 */
export async function showTiles(shown = samples): Promise<TilesPage> {
  const app = await startApp();
  const page = show(`
    <header class="main_header app-header" id="headerComponent"><span class="dalu_logo">dalu</span></header>
    <div id="mainContainer" class="container">
      <div id="controller"><div class="widget"><div class="device_list_content"><ul id="devices"></ul></div></div></div>
    </div>
    <footer id="footerComponent"><div class="footerTabs"></div></footer>`);
  const list = page.querySelector<HTMLElement>('#devices')!;
  const started: Sandbox[] = [];
  // Each item is in the list before its start, which is given the list and not the item.
  // Promise.all keeps the samples' order whichever start finishes first, so within one call the
  // sandboxes follow the list.
  const add = async (samples: Sample[]) => {
    const starting = samples.map(sample => {
      const item = document.createElement('li');
      item.className = 'isApp hidden';
      item.dataset['imraWidget'] = sample.widget ?? 'switch';
      item.dataset['udn'] = udnOf(sample.name);
      list.append(item);
      return app.sandbox.start(list, { ...recordOf(sample) });
    });
    started.push(...(await Promise.all(starting)).flat());
  };
  app.sandbox.isSmartCache = true;
  await add(shown);
  return { list, sandbox: app.sandbox, started, add };
}

/** Answers after a while: one device refuses, and one says nothing. */
export function answerSlowly(time = 1200): void {
  // A setDevice action does not call success: its outcome goes to onDeviceChanged as the string
  // "true" or "false", and for "Silent" nothing comes at all. Its first argument must be an object
  // with a udn. The locale is answered at once, any other action with an empty string after the
  // delay.
  window.nativeBridge = {
    exec(success, _error, _service, action, args) {
      if (action === 'getLocaleName') return success(navigator.language);
      if (!/^setDevice/.test(String(action))) return void setTimeout(success, time, '');
      const { udn } = args[0] as { udn: string };
      if (udn === udnOf('Silent')) return;
      const answer = { success: String(udn !== udnOf('Never says no')) };
      setTimeout(smartDeviceCallbacks.onDeviceChanged, time, udn, answer);
    },
  };
}
