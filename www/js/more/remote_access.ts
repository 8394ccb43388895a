/*
 * Shows whether remote access is on and lets the person enable it, disable it or make the phone
 * forgotten. What is on the screen comes from refresh, which puts its questions side by side and
 * has show rebuild the content from the answers. That happens when the device is ready, when the
 * network returns and after each change. Each change runs through one helper, which holds the page
 * and turns an error into false, so that the caller can tell the person.
 */
import { items } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { isTrue } from '../common/flags.ts';
import { remoteAccessState } from '../common/more_menu.ts';
import { filePath } from '../common/pages.ts';
import { session } from '../common/storage.ts';
import { plainText } from '../common/text.ts';
import { button, element, make, markup } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { card, hint, textRow } from '../page/rows.ts';
import { busy, holdPage } from '../util/hold.ts';
import { reportError } from '../util/log.ts';
import { tellPerson } from '../util/popup.ts';
import { disable, enable, forget, isRemoteAccessOn, readRemoteAccess } from './remote_state.ts';

const { MORE_TAB, NATIVE_UTIL } = plugins;

/**
 * Catches the error of each question by itself. Otherwise one failure would reject the whole
 * Promise.all in refresh, and nothing would be drawn.
 */
const answerTo = (...question: Parameters<typeof ask>) => ask(...question).catch(reportError);
/** Undefined when the shell didn't tell. Then the person may try, and hears what comes of it. */
type Known = boolean | undefined;
/**
 * Keeps "not told" apart from "no": undefined passes through, any other answer becomes true or
 * false.
 */
const known = (answer: unknown): Known => (answer === undefined ? undefined : isTrue(answer));
const onlyAtHome = plainText(items.ForSecurityPurpose_ForNotEnabledScreen_string);

/** Whatever came of a change, the screen shows what the shell says afterwards. */
const change = (work: () => Promise<void>): Promise<boolean> =>
  holdPage(async () => {
    const isDone = await busy(work).then(
      () => true,
      error => {
        reportError(error);
        return false;
      },
    );
    // Needed after a failure too, because a change can stop halfway: the registration may have
    // gone through before storing the setting failed.
    await refresh();
    return isDone;
  });

async function turnOn(): Promise<void> {
  if (await change(enable))
    await tellPerson({ title: items.EnableRemoteSuccessTitle, text: items.EnableRemoteSuccessContent });
  else await tellPerson({ title: items.RemoteAccess, text: items.errorRemoteAccessNoInternet });
}

async function turnOff(work: () => Promise<void>, label: string, isAtHome: Known): Promise<void> {
  const hasThermostats = session.hasNest.get() === 'true' || session.nest_auth.get() === '200';
  // Conditions that don't hold leave false here, which the filter below drops. Forgetting the
  // phone at home without thermostats leaves just the first warning. An unknown network counts as
  // away, so undefined brings the last one.
  const warnings = [
    work === forget && items.SelectingForgetDisable_Label_string,
    hasThermostats && isRemoteAccessOn() && items.DisableRemoteAccessWarningMessage,
    !isAtHome && onlyAtHome,
  ];
  const answer = await tellPerson({
    title: items.DisableRemoteAccess,
    text: warnings.filter(Boolean).join('<br><br>'),
    buttons: { yes: label, cancel: items.Cancel },
    stacked: true,
  });
  // Any answer but 'yes' changes nothing. Success needs no message, since the redrawn screen
  // already shows it.
  if (answer === 'yes' && !(await change(work)))
    await tellPerson({ title: items.Error, text: items.networkError });
}

function show(isAtHome: Known, isRegistered: Known, networkName: unknown): void {
  const isOn = isRemoteAccessOn();
  const state = textRow({
    id: 'state',
    label: markup(items.RemoteAccess),
    value: markup(items[remoteAccessState()]),
  });
  state.classList.toggle('isEnabled', isOn);
  // Without a known home network and a name this is no row but a falsy value or false, which goes
  // to card in its place.
  const network =
    isAtHome &&
    typeof networkName === 'string' &&
    textRow({ label: markup(items.RemoteAccessConnectedTo), value: networkName });
  const offButton = (work: () => Promise<void>, label: string) =>
    button(label, () => turnOff(work, label, isAtHome));
  const onButton = button(items.EnableRemoteAccessBtn_Label_string, turnOn, 'primary');
  // Compares with false on purpose: with !isAtHome the button would also be dead when the shell
  // didn't tell.
  onButton.disabled = isAtHome === false;

  const about = isOn
    ? items.EnableRemoteSuccessContent
    : items.RemoteAccessQuickly_ForNotEnabledScreen_string;
  // Replaces everything, the first spinner included, so repeated refreshes don't pile up rows.
  // Forgetting is offered while access is on, and also while it is off unless the shell clearly
  // said that the phone isn't registered.
  element('content').replaceChildren(
    card(state, network),
    make('p', { className: 'prose' }, markup(about)),
    isOn ? offButton(disable, items.DisableRemoteAccessBtn) : onButton,
    isOn || isRegistered !== false ? offButton(forget, items.ForgetDisableBtn_Label_string) : '',
    isOn ? hint(markup(items.otherPhoneLabelString)) : hint(onlyAtHome),
    hint(markup(items.MobileDeviceCanControl_Label_string)),
  );
}

async function refresh(): Promise<void> {
  // The fourth promise has no name because its result isn't used. It brings the session up to
  // date, and show reads the state from there, so it has to end before show runs.
  const [isAtHome, isRegistered, networkName] = await Promise.all([
    answerTo(NATIVE_UTIL, actions.IS_HOME_NETWORK),
    answerTo(MORE_TAB, actions.GET_REMOTE_ACCESS),
    answerTo(NATIVE_UTIL, actions.GET_NETWORK_NAME),
    readRemoteAccess(),
  ]);
  show(known(isAtHome), known(isRegistered), networkName);
}

// Stands in the content until the first refresh has its answers.
element('content').append(make('div', { className: 'spinner' }));
document.addEventListener('networkReturned', refresh);
startPage({
  title: items.RemoteAccess,
  back: filePath.MORE_MENU,
  onDeviceReady: refresh,
});
