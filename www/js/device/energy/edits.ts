/** What the energy switch's settings pages hand to each other. */
import type { DeviceRecord } from '../../common/device_record.ts';
import { session } from '../../common/storage.ts';

export function discardThreshold(): void {
  session.DEVICE_EDIT_DALU_POWER_THRESHOLD.remove();
  session.THRESHOLD_IS_AUTO_SET.remove();
  session.THRESHOLD_RESET.remove();
}

/** Leaves a threshold for the person to save, with the flag that says where it comes from. */
export function proposeThreshold(
  milliwatts: number,
  flag?: 'THRESHOLD_IS_AUTO_SET' | 'THRESHOLD_RESET',
): void {
  discardThreshold();
  session.DEVICE_EDIT_DALU_POWER_THRESHOLD.set(String(milliwatts));
  if (flag) session[flag].set('true');
}

export function cleanSessionData(): void {
  session.DATA_EXPORT_EMAIL_ADDRESS.remove();
  session.DATA_EXPORT_SAVED_ADDRESS.remove();
  session.DATA_EXPORT_SCHEDULE_MODE.remove();
  session.DATA_EXPORT_LAST_EMAIL.remove();
}

export function discardEdits(): void {
  discardThreshold();
  cleanSessionData();
  session.DEVICE_EDIT_DALU_COST_PER_KWH.remove();
  session.DEVICE_EDIT_DALU_CURRENCY.remove();
  session.DEVICE_EDIT_DALU_READ_CURRENCY.remove();
  session.DEVICE_EDIT_DALU_CURRENCY_SYMBOL.remove();
}

/** The pages can be left in many ways, and nothing of an earlier visit may reach this switch. */
export function beginEdits(record: DeviceRecord): void {
  const { information, properties } = record;
  discardEdits();
  session.DEVICE_EDIT_DALU_POWER_NOW.remove();
  session.DEVICE_EDIT_DALU_RECORD.set({ information, properties, attributes: {}, deviceCapabilities: {} });
  session.DEVICE_EDIT_DALU_UDN.set(information.udn);
  session.DEVICE_EDIT_DALU_MAC.set(information.mac ?? '');
  session.DEVICE_EDIT_DALU_PLUGIN_ID.set(String(information['pluginID'] ?? ''));
  session.DEVICE_EDIT_DALU_FRIENDLY_NAME.set(String(properties['friendlyName'] ?? ''));
}
