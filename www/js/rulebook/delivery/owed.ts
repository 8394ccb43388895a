/**
 * What the phone still owes the devices. It is noted before the file changes, for the app may close at any time.
 *
 * A **week** is owed to every device of a changed rule, as that was and as it becomes. It is
 *   missing     until the device has taken one that was made from the newest file;
 *   sent        when that can't be known: through the cloud, or beside a call that stayed unanswered and may still
 *               arrive, with an older week. It is sent once more when Rules opens at home, without a word;
 *   gone        otherwise.
 *
 * The **file** is owed as the changes that the devices' own lacks. They are
 *   unsent      and made again in whatever file is fetched meanwhile;
 *   handed over while the devices may have them, because nobody has answered;
 *   gone        when the devices' file has come to hold them.
 */
import { ask, NoAnswer } from '../../common/bridge.ts';
import { CloudFailure } from '../../common/cloud.ts';
import { actions } from '../../common/constants/actions.ts';
import { plugins } from '../../common/constants/services.ts';
import { reportError } from '../../common/log.ts';
import { whole } from '../../common/numbers.ts';
import { keep } from '../../common/storage.ts';
import { type Change, changed, type OwedWeek, touchedRules, waysOf } from '../model/change.ts';
import { markOf, type RulesFile, shownName } from '../model/rows.ts';
import { addUnsent, handOver, redo, type Unsent, writeAgain } from '../model/unsent.ts';
import { readRules } from '../store/read.ts';
import { ruleLocal, ruleSession } from '../store/storage.ts';
import { writeChange } from '../store/write.ts';
import { isQuiet, type Road } from './road.ts';

/** Of the file that the phone last took from the devices, or gave them, if the shell tells one. */
export async function toldVersion(): Promise<number | undefined> {
  const version = whole(await ask(plugins.DEVICE, actions.GET_REMOTE_DB_VERSION).catch(reportError));
  return Number.isNaN(version) ? undefined : version;
}

/** The shell may tell the same as before a download. */
export function actualVersion(told?: number): number | undefined {
  const fetched = ruleSession.fetchedVersion.get();
  return fetched && fetched.told === told ? fetched.version : told;
}

const syncedVersion = async () => actualVersion(await toldVersion());

/** By how many versions the phone's file has moved on; not a number when that is unknown. */
const versionsSince = ({ version }: Unsent, synced?: number): number => Number(synced) - Number(version);

const allWeeks = (): OwedWeek[] => ruleLocal.owedWeeks.get() ?? [];
const noteWeeks = (weeks: OwedWeek[]): void =>
  weeks.length ? ruleLocal.owedWeeks.set(weeks) : ruleLocal.owedWeeks.remove();

const noteUnsent = (unsent?: Unsent): void =>
  unsent ? ruleLocal.unsentRules.set(unsent) : ruleLocal.unsentRules.remove();
export const isFileOwed = (): boolean => Boolean(ruleLocal.unsentRules.get());

/** What was sent through the cloud is only sent again at home. */
export const owedWeeks = (road: Road): OwedWeek[] =>
  allWeeks().filter(({ isSent }) => road === 'home' || !isSent);

function oweWeeks(
  change: Change,
  before: RulesFile,
  after: RulesFile,
  isGone = (_id: string) => false,
): void {
  const touched = [...touchedRules(change, after), ...touchedRules(change, before)];
  const ways = new Map(waysOf(touched).toReversed());
  const owed = Array.from(ways, ([id, way]) => ({ id, way })).filter(({ id }) => !isGone(id));
  noteWeeks([...allWeeks().filter(({ id }) => !owed.some(week => week.id === id)), ...owed]);
}

/** These devices took a week of the newest file. */
export function settleWeeks(ids: string[], road: Road): void {
  const isCertain = road === 'home' && isQuiet();
  noteWeeks(
    allWeeks().flatMap(week => {
      if (!ids.includes(week.id)) return week;
      return isCertain ? [] : { ...week, isSent: true };
    }),
  );
}

export interface Debt {
  /** The change is written, and has made this file. */
  confirm(after: RulesFile): void;
  /** The file is again what it was. Devices may have heard of the change. */
  revoke(): void;
  /** The same, and nobody has heard of it. */
  cancel(): void;
}

