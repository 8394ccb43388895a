/** What the shell reports about devices, by itself or because it was asked to look for them. */
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { setRemote } from '../../../js/app/libs/bridgePlugins/networkPlugin.ts';
import { refreshDevices } from '../../../js/app/libs/smartDevicePlugin.ts';
import { statusCode } from '../../../js/common/constants/bridge_devices.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';
import { isTrue } from '../../../js/common/flags.ts';
import { followSensors } from '../../../js/common/sensor_events.ts';
import { answerShell, readReport as read } from '../../../js/common/shell.ts';
import { session } from '../../../js/common/storage.ts';
import type { DeviceList, GroupID, Update } from './device_list.ts';
import type { Refresh } from './refresh.ts';

/** This list, or the page app's own. */
type Listener = Pick<DeviceList, 'add' | 'update' | 'remove' | 'removeGroup' | 'reset'> & {
  entries: { has(udn: string): boolean };
};

export function listenToShell(list: Listener, refresh: Pick<Refresh, 'complete'>, sandbox: Sandbox): void {
  const found =
    <Found>(hear: (record: Found) => void) =>
    (record: Found | string) => {
      refresh.complete();
      hear(read(record));
    };
  // As news of its record, a sensor's event also reaches a tile that is still starting. One in a group has none.
  followSensors(({ id: udn, of, isOn, statusTS }) => {
    const state = isOn ? statusCode.ON : statusCode.OFF;
    const attributes = of === 'state' ? { binaryState: state, statusTS } : { sensorEnabled: state };
    if (list.entries.has(udn)) list.update({ information: { udn }, attributes });
  });
  answerShell('smartDevicePlugin', {
    onDeviceAdded: found((record: DeviceRecord) => list.add(record)),
    onDeviceUpdated: found((record: Update) => list.update(record)),
    onDeviceRemoved: (answer: { udn: string } | string) => list.remove(read(answer)),
    onGroupRemoved: (answer: { groupID: GroupID } | string) => list.removeGroup(read(answer).groupID),
    onGroupUpdated: (groupID: GroupID, given: Update | string) =>
      found((record: Update) =>
        list.update({ ...record, information: { ...record.information, udn: String(groupID) } }),
      )(given),
    onReset: () => list.reset(),
    onSetRemote: (isRemote: unknown) => setRemote(isTrue(isRemote)),
    onGetZigbeeStatusDone: (bridgeUDN: string) => sandbox.emit('global.getZigbeeStatusDone', bridgeUDN),
    onCheckNestAuth: (status: unknown) => session.nest_auth.set(String(status)),

    /** The thermostat account was unlinked. */
    onNestDeauth() {
      const text = (key: string) => sandbox.i18n.t(`dalu_devices:nest.${key}`);
      new sandbox.dom.CustomModal({
        title: text('title'),
        message: text('message'),
        popupClass: 'nestErrorPopup',
        buttons: [{ text: sandbox.i18n.t('app:buttons.ok'), extraClass: 'passiveBtn', width: '100%' }],
      });
      session.nest_auth.set('403');
      session.hasNest.remove();
      refreshDevices().catch(() => {});
    },
  });
}
