import { dayNames, dayOf, type Place, sunOn, weekdayOf } from '../rules/times.ts';

/**
 * A made-up town near the middle of this computer's time zone, so that the sun rises in the morning. It is never
 * at longitude 0, which the app takes for no position.
 */
export const town = {
  cityName: 'Maplewood',
  countryName: 'Utopia',
  latitude: '45.5',
  longitude: String(0.5 - new Date().getTimezoneOffset() / 4),
  countryCode: 'UT',
  region: 'Lakeside',
};

/** The seven days from today, Monday first, as "Mon|21600:64800". A day without a sunrise is left out. */
export function sunTimes(now: number, place: Place): string[] {
  return dayNames.flatMap((name, weekday) => {
    const day = dayOf(now, (weekday - weekdayOf(new Date(now)) + 7) % 7);
    const seconds = (['sunrise', 'sunset'] as const).flatMap(sun => {
      const moment = sunOn(day, sun, place);
      return moment ? new Date(moment).getHours() * 3600 + new Date(moment).getMinutes() * 60 : [];
    });
    return seconds.length === 2 ? `${name}|${seconds.join(':')}` : [];
  });
}
