/** The cloud service's addresses, below the setting `cloudIpAddress`. */
export const cloudAPI = {
  /** Followed by the home id. */
  LED_DEVICE_LIST: '/apis/http/device/homeDevices/',
  DEVICE_MESSAGE: '/apis/http/plugin/message',
} as const;
