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

/** This week's at the home, without the days on which the sun doesn't rise or set. */
let known: SunTimes | undefined;

/** Where no location is stored, `askPerson` may find it out. Nothing when it stays unknown. */
async function askSunTimes(askPerson?: typeof askForLocation): Promise<SunTimes | undefined> {
  const location = (await storedLocation()) ?? (await askPerson?.());
  if (!location) return undefined;
  const { sunTimes } = await askSky({ rules: [], location });
  if (!sunTimes.size) throw new Error('The sun does not rise and set this week.');
  return sunTimes;
}

/** Asked once: a page that is drawn again has nothing new to ask. */
let quietly: ReturnType<typeof askSunTimes> | undefined;

/** In seconds of the day, if it can be had without a question. */
export async function sunToday(sun: Sun): Promise<number | undefined> {
  if (!known) {
    quietly ??= askSunTimes();
    const found = await quietly;
    known ??= found;
  }
  return known?.get(new Date().getDay() || 7)?.[sun];
}

/** For a rule that is to follow those `suns`. Without the times the person knows why. */
export async function findSunTimes(record: RuleRecord, suns: Sun[]): Promise<SunTimes | undefined> {
  try {
    known ??= await askSunTimes(askForLocation);
    if (!known) return undefined;
    const [usual] = known.values();
    // On some days of a far northern week there are none.
    return new Map([...always(usual!), ...known]);
  } catch (error) {
    reportError(error);
  }
  // A rule that follows the sun already can go on doing so: the devices work it out by themselves.
  const own = { ...ownSunTimes({ ...record, ...record.Earlier?.timed }), ...ownSunTimes(record) };
  if (suns.every(sun => sun in own)) return always(own as SunDay);
  await showAlertMsg(items.NoSunTimes);
  return undefined;
}
