/** The devices that rules can name: at home from the shell, away from it from the cloud service's lists. */

import { items } from '../../../lang/lang.ts';
import { actions } from '../../common/constants/actions.ts';
import { sensorModelOf, tamaruModelCodes } from '../../common/constants/bridge_devices.ts';
import { productName } from '../../common/constants/rules.ts';
import type { DeviceRecord } from '../../common/device_record.ts';
import { type Entry, session } from '../../common/storage.ts';
import { plainText } from '../../common/text.ts';
import { isAway } from '../../common/whereabouts.ts';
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
  return wDevices[action] as Found[];
};

/** The shell has no list of these. The device list left its own. */
const behindBridge = (modelCode: string, ProductName: string) => async (): Promise<Found[]> =>
  Object.values(session.SFW_DEVICE_LIST.get() ?? {}).flatMap(device => {
    const { friendlyName, information } = device as { friendlyName: string } & Partial<DeviceRecord>;
    if (!information || sensorModelOf(`${information.modelCode}`) !== modelCode) return [];
    return { udn: `${information.bridgeUDN}:${information.udn}`, friendlyName, ProductName };
  });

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
  bulbs: { home: fromShell(actions.SELECT_LED_DEVICES), away: [ruleSession.LED_DATA] },
  motionSensors: {
    home: fromShell(actions.SELECT_SENSORS),
    away: [ruleSession.PIR_DATA, ruleSession.SENSOR_DATA],
  },
  thermostats: { home: fromShell(actions.SELECT_NEST_DEVICES), away: [ruleSession.NEST_DATA] },
  fobs: {
    home: behindBridge(tamaruModelCodes.KEYFOB, productName.FOB_SENSORS),
    away: [ruleSession.FOB_DATA],
  },
  doors: {
    home: behindBridge(tamaruModelCodes.DOORWINDOWS, productName.DW_SENSORS),
    away: [ruleSession.DWSENSOR_DATA],
  },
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
  return (
    listed
      // The shell says "no bulbs" by a list with a single 0.
      .filter(device => device?.udn && isFit(device))
      .map(({ udn, friendlyName, groupID, bridgeUDN, ProductName }) => {
        const id = (list === 'bulbs' && groupID) || udn;
        const name = friendlyName || knownName(id) || plainText(kindNames[list] ?? items.Sensor);
        return list === 'bulbs' ? { id, name, bridgeUDN } : { id, name, ProductName };
      })
  );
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
