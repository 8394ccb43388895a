/** The cloud service's addresses, below the setting `cloudIpAddress`. */
export const cloudAPI = {
  /** Followed by the home id. */
  LED_DEVICE_LIST: '/apis/http/device/homeDevices/',
  /** Tells what a device that was just set up is registered as. */
  SMART_SETUP_REGISTRATION: '/apis/http/plugin/smartSetupRegistration',
  DEVICE_MESSAGE: '/apis/http/plugin/message',
} as const;