export async function owe(
  change: Change,
  before: RulesFile,
  isGone?: (deviceId: string) => boolean,
): Promise<Debt> {
  const [weeks, unsent] = [allWeeks(), ruleLocal.unsentRules.get() ?? undefined];
  const base = unsent ?? { version: await syncedVersion(), edits: [] };
  const note = (after: RulesFile) => noteUnsent(addUnsent(base, before, after));
  const after = changed(before, change);
  oweWeeks(change, before, after, isGone);
  note(after);
  const revoke = () => noteUnsent(unsent);
  return {
    confirm: note,
    revoke,
    cancel() {
      revoke();
      noteWeeks(weeks);
    },
  };
}

/** Another file has come over the phone's: from another phone, or one that was long on its way. */
export class Overtaken extends Error {
  override name = 'Overtaken';
}

const isNothing = ({ remove, put, location }: Change): boolean =>
  !remove?.length && !put?.length && !location;

/** Whether the phone's file has all changes that it is to bring to the devices. */
async function hasUnsent(): Promise<boolean> {
  const unsent = ruleLocal.unsentRules.get();
  return !unsent || isNothing(writeAgain(unsent, await readRules()));
}

/** Whether there are rules in the phone's file that it hasn't just added by itself. */
export function hasFetched({ rules }: RulesFile): boolean {
  const added = ruleLocal.unsentRules.get()?.edits.filter(({ was }) => !was) ?? [];
  return rules.some(({ RuleID }) => !added.some(({ is }) => is?.RuleID === RuleID));
}

/** For the file before a fetch: the shell may have handed it over since. */
export async function forgetArrived(): Promise<void> {
  const unsent = ruleLocal.unsentRules.get();
  if (!unsent || !(versionsSince(unsent, await syncedVersion()) > 0)) return;
  const file = await readRules();
  // The shell may have begun it anew, and then it lacks what was deleted in any case.
  const isTold = hasFetched(file) || unsent.edits.every(({ is }) => is);
  if (isTold && isNothing(writeAgain(unsent, file))) noteUnsent();
}

/** For the file after a fetch. If that has failed, only the phone's own can be told from others. */
export async function redoUnsent(road: Road, isFetched: boolean): Promise<void> {
  const unsent = ruleLocal.unsentRules.get();
  if (!unsent) return;
  const [version, file] = [await syncedVersion(), await readRules()];
  const later = versionsSince(unsent, version);
  const isOwn = !(later > 0) && (unsent.own?.includes(markOf(file)) ?? true);
  if (!isOwn && !isFetched) return;
  // What was handed over came under the next version, if at all. At home the count may stand still.
  const isSeen = later !== 1 && (later !== 0 || road === 'home');
  const { change, returned } = isOwn
    ? { change: writeAgain(unsent, file), returned: [] }
    : redo(unsent, file, isSeen);
  const base = isOwn ? unsent : { version, edits: [] };
  const note = (after: RulesFile) => noteUnsent(addUnsent(base, file, after));
  const after = changed(file, change);
  note(after);
  if (isNothing(change)) return;
  oweWeeks(change, file, after);
  const names = returned.map(({ Name }) => shownName(Name));
  if (names.length) keep(ruleLocal.returnedRules, [...(ruleLocal.returnedRules.get() ?? []), ...names]);
  await writeChange(change);
  note(await readRules());
}

/** The devices have just been given the phone's file. */
export async function settleFile(): Promise<void> {
  if (!(await hasUnsent())) throw new Overtaken();
  noteUnsent();
}

/** Gives the phone's file to the devices. Without an answer they may have it, and another phone may change it. */
export async function handingOver<Result>(work: () => Promise<Result>): Promise<Result> {
  if (!(await hasUnsent())) throw new Overtaken();
  const unsent = ruleLocal.unsentRules.get() ?? undefined;
  noteUnsent(unsent && handOver(unsent));
  try {
    return await work();
  } catch (error) {
    // Whoever answers with an error hasn't done it.
    if (!(error instanceof NoAnswer || (error instanceof CloudFailure && !error.code))) noteUnsent(unsent);
    throw error;
  }
}
