/** For a page that lacks a list of devices. */
import { items } from '../../../lang/lang.ts';
import { renewLists } from '../editing/devices.ts';
import { busyWith, drawSpinner } from './form.ts';
import { retryNotice } from './hub.ts';

/** `load` searches once more, and draws the page. */
export const unlistedNotice = (load: () => Promise<unknown>): HTMLElement =>
  retryNotice(items.DevicesNotListed, () =>
    busyWith(async () => {
      drawSpinner();
      await renewLists();
      await load();
    }),
  );
