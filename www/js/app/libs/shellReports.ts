/** What the shell reports to a page with a list of devices: of them, and of the phone. */

import { statusCode } from '../../common/constants/bridge_devices.ts';
import type { NetworkStatus } from '../../common/constants/network.ts';
import type { DeviceRecord } from '../../common/device_record.ts';
import { isTrue } from '../../common/flags.ts';
import { followSensors } from '../../common/sensor_events.ts';
import { answerShell, onPlatform, readReport as read } from '../../common/shell.ts';
import { session } from '../../common/storage.ts';
import { followNetwork, keepPlace } from '../../common/whereabouts.ts';
import type { Sandbox } from '../imra/sandbox.ts';
import { withState } from './deviceRecords.ts';
import { refreshDevices } from './smartDevicePlugin.ts';

declare module '../imra/sandbox.ts' {
  interface SandboxEvents {
    'global.getZigbeeStatusDone': [bridgeUDN: string];
    'global.onPause': [];
    'global.onResume': [];
    'global.onNetworkChanged': [NetworkStatus];
  }
}

/** A record as the shell sends it later: any of its parts may be missing. */
export type Update = Partial<DeviceRecord>;

/** The id of a group made on this phone is a number. A list's keys are its text. */
export type GroupID = string | number;

/** The main list, or the page app's own. */
interface List {
  entries: { has(udn: string): boolean };
  add(record: DeviceRecord): void;
  update(record: Update): void;
  remove(answer: { udn: string }): void;
  removeGroup(groupID: GroupID): void;
  reset(): void;
}

export function hearDevices(list: List, sandbox: Sandbox): void {
  const found =
    <Found extends Update>(hear: (record: Found) => void) =>
    (record: Found | string) =>
      hear(withState(read(record)));
  // As news of its record, a sensor's event also reaches a tile that is still starting. One in a group has none.
  followSensors(({ id: udn, of, isOn, statusTS }) => {
    const state = isOn ? statusCode.ON : statusCode.OFF;
    const attributes = of === 'state' ? { binaryState: state, statusTS } : { sensorEnabled: state };
    if (list.entries.has(udn)) list.update({ information: { udn }, attributes });
  });
  let unlinked: InstanceType<typeof sandbox.dom.CustomModal> | undefined;
  answerShell('smartDevicePlugin', {
    onDeviceAdded: found((record: DeviceRecord) => list.add(record)),
    onDeviceUpdated: found((record: Update) => list.update(record)),
    onDeviceRemoved: (answer: { udn: string } | string) => list.remove(read(answer)),
    onGroupRemoved: (answer: { groupID: GroupID } | string) => list.removeGroup(read(answer).groupID),
    // A group that isn't there yet comes with its bulbs, whose own records say all of it.
    onGroupUpdated: (groupID: GroupID, given: Update | string) =>
      found((record: Update) => {
        const udn = String(groupID);
        if (list.entries.has(udn)) list.update({ ...record, information: { ...record.information, udn } });
      })(given),
    onReset: () => list.reset(),
    onSetRemote: (isRemote: unknown) => keepPlace(isTrue(isRemote)),
    onGetZigbeeStatusDone: (bridgeUDN: string) => sandbox.emit('global.getZigbeeStatusDone', bridgeUDN),
    onCheckNestAuth: (status: unknown) => session.nest_auth.set(String(status)),

    /** The thermostat account was unlinked. */
    onNestDeauth() {
      const text = (key: string) => sandbox.i18n.t(`dalu_devices:nest.${key}`);
      // The shell may say it more than once.
      if (!unlinked?.$template.get(0)?.isConnected)
        unlinked = new sandbox.dom.CustomModal({
          title: text('title'),
          message: text('message'),
          popupClass: 'nestErrorPopup',
          buttons: [{ text: text('ok'), extraClass: 'passiveBtn', width: '100%' }],
        });
      session.nest_auth.set('403');
      session.hasNest.remove();
      refreshDevices();
    },
  });
}

/** What the shell tells of the phone becomes events that all widgets hear. */
export function hearPhone(sandbox: Sandbox): void {
  onPlatform('pause', () => sandbox.emit('global.onPause'));
  onPlatform('resume', () => sandbox.emit('global.onResume'));
  followNetwork(status => sandbox.emit('global.onNetworkChanged', status));
}
