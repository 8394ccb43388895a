/** Records for tests, made as the editors make them. */
import { WEEK } from './days.ts';
import { type Offered, setDevice } from './entries.ts';
import { freshRecord } from './kind_table.ts';
import type { DeviceEntry, Kind, RuleRecord } from './record.ts';
import { at } from './test_rules.ts';
import type { SunTimes } from './week.ts';
import { allDay, setWindow, type Window } from './window.ts';

export const BRIDGE_UDN = 'uuid:Bridge-1_0-B';
export const plug: Offered = { id: 'uuid:Socket-1_0-A', name: 'Lamp' };
export const relay: Offered = { id: 'uuid:Vantor-1_0-K1:sensor:switch', name: 'Gate' };
export const bulb: Offered = { id: '94103EA2B2770001', name: 'Desk', bridgeUDN: BRIDGE_UDN };
export const group: Offered = { id: '3', name: 'Hall', bridgeUDN: BRIDGE_UDN };

/** The days grow by two minutes each. */
export const sunTimes = (sunset = at(18)): SunTimes =>
  new Map(WEEK.map(day => [day, { sunrise: at(6) - day * 60, sunset: sunset + day * 60 }]));

export type Draft = Partial<Window> & {
  devices?: (Offered | [Offered, DeviceEntry])[];
  more?: Partial<RuleRecord>;
  sun?: SunTimes;
};

/** Without a start it holds all day. */
export function recordOf(kind: Kind, { devices = [plug], more, sun = sunTimes(), ...window }: Draft = {}) {
  const times = window.start === undefined ? allDay : { start: window.start };
  const empty = setWindow(freshRecord(kind), { days: 'Daily', ...times, ...window }, sun);
  const record = devices.reduce<RuleRecord>(
    (so, device) => (Array.isArray(device) ? setDevice(so, ...device) : setDevice(so, device)),
    empty,
  );
  return { ...record, RuleName: 'Mine', ...more };
}
