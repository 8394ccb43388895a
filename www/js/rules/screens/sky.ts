import { items } from '../../../lang/lang.ts';
import { askForLocation } from '../../page/location.ts';
import { storedLocation } from '../../page/stored_location.ts';
import { askSky } from '../../rulebook/delivery/schedules.ts';
import { WEEK } from '../../rulebook/model/days.ts';
import type { RuleRecord } from '../../rulebook/model/record.ts';
import type { Sun } from '../../rulebook/model/times.ts';
import type { SunDay, SunTimes } from '../../rulebook/model/week.ts';
import { ownSunTimes } from '../../rulebook/model/window.ts';
import { showAlertMsg } from '../../util/alert.ts';
import { reportError } from '../../util/log.ts';

const always = (day: SunDay): SunTimes => new Map(WEEK.map(each => [each, day]));

let known: SunTimes | undefined;

/** This week's at the home, whose location is asked for when none is stored. Nothing when the person refuses. */
async function askSunTimes(): Promise<SunTimes | undefined> {
  const location = (await storedLocation()) ?? (await askForLocation());
  if (!location) return undefined;
  const { sunTimes } = await askSky({ rules: [], location });
  const [usual] = sunTimes.values();
  if (!usual) throw new Error('The sun does not rise and set this week.');
  // On some days of a far northern week it doesn't.
  return new Map([...always(usual), ...sunTimes]);
}

/** For a rule that is to follow those `suns`. Without the times the person knows why. */
export async function findSunTimes(record: RuleRecord, suns: Sun[]): Promise<SunTimes | undefined> {
  try {
    known ??= await askSunTimes();
    return known;
  } catch (error) {
    reportError(error);
  }
  // A rule that follows the sun already can go on doing so: the devices work it out by themselves.
  const own = { ...ownSunTimes({ ...record, ...record.Earlier?.timed }), ...ownSunTimes(record) };
  if (suns.every(sun => sun in own)) return always(own as SunDay);
  await showAlertMsg(items.NoSunTimes);
  return undefined;
}
