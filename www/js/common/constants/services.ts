/** The native services of the shell, by the names that the shell knows. */
export const plugins = {
  SETUP: 'SetupPlugin',
  DEVICE: 'DevicePlugin',
  MORE_TAB: 'MoreTabPlugin',
  CLOUD: 'cloud',
  NATIVE_UTIL: 'NativeUtilPlugin',
  RULES: 'RulesPlugin',
  SMART_DEVICE_PLUGIN: 'SmartDevicePlugin',
  DALU_SMART_DEVICE: 'DaluSMARTDevicePlugin',
  UI: 'UIPlugin',
  DALU_SMART_UI: 'DaluSMARTUIPlugin',
  WEB_SERVICE: 'WebServicePlugin',
  FIRMWARE_UPDATE: 'FirmwareUpdatePlugin',
  /** An older service with a name of its own: the lower-case u is right. */
  FIRMWARE_INTERFACE: 'FirmwareupdatePlugin',
  NETWORK_MANAGER_PLUGIN: 'NetworkManagerPlugin',
  SHARED_PREFERENCES: 'SharedPreferencesPlugin',
  APP: 'AppPlugin',
  /** Shows a web site inside the app, below its header. */
  BROWSER: 'BrowserPlugin',
  GLOBALIZATION: 'GlobalizationPlugin',
  /** SQL on a file of the phone. */
  DATABASE: 'DatabasePlugin',
} as const;

export type ServiceName = (typeof plugins)[keyof typeof plugins];

/** The services of the devices themselves. */
export const deviceServices = {
  EVENTS: 'urn:Morvex:service:basicevent:1',
  RULES: 'urn:Morvex:service:rules:1',
} as const;
