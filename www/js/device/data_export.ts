/** The energy switch's usage data by e-mail: once, or by a schedule. */

import { items } from '../../lang/lang.ts';
import { account, readCloud } from '../common/cloud.ts';
import { actions } from '../common/constants/actions.ts';
import { cloudAPI } from '../common/constants/cloud.ts';
import { timeout } from '../common/constants/timeout.ts';
import { isScheduled } from '../common/energy.ts';
import { isTrue } from '../common/flags.ts';
import { filePath } from '../common/pages.ts';
import { pause } from '../common/pause.ts';
import { session } from '../common/storage.ts';
import { fillMarkup, setMarkup } from '../common/text.ts';
import { isAway } from '../common/whereabouts.ts';
import { element, make, markup, reveal } from '../page/element.ts';
import { linkRow, setValue, switchRow } from '../page/rows.ts';
import { busy } from '../util/hold.ts';
import { loadUrl } from '../util/navigation.ts';
import { tellPerson } from '../util/popup.ts';
import { withProgress } from '../util/progress.ts';
import { cleanSessionData } from './energy/edits.ts';
import {
  buildXMLRequest,
  DAILY,
  type ExportInfo,
  getRestOfDaysBeforeDelivery,
  intervals,
  NOW,
  OFF,
  readExportInfo,
  type Schedule,
} from './energy/exports.ts';
import { askAtHome } from './energy/orlant.ts';
import { choose, reachSwitch, startSettingsPage } from './energy/screen.ts';

/** Milliseconds, after the wait for an answer has ended. */
const ORDERS_ARRIVE_WITHIN = 3_000;
const LONG_PATIENCE = 60_000;

let shown: Schedule = { address: '', mode: OFF };
/** What the switch has. Without a schedule there may be a better recipient to begin with. */
let saved = shown;

const askForAddress = () => loadUrl(filePath.DATA_EXPORT_EMAIL);

const address = make('span', { id: 'export_email' });
const toggle = switchRow({ id: 'flip_on_off', label: markup(items.ScheduledExportLabel) }, isOn =>
  schedule(isOn ? DAILY : OFF),
);
const interval = linkRow({ id: 'export_interval', label: markup(items.ExportIntervalLabel) }, chooseInterval);
const nextEmail = element('next_email_will_arrive');
const exportNow = element<HTMLButtonElement>('export_now_btn');

function showAddress(text: string): void {
  address.textContent = text;
  exportNow.disabled = !text;
  shown = { ...shown, address: text };
}

function applyAddressAndExportMode(next: Schedule): void {
  const { mode } = next;
  const name = intervals.get(mode);
  shown = next;
  session.DATA_EXPORT_EMAIL_ADDRESS.set(next.address);
  session.DATA_EXPORT_SCHEDULE_MODE.set(mode);
  session.DATA_EXPORT_SAVED_ADDRESS.set(saved.address);
  showAddress(next.address);
  for (const id of ['scheduling_label', 'scheduling']) element(id).hidden = false;
  for (const id of ['export_sent_label', 'export_failed_label']) element(id).hidden = true;
  toggle.querySelector('input')!.checked = Boolean(name);
  interval.hidden = nextEmail.hidden = !name;
  if (!name) return;
  const days = getRestOfDaysBeforeDelivery(mode, new Date());
  setValue(interval, markup(items[name]));
  setMarkup(
    nextEmail,
    items.ExportNextEmailWillArrive + days + (days > 1 ? items.spaceDaysDot : items.spaceDayDot),
  );
}

function showExportStatusNotification(status: boolean): void {
  nextEmail.hidden = true;
  element('export_sent_label').hidden = !status;
  element('export_failed_label').hidden = status;
  reveal(element(status ? 'export_sent_label' : 'export_failed_label'));
}

/** The answer may hold a person's address. */
const askCloud = async (order?: Schedule) =>
  readCloud(
    cloudAPI.ORLANT_PARAMS,
    await account(),
    buildXMLRequest(
      session.DEVICE_EDIT_DALU_PLUGIN_ID.get() ?? '',
      session.DEVICE_EDIT_DALU_MAC.get() ?? '',
      order,
    ),
  );

