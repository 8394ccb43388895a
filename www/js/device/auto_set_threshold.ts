/** Measures what the appliance draws at rest, and proposes a threshold just above that. */
import { items } from '../../lang/lang.ts';
import { actions } from '../common/constants/actions.ts';
import { filePath } from '../common/pages.ts';
import { session } from '../common/storage.ts';
import { isAway } from '../common/whereabouts.ts';
import { element } from '../page/element.ts';
import { showAlertMsg } from '../util/alert.ts';
import { reportError } from '../util/log.ts';
import { loadUrl } from '../util/navigation.ts';
import { proposeThreshold } from './energy/edits.ts';
import { askAtHome, type Readings, readSwitch } from './energy/orlant.ts';
import { startSettingsPage } from './energy/screen.ts';

/** Milliwatts. */
const MARGIN = 2000;

const detect = element<HTMLButtonElement>('detect_power');
const back = () => loadUrl(filePath.ORLANT_POWER_THRESHOLD_SETTINGS);

async function powerNow(): Promise<string | null> {
  if (!isAway()) return (await askAtHome<Readings>(actions.GET_ORLANT_PARAMS)).powerNow;
  // The reading that the last page left is from before the appliance was turned off.
  await readSwitch();
  return session.DEVICE_EDIT_DALU_POWER_NOW.get();
}

async function autoSetOkBtnHandler(): Promise<void> {
  detect.disabled = true;
  const power = Number.parseFloat(String(await powerNow().catch(reportError)));
  detect.disabled = false;
  if (Number.isNaN(power)) showAlertMsg(items.checkDaluLinkNew);
  else {
    proposeThreshold(power + MARGIN, 'THRESHOLD_IS_AUTO_SET');
    back();
  }
}

detect.onclick = autoSetOkBtnHandler;

startSettingsPage({ title: items.PowerThreshold, back });
