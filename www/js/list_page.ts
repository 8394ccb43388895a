/** What the pages that show the device list have in common. */
import { start } from './app/features/app/dalu.ts';
import { local } from './common/storage.ts';
import { setMarkup } from './common/text.ts';

export function openList(): Promise<void> {
  const header = document.getElementById('pageHeader')!;
  const looking = document.getElementById('lookingForDevices')!;

  // The start page left it in the phone's language.
  setMarkup(looking, local.LookingForDevices.get() ?? '');
  // Firmware updates fill the screen, and a widget that the address names looks for no others.
  header.hidden = location.href.includes('showFirmwareUpdate');
  looking.hidden = header.hidden || location.search.includes('widget=');

  return start({ isSmartCache: true });
}
