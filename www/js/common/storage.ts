/**
 * Every entry that the app keeps in the web view's storage, each with one typed accessor.
 *
 * Session entries carry state from page to page and end with the app; local entries outlive it.
 * Add an entry here before you use it anywhere. Those that only the rules read are in `rulebook/store/storage.ts`.
 */
import type { NetworkLoss, NetworkType } from './constants/network.ts';
import {
  type AccessPoint,
  type BridgeDevice,
  CONNECT_TO_DEFAULT_ROUTER,
  type SetupKind,
} from './constants/setup.ts';
import type { DeviceRecord, Values } from './device_record.ts';
import { isBoolean, isNumber, isRecord, isText, recordOf, recordWith, type Shape } from './shapes.ts';
import { table } from './table.ts';

export interface Entry<Value> {
  readonly key: string;
  /** The stored value, or null when there is none or it can't be read. */
  get(): Value | null;
  set(value: Value): void;
  remove(): void;
}

/** For what the app can do without: it goes on when the phone has no room left. */
export function keep<Value>(entry: Entry<Value>, value: Value): void {
  try {
    entry.set(value);
  } catch (error) {
    console.warn(`No room for "${entry.key}"`, error);
  }
}

type Area = () => Storage;
export const sessionArea: Area = () => sessionStorage;
export const localArea: Area = () => localStorage;

export const text = <Value extends string = string>(area: Area, key: string): Entry<Value> => ({
  key,
  get: () => area().getItem(key) as Value | null,
  set: value => area().setItem(key, value),
  remove: () => area().removeItem(key),
});

/** What has another shape counts as missing: an older version of the app may have left it. */
export const json = <Value>(area: Area, key: string, fits: Shape): Entry<Value> => ({
  key,
  get: () => {
    const stored = area().getItem(key);
    if (stored === null) return null;
    try {
      const value = JSON.parse(stored);
      return fits(value) ? value : null;
    } catch {
      return null;
    }
  },
  set: value => area().setItem(key, JSON.stringify(value)),
  remove: () => area().removeItem(key),
});

/** A list without its broken records. */
const list = <Item>(area: Area, key: string, fits: Shape): Entry<Item[]> => {
  const entry = json<unknown[]>(area, key, Array.isArray);
  return { ...entry, get: () => (entry.get()?.filter(fits) as Item[] | undefined) ?? null };
};

/** Entries by names from outside. */
export const tableIn = <Value>(area: Area, key: string, field: Shape): Entry<Record<string, Value>> => {
  const entry = json<Record<string, Value>>(area, key, recordOf(field));
  return {
    ...entry,
    get: () => {
      const stored = entry.get();
      return stored && table(stored);
    },
  };
};

type Flag = 'true' | 'false';

const isDevice = recordWith({ information: recordWith({ udn: isText }), properties: isRecord });

export interface ApplianceRecord {
  /** At home. */
  brandName?: string;
  /** Away from home. */
  BrandName?: string;
  iconUrl?: string;
}

/** What is new in the firmware of one model. */
export interface ReleaseNote {
  modelCode: string;
  productType: string;
  /** Markup, in which all that came from outside is escaped. */
  releaseNotes: string;
  displayName: string;
  wasDiscovered: boolean;
  timestamp: number;
}

