/** Whether a device's firmware can run a rule. A rule that it can't is stored blocked, and asked about again. */
import { ask } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import { codeType, configValue, ruleKinds } from '../../common/constants/rules.ts';
import { plugins } from '../../common/constants/services.ts';
import { reportError } from '../../common/log.ts';
import { readList } from '../../common/shell.ts';
import { getOriginalVantorUDN, isVantorDevice } from '../../common/vantor.ts';
import { hostOf, isBehindBridge } from '../model/device_ids.ts';
import { answerFromList, type GateAnswer, hasBuild } from '../model/firmware.ts';
import { type DeviceRow, followsSun, type StoredRule } from '../model/rows.ts';
import { ruleSession } from '../store/storage.ts';
import { findRoad, RemoteAccessOff } from './road.ts';

/** Whether every device fetches and stores the rules itself. */
export const setFirmwaresSupportFetchStoreRules = (): boolean =>
  ruleSession.FIRMWARE_VERSION_DATA.get()?.every(({ devicefirmware }) =>
    hasBuild(devicefirmware, configValue.FETCHSTORE_FW_SUPPORT),
  ) ?? false;

/** Away from home the firmware list answers. Fails only with `RemoteAccessOff`. */
async function askGate(udn: string, least: number, atHome: () => Promise<boolean>): Promise<GateAnswer> {
  try {
    if ((await findRoad()) === 'home') return `${await atHome()}`;
    return answerFromList(ruleSession.FIRMWARE_VERSION_DATA.get() ?? [], udn, least);
  } catch (error) {
    if (error instanceof RemoteAccessOff) throw error;
    reportError(error);
    return '';
  }
}

/** Only a plain yes lets a rule run. */
const shellSays = async (action: string, udn: string): Promise<boolean> =>
  String(await ask(plugins.DEVICE, action, [udn])) === 'true';

/** Sunrise and sunset. */
export const getFirmwareVersionSRSS = (udn: string): Promise<GateAnswer> =>
  askGate(udn, configValue.SRSS_FW_SUPPORT, async () => {
    const isSupported = await shellSays(actions.GET_FIRMWARE_VERSION_SRSS, udn);
    if (!isSupported) ruleSession.Unsupported_SRSS_FW.set('1');
    return isSupported;
  });

/** Offsets from sunrise and sunset. */
export const getFirmwareVersionOffset = (udn: string): Promise<GateAnswer> =>
  askGate(udn, configValue.SO_FW_SUPPORT, () => shellSays(actions.GET_FIRMWARE_VERSION_SRSS_OFFSET, udn));

export const getFirmwareVersionMotionNotify = (udn: string): Promise<GateAnswer> =>
  askGate(udn, configValue.MOTION_NOTIFY_FW_SUPPORT, () =>
    shellSays(actions.MOTION_NOTIFY_FW_VER_CHECK, udn),
  );

type Modules = readonly { udn: string; firmwareVersion?: string }[];

/** Rules of a module. Without records of the modules, the shell is asked for them. */
export const getVantorFirmwareVersion = (udn: string, modules?: Modules): Promise<GateAnswer> =>
  askGate(udn, configValue.VANTOR_FW_SUPPORT, async () =>
    (modules ?? readList<Modules[number]>(await ask(plugins.DEVICE, actions.SELECT_VANTOR)))
      .filter(module => hostOf(module.udn) === hostOf(udn))
      .every(({ firmwareVersion }) => hasBuild(firmwareVersion, configValue.VANTOR_FW_SUPPORT)),
  );

/** In the order in which a person is told of them. */
const gates = {
  away: getFirmwareVersionOffset,
  offset: getFirmwareVersionOffset,
  motionNotify: getFirmwareVersionMotionNotify,
  moduleSensor: (udn: string) => getVantorFirmwareVersion(udn),
  sun: getFirmwareVersionSRSS,
};

/** What older firmware can't do. */
export type Feature = keyof typeof gates;

const features = Object.keys(gates) as Feature[];

type Needs = (rule: StoredRule, row: DeviceRow) => Record<Feature, boolean>;

const needsOf: Needs = ({ Type }, row) => {
  const sun = followsSun(row) && row.Type !== codeType.E_THERMOSTAT;
  const isOwnDevice = !isBehindBridge(row.DeviceID);
  return {
    away: Type === ruleKinds.AWAY_MODE && isOwnDevice,
    offset: sun && isOwnDevice && Boolean(row.OnModeOffset || row.OffModeOffset),
    motionNotify: Type === ruleKinds.NOTIFY_ME && isOwnDevice,
    moduleSensor: row.Type === codeType.E_SENSOR && isVantorDevice(row.DeviceID),
    sun,
  };
};

/** For each rule the first thing that a device's firmware refuses. No device is asked the same thing twice. */
function lacksOf(rules: readonly StoredRule[], needs: Needs): Promise<(Feature | undefined)[]> {
  const answers = new Map<string, Promise<GateAnswer>>();
  const refuses = async (feature: Feature, deviceId: string): Promise<boolean> => {
    const udn = isVantorDevice(deviceId) ? getOriginalVantorUDN(deviceId) : hostOf(deviceId);
    const question = `${feature} ${udn}`;
    if (!answers.has(question)) answers.set(question, gates[feature](udn));
    return (await answers.get(question)) === 'false';
  };
  return Promise.all(
    rules.map(async rule => {
      const asked = features.flatMap(feature =>
        rule.rows.filter(row => needs(rule, row)[feature]).map(({ DeviceID }) => ({ feature, DeviceID })),
      );
      const refusals = await Promise.all(asked.map(({ feature, DeviceID }) => refuses(feature, DeviceID)));
      return asked[refusals.indexOf(true)]?.feature;
    }),
  );
}

/** What keeps a rule from running now. A device that doesn't answer counts as able. */
export const lackingFeature = async (rule: StoredRule): Promise<Feature | undefined> =>
  (await lacksOf([rule], needsOf))[0];

/** Those of the blocked rules that can run. The file doesn't tell which gate an older app blocked one at. */
export async function runnableRules(rules: readonly StoredRule[]): Promise<StoredRule[]> {
  const lacks = await lacksOf(rules, (rule, row) => ({ ...needsOf(rule, row), sun: true }));
  return rules.filter((_, at) => !lacks[at]);
}
