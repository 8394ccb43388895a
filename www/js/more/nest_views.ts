/** The two views of the thermostat account's page, and the thermostats in the second. */
import type { DeviceRecord } from '../common/device_record.ts';
import { element } from '../page/element.ts';
import { textRow } from '../page/rows.ts';

interface States {
  'connect-to-nest': 'deauth-success' | 'error';
  'connected-to-nest': 'connected' | 'deauth-failed';
}

/** How long thermostats get to turn up before the page says that there are none. */
const EMPTY_AFTER = 1000;

const nests = new Set<string>();

/** Without a state the view keeps the banner that it had. */
export function loadView<View extends keyof States>(name: View, state?: States[View]): void {
  for (const view of document.querySelectorAll<HTMLElement>('section.view'))
    view.hidden = !view.matches(`.${name}`);
  if (!state) return;
  for (const banner of document.querySelectorAll<HTMLElement>(`.${name} .banner`))
    banner.hidden = banner.dataset.state !== state;
}

function showList(): void {
  element('nest_list').hidden = !nests.size;
  element('no_nests').hidden = nests.size > 0;
}

export function showConnected(): void {
  loadView('connected-to-nest', 'connected');
  setTimeout(showList, EMPTY_AFTER);
}

export function listThermostat({ information, properties }: Partial<DeviceRecord>): void {
  if (!information || nests.has(information.udn)) return;
  // Not every record has a type beside its model.
  if ((information.productType || information.modelCode) !== 'NestThermostat') return;
  nests.add(information.udn);
  element('thermostats').append(
    textRow({ label: String(properties?.friendlyName ?? ''), detail: String(information.parentName ?? '') }),
  );
  showList();
}

export function forgetThermostats(): void {
  nests.clear();
  element('thermostats').replaceChildren();
  element('nest_list').hidden = element('no_nests').hidden = true;
}

declare global {
  interface WindowEventMap {
    'change:view': CustomEvent<{ view: keyof States; state?: States[keyof States] }>;
  }
}

addEventListener('change:view', ({ detail }) => loadView(detail.view, detail.state));
