/*
 * Supplies the Italian wording for sensors, partner bulbs, color controls, emergency contacts and
 * the phone settings that get in the way of setup. Most entries are fixed strings, but the product
 * news line takes the company name from the settings and the ignore label comes from the English
 * table. Both are read once at load, so a later change to either source does not reach these
 * texts. Some keys are model codes rather than descriptions, which lets a caller go straight from
 * a reported code to a display name, provided that spelling and case match exactly.
 */
import { texts as english } from '../en.ts';
import { company } from '../settings.ts';

/**
 * Some values are the beginning of a sentence and keep a trailing space for what follows:
 * FobDeviceActiveStatus with 18:30 gives "A casa dalle 18:30", while a trimmed value would give "A
 * casa dalle18:30". FobSensorArrives, DoorWindowOpens and their neighbors start in lower case
 * because they read as the verb after a subject. Display names are not unique: OSRAMSYLVANIA and
 * IQBR30 share one, as do MRVL and MZ100, so a name can't be turned back into its code.
 * autoswitch_both_body merges the advice of the two texts before it, so a change to either usually
 * belongs there as well. FirmwareMsgInstalling has the same words as Devices_UpgradingFirmware in
 * status.ts.
 */
export const sensors = {
  newCreateRuleTitle: 'Voglio',
  ControlADevice: 'Controllare un dispositivo',
  OnOffRuleNo: 'Regola Acceso/Spento n. 1',
  untilOption: 'fino a',
  SaveConflictRuleDisabled: 'Le regole esistenti con timer di spegnimento saranno sospese e disabilitate.',

  // Sunrise and sunset in a conflict message
  SR: 'ALBA',
  SS: 'TRAMONTO',

  // Partner bulbs, by their model code
  OSRAMSYLVANIA: 'OSRAM Lightify BR30',
  MRVL: 'Lampadina',
  OSRAM: 'Colore luce',
  IQBR30: 'OSRAM Lightify BR30',
  MZ100: 'Lampadina',
  LIGHTIFYA19TUNABLEWHITE: 'OSRAM Lightify A19 Tunable White',
  LIGHTIFYFLEXRGBW: 'OSRAM Lightify Flex RGBW',
  LIGHTIFYGARDENSPOTRGB: 'OSRAM Lightify Garden RGB',

  // Firmware
  UpdatePartiallyCompleteTitle: 'Aggiornamento completato in parte',
  UpdatePartiallyCompleteData: 'Non è stato possibile aggiornare alcuni dispositivi Dalu. Riprova.',
  updatingDaluLinkTitle: 'Aggiornamento di Dalu Link',
  updatingDaluLinkDesc: "Non scollegare Dalu Link finché l'aggiornamento non è terminato.",
  FirmwareMsgDownload: 'Download in corso...',
  FirmwareMsgDownloadSuccess: 'Download completato',
  FirmwareMsgDownloadFailed: 'Download non riuscito',
  FirmwareMsgUpgrading: 'Aggiornamento...',
  FirmwareMsgUpgraded: 'Aggiornato',
  FirmwareMsgUpgradeFail: 'Aggiornamento non riuscito',
  FirmwareMsgInstalling: 'installazione del nuovo firmware...',

  // What the Dalu Link refused
  LEDGrpcreationFails: 'Creazione del gruppo non riuscita!',
  LEDGrpdeletionFails: 'Eliminazione del gruppo non riuscita!',
  LEDGrpOperationFail: 'Impossibile modificare il gruppo. Riprova.',
  deletionFalied: 'Impossibile eliminare il dispositivo. Riprova.',
  deviceNotRemoved: 'Impossibile rimuovere il dispositivo. Riprova.',
  findBulbFail: 'Impossibile trovare la lampadina. Riprova.',
  settingFriendlynameFailed: 'Impossibile cambiare il nome. Riprova.',
  imageUploadFail: "Impossibile cambiare l'immagine. Riprova.",
  OpenNetworkFail: 'Dalu Link non è riuscito a cercare nuovi dispositivi. Riprova.',
  LEDBulb_Unavailable_Messgage: 'Non disponibile',
  SettingsNotSavedOnCloud: 'Alcune impostazioni non sono state salvate. Riprova.',

  // Setup of the sensors
  tamaru_Success_Title: 'Configurazione riuscita',
  tamaru_Success_Device_Title: 'Sensori',
  tamaru_Success_Setting: 'Impostazioni',
  product_related_info: `Per informazioni sui prodotti e novità da ${company.name}`,
  TamaruOnAccessibilityLabel: 'ACCESO',
  TamaruOffAccessibilityLabel: 'SPENTO',
  TamaruGrpTitle: 'Porte e finestre',
  Tamaru_Door_Untried: 'Apri o chiudi per provare il sensore.',
  Tamaru_Door_Open: 'Aperta',
  Tamaru_Door_Closed: 'Chiusa',
  Tamaru_Test_Mode_Title: 'Avvia la modalità di prova',
  Tamaru_Test_Mode_Active_Title: 'Modalità di prova attiva',
  Tamaru_Test_Mode_Desc:
    'Per aiutarti a trovare il punto migliore, una spia sul sensore si accende quando rileva una porta o una finestra aperta.',
  Tamaru_Test_Mode_Desc_PIR:
    'Per aiutarti a trovare il punto migliore, una spia sul sensore si accende quando rileva un movimento.',
  Tamaru_Fobs_Title: 'Sensori portachiavi',
  Tamaru_Fobs_Desc: 'I sensori portachiavi ti dicono chi è a casa.',
  TamaruPirNotification: 'Notifiche di movimento',
  TamaruPirNotification_everymin: 'Avvisami al massimo<br/> una volta ogni',
  TamaruPirNotification_everymin_desc: 'Ricevi una notifica quando questo sensore rileva un movimento.',

  // Emergency contacts
  TamaruEmergencyContacts: 'CONTATTI DI EMERGENZA',
  TamaruContact1: 'Contatto 1',
  TamaruContact2: 'Contatto 2',
  TamaruContact3: 'Contatto 3',
  TamaruContactsTitle: 'Contatti',
  TamaruContactsDesc: 'Dalu vorrebbe <br/> accedere ai tuoi contatti',
  TamaruContactAlert: 'Questo contatto non ha un numero di telefono. Selezionane un altro.',
  TamaruAlarmEmergencyContactTitle: 'Seleziona un contatto',
  EmergencyContactsLoading: 'Caricamento dei contatti...',

  // The phone leaves the device's network by itself
  autoswitch_header: 'La configurazione richiede il tuo aiuto',
  autoswitch_body:
    'Il telefono cambia rete automaticamente. Disattiva questa funzione, poi riconnettiti alla rete del dispositivo Dalu.',
  autoswitch_scanningavailable_body:
    'Il telefono cerca di continuo le reti Wi-Fi. Disattiva "Ricerca sempre disponibile", poi riconnettiti alla rete del dispositivo Dalu.',
  autoswitch_both_body:
    'Il telefono cambia rete automaticamente e cerca di continuo le reti Wi-Fi. Disattiva il cambio automatico di rete e "Ricerca sempre disponibile", poi riconnettiti alla rete del dispositivo Dalu.',
  autoswitch_help: 'Ecco come fare',
  autoswitch_cancel: 'Non ora',

  // Colors
  ColorTemperatureTitle: 'Colore/Temperatura',
  Color: 'COLORE',
  Temperature: 'TEMPERATURA',
  TTBTemperatureTitle: 'Temperatura del colore',
  TempDrawerLabel: 'Temperatura',
  ColorTitle: 'Colore',
  ColorPicker: 'Selettore del colore',
  ColorTemperature: 'Temperatura del colore',

  // What a sensor can report
  FobSensorArrivesorLeaves: 'arriva o esce',
  FobSensorArrives: 'arriva',
  FobSensorLeaves: 'esce',
  DoorWindowOpensorCloses: 'si apre o si chiude',
  DoorWindowOpens: 'si apre',
  DoorWindowCloses: 'si chiude',
  AlarmDeviceActiveStatus: 'Allarme rilevato',
  AlarmDeviceInActiveStatus: 'Tutto tranquillo',
  FobDeviceActiveStatus: 'A casa dalle ',
  FobDeviceInActiveStatus: 'Assente dalle ',
  PirMotionSensed: 'Ultimo movimento ',

  // Rules with sensors
  KeyChainPresenceRule: 'Regola Casa/Assente',
  FobPresenceNotificationRule: 'Regola notifica Casa/Assente',
  RuleDetailTitle: 'Dettagli della regola',
  EditKeyChainPresenceRule: 'Modifica regola Casa/Assente',
  KeychainButtonRuleTitle: 'Con il pulsante del sensore Casa/Assente',
  KeychainButtonRule: 'Regola pulsante Casa/Assente',
  EditKeychainButtonRule: 'Modifica regola pulsante Casa/Assente',
  KeychainButtonSelected: 'Il pulsante viene premuto',
  SwitchToggleSelected: 'Si accende o si spegne',
  FobButtonRuleDisclaimer:
    'Questa regola funziona solo quando il sensore portachiavi è in casa e connesso a Dalu Link.',
  DoorWindowsMsg: 'Seleziona le porte e le finestre per questa regola.',
  DoorWindowNotifyRuleTitle: 'Quando una porta/finestra si apre o si chiude',
  DoorWindowNotificationRule: 'Regola Notifica Porta/Finestra',

  // The sensors, by their model number
  KX2413: 'Sensore Allarme Dalu',
  KX2412: 'Sensore Portachiavi Dalu',
  KX2414: 'Sensore di movimento in stanza Dalu',
  KX2411: 'Sensore Porta e Finestra Dalu',

  salesForceError: 'La tua segnalazione non ci è arrivata. Riprova.',

  // The phone's location service
  location_service_disabled: 'Location Service Disabilitato',
  location_service_description:
    'Attiva i servizi di localizzazione nelle impostazioni per consentire a Dalu di trovare la tua posizione.',
  ignore: english.ignore,
  settings: 'Impostazioni',
};
