import { brands } from '../en/brands.ts';
import { company } from '../settings.ts';

const memorable = (device: string): string => `Дайте ${device} имя, которое легко запомнить и узнать.`;

export const setup = {
  Welcome_GetStartedBtn: 'Начать',
  Welcome_LearnMoreBtn: 'Узнать больше',
  Welcome_LabelText: 'Добро пожаловать в Dalu. Управляйте домом откуда угодно.',

  NameKey: `Подключаемые модули ${company.name}`,
  TimerRule: 'Правило таймера',
  SetupInstructions_1_PlugMeIn: 'Включите меня в розетку',
  SetupInstructions_2_OpenSettings: 'Откройте настройки',
  SetupInstructions_3_TapWiFi: 'Нажмите Wi-Fi',
  SetupInstructions_4_SelectDaluNetwork: 'Выберите сеть Dalu',
  SetupInstructions_5_OpenDaluApp: 'Откройте приложение Dalu, чтобы завершить настройку.',
  SetupInstructions_Demo: 'Демо',
  SetupInstructions_FAQ: 'Вопросы',

  RododOdo_SetupInstructions_1_PlugMeIn: `Включите медленноварку ${brands.RododOdo}в розетку`,

  SetupInstructions_0_WhatDevice: 'Какое устройство вы хотите настроить?',
  SetupInstructions_1_setupLS: 'Настройте выключатель света',
  SetupInstructions_1_installLS: 'Установите выключатель света.',
  SetupInstructions_1_seeBox: '(См. инструкцию в упаковке.)',
  SetupInstructions_1_ViewVideo: 'Посмотреть видео об установке',

  TavrelSetupInstructions_1_PlugMeIn: 'Откройте настройки',
  TavrelSetupInstructions_3_SelectHomeNetwork: 'Выберите домашнюю сеть',
  TavrelSetupInstructions_4_DownloadTavrelApp: 'Загрузите приложение Tavrel',
  TavrelSetupInstructions_5_SelectTavrelNetwork: 'Выберите сеть Tavrel',
  TavrelSetupInstructions_6_OpenTavrel: 'Откройте приложение Tavrel',
  Tavrel_Download: 'Загрузить Tavrel',
  Tavrel_Getitnow: 'Загрузить',
  Tavrel_Showmehow: 'Показать, как',
  Tavrel_Motion: 'Движение',
  Tavrel_Lotofmotion: 'Много движения',
  Tavrel_MostMotions: 'Почти любое движение',
  Tavrel_Movements: 'Перемещение',
  Tavrel_LargerMotions: 'Заметное движение',
  Tavrel_Launch: 'Открыть Tavrel',
  Tavrel_Appstore: 'Доступно в Google Play.',
  Tavrel_Setup: 'Настройте эту камеру в приложении Tavrel.',
  Tavrel_Download_Setup: 'Загрузите приложение Tavrel, чтобы настроить эту камеру.',

  DaluLightSwitchSetup: 'Настройка выключателя света Dalu',
  DaluCoffeeMakerSetup: 'Настройка кофеварки Dalu',
  DaluSwitchSetUp: 'Настройка выключателя Dalu',
  DaluSensorSetup: 'Настройка датчика Dalu',
  DaluMotionSetup: 'Настройка датчика движения Dalu',

  SelectHomenetwork: 'Выберите домашнюю сеть',
  SetupPlugin_SecurityWarning: 'Предупреждение о безопасности',
  SetupPlugin_UnsecureNetwork:
    'Эта сеть не защищена. Настоятельно рекомендуем задать для нее пароль, чтобы посторонние не могли управлять вашими устройствами Dalu.',
  SetupBabyMonitor_Title: 'Настройка радионяни',
  SetupBabyMonitorPlugin_BabySetUpLabel: 'У этой радионяни есть собственное приложение.',
  SetupBabyMonitorPlugin_BabySetUpInstruction:
    'Чтобы настроить радионяню, загрузите ее приложение из Play Store.',

  Setup_Unsuccessful: 'Прилож Dalu не мож. подключиться к ',
  Setup_Unsuccessful_OutOfRange: 'Переместите устройство ближе к роутеру и повторите попытку.',
  Setup_Unsuccessful_BadPassword: 'Попробуйте ввести пароль еще раз.',
  Connecting: 'Подключение...',
  Setup_HomeConnect_AlertMessage:
    'Приложение Dalu пытается подключиться к %@. Это может занять до 60 секунд.',
  SetupWifiPassword_Title: 'Введите пароль',
  SetupWifiOther_Title: 'Другая сеть',

  SetupSuccessful_Title: 'Настройка завершена',
  SetupSuccessful_NowConnectedToPlugin: "(ID:<span id='device_ssid'></span>) подключен.",
  SetupSuccessful_SwitchSetupInstructions: memorable('выключателю'),
  SetupSuccessful_CoffeeMakerSetupInstructions: memorable('кофеварке'),
  SetupSuccessful_SensorSetupInstructions: memorable('датчику'),

  CannotOpenPhotoLibrary: 'Dalu не может открыть ваши фотографии.',
  IconActionSheet_TakePhoto: 'Сделать фото',
  IconActionSheet_ChooseExisting: 'Выбрать готовое фото',
  IconActionSheet_Restore: 'Вернуть стандартный значок',

  // Keys that English lacks
  SetupInstructions_1_setupSC: 'Настройте медленноварку',
  SetupInstructions_1_pluginSC: 'Включите медленноварку в розетку.',
  DaluOrlantSwitchSetup: 'Настройка выключателя Dalu Orlant',
  DaluRodododoSetup: `Настройка медленноварки ${brands.RododOdo.trimEnd()}`,
  DaluSmartSetup: 'Настройка Dalu Smart',
  DaluTelVarnIronSetup: 'Настройка утюга Telvarn®',
  DaluPetFeederSetup: 'Настройка кормушки Dalu',
  SetupSuccessful_RododOdoSetupInstructions: memorable('медленноварке'),
  SetupSuccessful_SmartSetupInstructions: memorable('прибору'),
  SetupSuccessful_TelVarnIronSetupInstructions: memorable('утюгу'),
  SetupSuccessful_PetFeederSetupInstructions: memorable('кормушке'),
  SetupSuccessful_OrlantSetupInstructions: memorable('выключателю Orlant'),
  WiFiChangedMiddleOfSetupAlert: 'Сеть Wi-Fi изменилась',
  WiFiChangedMiddleOfSetupInstructions:
    'Во время настройки телефон перешел в другую сеть Wi-Fi. Снова подключитесь к сети Dalu и откройте это приложение.',
};
