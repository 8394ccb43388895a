export const status = {
  AppUpdateTuneup: 'Dalu应用已焕然一新！',
  AppUpdateDescription: '现有规则仍在正常运行，但您需要更新Dalu应用才能查看或编辑这些规则。',

  // For screen readers
  RefreshButtonAccessibilityLabel: '刷新',
  EditButtonAccessibilityLabel: '编辑',
  LookinfForDeviceAccessibilityLabel: '正在查找设备',
  DeviceIDAccessibilityLabel: 'Dalu设备ID',
  DeviceNameAccessibilityLabel: '设备名称',
  SwitchOnAccessibilityLabel: '开',
  SwitchOffAccessibilityLabel: '关',
  MyStuffAccessibilityLabel: '我的规则',
  SaveRuleAccessibilityLabel: '保存规则',
  AddRuleAccessibilityLabel: '添加规则',
  AfterMotionStopsAccessibilityLabel: '动作停止后',
  SelectedAccessibilityLabel: '已选择',
  LookinfForRulesAccessibilityLabel: '正在查找规则',
  DisableAccessibilityLabel: '已禁用',
  CheckAccessibilityLabel: '已勾选',
  UncheckAccessibilityLabel: '未勾选',
  Instruction1AccessibilityLabel: '步骤1/5，为设备插上电源',
  Instruction2AccessibilityLabel: '步骤2/5，打开手机的设置',
  Instruction3AccessibilityLabel: '步骤3/5，选择Wi-Fi设置',
  Instruction4AccessibilityLabel: '步骤4/5，选择Dalu网络',
  Instruction5AccessibilityLabel: '步骤5/5，打开Dalu应用',
  NextPageAccessibilityLabel: '下一页',
  PreviousPageAccessibilityLabel: '上一页',
  DemoButtonAccessibilityLabel: '演示',
  ExitButtonAccessibilityLabel: '退出',
  LightSwitchDemoButtonAccessibilityLabel: 'LightSwitch演示',

  // Groups of the rule chooser
  TurnOnOffSubTitle: '开启/关闭',
  NotifyMeOfSubTitle: '接收通知',
  Automate: '自动化',

  WeakSignalAlertTitle: '信号弱',
  WeakSignalAlertMessage: '%@接收到的Wi-Fi信号较弱。如果与您的路由器距离更近或障碍更少，其会获得更好性能。',

  // The start page's status line. It is cut at its first comma, where the words of waiting are joined.
  AppStatusDiscoveringNetworks: '正在查找附近的网络...',
  AppStatusConnectingHomeNetwork: '正在尝试连接',
  AppStatusEnablingRemoteAccees: '正在设置远程访问',
  AppStatusWaiting: '请稍候',
  AppStatusWaitingDot: '请稍候...',
  AppStatusWorking: '仍在处理',

  PullDown_Refresh: '下拉刷新',
  Release_Refresh: '松开刷新',

  // Rules on their way to the devices
  RULE_STATUS_CHECKING_CONFLICTS: '正在检查冲突...',
  RULE_STATUS_CHECKING_DUPLICATES: '正在检查重复规则...',
  RULE_STATUS_REFRESHING_DB: '正在刷新规则...',
  RULE_STATUS_LOOKING_FOR_RULES: '正在查找规则...',
  RULE_STATUS_SENDING_DB: '正在保存规则...',
  RULE_STATUS_UPDATING_SCHED_DICTIONARY: '正在保存规则...',
  RULE_STATUS_CHECKING_DEVICE_STATUS: '正在检查设备...',
  RULE_STATUS_AUTO_ENABLING_RULES: '正在启用规则...',
  RULE_STATUS_AUTO_DISABLING_RULES: '正在禁用规则...',
  RULE_STATUS_DELETING_RULE: '正在删除规则...',

  // Firmware on its way to the devices
  Devices_UpgradingFirmware: '正在安装新固件',
  FWUPGRADE_IN_QUE: '在%@分钟后开始下载',
  FWUPGRADE_FAIL: '更新失败',
  FWUPGRADE_SUCCESS: '更新完成',
  FWUPGRADE_Downloading: '正在安装新固件',
  RULES_NO_ROOM: '规则未保存。此手机上没有可供应用使用的空间。',
  RULE_DELETED_ELSEWHERE: '此规则已在另一部手机上更改或删除。',
  RULES_RETURNED: '这些规则可能在另一部手机上也已更改或删除。它们仍在列表中，但已禁用：',
  RULE_NOT_DELIVERED: '此手机上的规则尚未送达所有设备。下次打开规则时将重新发送。',
};
