/** For a page that lacks a list of devices, which doesn't mean that there are none. */
import { items } from '../../../lang/lang.ts';
import { button, make, markup } from '../../page/element.ts';
import { renewLists } from '../editing/devices.ts';
import { busyWith, drawSpinner } from './form.ts';

/** `load` searches once more, and draws the page. */
export const unlistedNotice = (load: () => Promise<unknown>): HTMLElement =>
  make(
    'div',
    { className: 'prose unlisted', role: 'alert' },
    make('p', {}, markup(items.DevicesNotListed)),
    button(items.TryAgain, () =>
      busyWith(async () => {
        drawSpinner();
        await renewLists();
        await load();
      }),
    ),
  );
