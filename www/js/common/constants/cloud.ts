/** The cloud service's addresses, below the setting `cloudIpAddress`. */
export const cloudAPI = {
  /** Followed by the home id. */
  LED_DEVICE_LIST: '/apis/http/device/homeDevices/',
  /** The same, without what stands behind a bridge. */
  DEVICE_LIST: '/apis/http/plugin/plugins/',
  /** Messages about an energy switch's data. */
  ORLANT_PARAMS: '/apis/http/plugin/orlant/message',
  /** Tells what a device that was just set up is registered as. */
  SMART_SETUP_REGISTRATION: '/apis/http/plugin/smartSetupRegistration',
  DEVICE_MESSAGE: '/apis/http/plugin/message/',
  /** These three are followed by the home id too. */
  IFTTT_PIN: '/apis/http/plugin/generateIFTTTPin/',
  NEST_AUTHORIZE: '/apis/http/oauth2/v1/subscriber/authorizeExt/NestThermostat-ny/',
  NEST_TRANSFER: '/apis/http/oauth2/v1/subscriber/access/xfer/',
} as const;

/** Where the widget app posts its device messages: without the page app's closing slash. */
export const WIDGET_MESSAGE_PATH = '/apis/http/plugin/message';
