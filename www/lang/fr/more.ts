/*
 * Supplies the French texts behind the Plus menu: remote access status, help and feedback, the
 * problem report form with its validation messages, IFTTT activation, email alerts and firmware
 * updates. Five entries, product names and IFTTT among them, are taken from the English table when
 * the module loads; the others are written out here. The strings are wording alone, so the limits
 * they quote have to be kept in step with the checks and timings they describe.
 */
import { texts as english } from '../en.ts';

/**
 * Two kinds of placeholder occur and neither may be lost in a rewording. InvalidEmailMessage has
 * %@ where the rejected address goes. ReportaProblem_Thankyou_Suggession has [0] for the problem
 * and [1] for the product: with Configuration and Cafetière it speaks of problèmes de
 * Configuration avec Cafetière. It ends in a space, so text placed after it stays apart.
 * ThisPINIsValidFor30MinutesBeginning also ends in a space, for the starting time: a PIN that
 * begins at 14:05 runs until 14:35. FormFieldMin7DigitReq names a minimum, so a number with
 * exactly 7 digits satisfies it.
 */
export const more = {
  NoSwitchesAndSensors_string: 'Aucun interrupteur ni détecteur trouvé',
  TavrelNotPresent: 'Tavrel introuvable',

  // Menu
  NewFirmwareAvailable: 'Nouveau micrologiciel disponible',
  FirmwareUpdating: 'Mise à jour du micrologiciel...',
  RemoteAccess: 'Accès à distance',
  Enabled: 'Activé',
  NotEnabled: 'Non activé',
  SettingsAndAbout: 'Paramètres et à propos',
  HelpCenter: "Centre d'aide",
  ConnectToIFTTT: 'Se connecter à IFTTT',
  GenerateIFTTTPIN: 'Générer un code PIN IFTTT',
  SetUpAnotherDevice: 'Configurer un autre appareil',
  TellUsWhatYouThink: 'Donnez-nous votre avis',
  Unable_To_Generate_Pin: 'Impossible de générer un code PIN. Veuillez réessayer plus tard.',
  Users: 'Utilisateurs',
  DaluHelp: 'Aide Dalu',
  DaluCommunity: 'Communauté Dalu',
  SupportArticles: "Articles d'assistance",
  CategoryAddDaluDevice: 'Ajouter un appareil Dalu',
  CategorySupportFeedback: 'Assistance et commentaires',

  // Feedback
  RateDaluontheAppStore: 'Noter Dalu',
  ReportaProblem: 'Signaler un problème',
  NotRateNow: 'Pas maintenant',
  Feedback: 'Commentaires',
  ReportaProblem_Thankyou_Heading: 'Merci\u00A0!',
  ReportaProblem_Thankyou_Acknowledgement: 'Notre service client vous contactera sous 24\u00A0heures.',
  ReportaProblem_Thankyou_Suggession:
    "Trouvez la solution à vos problèmes de [0] avec [1] grâce à notre rubrique d'assistance ",
  ReportaProblem_Thankyou_ExternalLink: "Consulter notre centre d'assistance",

  // What the feedback form finds wrong
  FormFieldRequired: 'Obligatoire.',
  FormFieldSelectRequired: 'Obligatoire.',
  FormFieldInvalidFullName: 'Veuillez saisir un nom sans caractères spéciaux.',
  FormFieldInvalidEmail: 'Veuillez saisir une adresse e-mail de la forme nom@example.com.',
  FormFieldInvalidPhone: 'Veuillez saisir un numéro de téléphone valide.',
  FormFieldMin7DigitReq: 'Un numéro de téléphone doit comporter au moins 7\u00A0chiffres.',

  // What the feedback form asks
  ReportaProblem_Product: 'Produit',
  ReportaProblem_Product_Switch: 'Interrupteur',
  ReportaProblem_Product_Motion: 'Détecteur de mouvement',
  ReportaProblem_Product_Orlant: english.ReportaProblem_Product_Orlant,
  ReportaProblem_Product_LightSwitch: 'Interrupteur mural',
  ReportaProblem_Product_LEDBulb: 'Ampoule LED',
  ReportaProblem_Product_Vantor: english.ReportaProblem_Product_Vantor,
  ReportaProblem_Product_CoffeeMaker: 'Cafetière',
  ReportaProblem_Product_Humidifier: 'Humidificateur',
  ReportaProblem_Product_Heater: 'Radiateur',
  ReportaProblem_Product_Purifier: "Purificateur d'air",
  ReportaProblem_Product_Cooker: 'Mijoteuse',
  ReportaProblem_Product_App: 'Appli Dalu',
  ReportaProblem_Product_Link: english.ReportaProblem_Product_Link,
  ReportaProblem_Product_MultipleProducts: 'Plusieurs produits',
  ReportaProblem_Problem: 'Problème',
  ReportaProblem_Problem_RemoteAccess: 'Accès à distance',
  ReportaProblem_Problem_LocalAccess: 'Accès local',
  ReportaProblem_Problem_RulesNotWorking: 'Règles qui ne fonctionnent pas',
  ReportaProblem_Problem_IFTTT: english.ReportaProblem_Problem_IFTTT,
  ReportaProblem_Problem_Setup: 'Configuration',
  ReportaProblem_Problem_ProductQuestion: ' Question produit',
  ReportaProblem_YourName: 'Votre nom',
  ReportaProblem_Email: 'E-mail',
  ReportaProblem_Comment: 'Décrivez-nous votre problème (facultatif)',
  ReportaProblem_Phone: 'Téléphone (pour une réponse plus rapide)',

  // IFTTT
  IFTTT: english.IFTTT,
  ManagemMyDaluChannels: 'Gérer mes chaînes Dalu',
  ActivateOnIFTTT: 'Activer sur IFTTT',
  ThisPINIsValidFor30MinutesBeginning: 'Ce code PIN est valable 30 minutes à partir de ',
  Error: 'Erreur',
  GENERATENEWPIN: 'GÉNÉRER UN NOUVEAU CODE PIN',
  MoreInformationOnIFTTT: "Plus d'informations sur IFTTT",
  YourTemporaryDaluActivationPIN: "Votre code PIN d'activation Dalu temporaire\u00A0:",

  // Email
  Optional: 'Facultatif',
  InvalidEmailAlert: 'Adresse e-mail non valide',
  InvalidEmailMessage: "%@ ne semble pas être une adresse e-mail valide. Vérifiez l'adresse et réessayez.",
  TheDeviceCannotSendEmail: "L'appareil ne peut pas envoyer d'e-mail",

  // Firmware
  AcceptAndUpgrade: 'Accepter et mettre à jour',
  FirmwareUpgrade_string: 'Mise à jour du micrologiciel',
  UpgradeForAllSwitches_string:
    'Cette mise à jour concerne tous vos interrupteurs, détecteurs et appareils connectés.',
  UpdateNow: 'Mettre à jour',
  NotNow: 'Pas maintenant',
  ReleaseNotes: 'Notes de version',
  UpdateCompleteTitle: 'Mise à jour terminée',
  UpdateCompleteData: 'Tous vos appareils Dalu sont en pleine forme et utilisent le dernier micrologiciel.',
  Hooray: 'Hourra\u00A0!',
  UpdateFailedTitle: 'Échec de la mise à jour',
  UpdateFailedData: "Certains de vos appareils Dalu n'ont pas pu être mis à jour. Veuillez réessayer.",
};
