/*
 * Holds the French wording for what the app reports while it runs: labels read aloud by screen
 * readers, connection progress, rules being saved and firmware being installed. The strings are
 * fixed except for %@ markers, which stand for a value known only at run time. One label is taken
 * from the English texts. The five spoken setup steps follow the same order as the five numbered
 * steps of the setup texts, so the two sets have to change together.
 */
import { texts as english } from '../en.ts';

/**
 * Each spoken step states the total, "sur 5", so adding or removing a step means editing all five
 * labels. The start page's texts must hold no comma of their own: "Tentative de connexion,
 * veuillez patienter" cut at its first comma gives back "Tentative de connexion", but an earlier
 * comma would cut the message short. With 4 in place of its marker, the queue text reads "début du
 * téléchargement dans 4 minutes". Some accents are written as HTML entities and come out as
 * letters only where the text is parsed as HTML. RULES_RETURNED ends in a colon because the rules
 * are named after it.
 */
export const status = {
  AppUpdateTuneup: "L'application Dalu est mise &agrave; jour\u00A0!",
  AppUpdateDescription:
    "Vos règles fonctionnent toujours, mais vous devez mettre à jour l'appli Dalu pour les consulter ou les modifier.",

  // For screen readers
  RefreshButtonAccessibilityLabel: 'Actualiser',
  EditButtonAccessibilityLabel: 'Modifier',
  LookinfForDeviceAccessibilityLabel: "Recherche d'appareils",
  DeviceIDAccessibilityLabel: "Code d'appareil",
  DeviceNameAccessibilityLabel: "Nom de l'appareil",
  SwitchOnAccessibilityLabel: 'Allum&eacute;',
  SwitchOffAccessibilityLabel: '&Eacute;teint',
  MyStuffAccessibilityLabel: 'Mes règles',
  SaveRuleAccessibilityLabel: 'Enregistrer la règle',
  AddRuleAccessibilityLabel: 'Ajouter une règle',
  AfterMotionStopsAccessibilityLabel: 'Après la fin du mouvement',
  SelectedAccessibilityLabel: 'Sélectionné',
  DisableAccessibilityLabel: 'Désactivé',
  CheckAccessibilityLabel: 'Coché',
  UncheckAccessibilityLabel: 'Non coché',
  Instruction1AccessibilityLabel: "Étape 1 sur 5, branchez l'appareil",
  Instruction2AccessibilityLabel: 'Étape 2 sur 5, ouvrez les paramètres du téléphone',
  Instruction3AccessibilityLabel: 'Étape 3 sur 5, sélectionnez les paramètres Wi-Fi',
  Instruction4AccessibilityLabel: 'Étape 4 sur 5, sélectionnez le réseau Dalu',
  Instruction5AccessibilityLabel: "Étape 5 sur 5, ouvrez l'appli Dalu",
  NextPageAccessibilityLabel: 'Page suivante',
  PreviousPageAccessibilityLabel: 'Page précédente',
  DemoButtonAccessibilityLabel: 'Démo',
  ExitButtonAccessibilityLabel: 'Quitter',
  LightSwitchDemoButtonAccessibilityLabel: english.LightSwitchDemoButtonAccessibilityLabel,

  // Groups of the rule chooser
  TurnOnOffSubTitle: 'ALLUMER/ÉTEINDRE',
  NotifyMeOfSubTitle: 'ÊTRE AVERTI',
  Automate: 'Automatiser',

  WeakSignalAlertTitle: 'Signal faible',
  WeakSignalAlertMessage:
    "%@ capte un faible signal Wi-Fi. Il fonctionnera mieux plus près de votre routeur, ou avec moins d'obstacles entre les deux.",

  // The start page's status line. It is cut at its first comma, where the words of waiting are joined.
  AppStatusDiscoveringNetworks: 'Recherche des réseaux à proximité...',
  AppStatusConnectingHomeNetwork: 'Tentative de connexion',
  AppStatusEnablingRemoteAccees: "Configuration de l'accès à distance",
  AppStatusWaiting: 'veuillez patienter',
  AppStatusWaitingDot: 'veuillez patienter...',
  AppStatusWorking: 'encore au travail',

  PullDown_Refresh: 'Tirer pour rafraîchir',
  Release_Refresh: 'Relâcher pour rafra&icirc;chir',

  // Rules on their way to the devices
  RULE_STATUS_CHECKING_CONFLICTS: 'Recherche de conflits...',
  RULE_STATUS_CHECKING_DUPLICATES: 'Recherche de doublons...',
  RULE_STATUS_REFRESHING_DB: 'Actualisation des règles...',
  RULE_STATUS_LOOKING_FOR_RULES: 'Recherche de règles...',
  RULE_STATUS_SENDING_DB: 'Enregistrement des règles...',
  RULE_STATUS_UPDATING_SCHED_DICTIONARY: 'Enregistrement des règles...',
  RULE_STATUS_CHECKING_DEVICE_STATUS: 'Vérification des appareils...',
  RULE_STATUS_AUTO_ENABLING_RULES: 'Activation des règles...',

  // Firmware on its way to the devices
  Devices_UpgradingFirmware: 'installation du nouveau micrologiciel...',
  FWUPGRADE_IN_QUE: 'd&eacute;but du t&eacute;l&eacute;chargement dans %@ minutes',
  FWUPGRADE_FAIL: 'échec de la mise à jour',
  FWUPGRADE_SUCCESS: 'mise à jour terminée',
  FWUPGRADE_Downloading: 'installation du nouveau micrologiciel...',
  RULES_NO_ROOM: 'Règles non enregistrées. Il n’y a plus de place pour l’application sur ce téléphone.',
  RULE_DELETED_ELSEWHERE: 'Cette règle a été modifiée ou supprimée sur un autre téléphone.',
  RULES_RETURNED:
    'Ces règles ont peut-être aussi été modifiées ou supprimées sur un autre téléphone. Elles figurent dans la liste, désactivées :',
  RULE_NOT_DELIVERED:
    "Les règles de ce téléphone n'ont pas atteint tous les appareils. Elles seront renvoyées à la prochaine ouverture de vos règles.",
};
