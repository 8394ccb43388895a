import { settings } from '../../../common/settings.ts';
import { demoDevices } from '../demoDevices/noop.ts';
import { isWeb } from './platform.ts';

const placeholderFor = (widget: string) => ({ imraWidget: 'bundlemanager', imraToload: widget });

function addItem(list: HTMLElement, data: object): void {
  Object.assign(list.appendChild(document.createElement('li')).dataset, data);
}

/** A plain browser is asked to start nothing, and to wait until it is told which widget to show. */
export const isNativeDriven = (address: string): boolean =>
  isWeb() && address.includes('iostest') && !address.includes('indexdl');

/**
 * Puts the widget that a page's address asks for into its start element. The loader starts none but the app's own.
 *
 * - `?widget=dalu_heatera/settings` starts that widget, by way of the bundle manager.
 * - In a plain browser `?dalu_heatera/settings` is enough, and "indexdl" leaves the element as it is.
 * - Otherwise the widget app's own page starts what its markup names, and others the list of the page app.
 * - `?demodevices` adds each demo device's widget to that, and then the firmware updates.
 */
export function prepareStartElement(
  element: HTMLElement,
  address: string,
  demos: readonly { type: string }[] = demoDevices,
): void {
  if (isWeb() && address.includes('indexdl')) return;
  const { search, searchParams, pathname } = new URL(address);
  const bareName = isWeb() ? /^\?(?!demodevices)([\w/]+)(\?|$)/.exec(search)?.[1] : undefined;
  const widget = searchParams.get('widget') ?? bareName;
  if (widget !== undefined) {
    Object.assign(element.dataset, placeholderFor(widget.split('=')[0]!));
    return;
  }
  if (!pathname.endsWith('/devices.html')) element.dataset['imraWidget'] = settings.startWidget;
  if (!searchParams.has('demodevices')) return;
  for (const { type } of demos) {
    const kind = type.split(':')[3] ?? type;
    addItem(element, placeholderFor(kind.includes('dalu') ? kind : `dalu_${kind}`));
  }
  addItem(element, { imraWidget: 'dalu_firmwareupdate' });
}
