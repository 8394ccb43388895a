/** The course of a firmware run: what each piece of news does to the records, and who has to hear of it. */
import { omit } from 'underscore';
import {
  type Code,
  codes,
  FAILED,
  isFailure,
  isRunning,
  RUNNING,
} from '../../../js/common/constants/firmware.ts';
import { type FirmwareUpdateRecord, isInProgress, isUnderWay, type Records } from './records.ts';

/** After so many milliseconds without a step of any device, the rest of a run counts as failed. */
export const SILENCE_LIMIT = 3_600_000;

/** An offer that no search has repeated for so long is forgotten. */
const OFFER_LIFE = 7 * 86_400_000;

/** What the device list knows of a device. */
export interface Device {
  place: Pick<FirmwareUpdateRecord, 'bridgeUDN' | 'groupID' | 'wasDiscovered'>;
  firmwareVersion: string;
  fwStatus?: Code;
}

export type NewRecord = Omit<FirmwareUpdateRecord, 'timestamp'>;

export type RunEvent =
  /** A search has found firmware. */
  | { type: 'offer'; record: NewRecord }
  /** The shell knows of an update that the app may not. */
  | { type: 'handover'; record: NewRecord }
  | { type: 'start'; udns: string[] }
  /** The shell tells of a step, at the time that it happens. */
  | { type: 'status'; udn: string; code: Code; device?: Device }
  /** The device's record has come, for whatever reason. Its status may be years old. */
  | { type: 'report'; udn: string; device: Device }
  /** A device or a whole group has left the list. */
  | { type: 'gone'; key: string }
  | { type: 'tick' }
  | { type: 'reset' };

export type Effect =
  /** On the tile that shows the device. */
  | { type: 'show'; udn: string; code: Code }
  /** To the shell, which times the next bulbs and the bridge by it. */
  | { type: 'tell'; udn: string; code: Code }
  | { type: 'end'; failed: string[] };

export interface Outcome {
  records: Records;
  effects: Effect[];
}

export function advance(before: Records, event: RunEvent, now: number): Outcome {
  const { records, effects } = take(before, event, now);
  if (isInProgress(records)) return { records, effects };
  const failed = records.filter(({ status }) => isFailure(status));
  return {
    // What has failed is on offer again.
    records: records
      .filter(record => record.url || !failed.includes(record))
      .map(record => (failed.includes(record) ? omit(record, 'status', 'isStarted') : record)),
    effects: isInProgress(before)
      ? [...effects, { type: 'end', failed: failed.map(({ udn }) => udn) }]
      : effects,
  };
}

const quietly = (records: Records): Outcome => ({ records, effects: [] });
const find = (records: Records, udn: string) => records.find(record => record.udn === udn);
const without = (records: Records, udn: string) => records.filter(record => record.udn !== udn);
const withRecord = (records: Records, record: FirmwareUpdateRecord): Records =>
  find(records, record.udn)
    ? records.map(other => (other.udn === record.udn ? record : other))
    : [...records, record];

const takesPart = (record: FirmwareUpdateRecord): boolean => isUnderWay(record) || isFailure(record.status);

function take(records: Records, event: RunEvent, now: number): Outcome {
  switch (event.type) {
    case 'offer':
    case 'handover': {
      const known = find(records, event.record.udn);
      if (known && (event.type === 'handover' || takesPart(known))) return quietly(records);
      return quietly(withRecord(records, { ...known, ...event.record, timestamp: now }));
    }
    case 'start':
      return quietly(
        records.map(record =>
          event.udns.includes(record.udn) ? { ...record, isStarted: true, timestamp: now } : record,
        ),
      );
    case 'status': {
      const { udn, code, device } = event;
      const known = find(records, udn);
      const endsSomething = isInProgress(records) && (known ? known.status !== code : isFailure(code));
      if (!isRunning(code) && !endsSomething) return quietly(records);
      const record = known ?? { udn, baseVersion: device?.firmwareVersion, timestamp: now };
      return apply(records, { ...record, ...device?.place }, code, now);
    }
    case 'report': {
      const known = find(records, event.udn);
      if (!known) return quietly(records);
      const { place, fwStatus, firmwareVersion } = event.device;
      if (!takesPart(known) && isInstalled(known, firmwareVersion))
        return quietly(without(records, known.udn));
      const record = { ...known, ...place, reported: fwStatus };
      const code = codeOfReport(known, event.device);
      return code === undefined ? quietly(withRecord(records, record)) : apply(records, record, code, now);
    }
    case 'gone':
      return quietly(
        records.filter(record => takesPart(record) || ![record.udn, record.groupID].includes(event.key)),
      );
    case 'tick':
      return lapse(records, now);
    case 'reset':
      return quietly(records.filter(takesPart));
  }
}

/** Bulbs tell their build number alone. */
function isInstalled({ version, versionRev, baseVersion }: FirmwareUpdateRecord, present: string): boolean {
  if (!present) return false;
  return version ? [version, versionRev].includes(present) : Boolean(baseVersion) && present !== baseVersion;
}

/** The code that a report stands for. Without news that is the running one, for a tile that has yet to show it. */
function codeOfReport(record: FirmwareUpdateRecord, { fwStatus, firmwareVersion }: Device): Code | undefined {
  const { status, reported } = record;
  // The app may have been closed for the whole of the update.
  if (isInstalled(record, firmwareVersion) && !isRunning(fwStatus)) return codes.UPGRADED;
  const present = isRunning(status) ? status : undefined;
  if (fwStatus === undefined || fwStatus === reported) return present;
  if (fwStatus === codes.UPGRADED) return isRunning(status) ? fwStatus : undefined;
  if (isFailure(fwStatus)) return isUnderWay(record) ? fwStatus : undefined;
  const isPastDownload = status === codes.DOWNLOADED || status === codes.UPGRADING;
  return fwStatus === codes.DOWNLOADING && isPastDownload ? status : fwStatus;
}

function apply(before: Records, known: FirmwareUpdateRecord, code: Code, now: number): Outcome {
  const record = known.status === code ? known : { ...known, status: code, timestamp: now };
  const { udn, groupID, bridgeUDN } = record;
  const records = code === codes.UPGRADED ? without(before, udn) : withRecord(before, record);
  const members = groupID ? records.filter(other => other.groupID === groupID) : [];
  const foremost = (order: Code[]) =>
    order.flatMap(wanted => members.filter(({ status }) => status === wanted))[0] ?? record;

  // A group is upgraded only when all of it is.
  const effects: Effect[] = [{ type: 'show', udn, code: foremost([...RUNNING, ...FAILED]).status! }];
  // Members that wait have no say here: they may be waiting for this very report.
  const told = foremost([codes.UPGRADING, codes.DOWNLOADED]);
  if (bridgeUDN) effects.push({ type: 'tell', udn: told.udn, code: told.status! });
  return { records, effects };
}

function lapse(all: Records, now: number): Outcome {
  // The phone's clock may have been set back.
  const isOlder = (limit: number) => (record: FirmwareUpdateRecord) =>
    Math.abs(now - record.timestamp) >= limit;
  const records = all.filter(record => takesPart(record) || !isOlder(OFFER_LIFE)(record));
  if (!records.filter(takesPart).every(isOlder(SILENCE_LIMIT))) return quietly(records);
  return records.filter(isUnderWay).reduce((sofar, record) => {
    const next = apply(sofar.records, record, codes.UPGRADE_BROKEN, now);
    return { records: next.records, effects: [...sofar.effects, ...next.effects] };
  }, quietly(records));
}
