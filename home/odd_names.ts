import type { Home } from './home.ts';
import { ODD } from './odd_text.ts';
import { extendRuleNames } from './rules/other_phone.ts';

/** What other apps may call things: this one lets nobody type such a name for a device. */
export function giveOddNames({ devices, rules }: Home): void {
  for (const { record, report } of devices.all) {
    record.properties.friendlyName += ODD;
    if (record.properties.groupName) record.properties.groupName += ODD;
    report();
  }
  extendRuleNames(rules, ODD);
}
