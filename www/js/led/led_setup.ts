/** Finds bulbs and sensors near the bridge, and adds those that the person wants. */
import { items } from '../../lang/lang.ts';
import type { BridgeDevice } from '../common/constants/setup.ts';
import { filePath } from '../common/pages.ts';
import { pause } from '../common/pause.ts';
import { session, setup } from '../common/storage.ts';
import { setMarkup } from '../common/text.ts';
import * as daluUtil from '../dalu_util.ts';
import { element } from '../page/element.ts';
import { tellPerson } from '../page/popup.ts';
import { tellRemoteStatus } from '../setup/remote_alert.ts';
import { finishDetails, startSetupScreen } from '../setup/screen.ts';
import { bridge, isSensor } from './bridge.ts';

/** Without a setup the bridge is at work already, and gets more devices. */
const isInSetup = Boolean(setup.deviceSSID.get());

const SEARCH = 30_000;
const found = new Map<string, BridgeDevice>();
let isLeaving = false;

function show(isSearching: boolean): void {
  element('searching').hidden = !isSearching;
  element('scan').hidden = isSearching;
  element('none').hidden = isSearching || found.size > 0;
  element('found').hidden = !found.size;
  element('add').hidden = !found.size;
}

function addRow(device: BridgeDevice): void {
  found.set(device.id, device);
  const row = document.createElement('label');
  row.innerHTML = `<i class="icon icon-${isSensor(device) ? 'motion' : 'bulb'}"></i><span></span>
    <input type="checkbox" class="check" checked>`;
  row.querySelector('span')!.textContent = device.name;
  row.querySelector('input')!.value = device.id;
  element('devices').append(row);
}

/** New devices show up one by one. */
async function search(): Promise<void> {
  show(true);
  const end = performance.now() + SEARCH;
  try {
    await bridge.open();
    while (performance.now() < end && !isLeaving) {
      for (const device of await bridge.found()) if (!found.has(device.id)) addRow(device);
      show(true);
      await pause(1000);
    }
  } catch (error) {
    daluUtil.reportError(error);
    await tellPerson({ text: items.OpenNetworkFail, buttons: { ok: items.OK } });
  }
  show(false);
}

/** Names come next, when there is something to name. */
function leave(added: BridgeDevice[]): void {
  isLeaving = true;
  bridge.close().catch(daluUtil.reportError);
  session.LED_ADDED_DEVICES.set(added);
  const hasSensors = added.some(isSensor);
  if (isInSetup) {
    setup.BRIDE_SETUP_SUCCESS.set(
      hasSensors ? 'tamarusuccessscreen' : added.length ? 'editpage' : 'devicelist',
    );
    finishDetails();
  } else if (added.length)
    daluUtil.loadUrl(hasSensors ? filePath.TAMARU_SETUP_SCREEN : filePath.LED_DEVICE_LIST_EDIT);
  else daluUtil.loadUrl(filePath.DEVICE_LIST);
}

async function add(): Promise<void> {
  const checked = [...document.querySelectorAll<HTMLInputElement>('#devices :checked')].map(
    ({ value }) => found.get(value)!,
  );
  if (checked.length) await bridge.add(checked.map(({ id }) => id));
  leave(checked);
}

element('bridge').addEventListener('submit', async event => {
  event.preventDefault();
  const button = element<HTMLButtonElement>('add');
  button.disabled = true;
  await add().catch(async error => {
    daluUtil.reportError(error);
    await tellPerson({ text: items.setupFailedContent, buttons: { ok: items.OK } });
  });
  button.disabled = false;
});
element('scan').addEventListener('click', search);
element('done').addEventListener('click', () => leave([]));

const hasJoined = setup.hasJoined.get() === 'true';
/** Some bridges get their bulbs before they join, and come here again only to tell of remote access. */
const hasSearched = hasJoined && Boolean(setup.BRIDE_SETUP_SUCCESS.get());
element('searching').hidden = hasSearched;
element('done').hidden = hasSearched;
setMarkup(element('heading'), hasJoined ? items.LedSetup_Title : items.LedSetup_Add_New_Device_Title);
startSetupScreen({
  ...(!isInSetup && { onBackPress: daluUtil.loadPreviousUrl }),
  async onDeviceReady() {
    if (!(await tellRemoteStatus())) return;
    if (hasSearched) finishDetails();
    else await search();
  },
});
