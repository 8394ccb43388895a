export const deviceList = {
  Devices_Sensor_MotionSensed: 'Movimento rilevato',
  Devices_Sensor_NoMotionSensed: 'Nessun movimento rilevato',
  Devices_Sensor_MotionWasSensed: 'È stato rilevato un movimento',
  Devices_LookingForDevices: 'Ricerca dei dispositivi in corso...',
  Devices_Remote_NotDetected: 'Non rilevato',
  Devices_Remote_MotionSensed: 'Movimento rilevato:',
  Devices_Remote_MotionSensedYesterday: 'Movimento rilevato: alle %@ di ieri',

  // Energy
  Devices_Orlant_Label_Time_For_On: 'Acceso da:',
  Devices_Orlant_Label_Time_For_OffStandby: 'Durata ultimo utilizzo:',
  Devices_Orlant_Label_Since_For_On: 'Dalle:',
  Devices_Orlant_Label_Since_For_Off: 'Spento dalle:',
  Devices_Orlant_Label_Since_For_Standby: 'In standby dalle:',
  Devices_Orlant_Label_Total_Today_For_On: 'Oggi:',
  Devices_Orlant_Label_Total_Today_For_OffStandby: 'Acceso oggi:',
  Devices_Orlant_Label_Avg_Today_For_On: 'Media al giorno:',
  Devices_Orlant_Label_Avg_Today_For_OffStandby: 'Acceso in media al giorno:',
  Devices_Orlant_Label_Estimated_Monthly: 'Stima mensile:',
  Devices_Orlant_Label_Today: 'Oggi:',
  Devices_Orlant_Label_Avg: 'Media:',
  Devices_Orlant_Label_Now: 'Adesso:',

  // Editing
  EditDevice_Title: 'Modifica dispositivo',
  EditDevice_DeviceID: 'ID Dalu:',
  RulesDiable_Title: 'Disabilitare le regole?',
  RulesDiable_SwitchContent:
    "Se cambi il tipo di interruttore, tutte le regole che usano l'interruttore di questo Vantor saranno disabilitate.\n Vuoi cambiarlo? ",
  RulesDiable_SensorContent:
    "Se scegli di non usare il sensore, tutte le regole che usano il sensore di questo Vantor saranno disabilitate. Vuoi cambiare l'impostazione?",
  RuleCannotSave_Title: 'Impossibile salvare la regola.',
  RuleCannotSave_Content:
    'Questa regola non corrisponde alle impostazioni del sensore del tuo Vantor. Controllale in Modifica dispositivo e riprova.',
  Change: 'Cambia',

  // Resetting
  ResetDevice_Title: 'Opzioni di ripristino',
  ResetDevice_Label: 'Che cosa vuoi reimpostare?',
  ResetDevice_ClearUsageBtn: 'Cancella i dati di utilizzo',
  ResetDevice_ClearBtn: 'Reimposta nome, icona e regole',
  ResetDevice_ClearWifiBtn: 'Reimposta il Wi-Fi',
  ResetDevice_ResetBtn: 'Cancella contenuti e impostazioni',
  ResetDevice_ConfirmReset_AlertMessage:
    'Cancellare tutte le impostazioni e riportare il dispositivo ai valori di fabbrica?',
  ResetDevice_ConfirmClear_AlertMessage:
    'Cancellare tutti i dati su energia e tempi di utilizzo di questo dispositivo?',
  ResetDevice_NameIconRules_AlertMessage: "Cancellare il nome, l'icona e le regole del dispositivo?",
  ResetDevice_Wi_Fi_AlertMessage:
    'Cancellare le impostazioni Wi-Fi del dispositivo? (Dovrai configurarlo di nuovo)',
  ResetDevice_Clear_DeletesInfo: "Cancella il nome, l'icona e le regole del dispositivo.",
  ResetDevice_Clear_StaysOnNetwork: 'Il dispositivo resta nella tua rete.',
  ResetDevice_Reset_FactoryDefault: 'Riporta tutte le impostazioni ai valori di fabbrica.',
};
