/**
 * Links the thermostat account to this home, and unlinks it.
 *
 * The shell tells outcomes through callbacks, and also keeps the last ones, for when a callback got lost.
 */

import { items } from '../../lang/lang.ts';
import { ask, exec, PATIENCE } from '../common/bridge.ts';
import { account } from '../common/cloud.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import type { DeviceRecord } from '../common/device_record.ts';
import { filePath } from '../common/pages.ts';
import { answerShell, readReport } from '../common/shell.ts';
import { session } from '../common/storage.ts';
import { closeBrowser, iabInit } from '../page/browser.ts';
import { element } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { busy } from '../util/hold.ts';
import { infoLog, reportError } from '../util/log.ts';
import { loadUrl } from '../util/navigation.ts';
import { tellPerson } from '../util/popup.ts';
import { progress } from '../util/progress.ts';
import { authorisationAddress, isTransferCode, requestTransfer } from './nest_account.ts';
import { forgetThermostats, listThermostat, loadView, showConnected } from './nest_views.ts';
import { requireRemoteAccess } from './remote_state.ts';

const { NATIVE_UTIL, SMART_DEVICE_PLUGIN } = plugins;

const VIEW_AFTER = 2000;
const POLL_AFTER = 7000;
const POLL_PERIOD = 2000;

/** The shell has told whether the account is linked. */
let authState = false;
/** Unlinking was asked for on this page. */
let didDeauth = false;
/** Runs while nobody knows what came of that. */
let unlinkWait: ReturnType<typeof setTimeout> | undefined;
/** The person is reading that it was unlinked elsewhere. The shell may say so more than once. */
let isTelling = false;

const send = (action: string) => exec(null, null, SMART_DEVICE_PLUGIN, action);
const resetStored = (action: string) => exec(null, reportError, NATIVE_UTIL, action, [-1]);
const showError = () => loadView('connect-to-nest', 'error');

function showLinkStatus(status: unknown): void {
  authState = true;
  if (String(status) === '200') {
    send(actions.GET_NEST_DEVICES);
    showConnected();
  } else loadView('connect-to-nest');
  progress.hide();
}

/** The callback may have got lost, but the shell also keeps what it said. */
async function readLinkStatus(): Promise<void> {
  if (!authState)
    try {
      const status = await ask(NATIVE_UTIL, actions.PREF_GET_NEST_CALLBACK_STATUS, [], POLL_PERIOD);
      if (!authState) showLinkStatus(status);
    } catch (error) {
      reportError(error);
      progress.hide();
      setTimeout(readLinkStatus, POLL_PERIOD);
      return;
    }
  resetStored(actions.PREF_SET_NEST_CALLBACK_STATUS);
}

function findOutLinkStatus(): void {
  authState = false;
  // What an earlier visit left there must not pass for this answer.
  resetStored(actions.PREF_SET_NEST_CALLBACK_STATUS);
  send(actions.GET_NEST_AUTH_STATUS);
  progress.show();
  setTimeout(readLinkStatus, POLL_AFTER);
}

async function link(): Promise<void> {
  if (!(await requireRemoteAccess(items.nestActivationRequiredMessage))) return;
  const outcome = await iabInit(authorisationAddress(await account()));
  if (outcome === 'closed') return;
  if (outcome === 'failed' || !isTransferCode(outcome.code)) return showError();
  didDeauth = false;
  if (outcome.code !== '0') return offerTransfer(outcome.code);
  authState = true;
  session.nest_was_authorized.set('0');
  send('refreshDevices');
  showConnected();
}

/** The account is linked to another home. */
async function offerTransfer(code: string): Promise<void> {
  session.nest_transfer_code.set(code);
  const answer = await tellPerson({
    title: items.nestTransferHeading,
    text: items.nestTransferMessage,
    buttons: { cancel: items.Cancel, ok: items.AlertOK },
  });
  if (answer !== 'ok') return;
  const status = await busy(async () => requestTransfer(await account(), code));
  if (status >= 200 && status < 300) return showLinkStatus(200);
  showError();
  // The cloud may have done it, though its answer got lost.
  if (status === 0) findOutLinkStatus();
}

function showUnlinkStatus(status: unknown): void {
  if (String(status) === '200') {
    send('refreshDevices');
    session.nest_auth.set('403');
    session.hasNest.remove();
    forgetThermostats();
    loadView('connect-to-nest', 'deauth-success');
  } else if (String(status) === '403') loadView('connected-to-nest', 'deauth-failed');
  else return;
  clearTimeout(unlinkWait);
  unlinkWait = undefined;
  progress.hide();
}

const readUnlinkStatus = () =>
  ask(NATIVE_UTIL, actions.PREF_GET_NEST_DEAUTH_CALLBACK_STATUS).then(showUnlinkStatus, reportError);

function pollUnlinkStatus(): void {
  if (unlinkWait !== undefined) readUnlinkStatus();
  resetStored(actions.PREF_SET_NEST_DEAUTH_CALLBACK_STATUS);
}

async function unlink(): Promise<void> {
  const answer = await tellPerson({
    title: items.nestDeauthorizeButton,
    text: items.nestDeauthorizeWarning,
    buttons: { cancel: items.Cancel, unlink: items.nestDeauthorizeButton },
  });
  if (answer !== 'unlink') return;
  session.hasNest.remove();
  didDeauth = true;
  // What an earlier visit left there must not pass for this outcome.
  resetStored(actions.PREF_SET_NEST_DEAUTH_CALLBACK_STATUS);
  send(actions.DEAUTHORIZE_NEST);
  progress.show();
  setTimeout(pollUnlinkStatus, POLL_AFTER);
  unlinkWait = setTimeout(async () => {
    // It may have taken longer than the first look at it.
    await readUnlinkStatus();
    if (unlinkWait !== undefined) showUnlinkStatus(403);
  }, POLL_AFTER + PATIENCE);
}

async function showUnlinkedElsewhere(): Promise<void> {
  forgetThermostats();
  showLinkStatus(403);
  send('refreshDevices');
  if (isTelling) return;
  isTelling = true;
  await tellPerson({
    title: items.nestDeauthorizedPopupHeading,
    text: items.nestDeauthorizedPopupMessage,
  });
  isTelling = false;
}

const found = (record: DeviceRecord | string) => listThermostat(readReport(record));

answerShell('smartDevicePlugin', {
  onDeviceAdded: found,
  onDeviceUpdated: found,
  onDeviceRemoved: () => infoLog('nest', 'onDeviceRemoved'),
  onNestDeauth: (status: unknown) => (didDeauth ? showUnlinkStatus(status) : showUnlinkedElsewhere()),
  onCheckNestAuth: showLinkStatus,
});

element('deauthorize').addEventListener('click', unlink);
element('authorize').addEventListener('click', () =>
  link().catch(error => {
    reportError(error);
    showError();
  }),
);

startPage({
  title: items.ConnectToNest,
  back: () => closeBrowser() || loadUrl(filePath.MORE_MENU),
  onResume: stay,
  onDeviceReady() {
    findOutLinkStatus();
    setTimeout(() => authState || loadView('connect-to-nest'), VIEW_AFTER);
  },
});