async function getInfo(patience?: number): Promise<Schedule> {
  const info = isAway()
    ? readExportInfo(await withProgress(askCloud()))
    : await askAtHome<ExportInfo>(actions.GET_DATA_EXPORT_INFO, [], patience);
  session.DATA_EXPORT_LAST_EMAIL.set(info.LastDataExportTS ?? '');
  const mode = isScheduled(info.DataExportType) ? String(info.DataExportType) : OFF;
  return { address: info.EmailAddress ?? '', mode };
}

/** Tells whether the order was taken. Why not isn't logged: the reason may hold the address. */
function sendExportType(order: Schedule): Promise<boolean> {
  const atHome = async () => {
    await pause(timeout.LONG);
    return isTrue(await askAtHome(actions.SCHEDULE_DATA_EXPORT, [order.address, order.mode]));
  };
  const away = () => askCloud(order).then(() => true);
  return busy(isAway() ? away : atHome).catch(() => false);
}

function taken(order: Schedule): void {
  saved = order;
  applyAddressAndExportMode(order);
}

/** Shows the new schedule at once, and `before` again when it isn't taken. */
async function change(next: Schedule, before = shown): Promise<void> {
  applyAddressAndExportMode(next);
  if (await sendExportType(next)) return taken(next);
  applyAddressAndExportMode(before);
  showExportStatusNotification(false);
  reachSwitch(() => lookAgain(next));
}

/** The switch may have taken the order after all, and would mail without anybody knowing. */
async function lookAgain(order: Schedule): Promise<void> {
  const failed = shown;
  await pause(ORDERS_ARRIVE_WITHIN);
  const { address, mode } = await getInfo(LONG_PATIENCE);
  if (shown === failed && address === order.address && mode === order.mode) taken(order);
}

function schedule(mode: string): void {
  if (shown.address || mode === OFF) change({ address: shown.address, mode });
  else {
    applyAddressAndExportMode(shown);
    askForAddress();
  }
}

async function chooseInterval(): Promise<void> {
  const mode = await choose(
    { id: 'scheduled_export_popup', title: items.ScheduledExportInterval },
    [...intervals].map(([mode, name]) => [mode, markup(items[name])]),
    shown.mode,
  );
  if (mode) schedule(mode);
}

async function exportOnce(): Promise<void> {
  const answer = await tellPerson({
    id: 'export_confirmation_popup',
    title: items.ExportNow,
    text: fillMarkup(items.ExportConfirmation, shown.address),
    buttons: { cancel: items.Cancel, send: items.Send },
  });
  if (answer === 'send')
    showExportStatusNotification(await sendExportType({ address: shown.address, mode: NOW }));
}

async function load(): Promise<void> {
  const last = session.DATA_EXPORT_EMAIL_ADDRESS.get();
  const isTyped = last !== session.DATA_EXPORT_SAVED_ADDRESS.get();
  const suggested = session.stored_email_address.get();
  showAddress(last ?? suggested ?? '');
  // Another phone may have changed or ended the schedule while somebody typed.
  saved = await getInfo();
  if (suggested && !isScheduled(saved.mode)) saved = { ...saved, address: suggested };
  const address = (isTyped ? last : null) ?? saved.address;
  // A schedule that runs must not go on mailing the former recipient. Without any it ends.
  if (address !== saved.address && (isScheduled(saved.mode) || !address))
    await change({ address, mode: address ? saved.mode : OFF }, saved);
  else applyAddressAndExportMode({ address, mode: saved.mode });
}

element('recipient').append(
  linkRow({ id: 'email_container', label: markup(items.EmailLabel), detail: address }, askForAddress),
);
element('scheduling').append(toggle, interval);
exportNow.onclick = exportOnce;

startSettingsPage({
  title: items.DataExport_Title,
  onDeviceReady: () => reachSwitch(load),
  back() {
    cleanSessionData();
    loadUrl(filePath.DEVICE_LIST_EDIT);
  },
});
