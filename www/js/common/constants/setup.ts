/** The vocabulary of first-time setup. */
export const SETUP_PLUGIN = 'SetupPlugin';

/** Where the start page keeps the answer to the configuration-status question. */
export const CONNECT_TO_DEFAULT_ROUTER = 'connectToDefaultRouter';

/** Actions of the setup service. */
export const setupActions = {
  ACTION_IS_NETWORK_CONNECTED: 'isNetworkConnected',
  ACTION_IS_PLUGIN_CONNECTED: 'isPluginConnected',
  ACTION_SETUP_DEVICE_DETAILS: 'setupDeviceDetails',
  ACTION_SETUP_RECREATE_CONTROL_POINT: 'recreateControlPoint',
  ACTION_OPEN_WIFI_SETTINGS: 'openWifiSettings',
  ACTION_STOP_UPNP_SERVICE: 'stopUpNpService',
  ACTION_GET_WIFI_AP_LIST: 'getWiFiAPList',
  ACTION_POST_AP_PASSWORD_DATA: 'postAPPasswordData',
  ACTION_GET_CONFIG_STATUS: 'getConfigStatus',
  /** Spelled so by the shell. */
  ACTION_CONNECT_TO_DEFAULT_ROUTER: 'connectToDeafultRouter',
  ACTION_SET_FRIENDLY_NAME: 'setFriendlyName',
  ACTION_GET_NETWORK_STATUS: 'getNetworkStatus',
  ACTION_CLOSE_ACCESS_POINT: 'closeAccessPoint',
  ACTION_CONNECT_WIFI_ROUTER: 'connectWiFiRouter',
  ACTION_SET_CONFIG_STATUS: 'setConfigStatus',
  ACTION_SET_DEVICE_IMAGE: 'setDeviceImage',
  ACTION_GET_DEFAULT_ROUTER_SSID: 'getDefaultRouterSSID',
  ACTION_ENABLE_REMOTE_ACCESS: 'enableRemoteAccess',
  ACTION_START_SETUP_LISTENERS: 'startSetupListeners',
  ACTION_STOP_SETUP_LISTENERS: 'stopSetupListeners',
  ACTION_SET_BLOB_STORAGE: 'setBlobStorage',
  ACTION_GET_BLOB_STORAGE: 'getBlobStorage',
  ACTION_SET_ATTRIBUTES: 'setAttributes',
  ACTION_GET_ATTRIBUTES: 'getAttributes',
  ACTION_OPEN_NETWORK_SETUP: 'openNetwork',
  ACTION_GET_END_DEVICE_SETUP: 'getEndDevices',
  ACTION_GET_END_DEVICE_WARM: 'getEndDevicesNew',
  ACTION_CLOSE_NETWORK_SETUP: 'closeNetwork',
  ACTION_ADD_DEVICE_SETUP: 'addDevice',
  ACTION_GET_END_LIST_RESPONSE: 'getenddeviceresponse',
  ACTION_FIND_BULB_SETUP: 'ledfindbulb',
  ACTION_SET_LED_FRIENDLY_NAME_SETUP: 'setledfriendlyname',
  ACTION_SET_LED_STATUS_SETUP: 'setledstatus',
  ACTION_START_GETEND_LISTENERS: 'startgetendListeners',
  ACTION_STOP_GETEND_LISTENERS: 'stopgetendListeners',
  ACTION_SET_CUSTOM_STATE: 'setCustomizedState',
  ACTION_GET_CUSTOM_STATE: 'getCustomizedState',
  ACTION_GET_FIRMWARE_VERSION: 'getFirmwareVersion',
  ACTION_UPDATE_ZIGBEE_IN_CACHEDB: 'updateZigbeeInCacheDB',
  ACTION_INIT_CONTROL_POINT: 'initControlPoint',
  SAVE_REMOTE_REGISTRATION: 'saveRemoteRegistration',
} as const;

/** How a device wants to be set up, as the shell tells. Every other answer means the ordinary way. */
export const setupKinds = {
  /** The device is named first; then it takes the phone back to the home network and is registered there. */
  SMART_SETUP: 'SMART_SETUP',
  /** The device is named first, and registers itself. */
  SUPER_SMART_SETUP: 'SUPER_SMART_SETUP',
} as const;

export type SetupKind = keyof typeof setupKinds;

