/** Brings up the widget app's device list as fast as it can be. */
import { chooseLanguage } from '../app/extensions/i18n.ts';
import { start } from '../app/features/app/dalu.ts';
import { appWidgets } from '../app/features/app/widgets.ts';
import { demoDevices } from '../app/features/demoDevices/noop.ts';
import { askForDevices } from '../app/libs/bridgePlugins/firstDevices.ts';
import { local } from '../common/storage.ts';
import { plainText } from '../common/text.ts';

const frame = ['dalu_router', 'dalu_header1', 'dalu_menu1', 'dalu_reachable', 'dalu_devices', 'dalu_footer1'];

/** Loads now, and has the result at hand when it is asked for. A failed try doesn't count. */
function ahead<Result>(load: () => Promise<Result>): () => Promise<Result> {
  let loading: Promise<Result> | undefined = load();
  loading.catch(() => {
    loading = undefined;
  });
  return () => loading ?? load();
}

/**
 * Loads together what the list is going to ask for step by step: its frame, and the devices' widgets as of the last
 * time.
 */
function preload(): void {
  const language = chooseLanguage(local.DEVICE_LANG.get());
  for (const name of [...frame, ...(local.listedWidgets.get() ?? [])]) {
    const widget = appWidgets.get(name);
    if (!widget) continue;
    const texts = widget.locales[language];
    widget.main = ahead(widget.main);
    if (texts) widget.locales[language] = ahead(texts);
  }
}

export function openList(): Promise<unknown> {
  const header = document.getElementById('pageHeader')!;
  const looking = document.getElementById('lookingForDevices')!;

  // The start page left it in the phone's language.
  looking.textContent = plainText(local.LookingForDevices.get() ?? '');
  // Firmware updates fill the screen, and a widget that the address names looks for no others.
  header.hidden = location.href.includes('showFirmwareUpdate');
  looking.hidden = header.hidden || location.search.includes('widget=');

  if (!location.search && !demoDevices.length) askForDevices();
  preload();
  return start({ isSmartCache: true });
}
