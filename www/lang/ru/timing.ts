const untilThen = 'До завершения обновления правило будет отключено.';

const locationNeeded =
  'Чтобы включать и отключать устройства на восходе и закате, Dalu нужно знать их местоположение.';

export const timing = {
  sun: 'солнце',
  time: 'время',
  Start: 'Начало',
  End: 'Окончание',
  SunSet: 'Закат',
  SunRise: 'Восход',

  Custom: 'Другое',

  locationLabel: 'Местоположение',
  LocationPrompt: 'Найдите и выберите свой город для Dalu.',
  ValidatingCity: 'Поиск города...',
  NoCityFound: 'Город не найден. Проверьте название и повторите попытку.',
  youHaveSetTheLocation:
    "Вы установили '%@' в качестве местоположения ваших устройств. Вы можете изменить эти настройки.",
  changingLocationNotSupported: 'Изменить местоположение пока нельзя.',
  sunriseRuleInfo: locationNeeded,
  askAllowAccessLocation: locationNeeded,
  dontAllow: 'Не разрешать',

  FirmwareNotSupportingForSunsetAlert: `Чтобы устройства срабатывали на восходе и закате, нужно обновить их прошивку. ${untilThen}`,
  FirmwareNotSupportingForMotionAlert: `Чтобы датчик движения Dalu работал с выключателем света Dalu, нужно обновить прошивку датчика. ${untilThen}`,

  // Keys that English lacks
  FirmwareNotSupportingForNotificationAlert: `Чтобы устройства отправляли уведомления, нужно обновить их прошивку. ${untilThen}`,
  GPS: 'GPS',
  GPStext: 'Включите GPS в настройках, чтобы приложение Dalu могло определить ваше местоположение.',
  SetLocationAtHome:
    'Dalu считает местоположением дома место, где находится телефон. Задайте его, когда будете дома.',
  NoSunTimes:
    'Не удается определить время восхода и заката для вашего местоположения. Задайте время вручную.',
};
