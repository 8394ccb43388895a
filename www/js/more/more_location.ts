/*
 * Shows where the home is and lets the person set it. The row starts with a dash and is filled by
 * show, first from the stored location, then from a fetched one, and again whenever the button
 * brings a new one.
 */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { button, element, markup } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { askForLocation, fetchLocation } from '../page/location.ts';
import { card, hint, setValue, textRow } from '../page/rows.ts';
import { nameOf, storedLocation } from '../page/stored_location.ts';
import type { HomeLocation } from '../rulebook/model/rows.ts';
import { reportError } from '../util/log.ts';

const place = textRow({ id: 'place', label: markup(items.locationLabel), value: '–' });

function show(location?: HomeLocation): void {
  // Without a location the row keeps its text, so an empty answer can't wipe an earlier one. An
  // empty name or country drops out together with its comma.
  if (location) setValue(place, [nameOf(location), location.countryName].filter(Boolean).join(', '));
}

const set = button(items.Set, () => askForLocation().then(show, reportError), 'primary');

element('content').append(card(place), hint(markup(items.sunriseRuleInfo)), set);
startPage({
  title: items.locationLabel,
  back: filePath.MORE_SETTING_ABOUT,
  menu: false,
  onResume: stay,
  // The stored location bridges the wait for the fetched one. If reading it fails, the fetch is
  // skipped and the error goes to the last handler.
  onDeviceReady: () => storedLocation().then(show).then(fetchLocation).then(show, reportError),
});
