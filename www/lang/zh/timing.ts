/**
 * Holds the Simplified Chinese texts for timing rules by the clock or the sun, for the auto-off
 * timer, the location and firmware that is too old. Sentences that several entries share stand in
 * constants, so their wording changes in one place. The constants have to come before the table,
 * which reads them as soon as the module loads.
 */
const untilThen = '更新完成前，您的规则将被禁用。';

const locationNeeded = '为了在日出和日落时开启或关闭您的设备，Dalu需要知道设备所在的位置。';

/**
 * The `%@` holds the place of the city's name, and two entries of the table show this sentence.
 */
const citySelected = '您已将‘%@’设置为您的设备位置。您可以在“设置”中进行更改。';

/**
 * The offsets around sunrise and sunset carry a line-break tag, so they need to be put out as
 * HTML; the auto-off times are plain text.
 */
export const timing = {
  sun: '太阳',
  time: '时间',
  Start: '开始',
  End: '结束',
  SunSet: '日落',
  SunRise: '日出',
  After: '之后',
  Before: '之前',
  TabStartTime: '开始时间',
  TabEndTime: '结束时间',
  AroundSunSet: '日落前后',
  AroundSunRise: '日出前后',

  // Before and after sunrise and sunset
  Exactly: '准时',
  FifteenMinsBefore: '15分钟<br>之前',
  ThirtyMinsBefore: '30分钟<br>之前',
  FortyFiveMinsBefore: '45分钟<br>之前',
  FifteenMinsAfter: '15分钟<br>之后',
  ThirtyMinsAfter: '30分钟<br>之后',
  FortyFiveMinsAfter: '45分钟<br>之后',
  Custom: '自定义',

  // Auto-off timer
  OneMin: '1分钟',
  FiveMins: '5分钟',
  TenMins: '10分钟',
  FifteenMins: '15分钟',
  ThirtyMins: '30分钟',
  FortyFiveMins: '45分钟',
  Onehour: '1小时',

  // Where the devices are
  locationLabel: '位置',
  LocationPrompt: '查找并选择您所在的城市。',
  ValidatingCity: '正在查找您的城市',
  NoCityFound: '未找到该城市。请检查名称并重试。',
  CitySelectedMessage: citySelected,
  youHaveSetTheLocation: citySelected,
  changingLocationNotSupported: '暂不支持更改位置。',
  sunriseRuleInfo: locationNeeded,
  turnYourDevicesOnOrOff: locationNeeded,
  askAllowAccessLocation: locationNeeded,
  dontAllow: '不允许',

  // Old firmware
  FirmwareNotSupportingForSunsetAlert: `您的设备需要更新固件才能按日出/日落定时。${untilThen}`,
  FirmwareNotSupportingForMotionAlert: `您的Dalu Motion需要更新固件才能与Dalu Light Switch配合使用。${untilThen}`,
  FirmwareNotSupportingForVantorSensorAlert: `您的Vantor需要更新固件才能在规则中使用其感应器。${untilThen}`,
  SetLocationAtHome: 'Dalu会将手机所在的位置设为您家的位置。请在家中设置。',
  NoSunTimes: '无法获取您所在位置的日出和日落时间。请改为设置具体时间。',
};
