/** Links the web-automation service to this home, by a PIN that the cloud gives out. */

import { items } from '../../lang/lang.ts';
import { sites } from '../../lang/settings.ts';
import { account, askCloud } from '../common/cloud.ts';
import { cloudAPI } from '../common/constants/cloud.ts';
import { filePath } from '../common/pages.ts';
import { parseXml } from '../common/xml.ts';
import { closeBrowser, iabInit } from '../page/browser.ts';
import { button, element, make, markup, picture } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { card, hint, siteRow } from '../page/rows.ts';
import { reportError } from '../util/log.ts';
import { loadUrl } from '../util/navigation.ts';
import { get_ifttt_url } from '../util/parameters.ts';
import { withProgress } from '../util/progress.ts';
import { userPreferences } from '../util/session.ts';
import { readRemoteAccess, requireRemoteAccess } from './remote_state.ts';

/**
 * Thirty minutes in milliseconds: 1,800,000.
 */
const LIFE = 30 * 60_000;

interface Pin {
  code: string;
  since: Date;
}

/**
 * Holds one state at a time, the invitation or a PIN; `show` swaps its content while the cards
 * below stay.
 */
const view = make('div', { className: 'view' });
let expiry: ReturnType<typeof setTimeout> | undefined;

const banner = (className: 'good' | 'problem', text: string) =>
  make('p', { className, role: 'status' }, markup(text));

/**
 * Stops the timer of the PIN shown before, which would otherwise replace newer content when it ran
 * out. Absent news is filtered out because `replaceChildren` would write it as the text
 * "undefined".
 */
function show(...content: (Node | undefined)[]): void {
  clearTimeout(expiry);
  view.replaceChildren(...content.filter(part => part !== undefined));
}

function invite(news?: Node): void {
  show(
    news,
    make(
      'div',
      { className: 'prose invitation' },
      picture('house'),
      make('p', {}, markup(items.IFTTTDescription)),
    ),
    button(items.GenerateIFTTTPIN, generate, 'primary'),
  );
}

function showPin(pin: Pin, news?: Node): void {
  // Follows the page's language, and forces the 24-hour clock only if the preference asks for it.
  const time = pin.since.toLocaleTimeString(document.documentElement.lang, {
    timeStyle: 'short',
    hourCycle: userPreferences.getTimeFormat() ? 'h23' : undefined,
  });
  show(
    news,
    make(
      'div',
      { className: 'prose invitation' },
      make('p', {}, markup(items.YourTemporaryDaluActivationPIN)),
      make('p', { className: 'pin' }, pin.code),
      make('p', { className: 'muted' }, markup(items.ThisPINIsValidFor30MinutesBeginning), time),
    ),
    button(items.ActivateOnIFTTT, () => activate(pin), 'primary'),
    button(items.GENERATENEWPIN, generate),
  );
  // Must come after `show`, which clears the timer. It counts from the PIN's own start: a PIN from
  // 10:00 that is drawn again at 10:10 gets 20 minutes, not 30.
  expiry = setTimeout(() => invite(), timeLeft(pin));
}

const timeLeft = ({ since }: Pin) => since.getTime() + LIFE - Date.now();

async function askForPin(): Promise<Pin> {
  // Taken before the requests, so time spent waiting for the cloud counts against the PIN's life
  // and it isn't shown for longer than it lasts.
  const since = new Date();
  const user = await account();
  const answer = await askCloud(cloudAPI.IFTTT_PIN + encodeURIComponent(user.homeId), user);
  // A refused request, an answer without a `pin` element and an empty one all end in the same
  // error below.
  const code =
    answer.ok &&
    parseXml(await answer.text())
      ?.querySelector('pin')
      ?.textContent.trim();
  if (!code) throw new Error(`No PIN, with status ${answer.status}`);
  return { code, since };
}

async function generate(): Promise<void> {
  // Without remote access nothing is asked, and the view stays as it is.
  if (!(await requireRemoteAccess(items.iftttActivationRequiredMessage))) return;
  try {
    showPin(await withProgress(askForPin()));
  } catch (error) {
    reportError(error);
    // Goes back to the invitation even if an older PIN was showing.
    invite(banner('problem', items.Unable_To_Generate_Pin));
  }
}

async function activate(pin: Pin): Promise<void> {
  // Timers stand still while the phone sleeps.
  if (timeLeft(pin) <= 0) return generate();
  // The outcome is either a word or an object with a code. "closed" leaves the PIN in view for
  // another go.
  const outcome = await iabInit(get_ifttt_url(pin.code));
  if (outcome === 'closed') return;
  // Only code "0" counts as connected. Otherwise the same PIN returns with the problem above it
  // and keeps its remaining time.
  if (outcome !== 'failed' && outcome.code === '0') invite(banner('good', items.connectHeaderConnected));
  else showPin(pin, banner('problem', items.connectHeaderCannotConnect));
}

invite();
element('content').append(
  view,
  card(
    siteRow(items.ManagemMyDaluChannels, sites.automation),
    siteRow(items.MoreInformationOnIFTTT, items.IFTTT_Info_Url),
  ),
  hint(markup(`${items.stayTuned} ${items.stayTunedLedText}`)),
);
startPage({
  title: items.ConnectToIFTTT,
  // Going back closes an open browser first; the page is left only when there was none to close.
  back: () => closeBrowser() || loadUrl(filePath.MORE_MENU),
  onDeviceReady: readRemoteAccess,
  onResume: stay,
});
