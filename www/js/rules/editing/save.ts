/** Saving, enabling, disabling and deleting a rule, from the tap to the next page or the message. */
import { items } from '../../../lang/lang.ts';
import { deliverRules } from '../../util/rule_delivery.ts';
import type { Outcome } from '../delivery/course.ts';
import type { RuleRecord } from '../model/record.ts';
import { nextRuleId, type StoredRule } from '../model/rows.ts';
import { toStored } from '../model/stored.ts';

/** A rule as a page shows it. */
export type Shown = Pick<StoredRule, 'RuleID' | 'Name' | 'Type'>;

export const saveRule = (record: RuleRecord): Promise<Outcome> =>
  deliverRules(file => {
    const rule = toStored(record, record.id ? `${record.id}` : nextRuleId(file));
    return rule && { put: [rule] };
  });

export const enableRule = ({ RuleID }: Shown): Promise<Outcome> =>
  deliverRules(() => ({ enable: [RuleID] }), { status: items.RULE_STATUS_AUTO_ENABLING_RULES });

export const disableRule = ({ RuleID }: Shown): Promise<Outcome> =>
  deliverRules(() => ({ disable: [RuleID] }), { status: items.RULE_STATUS_AUTO_DISABLING_RULES });

export const deleteRule = ({ RuleID }: Shown): Promise<Outcome> =>
  deliverRules(() => ({ remove: [RuleID] }), { status: items.RULE_STATUS_DELETING_RULE });
