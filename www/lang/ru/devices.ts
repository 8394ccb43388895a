import { brands } from '../en/brands.ts';
import { devices as english } from '../en/devices.ts';
import { company } from '../settings.ts';

export const devices = {
  Name: 'Имя',
  NameLabel: english.NameLabel,
  DeviceIcon: 'ЗНАЧОК УСТРОЙСТВА',
  Icon: english.Icon,
  OrlantData: english.OrlantData,
  OrlantDataSubtitle: english.OrlantDataSubtitle,
  Threshold: 'Порог',
  Email: 'Эл. почта',
  RememberWiFiSettings: 'Запомнить настройки Wi-Fi',
  ResetOptions: 'Параметры сброса',
  PowerThreshold: 'Порог работы/ожидания',
  DataExport: 'Экспорт данных',
  Send: english.Send,
  Recipient: english.Recipient,
  Scheduling: english.Scheduling,
  AlertOK: english.AlertOK,
  AdvanceOptions: 'Дополнительные параметры',
  AppStatusLookingForHomeNetwork: 'Поиск сохраненной сети',

  EmailInfo1: 'Укажите адрес эл. почты, чтобы получать важные новости и сведения о продуктах ',

  DefaultName_DaluSwitch: 'Dalu Выключатель',
  DefaultName_DaluMotion: 'Dalu Датчик Движение',
  DefaultName_DaluLightSwitch: 'Управление Светом Dalu',
  DefaultName_DaluOrlant: english.DefaultName_DaluOrlant,

  DaluDeviceTuneUp: 'Устройства Dalu пора обновить!',
  RuleOverlayMessage:
    'Текущие правила продолжают работать, но чтобы просматривать и изменять их, нужно обновить прошивку устройств Dalu.',

  More: 'Подробнее',
  Devices: 'Устройства',
  Menu: 'Меню',
  Edit: 'Изменить',
  Reset: 'Сбросить',
  Save: 'Сохранить',
  TryAgain: 'Повторить попытку',
  Later: 'Позже',

  InvalidName_AlertMessage:
    'Введите имя не длиннее 30 символов. Можно использовать только буквы, цифры, пробелы, дефисы, точки и знаки подчеркивания.',
  EmptyName_AlertMessage: 'Введите имя.',
  FailedToSetNameAndIcon_AlertMessage: 'Не удалось изменить имя и значок. Повторите попытку.',
  FailedToSetName_AlertMessage: 'Не удалось изменить имя. Повторите попытку.',
  FailedToSetIcon_AlertMessage: 'Не удалось изменить значок. Повторите попытку.',
  InvalidCharsInPassword:
    'К сожалению, Dalu пока не поддерживает пароли, в которых есть запятая (,), пробел или обратный апостроф (`).',
  RuleCantBeSaved: 'Сейчас не удается сохранить это правило. Проверьте состояние всех устройств Dalu.',
  DeviceCustomIcons:
    'К сожалению, собственные значки пока не поддерживаются. Следите за обновлениями в Play Store.',

  // Keys that English lacks
  Picture: 'Изображение',
  EmailInfo: `Получать новости и сведения о продуктах ${company.name}`,
  DefaultName_TavrelMotion: 'Tavrel Motion',
  DefaultName_DaluRododOdo: english.DefaultName_DaluSlowCooker,
  DefaultName_DaluSmart: 'Dalu Smart',
  DefaultName_TelVarnIron: 'Telvarn® Iron',
  DefaultName_CoffeeMaker: `Кофеварка ${brands.ZuRodaze.trimEnd()}`,
  DefaultName_PetFeeder: 'Pet Feeder',
  AlertDismiss: 'Закрыть',
  RuleCantBeUpdated: 'Сейчас не удается обновить это правило. Проверьте состояние всех устройств Dalu.',
  Remote_Access_Required: 'Требуется удаленный доступ',
  Firmware_Update_Required: 'Требуется обновление прошивки',
  NewFirmwareRequiresForIFTTT: 'Для работы с IFTTT нужно обновить прошивку.',
  RemoteAccessRequiresForIFTTT: 'Для работы с IFTTT нужно включить удаленный доступ.',
  RemoteRequiresForDataExport: 'Для экспорта данных нужно включить удаленный доступ.',
  NewFirmwareRequiresForEditingInRemote:
    'Чтобы изменять это устройство вне дома, сначала обновите его прошивку.',
};