export const session = {
  // Network: `whereabouts.ts` keeps these, and is asked for them.
  /** Also what the end of a setup takes the network for. */
  NETWORK_TYPE: text<NetworkType>(sessionArea, 'NETWORK_TYPE'),
  /** "true" while devices are reached through the cloud. */
  REMOTE_MODE: text<Flag>(sessionArea, 'REMOTE_MODE'),
  /** "false" when the phone may not use the cloud. */
  isRemoteEnabled: text<Flag>(sessionArea, 'isRemoteEnabled'),
  networkEnabled: text<Flag>(sessionArea, 'isNetworkenabledKey'),
  networkLoss: text<NetworkLoss | NetworkType>(sessionArea, 'networkTypeKey'),

  // What the pages say of it
  /** The hub page that a page falls back to when the network is lost, or "none". */
  redirectPage: text(sessionArea, 'noNetworkRedirectPageKey'),
  noWifiPageMsg: text(sessionArea, 'noWifiPageMsg'),
  /** That message is about remote access. */
  lacksRemoteAccess: text<Flag>(sessionArea, 'lacksRemoteAccess'),

  // Navigation and preferences
  PreviousUrl: text(sessionArea, 'PreviousUrl'),
  USER_PREF_TIME_FORMAT_IS24: json<boolean>(sessionArea, 'USER_PREF_TIME_FORMAT_IS24', isBoolean),
  /** When and where on the screen. */
  lastTap: json<{ time: number; x: number; y: number }>(sessionArea, 'lastTap', isRecord),

  // Popups of the widget app
  /** "true" while there is one on the screen. */
  sfwPopupOpen: text<Flag>(sessionArea, 'sfwPopupOpen'),

  // Devices
  /** The device being edited. */
  DEVICE_EDIT_DALU_UDN: text(sessionArea, 'DEVICE_EDIT_DALU_UDN'),
  DEVICE_EDIT_DALU_FRIENDLY_NAME: text(sessionArea, 'DEVICE_EDIT_DALU_FRIENDLY_NAME'),
  /** For the rules pages: the properties of all listed devices and groups, by UDN or group id. */
  SFW_DEVICE_LIST: tableIn<object>(sessionArea, 'SFW_DEVICE_LIST', isRecord),
  /** A bridge is there, so bulbs can be added. */
  BridgePresent: text<Flag>(sessionArea, 'BridgePresent'),
  /** There are bulbs that could be grouped, which the tutorial then explains. */
  hasMultipleBulbs: text<Flag>(sessionArea, 'hasMultipleBulbs'),
  /** The status of the thermostat account: "403" once it was unlinked. */
  nest_auth: text(sessionArea, 'nest_auth'),
  hasNest: text<Flag>(sessionArea, 'hasNest'),
  /** Bulbs and sensors that are part of a group. */
  LED_GROUP_DEVICE_IDS: list<string>(sessionArea, 'LED_GROUP_DEVICE_IDS', isText),
  /** Whether an appliance has got its rule templates. Remove it when the appliance was reset. */
  setTemplates: (udn: string) => text<'set'>(sessionArea, `setTemplates${udn}`),

  // New firmware
  /** "true" once the session's first search was made. */
  initGetUpdates: text<'planned' | 'true'>(sessionArea, 'initGetUpdates'),
  /** Remote access was switched, so a search is due. */
  remoteChanged: text(sessionArea, 'remoteChanged'),
  firmwareUpdateAvailable: text<'true'>(sessionArea, 'firmwareUpdateAvailable'),
  /** Some device that it is for can be reached. */
  showFirmwareUpdateAvailable: text<Flag>(sessionArea, 'showFirmwareUpdateAvailable'),
  firmwareUpdateInProgress: text<'true'>(sessionArea, 'firmwareUpdateInProgress'),
  releaseNote: list<ReleaseNote>(
    sessionArea,
    'releaseNote',
    recordWith({ displayName: isText, releaseNotes: isText }),
  ),

  // The energy switch's settings pages
  /** The switch as the list knew it. */
  DEVICE_EDIT_DALU_RECORD: json<DeviceRecord>(sessionArea, 'DEVICE_EDIT_DALU_RECORD', isDevice),
  DEVICE_EDIT_DALU_MAC: text(sessionArea, 'DEVICE_EDIT_DALU_MAC'),
  DEVICE_EDIT_DALU_PLUGIN_ID: text(sessionArea, 'DEVICE_EDIT_DALU_PLUGIN_ID'),
  /** Milliwatts, as last read. */
  DEVICE_EDIT_DALU_POWER_NOW: text(sessionArea, 'DEVICE_EDIT_DALU_POWER_NOW'),
  /** Milliwatts, not yet saved. */
  DEVICE_EDIT_DALU_POWER_THRESHOLD: text(sessionArea, 'DEVICE_EDIT_DALU_POWER_THRESHOLD'),
  /** Thousandths of the currency, not yet saved. */
  DEVICE_EDIT_DALU_COST_PER_KWH: text(sessionArea, 'DEVICE_EDIT_DALU_COST_PER_KWH'),
  DEVICE_EDIT_DALU_CURRENCY: text(sessionArea, 'DEVICE_EDIT_DALU_CURRENCY'),
  /** As the switch has told it. Another one beside it is a choice that is not yet saved. */
  DEVICE_EDIT_DALU_READ_CURRENCY: text(sessionArea, 'DEVICE_EDIT_DALU_READ_CURRENCY'),
  DEVICE_EDIT_DALU_CURRENCY_SYMBOL: text(sessionArea, 'DEVICE_EDIT_DALU_CURRENCY_SYMBOL'),
  DATA_EXPORT_EMAIL_ADDRESS: text(sessionArea, 'DATA_EXPORT_EMAIL_ADDRESS'),
  /** The recipient that the switch has, which a newly typed one has yet to replace. */
  DATA_EXPORT_SAVED_ADDRESS: text(sessionArea, 'DATA_EXPORT_SAVED_ADDRESS'),
  DATA_EXPORT_SCHEDULE_MODE: text(sessionArea, 'DATA_EXPORT_SCHEDULE_MODE'),
  /** A recipient to begin with. */
  stored_email_address: text(sessionArea, 'stored_email_address'),

  // The page app's own list
  /** How far the code of a group of widgets has come. */
  bundle: (group: string) => text<'starting' | 'finished'>(sessionArea, `daluapp-${group}`),

  // Start
  /** What the start page begins with, instead of asking for the network. */
  STARTUP_MODE: text<'MANUAL_CONNECT' | 'RETRY_REMOTE_ENABLE' | 'TRY_AGAIN'>(sessionArea, 'STARTUP_MODE'),
  /** The string-table key of the latest setup's title. Pages that follow the setup still show it. */
  SETUP_TITLE: text(sessionArea, 'SETUP_TITLE'),

  // Bulbs and sensors behind the bridge
  /** The bulbs and sensors that were just added, and want a name. */
  LED_ADDED_DEVICES: list<BridgeDevice>(
    sessionArea,
    'LED_ADDED_DEVICES',
    recordWith({ id: isText, modelCode: isText, name: isText }),
  ),
  REDIRECT_LED_SETUP_GLOBAL_PAGE: text(sessionArea, 'REDIRECT_LED_SETUP_GLOBAL_PAGE'),

  // The More menu and its pages
  /** The address that the help centre shows next. */
  HELP_URL: text(sessionArea, 'HELP_URL'),

  // Settings
  /** What the page app's settings leave for the widget app. */
  globalsettings: json<{ temperature?: { value: 'C' | 'F' } }>(sessionArea, 'globalsettings', isRecord),

  // Written, and read by nothing in the app
  /** Always the same as `REMOTE_MODE`. */
  isRemote: text<Flag>(sessionArea, 'isRemote'),
  /** Always the opposite. */
  isLocal: text<Flag>(sessionArea, 'isLocal'),
  NETWORK_NAME: text(sessionArea, 'NETWORK_NAME'),
  NO_NETWORK_MODE: text<Flag>(sessionArea, 'NO_NETWORK_MODE'),
  /** `SFW_DEVICE_LIST` without the inactive devices. */
  LOCAL_DEVICE_LIST: tableIn<object>(sessionArea, 'LOCAL_DEVICE_LIST', isRecord),
  HEATER_EXISTS: text<Flag>(sessionArea, 'HEATER_EXISTS'),
  /** The person comes to the firmware page from saving a rule that waits for it. */
  FROM_SAVE_RULE_PAGE: json<'fromSaveRulepage'>(sessionArea, 'FROM_SAVE_RULE_PAGE', isText),
  /** The threshold that is not yet saved was measured, or is the factory's. */
  THRESHOLD_IS_AUTO_SET: text<'true'>(sessionArea, 'THRESHOLD_IS_AUTO_SET'),
  THRESHOLD_RESET: text<'true'>(sessionArea, 'THRESHOLD_RESET'),
  DATA_EXPORT_LAST_EMAIL: text(sessionArea, 'DATA_EXPORT_LAST_EMAIL'),
  /** The page app's own list can start its widgets. */
  smartframework: text<'ready'>(sessionArea, 'smartframework'),
  initialRun: text<'0' | '1'>(sessionArea, 'initial_run'),
  /** The bulbs' setup was opened from the menu, for a bridge that needs no setup of its own. */
  PairedDevices: text<'alreadypaired'>(sessionArea, 'PairedDevices'),
  nest_was_authorized: text<'0'>(sessionArea, 'nest_was_authorized'),
  /** What the cloud wants to hear to move the thermostat account from another home to this one. */
  nest_transfer_code: text(sessionArea, 'nest_transfer_code'),
  LED_GRADIENT_VAL: text(sessionArea, 'LED_GRADIENT_VAL'),
};

