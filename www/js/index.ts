/** The start page: finds out which network the phone is on, and leads on from there. */
import { items, readTexts } from '../lang/lang.ts';
import { ask, exec } from './common/bridge.ts';
import { actions } from './common/constants/actions.ts';
import { sharedPreferencesConstants as preferences } from './common/constants/preferences.ts';
import { plugins } from './common/constants/services.ts';
import { setupActions } from './common/constants/setup.ts';
import { timeout } from './common/constants/timeout.ts';
import { currentPage, filePath } from './common/pages.ts';
import { local, session } from './common/storage.ts';
import { startScreen } from './page/screen.ts';
import { onDispatchAgain } from './start/again.ts';
import { getNetworkType } from './start/dispatch.ts';
import { manualConnect, retryRemoteAccess } from './start/pairing.ts';
import { answerOf } from './start/phone.ts';
import { showConnectedTo, showSpinner } from './start/status.ts';
import { runStep } from './start/steps.ts';
import { debugHTML, reportError } from './util/log.ts';
import { exitApp, loadUrl, openWifiSettings, startOver } from './util/navigation.ts';
import { readPreference, sharedPreferences } from './util/preferences.ts';

/** A count that can't be read stays as it is. */
function countLaunch(): void {
  // The stored count may be text or a number, hence `Number`: "3" becomes 4. An answer of null is
  // stored as 0, not 1.
  const { DALU_NAMESPACE, DALU_LED_WALKTHROUGH_LAUNCHEDCOUNT: count } = preferences;
  readPreference<string | number | null>(DALU_NAMESPACE, count, '').then(launches => {
    sharedPreferences.set(DALU_NAMESPACE, count, launches === null ? 0 : Number(launches) + 1);
  }, reportError);
}

/** Takes effect from the next page on. */
async function storeLanguage(): Promise<void> {
  // Stored first, so that the list has a text even if the steps below are slow or fail.
  local.LookingForDevices.set(items.Devices_LookingForDevices);
  const locale =
    (await answerOf<string | undefined>(plugins.GLOBALIZATION, actions.GET_LOCALE_NAME, '')) || 'en';
  // Set before the texts are read, so a failure there doesn't lose the language. Without a locale
  // from the phone it is "en".
  local.DEVICE_LANG.set(locale);
  // The list speaks a new language at once, while this page still has the texts of the old one.
  local.LookingForDevices.set((await readTexts(locale, currentPage())).Devices_LookingForDevices);
}

function getAppVersion(): void {
  ask<string | undefined>(plugins.NATIVE_UTIL, actions.GET_APP_VERSION).then(version => {
    document.getElementById('app_version')!.textContent = version ?? '';
  }, reportError);
}

/**
 * Shows the spinner first; the choice of what to run waits for the timeout.
 */
function startApplication(): void {
  showSpinner(true);
  setTimeout(() => {
    const mode = session.STARTUP_MODE.get();
    // A mode holds for one start only. Left in the session, it would steer the next start too.
    session.STARTUP_MODE.remove();
    if (mode === 'MANUAL_CONNECT') runStep(manualConnect);
    else if (mode === 'RETRY_REMOTE_ENABLE') runStep(retryRemoteAccess);
    else getNetworkType(mode === 'TRY_AGAIN');
  }, timeout.LONG);
}

// Called without an argument, so a repeated dispatch doesn't count as the person's own new try.
onDispatchAgain(() => getNetworkType());
document.getElementById('open_wifi')?.addEventListener('click', openWifiSettings);
document.getElementById('start_over')?.addEventListener('click', startOver);

startScreen({
  // None of these calls is awaited: counting, language and version go on side by side, and a slow
  // answer to one doesn't hold up the start.
  onDeviceReady() {
    session.initialRun.set('1');
    countLaunch();
    storeLanguage();
    showConnectedTo();
    getAppVersion();
    // In debug mode the debug page takes the place of the whole start sequence.
    if (debugHTML) loadUrl(filePath.DEBUG_VIEWS);
    else startApplication();
    // Comes last, when `startApplication` has already put up this page's own spinner.
    exec(null, null, plugins.NATIVE_UTIL, actions.HIDE_PROGRESS);
  },
  onBackPress() {
    // Asked for before the exit, while the page can still reach the shell.
    exec(null, null, plugins.SETUP, setupActions.ACTION_STOP_UPNP_SERVICE);
    exitApp();
  },
  onResume: startOver,
});
