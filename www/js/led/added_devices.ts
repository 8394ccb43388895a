/** Names for the bulbs and sensors that were just added. Each shows by its light which one it is. */
import { items } from '../../lang/lang.ts';
import { sensorModelOf, tamaruModelCodes } from '../common/constants/bridge_devices.ts';
import type { BridgeDevice } from '../common/constants/setup.ts';
import { filePath } from '../common/pages.ts';
import { followSensors } from '../common/sensor_events.ts';
import { session } from '../common/storage.ts';
import * as daluUtil from '../dalu_util.ts';
import { element } from '../page/element.ts';
import { tellPerson } from '../page/popup.ts';
import { isValidName } from '../setup/device_name.ts';
import { startSetupScreen } from '../setup/screen.ts';
import { bridge, isSensor } from './bridge.ts';

const tell = (text: string) => tellPerson({ text, buttons: { ok: items.OK } });

const testMode = ({ modelCode }: BridgeDevice): string =>
  `<p class="muted">${modelCode === 'PIR' ? items.Tamaru_Test_Mode_Desc_PIR : items.Tamaru_Test_Mode_Desc}</p>`;

/** Shows what a contact senses while its owner finds a place for it. */
function door(id: string): HTMLElement {
  const row = document.createElement('p');
  row.id = `parentDiv${id}`;
  row.className = 'door';
  row.setAttribute('role', 'status');
  row.innerHTML = `<i class="icon icon-door"></i><span>${items.Tamaru_Door_Untried}</span>`;
  return row;
}

followSensors(({ id, of, isOn: isClosed }) => {
  const row = document.getElementById(`parentDiv${id}`);
  if (!row || of !== 'state') return;
  row.className = `door ${isClosed ? 'door-Closed' : 'door-Open'}`;
  row.lastElementChild!.innerHTML = isClosed ? items.Tamaru_Door_Closed : items.Tamaru_Door_Open;
});

function card(device: BridgeDevice): HTMLElement {
  const section = document.createElement('section');
  section.className = 'found';
  section.innerHTML = `
    <label class="field">
      <span>${items.NameLabel}</span><input maxlength="30" autocomplete="off" required />
    </label>
    <p class="problem" role="alert" hidden>${items.InvalidName_AlertMessage}</p>
    ${isSensor(device) ? testMode(device) : ''}
    <button type="button" class="button">${isSensor(device) ? items.Tamaru_Test_Mode_Title : items.checkBulb}</button>`;
  section.querySelector('input')!.value = device.name;
  if (sensorModelOf(device.modelCode) === tamaruModelCodes.DOORWINDOWS)
    section.querySelector('.problem')!.after(door(device.id));
  section.querySelector('button')!.addEventListener('click', () =>
    bridge.find(device.id).catch(error => {
      daluUtil.reportError(error);
      tell(items.findBulbFail);
    }),
  );
  return section;
}

const devices = (session.LED_ADDED_DEVICES.get() ?? []).map(device => ({ device, card: card(device) }));
element('added').firstElementChild!.after(...devices.map(({ card }) => card));

/** Changed names go to the bridge, one after the other. */
async function rename(): Promise<void> {
  for (const { device, card } of devices) {
    const name = card.querySelector('input')!.value.trim();
    if (name === device.name) continue;
    await bridge.rename(device.id, name);
    device.name = name;
  }
}

function leave(): void {
  session.LED_ADDED_DEVICES.remove();
  session.REDIRECT_LED_SETUP_GLOBAL_PAGE.remove();
  daluUtil.loadUrl(filePath.DEVICE_LIST);
}

function areValid(): boolean {
  const wrong = devices.filter(({ device, card }) => {
    const name = card.querySelector('input')!.value.trim();
    const isWrong = name !== device.name && !isValidName(name);
    card.querySelector<HTMLElement>('.problem')!.hidden = !isWrong;
    return isWrong;
  });
  wrong[0]?.card.querySelector('input')?.focus();
  return !wrong.length;
}

element('added').addEventListener('submit', event => {
  event.preventDefault();
  if (!areValid()) return;
  rename().then(leave, error => {
    daluUtil.reportError(error);
    tell(items.settingFriendlynameFailed);
  });
});

// A network that comes and goes doesn't take away what was typed.
session.REDIRECT_LED_SETUP_GLOBAL_PAGE.set('true');
startSetupScreen({ onBackPress: leave });
