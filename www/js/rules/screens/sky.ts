import { items } from '../../../lang/lang.ts';
import { askForLocation } from '../../page/location.ts';
import { storedLocation } from '../../page/stored_location.ts';
import { askSky } from '../../rulebook/delivery/schedules.ts';
import { WEEK } from '../../rulebook/model/days.ts';
import type { SunTimes } from '../../rulebook/model/week.ts';
import { showAlertMsg } from '../../util/alert.ts';
import { reportError } from '../../util/log.ts';

let known: SunTimes | undefined;

/** This week's at the home, whose location is asked for when none is stored. Without them the person knows why. */
export async function findSunTimes(): Promise<SunTimes | undefined> {
  if (known) return known;
  try {
    const location = (await storedLocation()) ?? (await askForLocation());
    if (!location) return undefined;
    const { sunTimes } = await askSky({ rules: [], location });
    if (sunTimes.size < WEEK.length) throw new Error('The sun does not rise and set on every day.');
    known = sunTimes;
  } catch (error) {
    reportError(error);
    await showAlertMsg(items.NoSunTimes);
  }
  return known;
}