/**
 * One device's setup, from its access point to the device list. It is begun afresh for each access
 * point and cleared at every ending, so that nothing of it reaches the next device.
 */
export const setup = {
  /** The name of the device's own access point. */
  deviceSSID: text(sessionArea, 'device_SSID'),
  kind: text<SetupKind>(sessionArea, 'SETUP_KIND'),

  // The device
  type: text(sessionArea, 'type'),
  /** Key of the string table: the word at the end. */
  successKey: text(sessionArea, 'SETUP_SUCCESS_MESSAGE'),
  friendlyName: text(sessionArea, 'device_friendly_name'),
  /** A partner's. */
  brand: text(sessionArea, 'device_brand_name'),
  thumb: text(sessionArea, 'device_thumb_url'),
  defaultThumb: text(sessionArea, 'device_thumb_default_url'),

  // The home network that it is to join
  /** "true" when the device still knows one. */
  connectToDefaultRouter: text(sessionArea, CONNECT_TO_DEFAULT_ROUTER),
  AP_LIST: list<AccessPoint>(sessionArea, 'AP_LIST', recordWith({ ssid: isText, security: isText })),
  ssid: text(sessionArea, 'sec_ssid'),
  /** Authentication and encryption, joined by "/". */
  security: text(sessionArea, 'sec_securitystrength'),
  channel: text(sessionArea, 'sec_channel'),
  /** A secret: whoever reads it removes it. */
  password: text(sessionArea, 'sec_password'),

  // How far it has come
  /** The device has its name and picture, and its dangers were read. */
  EDIT_DETAILS_DONE: text<Flag>(sessionArea, 'EDIT_DETAILS_DONE'),
  hasJoined: text<Flag>(sessionArea, 'SETUP_JOINED'),
  /** "1" from pairing to registration, when the phone changes networks in between. */
  ongoing: text<'0' | '1'>(sessionArea, 'SETUP_ONGOING'),
  /** "S" when remote access was enabled. */
  SETUP_REMOTE_STATUS: text(sessionArea, 'SETUP_REMOTE_STATUS'),
  /** "true" while the person has yet to hear about remote access. */
  showRemoteAlert: text<Flag>(sessionArea, 'show_remote_alert'),
  /** "0" hides the name of the connected network on the start page. */
  stopSsidMsg: text<'0' | '1'>(sessionArea, 'stop_ssid_msg'),
  /** Where the setup of a bridge ends. */
  BRIDE_SETUP_SUCCESS: text<'devicelist' | 'editpage' | 'tamarusuccessscreen'>(
    sessionArea,
    'BRIDE_SETUP_SUCCESS',
  ),

  // Written, and read by nothing in the app
  /** Key of the string table: its default name. */
  nameKey: text(sessionArea, 'device_type'),
  picture: text(sessionArea, 'device_img_url'),
};

