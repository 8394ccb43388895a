/** The rules as a person works them, without the pages. Each opened page of the app has a copy of this of its own. */
import { ask } from '../../www/js/common/bridge.ts';
import { actions } from '../../www/js/common/constants/actions.ts';
import { plugins } from '../../www/js/common/constants/services.ts';
import { fetchRemoteLists, keepRemoteLists } from '../../www/js/rulebook/delivery/cloud.ts';
import { changeRules, type Outcome, syncRules } from '../../www/js/rulebook/delivery/course.ts';
import { findRoad } from '../../www/js/rulebook/delivery/road.ts';
import type { Change } from '../../www/js/rulebook/model/change.ts';
import type { FirmwareList } from '../../www/js/rulebook/model/firmware.ts';
import type { RuleRecord } from '../../www/js/rulebook/model/record.ts';
import { isEqual, listedRules, type RulesFile, type StoredRule } from '../../www/js/rulebook/model/rows.ts';
import { ruleToSave } from '../../www/js/rulebook/model/saving.ts';
import { getRulesListFromDB } from '../../www/js/rulebook/store/read.ts';
import { ruleLocal, ruleSession } from '../../www/js/rulebook/store/storage.ts';

export type Told = Outcome | 'no rules';

async function fetchLists(): Promise<void> {
  ruleSession.FIRMWARE_VERSION_DATA.set(await ask<FirmwareList>(plugins.APP, actions.GET_FW_VERSION));
  keepRemoteLists(await fetchRemoteLists());
}

export async function openRules(): Promise<Told> {
  try {
    await ask(plugins.DEVICE, actions.COPY_DB_SKELETON);
    const road = await findRoad();
    if (road === 'cloud') await fetchLists().catch(() => {});
    const outcome = await syncRules(road);
    await getRulesListFromDB();
    return outcome;
  } catch {
    return 'no rules';
  }
}

/** As the list shows them. */
export const listed = (): StoredRule[] => listedRules(ruleSession.RULES_DATA.get() ?? []);

/** As details and editors get them. */
export const readRules = async (): Promise<StoredRule[]> => (await getRulesListFromDB()).rules;

/** A page acts on the rule that it shows, or not at all. */
const isThere = ({ rules }: RulesFile, shown?: StoredRule): boolean =>
  !shown || rules.some(rule => isEqual(rule, shown));

/** `stored` is an edited rule as its editor got it. */
export const save = (record: RuleRecord, stored?: StoredRule): Promise<Outcome> =>
  changeRules(file => {
    const rule = isThere(file, stored) && ruleToSave(record, file, stored);
    return rule ? { put: [rule] } : undefined;
  });

/** From the details of a rule. */
const about = (shown: StoredRule, change: Change): Promise<Outcome> =>
  changeRules(file => (isThere(file, shown) ? change : undefined));

export const enable = (shown: StoredRule) => about(shown, { enable: [shown.RuleID] });
export const disable = (shown: StoredRule) => about(shown, { disable: [shown.RuleID] });
export const remove = (shown: StoredRule) => about(shown, { remove: [shown.RuleID] });

export { isFileOwed } from '../../www/js/rulebook/delivery/owed.ts';

/** The names of rules that came back disabled, as the person reads them. */
export const returned = (): string[] => ruleLocal.returnedRules.get() ?? [];

/** The notes of what is owed to devices. */
export const owed = (): string[] =>
  [ruleLocal.owedWeeks, ruleLocal.unsentRules].filter(entry => entry.get() !== null).map(({ key }) => key);
