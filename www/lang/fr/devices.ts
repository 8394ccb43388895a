/*
 * Provides the French texts for naming and configuring a device, its default names, the main menu
 * and buttons, and the alerts for failed edits. Values come from three sources: literals, the
 * English table, and company or brand names from the settings and brands modules. The templates
 * are filled in once, when the module loads, so a name changed later in the running app does not
 * reach these strings.
 */
import { texts as english } from '../en.ts';
import { company } from '../settings.ts';
import { brands } from './brands.ts';

/**
 * The default names put nothing between the French noun and the brand, so any gap between them
 * comes from the brands value itself. Keys such as HeaterA and HeaterB have equal texts but stay
 * separate entries, one for each kind of device. The three FailedToSet messages distinguish what
 * was not stored: name and icon, the name alone, or the icon alone. InvalidName_AlertMessage
 * states a limit of 30 characters and the permitted characters but enforces nothing, so it has to
 * change together with the check it describes. In InvalidCharsInPassword the angle brackets are
 * written as entities, since a browser would otherwise take the word espace for a tag and hide it.
 */
export const devices = {
  Name: 'Nom',
  NameLabel: 'Nom',
  DeviceIconLowerCase: "Icône de l'appareil",
  DeviceIcon: "ICÔNE DE L'APPAREIL",
  Icon: 'Icône',
  OrlantData: english.OrlantData,
  OrlantDataSubtitle: english.OrlantDataSubtitle,
  Threshold: 'Seuil',
  Email: 'E-mail',
  RememberWiFiSettings: 'Mémoriser les paramètres Wi-Fi',
  ResetOptions: 'Options de réinitialisation',
  PowerThreshold: 'Seuil marche/veille',
  DataExport: 'Exportation des données',
  Send: english.Send,
  Recipient: english.Recipient,
  Scheduling: english.Scheduling,
  AlertOK: 'OK',
  AdvanceOptions: 'Options avancées',
  AppStatusLookingForHomeNetwork: 'Recherche du réseau enregistré',
  MorvexString: `${company.name} `,

  // One line, with the device's brand between the two
  EmailInfo1: "Entrez votre courriel pour recevoir d'importantes mises à jour et des informations sur votre ",
  Default_AndDalu: 'et la Dalu',
  EmailInfo2: "et d'autres informations relatives aux produits",

  // What a new device is called
  DefaultName_DaluSwitch: english.DefaultName_DaluSwitch,
  DefaultName_DaluMotion: english.DefaultName_DaluMotion,
  DefaultName_DaluLightSwitch: english.DefaultName_DaluLightSwitch,
  DefaultName_DaluOrlant: english.DefaultName_DaluOrlant,
  DefaultName_DaluSlowCooker: `Mijoteuse${brands.RododOdo}`,
  DefaultName_DaluHeaterA: `Radiateur${brands.Videro}`,
  DefaultName_DaluHeaterB: `Radiateur${brands.Videro}`,
  DefaultName_DaluAirPurifier: `Purificateur d air${brands.Videro}`,
  DefaultName_DaluHumidifier: `Humidificateur${brands.Videro}`,
  DefaultName_DaluHumidifierB: `Humidificateur${brands.Videro}`,
  DefaultName_DaluCoffeeMaker: `Cafetière${brands.ZuRodaze}`,

  // Rules that wait for a firmware update
  DaluDeviceTuneUp: "L'application Dalu doit &ecirc;tre mise &agrave; jour\u00A0!",
  RuleOverlayMessage:
    'Vos règles fonctionnent toujours, mais vous devez mettre à jour le micrologiciel de vos appareils Dalu pour les consulter ou les modifier.',

  // Menu bar and buttons
  More: 'Plus',
  Devices: 'Appareils',
  Menu: 'Menu',
  Edit: 'Modifier',
  Reset: 'Réinitialiser',
  Save: 'Enregistrer',
  TryAgain: 'Réessayer',
  Later: 'Plus tard',

  // Alerts
  InvalidName_AlertMessage:
    " Saisissez un nom de 30 caractères au maximum, composé uniquement de lettres, de chiffres, d'espaces, de tirets, de points ou de traits de soulignement.",
  EmptyName_AlertMessage: 'Veuillez saisir un nom.',
  FailedToSetNameAndIcon_AlertMessage: "Impossible de modifier le nom et l'icône. Veuillez réessayer.",
  FailedToSetName_AlertMessage: 'Impossible de modifier le nom. Veuillez réessayer.',
  FailedToSetIcon_AlertMessage: "Impossible de modifier l'icône. Veuillez réessayer.",
  InvalidCharsInPassword:
    "Désolé, Dalu n'accepte pas pour le moment les mots de passe contenant l'un de ces caractères\u00A0: , &lt;espace&gt; `",
  RuleCantBeSaved:
    "Impossible d'enregistrer cette règle pour le moment. Vérifiez l'état de tous vos appareils Dalu.",
  DeviceCustomIcons:
    'Désolé, les icônes personnalisées ne sont pas encore prises en charge. Recherchez les mises à jour sur le Play Store.',
};
