/**
 * Supplies the Italian wording for what the app is doing or why it can't go on: screen reader
 * labels, start page progress, rule saving, firmware progress and connection trouble. Since the
 * status line is cut at its first comma, a comma inside a progress text would lose the words after
 * it; AppStatusWaitingDot starts in lower case to continue such a line. Markers are filled by the
 * caller, so FWUPGRADE_IN_QUE with 5 reads "inizia download in 5 minuti". RULES_RETURNED ends in a
 * colon because the names of the rules are meant to follow. Progress steps may share a text, as
 * RULE_STATUS_SENDING_DB and RULE_STATUS_UPDATING_SCHED_DICTIONARY do, so a text doesn't identify
 * its step.
 */
export const status = {
  AppUpdateTuneup: "L'app Dalu ha ricevuto una messa a punto!",
  AppUpdateDescription:
    "Le regole attuali continuano a funzionare, ma per vederle o modificarle devi aggiornare l'app Dalu.",

  // For screen readers
  RefreshButtonAccessibilityLabel: 'Aggiorna',
  EditButtonAccessibilityLabel: 'Modifica',
  LookinfForDeviceAccessibilityLabel: 'Ricerca dei dispositivi',
  DeviceIDAccessibilityLabel: 'ID Dalu',
  DeviceNameAccessibilityLabel: 'Nome del dispositivo',
  SwitchOnAccessibilityLabel: 'acceso',
  SwitchOffAccessibilityLabel: 'spento',
  MyStuffAccessibilityLabel: 'Le mie regole',
  SaveRuleAccessibilityLabel: 'Salva regola',
  AddRuleAccessibilityLabel: 'Aggiungi regola',
  AfterMotionStopsAccessibilityLabel: "Quando non c'è movimento",
  SelectedAccessibilityLabel: 'Selezionato',
  LookinfForRulesAccessibilityLabel: 'Ricerca delle regole',
  DisableAccessibilityLabel: 'Disabilitato',
  CheckAccessibilityLabel: 'Spuntato',
  UncheckAccessibilityLabel: 'Non spuntato',
  Instruction1AccessibilityLabel: 'Passaggio 1 di 5, collega il dispositivo alla presa',
  Instruction2AccessibilityLabel: 'Passaggio 2 di 5, apri le impostazioni del telefono',
  Instruction3AccessibilityLabel: 'Passaggio 3 di 5, seleziona le impostazioni Wi-Fi',
  Instruction4AccessibilityLabel: 'Passaggio 4 di 5, seleziona la rete Dalu',
  Instruction5AccessibilityLabel: "Passaggio 5 di 5, apri l'app Dalu",
  NextPageAccessibilityLabel: 'Pagina successiva',
  PreviousPageAccessibilityLabel: 'Pagina precedente',
  DemoButtonAccessibilityLabel: 'Dimostrazione',
  ExitButtonAccessibilityLabel: 'Esci',
  LightSwitchDemoButtonAccessibilityLabel: "Dimostrazione dell'interruttore di luce",

  // Groups of the rule chooser
  TurnOnOffSubTitle: 'ACCENDI/SPEGNI',
  NotifyMeOfSubTitle: 'RICEVI NOTIFICHE',
  Automate: 'Automatizza',

  WeakSignalAlertTitle: 'Segnale debole',
  WeakSignalAlertMessage:
    '%@ riceve un segnale Wi-Fi debole. Funzionerà meglio più vicino al router, o con meno ostacoli in mezzo.',

  // The start page's status line. It is cut at its first comma, where the words of waiting are joined.
  AppStatusDiscoveringNetworks: 'Ricerca delle reti vicine...',
  AppStatusConnectingHomeNetwork: 'Tentativo di connessione',
  AppStatusEnablingRemoteAccees: "Configurazione dell'accesso remoto",
  AppStatusWaiting: 'Ti preghiamo di attendere',
  AppStatusWaitingDot: 'ti preghiamo di attendere...',
  AppStatusWorking: 'Tentativo ancora in corso',

  PullDown_Refresh: 'Trascina in basso per aggiornare',
  Release_Refresh: 'Rilascia per aggiornare',

  // Rules on their way to the devices
  RULE_STATUS_CHECKING_CONFLICTS: 'Ricerca di conflitti...',
  RULE_STATUS_CHECKING_DUPLICATES: 'Ricerca di duplicati...',
  RULE_STATUS_REFRESHING_DB: 'Aggiornamento delle regole...',
  RULE_STATUS_LOOKING_FOR_RULES: 'Ricerca delle regole...',
  RULE_STATUS_SENDING_DB: 'Salvataggio delle regole...',
  RULE_STATUS_UPDATING_SCHED_DICTIONARY: 'Salvataggio delle regole...',
  RULE_STATUS_CHECKING_DEVICE_STATUS: 'Verifica dei dispositivi...',
  RULE_STATUS_AUTO_ENABLING_RULES: 'Abilitazione delle regole...',
  RULE_STATUS_AUTO_DISABLING_RULES: 'Disabilitazione della regola...',
  RULE_STATUS_DELETING_RULE: 'Eliminazione della regola...',
  RULE_SAVE_FAIL: 'Regole non salvate. Assicurati che il dispositivo Dalu sia connesso.',

  // Firmware on its way to the devices
  Devices_UpgradingFirmware: 'installazione del nuovo firmware...',
  FWUPGRADE_IN_QUE: 'inizia download in %@ minuti',
  FWUPGRADE_FAIL: 'aggiornamento non riuscito',
  FWUPGRADE_SUCCESS: 'aggiornamento completato',
  FWUPGRADE_Downloading: 'installazione del nuovo firmware...',

  // Why the devices can't be reached
  isAirplaneMode: 'Disattiva la modalità aereo per usare Dalu.',
  noRemoteAccessMode:
    "Attiva l'accesso remoto per usare Dalu quando non sei a casa. Puoi attivarlo solo dalla tua rete domestica.",
  networkOffMode:
    'Connettiti al Wi-Fi oppure vai nelle Impostazioni e consenti a Dalu di usare la rete dati.',
  radiosOffMode: 'Connettiti al Wi-Fi o alla rete dati del telefono per usare Dalu.',
  wonkyConnectionMode: 'Il tuo dispositivo non ha una buona connessione a Internet.',
  noGatewayMode:
    'Controlla la connessione a Internet del tuo dispositivo mobile. Forse sei troppo lontano dalla tua rete Wi-Fi.',
  RULES_NO_ROOM: 'Regole non salvate. Su questo telefono non c’è più spazio per l’app.',
  RULE_DELETED_ELSEWHERE: 'Questa regola è stata modificata o eliminata su un altro telefono.',
  RULES_RETURNED:
    'Queste regole potrebbero essere state modificate o eliminate anche su un altro telefono. Sono nell’elenco, disabilitate:',
  RULE_NOT_DELIVERED:
    'Le regole di questo telefono non hanno raggiunto tutti i dispositivi. Saranno inviate di nuovo alla prossima apertura delle regole.',
};
