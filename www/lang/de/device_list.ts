import { deviceList as english } from '../en/device_list.ts';

export const deviceList = {
  Devices_Sensor_MotionSensed: 'Bewegung erkannt',
  Devices_Sensor_NoMotionSensed: 'Keine Bewegung erkannt',
  Devices_Sensor_MotionWasSensed: 'Bewegung wurde erkannt',
  Devices_LookingForDevices: 'Suche nach Ger&auml;ten...',
  Devices_Remote_NotDetected: 'Nicht gefunden',
  Devices_Remote_MotionSensed: 'Bewegung erkannt:',
  Devices_Remote_MotionSensedYesterday: 'Bewegung erkannt: %@ gestern',

  Devices_Orlant_Label_Time_For_On: 'An seit:',
  Devices_Orlant_Label_Time_For_OffStandby: 'Letzte Laufzeit:',
  Devices_Orlant_Label_Since_For_On: 'Seit:',
  Devices_Orlant_Label_Since_For_Off: 'Aus seit:',
  Devices_Orlant_Label_Since_For_Standby: 'Standby seit:',
  Devices_Orlant_Label_Total_Today_For_On: 'Heute:',
  Devices_Orlant_Label_Total_Today_For_OffStandby: 'Heute an:',
  Devices_Orlant_Label_Avg_Today_For_On: 'Ø pro Tag:',
  Devices_Orlant_Label_Avg_Today_For_OffStandby: 'Im Schnitt pro Tag an:',
  Devices_Orlant_Label_Estimated_Monthly: 'Geschätzt pro Monat:',
  Devices_Orlant_Label_Today: 'Heute:',
  Devices_Orlant_Label_Avg: 'Im Schnitt:',
  Devices_Orlant_Label_Now: 'Jetzt:',

  EditDevice_Title: ' Gerät bearbeiten',
  EditDevice_DeviceID: 'Dalu-ID:',
  RuleCannotSave_Title: 'Regel kann nicht gespeichert werden.',
  RuleCannotSave_Content:
    'Diese Regel passt nicht zu den Sensoreinstellungen Ihres Vantor. Prüfen Sie diese unter „Gerät bearbeiten“ und versuchen Sie es erneut.',

  ResetDevice_Title: ' Optionen zum Zurücksetzen',
  ResetDevice_ClearUsageBtn: english.ResetDevice_ClearUsageBtn,
  ResetDevice_ClearBtn: 'Name, Icon und Regeln zurücksetzen',
  ResetDevice_ClearWifiBtn: 'WLAN-Einstellungen zurücksetzen',
  ResetDevice_ResetBtn: 'Alle Inhalte und Einstellungen löschen',
  ResetDevice_ConfirmReset_AlertMessage:
    'Sind Sie sicher?<br>Diese Aktion kann nicht rückgängig gemacht werden.<br>Sie müssen dieses Gerät danach neu einrichten.',
  ResetDevice_ConfirmClear_AlertMessage:
    'Sind Sie sicher?<br>Diese Aktion kann nicht r&uuml;ckg&auml;ngig gemacht werden.',
  ResetDevice_NameIconRules_AlertMessage: english.ResetDevice_NameIconRules_AlertMessage,
  ResetDevice_Wi_Fi_AlertMessage: english.ResetDevice_Wi_Fi_AlertMessage,
  ResetDevice_Clear_DeletesInfo: 'Löscht Name, Icon und Regeln des Geräts.',
  ResetDevice_Clear_StaysOnNetwork: 'Das Gerät bleibt in Ihrem Netzwerk.',
  ResetDevice_Reset_FactoryDefault: 'Setzt das Gerät auf die Werkseinstellungen zurück.',
};
