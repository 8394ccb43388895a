/** Finds bulbs and sensors near the bridge, and adds those that the person wants. */
import { items } from '../../lang/lang.ts';
import { sensorModelOf } from '../common/constants/bridge_devices.ts';
import type { BridgeDevice } from '../common/constants/setup.ts';
import { filePath, isLeaving } from '../common/pages.ts';
import { pause } from '../common/pause.ts';
import { onLeaving } from '../common/shell.ts';
import { session, setup } from '../common/storage.ts';
import { setMarkup } from '../common/text.ts';
import { element } from '../page/element.ts';
import { checkRow } from '../page/rows.ts';
import { tellRemoteStatus } from '../setup/remote_alert.ts';
import { finishDetails, startSetupScreen } from '../setup/screen.ts';
import { busy, isHeld } from '../util/hold.ts';
import { reportError } from '../util/log.ts';
import { loadPreviousUrl, loadUrl } from '../util/navigation.ts';
import { bridge, isSensor, tellFailure } from './bridge.ts';

const SEARCH = 30_000;
const sensorIcons = { PIR: 'motion', ALARM: 'alarm', KEYFOB: 'fob', DOORWINDOWS: 'door' };

/** Without a setup the bridge is at work already, and gets more devices. */
const isInSetup = Boolean(setup.deviceSSID.get());

const found = new Map<string, { device: BridgeDevice; isWanted: boolean }>();
let isOpen = false;

function show(isSearching: boolean): void {
  element('searching').hidden = !isSearching;
  element('scan').hidden = isSearching;
  element('none').hidden = isSearching || found.size > 0;
  element('found').hidden = !found.size;
  element('add').hidden = !found.size;
}

function addRow(device: BridgeDevice): void {
  const sensor = sensorModelOf(device.modelCode);
  const want = (isWanted: boolean) => found.set(device.id, { device, isWanted });
  want(true);
  element('devices').append(
    checkRow({ icon: sensor ? sensorIcons[sensor] : 'bulb', label: device.name, checked: true }, want),
  );
}

async function open(): Promise<void> {
  isOpen = true;
  await bridge.open();
}

/** Left open, the bridge would go on letting in whatever comes near. */
function close(): void {
  if (isOpen) bridge.close().catch(reportError);
  isOpen = false;
}

/** New devices show up one by one. A question that gets no answer is asked again. */
async function collect(): Promise<void> {
  const end = performance.now() + SEARCH;
  let failure: unknown;
  await open();
  while (performance.now() < end && !isLeaving()) {
    try {
      for (const device of await bridge.found()) if (!found.has(device.id)) addRow(device);
      failure = undefined;
    } catch (error) {
      failure = error;
    }
    show(true);
    await pause(1000);
  }
  if (failure && !found.size) throw failure;
}

async function search(): Promise<void> {
  show(true);
  await collect()
    .finally(() => show(false))
    .catch(tellFailure(items.OpenNetworkFail));
}

/** Names come next, when there is something to name. */
function leave(added: BridgeDevice[]): void {
  close();
  session.LED_ADDED_DEVICES.set(added);
  const hasSensors = added.some(isSensor);
  if (isInSetup) {
    setup.BRIDE_SETUP_SUCCESS.set(
      hasSensors ? 'tamarusuccessscreen' : added.length ? 'editpage' : 'devicelist',
    );
    finishDetails();
  } else if (added.length) loadUrl(hasSensors ? filePath.TAMARU_SETUP_SCREEN : filePath.LED_DEVICE_LIST_EDIT);
  else loadUrl(filePath.DEVICE_LIST);
}

async function add(): Promise<void> {
  const wanted = [...found.values()].filter(({ isWanted }) => isWanted).map(({ device }) => device);
  if (wanted.length) await bridge.add(wanted.map(({ id }) => id));
  leave(wanted);
}

function goBack(): void {
  close();
  loadPreviousUrl();
}

element('bridge').addEventListener('submit', event => {
  event.preventDefault();
  if (!isLeaving()) busy(add).catch(tellFailure(items.setupFailedContent));
});
element('scan').addEventListener('click', search);
element('done').addEventListener('click', () => leave([]));

// Nobody may come back to an app that is put aside. What is being added still gets in, and then the page is left.
onLeaving(() => {
  if (!isOpen || isHeld()) return;
  close();
  document.addEventListener('resume', () => open().catch(tellFailure(items.OpenNetworkFail)), { once: true });
});

const hasJoined = setup.hasJoined.get() === 'true';
/** Some bridges get their bulbs before they join, and come here again only to tell of remote access. */
const hasSearched = hasJoined && Boolean(setup.BRIDE_SETUP_SUCCESS.get());
element('searching').hidden = hasSearched;
element('done').hidden = hasSearched;
setMarkup(element('heading'), hasJoined ? items.LedSetup_Title : items.LedSetup_Add_New_Device_Title);
startSetupScreen({
  title: items.DaluBridgeSetup,
  back: !isInSetup && goBack,
  async onDeviceReady() {
    if (!(await tellRemoteStatus())) return;
    if (hasSearched) finishDetails();
    else await search();
  },
});
