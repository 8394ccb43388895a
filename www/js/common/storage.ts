/**
 * Every entry that the app keeps in the web view's storage, each with one typed accessor.
 *
 * Session entries carry state from page to page and end with the app; local entries outlive it.
 * Add an entry here before you use it anywhere.
 */
import type { NetworkLoss, NetworkType } from './constants/network.ts';

export interface Entry<Value> {
  readonly key: string;
  /** The stored value, or null when there is none or it can't be read. */
  get(): Value | null;
  set(value: Value): void;
  remove(): void;
}

type Area = () => Storage;
const sessionArea: Area = () => sessionStorage;
const localArea: Area = () => localStorage;

const text = <Value extends string = string>(area: Area, key: string): Entry<Value> => ({
  key,
  get: () => area().getItem(key) as Value | null,
  set: value => area().setItem(key, value),
  remove: () => area().removeItem(key),
});

const json = <Value>(area: Area, key: string): Entry<Value> => ({
  key,
  get: () => {
    const stored = area().getItem(key);
    if (stored === null) return null;
    try {
      return JSON.parse(stored) as Value;
    } catch {
      return null;
    }
  },
  set: value => area().setItem(key, JSON.stringify(value)),
  remove: () => area().removeItem(key),
});

type Flag = 'true' | 'false';

export interface ApplianceRecord {
  /** At home. */
  brandName?: string;
  /** Away from home. */
  BrandName?: string;
  iconUrl?: string;
}

export const session = {
  // Network
  NETWORK_TYPE: text<NetworkType>(sessionArea, 'NETWORK_TYPE'),
  NETWORK_NAME: text(sessionArea, 'NETWORK_NAME'),
  /** "true" while devices are reached through the cloud. */
  REMOTE_MODE: text<Flag>(sessionArea, 'REMOTE_MODE'),
  /** The last change that the shell reported. */
  networkEnabled: text<Flag>(sessionArea, 'isNetworkenabledKey'),
  networkLoss: text<NetworkLoss | NetworkType>(sessionArea, 'networkTypeKey'),
  /** The hub page that a page falls back to when the network is lost, or "none". */
  redirectPage: text(sessionArea, 'noNetworkRedirectPageKey'),
  noWifiPageMsg: text(sessionArea, 'noWifiPageMsg'),
  NO_NETWORK_MODE: text<Flag>(sessionArea, 'NO_NETWORK_MODE'),

  // Navigation and preferences
  PreviousUrl: text(sessionArea, 'PreviousUrl'),
  USER_PREF_TIME_FORMAT_IS24: json<boolean>(sessionArea, 'USER_PREF_TIME_FORMAT_IS24'),

  // Devices
  /** The device being edited. */
  DEVICE_EDIT_DALU_UDN: text(sessionArea, 'DEVICE_EDIT_DALU_UDN'),
  /** Bulbs and sensors that are part of a group. */
  LED_GROUP_DEVICE_IDS: json<string[]>(sessionArea, 'LED_GROUP_DEVICE_IDS'),
  /** Whether an appliance has got its rule templates. Remove it when the appliance was reset. */
  setTemplates: (udn: string) => text<'set'>(sessionArea, `setTemplates${udn}`),

  // Start and setup
  initialRun: text<'0' | '1'>(sessionArea, 'initial_run'),
  STARTUP_MODE: text<'MANUAL_CONNECT' | 'RETRY_REMOTE_ENABLE'>(sessionArea, 'STARTUP_MODE'),
  SMART_SETUP_ONGOING: text<'0' | '1'>(sessionArea, 'SMART_SETUP_ONGOING'),
  SUPER_SMART_SETUP_ONGOING: text<'0' | '1'>(sessionArea, 'SUPER_SMART_SETUP_ONGOING'),
  EDIT_DETAILS_DONE: text<Flag>(sessionArea, 'EDIT_DETAILS_DONE'),
  /** Where the setup of a bridge ends: "devicelist", "editpage" or "tamarusuccessscreen". */
  BRIDE_SETUP_SUCCESS: text(sessionArea, 'BRIDE_SETUP_SUCCESS'),
  /** The access-point name of the device under setup. */
  deviceSSID: text(sessionArea, 'device_SSID'),
  showRemoteAlert: text<Flag>(sessionArea, 'show_remote_alert'),
  /** "0" hides the name of the connected network on the start page. */
  stopSsidMsg: text<'0' | '1'>(sessionArea, 'stop_ssid_msg'),
  REDIRECT_LED_SETUP_GLOBAL_PAGE: text(sessionArea, 'REDIRECT_LED_SETUP_GLOBAL_PAGE'),
};

export const local = {
  /** The phone's locale name, such as "de_DE". */
  DEVICE_LANG: text(localArea, 'DEVICE_LANG'),
  /** The start page's text for the widget app's entry page, which has no string table. */
  LookingForDevices: text(localArea, 'LookingForDevices'),

  // What the shell told of partner appliances
  applianceRecord: (key: string) => json<ApplianceRecord>(localArea, key),
  /** The keys of all records. */
  RECORDS_INDEX: json<string[]>(localArea, 'RECORDS_INDEX'),
  /** Brands by serial number. */
  APPLIANCE_BRANDS: json<Record<string, string>>(localArea, 'APPLIANCE_BRANDS'),
};
