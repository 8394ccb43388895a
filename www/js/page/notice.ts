/** Screens that say one thing and offer a way on. */
import '../dalu.ts';
import { ask } from '../common/bridge.ts';
import { plugins } from '../common/constants/services.ts';
import { setupActions } from '../common/constants/setup.ts';
import { filePath } from '../common/pages.ts';
import * as daluUtil from '../dalu_util.ts';
import { startScreen } from './screen.ts';

/** Starts the app over: it asks for the network again and goes where that leads. */
export const startOver = (): void => daluUtil.loadUrl(filePath.INDEX);

export const openWifiSettings = (): void => {
  ask(plugins.SETUP, setupActions.ACTION_OPEN_WIFI_SETTINGS).catch(daluUtil.reportError);
};

/** Wires the page's buttons by their ids. */
export function startNotice(buttons: Record<string, () => void>): void {
  for (const [id, work] of Object.entries(buttons))
    document.getElementById(id)?.addEventListener('click', work);
  document.addEventListener('networkReturned', startOver);
  startScreen({ onBackPress: daluUtil.exitApp });
}
