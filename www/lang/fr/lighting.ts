/*
 * Gives the French texts for Dalu Link and its bulbs: grouping, sleep timer, setup, the search for
 * new devices and firmware updates. It also holds appliance names and the headings of the setup
 * chooser for other devices. Four entries come from the English table and two contain a brand
 * name; both kinds are resolved once, when the module loads. Some strings include line break or
 * superscript tags and are meant for HTML output.
 */
import { texts as english } from '../en.ts';
import { brands } from './brands.ts';

/**
 * Explains the two choices open to someone who has a second Dalu Link. AnotherDaluLink_description
 * and connectNewDeviceToExisting both take this constant, so the two places cannot drift apart.
 */
const oneLinkIsEnough =
  'Vous pouvez connecter les nouveaux appareils au Dalu Link que vous avez déjà, ou connecter tous vos appareils au nouveau Dalu Link.';

/**
 * DailyDetailsOrdchg starts on Sunday, whereas DailyDetails in rules.ts starts on Monday, so one
 * cannot replace the other. The six appliance strings end in a space to keep a following word
 * apart. onlyTwoDevicesInGroup warns because taking one device out of two leaves a single one, and
 * the group goes along with its rules; its line break is a newline character, which HTML would
 * normally show as a space. Delete_Existing is labelled by its outcome, using the new Dalu Link.
 * toAddMoreDaluLink quotes the label in findandpairNewdevice and the Plus tab, so change them
 * together.
 */
export const lighting = {
  Add: 'Ajouter',
  Scan: 'Rechercher à nouveau',
  findandpairNewdevice: 'Ajouter des appareils Dalu Link',
  gradientValue: english.gradientValue,
  findBulb: english.findBulb,
  EditGroup_Title: "Groupe d'éclairage",
  LedSetup_Title: 'Votre Dalu Link est configuré.',

  // Sleep timer
  sleepFader: 'Extinction progressive',
  goToSleep: 'Mettre en sommeil',
  custom: 'Personnalisé',

  // Days from Sunday on
  DailyDetailsOrdchg: 'Dim-Lun-Mar-Mer-Jeu-Ven-Sam',

  // Groups
  RemoveDevice: 'Appareil retiré du groupe',
  breakThisGroup: 'Supprimer ce groupe\u00A0?',
  remove: 'Supprimer',
  deviceRemovedFromGroup: "L'appareil a été retiré du groupe.",
  onlyTwoDevicesInGroup:
    'Ce groupe ne compte que 2 appareils.\nSi vous en retirez un, le groupe et ses règles seront supprimés.',
  bulbNotPresent: 'Ampoule introuvable',
  groupNotPresent: 'Groupe introuvable',
  daluLinkNotPresent: 'Dalu Link introuvable',
  dimmableLight: 'Lumière à intensité réglable',

  // Appliances
  HeaterString: 'Radiateur ',
  HumidifierString: 'Humidificateur ',
  HumidifierBString: 'Humidificateur ',
  AirPurifierString: 'Purificateur d air ',
  CoffeeMakerString: 'Cafetière ',
  RododOdoString: 'Mijoteuse ',

  // Setup chooser
  heater_setup_heading: 'Configuration de votre radiateur',
  humidifier_setup_heading: 'Configuration de votre humidificateur',
  humidifierB_setup_heading: 'Configuration de votre humidificateur',
  air_purifier_setup_heading: "Configuration de votre purificateur d'air",
  coffee_maker_setup_heading: `Réglage du Cafetière${brands.ZuRodaze}`,
  led_setup_heading: 'Configuration de votre ampoule LED',
  slow_cooker_setup_heading: 'Configuration de la mijoteuse Rodod-Odo<sup>MD</sup>',
  connect_to_wifi_heading: 'Connexion de votre Dalu au Wi-Fi',
  demoLedSwitch: 'Ampoules <br> Dalu LED',
  led_setup_step1: 'Branchez votre Dalu Link',
  led_setup_step2: 'Vissez vos ampoules',
  led_setup_step3: "Allumez l'interrupteur mural",
  demoPageRodododo: `Mijoteuse<br/>${brands.RododOdo}`,
  checkBulb: "Vérifier l'ampoule",

  // A second Dalu Link
  Continue_Existing: 'Utiliser le Dalu Link actuel',
  Delete_Existing: 'Utiliser le nouveau Dalu Link',
  Cancel_Setup: 'Annuler la configuration',
  AnotherDaluLink_heading: 'Un seul Dalu Link suffit sur votre réseau.',
  AnotherDaluLink_description: oneLinkIsEnough,
  addDaluLinkDevice: 'Ajouter des appareils Dalu Link',
  onlyNeedDaluLink: 'Un seul Dalu Link suffit sur votre réseau.',
  connectNewDeviceToExisting: oneLinkIsEnough,

  // Looking for new devices
  scaningForDevices: 'Rech. de dispositifs',
  scanAgain: 'Rechercher à nouveau',
  scanMessage: 'Vos ampoules compatibles sont-elles alimentées et allumées\u00A0?',
  deviceDetected: 'Appareils détectés\u00A0:',
  unableToDetect: 'Aucun appareil détecté',
  Led_EditDevice_DeviceID: "Code d'appareil:",
  groupIcon: english.groupIcon,
  groupName: english.groupName,
  addChecked: 'Ajouter la sélection',

  // The Dalu Link doesn't answer
  checkDaluLink: 'Le Dalu Link ne répond pas',
  notResponding: 'Essayez de le débrancher puis de le rebrancher',

  // Tile and drawer
  remaining: 'Restant',
  groupedBulbs: 'Ampoules groupées',
  unavailableBulb: 'Ampoules indisponibles',
  enter: 'Valider',
  fadeIn: 'Allumage en fondu',
  fadeOut: 'Extinction en fondu',
  brightness: 'Luminosité',
  onOption: 'Marche',
  offOption: 'Arrêt',
  deviceUngrouped: 'Appareil retiré du groupe',
  editDragBulb: 'En mode modification, faites glisser une ampoule sur une autre pour les grouper.',
  toAddMoreDaluLink:
    "Pour ajouter un appareil Dalu Link, sélectionnez «\u00A0Ajouter des appareils Dalu Link\u00A0» dans l'onglet Plus.",

  // Firmware update
  upgradeStarted: 'La mise à jour a commencé.',
  upgrade5minute: "Cela peut prendre jusqu'à 5 minutes.",
  notPowerOffLink: 'Ne débranchez pas le Dalu Link avant la fin de la mise à jour.',
  notPowerOffSwitch: "Laissez l'interrupteur mural allumé jusqu'à la fin de la mise à jour.",
  notPowerOffBulbs: 'Ne dévissez pas les ampoules avant la fin de la mise à jour.',
  upgradeFinished:
    "Votre Dalu Link ou vos ampoules peuvent s'éteindre un instant pour terminer la mise à jour.",
};
