/** The devices that rules can name: at home from the shell, away from it from the cloud service's lists. */

import { items } from '../../../lang/lang.ts';
import { actions } from '../../common/constants/actions.ts';
import { sensorModelOf, tamaruModelCodes } from '../../common/constants/bridge_devices.ts';
import { productName } from '../../common/constants/rules.ts';
import type { DeviceRecord } from '../../common/device_record.ts';
import { type Entry, session } from '../../common/storage.ts';
import { plainText } from '../../common/text.ts';
import type { Offered } from '../../rulebook/model/entries.ts';
import type { DeviceList } from '../../rulebook/model/kind_table.ts';
import { ruleSession } from '../../rulebook/store/storage.ts';
import { getDevices, type ListedDevice, wDevices } from '../../util/device_lists.ts';
import { reportError } from '../../util/log.ts';
import { remember } from './known_devices.ts';

type Found = ListedDevice & { bridgeUDN?: string; ProductName?: string; groupID?: string };

const fromShell = (action: string) => async (): Promise<Found[]> => {
  try {
    await getDevices(action);
    // The list of bulbs says "none" by holding a single 0.
    return (wDevices[action] as Found[]).filter(({ udn }) => udn);
  } catch (error) {
    reportError(error);
    return [];
  }
};

/** The shell has no list of these. The device list left its own. */
const behindBridge = (modelCode: string, ProductName: string) => async (): Promise<Found[]> =>
  Object.values(session.SFW_DEVICE_LIST.get() ?? {}).flatMap(device => {
    const { friendlyName, information } = device as { friendlyName: string } & Partial<DeviceRecord>;
    if (!information || sensorModelOf(information.modelCode) !== modelCode) return [];
    return { udn: `${information.bridgeUDN}:${information.udn}`, friendlyName, ProductName };
  });

interface Source {
  home(): Promise<Found[]>;
  away: Pick<Entry<Found[]>, 'get'>[];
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

async function offered(list: DeviceList): Promise<Offered[]> {
  const { home, away, isFit = () => true } = sources[list];
  const found =
    session.REMOTE_MODE.get() === 'true' ? away.flatMap(entry => entry.get() ?? []) : await home();
  return found
    .filter(isFit)
    .map(({ udn, friendlyName: name, groupID, bridgeUDN, ProductName }) =>
      list === 'bulbs'
        ? { id: groupID || udn, name: name || plainText(items.dimmableLight), bridgeUDN }
        : { id: udn, name, ProductName },
    );
}

/**
 * List by list, as they are now. From then on `nameOf` and `iconOf` know them. It never fails: a list that can't
 * be had counts as empty.
 */
export async function findDevices(...lists: DeviceList[]): Promise<Offered[]> {
  const found = await Promise.all(lists.map(offered));
  for (const [at, devices] of found.entries()) remember(devices, lists[at]);
  return found.flat();
}
