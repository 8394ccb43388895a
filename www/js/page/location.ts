/** Where the home is, for rules that follow the sun. It stands in the rules file, which all devices get. */
import { items } from '../../lang/lang.ts';
import { ask, exec, NoAnswer } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { isRemote } from '../common/constants/network.ts';
import { plugins } from '../common/constants/services.ts';
import { timeout } from '../common/constants/timeout.ts';
import { readList } from '../common/shell.ts';
import { fillMarkup } from '../common/text.ts';
import { askNetworkType } from '../common/whereabouts.ts';
import { fetchRules } from '../rulebook/delivery/file.ts';
import { findRoad } from '../rulebook/delivery/road.ts';
import type { HomeLocation } from '../rulebook/model/rows.ts';
import { DBCreate } from '../rulebook/store/tables.ts';
import { showAlertMsg } from '../util/alert.ts';
import { busy } from '../util/hold.ts';
import { reportError } from '../util/log.ts';
import { tellPerson } from '../util/popup.ts';
import { deliverRules } from '../util/rule_delivery.ts';
import { giveUp } from '../util/rule_start.ts';
import { findOut } from './find_out.ts';
import { nameOf, storedLocation } from './stored_location.ts';

const { DEVICE, NATIVE_UTIL } = plugins;

/** Brings the phone's copy of the file up to date. */
export async function fetchLocation(): Promise<HomeLocation | undefined> {
  await DBCreate();
  await ask(DEVICE, actions.COPY_DB_SKELETON);
  await fetchRules(await findRoad());
  return storedLocation();
}

/** Null when the phone may not tell where it is. A phone that is still looking for that has its time. */
async function readPlace(): Promise<HomeLocation | null> {
  const place = ask<unknown[] | string | undefined>(
    NATIVE_UTIL,
    actions.GET_LOCATION_INFO,
    [],
    timeout.LOCATION_ANSWER,
  );
  const answer = await place.catch((error): undefined => {
    if (error instanceof NoAnswer) throw error;
    reportError(error);
  });
  const [cityName = '', countryName = '', latitude, longitude, countryCode = '', region = ''] = readList(
    answer,
  ).map(value => String(value ?? ''));
  return latitude && longitude ? { cityName, countryName, latitude, longitude, countryCode, region } : null;
}

async function offerSettings(): Promise<void> {
  const answer = await tellPerson({
    title: items.location_service_disabled,
    text: items.location_service_description,
    buttons: { cancel: items.ignore, settings: items.settings },
  });
  if (answer === 'settings') exec(null, reportError, NATIVE_UTIL, actions.OPEN_LOCATION_SETTINGS);
}

/**
 * Asks the person, takes the phone's place for the home's, and gives it to the devices. The page stays.
 * Answers with nothing when the location is as before; the person then knows why.
 */
export async function askForLocation(): Promise<HomeLocation | undefined> {
  const network = await findOut(items.locationLabel, askNetworkType);
  if (network === undefined) return;
  if (isRemote(network)) {
    await tellPerson({ title: items.locationLabel, text: items.SetLocationAtHome });
    return;
  }
  const answer = await tellPerson({
    title: items.locationLabel,
    text: items.askAllowAccessLocation,
    buttons: { no: items.dontAllow, yes: items.AlertOK },
  });
  if (answer !== 'yes') return;
  const location = await findOut(items.locationLabel, readPlace);
  if (!location) {
    if (location === null) await offerSettings();
    return;
  }
  try {
    // An old copy would undo what another phone has saved since.
    await busy(fetchLocation);
  } catch (error) {
    if (!giveUp(error)) await showAlertMsg(items.networkDisconnectUnExcepectedMessage);
    return;
  }
  const outcome = await deliverRules(() => ({ location }), { goBack: 'stay' });
  if (outcome === 'delivered') await showAlertMsg(fillMarkup(items.youHaveSetTheLocation, nameOf(location)));
  if (outcome === 'delivered' || outcome === 'undelivered') return location;
}
