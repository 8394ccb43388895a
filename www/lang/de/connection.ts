const reconnect =
  'Die Verbindung zum Dalu-Gerät wurde unterbrochen. Bitte schließen Sie diese App, verbinden Sie sich erneut mit dem Dalu-Netzwerk und öffnen Sie die App wieder.';

const reconnectOrReopen =
  'Die Verbindung zum Dalu-Gerät wurde unterbrochen. Bitte schließen Sie diese App und verbinden Sie sich erneut mit dem Dalu-Netzwerk. Wird es nicht angezeigt, ist die Einrichtung vielleicht schon abgeschlossen. Verbinden Sie sich dann mit Ihrem WLAN und öffnen Sie die App wieder.';

const findNetwork =
  'Bitte suchen Sie in den Einstellungen nach dem Einrichtungsnetzwerk des Geräts. Falls Sie es nicht finden, wählen Sie Ihr Heimnetzwerk und starten Sie die App neu.';

const discovering = 'Suche nach Ihren Dalu-Geräten...';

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

  ConfigureDevice: 'Gerät personalisieren',
  Proceed: 'Weiter',
  SelectYourWifi: 'Wählen Sie Ihr WLAN',
  OpenningConnection: 'Verbindung wird geöffnet...',
  ConnectedTo: 'Verbunden mit ',

  EnableRemoteContent: 'Möchten Sie Ihre Dalu-Geräte auch von unterwegs steuern?',
  EnableRemoteSuccessTitle: 'Fernzugriff aktiviert',
  EnableRemoteSuccessContent:
    'Sie können Ihre Dalu-Geräte jetzt mit diesem Smartphone überall steuern, wo Sie Internetzugang haben.',
  EnableRemoteAuthRegistrationFailed:
    'Aus Sicherheitsgründen wurde der Fernzugriff nicht automatisch aktiviert.<br>Versuchen Sie es später unter Mehr > Fernzugriff.',
  EnableRemoteRegistrationFailed: 'Der Fernzugriff konnte leider nicht aktiviert werden.',
  errorRemoteAccessNoInternet:
    'Der Fernzugriff konnte leider nicht aktiviert werden. Prüfen Sie Ihre Internetverbindung und ob ein Dalu-Gerät gekoppelt ist. Versuchen Sie es dann unter „Mehr“ erneut.',
  errorRemoteAccessFailed:
    'Der Fernzugriff ließ sich gerade leider nicht einrichten.<br>Versuchen Sie es später unter Mehr > Fernzugriff.',
};
