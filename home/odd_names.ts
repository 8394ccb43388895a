import type { Home } from './home.ts';
import { extendRuleNames } from './rules/other_phone.ts';

/**
 * All that means something to markup, XML, SQL or a text's slots. The guillemets tell where it begins and ends.
 * There is no ";" in it, at which a camera's name ends.
 */
export const ODD = `«]]>"'><img src=x>&lt$&%@»`;

/** What other apps may call things: this one lets nobody type such a name for a device. */
export function giveOddNames({ devices, rules }: Home): void {
  for (const { record, report } of devices.all) {
    record.properties.friendlyName += ODD;
    if (record.properties.groupName) record.properties.groupName += ODD;
    report();
  }
  extendRuleNames(rules, ODD);
}