/** A Wi-Fi network as a new device sees it. */
export interface AccessPoint {
  ssid: string;
  /** Authentication and encryption, joined by "/", as in "WPA2PSK/AES". */
  security: string;
  channel: string;
  /** From 0 to 100. Not every shell tells it. */
  signal?: number;
}

/** A bulb or a sensor that the bridge has found. */
export interface BridgeDevice {
  id: string;
  modelCode: string;
  name: string;
}

/** Operations of the bulb bridge and its stores. */
export const bridgeActions = {
  ACTION_OPEN_NETWORK: '2060',
  ACTION_GET_END_DEVICE: '2061',
  ACTION_GET_DEVICEIDS_FOR_CAPABILITY: '2062',
  ACTION_ADD_DEVICE: '2063',
  ACTION_REMOVE_DEVICE: '2064',
  ACTION_CLOSE_NETWORK: '2065',
  ACTION_SET_LED_STATUS: '2066',
  ACTION_GET_LED_STATUS: '2067',
  ACTION_CREATE_GROUP: '2068',
  ACTION_DELETE_GROUP: '2069',
  ACTION_FIND_BULB: '2072',
  ACTION_ICON_CONVERTION_TO_BYTE: '2074',
  ACTION_SET_SHAREDPREF_FADER_TIME: '2075',
  ACTION_GET_SHAREDPREF_FADER_TIME: '2076',
  ACTION_GET_LED_GRP_STATUS: '2081',
  ACTION_GET_LED_IMAGE_FROM_DB: '8021',
  ACTION_INSERT_LED_IMAGE_TO_DB: '8022',
  ACTION_RESET_LED_IMAGE_IN_DB: '8023',
  ACTION_SET_BRIDGE_DATA: '8025',
  ACTION_GET_BRIDGE_DATA: '8026',
  ACTION_ICON_UPLOAD_TO_CLOUD: '5023',
} as const;

/** The types that devices announce themselves with during setup. */
export const deviceUrns = {
  DEVICE_TYPE_SENSOR: 'urn:Morvex:device:sensor:1',
  DEVICE_TYPE_SWITCH: 'urn:Morvex:device:controllee:1',
  DEVICE_TYPE_ORLANT: 'urn:Morvex:device:orlant:1',
  DEVICE_TYPE_VANTOR: 'urn:Morvex:device:Vantor:1',
  DEVICE_TYPE_BRIDGE: 'urn:Morvex:device:bridge:1',
  DEVICE_TYPE_SLOWCOOKER: 'urn:Morvex:device:rodododo:1',
  DEVICE_TYPE_COFFEEMAKER: 'urn:Morvex:device:CoffeeMaker:1',
  DEVICE_TYPE_HEATERA: 'urn:Morvex:device:HeaterA:1',
  DEVICE_TYPE_HEATERB: 'urn:Morvex:device:HeaterB:1',
  DEVICE_TYPE_AIRPURIFIER: 'urn:Morvex:device:AirPurifier:1',
  DEVICE_TYPE_HUMIDIFIER: 'urn:Morvex:device:Humidifier:1',
  DEVICE_TYPE_HUMIDIFIERB: 'urn:Morvex:device:HumidifierB:1',
} as const;

/** What a device is called until its owner names it. */
export const defaultDeviceNames = {
  DEVICE_SENSOR: 'Dalu Motion',
  DEVICE_SWITCH: 'Dalu Switch',
  DEVICE_ORLANT: 'Dalu Orlant',
  DEVICE_VANTOR: 'Dalu Vantor',
  DEVICE_BRIDGE: 'Dalu LED',
} as const;

const picture = (name: string) => `img/new_icons/${name}_@3x.png`;

/** Device pictures, below the app's root folder. */
export const deviceImages = {
  SENSOR_IMG_URL: picture('Dalu_Motion'),
  SWITCH_IMG_URL: picture('Dalu_Switch_Old'),
  ORLANT_IMG_URL: picture('Dalu_Orlant_Switch'),
  VANTOR_IMG_URL: picture('Dalu_Vantor'),
  LED_IMG_URL: picture('Dalu_LightBulb'),
} as const;

/** The same file by its absolute address inside the installed app. */
export const assetAddress = (path: string): string => `file:///android_asset/www/${path}`;
