import { settings } from '../../../common/settings.ts';

/**
 * Puts the widget that a page's address asks for into its start element. The loader starts none but the app's own.
 *
 * - `?widget=dalu_heater/settings` starts that widget.
 * - `?demodevices` shows demo devices. There are none in this build, only the firmware updates after them.
 * - Without either, the widget app's own page starts what its markup names, and others the list of the page app.
 */
export function prepareStartElement(element: HTMLElement, address: string): void {
  const { searchParams, pathname } = new URL(address);
  const widget = searchParams.get('widget');
  if (widget !== null) element.dataset['imraWidget'] = widget.split('=')[0];
  else if (searchParams.has('demodevices')) {
    const item = document.createElement('li');
    item.dataset['imraWidget'] = 'dalu_firmwareupdate';
    element.append(item);
  } else if (!pathname.endsWith('/devices.html')) element.dataset['imraWidget'] = settings.startWidget;
}
