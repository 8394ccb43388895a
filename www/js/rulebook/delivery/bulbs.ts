/** How bulbs and groups get their weeks. Their bridge runs them, and the app builds the strings. */
import { ask } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import { plugins } from '../../common/constants/services.ts';
import { reportError } from '../../common/log.ts';
import { bulbWeek, type Whereabouts } from '../model/bulb_strings.ts';
import { buildCloudRequestForScheduledString, LEDS, simulatedRemoteXML } from '../model/cloud_messages.ts';
import { partOf } from '../model/device_ids.ts';
import type { RulesFile } from '../model/rows.ts';
import type { Week } from '../model/week.ts';
import { askDevices } from './road.ts';
import { type Trip, uploadScheduledStringOnCloud, uploadSOStringOnCloud } from './schedules.ts';

/** Where the home is, by the file or else by the phone. */
export async function locationInfo({ location }: RulesFile): Promise<Whereabouts> {
  // One coordinate is enough for the file's own location to serve. The phone is asked only when
  // there is no location or both coordinates are empty.
  if (location?.latitude || location?.longitude) return location;
  try {
    const answer = await ask<string | undefined>(plugins.DEVICE, actions.GPS_LOCATION);
    // An answer of '#63.8, 20.3' gives '63.8' and '20.3'. Without a comma the longitude becomes
    // '', and no answer at all leaves an empty latitude.
    const [latitude, longitude = ''] = (answer ?? '')
      .replace('#', '')
      .split(',')
      .map(part => part.trim());
    // An answer without a latitude gives 'unknown', while a call that fails gives undefined, so
    // bulbWeek can tell the two apart.
    return latitude ? { latitude, longitude } : 'unknown';
  } catch (error) {
    reportError(error);
    return undefined;
  }
}

export async function callSimulatedActionsToCloudforBridge(
  trip: Trip,
  deviceId: string,
  week: Week,
): Promise<void> {
  const bridge = trip.recipients.get(deviceId);
  // A bridge that is off line or has left the home isn't among the recipients. Its week is then
  // skipped without an error, and the promise still resolves.
  if (!bridge) return;
  const { pluginId, macAddress } = bridge;
  const calendar = buildCloudRequestForScheduledString(pluginId, macAddress, week, LEDS, partOf(deviceId));
  if (trip.awayDevices.includes(deviceId))
    await uploadSOStringOnCloud(simulatedRemoteXML(pluginId, macAddress, LEDS, trip.awayDevices), calendar);
  else await uploadScheduledStringOnCloud(calendar);
}

export const pushBridgeSchStr = (trip: Trip, deviceId: string, week: Week): Promise<unknown> =>
  trip.road === 'home'
    ? askDevices(actions.PUSH_LED_SCH_STR_TO_PLUGIN, week)
    : callSimulatedActionsToCloudforBridge(trip, deviceId, week);

export async function pushScheduleLedDevices(trip: Trip, deviceId: string): Promise<void> {
  // The week is built from all rules of the file, not from the changed one alone, because it
  // replaces the bulb's whole week.
  await pushBridgeSchStr(trip, deviceId, bulbWeek(trip.file.rules, deviceId, await locationInfo(trip.file)));
}
