/** The way into the rules: leaves in the session what the rule pages need of the home, and fetches the file. */
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { isRemote } from '../common/constants/network.ts';
import { plugins } from '../common/constants/services.ts';
import { timeout } from '../common/constants/timeout.ts';
import type { DeviceRecord } from '../common/device_record.ts';
import { isTrue } from '../common/flags.ts';
import { filePath, isLeaving } from '../common/pages.ts';
import { pause } from '../common/pause.ts';
import { readReport } from '../common/shell.ts';
import { session } from '../common/storage.ts';
import { askNetworkType } from '../common/whereabouts.ts';
import { element } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { deviceTabPlugin } from '../plugins/index.ts';
import { frameworksLoaded } from '../ready.ts';
import { nameInRules } from '../rulebook/model/device_ids.ts';
import type { FirmwareList } from '../rulebook/model/firmware.ts';
import { ruleSession } from '../rulebook/store/storage.ts';
import { DBCreate } from '../rulebook/store/tables.ts';
import { holdPage, whenFree } from '../util/hold.ts';
import { reportError } from '../util/log.ts';
import { loadUrl } from '../util/navigation.ts';
import { setRemoteSessionVal, storeRemoteValue } from '../util/remote_lists.ts';
import { DBInitialize } from '../util/rule_start.ts';
import { setTimeFormat } from '../util/rule_texts.ts';
import { findDevices } from './editing/devices.ts';
import { deviceLists, remember } from './editing/known_devices.ts';

/** What the device list tells of a device or a group. */
interface Listed {
  information?: Partial<DeviceRecord['information']>;
  friendlyName?: string;
  /** A number, when the group was made on this phone. */
  groupID?: string | number;
  groupName?: string;
  inactive?: unknown;
}

function keepDeviceList(): void {
  const listed = Object.entries<Listed>(session.SFW_DEVICE_LIST.get() ?? {});
  session.LOCAL_DEVICE_LIST.set(Object.fromEntries(listed.filter(([, { inactive }]) => !isTrue(inactive))));
  // No other list names a device that is switched off, or a bulb that is in a group.
  remember(
    listed.flatMap(([udn, { information, groupID, groupName, friendlyName }]) => {
      const id = nameInRules({ ...information, udn });
      const isGroup = id === String(groupID);
      const name = isGroup ? groupName : friendlyName;
      if (!name) return [];
      return groupID && !isGroup ? { id, name, list: 'bulbs', group: groupName ?? '' } : { id, name };
    }),
  );
}

async function prepareAtHome(): Promise<void> {
  ruleSession.REMOTE_CALL_NETWORKTYPE.remove();
  ruleSession.REMOTE_CALL_ENABLE.remove();
  deviceTabPlugin.execute(null, null, actions.STOP_DEVICE_LISTENERS);
}

async function prepareAway(): Promise<void> {
  // Not by `readList`: an empty answer isn't an empty list, which would say that all firmware is new.
  const firmware = ask<FirmwareList | string>(plugins.APP, actions.GET_FW_VERSION)
    .then(answer => ruleSession.FIRMWARE_VERSION_DATA.set(readReport(answer)))
    .catch(reportError);
  // Without its lists the phone is still away, and the editors mustn't ask the shell.
  if (!(await storeRemoteValue())) await setRemoteSessionVal();
  await firmware;
}

/** Answers whether a page is being opened. */
async function enter(): Promise<boolean> {
  const network = await askNetworkType(plugins.NATIVE_UTIL);
  const prepared = isRemote(network) ? prepareAway() : prepareAtHome();

  keepDeviceList();
  ruleSession.RULES_REMOTE_MODE.set('true');

  await Promise.all([
    prepared.then(() => findDevices(...deviceLists)),
    DBCreate().catch(reportError),
    setTimeFormat(),
    pause(timeout.BEFORE_RULES),
  ]);
  // It would open its own page over the one that was chosen meanwhile.
  return isLeaving() || holdPage(DBInitialize);
}

async function onDeviceReady(): Promise<void> {
  if (await enter().catch(reportError)) return;
  element('waiting').hidden = true;
  element('failed').hidden = false;
}

startPage({ onBackPress: () => whenFree(() => loadUrl(filePath.DEVICE_LIST)), tab: 'rules' });
element('try_again').addEventListener('click', () => location.reload());
void frameworksLoaded.then(onDeviceReady);
