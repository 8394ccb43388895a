/** The power above which the appliance behind the energy switch counts as on. */

import { numbers, pickOnWheels } from '../../components/wheel_picker.ts';
import { items } from '../../lang/lang.ts';
import { DEFAULT_THRESHOLD, formatPowerValue, powerStates } from '../common/energy.ts';
import { whole } from '../common/numbers.ts';
import { filePath } from '../common/pages.ts';
import { session } from '../common/storage.ts';
import { plainText } from '../common/text.ts';
import { element, markup } from '../page/element.ts';
import { card, linkRow, setValue, textRow } from '../page/rows.ts';
import { showAlertMsg } from '../util/alert.ts';
import { busy } from '../util/hold.ts';
import { reportError } from '../util/log.ts';
import { loadUrl } from '../util/navigation.ts';
import { discardThreshold, proposeThreshold } from './energy/edits.ts';
import { type Readings, readSwitch, saveSettings } from './energy/orlant.ts';
import { LOADING, mayReset, reachSwitch, startSettingsPage, wattsText } from './energy/screen.ts';

/** Milliseconds between two readings. */
const READING_PAUSE = 6000;

/**
 * Undefined until the first answer; until then `draw` leaves the power and status rows at
 * `LOADING`.
 */
let readings: Readings | undefined;

/**
 * A choice that isn't saved yet. It wins over what the switch reports, so the readings that keep
 * coming in don't undo it on screen.
 */
const proposed = () => session.DEVICE_EDIT_DALU_POWER_THRESHOLD.get();
/** `NaN` while it isn't known. */
const threshold = () => whole(proposed() ?? readings?.powerThreshold);

const thresholdRow = linkRow({ id: 'threshold', label: markup(items.ThresholdInWatts) }, chooseThreshold);
const powerRow = textRow({ id: 'power_now', label: markup(items.PowerNow), value: LOADING });
const statusRow = textRow({ id: 'power_status', label: markup(items.PowerStatus), value: LOADING });

/**
 * Also runs before any reading: a threshold proposed earlier in the session shows at once, while
 * the other rows wait.
 */
function draw(): void {
  setValue(thresholdRow, Number.isNaN(threshold()) ? LOADING : wattsText(threshold()));
  if (!readings) return;
  // A power that can't be read as a number counts as 0 here.
  const power = whole(readings.powerNow) || 0;
  // Power must be strictly above the threshold: with 2000, a reading of 2000 is still standby and
  // 2001 is on. A proposed threshold already counts, before it is saved.
  const running = power > threshold() ? items.On : items.PowerStandby;
  setValue(powerRow, `${formatPowerValue(power)} ${items.Power_Unit}`);
  setValue(statusRow, markup(whole(readings.binaryState) === powerStates.OFF ? items.Off : running));
}

async function read(): Promise<void> {
  readings = await readSwitch();
  draw();
}

/**
 * The next timer starts only after this reading is through, so readings never overlap.
 */
async function follow(): Promise<void> {
  await reachSwitch(read);
  setTimeout(follow, READING_PAUSE);
}

async function chooseThreshold(): Promise<void> {
  // Values stay in milliwatts and only their labels are in watts: 2000 shows as "2", 99000 as
  // "99".
  const text = (milliwatts: number) => String(milliwatts / 1000);
  const chosen = await pickOnWheels({
    title: plainText(items.ThresholdInWatts),
    scale: numbers({ min: 2000, max: 99_000, step: 1000, text, unit: items.Power_Unit }),
    value: threshold(),
  });
  // Without a choice, an earlier proposal stays as it was.
  if (chosen !== undefined) proposeThreshold(chosen);
  draw();
}

async function reset(): Promise<void> {
  if (await mayReset(items.PowerThresholdResetToDefault_AlertMessage))
    proposeThreshold(DEFAULT_THRESHOLD, 'THRESHOLD_RESET');
  draw();
}

/**
 * Serves cancel, back and a finished save alike, so the proposal must have been sent before this
 * drops it.
 */
function leave(): void {
  discardThreshold();
  loadUrl(filePath.DEVICE_LIST_EDIT);
}

async function save(): Promise<void> {
  try {
    // Nothing is sent when nothing was proposed. If sending fails, `leave` is skipped, and page
    // and proposal stay for another try.
    if (proposed()) await busy(() => saveSettings({ powerThreshold: threshold() }));
    leave();
  } catch (error) {
    reportError(error);
    showAlertMsg(items.SettingsNotSavedOnCloud);
  }
}

element('content').append(
  card(thresholdRow, powerRow, statusRow),
  card(
    linkRow({ label: markup(items.AutoSet) }, () => loadUrl(filePath.AUTO_SET_THRESHOLD)),
    linkRow({ label: markup(items.ResetToFactoryDefaults) }, reset),
  ),
);
element('cancel').onclick = leave;
element('save').onclick = save;
draw();

startSettingsPage({ title: items.PowerThreshold, back: leave, onDeviceReady: follow });
