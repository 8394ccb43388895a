/**
 * Holds the French messages for a missing network, disabled remote access, cloud maintenance,
 * firmware updates and reloading the device list. Several contain bold or line break tags and need
 * HTML rendering. Some quote labels the user must find on screen: NoRemoteConnectionParagraph2
 * names Plus and Accès à distance, which are defined in devices.ts and more.ts, and
 * SelectingForgetDisable_Label_string repeats the button text of ForgetDisableBtn_Label_string.
 * Change such a label and its quotation together. ReloadDeviceContent describes two outcomes: on
 * home Wi-Fi inactive devices are removed, on a mobile network they are kept.
 */
export const network = {
  NoNetwork_Title: 'Aucune connexion réseau',
  Setup_DiscoveryFailedMessage: 'La connexion à votre appareil Dalu a échoué. Veuillez réessayer.',

  // Remote access is off
  NoRemoteConnectionHeading: "L'accès à distance est désactivé",
  NoRemoteConnectionParagraph1:
    "Vos appareils Dalu fonctionnent, mais vous ne pouvez pas les contrôler d'ici.",
  NoRemoteConnectionParagraph2:
    "Pour l'activer, connectez-vous à votre Wi-Fi domestique et appuyez sur <b>Plus</b>, puis sur <b>Accès à distance</b>.",

  // Remote access settings
  RemoteAccessQuickly_ForNotEnabledScreen_string:
    "L'accès à distance vous permet de contrôler les appareils Dalu de votre domicile où que vous soyez, rapidement, simplement et en toute sécurité. Une connexion Internet (mobile ou Wi-Fi) suffit.",
  ForSecurityPurpose_ForNotEnabledScreen_string:
    "Par sécurité, vous ne pouvez configurer<br>l'accès à distance que depuis votre<br>réseau Wi-Fi domestique.",
  otherPhoneLabelString:
    "Pour utiliser l'accès à distance sur un autre téléphone, vous devez aussi l'y activer.",
  EnableRemoteAccessBtn_Label_string: "Activer l'accès à distance",
  ForgetDisableBtn_Label_string: 'Oublier et désactiver',
  SelectingForgetDisable_Label_string:
    "«\u00A0Oublier et désactiver\u00A0» dissocie ce téléphone des appareils Dalu de votre domicile. Vous pouvez réactiver l'accès à distance à tout moment.",
  MobileDeviceCanControl_Label_string:
    "Ce téléphone ne peut contrôler que les appareils Dalu d'un seul domicile.",
  NetworkNotFound: 'Réseau introuvable',
  DevicesConnected: 'Appareils connectés ',
  RemoteAccessConnectedTo: 'Connecté à ',

  // The cloud service is away
  CloudMaintenance_NotAvailable: 'Dalu fait une courte pause',
  CloudMaintenance_Content:
    'Vos règles fonctionnent toujours, et vous pouvez encore contrôler vos appareils Dalu depuis votre Wi-Fi domestique.',
  CloudMaintenance_Sorry: 'Nous sommes désolés de ce désagrément. Veuillez réessayer dans quelques instants.',
  CloudMaintenance_MoreInfo: "Plus d'informations",

  // Firmware updates
  NewFirmwareAvailableContent:
    'Un micrologiciel à jour garde vos appareils Dalu en pleine forme.<br><br>Voulez-vous faire la mise à jour\u00A0?',
  FirmwareUpdateInProgress: 'Mise à jour du micrologiciel en cours',
  FirmwareUpdateData:
    "Cela peut prendre jusqu'à 10 minutes. Vos appareils Dalu s'éteindront un instant, puis leur voyant clignotera en bleu. Lorsqu'il cesse de clignoter, la mise à jour est terminée.<br /><br />Vos appareils se chargent seuls de cette mise à jour\u00A0: vous pouvez fermer l'appli.",
  UpdateFirmware: 'Mettre à jour le micrologiciel',

  // Reloading the device list
  ReloadDeviceContent:
    'Sur votre Wi-Fi domestique, le rechargement retire les appareils inactifs, affichés en gris. Sur un réseau mobile, il les conserve.',
  ReloadDevice: 'Recharger les appareils\u00A0?',
};
