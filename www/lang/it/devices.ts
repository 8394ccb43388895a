import { texts as english } from '../en.ts';
import { company } from '../settings.ts';

export const devices = {
  Name: 'Nome',
  NameLabel: 'Nome',
  DeviceIconLowerCase: 'Icona del dispositivo',
  DeviceIcon: 'ICONA DEL DISPOSITIVO',
  Icon: 'Icona',
  OrlantData: 'Dati Orlant',
  OrlantDataSubtitle: 'Dati Orlant',
  Threshold: 'Soglia',
  Email: 'E-mail',
  RememberWiFiSettings: 'Ricorda le impostazioni Wi-Fi',
  ResetOptions: 'Opzioni di ripristino',
  PowerThreshold: 'Soglia acceso/standby',
  DataExport: 'Esportazione dati',
  Send: 'Invia',
  Recipient: 'Destinatario',
  Scheduling: 'Programmazione',
  AlertOK: 'OK',
  AdvanceOptions: 'Opzioni avanzate',
  AppStatusLookingForHomeNetwork: 'Ricerca della rete salvata',
  MorvexString: company.name,

  // One line, with the device's brand between the two
  EmailInfo1: 'Fornisci la tua e-mail per ricevere importanti aggiornamenti e informazioni su ',
  Default_AndDalu: 'e Dalu',

  // What a new device is called
  DefaultName_DaluSwitch: 'Interruttore Dalu',
  DefaultName_DaluMotion: 'Sensore di movimento Dalu',
  DefaultName_DaluTavrel: english.DefaultName_DaluTavrel,
  DefaultName_DaluLightSwitch: 'Interruttore di luce Dalu',
  DefaultName_DaluOrlant: english.DefaultName_DaluOrlant,
  DefaultName_DaluSlowCooker: english.DefaultName_DaluSlowCooker,
  DefaultName_DaluHeaterA: english.DefaultName_DaluHeaterA,
  DefaultName_DaluHeaterB: english.DefaultName_DaluHeaterB,
  DefaultName_DaluAirPurifier: english.DefaultName_DaluAirPurifier,
  DefaultName_DaluHumidifier: english.DefaultName_DaluHumidifier,
  DefaultName_DaluHumidifierB: english.DefaultName_DaluHumidifierB,
  DefaultName_DaluCoffeeMaker: english.DefaultName_DaluCoffeeMaker,
  DefaultName_DaluVantor: english.DefaultName_DaluVantor,

  // Rules that wait for a firmware update
  DaluDeviceTuneUp: 'I tuoi dispositivi Dalu hanno bisogno di una messa a punto!',
  RuleOverlayMessage:
    'Le regole attuali continuano a funzionare, ma per vederle o modificarle devi aggiornare il firmware dei tuoi dispositivi Dalu.',

  // Menu bar and buttons
  More: 'Altro',
  Devices: 'Dispositivi',
  Menu: 'Menu',
  Edit: 'Modifica',
  Reset: 'Reimposta',
  Save: 'Salva',
  TryAgain: 'Riprova',
  Later: 'Più tardi',

  // Alerts
  InvalidName_AlertMessage:
    'Inserisci un nome di massimo 30 caratteri che contenga solo lettere, numeri, spazi, trattini, punti o trattini bassi.',
  TooLongRuleName_Alert: 'Inserisci un nome di massimo 30 caratteri.',
  InvalidMessage_Alert: 'Inserisci un messaggio di massimo 150 caratteri.',
  InvalidMessage_AlertMessage:
    'Inserisci un messaggio di massimo 150 caratteri che contenga solo lettere, numeri, spazi, trattini o trattini bassi.',
  EmptyName_AlertMessage: 'Inserisci un nome.',
  FailedToSetNameAndIcon_AlertMessage: "Impossibile modificare il nome e l'icona. Riprova.",
  FailedToSetName_AlertMessage: 'Impossibile modificare il nome. Riprova.',
  FailedToSetIcon_AlertMessage: "Impossibile modificare l'icona. Riprova.",
  SelectAtLeastOneDay_AlertMessage: 'Seleziona almeno un giorno.',
  InvalidCharsInPassword:
    'Al momento Dalu non supporta le password che contengono uno di questi caratteri: , &lt;space&gt; `',
  RuleCantBeSaved:
    'Al momento non è possibile salvare questa regola. Controlla lo stato di tutti i tuoi dispositivi Dalu.',
  DeviceCustomIcons:
    'Al momento le icone personalizzate non sono supportate. Cerca gli aggiornamenti sul Play Store.',
  NoDeviceSelectedHeader: 'Nessun dispositivo Dalu selezionato',
  NoDeviceSelectedBody:
    'Non hai selezionato alcun dispositivo Dalu per questa regola. Selezionane almeno uno e salva di nuovo la regola.',
  NoMotionSelectedHeader: 'Nessun sensore selezionato',
  NoMotionSelectedBody:
    'Non hai selezionato alcun sensore per questa regola. Selezionane almeno uno e salva di nuovo la regola.',
  NoVantorMotionSelectedHeader: 'Nessun sensore Vantor selezionato',
  NoVantorMotionSelectedBody:
    'Non hai selezionato alcun sensore Vantor per questa regola. Selezionane almeno uno e salva di nuovo la regola.',
  DeleteDeviceHeader: 'Eliminare questo dispositivo inattivo?',
  DeleteDeviceFooter: 'Ricomparirà quando sarà di nuovo attivo.',

  // Grouping bulbs, step by step
  LedWalkthroughTitle: 'Altre funzioni',
  LedWalkthroughContent:
    'Raggruppa le lampadine perché si comportino allo stesso modo, oppure aggiungi dispositivi alla tua rete tramite Dalu Link. Ti mostriamo come fare, passo dopo passo.<br><br>Cominciamo?',
  LedWalkthroughNotNow: 'Non ora',
  LedWalkthroughShowMe: 'Mostrami',
  LedWalkthroughSlideTitle: 'Raggruppare le lampadine LED',
  LedWalkthroughSlide1: 'Seleziona "Modifica dispositivo" nel menu.',
  LedWalkthroughSlide2: "Trascina una lampadina su un'altra per raggrupparle.",
  LedWalkthroughSlide3: "Il numero sopra l'icona indica quante lampadine ci sono nel gruppo.",
  LedWalkthroughSlide4: 'Seleziona "Configura un altro dispositivo" per aggiungere un Dalu Link.',
  LedWalkthroughAddDeviceSlideTitle: 'Aggiungere dispositivi',
};
