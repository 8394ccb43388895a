/** Apart from `location.ts`, so that a page which only shows the place comes without the delivery of rules. */
import type { HomeLocation } from '../rulebook/model/rows.ts';
import { readRules } from '../rulebook/store/read.ts';
import { DBCreate } from '../rulebook/store/tables.ts';

/** As the phone's own copy of the rules file has it. */
export async function storedLocation(): Promise<HomeLocation | undefined> {
  await DBCreate();
  return (await readRules()).location;
}

export const nameOf = ({ cityName, latitude, longitude }: HomeLocation): string =>
  cityName || `${latitude}, ${longitude}`;
