import { ask, hasShell } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { setupActions } from '../common/constants/setup.ts';
import { storeAddress } from '../common/more_menu.ts';
import { filePath, openPage } from '../common/pages.ts';
import { session } from '../common/storage.ts';
import { appPlugin } from '../plugins/index.ts';
import { reportError } from './log.ts';

/** A full page load; what must survive it goes into session storage. */
export const loadUrl = openPage;

/** The start page asks for the network again, and goes where that leads. */
export const startOver = (): void => openPage(filePath.INDEX);

/** Opens an address outside the app. */
export const loadExternalUrl = (address: string): void =>
  appPlugin.execute(null, reportError, actions.OPEN_OUTSIDE, [address, { openExternal: true }]);

export const openStore = (): Promise<void> => storeAddress().then(loadExternalUrl, reportError);

export const openWifiSettings = (): Promise<unknown> =>
  ask(plugins.SETUP, setupActions.ACTION_OPEN_WIFI_SETTINGS).catch(reportError);

export function loadPreviousUrl(): void {
  const shellKnowsHistory = hasShell() && !navigator.userAgent.includes('Android 4.1');
  if (shellKnowsHistory) appPlugin.execute(null, reportError, actions.BACK_HISTORY);
  else history.back();
}

export const getPreviousUrl = (): string | null => session.PreviousUrl.get();

export const setPreviousUrl = (address: string): void => session.PreviousUrl.set(address);

export const exitApp = (): void => appPlugin.execute(null, reportError, actions.EXIT_APP);
