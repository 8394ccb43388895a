/** Rules for tests, with only what matters spelled out. */
import type { DeviceRow, StoredRule } from './rows.ts';

export const at = (hours: number, minutes = 0): number => hours * 3600 + minutes * 60;

/** A device that is on every day from eight until eight. */
export const row = (DeviceID: string, columns: Partial<DeviceRow> = {}): DeviceRow => ({
  DeviceID,
  GroupID: 0,
  DayID: 0,
  StartTime: at(8),
  RuleDuration: at(12),
  StartAction: 1,
  EndAction: 0,
  SensorDuration: -1,
  Type: -1,
  Value: -1,
  Level: -1,
  ZBCapabilityStart: '',
  ZBCapabilityEnd: '',
  OnModeOffset: 0,
  OffModeOffset: 0,
  CountdownTime: -1,
  EndTime: at(20),
  ProductName: '',
  ...columns,
});

/** The same for a bulb, which fades in for 30 seconds and out for 60. */
export const bulbRows = (DeviceID: string, columns: Partial<DeviceRow> = {}): DeviceRow[] => [
  row(DeviceID, { ZBCapabilityStart: '10006=1', ZBCapabilityEnd: '10006=0', ...columns }),
  row(DeviceID, { ZBCapabilityStart: '10008=191:300', ZBCapabilityEnd: '10008=0:600', ...columns }),
];

export const rule = (
  id: number,
  Type: string,
  rows: DeviceRow[],
  more: Partial<StoredRule> = {},
): StoredRule => ({
  RuleID: `${id}`,
  Name: `Rule ${id}`,
  Type,
  State: '1',
  rows,
  ...more,
});
