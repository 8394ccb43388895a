/*
 * Builds the More menu, a heading and a card of rows for each group, and sends the person on from
 * there. The path of an entry ties the parts together: it picks the title, becomes the id of the
 * row and later finds the row again. So the rows have to be in the content before any is hidden or
 * given a value.
 */
import { items } from '../../lang/lang.ts';
import {
  isFirmwareWaiting,
  type MenuEntry,
  type MenuGroup,
  menuGroups,
  offerLinkDevices,
  remoteAccessState,
} from '../common/more_menu.ts';
import { currentPage, filePath, pageAddress } from '../common/pages.ts';
import { session } from '../common/storage.ts';
import { element, markup } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { card, heading, linkRow, setValue } from '../page/rows.ts';
import { getPreviousUrl, loadExternalUrl, loadUrl, openStore } from '../util/navigation.ts';
import { readRemoteAccess } from './remote_state.ts';

/**
 * The key type covers every group name and entry path, so a new one without a title here fails the
 * type check.
 */
const titles: Record<MenuGroup['name'] | MenuEntry['path'], string> = {
  settings: items.CategorySettings,
  firmwareUpdate: items.NewFirmwareAvailable,
  remoteAccess: items.RemoteAccess,
  settingsAbout: items.SettingsAndAbout,
  ifttt: items.ConnectToIFTTT,
  nest: items.ConnectToNest,
  addDaluDevice: items.CategoryAddDaluDevice,
  addLinkDevices: items.findandpairNewdevice,
  setupInstructions: items.SetUpAnotherDevice,
  supportFeedback: items.CategorySupportFeedback,
  DaluCommunity: items.DaluCommunity,
  supportArticles: items.SupportArticles,
  reportaProblem: items.ReportaProblem,
  rateDalu: items.RateDaluontheAppStore,
};

/**
 * The store entry doesn't use its url, and neither does the firmware entry, which has a screen of
 * its own.
 */
function visit({ path, url, option }: MenuEntry): void {
  if (option === 'external') loadExternalUrl(url);
  else if (option === 'native') openStore();
  else loadUrl(path === 'firmwareUpdate' ? filePath.MORE_NEW_FIRMWARE : url);
}

/** The More pages lead back to here, and so does the firmware screen, which a fragment names. */
function goBack(): void {
  const [address = ''] = (getPreviousUrl() ?? '').split('#');
  // It counts once: the pages below the settings lead back to here too, by way of others.
  session.PreviousUrl.remove();
  // Only an address within the app and outside more/ is followed. Going back to a page under more/
  // would lead the person round in a circle, so the device list takes its place.
  const leadsOut = address.startsWith(pageAddress('')) && !currentPage(address).startsWith('more/');
  loadUrl(leadsOut ? address : filePath.DEVICE_LIST);
}

const row = (entry: MenuEntry) =>
  linkRow({ id: entry.path, label: markup(titles[entry.path]) }, () => visit(entry));
const showRemoteAccess = () => setValue(element('remoteAccess'), markup(items[remoteAccessState()]));

for (const { name, entries } of menuGroups(items.Help_Url))
  element('content').append(heading(markup(titles[name])), card(...entries.map(row)));
// The row is built either way and only hidden, as is the one for link devices.
element('firmwareUpdate').hidden = !isFirmwareWaiting();
element('addLinkDevices').hidden = !offerLinkDevices();
showRemoteAccess();

startPage({
  title: items.More,
  back: goBack,
  menu: false,
  isHub: true,
  // The row already shows the state known so far. A failed read is caught inside readRemoteAccess,
  // so this then writes that same state again.
  onDeviceReady: () => readRemoteAccess().then(showRemoteAccess),
  onResume: stay,
});
