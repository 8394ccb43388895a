/** What is left of the rules when a device has been reset. */
import { codeType, dayId, ruleKinds } from '../../common/constants/rules.ts';
import { isVantorDevice } from '../../common/vantor.ts';
import type { Change } from './change.ts';
import { hostOf, isBehindBridge, partOf } from './device_ids.ts';
import type { DeviceRow, RulesFile, StoredRule } from './rows.ts';
import { isTriggered } from './rule_types.ts';

/** Whether a row's id is one of the forms that a listed device goes by. */
export function isIdOf(udn: string, deviceId: string): boolean {
  if (isVantorDevice(udn)) return hostOf(deviceId) === hostOf(udn);
  const own = isBehindBridge(deviceId) ? partOf(deviceId) : deviceId;
  return own.toLowerCase() === udn.toLowerCase();
}

export const rulesWith = ({ rules }: RulesFile, udn: string): StoredRule[] =>
  rules.filter(({ rows }) => rows.some(({ DeviceID }) => isIdOf(udn, DeviceID)));

/** Older apps gave a sensor a row for each day. */
const setsOff = ({ DayID, Type }: DeviceRow): boolean =>
  DayID === dayId.CONDITION || Type === codeType.E_SENSOR;

/** Nothing is left of a rule that could no longer be set off, or would have nothing to do. */
function without(rule: StoredRule, udn: string): StoredRule | undefined {
  if (rule.Type === ruleKinds.MOTION_CONTROLLED && udn.includes('Sensor')) return undefined;
  const rows = rule.rows.filter(({ DeviceID }) => !isIdOf(udn, DeviceID));
  const works = isTriggered(rule.Type) ? rows.some(setsOff) && !rows.every(setsOff) : rows.length > 0;
  const pairs = rule.pairs?.filter(pair => !isIdOf(udn, pair.DeviceID) && !isIdOf(udn, pair.SensorID));
  return works ? { ...rule, rows, pairs } : undefined;
}

/** Rules that had no device even before go too. */
export function forgetDevice(file: RulesFile, udn: string): Required<Pick<Change, 'remove' | 'put'>> {
  const concerned = [...rulesWith(file, udn), ...file.rules.filter(({ rows }) => !rows.length)];
  return {
    remove: concerned.map(({ RuleID }) => RuleID),
    put: concerned.flatMap(rule => without(rule, udn) ?? []),
  };
}
