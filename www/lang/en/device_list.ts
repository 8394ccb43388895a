/** What the device list says of its devices, and how one is edited and reset. */
export const deviceList = {
  Devices_Sensor_MotionSensed: 'Motion sensed',
  Devices_Sensor_NoMotionSensed: 'No motion sensed',
  Devices_Sensor_MotionWasSensed: 'Motion was sensed',
  Devices_LookingForDevices: 'Looking for devices...',
  Devices_Remote_NotDetected: 'Not Detected',
  Devices_Remote_MotionSensed: 'Motion sensed:',
  Devices_Remote_MotionSensedYesterday: 'Motion sensed: %@ yesterday',

  // Energy
  Devices_Orlant_Label_Time_For_On: 'On now for:',
  Devices_Orlant_Label_Time_For_OffStandby: 'Last on for:',
  Devices_Orlant_Label_Since_For_On: 'Since:',
  Devices_Orlant_Label_Since_For_Off: 'Off since:',
  Devices_Orlant_Label_Since_For_Standby: 'Standby since:',
  Devices_Orlant_Label_Total_Today_For_On: 'Today:',
  Devices_Orlant_Label_Total_Today_For_OffStandby: 'On today:',
  Devices_Orlant_Label_Avg_Today_For_On: 'Avg day:',
  Devices_Orlant_Label_Avg_Today_For_OffStandby: 'On avg day:',
  Devices_Orlant_Label_Estimated_Monthly: 'Estimated monthly:',
  Devices_Orlant_Label_Today: 'Today:',
  Devices_Orlant_Label_Avg: 'Avg:',
  Devices_Orlant_Label_Now: 'Now:',

  // Editing
  EditDevice_Title: 'Edit Device',
  EditDevice_DeviceID: 'Dalu ID:',
  RulesDiable_Title: 'Disable Rules?',
  RulesDiable_SwitchContent:
    'Changing the switch type will disable all rules that use the switch of this Vantor. Would you like to change it?',
  RulesDiable_SensorContent:
    'Choosing no sensor will disable all rules that use the sensor of this Vantor. Would you like to change it?',
  RuleCannotSave_Title: 'Rule can not be saved.',
  RuleCannotSave_Content:
    "This rule doesn't match the sensor settings of your Vantor. Check them in Edit Device and try again.",
  Change: 'Change',

  // Resetting
  ResetDevice_Title: 'Reset Options',
  ResetDevice_Label: 'What would you like to reset?',
  ResetDevice_ClearUsageBtn: 'Clear Usage Data',
  ResetDevice_ClearBtn: 'Reset Name, Icon & Rules',
  ResetDevice_ClearWifiBtn: 'Reset Wi-Fi Settings',
  ResetDevice_ResetBtn: 'Erase All Content & Settings',
  ResetDevice_ConfirmReset_AlertMessage: 'Clear all settings and restore your device to factory defaults?',
  ResetDevice_ConfirmClear_AlertMessage: 'Clear all energy and time data for this device?',
  ResetDevice_NameIconRules_AlertMessage: "Clear the device's name, icon and rules?",
  ResetDevice_Wi_Fi_AlertMessage: "Clear the device's Wi-Fi settings? (You will need to set it up again)",
  ResetDevice_Clear_DeletesInfo: "Clears the device's name, icon and rules.",
  ResetDevice_Clear_StaysOnNetwork: 'The device stays on your network.',
  ResetDevice_Reset_FactoryDefault: 'Restores all settings to factory defaults.',
};
