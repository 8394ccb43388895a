const reconnect =
  "La connessione con il dispositivo Dalu si è interrotta. Chiudi questa app, riconnettiti alla rete Dalu e riapri l'app.";

const reconnectOrReopen =
  "La connessione con il dispositivo Dalu si è interrotta. Chiudi questa app e riconnettiti alla rete Dalu. Se non la vedi, la configurazione potrebbe essere già terminata: connettiti al tuo Wi-Fi e riapri l'app.";

const findNetwork =
  "Vai nelle Impostazioni e cerca la rete di configurazione del dispositivo. Se non la trovi, seleziona la tua rete domestica e riavvia l'app.";

const restartSetup =
  "Dispositivo non trovato. Cerca la rete del dispositivo nell'elenco delle reti e ricomincia la configurazione.";

const discovering = 'Ricerca dei tuoi dispositivi Dalu...';

export const connection = {
  errorConnectedToAnotherDalu: reconnectOrReopen,
  AppStatusErrorConnectedToAnotherDalu: reconnectOrReopen,
  SetupSuccessRemoteWifiContent: discovering,
  SetupSuccessRemoteMobileContent: discovering,
  errorRemoteInternetNotAvailable: findNetwork,
  AppStatusErrorRemoteInternetNotAvailable: findNetwork,
  errorInternetNotAvailable: reconnect,
  AppStatusErrorInternetNotAvailable: reconnect,
  errorConnectedTo3G: reconnect,
  AppStatusErrorConnectedTo3G: reconnectOrReopen,
  errorDisconnectedFromDalu: restartSetup,
  AppStatusErrorDisconnectedFromDalu: restartSetup,

  // The new device
  ConfigureDevice: 'Personalizza il dispositivo',
  Proceed: 'Continua',
  SelectYourWifi: 'Seleziona la tua rete Wi-Fi',
  OpenningConnection: 'Apertura della connessione...',
  ConnectedTo: 'Connesso a ',

  // Remote access
  EnableRemoteContent: 'Vuoi controllare i tuoi dispositivi Dalu quando non sei a casa?',
  EnableRemoteSuccessTitle: 'Accesso remoto abilitato',
  EnableRemoteSuccessContent:
    'Ora puoi controllare i tuoi dispositivi Dalu con questo telefono ovunque tu abbia accesso a Internet.',
  EnableRemoteAuthRegistrationFailed:
    "Per motivi di sicurezza, l'accesso remoto non è stato abilitato automaticamente.<br>Per riprovare più tardi, vai al menu dell'app > Accesso remoto",
  EnableRemoteRegistrationFailed: "Non è stato possibile abilitare l'accesso remoto.",
  errorRemoteAccessNoInternet:
    "Non è stato possibile abilitare l'accesso remoto. Controlla la connessione a Internet e assicurati che sia associato un dispositivo Dalu, poi vai in Altro e riprova.",
  errorRemoteAccessFailed:
    "Al momento non è stato possibile configurare l'accesso remoto.<br>Per riprovare più tardi, vai al menu dell'app > Accesso remoto",
  SmartSetupSuccess: 'Il tuo dispositivo Dalu è configurato.',
  SetupSuccessRemoteFallbackToHomeContent: discovering,
  SetupSuccessHomeContent: discovering,
};
