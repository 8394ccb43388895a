/** What each type of reset does to a device, and what the shell answers. */
import { rulesOf } from '../devices/appliance_rules.ts';
import { asTexts, type Device, type Values } from '../devices/device.ts';
import { clearUsage, orlant, thresholdResets } from '../devices/orlant.ts';
import { Refusal } from '../faults.ts';
import type { Home } from '../home.ts';

interface Reset {
  resetType: string;
  isAtHomeOnly?: boolean;
  carryOut(home: Home, device: Device, settings: Values): void;
}

/**
 * The keys are what callers pass as `type`, while `resetType` is the name that goes back in the
 * answer: 'wifi' is answered with 'reset_wifi'.
 */
const resets: Record<string, Reset> = {
  resetUsageData: {
    resetType: 'reset_usage_data',
    carryOut(_home, device, settings) {
      if (device.kind !== orlant) throw new Refusal('It counts no usage');
      clearUsage(device, settings);
    },
  },
  fnIconRules: {
    resetType: 'reset_name_rules',
    carryOut({ rules }, device, { friendlyName, icon }) {
      if (!friendlyName) throw new Refusal('A device needs a name');
      Object.assign(device.record.properties, { friendlyName, icon });
      // What a bridge keeps for it stays, until the app has that cleared too.
      const keeper = rules.keeperOf(device);
      if (keeper.device === device) keeper.forget();
      rulesOf(device)?.reset();
      device.report();
    },
  },
  wifi: {
    resetType: 'reset_wifi',
    isAtHomeOnly: true,
    carryOut({ devices }, device) {
      // A device behind a bridge is refused before anything is disconnected, so it stays in the
      // home as it was.
      if (device.record.information.bridgeUDN) throw new Refusal('It has no Wi-Fi');
      devices.disconnect(device.udn);
    },
  },
  all: {
    resetType: 'reset_all',
    isAtHomeOnly: true,
    carryOut: ({ devices }, device) => devices.erase(device.udn),
  },
};

export function reset(home: Home, device: Device, type: string, settings: object = {}): string {
  // Threshold resets come first because their types need no entry in `resets`. They are answered
  // with the bare number as text, not with JSON. Without a threshold on the device, or when the
  // result is 0 or undefined, the type is looked up in the table below.
  const threshold = device.values.powerThreshold && thresholdResets[type]?.(device);
  if (threshold) {
    device.act({ powerThreshold: String(threshold) });
    return String(threshold);
  }
  // An own key is asked for, so that an inherited name such as 'toString' is refused too.
  if (!Object.hasOwn(resets, type)) throw new Refusal(`No such reset: ${type}`);
  const { resetType, isAtHomeOnly, carryOut } = resets[type]!;
  // Asked before `carryOut`, so a refusal away from home leaves the device untouched.
  if (isAtHomeOnly) home.phone.refuseUnlessAtHome();
  carryOut(home, device, asTexts(settings));
  return JSON.stringify({ success: 'true', resetType, udn: device.udn });
}
