/** What the shell answers when asked which network the phone is on. */
export const networkType = {
  NO_NETWORK: 'No_Network',
  /** The home Wi-Fi, where the devices are. */
  HOME_NETWORK: 'Home',
  /** Another Wi-Fi: devices are reached through the cloud. */
  REMOTE_WIFI: 'Remote_WiFi',
  REMOTE_MOBILE: 'Remote_Mobile',
  /** A new device's own access point. */
  DALU: 'DALU',
  /** A new camera's own access point. */
  TAVREL: 'TAVREL',
} as const;

export type NetworkType = (typeof networkType)[keyof typeof networkType];

/** Why the phone has no network, as the shell tells when it reports a change by itself. */
export const networkConnect = {
  TYPE_AirPlaneMode: 'airplaneMode',
  TYPE_NONE: 'none',
  TYPE_NotConnected: 'notConnected',
  /** Spelled so by the shell: away from home without remote access. */
  TYPE_RemoteDisabled: 'remoteDiabaledMode',
} as const;

export type NetworkLoss = (typeof networkConnect)[keyof typeof networkConnect];

/** What widgets hear with "global.onNetworkChanged". */
export interface NetworkStatus {
  isNetworkenabled: boolean;
  networkType: NetworkType | NetworkLoss;
}

export const isRemote = (type: string): boolean => /remote/i.test(type);
