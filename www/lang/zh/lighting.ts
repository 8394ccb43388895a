import { lighting as english } from '../en/lighting.ts';

const oneLinkIsEnough = '您可以将新设备连接到现有的Dalu Link，也可以将所有设备都连接到新的Dalu Link。';

export const lighting = {
  // Setup
  Add: '添加\u00a0',
  Scan: '重新扫描',
  DefaultName_daluLed: english.DefaultName_daluLed,
  findandpairNewdevice: '添加Dalu Link设备',
  gradientValue: '渐变值',
  findBulb: '查找灯泡',
  EditGroup_Title: '照明分组',
  LedSetup_Title: '您的Dalu Link已设置完成。',
  DaluBridgeSetup: 'Dalu Bridge设置',
  DaluBridgeSetUp: 'Dalu Bridge设置',
  Successful_Title: '成功',
  LedDeviceNotFound: '未找到灯泡',

  // Sleep timer
  sleepFader: '睡眠渐暗',
  goToSleep: '进入睡眠',
  oneMin: '1分钟',
  fiveMin: '5分钟',
  tenMin: '10分钟',
  fifteenMin: '15分钟',
  thirtyMin: '30分钟',
  fourtyFiveMin: '45分钟',
  oneHour: '1小时',
  custom: '自定义',

  // Days from Sunday on
  DailyDetailsOrdchg: '星期日/一/二/三/四/五/六',
  WeekendsDetailsOrdchg: '星期日至星期六',

  // Groups
  RemoveDevice: '设备已取消分组',
  DeletingGroup: '正在删除分组',
  RefreshDeviceList: '正在刷新设备列表',
  breakThisGroup: '要移除此分组吗？',
  remove: '移除',
  deviceRemovedFromGroup: '已将该设备从分组中移除。',
  onlyTwoDevicesInGroup: '此分组中只有2个设备。\n移除其中一个，该分组及其规则也会被移除。',
  bulbNotPresent: '未找到灯泡',
  groupNotPresent: '未找到分组',
  daluLinkNotPresent: '未找到Dalu Link',
  dimmableLight: '灯泡',
  delete: '删除',
  iconServiceFailure: '无法更改图标。请重试。',
  setUp: '设置',
  LedSetup_Add_New_Device_Title: '添加新设备',
  KitKatWarningTitle: 'Android KitKat兼容性提示',
  KitKatWarningMessage: 'Dalu应用在Android KitKat上存在已知问题：查找和保存设备规则可能无法正常进行。',

  // Appliances
  HeaterString: 'Videro®加热器',
  HumidifierString: 'Videro®加湿器',
  AirPurifierString: 'Videro®空气净化器',
  CoffeeMakerString: 'Zu. Rodaze®咖啡机',
  RododOdoString: 'Rodod-Odo&reg慢炖锅',

  // Setup chooser
  heater_setup_heading: 'Videro&reg;加热器设置',
  humidifier_setup_heading: 'Videro&reg;加湿器设置',
  air_purifier_setup_heading: 'Videro&reg;空气净化器设置',
  coffee_maker_setup_heading: 'Zu. Rodaze&reg;咖啡机设置',
  vantor_setup_heading: 'Vantor &reg;设置',
  led_setup_heading: 'LED灯泡设置',
  slow_cooker_setup_heading: 'Rodod-Odo &reg;慢炖锅设置',
  demoLedSwitch: 'Dalu <br>LED灯泡',
  led_setup_step1: '为Dalu Link插上电源',
  led_setup_step2: '拧上灯泡',
  led_setup_step3: '打开电灯开关',
  demoPageSwitchorMotion: english.demoPageSwitchorMotion,
  demoPageLightSwitch: english.demoPageLightSwitch,
  demoPageRodododo: 'Rodod-Odo &reg;<br/>慢炖锅',
  demoPageVantor: 'Dalu &reg;<br/> Vantor',
  checkBulb: '检查灯泡',
  picture: '图片',

  // A second Dalu Link
  Continue_Existing: '使用现有的Dalu Link',
  Delete_Existing: '使用新的Dalu Link',
  Cancel_Setup: '取消设置',
  AnotherDaluLink_heading: '您的网络只需要一个Dalu Link<br/>。',
  AnotherDaluLink_description: oneLinkIsEnough,
  Device_Not_Compatible_Title: '设备不兼容',
  Device_Not_Compatible_Desc: '这些设备需要更新固件才能配合使用。',
  Led_Device_Type: 'LED灯泡',
  addDaluLinkDevice: '添加Dalu Link设备',
  onlyNeedDaluLink: '您的网络只需要一个Dalu Link。',
  connectNewDeviceToExisting: oneLinkIsEnough,

  // Looking for new devices. The third text follows the second directly.
  scaningForDevices: '正在扫描设备...',
  scanAgain: '重新扫描',
  scanMessage: '您的Dalu Link设备是否已插上电源并开启？',
  deviceDetected: '检测到的设备：',
  unableToDetect: '未检测到设备',
  Led_EditDevice_DeviceID: 'Dalu设备ID：',
  groupIcon: '分组图标',
  groupName: '分组名称',
  addChecked: '添加所选设备',

  // The Dalu Link doesn't answer
  checkDaluLink: 'Dalu Link没有响应',
  notResponding: '请尝试拔下后重新插上',
  checkDaluLinkNew: '此Dalu设备没有响应',
  notRespondingNew: '请尝试拔下后重新插上',

  // Tile and drawer
  remaining: '剩余',
  groupedBulbs: '已分组的灯泡',
  unavliableBulb: '不可用的灯泡',
  enter: '进入',
  fadeIn: '渐亮',
  fadeOut: '渐暗',
  brightness: '亮度',
  onOption: '开',
  offOption: '关',
  deviceUngrouped: '设备已取消分组',
  editDragBulb: '编辑时，将一个灯泡拖到另一个灯泡上即可分组。',
  toAddMoreDaluLink: '如需添加Dalu Link设备，请在“更多”选项卡中选择“添加Dalu Link设备”。',

  // Firmware update
  upgradeStarted: '更新已开始。',
  upgrade5minute: '这最多可能需要5分钟。',
  notPowerOffLink: '更新完成前，请勿拔下Dalu Link。',
  notPowerOffSwitch: '更新完成前，请让电灯开关保持开启。',
  notPowerOffBulbs: '更新完成前，请勿拧下灯泡。',
  upgradeFinished: '为完成更新，您的Dalu Link或灯泡可能会短暂关闭。',
  default: '默认',
};
