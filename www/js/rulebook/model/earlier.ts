/** What a person has chosen comes back with its control, as long as the editor is open. */
import { ruleAction } from '../../common/constants/rules.ts';
import { setStartAction, startActionOf } from './entries.ts';
import { isBulb, type RuleRecord } from './record.ts';
import { isSchedule } from './rule_types.ts';
import { isAllDay, type Window, windowOf } from './window.ts';

function hasOwnTimes(record: RuleRecord): boolean {
  const window = windowOf(record);
  const isChosen = isSchedule(record.RuleType) || !isAllDay(window);
  return record.When.StartTime !== undefined && window.end !== undefined && isChosen;
}

/** The record, which remembers what it holds now. */
export function remembering(record: RuleRecord): RuleRecord {
  const { Earlier, RuleType, When, Devices, StartAction, Sensors, nests = {} } = record;
  return {
    ...record,
    Earlier: {
      Devices: { ...Earlier?.Devices, ...Devices },
      Sensors: { ...Earlier?.Sensors, ...Sensors },
      nests: Object.keys(nests).length ? nests : Earlier?.nests,
      timed: hasOwnTimes(record) ? { RuleType, When, Devices, StartAction } : Earlier?.timed,
    },
  };
}

export const earlierTimes = (record: RuleRecord): Window | undefined =>
  record.Earlier?.timed && windowOf({ ...record, ...record.Earlier.timed });

/** For a schedule that gets its end back: whether it began by switching on or off. A bulb can't go off first. */
export function restoreStartActions(record: RuleRecord): RuleRecord {
  const before = record.Earlier?.timed;
  const usual = before ? startActionOf({ ...record, ...before }) : ruleAction.ON;
  const hasNewBulb = Object.entries(record.Devices).some(
    ([id, entry]) => isBulb(entry) && !before?.Devices[id],
  );
  if (!before || hasNewBulb) return setStartAction(record, ruleAction.ON);
  const entries = Object.entries(record.Devices).map(([id, entry]) => [
    id,
    { ...entry, StartAction: before.Devices[id]?.StartAction ?? usual },
  ]);
  return { ...record, StartAction: usual, Devices: Object.fromEntries(entries) };
}
