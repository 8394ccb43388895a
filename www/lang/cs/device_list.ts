import { pick } from 'underscore';
import { deviceList as english } from '../en/device_list.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'Devices_Sensor_MotionSensed', 'Devices_Sensor_NoMotionSensed', 'Devices_Sensor_MotionWasSensed',
  'Devices_LookingForDevices', 'Devices_Remote_NotDetected', 'Devices_Remote_MotionSensedYesterday',
  'Devices_Orlant_Label_Time_For_On', 'Devices_Orlant_Label_Time_For_OffStandby',
  'Devices_Orlant_Label_Since_For_On', 'Devices_Orlant_Label_Since_For_Off',
  'Devices_Orlant_Label_Since_For_Standby', 'Devices_Orlant_Label_Total_Today_For_On',
  'Devices_Orlant_Label_Total_Today_For_OffStandby', 'Devices_Orlant_Label_Avg_Today_For_On',
  'Devices_Orlant_Label_Avg_Today_For_OffStandby', 'Devices_Orlant_Label_Estimated_Monthly',
  'Devices_Orlant_Label_Today', 'Devices_Orlant_Label_Avg', 'Devices_Orlant_Label_Now', 'EditDevice_Title',
  'EditDevice_DeviceID', 'RuleCannotSave_Title', 'RuleCannotSave_Content', 'ResetDevice_ClearUsageBtn',
  'ResetDevice_ClearBtn', 'ResetDevice_ClearWifiBtn', 'ResetDevice_ConfirmReset_AlertMessage',
  'ResetDevice_ConfirmClear_AlertMessage', 'ResetDevice_NameIconRules_AlertMessage',
  'ResetDevice_Wi_Fi_AlertMessage', 'ResetDevice_Clear_DeletesInfo', 'ResetDevice_Clear_StaysOnNetwork',
  'ResetDevice_Reset_FactoryDefault',
]);

export const deviceList = {
  ...sameInEnglish,

  Devices_Remote_MotionSensed: earlier.Devices_Remote_MotionSensed,
  ResetDevice_Title: earlier.ResetDevice_Title,
  ResetDevice_ResetBtn: earlier.ResetDevice_ResetBtn,
};
