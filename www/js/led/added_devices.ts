/** Names for the bulbs and sensors that were just added. Each shows by its light which one it is. */
import { items } from '../../lang/lang.ts';
import { sensorModelOf, tamaruModelCodes } from '../common/constants/bridge_devices.ts';
import type { BridgeDevice } from '../common/constants/setup.ts';
import { filePath } from '../common/pages.ts';
import { followSensors } from '../common/sensor_events.ts';
import { session } from '../common/storage.ts';
import { plainText, setMarkup } from '../common/text.ts';
import { button, element, icon, make, markup, picture } from '../page/element.ts';
import { stay } from '../page/frame.ts';
import { nameField } from '../setup/name_field.ts';
import { startSetupScreen } from '../setup/screen.ts';
import { busy } from '../util/hold.ts';
import { loadUrl } from '../util/navigation.ts';
import { bridge, isSensor, tellFailure } from './bridge.ts';

/** What a sensor's light is for in its test mode. An alarm or a key fob needs no place of its own. */
const testModes: Record<string, string> = {
  [tamaruModelCodes.DOORWINDOWS]: items.Tamaru_Test_Mode_Desc,
  [tamaruModelCodes.PIR]: items.Tamaru_Test_Mode_Desc_PIR,
};

/** Shows what a contact senses while its owner finds a place for it. */
const door = (id: string) =>
  make(
    'p',
    { id: `parentDiv${id}`, className: 'door', role: 'status' },
    icon('door'),
    make('span', {}, markup(items.Tamaru_Door_Untried)),
  );

followSensors(({ id, of, isOn: isClosed }) => {
  const row = document.getElementById(`parentDiv${id}`);
  if (!row || of !== 'state') return;
  row.className = `door ${isClosed ? 'door-Closed' : 'door-Open'}`;
  setMarkup(row.lastElementChild!, isClosed ? items.Tamaru_Door_Closed : items.Tamaru_Door_Open);
});

function card({ id, modelCode }: BridgeDevice, name: HTMLElement[]): HTMLElement {
  const sensor = sensorModelOf(modelCode);
  const testMode = testModes[sensor ?? ''];
  return make(
    'section',
    { className: 'prose' },
    ...name,
    make('p', { className: 'muted' }, `${plainText(items.Led_EditDevice_DeviceID)} ${id}`),
    sensor === tamaruModelCodes.DOORWINDOWS && door(id),
    testMode && make('p', { className: 'muted' }, markup(testMode)),
    button(sensor ? items.Tamaru_Test_Mode_Title : items.checkBulb, () =>
      bridge.find(id).catch(tellFailure(items.findBulbFail)),
    ),
  );
}

const added = session.LED_ADDED_DEVICES.get() ?? [];
const entries = added.map(device => ({ device, field: nameField(device.name) }));

/** Changed names go to the bridge, one after the other. */
async function rename(): Promise<void> {
  for (const { device, field } of entries) {
    const name = field.name();
    if (name === device.name) continue;
    await bridge.rename(device.id, name);
    device.name = name;
  }
}

function leave(): void {
  session.LED_ADDED_DEVICES.remove();
  session.REDIRECT_LED_SETUP_GLOBAL_PAGE.remove();
  loadUrl(filePath.DEVICE_LIST);
}

function submit(event: Event): void {
  event.preventDefault();
  const [wrong] = entries.filter(({ field }) => !field.check());
  if (wrong) wrong.field.focus();
  else busy(rename).then(leave, tellFailure(items.settingFriendlynameFailed));
}

element('added').append(
  make('div', { className: 'done' }, picture('check'), make('h2', {}, markup(items.Successful_Title))),
  ...entries.map(({ device, field }) => card(device, field.parts)),
  make(
    'div',
    { className: 'actions' },
    make('button', { type: 'submit', className: 'button primary' }, markup(items.Done)),
  ),
);
element('added').addEventListener('submit', submit);

// Neither a network that comes and goes nor a look at another app takes away what was typed.
session.REDIRECT_LED_SETUP_GLOBAL_PAGE.set('true');
startSetupScreen({
  title: added.some(isSensor) ? items.tamaru_Success_Device_Title : items.EditDevice_Title,
  back: leave,
  onResume: stay,
});
