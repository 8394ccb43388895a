import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import * as daluUtil from '../dalu_util.ts';
import { button, element, markup } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { askForLocation, fetchLocation, nameOf, storedLocation } from '../page/location.ts';
import { card, hint, setValue, textRow } from '../page/rows.ts';
import type { HomeLocation } from '../rules/model/rows.ts';

const place = textRow({ id: 'place', label: markup(items.locationLabel), value: '–' });

function show(location?: HomeLocation): void {
  if (location) setValue(place, [nameOf(location), location.countryName].filter(Boolean).join(', '));
}

/** A page load would end a delivery half-way. */
let work: Promise<unknown> = Promise.resolve();
const afterWork = (next: () => unknown) => {
  work = work.then(next).catch(daluUtil.reportError);
};

const set = button(items.Set, () => afterWork(() => askForLocation().then(show)), 'primary');

element('content').append(card(place), hint(markup(items.turnYourDevicesOnOrOff)), set);
startPage({
  title: items.locationLabel,
  back: () => {
    // A popup waits for its answer.
    if (!document.querySelector('dialog[open]'))
      afterWork(() => daluUtil.loadUrl(filePath.MORE_SETTING_ABOUT));
  },
  menu: false,
  onResume: stay,
  onDeviceReady: () => storedLocation().then(show).then(fetchLocation).then(show, daluUtil.reportError),
});
