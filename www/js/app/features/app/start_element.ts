import { settings } from '../../../common/settings.ts';
import { demoDevices } from '../demoDevices/noop.ts';

const placeholderFor = (widget: string) => ({ imraWidget: 'bundlemanager', imraToload: widget });

function addItem(list: HTMLElement, data: object): void {
  Object.assign(list.appendChild(document.createElement('li')).dataset, data);
}

/**
 * Puts the widget that a page's address asks for into its start element. The loader starts none but the app's own.
 *
 * - `?widget=dalu_heatera/settings` starts that widget, by way of the bundle manager.
 * - `?demodevices` does the same for each demo device, and starts the firmware updates after them.
 * - Without either, the widget app's own page starts what its markup names, and others the list of the page app.
 */
export function prepareStartElement(element: HTMLElement, address: string, demos = demoDevices): void {
  const { searchParams, pathname } = new URL(address);
  const widget = searchParams.get('widget');
  if (widget !== null) Object.assign(element.dataset, placeholderFor(widget.split('=')[0]!));
  else if (searchParams.has('demodevices')) {
    for (const { type } of demos) {
      const kind = type.split(':')[3] ?? type;
      addItem(element, placeholderFor(kind.includes('dalu') ? kind : `dalu_${kind}`));
    }
    addItem(element, { imraWidget: 'dalu_firmwareupdate' });
  } else if (!pathname.endsWith('/devices.html')) element.dataset['imraWidget'] = settings.startWidget;
}
