/** Rules that were saved to wait for an update. Import it only when needed: it brings all of the rules' code. */
import { ask } from '../../../js/common/bridge.ts';
import { actions } from '../../../js/common/constants/actions.ts';
import { networkType } from '../../../js/common/constants/network.ts';
import { plugins } from '../../../js/common/constants/services.ts';
import { askNetworkType } from '../../../js/common/whereabouts.ts';
import { changeRules } from '../../../js/rulebook/delivery/course.ts';
import { runnableRules } from '../../../js/rulebook/delivery/gates.ts';

/** Only at home can the devices be asked what they run now. What stays blocked is tried on the way to the rule list. */
export async function enableBlockedRules(): Promise<void> {
  if ((await askNetworkType()) !== networkType.HOME_NETWORK) return;
  await ask(plugins.DEVICE, actions.COPY_DB_SKELETON);
  await changeRules(
    async ({ rules }) => {
      const passed = await runnableRules(rules.filter(({ isBlocked, rows }) => isBlocked && rows.length));
      return passed.length ? { enable: passed.map(({ RuleID }) => RuleID) } : undefined;
    },
    { isUnblocking: true },
  );
}
