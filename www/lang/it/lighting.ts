import { texts as english } from '../en.ts';
import { brands } from './brands.ts';

const oneLinkIsEnough =
  'Puoi connettere i nuovi dispositivi al Dalu Link che hai già, oppure connettere tutti i dispositivi al nuovo Dalu Link.';

export const lighting = {
  Add: 'Aggiungi',
  Scan: 'Cerca di nuovo',
  DefaultName_daluLed: english.DefaultName_daluLed,
  findandpairNewdevice: 'Aggiungi dispositivi Dalu Link',
  gradientValue: 'Valore del gradiente',
  findBulb: 'Trova lampadina',
  EditGroup_Title: 'Gruppo di luci',
  LedSetup_Title: 'Il tuo Dalu Link è configurato.',
  DaluBridgeSetup: 'Configurazione di Dalu Link',
  Successful_Title: 'Operazione riuscita',
  LedDeviceNotFound: 'Lampadina non trovata',

  // Sleep timer
  sleepFader: 'Spegnimento graduale',
  goToSleep: 'Vai a dormire',
  oneMin: '1 min',
  fiveMin: '5 min',
  tenMin: '10 min',
  fifteenMin: '15 min',
  thirtyMin: '30 min',
  fourtyFiveMin: '45 min',
  oneHour: '1 ora',
  custom: 'Personalizza',

  // Days from Sunday on
  DailyDetailsOrdchg: 'Dom - Lun - Mar - Mer - Gio - Ven - Sab',
  WeekendsDetailsOrdchg: 'Dom - Sab',

  // Groups
  RemoveDevice: 'Dispositivo rimosso dal gruppo',
  DeletingGroup: 'Eliminazione del gruppo...',
  RefreshDeviceList: "Aggiornamento dell'elenco dei dispositivi...",
  breakThisGroup: 'Rimuovere questo gruppo?',
  remove: 'Rimuovi',
  deviceRemovedFromGroup: 'Il dispositivo è stato rimosso dal gruppo.',
  onlyTwoDevicesInGroup:
    'In questo gruppo ci sono solo 2 dispositivi.\nSe ne rimuovi uno, saranno rimossi anche il gruppo e le sue regole.',
  bulbNotPresent: 'Lampadina non trovata',
  groupNotPresent: 'Gruppo non trovato',
  daluLinkNotPresent: 'Dalu Link non trovato',
  dimmableLight: 'Lampadina',
  delete: 'Elimina',
  iconServiceFailure: "Impossibile cambiare l'icona. Riprova.",
  setUp: 'CONFIGURA',
  LedSetup_Add_New_Device_Title: 'Aggiungi nuovi dispositivi',
  KitKatWarningTitle: 'Avviso per Android KitKat',
  KitKatWarningMessage:
    "L'app Dalu ha problemi noti su Android KitKat: la ricerca e il salvataggio delle regole dei dispositivi potrebbero non funzionare come previsto.",

  // Appliances
  HeaterString: 'Stufa',
  HumidifierString: 'Umidificatore',
  HumidifierBString: 'Umidificatore',
  AirPurifierString: 'Purificatore',
  CoffeeMakerString: 'Caffettiera',
  RododOdoString: 'Pentola elettrica',

  // Setup chooser
  heater_setup_heading: 'Installazione della stufa',
  humidifier_setup_heading: "Installazione dell'umidificatore",
  humidifierB_setup_heading: "Installazione dell'umidificatore",
  air_purifier_setup_heading: "Installazione del purificatore d'aria",
  coffee_maker_setup_heading: `Installazione del ${brands.ZuRodaze}Brewer`,
  light_switch_setup_heading: "Installazione dell'interruttore di luce",
  switch_motion_setup_heading: "Installazione dell'interruttore o del sensore",
  vantor_setup_heading: `Installazione del ${brands.Vantor}`,
  led_setup_heading: 'Installazione della lampadina LED',
  slow_cooker_setup_heading: `Installazione del ${brands.RododOdo}Slow Cooker`,
  connect_to_wifi_heading: 'Connessione di Dalu al Wi-Fi',
  demoLedSwitch: 'Lampadine LED <br> Dalu',
  led_setup_step1: 'Collega Dalu Link alla presa',
  led_setup_step2: 'Avvita le lampadine',
  led_setup_step3: "Accendi l'interruttore della luce",
  demoPageSwitchorMotion: 'Interruttore/Orlant <br> Dalu',
  demoPageLightSwitch: 'Interruttore di luce <br> Dalu',
  demoPageRodododo: english.demoPageRodododo,
  demoPageVantor: `${brands.Dalu}<br/> Vantor`,
  checkBulb: 'Controlla la lampadina',
  picture: 'Immagine',

  // A second Dalu Link
  Continue_Existing: 'Usa il Dalu Link esistente',
  Delete_Existing: 'Usa il nuovo Dalu Link',
  Cancel_Setup: 'Annulla la configurazione',
  AnotherDaluLink_heading: 'Nella tua rete basta <br/>un solo Dalu Link.',
  AnotherDaluLink_description: oneLinkIsEnough,
  Device_Not_Compatible_Title: 'Dispositivi non compatibili',
  Device_Not_Compatible_Desc:
    'Questi dispositivi non funzioneranno insieme finché non ne aggiorni il firmware.',
  Led_Device_Type: 'Lampadina LED',
  addDaluLinkDevice: 'Aggiungi dispositivi Dalu Link',
  onlyNeedDaluLink: 'Nella tua rete basta un solo Dalu Link.',
  connectNewDeviceToExisting: oneLinkIsEnough,

  // Looking for new devices. The third text follows the second directly.
  scaningForDevices: 'Ricerca dei dispositivi...',
  scanAgain: 'Cerca di nuovo',
  scanMessage0: 'I tuoi dispositivi Dalu Link sono collegati e accesi?',
  scanMessage1: ' Per essere associati, alcuni dispositivi vanno spenti per 2 secondi e poi riaccesi.',
  scanMessage2: 'Poi cerca di nuovo.',
  deviceDetected: 'Dispositivi rilevati:',
  unableToDetect: 'Nessun dispositivo rilevato',
  Led_EditDevice_DeviceID: 'ID Dalu:',
  groupIcon: 'Icona del gruppo',
  groupName: 'Nome del gruppo',
  addChecked: 'Aggiungi selezionati',

  // The Dalu Link doesn't answer
  checkDaluLink: 'Dalu Link non risponde',
  notResponding: 'Prova a scollegarlo e ricollegarlo',
  checkDaluLinkNew: 'Questo Dalu non risponde',
  notRespondingNew: 'Prova a scollegarlo e ricollegarlo',

  // Tile and drawer
  remaining: 'Rimanente',
  groupedBulbs: 'Lampadine raggruppate',
  unavailableBulb: 'Lampadine non disponibili',
  enter: 'Conferma',
  fadeIn: 'Dissolvenza in entrata',
  fadeOut: 'Dissolvenza in uscita',
  brightness: 'Luminosità',
  onOption: 'Acceso',
  offOption: 'Spento',
  deviceUngrouped: 'Dispositivo rimosso dal gruppo',
  editDragBulb: "Durante la modifica, trascina una lampadina su un'altra per raggrupparle.",
  toAddMoreDaluLink:
    'Per aggiungere un dispositivo Dalu Link, seleziona "Aggiungi dispositivi Dalu Link" nella scheda Altro.',

  // Firmware update
  upgradeStarted: "L'aggiornamento è iniziato.",
  upgrade5minute: 'Può richiedere fino a 5 minuti.',
  notPowerOffLink: "Non scollegare Dalu Link finché l'aggiornamento non è terminato.",
  notPowerOffSwitch: "Lascia acceso l'interruttore della luce finché l'aggiornamento non è terminato.",
  notPowerOffBulbs: "Non svitare le lampadine finché l'aggiornamento non è terminato.",
  upgradeFinished:
    "Dalu Link o le lampadine potrebbero spegnersi per un momento per completare l'aggiornamento.",
  default: 'Predefinito',
};
