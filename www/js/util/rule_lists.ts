/** On the way to the rule list: rules whose firmware has come are enabled, and those without their sensor disabled. */
import { actions } from '../common/constants/actions.ts';
import { type ReturnPoint, returnPoints } from '../common/constants/rules.ts';
import { filePath } from '../common/pages.ts';
import { getVantorSensorUDN } from '../common/vantor.ts';
import { isAway } from '../common/whereabouts.ts';
import { changeRules, type Outcome } from '../rulebook/delivery/course.ts';
import { runnableRules } from '../rulebook/delivery/gates.ts';
import type { Road } from '../rulebook/delivery/road.ts';
import { isEnabled, type RulesFile } from '../rulebook/model/rows.ts';
import { getRulesListFromDB } from '../rulebook/store/read.ts';
import { hasRules, ruleSession } from '../rulebook/store/storage.ts';
import { getDevicesWithCallback, type ListedDevice } from './device_lists.ts';
import { hideModal } from './progress.ts';
import { tellUndelivered } from './rule_delivery.ts';
import { leaveFor, leaveForErrand, leaveForSettings } from './rule_exits.ts';

/** The sensor inputs of the modules that have nothing attached. */
export const checkVantorSensorState = (modules: readonly ListedDevice[]): string[] =>
  modules.filter(({ SensorPresent }) => `${SensorPresent}` === '0').map(({ udn }) => getVantorSensorUDN(udn));

/** The ids of the enabled rules that use one of them. */
export const checkEnabledRulesForVantorSensor = (
  { rules }: RulesFile,
  sensors: readonly string[],
): string[] =>
  rules
    .filter(rule => isEnabled(rule) && rule.rows.some(({ DeviceID }) => sensors.includes(DeviceID)))
    .map(({ RuleID }) => RuleID);

/** Those of the given rules that wait for a sensor which their module says it hasn't. */
export async function rulesWithoutSensor(file: RulesFile): Promise<string[]> {
  const modules = await new Promise<ListedDevice[]>(got =>
    getDevicesWithCallback(actions.SELECT_VANTOR, got),
  );
  return checkEnabledRulesForVantorSensor(file, checkVantorSensorState(modules));
}

export const disableVantorRules = (ids: string[]): Promise<Outcome> => changeRules(() => ({ disable: ids }));

export const setStatus_1_ToBlockedRule = (ids: string[]): Promise<Outcome> =>
  changeRules(() => ({ enable: ids }), { isUnblocking: true });

/** Reads the rules anew, and opens their list. */
export async function getRulesForEnabledList(): Promise<void> {
  const file = await getRulesListFromDB();
  if (!hasRules()) return leaveFor(filePath.CREATE_RULE);
  if (ruleSession.DeviceList.get() === '1') return leaveFor(filePath.DEVICE_LIST);
  if (!isAway()) {
    const ids = await rulesWithoutSensor(file);
    // A device that doesn't hear of it runs the rule again as soon as its sensor is back.
    if (ids.length && (await disableVantorRules(ids)) === 'undelivered') {
      hideModal();
      await tellUndelivered();
    }
  }
  leaveFor(filePath.ENABLED_RULES);
}

/** A rule that can't be delivered stays blocked, as the list then shows, and is tried again next time. */
export async function autoEnableBlockedRules({ rules }: RulesFile): Promise<void> {
  const passed = await runnableRules(rules.filter(({ isBlocked, rows }) => isBlocked && rows.length));
  if (passed.length) await setStatus_1_ToBlockedRule(passed.map(({ RuleID }) => RuleID));
  await getRulesForEnabledList();
}

/** Goes on from a file that was just fetched. */
export async function openRules(road: Road, goBack?: ReturnPoint): Promise<void> {
  const isAway = road === 'cloud';
  if (leaveForSettings(goBack)) return;
  if (isAway && leaveForErrand(goBack === returnPoints.EDIT_DEVICE_SETTING)) return;
  const file = await getRulesListFromDB();
  if (ruleSession.areRulesOld.get()) {
    // What can't be had isn't none.
    if (!hasRules()) throw new Error('No rules could be fetched.');
    return leaveFor(filePath.ENABLED_RULES);
  }
  if (hasRules()) return autoEnableBlockedRules(file);
  leaveFor(isAway && ruleSession.DeviceList.get() === '1' ? filePath.DEVICE_LIST : filePath.CREATE_RULE);
}
