/** Apart from `location.ts`, so that a page which only shows the place comes without the delivery of rules. */
import type { HomeLocation } from '../rules/model/rows.ts';
import { readRules } from '../rules/store/read.ts';
import { DBCreate } from '../rules/store/tables.ts';

/** As the phone's own copy of the rules file has it. */
export async function storedLocation(): Promise<HomeLocation | undefined> {
  await DBCreate();
  return (await readRules()).location;
}

export const nameOf = ({ cityName, latitude, longitude }: HomeLocation): string =>
  cityName || `${latitude}, ${longitude}`;
