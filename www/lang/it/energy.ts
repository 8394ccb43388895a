export const energy = {
  PowerThresholdSettings_Title: 'Soglia acceso/standby',
  ThresholdWatts: 'Soglia (watt)',
  ThresholdInWatts: 'Soglia in watt',
  ThresholdTip:
    'Sopra il valore di "Soglia" il dispositivo è considerato acceso. Al di sotto è considerato in standby.',
  PowerNow: 'Potenza attuale',
  PowerStatus: 'Stato',
  AutoSet: 'Imposta automaticamente',
  ResetToDefault: 'Ripristina il valore predefinito',
  ResetToFactoryDefaults: 'Ripristina i valori di fabbrica',
  PowerThresholdAutoSet_AlertMessage:
    'Spegni il dispositivo lasciando acceso l\'Interruttore Dalu, poi tocca "Rileva potenza e imposta"',
  DetectPowerAndSet: 'Rileva potenza e imposta',
  PowerThresholdResetToDefault_AlertMessage: 'Vuoi continuare? Verrà ripristinata la soglia predefinita.',
  Watts: 'Watt',
  Confirm: 'Conferma',

  // Cost
  EditCostPer_Title: 'Costo per kWh',
  CostPerKWH: 'Costo per kWh',
  CostPerTip:
    "Questo valore ci permette di stimare i costi dei tuoi dispositivi. Puoi ricavare il costo medio per kWh dalla bolletta dell'elettricità.</br></br>Le modifiche valgono per tutti i dispositivi.",
  CostPerResetToDefault_AlertMessage: 'Vuoi continuare? Verrà ripristinato il costo per kWh predefinito.',

  // Data export
  DataExport_Title: 'Esportazione dati',
  ExportInfo:
    "Possiamo inviarti tutti i dati di utilizzo e di consumo dell'interruttore, fino agli ultimi 30 giorni.",
  ScheduledExportLabel: 'Esportazione programmata',
  ScheduledExportInterval: "Intervallo dell'esportazione programmata",
  ExportIntervalLabel: 'Intervallo',
  ExportIntervalDaily: 'Quotidiano',
  ExportIntervalWeekly: 'Settimanale',
  ExportIntervalMonthly: 'Mensile',
  ExportNow: 'Esporta ora',
  ExportEmail_Title: "E-mail per l'esportazione",
  ExportConfirmation: 'Invia ora i dati a %@?',
  ExportInterval_Title: "Frequenza dell'esportazione",
  ExportSentLabel: 'Esportazione inviata.',
  ExportFailedLabel: 'Esportazione non riuscita.',

  // The number of days follows directly.
  ExportNextEmail: "La tua prossima e-mail dell'esportazione arriverà in ",
  ExportNextEmailDay: '%@ giorno',
  ExportNextEmailDays: '%@ giorni',
  ExportNextEmailWillArrive: "La tua prossima e-mail dell'esportazione arriverà in ",
  PowerStandby: 'Standby',
};