export function clearSetup(): void {
  for (const entry of Object.values(setup)) entry.remove();
}

export function isFirmwareUpdating(): boolean {
  const run = local.firmwareUpdateInProgress.get();
  return String(run?.data) === 'true' && run!.expire >= Date.now();
}

/** What the no-network page is to say. */
export function explainNoNetwork(message: string, { lacksRemoteAccess = false } = {}): void {
  session.noWifiPageMsg.set(message);
  session.lacksRemoteAccess.set(`${lacksRemoteAccess}`);
}

export const local = {
  /** The phone's locale name, such as "de_DE". */
  DEVICE_LANG: text(localArea, 'DEVICE_LANG'),
  /** The start page's text for the widget app's entry page, which has no string table. */
  LookingForDevices: text(localArea, 'LookingForDevices'),
  /** The app's temperature unit: "0" for Celsius, "1" for Fahrenheit. */
  tempUnit: text<'0' | '1'>(localArea, 'tempUnit'),
  /** An item that expires, as the widget app's storage writes it. */
  firmwareUpdateInProgress: json<{ data: unknown; expire: number }>(
    localArea,
    'firmwareUpdateInProgress',
    recordWith({ expire: isNumber }),
  ),
  /** The places of devices and groups in the list, by UDN or group id. */
  deviceOrder: tableIn<number>(localArea, 'deviceOrder', isNumber),
  /** "false" once the grouping tutorial has been offered. */
  firstTimeLaunch: text<Flag>(localArea, 'firstTimeLaunch'),
  /** The widgets that the device list last began with. They are loaded before it asks for them. */
  listedWidgets: list<string>(localArea, 'listedWidgets', isText),
  /** What the page app's own list has shown, by UDN: enough to show it again as not detected. */
  listedDevices: tableIn<DeviceRecord>(localArea, 'listedDevices', isDevice),
  /** When each device was first cached or last on that list, in milliseconds, by its key in the device cache. */
  discoveredDevices: tableIn<number>(localArea, 'dalu-discovered-devices', isNumber),

  /** The next setup passes this wish on to the shell, which keeps the Wi-Fi settings themselves. */
  REMEMBER_WIFI_SETTINGS: text<'true'>(localArea, 'REMEMBER_WIFI_SETTINGS'),
  /** The wish holds for every later setup, until a person takes it back. */
  remembersWifi: text<'true'>(localArea, 'remembersWifi'),

  /** What an appliance was last set to, which it doesn't tell while it is off. */
  lastSetting: (udn: string) => json<Values>(localArea, `lastSetting${udn}`, isRecord),

  // What the shell told of partner appliances
  applianceRecord: (key: string) => json<ApplianceRecord>(localArea, key, isRecord),
  /** The keys of all records. */
  RECORDS_INDEX: list<string>(localArea, 'RECORDS_INDEX', isText),
  /** Brands by serial number. */
  APPLIANCE_BRANDS: tableIn<string>(localArea, 'APPLIANCE_BRANDS', isText),
};
