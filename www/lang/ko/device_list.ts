/*
 * Supplies the Korean wording for the device list, the Orlant's usage figures, and editing or
 * resetting a device. Most usage labels end in a colon, with the value standing after them.
 */
import { deviceList as english } from '../en/device_list.ts';

/**
 * Off and standby share the labels for run time and averages but have separate ones for when the
 * state began. The yesterday text keeps its word after the slot: 14:30 gives 감지된 동작: 14:30 (어제).
 * Match reset questions to buttons by content: ResetDevice_ConfirmClear_AlertMessage asks about
 * energy and time data, whereas ResetDevice_ClearBtn resets name, icon and rules, the subject of
 * ResetDevice_NameIconRules_AlertMessage.
 */
export const deviceList = {
  Devices_Sensor_MotionSensed: '동작 감지됨',
  Devices_Sensor_NoMotionSensed: '감지된 동작 없음',
  Devices_Sensor_MotionWasSensed: '동작이 감지되었음',
  Devices_LookingForDevices: '기기 찾는 중...',
  Devices_Remote_NotDetected: '감지되지 않음',
  Devices_Remote_MotionSensed: '감지된 동작: %@',
  Devices_Remote_MotionSensedYesterday: '감지된 동작: %@ (어제)',

  Devices_Orlant_Label_Time_For_On: '현재 작동 시간:',
  Devices_Orlant_Label_Time_For_OffStandby: '마지막 작동 시간:',
  Devices_Orlant_Label_Since_For_On: '켜진 시각:',
  Devices_Orlant_Label_Since_For_Off: '꺼진 시각:',
  Devices_Orlant_Label_Since_For_Standby: '대기 시작 시각:',
  Devices_Orlant_Label_Total_Today_For_On: '오늘:',
  Devices_Orlant_Label_Total_Today_For_OffStandby: '오늘 작동 시간:',
  Devices_Orlant_Label_Avg_Today_For_On: '일평균:',
  Devices_Orlant_Label_Avg_Today_For_OffStandby: '일평균 작동 시간:',
  Devices_Orlant_Label_Estimated_Monthly: '월 예상 요금:',
  Devices_Orlant_Label_Today: '오늘:',
  Devices_Orlant_Label_Avg: '평균:',
  Devices_Orlant_Label_Now: '현재:',

  EditDevice_Title: '기기 편집',
  EditDevice_DeviceID: 'Dalu 기기 ID:',
  RuleCannotSave_Title: '규칙을 저장할 수 없습니다.',
  RuleCannotSave_Content:
    '이 규칙은 Vantor의 센서 설정과 맞지 않습니다. 기기 편집에서 설정을 확인한 후 다시 시도하십시오.',

  ResetDevice_Title: '재설정 옵션',
  ResetDevice_Label: english.ResetDevice_Label,
  ResetDevice_ClearUsageBtn: english.ResetDevice_ClearUsageBtn,
  ResetDevice_ClearBtn: '이름, 아이콘 및 규칙 재설정',
  ResetDevice_ClearWifiBtn: 'Wi-Fi 설정 재설정',
  ResetDevice_ResetBtn: english.ResetDevice_ResetBtn,
  ResetDevice_ConfirmReset_AlertMessage: '모든 설정을 지우고 기기를 공장 기본값으로 복원하시겠습니까?',
  ResetDevice_ConfirmClear_AlertMessage: '이 기기의 에너지 및 시간 데이터를\n모두 지우시겠습니까?',
  ResetDevice_NameIconRules_AlertMessage: english.ResetDevice_NameIconRules_AlertMessage,
  ResetDevice_Wi_Fi_AlertMessage: english.ResetDevice_Wi_Fi_AlertMessage,
};
