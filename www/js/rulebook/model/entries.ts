/** The devices of a rule under edit. */
import { ruleAction, ruleKinds } from '../../common/constants/rules.ts';
import { whole } from '../../common/numbers.ts';
import { kinds } from './kind_table.ts';
import { type DeviceEntry, isBulb, type Numeric, type RuleRecord } from './record.ts';

const { ON, OFF, NOTHING } = ruleAction;

/** A device that a rule can name, at home and away from it alike. */
export interface Offered {
  /** Its key in a record. */
  id: string;
  name: string;
  /** Only bulbs and groups have one. */
  bridgeUDN?: string;
  ProductName?: string;
}

export const complementAction = (action?: Numeric): number | undefined => [ON, OFF, NOTHING][whole(action)];

/** A schedule ends by undoing its start. Without an end, a bulb's rows want its one action twice. */
export function fitEndActions(record: RuleRecord): RuleRecord {
  if (record.kind !== 'schedule') return record;
  const endOf = (entry: DeviceEntry) => {
    if (record.RuleType !== ruleKinds.SIMPLE_SWITCH) return complementAction(entry.StartAction);
    return isBulb(entry) ? entry.StartAction : NOTHING;
  };
  const entries = Object.entries(record.Devices).map(([id, each]) => [
    id,
    { ...each, EndAction: endOf(each) },
  ]);
  return { ...record, Devices: Object.fromEntries(entries) };
}

/** What the rule does with a device, did with it before, or would do as usual for the kind. */
export const entryOf = ({ kind, Devices, Earlier }: RuleRecord, id: string): DeviceEntry => ({
  ...kinds[kind].entry,
  ...(Devices[id] ?? Earlier?.Devices[id]),
});

/** The record with that device in it. What `changes` leaves open stays, or is as usual for the kind. */
export function setDevice(record: RuleRecord, device: Offered, changes: DeviceEntry = {}): RuleRecord {
  const { id, name: FName, bridgeUDN, ProductName } = device;
  const own = bridgeUDN
    ? { SelectedLedValue: 1, bridgeUDN, Brightness: '100%', FadeIn: 0, FadeOut: 0 }
    : { ProductName };
  const entry = { ...own, ...entryOf(record, id), FName, ...changes };
  return fitEndActions({ ...record, Devices: { ...record.Devices, [id]: entry } });
}

/** What the rule does outlasts its last device, for the one that is chosen next. */
export function dropDevice(record: RuleRecord, id: string): RuleRecord {
  const { [id]: _, ...Devices } = record.Devices;
  return { ...record, StartAction: startActionOf(record), Devices };
}

/** What the rule's devices do at its start, where they all do the same. */
export const startActionOf = ({ Devices, StartAction, kind }: RuleRecord): number =>
  Number(Object.values(Devices)[0]?.StartAction ?? StartAction ?? kinds[kind].entry.StartAction);

export const setStartAction = (record: RuleRecord, StartAction: number): RuleRecord => ({
  ...record,
  StartAction,
  Devices: Object.fromEntries(
    Object.entries(record.Devices).map(([id, entry]) => [id, { ...entry, StartAction }]),
  ),
});
