import { help as english } from '../en/help.ts';

const step = (number: number, text: string): string =>
  `<span class='step_title'>步骤${number} </span> ${text}`;

export const help = {
  // Wi-Fi troubleshooting
  Troubleshooting_Instructions: 'Wi-Fi故障排除',
  Troubleshooting_Instructions_Start: '如果您的Dalu设备无法连接到Wi-Fi，请尝试以下步骤：',
  Troubleshooting_Instructions_Step1: step(
    1,
    '检查路由器的安全类型。Dalu支持WPA、WPA2和WEP。如果更改了此设置，请重新设置您的Dalu设备。',
  ),
  Troubleshooting_Instructions_Step2: step(
    2,
    '确保路由器广播其网络名称（未隐藏），并使用8至63个字符的WPA2密码，密码只能包含字母和数字，不含空格或符号。',
  ),
  Troubleshooting_Instructions_Step3: step(
    3,
    '重新进行设置。<br><br>注意：路由器会限制可连接的设备数量。您可能需要先断开其他设备的连接。',
  ),
  Troubleshooting_Instructions_Step4: step(
    4,
    '将Dalu设备移到离路由器更近的位置。<br><br>注意：请将路由器的固件保持为最新版本。<br><br>两者之间的墙壁和家具会缩短Wi-Fi的覆盖范围。',
  ),
  Troubleshooting_Instructions_Step5: step(5, '如果路由器启用了MAC地址过滤，请在设置期间将其关闭。'),
  Troubleshooting_Instructions_Step6: step(
    6,
    '关闭所有应用，然后重新打开Dalu应用。<br><br>注意：请确保应用已完全关闭，而不只是在后台运行。',
  ),
  Troubleshooting_Instructions_Step7: step(
    7,
    '重置您的Dalu设备：按住其重置按钮5秒。对于Dalu Switch，请按住该按钮插上电源，并继续按住至少15秒。<br><br>注意：Dalu设备需要45秒才能完成重启，随后指示灯会闪烁。',
  ),

  // Settings and device details
  moreLocationOptional: "位置<span class='font_12 link_gray'>（选装）</span>",
  moreEmailOptional: "电子邮件<span class='font_12 link_gray'>（选装）</span>",
  temperatureLabel: '温度单位',
  sensorIsNotPresent: '未找到感应器',
  pleaseTypeValidDeviceName: '请输入有效的设备名称。',
  pleaseEnterDeviceName: '请输入设备名称。',
  select_photo: '选择照片',
  valueMinutes: "<span id='time_interval'>5</span>分钟",

  iftttActivationRequiredMessage: '激活IFTTT需要远程访问。请进入“更多”启用此功能。',

  // Feedback by email
  tellus_email_subject: 'Dalu Android帮助',
  tellus_email_heading: '=====此信息可帮助我们进行故障排除。请勿更改或删除此信息。===== ',
  tellus_email_android_version: 'Android版本',
  tellus_email_model_number: 'Android手机型号',
  tellus_email_dalu_version: 'Dalu应用版本',

  // Menu and progress
  app_name: english.app_name,
  hiddenNetwork: '隐藏的网络',
  help: '帮助',
  Clear: '清除',
  loadingMessage: '正在加载…',
  Processing: '正在处理…',

  // The network fails during setup
  networkError: '网络错误',
  connectionFailureContent: '无法连接到您的Dalu设备。请重试。',
  networkLost: '网络已断开',
  connectionLostContent: '与Dalu设备的连接已断开。请重试。',
  setupFailedContent: '设置失败。请重试。',
  CouldNotFindOut: '无法确认。请重试。',
  networkDisconnectUnExcepectedMessage: '网络意外断开。请重试。',
  networkSecuredWith: '加密方式：',

  // Setup demo
  SetupInstructions_close: '关闭',
  SetupInstructions_previous: '上一步',
  SetupInstructions_next: '下一步\u00a0',
  SetupInstructions_play: '播放',
  demoSwitchorMotion: english.demoSwitchorMotion,
  demoHeater: 'Videro®加热器',
  demoCoffeeMaker: 'Zu. Rodaze®咖啡机',
  demoHumidifier: 'Videro®加湿器',
  demoAirPurifier: 'Videro®空气净化器',
  demoRodododo: '慢炖锅',
  demoLightSwitch: english.demoLightSwitch,
  WatchTheSetupVideo: '观看设置视频',

  // The phone isn't on the network of a new device
  PleaseConnect_DaluDevice_Setup: '请连接Dalu设备以进行设置。',
  getStartedCompleteSetupMessage: '要完成设置，请在Wi-Fi设置中选择Dalu网络，然后再次打开此应用。',
  OpenWiFiSettings: '打开Wi-Fi设置',
  NoDaluDevicesFound: '未找到Dalu设备',
  noDaluDeviceSetupMessage: '请为Dalu设备插上电源，在Wi-Fi设置中选择该设备的网络，然后再次打开此应用。',

  // The phone is on no network
  currentlyNotConnected_network: '您当前未连接到网络。',
  notConnect_connectManually: '如果手机没有自动连接，请在Wi-Fi设置中选择您的网络。',
  stillHavingTroubleMessage: '仍有问题？请关闭手机的Wi-Fi，然后重新开启。',
  ConnectToWiFi: '连接到Wi-Fi',
  AreYouConnected: '您是否已连接网络？',
  Wifi3G4G: english.Wifi3G4G,

  // The new device can't be found
  OpenAndroidSetting: '打开Android设置',
  TapWifi: '点击“Wi-Fi”',
  SelectHomeNetwork: '选择您的家庭网络',
  RelaunchApp: '再次打开Dalu应用',
};
