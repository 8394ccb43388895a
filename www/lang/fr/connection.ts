/**
 * Supplies the French wording for losing and regaining the connection to a device, for the first
 * setup of a new one and for switching remote access on. Four shared sentences are constants at
 * the top, and the exported object assigns each of them to two or three keys, so an edit to a
 * constant changes the message in several situations at once. They have to stay above the object,
 * which reads them as soon as the module loads. This first sentence covers lost internet and
 * errorConnectedTo3G, and tells the user to quit, rejoin the Dalu network and reopen.
 */
const reconnect =
  "La connexion avec l'appareil Dalu a été perdue. Quittez cette appli, reconnectez-vous au réseau Dalu, puis rouvrez l'appli.";

/**
 * Longer than the plain reconnect advice because the Dalu network may be gone for a good reason:
 * setup may have finished, and then the user should join their own Wi-Fi. The no-break space
 * before the colon follows French typography and keeps the colon from wrapping onto a line of its
 * own.
 */
const reconnectOrReopen =
  "La connexion avec l'appareil Dalu a été perdue. Quittez cette appli et reconnectez-vous au réseau Dalu. Si vous ne le voyez pas, la configuration est peut-être terminée\u00A0: connectez-vous à votre Wi-Fi et rouvrez l'appli.";

/**
 * Used by both keys for remote internet not being available. It covers two cases in order: the
 * setup network is listed, or it is not and the home network is the one to pick.
 */
const findNetwork =
  "Ouvrez les paramètres et cherchez le réseau de configuration de l'appareil. S'il n'y figure pas, sélectionnez votre réseau domestique et relancez l'appli.";

/**
 * Shown as the content of a successful setup, with the same words for the Wi-Fi key and the mobile
 * key.
 */
const discovering = 'Recherche de vos appareils Dalu...';

/**
 * The keys with and without the AppStatus prefix share a text for another Dalu, remote internet
 * and internet, but the 3G pair differs: errorConnectedTo3G gives the short advice,
 * AppStatusErrorConnectedTo3G the longer one. Several values contain line break tags or HTML
 * entities, so they have to be rendered as HTML; as plain text the codes would be visible.
 * ConnectedTo ends in a space so that a name joined after it stands apart. Some remote access
 * failures quote the menu path to Accès à distance, which has to match the menu label RemoteAccess
 * in more.ts.
 */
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

  // The new device
  ConfigureDevice: 'Personnalisez votre appareil',
  Proceed: 'Continuer',
  SelectYourWifi: 'Sélectionnez votre Wi-Fi',
  OpenningConnection: 'Ouverture de la connexion...',
  ConnectedTo: 'connect&eacute; &agrave; ',

  // Remote access
  EnableRemoteContent: "Voulez-vous contrôler vos appareils Dalu quand vous n'êtes pas chez vous\u00A0?",
  EnableRemoteSuccessTitle: 'Accès à distance activé',
  EnableRemoteSuccessContent:
    'Vous pouvez maintenant contrôler vos appareils Dalu avec ce téléphone partout où vous avez accès à Internet.',
  EnableRemoteAuthRegistrationFailed:
    "Pour des raisons de sécurité, l'accès à distance n'a pas été activé automatiquement.<br>Pour réessayer plus tard, ouvrez le menu de l'appli > Accès à distance",
  EnableRemoteRegistrationFailed: "Désolé, l'accès à distance n'a pas pu être activé.",
  errorRemoteAccessNoInternet:
    "Désolé, l'accès à distance n'a pas pu être activé. Vérifiez votre connexion Internet et assurez-vous qu'un appareil Dalu est associé, puis réessayez depuis le menu Plus.",
  errorRemoteAccessFailed:
    "Désolé, nous n'avons pas pu configurer votre accès à distance pour le moment.<br>Pour réessayer plus tard, ouvrez le menu de l'appli > Accès à distance",
};
