/** An energy switch's name, and the ways to its other settings. Save sends the name and the cost. */

import { items } from '../../lang/lang.ts';
import { currencyOf } from '../common/energy.ts';
import { whole } from '../common/numbers.ts';
import { filePath } from '../common/pages.ts';
import { session } from '../common/storage.ts';
import { isAway } from '../common/whereabouts.ts';
import { element, markup } from '../page/element.ts';
import { card, linkRow, setValue, textRow } from '../page/rows.ts';
import { isValidName } from '../setup/device_name.ts';
import { showAlertMsg } from '../util/alert.ts';
import { busy } from '../util/hold.ts';
import { reportError } from '../util/log.ts';
import { loadUrl } from '../util/navigation.ts';
import { decodeValue } from './energy/cost.ts';
import { type Readings, readSwitch, saveName, saveSettings } from './energy/orlant.ts';
import { LOADING, leaveSettings, reachSwitch, startSettingsPage, wattsText } from './energy/screen.ts';

const name = element<HTMLInputElement>('device_name');
const openDeviceListPage = () => leaveSettings(filePath.OLDER_DEVICE_LIST);
const rowTo = (path: string, label: string, value?: string) =>
  linkRow({ label: markup(label), value }, () => loadUrl(path));

const thresholdRow = rowTo(filePath.ORLANT_POWER_THRESHOLD_SETTINGS, items.PowerThreshold, LOADING);
const costRow = rowTo(filePath.EDIT_COST_PER, items.CostPerKWH, LOADING);

const { properties, information } = session.DEVICE_EDIT_DALU_RECORD.get() ?? {};
let savedName = properties?.['friendlyName'];

/** What was chosen on the cost page. That page also needs a currency to begin with, which is no choice. */
function chosen() {
  const currency = session.DEVICE_EDIT_DALU_CURRENCY.get();
  return {
    cost: session.DEVICE_EDIT_DALU_COST_PER_KWH.get(),
    currency: currency === session.DEVICE_EDIT_DALU_READ_CURRENCY.get() ? null : currency,
  };
}

/** The price as it was chosen, and for the rest as the switch has it. */
const price = ({ energyPerUnitCost, currency }: Readings) => ({
  energyPerUnitCost: whole(chosen().cost ?? energyPerUnitCost) || 0,
  currency: chosen().currency ?? String(currency),
});

async function load(): Promise<void> {
  const readings = await readSwitch();
  const { energyPerUnitCost, currency } = price(readings);
  session.DEVICE_EDIT_DALU_READ_CURRENCY.set(String(readings.currency));
  const { sign } = currencyOf(currency);
  session.DEVICE_EDIT_DALU_CURRENCY.set(currency);
  session.DEVICE_EDIT_DALU_CURRENCY_SYMBOL.set(sign);
  setValue(thresholdRow, wattsText(readings.powerThreshold));
  setValue(costRow, sign + decodeValue(energyPerUnitCost));
  costRow.disabled = false;
}

async function send(friendlyName: string): Promise<void> {
  if (friendlyName !== savedName) await saveName(friendlyName);
  savedName = friendlyName;
  const { cost, currency } = chosen();
  if (cost === null && currency === null) return;
  // Another phone may have changed what nobody has chosen here.
  const has = await readSwitch();
  const wanted = price(has);
  if (wanted.energyPerUnitCost !== whole(has.energyPerUnitCost) || wanted.currency !== String(has.currency))
    await saveSettings(wanted);
}

async function save(): Promise<unknown> {
  const friendlyName = name.value.trim();
  if (!friendlyName) return showAlertMsg(items.EmptyName_AlertMessage);
  if (friendlyName !== savedName && !isValidName(friendlyName))
    return showAlertMsg(items.InvalidName_AlertMessage);
  return busy(() => send(friendlyName)).then(openDeviceListPage, error => {
    reportError(error);
    showAlertMsg(items.SettingsNotSavedOnCloud);
  });
}

name.value = session.DEVICE_EDIT_DALU_FRIENDLY_NAME.get() ?? '';
name.oninput = () => session.DEVICE_EDIT_DALU_FRIENDLY_NAME.set(name.value);
// Until the currency is known, a cost would be set in the wrong one.
costRow.disabled = true;
element('content').append(card(thresholdRow, costRow, rowTo(filePath.DEVICE_DATA_EXPORT, items.DataExport)));
// For finding the switch, which takes being at home.
if (information?.['ssid'] && !isAway())
  element('content').append(
    card(textRow({ label: markup(items.EditDevice_DeviceID), value: `${information['ssid']}` })),
  );
element('cancel').onclick = openDeviceListPage;
element('save').onclick = save;

startSettingsPage({
  title: items.EditDevice_Title,
  back: openDeviceListPage,
  onDeviceReady: () => reachSwitch(load),
});
