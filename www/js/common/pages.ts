/** The pages of the app, by their place below the app's root folder. */
export const filePath = {
  INDEX: 'index.html',
  GET_STARTED: 'get_started.html',
  NO_NETWORK: 'no_network.html',
  DEBUG_VIEWS: 'debug_views.html',
  /** The widget app's entry page. */
  DEVICE_LIST: 'devices.html',
  /** The page app's own list, and below it the energy switch's settings. */
  OLDER_DEVICE_LIST: 'device/device_list.html',
  DEVICE_LIST_EDIT: 'device/edit_device.html',
  ORLANT_POWER_THRESHOLD_SETTINGS: 'device/power_threshold_settings.html',
  AUTO_SET_THRESHOLD: 'device/auto_set_threshold.html',
  EDIT_COST_PER: 'device/edit_cost_per.html',
  DEVICE_DATA_EXPORT: 'device/data_export.html',
  DATA_EXPORT_EMAIL: 'device/export_email.html',
  REMOTE_NOT_AVAILABLE: 'device/remote_disabled.html',
  /** The way into the rules, from the widget app. */
  RULES: 'rules/temp_rule.html',
  ENABLED_RULES: 'rules/enabled_rules.html',
  CREATE_RULE: 'rules/create_rule.html',
  RULE_DETAILS: 'rules/rule_details.html',
  NOTIFY_RULE_DETAILS: 'rules/notify_rule_details.html',
  TIMER_RULE: 'rules/timer_rule.html',
  TIMER_RULE_WHEN: 'rules/timer_rule_when.html',
  COUNTDOWN_TIMER_RULE: 'rules/countdown_timer_rule.html',
  WHEN_COUNTDOWN: 'rules/when_countdown.html',
  SENSORS_RULE: 'rules/sensors_rule.html',
  EDIT_SENSORS_RULE: 'rules/edit_sensors_rule.html',
  SENSORS_RULE_WHEN: 'rules/sensors_rule_when.html',
  VANTOR_RULE: 'rules/vantor_rule.html',
  NEST_RULE: 'rules/nest_rule.html',
  WHEN: 'rules/when.html',
  NOTIFY_RULE: 'rules/notify_rule.html',
  EDIT_NOTIFY_RULE: 'rules/edit_notify_rule.html',
  WHEN_NOTIFY: 'rules/when_notify.html',
  NOTIFY_MESSAGE: 'rules/notify_message.html',
  RULE_NAME: 'rules/rule_name.html',
  EDIT_SENSITIVITY: 'rules/edit_sensitivity.html',
  SELECT_CONTROLLED_SWITCHES: 'rules/select_controlled_switches.html',
  SELECT_ORLANTS: 'rules/select_orlants.html',
  WHAT_HAPPENS: 'rules/what_happens.html',
  SENSORS_WHAT_HAPPENS: 'rules/sensors_what_happens.html',
  ORLANT_WHAT_HAPPENS: 'rules/orlant_what_happens.html',
  /** The rules file is of a newer app. */
  UPDATE_APP: 'rules/app_update.html',
  /** Thermostats need new firmware before they can have rules. */
  DEVICES_TUNE_UP: 'rules/devices_tune_up.html',
  MORE_MENU: 'more/more_menu.html',
  REMOTE_ACCESS_MORE: 'more/remote_access.html',
  MORE_SETTING_ABOUT: 'more/more_settings.html',
  MORE_LOCATION: 'more/more_location.html',
  MORE_TEMPERATURE: 'more/more_temperature.html',
  MORE_NEW_FIRMWARE: 'more/firmware_upgrade.html',
  FIRMWARE_VERSIONS: 'more/firmware_versions.html',
  IFTTT: 'more/ifttt.html',
  NEST: 'more/nest.html',
  TELL_US: 'more/tell_us.html',
  FAQ: 'more/faq.html',
  /** Shows the address that the session holds under `HELP_URL`. */
  HELP_CENTER: 'more/help_center.html',
  LEGAL: 'more/legal.html',
  THIRD_PARTY_POLICIES: 'more/third_party_policies.html',
  SETUP_INSTRUCTIONS: 'more/demo_setup_device.html',
  SENSOR_SWITCH_DEMO: 'more/sensor_switch_setup_demo.html',
  LIGHT_SWITCH_DEMO: 'more/light_switch_setup_demo.html',
  LIGHT_SWITCH_VIDEO: 'more/light_switch_video_demo.html',
  VIDEO_DEMO: 'more/video_demo.html',
  CLOUD_AVAILABILITY: 'more/cloud_not_avaliable.html',
  CONNECT_TO_HELP_PAGE: 'setup/connect_to_help.html',
  TAVRELE_DEMO: 'tavrel/show_me_how.html',
  DEVICE_WIFI_LIST: 'setup/setup_wifi.html',
  WIFI_PASSWORD: 'setup/setup_password.html',
  HIDDEN_NETWORK: 'setup/setup_hiddennetwork.html',
  NO_DALU: 'setup/no_dalu.html',
  SETUP_SUCCESS: 'setup_success.html',
  SETUP_BRIDGE: 'led/setup/led_setup.html',
  EULA: 'eula.html',
  EDIT_DALU_DETAILS: 'edit_dalu_details.html',
  LED_DEVICE_LIST_EDIT: 'led/device/led_edit_device.html',
  TAMARU_SETUP_SCREEN: 'led/device/setup_success_tamaru_devices.html',
} as const;

export type PagePath = (typeof filePath)[keyof typeof filePath];

/** This module lies two folders below the root as source, and its chunk one folder below it when built. */
const root = new URL(import.meta.env.DEV ? '../../' : '../', import.meta.url);

export const pageAddress = (path: string): string => new URL(path, root).href;

/** The place of the current page below the root folder, without its ending: "device/device_list". */
export const currentPage = (address = location.href): string => {
  const { pathname } = new URL(address);
  const below = pathname.startsWith(root.pathname) ? pathname.slice(root.pathname.length) : pathname;
  return (below || 'index').replace(/\.html$/, '');
};

let hasOpenedPage = false;

/** Every move between pages is a full page load. */
export function openPage(path: string): void {
  hasOpenedPage = true;
  location.assign(pageAddress(path));
}

/** The next page is on its way. This one takes taps until that has come. */
export const isLeaving = (): boolean => hasOpenedPage;
