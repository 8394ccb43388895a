/** The widget app's entry page. It brings up the device list as fast as it can be. */

import { atHand } from '../widgets/at_hand.ts';
import { chooseLanguage } from './app/extensions/i18n.ts';
import { start } from './app/features/app/dalu.ts';
import { appWidgets } from './app/features/app/widgets.ts';
import { demoDevices } from './app/features/demoDevices/noop.ts';
import { askForDevices } from './app/libs/bridgePlugins/firstDevices.ts';
import { local } from './common/storage.ts';
import { plainText } from './common/text.ts';

/** Loads now, and has the result at hand when it is asked for. A failed try doesn't count. */
function ahead<Result>(load: () => Promise<Result>): () => Promise<Result> {
  let loading: Promise<Result> | undefined = load();
  loading.catch(() => {
    loading = undefined;
  });
  return () => loading ?? load();
}

/** Loads together what the list is going to ask for step by step: texts, and the widgets that it last began with. */
function preload(): void {
  for (const [path, module] of Object.entries(atHand)) {
    const widget = appWidgets.get(path.split('/').at(-2)!);
    if (widget) widget.main = async () => module;
  }
  for (const name of local.listedWidgets.get() ?? []) {
    const widget = appWidgets.get(name);
    if (widget) widget.main = ahead(widget.main);
  }
  // Those of all widgets come with it. Whoever needs them hears of a failure.
  const texts = appWidgets.get('dalu_devices')?.locales[chooseLanguage(local.DEVICE_LANG.get())];
  texts?.().catch(() => {});
}

const header = document.getElementById('pageHeader')!;
const looking = document.getElementById('lookingForDevices')!;

// The start page left it in the phone's language.
looking.textContent = plainText(local.LookingForDevices.get() ?? '');
// Firmware updates fill the screen, and a widget that the address names looks for no others.
header.hidden = location.href.includes('showFirmwareUpdate');
looking.hidden = header.hidden || location.search.includes('widget=');

if (!location.search && !demoDevices.length) askForDevices();
preload();
start({ isSmartCache: true });
