/**
 * The shell's operations. Those with a number are known to it by that number, the others by name;
 * their service stands beside each group.
 */
export const actions = {
  // DevicePlugin
  INITIALIZE_UPNP: '2000',
  IS_DEVICES_FOUND: '2001',
  GET_DALU_DEVICE_LIST: '2002',
  STOP_CONTROL_POINT: '2003',
  SET_DEVICE_STATE: '2004',
  START_DEVICE_LISTENERS: '2005',
  STOP_DEVICE_LISTENERS: '2006',
  DEVICE_TAB_SET_FRIENDLY_NAME: '2007',
  DEVICE_TAB_SET_DEVICE_IMAGE: '2008',
  CLEAR_NAME_ICON_RULE: '2009',
  RESET_TO_FACTORY_DEFAULT: '2010',
  GET_DALU_SSID: '2011',
  GET_NETWORK_TYPE: '2012',
  IS_REMOTE_ENABLED: '2013',
  GET_CURRENT_FIRMWARE: '2014',
  IS_FIRMWARE_AVAILABLE: '2015',
  GET_FIRMWARE_UPDATE_LIST: '2016',
  UPDATE_FIRMWARE: '2017',
  RULES_VERSION: '5001',
  SELECT_SWITCHES: '5002',
  SELECT_SENSORS: '5003',
  READ_DB_FROM_PLUGIN: '5004',
  PUSH_DB_TO_PLUGIN: '5005',
  PUSH_SCH_STR_TO_PLUGIN: '5006',
  READ_DB_FROM_CLOUD: '5007',
  STORE_DB_FROM_CLOUD: '5008',
  COPY_DB_SKELETON: '5009',
  GET_REMOTE_DB_VERSION: '5010',
  SET_REMOTE_DB_VERSION: '5011',
  GET_FIRMWARE_VERSION_SRSS: '5017',
  DELETE_WEEKLY_CALENDAR: '8024',
  CHECK_TAVREL: '9004',
  LAUNCH_TAVREL_APP: '9105',
  START_DISCOVERY: 'startDiscovery',
  GET_ORLANT_PARAMS: 'getOrlantParams',
  GET_ENERGY_PER_UNIT_COST: 'getEnergyPerUnitCost',
  GET_DATA_EXPORT_INFO: 'getDataExportInfo',
  SCHEDULE_DATA_EXPORT: 'scheduleDataExport',
  // Answered by an event of the setup listener
  CHECK_DALU_PRESENT: 'checkDaluPresent',
  GET_REGISTRATION_STATUS: 'getRegistrationStatus',
  GET_REGISTRATION_DATA: 'getRegistrationData',
  CLONE_DB: 'cloneDB',
  SELECT_ORLANTS: 'selectOrlants',
  SELECT_VANTOR: 'selectVantor',
  SELECT_LED_DEVICES: 'selectLedDevices',
  READ_PRAGA_VERSION: 'readPragmaVersion',
  WRITE_PRAGA_VERSION: 'writePragmaVersion',
  GET_RULE_SCHEDULE_STRING: 'getRuleScheduleString',
  GET_RULE_SENSOR_SCHEDULE_STRING: 'getRuleSensorScheduleString',
  EDIT_WEEKLY_CALENDER: 'editWeeklyCalendar',
  PUSH_LED_SCH_STR_TO_PLUGIN: 'pushLedScheduleString',
  SET_NOTIFY_MESSAGE: 'setNotifyMessage',
  CREATE_CLOUD_REQUEST_FOR_SCHEDULE_STRING: 'createCloudRequestForScheduleString',
  ACTION_GET_DB_CONTENT: 'getDBContent',
  GPS_LOCATION: 'gpsLocation',
  GET_FIRMWARE_VERSION_SRSS_OFFSET: 'getFirmwareVersionSRSSOffset',
  MOTION_NOTIFY_FW_VER_CHECK: 'motionNotifyFirmwareCheck',

  // SmartDevicePlugin
  GET_NEST_AUTH_STATUS: 'nestTokenExistForGivenHomeId',
  GET_NEST_DEVICES: 'getNestDevices',
  DEAUTHORIZE_NEST: 'deauthorizeNest',
  SELECT_NEST_DEVICES: 'selectNestDevices',

  // NativeUtilPlugin
  GET_LOCATION_INFO: '5015',
  GET_SR_SS_TIME: '5016',
  DB_UPDATE_ON_CHANGE_NETWORK: '5018',
  PREF_IS_REMOTE_ENABLED: '7001',
  PREF_SET_REMOTE_ENABLED: '7002',
  SEND_EMAIL: '7003',
  GET_PLAY_STORE_URL: '7004',
  GET_APP_VERSION: '7005',
  IS_HOME_NETWORK: '7006',
  GET_TELL_US_MOBILE_INFO: '7007',
  GENERATE_AUTH_CODE: '7008',
  READ_TEXT_FILE: '7009',
  PREF_SET_CONFIG_STATUS: '7010',
  PREF_GET_CONFIG_STATUS: '7011',
  PREF_GET_EMAIL_STATUS: '7012',
  PREF_SET_EMAIL_STATUS: '7013',
  PREF_GET_EMAIL: '7014',
  PREF_SET_EMAIL: '7015',
  GET_BASE64_IMAGE_FROM_DB: '7016',
  GET_NETWORK_TYPE_NEW: '7017',
  PREF_GET_CONFIG_STRING: '7018',
  PREF_SET_GET_STARTED_NEEDED: '7019',
  PREF_GET_GET_STARTED_NEEDED: '7020',
  SHOW_PROGRESS: '9001',
  HIDE_PROGRESS: '9002',
  OPEN_SOFT_KEYBOARD: '9003',
  GET_NETWORK_NAME: 'getNetworkName',
  IS_CURR_NTW_DIFF_FROM_SETUP: 'isCurrentNetworkDifferentFromSetup',
  GET_REUNION_KEY: 'getReunionKey',
  USER_PREF_TIME_FORMAT_IS24: 'isTimeFormat24',
  SHOW_RULE_PROGRESS: 'showRuleProgress',
  HIDE_RULE_PROGRESS: 'hideRuleProgress',
  SHOW_SPLASH_ON_LOADING: 'showSplashOnLoading',
  HIDE_SPLASH_ON_LOADING: 'hideSplashOnLoading',
  PREF_GET_NEST_CALLBACK_STATUS: 'getNestCallbackStatus',
  PREF_SET_NEST_CALLBACK_STATUS: 'setNestCallbackStatus',
  PREF_GET_NEST_DEAUTH_CALLBACK_STATUS: 'getNestDeauthCallbackStatus',
  PREF_SET_NEST_DEAUTH_CALLBACK_STATUS: 'setNestDeauthCallbackStatus',
  OPEN_LOCATION_SETTINGS: 'openLocationSettings',
  IAB_DALUHEADERHEIGHT: 'setBrowserHeaderHeight',

  // BrowserPlugin
  OPEN_BROWSER: 'open',
  CLOSE_BROWSER: 'close',

  // MoreTabPlugin
  SET_REMOTE_ACCESS: '6001',
  GET_REMOTE_ACCESS: '6002',
  GET_LOCAL_EMAIL_BODY: '6003',

  // WebServicePlugin
  GET_AUTH_CODE: 'getAuthCode',

  // NetworkManagerPlugin
  GET_CONNECTION_STATUS: 'getConnectionStatus',

  // SharedPreferencesPlugin
  GET_PREFERENCE: 'get',
  SET_PREFERENCE: 'set',

  // AppPlugin
  OPEN_OUTSIDE: 'loadUrl',
  BACK_HISTORY: 'backHistory',
  EXIT_APP: 'exitApp',
  GET_FW_VERSION: 'getFirmwareVersions',

  // GlobalizationPlugin
  GET_LOCALE_NAME: 'getLocaleName',

  /** No operation: the flag that sunrise and sunset rules are available. */
  SUN_TIME: true,
} as const;
