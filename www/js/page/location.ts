/** Where the home is, for rules that follow the sun. It stands in the rules file, which all devices get. */
import { items } from '../../lang/lang.ts';
import { ask, exec } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { fillMarkup } from '../common/text.ts';
import * as daluUtil from '../dalu_util.ts';
import { fetchRules } from '../rules/delivery/file.ts';
import { findRoad } from '../rules/delivery/road.ts';
import type { HomeLocation } from '../rules/model/rows.ts';
import { readRules } from '../rules/store/read.ts';
import { DBCreate } from '../rules/store/tables.ts';
import { tellPerson } from './popup.ts';

const { DEVICE, NATIVE_UTIL } = plugins;

/** As the phone's own copy of the file has it. */
export async function storedLocation(): Promise<HomeLocation | undefined> {
  await DBCreate();
  return (await readRules()).location;
}

/** Brings that copy up to date. */
export async function fetchLocation(): Promise<HomeLocation | undefined> {
  await DBCreate();
  await ask(DEVICE, actions.COPY_DB_SKELETON);
  await fetchRules(await findRoad());
  return storedLocation();
}

async function readPlace(): Promise<HomeLocation | undefined> {
  const answer = await ask<unknown[] | undefined>(NATIVE_UTIL, actions.GET_LOCATION_INFO).catch(
    daluUtil.reportError,
  );
  const [cityName = '', countryName = '', latitude, longitude, countryCode = '', region = ''] = (
    answer ?? []
  ).map(value => String(value ?? ''));
  if (latitude && longitude) return { cityName, countryName, latitude, longitude, countryCode, region };
}

async function offerSettings(): Promise<void> {
  const answer = await tellPerson({
    title: items.location_service_disabled,
    text: items.location_service_description,
    buttons: { ignore: items.ignore, settings: items.settings },
  });
  if (answer === 'settings') exec(null, daluUtil.reportError, NATIVE_UTIL, actions.OPEN_LOCATION_SETTINGS);
}

export const nameOf = ({ cityName, latitude, longitude }: HomeLocation): string =>
  cityName || `${latitude}, ${longitude}`;

/**
 * Asks the person, takes the phone's place for the home's, and gives it to the devices. The page stays.
 * Answers with nothing when the location is as before; the person then knows why.
 */
export async function askForLocation(): Promise<HomeLocation | undefined> {
  const answer = await tellPerson({
    title: items.locationLabel,
    text: items.askAllowAccessLocation,
    buttons: { no: items.dontAllow, yes: items.AlertOK },
  });
  if (answer !== 'yes') return;
  const location = await daluUtil.withProgress(readPlace());
  if (!location) {
    await offerSettings();
    return;
  }
  try {
    // An old copy would undo what another phone has saved since.
    await daluUtil.withProgress(fetchLocation());
  } catch (error) {
    if (!daluUtil.giveUp(error)) await daluUtil.showAlertMsg(items.networkDisconnectUnExcepectedMessage);
    return;
  }
  const outcome = await daluUtil.deliverRules(() => ({ location }), { goBack: 'stay' });
  if (outcome === 'delivered')
    await daluUtil.showAlertMsg(fillMarkup(items.youHaveSetTheLocation, nameOf(location)));
  if (outcome === 'delivered' || outcome === 'undelivered') return location;
}
