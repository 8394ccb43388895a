/**
 * Holds the Russian texts for connecting to a device, losing it and turning on remote access.
 * Messages used under several keys are constants, so an error and its AppStatus counterpart can
 * share one wording.
 */
const reconnect =
  'Связь с устройством Dalu потеряна. Закройте приложение, снова подключитесь к сети Dalu и откройте приложение еще раз.';

/**
 * Adds to the plain reconnect advice that a missing device network may mean setup has already
 * finished.
 */
const reconnectOrReopen =
  'Связь с устройством Dalu потеряна. Закройте приложение и снова подключитесь к сети Dalu. Если сети Dalu не видно, возможно, настройка уже завершена. Подключитесь к своей сети Wi-Fi и откройте приложение еще раз.';

/**
 * Covers both keys for remote access without internet.
 */
const findNetwork =
  'Откройте настройки и найдите сеть устройства Dalu. Если ее нет, выберите домашнюю сеть и перезапустите приложение.';

/**
 * Shown after setup over Wi-Fi and over mobile data alike.
 */
const discovering = 'Поиск ваших устройств Dalu...';

/**
 * Completes two failure messages. The menu path is given in Russian and again in English, so it
 * can be followed with either menu wording.
 */
const tryLater =
  'Чтобы повторить попытку позже, откройте «Подробнее» > «Удаленный доступ» (More > Remote Access).';

/**
 * ConnectedTo ends in a space so that a network name can be joined straight on; trimming it would
 * run the words together.
 */
export const connection = {
  errorConnectedToAnotherDalu: reconnectOrReopen,
  AppStatusErrorConnectedToAnotherDalu: reconnectOrReopen,
  SetupSuccessRemoteWifiContent: discovering,
  SetupSuccessRemoteMobileContent: discovering,
  errorRemoteInternetNotAvailable: findNetwork,
  AppStatusErrorRemoteInternetNotAvailable: findNetwork,
  errorInternetNotAvailable: reconnect,
  AppStatusErrorInternetNotAvailable: reconnect,
  errorConnectedTo3G: reconnect,
  AppStatusErrorConnectedTo3G: reconnectOrReopen,

  ConfigureDevice: 'Настройте устройство под себя',
  Proceed: 'Продолжить',
  SelectYourWifi: 'Выберите свою сеть Wi-Fi',
  OpenningConnection: 'Установка соединения...',
  ConnectedTo: 'Подключено к ',

  EnableRemoteSuccessTitle: 'Удаленный доступ включен',
  EnableRemoteSuccessContent:
    'Теперь с этого телефона можно управлять устройствами Dalu везде, где есть Интернет.',
  EnableRemoteAuthRegistrationFailed: `В целях безопасности удаленный доступ не был включен автоматически. ${tryLater}`,
  EnableRemoteRegistrationFailed: 'К сожалению, не удалось включить удаленный доступ.',
  errorRemoteAccessNoInternet:
    'К сожалению, не удалось включить удаленный доступ. Проверьте подключение к Интернету и убедитесь, что устройство Dalu подключено, затем откройте «Подробнее» (More) и повторите попытку.',
  errorRemoteAccessFailed: `К сожалению, сейчас не удалось настроить удаленный доступ. ${tryLater}`,
};
