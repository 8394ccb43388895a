/** The entries of the More menu. The widget app and the page app each show them in their own words. */
import { ask } from './bridge.ts';
import { actions } from './constants/actions.ts';
import { plugins } from './constants/services.ts';
import { filePath } from './pages.ts';
import { settings } from './settings.ts';
import { isFirmwareUpdating, session } from './storage.ts';
import { isAtHome, isRemoteAccessOff } from './whereabouts.ts';

export const FIRMWARE_SCREEN = '#page/dalu_devices/showFirmwareUpdate';

/** `url` is a page of the app, a screen of the widget app, or for "external" entries a web address. */
export const menuGroups = (helpUrl: string) =>
  [
    {
      name: 'settings',
      entries: [
        { path: 'firmwareUpdate', url: FIRMWARE_SCREEN, option: 'internal' },
        { path: 'remoteAccess', url: filePath.REMOTE_ACCESS_MORE, option: 'internal' },
        { path: 'settingsAbout', url: filePath.MORE_SETTING_ABOUT, option: 'internal' },
        { path: 'ifttt', url: filePath.IFTTT, option: '' },
        { path: 'nest', url: filePath.NEST, option: '' },
      ],
    },
    {
      name: 'addDaluDevice',
      entries: [
        { path: 'addLinkDevices', url: filePath.SETUP_BRIDGE, option: 'internal' },
        { path: 'setupInstructions', url: filePath.SETUP_INSTRUCTIONS, option: 'internal' },
      ],
    },
    {
      name: 'supportFeedback',
      entries: [
        { path: 'DaluCommunity', url: `${settings.sites.community}/`, option: 'external' },
        { path: 'supportArticles', url: helpUrl, option: 'external' },
        { path: 'reportaProblem', url: filePath.TELL_US, option: '' },
        { path: 'rateDalu', url: '', option: 'native' },
      ],
    },
  ] as const;

export type MenuGroup = ReturnType<typeof menuGroups>[number];
export type MenuEntry = MenuGroup['entries'][number];

export function isFirmwareWaiting(): boolean {
  const isSuppressed = session.showFirmwareUpdateAvailable.get() === 'false';
  return Boolean(session.firmwareUpdateAvailable.get()) && !isFirmwareUpdating() && !isSuppressed;
}

/** Bulbs are added at home, to a bridge that is there. Their setup is told that this one is paired already. */
export function offerLinkDevices(): boolean {
  const isAtHand = isAtHome() && session.BridgePresent.get() === 'true';
  if (isAtHand) session.PairedDevices.set('alreadypaired');
  return isAtHand;
}

/** The key of its text, in both apps. */
export const remoteAccessState = () => (isRemoteAccessOff() ? 'NotEnabled' : 'Enabled');

/** The app's page in the store that the phone has. */
export const storeAddress = (): Promise<string> => ask(plugins.NATIVE_UTIL, actions.GET_PLAY_STORE_URL);
