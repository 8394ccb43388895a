import { texts as english } from '../en.ts';

export const more = {
  NoSwitchesAndSensors_string: 'Nessun interruttore o sensore trovato',
  VantorNotFound: 'Vantor non trovato',
  TavrelNotPresent: 'Tavrel non trovata',
  EditableNotSupportingForOldFirmware:
    "Per modificare questo dispositivo quando non sei a casa, aggiornane prima il firmware. Trovi l'aggiornamento in Altro.",
  OK: 'OK',

  // Menu
  NewFirmwareAvailable: 'Nuovo firmware disponibile',
  FirmwareUpdating: 'Aggiornamento del firmware...',
  RemoteAccess: 'Accesso remoto',
  Enabled: 'Abilitato',
  NotEnabled: 'Non abilitato',
  SettingsAndAbout: 'Impostazioni e informazioni',
  HelpCenter: 'Centro assistenza',
  ConnectToIFTTT: 'Connetti a IFTTT',
  GenerateIFTTTPIN: 'Genera un PIN IFTTT',
  SetUpAnotherDevice: 'Configura un altro dispositivo',
  TellUsWhatYouThink: 'Dicci cosa ne pensi',
  Unable_To_Generate_Pin: 'Impossibile generare un PIN. Riprova più tardi.',
  Users: 'Utenti',
  DaluHelp: 'Guida di Dalu',
  DaluCommunity: 'Community Dalu',
  SupportArticles: 'Articoli di assistenza',
  CategorySettings: 'Impostazioni',
  CategoryAddDaluDevice: 'Aggiungi un dispositivo Dalu',
  CategorySupportFeedback: 'Assistenza e commenti',

  // Feedback
  RateDaluontheAppStore: 'Valuta Dalu',
  ReportaProblem: 'Segnala un problema',
  NotRateNow: 'Non ora',
  Feedback: 'Commenti',
  ReportaProblem_Thankyou_Heading: 'Grazie!',
  ReportaProblem_Thankyou_Acknowledgement: 'Il nostro servizio clienti ti contatterà entro 24 ore.',
  ReportaProblem_Thankyou_Suggession:
    'Molte persone hanno risolto problemi di [0] con [1] nella nostra sezione di assistenza.',
  ReportaProblem_Thankyou_ExternalLink: 'Visita il nostro centro assistenza',
  ReportaProblemEmailTemplate: `
Dati dell'utente

 - Il tuo nome: [0]
 - E-mail: [1]
 - Prodotto: [2]
 - Problema: [3]
 - Descrivi il problema: [4]
 - Telefono: [5]
`,

  // What the feedback form finds wrong
  FormFieldRequired: 'Obbligatorio.',
  FormFieldSelectRequired: 'Obbligatorio.',
  FormFieldInvalidFullName: 'Inserisci un nome senza caratteri speciali.',
  FormFieldInvalidEmail: 'Inserisci un indirizzo e-mail nel formato nome@example.com.',
  FormFieldInvalidPhone: 'Inserisci un numero di telefono valido.',
  FormFieldMin7DigitReq: 'Il numero di telefono deve avere almeno 7 cifre.',

  // What the feedback form asks
  ReportaProblem_Product: 'Prodotto',
  ReportaProblem_Product_Switch: 'Interruttore',
  ReportaProblem_Product_Motion: 'Sensore di movimento',
  ReportaProblem_Product_Orlant: english.ReportaProblem_Product_Orlant,
  ReportaProblem_Product_LightSwitch: 'Interruttore di luce',
  ReportaProblem_Product_LEDBulb: 'Lampadina LED',
  ReportaProblem_Product_Vantor: english.ReportaProblem_Product_Vantor,
  ReportaProblem_Product_CoffeeMaker: 'Caffettiera',
  ReportaProblem_Product_Humidifier: 'Umidificatore',
  ReportaProblem_Product_Heater: 'Stufa',
  ReportaProblem_Product_Purifier: "Purificatore d'aria",
  ReportaProblem_Product_Cooker: 'Pentola elettrica',
  ReportaProblem_Product_App: 'App Dalu',
  ReportaProblem_Product_Link: english.ReportaProblem_Product_Link,
  ReportaProblem_Product_MultipleProducts: 'Più prodotti',
  ReportaProblem_Problem: 'Problema',
  ReportaProblem_Problem_RemoteAccess: 'Accesso remoto',
  ReportaProblem_Problem_LocalAccess: 'Accesso locale',
  ReportaProblem_Problem_RulesNotWorking: 'Regole non funzionanti',
  ReportaProblem_Problem_IFTTT: english.ReportaProblem_Problem_IFTTT,
  ReportaProblem_Problem_Setup: 'Configurazione',
  ReportaProblem_Problem_ProductQuestion: 'Domanda su un prodotto',
  ReportaProblem_YourName: 'Il tuo nome',
  ReportaProblem_Email: 'E-mail',
  ReportaProblem_Comment: 'Descrivi il problema (facoltativo)',
  ReportaProblem_Phone: 'Telefono (per una risposta più rapida)',

  // IFTTT
  IFTTT: english.IFTTT,
  ManagemMyDaluChannels: 'Gestisci i miei canali Dalu',
  ActivateOnIFTTT: 'Attiva su IFTTT',
  ThisPINIsValidFor30MinutesBeginning: 'Questo PIN è valido per 30 minuti a partire dalle ',
  Error: 'Errore',
  GENERATENEWPIN: 'GENERA UN NUOVO PIN',
  MoreInformationOnIFTTT: 'Ulteriori informazioni su IFTTT',
  YourTemporaryDaluActivationPIN: 'Il tuo PIN temporaneo di attivazione Dalu',
  IFTTTDescription: 'IFTTT collega i tuoi dispositivi Dalu ad altre app e altri servizi.',
  stayTuned: 'Novità in arrivo!',
  stayTunedLedText: 'IFTTT non funziona ancora con le lampadine LED Dalu.',

  // Email
  Optional: 'Facoltativo',
  InvalidEmailAlert: 'E-mail non valida',
  InvalidEmailMessage: "%@ non sembra essere un indirizzo e-mail valido. Verifica l'indirizzo e riprova.",
  TheDeviceCannotSendEMail: 'Questo telefono non può inviare e-mail.',

  // Firmware
  Firmware: 'Firmware',
  AcceptAndUpgrade: 'Accetta e aggiorna',
  FirmwareUpgrade_string: 'Aggiornamento del firmware',
  UpgradeForAllSwitches_string:
    'Questo aggiornamento riguarda tutti i tuoi interruttori, sensori e dispositivi smart.',
  UpdateNow: 'Aggiorna ora',
  NotNow: 'Non ora',
  ReleaseNotes: 'Note di rilascio',
  UpdateCompleteTitle: 'Aggiornamento completato',
  UpdateCompleteData: 'Tutti i tuoi dispositivi Dalu sono in piena forma e usano il firmware più recente.',
  Hooray: 'Evviva!',
  UpdateFailedTitle: 'Aggiornamento non riuscito',
  UpdateFailedData: 'Non è stato possibile aggiornare alcuni dispositivi Dalu. Riprova.',
};
