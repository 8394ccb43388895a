/** The devices that rules can name: at home from the shell, away from it from the cloud service's lists. */

import { items } from '../../../lang/lang.ts';
import { actions } from '../../common/constants/actions.ts';
import { sensorModelOf, tamaruModelCodes } from '../../common/constants/bridge_devices.ts';
import type { DeviceRecord } from '../../common/device_record.ts';
import { type Entry, session } from '../../common/storage.ts';
import { plainText } from '../../common/text.ts';
import { isAway } from '../../common/whereabouts.ts';
import { productOf } from '../../rulebook/model/cloud_lists.ts';
import { isBehindBridge, nameInRules, partOf } from '../../rulebook/model/device_ids.ts';
import type { Offered } from '../../rulebook/model/entries.ts';
import type { DeviceList } from '../../rulebook/model/kind_table.ts';
import { ruleSession } from '../../rulebook/store/storage.ts';
import { getDevices, type ListedDevice, wDevices } from '../../util/device_lists.ts';
import { reportError } from '../../util/log.ts';
import { storeRemoteValue } from '../../util/remote_lists.ts';
import { knownName, remember } from './known_devices.ts';

type Found = ListedDevice & { bridgeUDN?: string; ProductName?: string; groupID?: string };

const fromShell = (action: string) => async (): Promise<Found[]> => {
  await getDevices(action);
  // The shell says "no bulbs" by a list with a single 0.
  return (wDevices[action] as Found[]).filter(device => device?.udn);
};

/** What the device list has left of a device or a group. */
interface Left {
  friendlyName: string;
  /** A number, when the group was made on this phone. */
  groupID?: string | number;
  groupName?: string;
  information: DeviceRecord['information'];
}

const leftByList = (): Left[] =>
  (Object.values(session.SFW_DEVICE_LIST.get() ?? {}) as Left[]).filter(left => left.information?.udn);

/** The shell may call it as its bridge does, or as rules do. */
function leftOf({ udn }: Found, all: Left[]): Left | undefined {
  const name = isBehindBridge(udn) ? partOf(udn) : udn;
  return all.find(({ information }) => [information.udn, nameInRules(information)].includes(name));
}

const asSensor = ({ friendlyName, information }: Left): Found => ({
  udn: `${information.bridgeUDN}:${nameInRules(information)}`,
  friendlyName,
  ProductName: productOf(`${information.modelCode}`),
});

async function motionSensors(): Promise<Found[]> {
  const all = leftByList();
  const listed = await fromShell(actions.SELECT_SENSORS)();
  return listed.flatMap(sensor => {
    const left = leftOf(sensor, all);
    if (left?.information.bridgeUDN) return asSensor(left);
    // No rule can name what a person has hidden behind a bridge.
    return sensor.udn.startsWith('uuid:') ? sensor : [];
  });
}

/** A group stands for its bulbs. */
async function bulbs(): Promise<Found[]> {
  const all = leftByList();
  const listed = await fromShell(actions.SELECT_LED_DEVICES)();
  // A bulb that a person has hidden is missing there, and its bridge isn't.
  const [bridge] = all.flatMap(({ information: { udn, bridgeUDN } }) =>
    isBehindBridge(udn) ? udn : bridgeUDN || [],
  );
  return listed.map(bulb => {
    const { information, groupID, groupName = '' } = leftOf(bulb, all) ?? {};
    const bridgeUDN = bulb.bridgeUDN || information?.bridgeUDN || bridge;
    if (!bridgeUDN) throw new Error('The device list has yet to find the bridge');
    const udn = isBehindBridge(bulb.udn) ? partOf(bulb.udn) : bulb.udn;
    const own = groupID ? { groupID: String(groupID), friendlyName: groupName } : {};
    return { ...bulb, udn, bridgeUDN, ...own };
  });
}

/** The shell has no list of these. */
const fromDeviceList = (modelCode: string) => async (): Promise<Found[]> =>
  leftByList()
    .filter(({ information }) => sensorModelOf(`${information.modelCode}`) === modelCode)
    .map(asSensor);

function storedIn({ key, get }: Pick<Entry<Found[]>, 'key' | 'get'>): Found[] {
  const stored = get();
  if (!stored) throw new Error(`The cloud service has not told ${key}`);
  return stored;
}

interface Source {
  home(): Promise<Found[]>;
  away: Pick<Entry<Found[]>, 'key' | 'get'>[];
  isFit?(device: Found): boolean;
}

const modules = { home: fromShell(actions.SELECT_VANTOR), away: [ruleSession.VANTOR_DATA] };

const sources: Record<DeviceList, Source> = {
  switches: { home: fromShell(actions.SELECT_SWITCHES), away: [ruleSession.SWITCH_DATA] },
  energySwitches: { home: fromShell(actions.SELECT_ORLANTS), away: [ruleSession.ORLANT_DATA] },
  relays: modules,
  moduleSensors: { ...modules, isFit: ({ SensorPresent }) => `${SensorPresent}` === '1' },
  bulbs: { home: bulbs, away: [ruleSession.LED_DATA] },
  motionSensors: { home: motionSensors, away: [ruleSession.PIR_DATA, ruleSession.SENSOR_DATA] },
  thermostats: { home: fromShell(actions.SELECT_NEST_DEVICES), away: [ruleSession.NEST_DATA] },
  fobs: { home: fromDeviceList(tamaruModelCodes.KEYFOB), away: [ruleSession.FOB_DATA] },
  doors: { home: fromDeviceList(tamaruModelCodes.DOORWINDOWS), away: [ruleSession.DWSENSOR_DATA] },
};

/** What a device without a name is called. Any other is a sensor. */
const kindNames: Partial<Record<DeviceList, string>> = {
  switches: items.DefaultName_DaluSwitch,
  energySwitches: items.DefaultName_DaluOrlant,
  relays: items.DefaultName_DaluVantor,
  moduleSensors: items.DefaultName_DaluVantor,
  bulbs: items.dimmableLight,
  motionSensors: items.DefaultName_DaluMotion,
};

async function offered(list: DeviceList): Promise<Offered[]> {
  const { home, away, isFit = () => true } = sources[list];
  const listed = isAway() ? away.flatMap(entry => storedIn(entry)) : await home();
  const devices = listed.filter(isFit).map(({ udn, friendlyName, groupID, bridgeUDN, ProductName }) => {
    const id = (list === 'bulbs' && groupID) || udn;
    const name = friendlyName || knownName(id) || plainText(kindNames[list] ?? items.Sensor);
    return list === 'bulbs' ? { id, name, bridgeUDN } : { id, name, ProductName };
  });
  return [...new Map(devices.map(device => [device.id, device])).values()];
}

export interface Search {
  devices: Offered[];
  /** Otherwise some list can't be had, and what isn't found may be there all the same. */
  isComplete: boolean;
}

/** For another search. Away from home the lists come only on the way into the rules. */
export async function renewLists(): Promise<void> {
  if (isAway()) await storeRemoteValue();
}

let renewing: Promise<void> | undefined;

/** List by list, as they are now. From then on `nameOf` and `iconOf` know them. It never fails. */
export async function findDevices(...lists: DeviceList[]): Promise<Search> {
  const hasLeftHome = isAway() && ruleSession.REMOTE_CALL_NETWORKTYPE.get() === null;
  if (hasLeftHome) {
    renewing ??= renewLists();
    await renewing;
  }
  const found = await Promise.all(lists.map(list => offered(list).catch(reportError)));
  for (const [at, devices] of found.entries()) if (devices) remember(devices, lists[at]);
  return { devices: found.flatMap(devices => devices ?? []), isComplete: found.every(Boolean) };
}
