import { lighting as english } from '../en/lighting.ts';

const oneLinkIsEnough =
  'Можно подключить новые устройства к существующему Dalu Link или подключить все устройства к новому Dalu Link.';

export const lighting = {
  Add: 'Добавить проверенное',
  Scan: 'Искать снова',
  findandpairNewdevice: 'Добавить устройства Dalu Link',
  gradientValue: english.gradientValue,
  findBulb: english.findBulb,
  EditGroup_Title: 'Группа ламп',
  LedSetup_Title: 'Dalu Link настроен.',

  sleepFader: 'Таймер сна',
  goToSleep: 'Перейти ко сну',
  custom: 'Другое',

  RemoveDevice: 'Устройство исключено из группы',
  breakThisGroup: 'Удалить эту группу?',
  remove: 'Удалить',
  deviceRemovedFromGroup: 'Устройство удалено из группы.',
  onlyTwoDevicesInGroup:
    'В этой группе всего 2 устройства.\n Если удалить одно из них, группа и ее правила тоже будут удалены.',
  bulbNotPresent: 'Лампа не найдена',
  groupNotPresent: 'Группа не найдена',
  daluLinkNotPresent: 'Dalu Link не найден',
  dimmableLight: 'Светорегулятор',
  LedSetup_Add_New_Device_Title: 'Добавить новые устройства',
  KitKatWarningTitle: 'Внимание: Android KitKat',
  KitKatWarningMessage:
    'На Android KitKat у приложения Dalu есть известные проблемы: поиск и сохранение правил устройств могут работать неправильно.',

  led_setup_heading: 'Настройка светодиодной лампы',
  demoLedSwitch: 'Индикатор <br> Dalu Ламп',
  led_setup_step1: ' Включите Dalu Link в розетку',
  led_setup_step2: 'Вкрутите лампы',
  led_setup_step3: 'Включите выключатель света',
  checkBulb: 'Проверить лампу',

  Continue_Existing: 'Использовать существующий <br> Dalu Link',
  Delete_Existing: 'Использовать новый <br> Dalu Link',
  Cancel_Setup: 'Отменить настройку',
  AnotherDaluLink_heading: 'Вам требуется только одно <br> Dalu Link в вашей сети.',
  AnotherDaluLink_description: oneLinkIsEnough,
  addDaluLinkDevice: 'Добавить устройства Dalu Link',
  onlyNeedDaluLink: 'В вашей сети нужен только один Dalu Link.',
  connectNewDeviceToExisting: ` ${oneLinkIsEnough}`,

  scaningForDevices: 'Поиск устройств...',
  scanAgain: 'Искать снова',
  deviceDetected: 'Обнаруженные устройства:',
  unableToDetect: 'Устройства не обнаружены',
  Led_EditDevice_DeviceID: 'Dalu ID',
  groupIcon: english.groupIcon,
  groupName: english.groupName,
  addChecked: 'Добавить отмеченные',

  checkDaluLink: ' Dalu Link не отвечает',
  notResponding: 'Выньте его из розетки и вставьте снова',

  remaining: 'Осталось',
  groupedBulbs: 'Лампы в группе',
  enter: 'Ввод',
  fadeIn: 'Плавное включение',
  fadeOut: 'Плавное отключение',
  brightness: 'Яркость',
  onOption: 'Вкл.',
  offOption: 'Выкл.',
  deviceUngrouped: 'Устройство исключено из группы',
  editDragBulb: 'В режиме изменения перетащите одну лампу на другую, чтобы объединить их в группу.',
  toAddMoreDaluLink:
    "Чтобы добавить устройство Dalu Link, выберите 'Добавить устройства Dalu Link' во вкладке 'Подробнее'.",

  upgradeStarted: 'Обновление началось.',
  upgrade5minute: 'Это может занять до 5 минут.',
  notPowerOffLink: 'Не вынимайте Dalu Link из розетки, пока обновление не завершится.',
  notPowerOffSwitch: 'Оставьте выключатель света включенным, пока обновление не завершится.',
  notPowerOffBulbs: 'Не выкручивайте лампы, пока обновление не завершится.',
  upgradeFinished: 'Для завершения обновления Dalu Link или лампы могут ненадолго выключиться.',

  // Keys that English lacks
  scanMessage: 'Устройства Dalu Link подключены к питанию и включены?',
  unavliableBulb: 'Недоступные лампы',
  Enter: 'Ввод',
};
