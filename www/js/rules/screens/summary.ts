/** A stored rule in a few lines, for the list and for the head of its details. */
import { items } from '../../../lang/lang.ts';
import { icon, make } from '../../page/element.ts';
import type { Row } from '../../page/rows.ts';
import type { Kind } from '../../rulebook/model/record.ts';
import { isEnabled, type StoredRule, shownName } from '../../rulebook/model/rows.ts';
import { toRecord } from '../../rulebook/model/stored.ts';
import { windowOf } from '../../rulebook/model/window.ts';
import { nameOf } from '../editing/known_devices.ts';
import { daysText, doingText, line, say, whenText } from './words.ts';

/**
 * Kinds that are missing here, such as those of notifications, get the phone from `kindIcon`.
 */
const icons: Partial<Record<Kind, string>> = {
  schedule: 'rules',
  away: 'house',
  autoOff: 'stopwatch',
  motion: 'motion',
  module: 'module',
  thermostat: 'thermostat',
};

export const kindIcon = (kind: Kind): HTMLElement =>
  make('span', { className: 'icon-disc' }, icon(icons[kind] ?? 'phone'));

const small = (className: string, text: string) => make('small', { className }, text);

/** `asRow` makes the row, such as `textRow`. */
export function ruleCard(rule: StoredRule, asRow: (parts: Row) => HTMLElement): HTMLElement {
  // A stored rule may not convert to a record. Its card then still shows the name, with the icon
  // of a schedule and without the lines on what it does and when.
  const record = toRecord(rule);
  const row = asRow({ label: shownName(rule.Name), icon: kindIcon(record?.kind ?? 'schedule') });
  // `asRow` has to return a row that holds a `.label`, or the appends below throw.
  const label = row.querySelector('.label')!;
  if (record) {
    const devices = Object.keys(record.Devices).map(nameOf).join(', ');
    // The text of a schedule already holds its times, so just the days are added. Other kinds get
    // times and days.
    const when = record.kind === 'schedule' ? daysText(windowOf(record).days) : whenText(record);
    // The first row's `ZBCapabilityStart` serves as the away state, which `doingText` reads for
    // thermostat rules alone.
    label.append(
      small('does', doingText(record, rule.rows[0]?.ZBCapabilityStart)),
      small('', line(devices, when)),
    );
  }
  // Stands outside the check for a record, so that a blocked rule says so even when its details
  // can't be shown.
  if (rule.isBlocked) label.append(small('waiting', say(items.RuleWaitsForFirmware)));
  return make('div', { className: `rows rule ${isEnabled(rule) ? '' : 'disabled'}` }, row);
}
