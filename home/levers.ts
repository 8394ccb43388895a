/*
 * Translates a method and a path into one action on the home and answers with a snapshot taken
 * afterwards. The path is reduced to a pattern, which the switch matches; the actual UDN and lever
 * name go to the action. The bodies are cast, not checked, so errors come from the actions
 * themselves and pass to the caller.
 */
import type { Position } from './control.ts';
import type { Seed } from './devices/device.ts';
import { releaseFirmware } from './devices/firmware.ts';
import { type Group, regroup } from './devices/groups.ts';
import type { Home } from './home.ts';
import { giveOddNames } from './odd_names.ts';
import {
  anyRule,
  changeLayout,
  type Edits,
  type Layout,
  type NewRule,
  saveRules,
} from './rules/other_phone.ts';

/**
 * What people and tests can do to a home, by method and path below `/home`.
 * Returns what to answer, or undefined when there is no such lever.
 */
export function pullLever(home: Home, method: string, path: string, sent: object): unknown {
  // The path begins with a slash, so the first piece is empty and skipped. Decoding after the
  // split keeps an encoded slash inside a UDN or a lever's name.
  const [, place = '', udn = '', lever = ''] = path.split('/').map(decodeURIComponent);
  const { phone, devices } = home;
  // A PATCH of '/devices/abc' becomes 'PATCH devices/udn', and an empty path leaves 'PATCH ' with
  // its space.
  switch (`${method} ${place}${udn && '/udn'}${lever && '/lever'}`) {
    case 'PATCH ':
      home.patch(sent);
      break;
    case 'PATCH devices/udn':
      devices.patch(udn, sent);
      break;
    case 'POST devices/udn/lever':
      devices.find(udn).pull(lever, (sent as { position?: Position }).position);
      break;
    case 'POST devices':
      // Takes one seed or a list of them.
      for (const seed of [sent].flat()) devices.add(seed as Seed);
      break;
    case 'DELETE devices/udn':
      devices.remove(udn);
      break;
    case 'POST relist':
      phone.news.relist();
      break;
    case 'POST clock':
      home.advance((sent as { advance: number }).advance);
      break;
    case 'POST event':
      phone.event((sent as { event: string }).event);
      break;
    case 'POST join':
      phone.join((sent as { ssid: string }).ssid);
      break;
    case 'POST other_phone': {
      const { rules, ...edits } = sent as { rules?: NewRule[] } & Edits;
      // Without rules in the body, one is made up from the home's own state.
      saveRules(home.rules, rules ?? [anyRule(home.rules)], edits);
      break;
    }
    case 'POST groups':
      for (const bulb of regroup(devices, sent as Group)) bulb.report();
      break;
    case 'POST odd_names':
      giveOddNames(home);
      break;
    case 'POST rules_file':
      changeLayout(home.rules, (sent as { layout: Layout }).layout);
      break;
    case 'POST firmware':
      releaseFirmware(devices, sent);
      break;
    case 'POST reset':
      home.reset((sent as { seed?: string }).seed);
      break;
    // Changes nothing; the snapshot below is the answer.
    case 'GET ':
      break;
    default:
      return undefined;
  }
  return home.snapshot();
}
