export const general = {
  Done: '完成',
  Submit: '提交',
  Back: '返回',
  Cancel: '取消',
  Yes: '是',
  Password: '密码',
  ShowPasswordSwitchText: '显示密码',
  NetworkName: '网络名称',
  Security: '安全性',
  Other: '其他',
  On: '开',
  on: '开',
  Off: '关',
  off: '关',
  OnOff: '开/关',
  Set: '设定',
  OnAt: '开启时间',
  OffAt: '关闭时间',
  StartAt: '开始时间',

  // Hiding a device
  HideThis: '要隐藏吗？',
  HideDevicePopupMessage: '设备重新激活之前不会显示。',
  Hide: '隐藏',

  // A time of day follows directly.
  today: '今天：',
  tomorrow: '明天：',
};
