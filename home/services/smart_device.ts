/*
 * Answers the app's calls about single devices and groups. Reads such as `getDevice` wait for the
 * device through `reach` and answer directly. Changes go through `change`, which queues the work
 * under a key, lets a faulty device delay or stop it, and then reports through the phone's news;
 * blobs have a similar path of their own. Since failures of a change are reported there too, its
 * caller gets no error for a refusal.
 */
import { actions } from '../../www/js/common/constants/actions.ts';
import { Blobs } from '../devices/blobs.ts';
import { asTexts, type Device, type Values } from '../devices/device.ts';
import { type Group, membersOf, regroup } from '../devices/groups.ts';
import { spreadCost } from '../devices/orlant.ts';
import { PartnerRefusal, pause, Refusal, silence } from '../faults.ts';
import type { Home } from '../home.ts';
import { reset } from './reset.ts';
import { thermostats } from './rule_devices.ts';
import { later, listed, type Service } from './service.ts';

type Information = { udn: string };

/**
 * The app hears what came of a change not as the answer of its call but through `onDeviceChanged`, under the
 * key of a device, a group or a bridge. Then it gets the new records. When a state changes,
 * some shells send those alone.
 */
function change(home: Home, key: string, concerned: Device[], work: () => Device[], state?: object): void {
  // A call that gets nowhere has no answer.
  if (!home.phone.reachesDevices) return;
  // Work under one key runs in turn. The faults are read inside, so a device that breaks while its
  // call waits is treated as broken.
  home.devices.inOrder(key, async () => {
    // The first faulty device among those concerned decides for the whole change. For a group the
    // bridge is at the head of the list, so its fault comes before a bulb's.
    const faulty = concerned.find(({ fault }) => fault);
    const fault = faulty?.fault;
    await pause(fault);
    if (faulty?.isSilent) return;
    let changed: Device[];
    try {
      // An empty list stands for a device that isn't there. `work` must not run then, as it counts
      // on having one.
      if (!concerned.length || fault === 'refuse') throw new Refusal('refused');
      changed = work();
    } catch (error) {
      // Just refusals become answers to the app. Anything else is an error in the program and is
      // passed on.
      if (!(error instanceof Refusal)) throw error;
      if (error instanceof PartnerRefusal)
        home.phone.news.tell('onNestErrorCode', error.status, error.type, error.message);
      else home.phone.news.tell('onDeviceChanged', key, JSON.stringify({ success: 'false' }));
      return;
    }
    // For a state change there are three manners: an answer followed by a record, a record alone,
    // or an answer marked `onDeviceUpdated` with no record. If both settings are on, the record
    // alone wins. Changes without a state get the plain answer whatever the settings.
    const { recordAlone, noticeAlone } = home.phone.settings;
    const isNotice = state && noticeAlone && !recordAlone;
    const answer = { success: 'true', ...(isNotice && { onDeviceUpdated: true }) };
    if (!state || !recordAlone) home.phone.news.tell('onDeviceChanged', key, JSON.stringify(answer));
    // The other phones in the home hear of the change too. For a state change they get the update
    // without a list of names, while the calling phone is given the names of what it set. Without
    // a state, all phones learn the device anew.
    for (const phone of home.phones)
      for (const device of changed)
        if (!state) phone.news.learn(device);
        else if (phone !== home.phone) phone.news.updated(device);
        else if (!isNotice) phone.news.updated(device, Object.keys(state ?? {}));
  });
}

const changeDevice = (home: Home, { udn }: Information, work: (device: Device) => void, state?: object) => {
  const device = home.devices.get(udn);
  const report = () => {
    work(device!);
    return [device!];
  };
  // A missing device is passed as an empty list, which `change` refuses before it calls `report`;
  // that is why `report` can take the device for granted.
  change(home, udn, device ? [device] : [], report, state);
};

/** Answered like a change, in its turn, though no record follows. */
function useBlobs(home: Home, udn: string, work: (blobs: Values) => object): void {
  const device = home.devices.get(udn);
  home.devices.inOrder(udn, async () => {
    await pause(device?.fault);
    // Checked in its turn and after the pause, not before queueing as in `change`, so a phone that
    // loses its way meanwhile gets no answer.
    if (device?.isSilent || !home.phone.reachesDevices) return;
    const isDone = device && device.fault !== 'refuse';
    // `work` runs while the answer is put together, and what it returns goes into that same
    // answer. For a missing or refusing device it isn't run at all.
    const answer = isDone ? { success: 'true', ...work(device.part(Blobs).values) } : { success: 'false' };
    home.phone.news.tell('onDeviceChanged', udn, JSON.stringify(answer));
  });
}

/** Resolves when the device has answered. */
export async function reach(home: Home, { udn }: Information): Promise<Device> {
  const device = home.devices.find(udn);
  await pause(device.fault);
  // Silence is looked at before refusal: a device that can't be heard can't refuse either.
  if (device.isSilent || !home.phone.reachesDevices) return silence();
  if (device.fault === 'refuse') throw new Refusal('refused');
  return device;
}

