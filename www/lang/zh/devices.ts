import { devices as english } from '../en/devices.ts';
import { company } from '../settings.ts';

export const devices = {
  // Labels of the device's details and settings
  Name: '名称',
  NameLabel: '名称',
  DeviceIconLowerCase: '设备图标',
  DeviceIcon: '设备图标',
  Icon: '图标',
  OrlantData: 'Orlant数据',
  OrlantDataSubtitle: 'Orlant数据',
  Threshold: '阈值',
  Email: '电子邮件\u00a0',
  RememberWiFiSettings: '记住Wi-Fi设置',
  ResetOptions: '重置选项',
  PowerThreshold: '开启/待机阈值',
  DataExport: '数据导出',
  Send: '发送',
  Recipient: '收件人',
  Scheduling: '定期安排',
  AlertOK: '确定',
  AdvanceOptions: '高级选项',
  AppStatusLookingForHomeNetwork: '正在查找已保存的网络',
  MorvexString: company.name,

  // One line, with the device's brand between the two
  EmailInfo1: '请提供您的电子邮件，以接收重要更新以及您更新的',
  Default_AndDalu: '和Dalu',

  // What a new device is called
  DefaultName_DaluSwitch: english.DefaultName_DaluSwitch,
  DefaultName_DaluMotion: english.DefaultName_DaluMotion,
  DefaultName_DaluTavrel: english.DefaultName_DaluTavrel,
  DefaultName_DaluLightSwitch: english.DefaultName_DaluLightSwitch,
  DefaultName_DaluOrlant: english.DefaultName_DaluOrlant,
  DefaultName_DaluSlowCooker: 'Rodod-Odo®慢炖锅',
  DefaultName_DaluHeaterA: 'Videro®加热器',
  DefaultName_DaluHeaterB: 'Videro®加热器',
  DefaultName_DaluAirPurifier: 'Videro®空气净化器',
  DefaultName_DaluHumidifier: 'Videro®加湿器',
  DefaultName_DaluCoffeeMaker: 'Zu. Rodaze®咖啡机',
  DefaultName_DaluVantor: english.DefaultName_DaluVantor,

  // Rules that wait for a firmware update
  DaluDeviceTuneUp: '您的Dalu设备需要维护了！',
  RuleOverlayMessage: '现有规则仍在正常运行，但您需要更新Dalu设备的固件才能查看或编辑这些规则。',

  // Menu bar and buttons
  More: '更多',
  Devices: '设备',
  Menu: '菜单',
  Edit: '编辑',
  Reset: '重置',
  Save: '保存',
  TryAgain: '重试',
  Later: '稍后',

  // Alerts
  InvalidName_AlertMessage: '请输入不超过30个字符的名称，且只能使用字母、数字、空格、连字符、句点或下划线。',
  TooLongRuleName_Alert: '请输入不超过30个字符的名称。',
  InvalidMessage_Alert: '请输入不超过150个字符的消息。',
  InvalidMessage_AlertMessage: '请输入不超过150个字符的消息，且只能使用字母、数字、空格、连字符或下划线。',
  EmptyName_AlertMessage: '请输入名称。',
  FailedToSetNameAndIcon_AlertMessage: '无法更改名称和图标。请重试。',
  FailedToSetName_AlertMessage: '无法更改名称。请重试。',
  FailedToSetIcon_AlertMessage: '无法更改图标。请重试。',
  SelectAtLeastOneDay_AlertMessage: '请至少选择一天。',
  InvalidCharsInPassword: '抱歉，Dalu当前无法支持包含以下任意字符的密码：, &lt;space&gt; `',
  RuleCantBeSaved: '目前无法保存此规则。请检查所有Dalu设备的状态。',
  DeviceCustomIcons: '抱歉，当前不支持自定义图标。请前往Play Store查看更新。',
  NoDeviceSelectedHeader: '未选择Dalu设备',
  NoDeviceSelectedBody: '尚未为当前规则选择Dalu设备。请至少选择一个设备，然后再次保存规则。',
  NoMotionSelectedHeader: '未选择感应器',
  NoMotionSelectedBody: '尚未为当前规则选择感应器。请至少选择一个感应器，然后再次保存规则。',
  NoVantorMotionSelectedHeader: '未选择Vantor感应器',
  NoVantorMotionSelectedBody:
    '尚未为当前规则选择Vantor感应器。请至少选择一个Vantor感应器，然后再次保存规则。',
  DeleteDeviceHeader: '要删除此未激活的设备吗？',
  DeleteDeviceFooter: '设备重新激活后会再次显示。',

  // Grouping bulbs, step by step
  LedWalkthroughTitle: '更多功能',
  LedWalkthroughContent:
    '进行灯泡分组，使其具有相似动作；或者通过Dalu Link将设备添加至您的网络。这是分步骤使用说明。<br><br>希望加入？',
  LedWalkthroughNotNow: '以后再说',
  LedWalkthroughShowMe: '查看说明',
  LedWalkthroughSlideTitle: 'LED灯泡分组',
  LedWalkthroughSlide1: '在菜单中选择“编辑设备”。',
  LedWalkthroughSlide2: '将一个灯泡拖到另一个灯泡上即可分组。',
  LedWalkthroughSlide3: '灯泡图标上方的数字表示分组中的灯泡数量。',
  LedWalkthroughSlide4: '选择“设置其他设备”以添加Dalu Link。',
  LedWalkthroughAddDeviceSlideTitle: '添加设备',
};
