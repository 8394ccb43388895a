/** The page app's own device list, which the settings lead to. The widget app runs beside it and fills its items. */
import { EventEmitter2 } from 'eventemitter2';
import { items } from '../../lang/lang.ts';
import { start } from '../app/features/app/dalu.ts';
import { appWidgets } from '../app/features/app/widgets.ts';
import { askForDevices, firstDevices } from '../app/libs/bridgePlugins/firstDevices.ts';
import { hearDevices, hearPhone } from '../app/libs/shellReports.ts';
import { filePath } from '../common/pages.ts';
import { setMarkup } from '../common/text.ts';
import { lookAround, onNewDevice } from '../common/whereabouts.ts';
import { element } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { useDoubleTap } from '../util/double_tap.ts';
import { reportError } from '../util/log.ts';
import { loadUrl, startOver } from '../util/navigation.ts';
import { ListItems } from './list_items.ts';

/** The shell finds devices one by one, and doesn't say when it has them all. */
const SEARCH_TIME = 10_000;

const list = new ListItems();
const events = new EventEmitter2({ maxListeners: 0 });
const back = () => loadUrl(filePath.MORE_SETTING_ABOUT);

function finishSearch(): void {
  setMarkup(element('lookingForDevices'), items.NoDaluDevicesFound);
  events.emit(
    'devicesFinished',
    Array.from(list.entries.keys(), udn => ({ udn })),
  );
}

async function initialize(): Promise<void> {
  askForDevices();
  const starting = start({ isSmartCache: false });
  const [sandbox] = await Promise.all([starting, lookAround()]);
  // The address may have asked for another widget than the bridge.
  if (!window.addSmartFrameworkDevice) return;
  hearPhone(sandbox);
  sandbox.on('global.deviceHidden', ({ udn }) => list.hide(udn));
  // The shell's reports are read as the main list reads them, and need its texts.
  sandbox.i18n.addTexts('dalu_devices', appWidgets.get('dalu_devices')!.locales);
  hearDevices(list, sandbox);
  firstDevices(records => list.start(records)).catch(reportError);
  setTimeout(finishSearch, SEARCH_TIME);
}

events.on('packageLoaded', loaded => list.packageLoaded(loaded));
events.on('addUndiscoveredDevice', ({ udn }) => list.addUndiscoveredDevice(udn));
// The banner stands at the top of the list.
element('dalu_light').addEventListener('networkOFF', () => element('dalu_light').scrollTo(0, 0));
window.devicelistEvents = events;
window.device_list = list;
onNewDevice(startOver);
useDoubleTap();

startPage({
  title: items.Devices,
  back,
  isHub: true,
  onDeviceReady: initialize,
  onResume: () => events.emit('onAppResume'),
});