/** It is the bridge that keeps a group, so a bulb without power can be put in and taken out. */
function changeGroup(home: Home, bridgeUDN: string, group: Group): void {
  const { devices } = home;
  // Takes in the present members as well as the named ones, since those that drop out are
  // concerned too. A bulb in both lists appears twice, which does no harm, as the list is just
  // searched for faults.
  const bulbs = [...membersOf(devices, group.groupID), ...group.deviceID.map(udn => devices.find(udn))];
  // Bulbs without power are left out here so that their faults don't hold up the change. `regroup`
  // still deals with them.
  change(home, bridgeUDN, [devices.find(bridgeUDN), ...bulbs.filter(({ hasPower }) => hasPower)], () => {
    const changed = regroup(devices, group);
    // Thrown inside the work, so the app hears it as `success: 'false'` under the bridge's key.
    if (!changed.length) throw new Refusal(`No such group: ${group.groupID}`);
    return changed;
  });
}

export const smartDevice: Service = {
  getDevices: (home, _args, { page }) => listed(home, home.phone.news.list(page)),

  getDevice: async (home, [information]: [Information]) => {
    const device = await reach(home, information);
    // Kinds that measure something bring their values up to date before these are read.
    device.kind.measure?.(device);
    const { attributes, deviceCapabilities } = device.record;
    const { readForm } = home.phone.settings;
    if (readForm === 'record') return device.record;
    // If a name is in both, the capability's value wins.
    const values = { ...attributes, ...deviceCapabilities };
    if (readForm === 'values') return values;
    // The remaining form wraps each value and sends the whole as text: `binaryState` of '1'
    // becomes `{"binaryState":{"value":"1"}}`.
    const entries = Object.entries(values).map(([name, value]) => [name, { value }]);
    return { attributeList: JSON.stringify(Object.fromEntries(entries)) };
  },

  findBulb: async (home, [information]: [Information]) => {
    await reach(home, information);
  },

  setDeviceState: (home, [information, data]: [Information, object]) => {
    const set = (device: Device) => {
      // The device takes its new state first, and then the cost is spread over all devices from
      // the same data.
      device.obey(asTexts(data));
      spreadCost(device, home.devices.all, asTexts(data));
    };
    changeDevice(home, information, set, data);
  },

  // Passes no state, so the phones learn the whole device again instead of getting an update.
  setDeviceProperties: (home, [information, data]: [Information, object]) =>
    changeDevice(home, information, ({ record }) => Object.assign(record.properties, asTexts(data))),

  setBlobStorageData: (home, [udn, data]: [string, object]) =>
    useBlobs(home, udn, blobs => {
      Object.assign(blobs, asTexts(data));
      return {};
    }),

  getBlobStorageData: (home, [udn, wanted]: [string, object]) =>
    useBlobs(home, udn, blobs => {
      // Just the names in `wanted` matter, not their values. Names that the device doesn't have
      // are left out, and if none is left the answer is a success without `data`.
      const entries = Object.entries(blobs).filter(([name]) => name in wanted);
      return entries.length
        ? { data: Object.fromEntries(entries.map(([name, value]) => [name, { value }])) }
        : {};
    }),

  /** A bulb without power misses it, and the others don't wait for that one. */
  setGroupState: (
    home,
    [{ udn: groupID, bridgeUDN }, data]: [Information & { bridgeUDN: string }, object],
  ) => {
    const members = membersOf(home.devices, groupID).filter(({ hasPower }) => hasPower);
    const changeAll = () => {
      // The bridge is in the list of those concerned, so `change` wouldn't notice a group without
      // powered members. This check does.
      if (!members.length) throw new Refusal(`Nobody in group ${groupID}`);
      for (const member of members) member.change(asTexts(data));
      return members;
    };
    change(home, groupID, [home.devices.find(bridgeUDN), ...members], changeAll, data);
  },

  addToGroup: (home, [bridgeUDN, group]: [string, Group]) => changeGroup(home, bridgeUDN, group),

  // An empty member list under the group's id takes everybody out, because the list stands for the
  // whole group.
  removeFromGroup: (home, [bridgeUDN, groupID]: [string, string]) =>
    changeGroup(home, bridgeUDN, { groupID, deviceID: [] }),

  // The device has to answer first, so a refusing or silent one is not reset.
  resetDevice: async (home, [type, information, settings]: [string, Information, object?]) =>
    reset(home, await reach(home, information), type, settings),

  /** Answered by the devices' records alone. */
  refreshDevices: home => {
    // The records go out through the news, and the call itself is left open with `later`.
    home.phone.news.refresh();
    return later;
  },

  hideDevice: (home, [information]: [Information]) => {
    // Written straight into the record without reaching the device, so it works for a faulty one
    // too, and nothing is reported.
    home.devices.find(information.udn).record.properties.hide = '1';
  },

  hideGroup: (home, [groupID]: [string]) => {
    for (const { record } of membersOf(home.devices, groupID)) record.properties.hide = '1';
  },

  /** Leaves a mark on the phone, and calls nobody. */
  callEmeregencyContact: (home, [contact]: [{ Number: string }]) => {
    home.phone.opened.push(`tel:${contact.Number}`);
  },

  appRecovery: () => undefined,

  [actions.SELECT_NEST_DEVICES]: thermostats,

  areNestFirmwareSupported: () => true,
};
