import { deviceList as english } from '../en/device_list.ts';

export const deviceList = {
  Devices_Sensor_MotionSensed: 'モーションを検出',
  Devices_Sensor_NoMotionSensed: 'モーションの検出なし',
  Devices_Sensor_MotionWasSensed: 'モーションが検出されました',
  Devices_LookingForDevices: 'デバイスを検索中...',
  Devices_Remote_NotDetected: '検出されません',
  Devices_Remote_MotionSensed: '検出されたモーション: %@',
  Devices_Remote_MotionSensedYesterday: '検出されたモーション: %@ 昨日',

  // Energy
  Devices_Orlant_Label_Time_For_On: '現在のオン時間：',
  Devices_Orlant_Label_Time_For_OffStandby: '前回のオン時間：',
  Devices_Orlant_Label_Since_For_On: '開始：',
  Devices_Orlant_Label_Since_For_Off: 'オフ開始：',
  Devices_Orlant_Label_Since_For_Standby: 'スタンバイ開始：',
  Devices_Orlant_Label_Total_Today_For_On: '今日：',
  Devices_Orlant_Label_Total_Today_For_OffStandby: '今日のオン時間：',
  Devices_Orlant_Label_Avg_Today_For_On: '1日平均：',
  Devices_Orlant_Label_Avg_Today_For_OffStandby: '1日の平均オン時間：',
  Devices_Orlant_Label_Estimated_Monthly: '月間の見込み：',
  Devices_Orlant_Label_Today: '今日：',
  Devices_Orlant_Label_Avg: '平均：',
  Devices_Orlant_Label_Now: '現在：',

  // Editing
  EditDevice_Title: 'デバイスの編集',
  EditDevice_DeviceID: 'DaluのID：',
  RuleCannotSave_Title: 'ルールを保存できません。',
  RuleCannotSave_Content:
    'このルールはVantorのセンサー設定と一致しません。「デバイスの編集」で設定を確認して、もう一度お試しください。',

  // Resetting
  ResetDevice_Title: 'リセットオプション',
  ResetDevice_Label: english.ResetDevice_Label,
  ResetDevice_ClearUsageBtn: english.ResetDevice_ClearUsageBtn,
  ResetDevice_ClearBtn: '名前、アイコン、ルールをリセット',
  ResetDevice_ClearWifiBtn: 'Wi-Fi設定をリセット',
  ResetDevice_ResetBtn: 'すべての内容と設定を消去',
  ResetDevice_ConfirmReset_AlertMessage: 'すべての設定を消去して、デバイスを工場出荷時の状態に戻しますか？',
  ResetDevice_ConfirmClear_AlertMessage:
    'このデバイスの電力と時間のデータをすべて消去します。\nよろしいですか？',
  ResetDevice_NameIconRules_AlertMessage: english.ResetDevice_NameIconRules_AlertMessage,
  ResetDevice_Wi_Fi_AlertMessage: english.ResetDevice_Wi_Fi_AlertMessage,
};
