import { help as english } from '../en/help.ts';

export const help = {
  moreLocationOptional: 'Местоположение (необязательно)',
  moreEmailOptional: 'Эл. почта (необязательно)',
  pleaseTypeValidDeviceName: 'Введите допустимое имя устройства.',
  select_photo: 'Выбрать фото',

  iftttActivationRequiredMessage:
    'Для активации IFTTT нужен удаленный доступ. Его можно включить в меню «Подробнее».',

  tellus_email_subject: 'Помощь по Dalu для Android',
  tellus_email_android_version: 'Версия Android',
  tellus_email_model_number: 'Модель телефона Android',
  tellus_email_dalu_version: 'Версия приложения Dalu',

  hiddenNetwork: 'Скрытая сеть',
  help: 'Помощь',
  Clear: 'Очистить',
  loadingMessage: 'Загрузка...',
  Processing: 'Обработка...',

  networkError: 'Ошибка сети',
  connectionFailureContent: 'Не удалось подключиться к устройству Dalu. Повторите попытку.',
  networkLost: 'Сеть потеряна',
  connectionLostContent: 'Связь с устройством Dalu потеряна. Повторите попытку.',
  setupFailedContent: 'Не удалось выполнить настройку. Повторите попытку.',
  CouldNotFindOut: 'Не удалось это выяснить. Повторите попытку.',
  networkDisconnectUnExcepectedMessage: 'Подключение к сети неожиданно прервалось. Повторите попытку.',
  networkSecuredWith: 'Защита:',

  SetupInstructions_close: 'Закрыть',
  SetupInstructions_previous: 'Назад',
  SetupInstructions_next: 'Далее',
  SetupInstructions_play: 'Показ',
  demoSwitchorMotion: 'Выключатель/датчик движения',
  demoRodododo: 'Rodododo &reg; Slow Cooker',
  demoLightSwitch: 'Выключатель света',
  WatchTheSetupVideo: 'Посмотреть видео о настройке',

  PleaseConnect_DaluDevice_Setup: 'Подключитесь к устройству Dalu, чтобы настроить его.',
  getStartedCompleteSetupMessage:
    'Чтобы завершить настройку, выберите сеть Dalu в настройках Wi-Fi и снова откройте это приложение.',
  OpenWiFiSettings: 'Открыть настройки Wi-Fi',
  NoDaluDevicesFound: 'Устройства Dalu не найдены',
  noDaluDeviceSetupMessage:
    'Включите устройство Dalu в розетку, выберите его сеть в настройках Wi-Fi и снова откройте это приложение.',

  currentlyNotConnected_network: 'Сейчас вы не подключены к сети.',
  notConnect_connectManually: 'Если телефон не подключается сам, выберите свою сеть в настройках Wi-Fi.',
  stillHavingTroubleMessage: 'Не получилось? Выключите и снова включите Wi-Fi на телефоне.',
  ConnectToWiFi: 'Подключиться к Wi-Fi',
  AreYouConnected: 'Есть ли подключение к сети?',
  Wifi3G4G: english.Wifi3G4G,

  OpenAndroidSetting: 'Откройте настройки Android',
  TapWifi: 'Нажмите Wi-Fi',
  SelectHomeNetwork: 'Выберите домашнюю сеть',
  RelaunchApp: 'Снова откройте приложение Dalu',

  // Keys that English lacks
  PleaseWaitLoading: 'Подождите, идет загрузка...',
  PleaseWaitUploading: 'Подождите, идет отправка...',
  DALUAppDownloadMessage: 'Приложение Dalu для Android и iOS можно загрузить бесплатно.',
};
