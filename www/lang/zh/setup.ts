import { company } from '../settings.ts';

const memorable = (device: string): string => `建议为此${device}起一个好记的名称，方便日后辨认。`;

export const setup = {
  Welcome_GetStartedBtn: '开始使用',
  Welcome_LearnMoreBtn: '了解更多',
  Welcome_LabelText: '欢迎使用Dalu。随时随地掌控您的家。',

  // The steps of the setup demo
  NameKey: `${company.name}插件`,
  TimerRule: '定时规则',
  SetupInstructions_1_PlugMeIn: '插上电源',
  SetupInstructions_2_OpenSettings: '打开“设置”',
  SetupInstructions_3_TapWiFi: '点击“Wi-Fi”',
  SetupInstructions_4_SelectDaluNetwork: '选择Dalu网络',
  SetupInstructions_5_OpenDaluApp: '打开Dalu应用以完成设置。',
  SetupInstructions_Demo: '演示',
  SetupInstructions_FAQ: '常见问题',

  // Appliances and the Vantor module
  SetupInstructions_1_Heater: '为加热器插上电源',
  SetupInstructions_2_Heater: '打开电源开关',
  SetupInstructions_3_Heater: '在加热器上启用Dalu',
  SetupInstructions_1_Humidifier: '为加湿器插上电源',
  SetupInstructions_1_AirPurifier: '为空气净化器插上电源',
  SetupInstructions_1_Coffee: '为Zu. Rodaze®咖啡机插上电源',
  RododOdo_SetupInstructions_1_PlugMeIn: '为Rodod-Odo®慢炖锅插上电源',
  Vantor_SetupInstructions_1_PlugMeIn: '为Vantor插上电源',

  // Light switch
  SetupInstructions_0_WhatDevice: '您今天要设置哪种设备？',
  SetupInstructions_1_setupLS: '设置您的Light Switch',
  SetupInstructions_1_installLS: '安装您的Light Switch。',
  SetupInstructions_1_seeBox: '（请参阅包装盒内的说明。）',
  SetupInstructions_1_ViewVideo: '观看安装视频',

  // Camera
  TavrelSetupInstructions_1_PlugMeIn: '打开“设置”',
  TavrelSetupInstructions_3_SelectHomeNetwork: '选择您的家庭网络',
  TavrelSetupInstructions_4_DownloadTavrelApp: '下载Tavrel应用',
  TavrelSetupInstructions_5_SelectTavrelNetwork: '选择Tavrel网络',
  TavrelSetupInstructions_6_OpenTavrel: '打开Tavrel应用',
  Tavrel_Download: '下载Tavrel',
  Tavrel_Getitnow: '立即获取',
  Tavrel_Showmehow: '查看方法',
  Tavrel_Motion: '动作',
  Tavrel_Lotofmotion: '大量动作',
  Tavrel_MostMotions: '大多数动作',
  Tavrel_Movements: '移动',
  Tavrel_LargerMotions: '较大的动作',
  Tavrel_Launch: '打开Tavrel',
  Tavrel_Appstore: '可在Play Store下载。',
  Tavrel_Setup: '请使用Tavrel应用设置此摄像头。',
  Tavrel_Download_Setup: '请获取Tavrel应用以设置此摄像头。',

  // Titles
  DaluLightSwitchSetup: 'Dalu Light Switch设置',
  DaluSlowCookerSetup: 'Dalu慢炖锅设置',
  DaluHeaterSetup: 'Dalu加热器设置',
  DaluAirPurifierSetup: 'Dalu空气净化器设置',
  DaluHumidifierSetup: 'Dalu加湿器设置',
  DaluCoffeeMakerSetup: 'Dalu咖啡机设置',
  DaluSwitchSetUp: 'Dalu Switch设置',
  DaluSensorSetup: 'Dalu感应器设置',
  DaluVantorSetUp: 'Vantor设置',
  DaluMotionSetup: 'Dalu Motion设置',
  DaluOrlantSetup: 'Dalu Orlant设置',

  // Choice of the home network
  SelectHomenetwork: '选择您的家庭网络',
  SearchingForNetwork: '正在查找网络...',
  SetupPlugin_SecurityWarning: '安全警告',
  SetupPlugin_UnsecureNetwork:
    '网络‘%@’不是安全网络。<br><br>我们强烈建议使用密码保护您的网络，以安全控制您的Dalu设备。',
  SetupBabyMonitor_Title: '婴儿监视器设置',
  SetupBabyMonitorPlugin_BabySetUpLabel: '此婴儿监视器有专用的应用。',
  SetupBabyMonitorPlugin_BabySetUpInstruction: '请从Play Store获取婴儿监视器应用进行设置。',

  // Joining the home network. Its name follows the first text, and the third follows the name.
  Setup_Unsuccessful: 'Dalu应用无法连接到',
  Setup_Unsuccessful_OutOfRange: '请将设备移到离路由器更近的位置，然后重试。',
  Setup_Unsuccessful_BadPassword: '请尝试重新输入密码。',
  Setup_Unsupported_PasswordChars: "抱歉，Dalu当前无法支持包含以下任意字符的密码：, &lt;space&gt; '",
  Connecting: '正在连接...',
  Setup_HomeConnect_AlertMessage: 'Dalu应用正在尝试连接到%@。这可能需花费60秒时间。',
  SetupWifiPassword_Title: '输入密码',
  SetupWifiOther_Title: '其他网络',

  // Done
  SetupSuccessful_Title: '设置成功',
  SetupSuccessful_NowConnectedToPlugin: "（ID:<span id='device_ssid'></span>）现已连接。",
  SetupSuccessful_SwitchSetupInstructions: memorable('开关'),
  SetupSuccessful_SlowCookerSetupInstructions: memorable('慢炖锅'),
  SetupSuccessful_CoffeeMakerSetupInstructions: memorable('咖啡机'),
  SetupSuccessful_HeaterSetupInstructions: memorable('加热器'),
  SetupSuccessful_AirPurifierSetupInstructions: memorable('空气净化器'),
  SetupSuccessful_HumidifierSetupInstructions: memorable('加湿器'),
  SetupSuccessful_VantorSetupInstructions: memorable('Vantor'),
  SetupSuccessful_SensorSetupInstructions: memorable('感应器'),
  SetupSuccessful_BridgeSetupInstructions: memorable('设备'),

  // The device's picture
  CannotOpenPhotoLibrary: 'Dalu无法打开您的照片。',
  IconActionSheet_TakePhoto: '拍照',
  IconActionSheet_ChooseExisting: '选择现有照片',
  IconActionSheet_Restore: '恢复默认图标',
};
