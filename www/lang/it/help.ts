import { texts as english } from '../en.ts';

const step = (number: number, text: string): string =>
  `<span class='step_title'>Step ${number} </span> ${text}`;

export const help = {
  Troubleshooting_Instructions: 'Risoluzione dei problemi Wi-Fi',
  Troubleshooting_Instructions_Start:
    'Se il dispositivo Dalu non si connette alla tua rete Wi-Fi, prova così:',
  Troubleshooting_Instructions_Step1: step(
    1,
    'Controlla il tipo di sicurezza del router. Dalu funziona con WPA, WPA2 e WEP. Se cambi questa impostazione, configura di nuovo il dispositivo Dalu. ',
  ),
  Troubleshooting_Instructions_Step2: step(
    2,
    'Assicurati che il router trasmetta il nome della rete e usa una password WPA2 da 8 a 63 caratteri, con sole lettere e numeri, senza spazi né simboli. ',
  ),
  Troubleshooting_Instructions_Step3: step(
    3,
    'Ripeti la configurazione.<br><br>NOTA: i router limitano il numero di dispositivi connessi. Potrebbe essere necessario disconnetterne prima un altro.',
  ),
  Troubleshooting_Instructions_Step4: step(
    4,
    'Avvicina il dispositivo Dalu al router.<br><br>NOTA: tieni aggiornato il firmware del router.<br><br>Pareti e mobili tra i due riducono la portata del Wi-Fi.',
  ),
  Troubleshooting_Instructions_Step5: step(
    5,
    'Se il router filtra gli indirizzi MAC, disattiva il filtro durante la configurazione. ',
  ),
  Troubleshooting_Instructions_Step6: step(
    6,
    "Chiudi l'app Dalu e riaprila.<br><br>NOTA: assicurati che l'app sia davvero chiusa, e non solo in background.",
  ),
  Troubleshooting_Instructions_Step7: step(
    7,
    'Reimposta il dispositivo Dalu: tieni premuto il pulsante di ripristino per 5 secondi. Su un Interruttore Dalu, tieni premuto il pulsante mentre lo colleghi alla presa e per altri 15 secondi.<br><br>NOTA: il dispositivo Dalu impiega 45 secondi per riavviarsi.',
  ),

  // Settings and device details
  moreLocationOptional: "Posizione <span class='font_12 link_gray'>(Facoltativo)</span>",
  moreEmailOptional: "E-mail <span class='font_12 link_gray'>(Facoltativo)</span>",
  temperatureLabel: 'Unità di temperatura',
  sensorIsNotPresent: 'Sensore non trovato',
  pleaseTypeValidDeviceName: 'Inserisci un nome valido per il dispositivo.',
  pleaseEnterDeviceName: 'Inserisci un nome per il dispositivo.',
  select_photo: 'Seleziona una foto',
  valueMinutes: "<span id='time_interval'>5</span> minuti",

  iftttActivationRequiredMessage: "Per attivare IFTTT serve l'accesso remoto. Per abilitarlo, vai in Altro.",

  // Feedback by email
  tellus_email_subject: 'Assistenza Dalu per Android',
  tellus_email_heading:
    'Queste informazioni ci aiutano a risolvere il problema. Non modificarle e non eliminarle.',
  tellus_email_android_version: 'Versione di Android',
  tellus_email_model_number: 'Numero di modello del telefono Android',
  tellus_email_dalu_version: "Versione dell'app Dalu",

  // Menu and progress
  app_name: english.app_name,
  hiddenNetwork: 'Rete nascosta',
  help: 'Guida',
  Clear: 'Cancella',
  loadingMessage: 'Caricamento...',
  Processing: 'Elaborazione…',

  // The network fails during setup
  networkError: 'Errore di rete',
  connectionFailureContent: 'Impossibile connettersi al dispositivo Dalu. Riprova.',
  networkLost: 'Connessione di rete interrotta',
  connectionLostContent: 'La connessione con il dispositivo Dalu si è interrotta. Riprova.',
  setupFailedContent: 'Configurazione non riuscita. Riprova.',
  CouldNotFindOut: 'Non è stato possibile verificarlo. Riprova.',
  networkDisconnectUnExcepectedMessage: 'La rete si è disconnessa in modo imprevisto. Riprova.',
  networkSecuredWith: 'Protetta con',

  // Setup demo
  SetupInstructions_close: 'Chiudi',
  SetupInstructions_previous: 'Indietro',
  SetupInstructions_next: 'Avanti',
  SetupInstructions_play: 'Riproduci',
  demoSwitchorMotion: 'Interruttore/Sensore di movimento',
  demoHeater: 'Stufa',
  demoCoffeeMaker: english.demoCoffeeMaker,
  demoHumidifier: 'Umidificatore',
  demoHumidifierB: 'Umidificatore',
  demoAirPurifier: "Purificatore d'aria",
  demoRodododo: 'Pentola elettrica',
  demoLightSwitch: 'Interruttore di luce',
  WatchTheSetupVideo: 'Guarda il video di configurazione',

  // The phone isn't on the network of a new device
  PleaseConnect_DaluDevice_Setup: 'Connettiti al dispositivo Dalu per configurarlo.',
  getStartedCompleteSetupMessage:
    'Per completare la configurazione, seleziona la rete Dalu nelle impostazioni Wi-Fi, poi riapri questa app.',
  OpenWiFiSettings: 'Apri le impostazioni Wi-Fi',
  NoDaluDevicesFound: 'Nessun dispositivo Dalu trovato',
  noDaluDeviceSetupMessage:
    'Collega il dispositivo Dalu alla presa, seleziona la sua rete nelle impostazioni Wi-Fi, poi riapri questa app.',

  // The phone is on no network
  currentlyNotConnected_network: 'Al momento non sei connesso a una rete.',
  notConnect_connectManually:
    'Se il telefono non si connette da solo, seleziona la tua rete nelle impostazioni Wi-Fi.',
  stillHavingTroubleMessage: 'Hai ancora problemi? Disattiva e riattiva il Wi-Fi del telefono.',
  ConnectToWiFi: 'Connettiti al Wi-Fi',
  AreYouConnected: 'Sei connesso?',
  Wifi3G4G: english.Wifi3G4G,

  // The new device can't be found
  sorryNoDalu: 'Non abbiamo trovato il tuo dispositivo Dalu.',
  OpenAndroidSetting: 'Apri le impostazioni di Android',
  TapWifi: 'Tocca Wi-Fi',
  SelectHomeNetwork: 'Seleziona la tua rete domestica',
  RelaunchApp: "Riapri l'app Dalu",
};
