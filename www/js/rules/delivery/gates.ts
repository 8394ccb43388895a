/** Whether a device's firmware can run a rule. A rule that it can't is stored blocked, and asked about again. */
import { ask } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import { configValue, ruleKinds } from '../../common/constants/rules.ts';
import { plugins } from '../../common/constants/services.ts';
import { reportError } from '../../common/log.ts';
import { session } from '../../common/storage.ts';
import { getOriginalVantorUDN, isVantorDevice } from '../../common/vantor.ts';
import { hostOf, isBehindBridge } from '../model/device_ids.ts';
import { answerFromList, type GateAnswer, hasBuild } from '../model/firmware.ts';
import { type DeviceRow, followsSun, type StoredRule } from '../model/rows.ts';
import { findRoad, RemoteAccessOff } from './road.ts';

/** Whether every device takes the whole file from the cloud, and makes its own week of it. */
export const setFirmwaresSupportFetchStoreRules = (): boolean =>
  session.FIRMWARE_VERSION_DATA.get()?.every(({ devicefirmware }) =>
    hasBuild(devicefirmware, configValue.FETCHSTORE_FW_SUPPORT),
  ) ?? false;

/** Away from home the firmware list answers. Fails only with `RemoteAccessOff`. */
async function askGate(udn: string, least: number, atHome: () => Promise<boolean>): Promise<GateAnswer> {
  try {
    if ((await findRoad()) === 'home') return `${await atHome()}`;
    return answerFromList(session.FIRMWARE_VERSION_DATA.get() ?? [], udn, least);
  } catch (error) {
    if (error instanceof RemoteAccessOff) throw error;
    reportError(error);
    return '';
  }
}

const shellSays = async (action: string, udn: string): Promise<boolean> =>
  String(await ask(plugins.DEVICE, action, [udn])) === 'true';

/** Sunrise and sunset. */
export const getFirmwareVersionSRSS = (udn: string): Promise<GateAnswer> =>
  askGate(udn, configValue.SRSS_FW_SUPPORT, async () => {
    const isSupported = await shellSays(actions.GET_FIRMWARE_VERSION_SRSS, udn);
    if (!isSupported) session.Unsupported_SRSS_FW.set('1');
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
    (modules ?? (await ask<Modules>(plugins.DEVICE, actions.SELECT_VANTOR)))
      .filter(module => hostOf(module.udn) === hostOf(udn))
      .every(({ firmwareVersion }) => hasBuild(firmwareVersion, configValue.VANTOR_FW_SUPPORT)),
  );

type Gate = (udn: string) => Promise<GateAnswer>;

/** The file doesn't tell which gate blocked a rule, so it has to pass all that concern it. */
function gatesOf(rule: StoredRule, row: DeviceRow): Gate[] {
  const hasOffset = followsSun(row) && (row.OnModeOffset || row.OffModeOffset);
  const isOwnDevice = !isBehindBridge(row.DeviceID);
  return [
    getFirmwareVersionSRSS,
    hasOffset && isOwnDevice && getFirmwareVersionOffset,
    rule.Type === ruleKinds.NOTIFY_ME && isOwnDevice && getFirmwareVersionMotionNotify,
    isVantorDevice(row.DeviceID) && getVantorFirmwareVersion,
  ].filter(gate => typeof gate === 'function');
}

/** Those of the rules that no device's firmware refuses. No device is asked the same thing twice. */
export async function runnableRules(rules: readonly StoredRule[]): Promise<StoredRule[]> {
  const answers = new Map<Gate, Map<string, Promise<GateAnswer>>>();
  const once = (gate: Gate, deviceId: string): Promise<GateAnswer> => {
    const udn = isVantorDevice(deviceId) ? getOriginalVantorUDN(deviceId) : hostOf(deviceId);
    const known = answers.get(gate) ?? new Map();
    answers.set(gate, known.set(udn, known.get(udn) ?? gate(udn)));
    return known.get(udn);
  };
  const verdicts = await Promise.all(
    rules.map(rule =>
      Promise.all(rule.rows.flatMap(row => gatesOf(rule, row).map(gate => once(gate, row.DeviceID)))),
    ),
  );
  return rules.filter((_, at) => !verdicts[at]!.includes('false'));
}
