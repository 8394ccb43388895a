/**
 * Takes a device that was reset, or a group that was broken up, out of the rules. Import it only when needed: it
 * brings all of the rules' code.
 */
import { ask } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import { plugins } from '../../common/constants/services.ts';
import type { DeviceRecord } from '../../common/device_record.ts';
import { findInCloud, postWidgetMessage } from '../../rulebook/delivery/cloud.ts';
import { changeRules } from '../../rulebook/delivery/course.ts';
import { askDevices, type Road } from '../../rulebook/delivery/road.ts';
import { buildXMLForEmptyCalendar } from '../../rulebook/model/cloud_messages.ts';
import { nameInRules } from '../../rulebook/model/device_ids.ts';
import { forgetDevice, isIdOf, rulesWith } from '../../rulebook/model/forget.ts';
import type { StoredRule } from '../../rulebook/model/rows.ts';
import { isTriggered } from '../../rulebook/model/rule_types.ts';

type Information = DeviceRecord['information'];

const hasBridge = ({ udn }: Information): boolean => /^[a-z\d]+$/i.test(udn);

/** A reset doesn't reach the week that a bridge keeps for what stands behind it. */
async function clearCalendar(road: Road, device: Information): Promise<void> {
  if (road === 'home') return void (await askDevices(actions.DELETE_WEEKLY_CALENDAR, [nameInRules(device)]));
  const bridge = await findInCloud(String(device.bridgeUDN));
  await postWidgetMessage(buildXMLForEmptyCalendar(bridge.udn, bridge.macAddress, String(device.mac)));
}

/** Whether none of its rules is left, on the phone or in the devices. */
export const clearRulesOf = (device: Information): Promise<boolean> => forget(device, false);

/** The same. Its bridge is given the group's week, now empty, as after any other change. */
export const clearRulesOfGroup = (groupID: string): Promise<boolean> => forget({ udn: groupID }, true);

async function forget(device: Information, isGroup: boolean): Promise<boolean> {
  const name = nameInRules(device);
  await ask(plugins.DEVICE, actions.COPY_DB_SKELETON);

  let held: StoredRule[] | undefined;
  let hasNone = false;
  // Only a sensor's week tells of other devices. The rest keep theirs, and needn't even be there.
  const sharesTrigger = (id: string) =>
    held?.some(({ Type, rows }) => isTriggered(Type) && rows.some(({ DeviceID }) => DeviceID === id));
  const outcome = await changeRules(
    (file, isNewest) => {
      held = rulesWith(file, name);
      hasNone = isNewest && !held.length;
      return held.length || !hasBridge(device) ? forgetDevice(file, name) : undefined;
    },
    {
      isGone: id => (isIdOf(name, id) ? !isGroup : !sharesTrigger(id)),
      beforeWeeks: hasBridge(device) && !isGroup ? road => clearCalendar(road, device) : undefined,
    },
  );
  return hasNone || outcome === 'delivered';
}
