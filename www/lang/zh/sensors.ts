import { sensors as english } from '../en/sensors.ts';
import { company } from '../settings.ts';

export const sensors = {
  // Rule chooser
  newCreateRuleTitle: '我想要',
  ControlADevice: '控制设备',
  OnOffRuleNo: '开/关规则1',
  untilOption: '直到',
  SaveConflictRuleDisabled: '现有的倒计时规则将被暂停并禁用。',

  // Sunrise and sunset in a conflict message
  SR: english.SR,
  SS: english.SS,

  // Partner bulbs, by their model code
  OSRAMSYLVANIA: 'Osram Lightify灯光控制系统',
  MRVL: '灯泡',

  // Firmware
  UpdatePartiallyCompleteTitle: '更新部分完成',
  UpdatePartiallyCompleteData: '部分Dalu设备未能更新。请重试。',
  updatingDaluLinkTitle: '正在更新Dalu Link',
  updatingDaluLinkDesc: '更新完成前，请勿拔下Dalu Link。',
  FirmwareMsgDownload: '正在下载',
  FirmwareMsgDownloadSuccess: '已下载',
  FirmwareMsgDownloadFailed: '下载失败',
  FirmwareMsgUpgrading: '正在更新',
  FirmwareMsgUpgraded: '已更新',
  FirmwareMsgUpgradeFail: '更新失败',
  FirmwareMsgInstalling: '正在安装新固件',

  // What the Dalu Link refused
  LEDGrpcreationFails: '创建分组失败！',
  LEDGrpdeletionFails: '删除分组失败！',
  LEDGrpOperationFail: '无法更改分组。请重试。',
  deletionFalied: '无法删除该设备。请重试。',
  deviceNotRemoved: '无法移除该设备。请重试。',
  findBulbFail: '无法找到该灯泡。请重试。',
  settingFriendlynameFailed: '无法更改名称。请重试。',
  imageUploadFail: '无法更改图片。请重试。',
  OpenNetworkFail: 'Dalu Link无法查找新设备。请重试。',
  LEDBulb_Unavailable_Messgage: '不可用',
  SettingsNotSavedOnCloud: '部分设置未能保存。请重试。',

  // Setup of the sensors
  tamaru_Success_Title: '设置成功',
  tamaru_Success_Device_Title: '感应器',
  tamaru_Success_Setting: '设置\u00a0',
  product_related_info: `用于接收产品信息和${company.name}的最新消息`,
  TamaruOnAccessibilityLabel: '开',
  TamaruOffAccessibilityLabel: '关',
  TamaruGrpTitle: '门窗',
  Tamaru_Door_Untried: '请开关一次门窗以测试感应器。',
  Tamaru_Door_Open: '已打开',
  Tamaru_Door_Closed: '已关闭',
  Tamaru_Test_Mode_Title: '启动测试模式',
  Tamaru_Test_Mode_Desc: '为帮助您找到最佳安装位置，感应器在感应到门窗打开时会亮起指示灯。',
  Tamaru_Fobs_Title: '钥匙扣感应器',
  Tamaru_Fobs_Desc: '钥匙扣感应器可告诉您谁在家。',
  TamaruPirNotification: '动作通知',
  TamaruPirNotification_everymin: '最短通知间隔<br/>',
  TamaruPirNotification_everymin_desc: '此感应器感应到动作时接收通知。',

  // The phone leaves the device's network by itself
  autoswitch_header: '设置需要您的协助',
  autoswitch_body: '您的手机会自动切换网络。请关闭此功能，然后重新连接到Dalu设备的网络。',
  autoswitch_scanningavailable_body: english.autoswitch_scanningavailable_body,
  autoswitch_both_body: english.autoswitch_both_body,
  autoswitch_help: '查看方法',
  autoswitch_cancel: '以后再说',

  salesForceError: '我们未能收到您的报告。请重试。',
};
