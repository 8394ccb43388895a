/*
 * Shows the settings with facts about the app, and edits the email address in a popup. The rows go
 * into the page at once; the unit is known by then, while location, email and version are asked
 * for when the device is ready. Each of these has its own error handler, so one failure leaves the
 * others alone. Loading and editing share the address last known, and showEmail keeps it in step
 * with its row.
 */
import { items } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { filePath } from '../common/pages.ts';
import { element, markup } from '../page/element.ts';
import { findOut } from '../page/find_out.ts';
import { startPage, stay } from '../page/frame.ts';
import { card, linkRow, pageRow, setValue, textRow } from '../page/rows.ts';
import { nameOf, storedLocation } from '../page/stored_location.ts';
import { reportError } from '../util/log.ts';
import { askPerson, tellPerson } from '../util/popup.ts';
import { isEmail, readEmail, storeEmail } from './email.ts';
import { chosenUnit, units } from './temperature.ts';

const place = pageRow(items.locationLabel, filePath.MORE_LOCATION);
const unit = pageRow(items.temperatureLabel, filePath.MORE_TEMPERATURE);
const email = linkRow({ label: markup(items.EmailLabel) }, editEmail);
const version = textRow({ label: markup(items.AppVersionLabel) });
const input = element<HTMLInputElement>('email');
/** Undefined until the shell has told it. */
let address: string | undefined;

/**
 * An empty string is a known answer too: the row then says that the address is optional, and
 * address is no longer undefined.
 */
function showEmail(stored: string): void {
  address = stored;
  setValue(email, stored || markup(items.Optional));
}

/** An empty field takes the address away. */
function checkEmail(event: SubmitEvent): void {
  const isWrong = input.value !== '' && !isEmail(input.value);
  element('email_problem').hidden = !isWrong;
  if (isWrong) event.preventDefault();
}

async function editEmail(): Promise<void> {
  // A known '' must not lead to a second question, hence ?? and not ||.
  const stored = address ?? (await findOut(items.EmailLabel, readEmail));
  // Without the stored address the popup would open empty, and saving could replace an address
  // that the person never saw.
  if (stored === undefined) return;
  showEmail(stored);
  input.value = stored;
  // The message may still stand there from an earlier opening of the popup.
  element('email_problem').hidden = true;
  if ((await askPerson('email_popup')) !== 'save' || input.value === stored) return;
  try {
    await storeEmail(input.value);
    // Comes after the storing, so that a failure leaves both the row and address at the old value.
    showEmail(input.value);
  } catch (error) {
    reportError(error);
    await tellPerson({ title: items.Error, text: items.TryAgain });
  }
}

function load(): void {
  // The person may have edited the address before this answer arrives. Then address is already set
  // and wins over the older stored one.
  readEmail().then(stored => showEmail(address ?? stored), reportError);
  storedLocation().then(location => location && setValue(place, nameOf(location)), reportError);
  ask<string | undefined>(plugins.NATIVE_UTIL, actions.GET_APP_VERSION).then(
    number => setValue(version, number ?? ''),
    reportError,
  );
}

// Needs no answer from the shell, so it doesn't wait for load.
setValue(unit, markup(units[chosenUnit()]));
element('email_form').addEventListener('submit', checkEmail);
element('email_cancel').onclick = () => element<HTMLDialogElement>('email_popup').close('cancel');
element('content').append(
  card(place, unit, email),
  card(
    pageRow(items.Devices, filePath.OLDER_DEVICE_LIST),
    pageRow(items.FirmwareVersions_string, filePath.FIRMWARE_VERSIONS),
  ),
  card(
    pageRow(items.SetupInstructions_FAQ, filePath.FAQ),
    pageRow(items.LegalLabel, filePath.LEGAL),
    version,
  ),
);
startPage({
  title: items.SettingsAndAbout,
  back: filePath.MORE_MENU,
  onDeviceReady: load,
  onResume: stay,
});
