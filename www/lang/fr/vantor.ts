/*
 * Gives the French wording for the Vantor module: its switch and sensor settings, the notices
 * shown while its rules are disabled, and a run of short waiting messages. The waiting messages go
 * through three stages, from looking up the firmware, to looking for rules, to sorting them out.
 */
import { texts as english } from '../en.ts';

/**
 * An open sensor is worded as not triggered and a closed one as triggered; swapping the two would
 * report the opposite state. SensorPresent and its counterpart are plain yes and no answers, so
 * they need a question or label beside them. The waiting messages are light in tone and give no
 * figures, so none of them promises a duration. Spaces at the start of a value are part of the
 * string and survive only if an edit keeps them.
 */
export const vantor = {
  SwitchType: english.SwitchType,
  SwitchToggle: 'Bascule',
  SwitchMomentaryConnection: ' Contact momentané',
  SwitchMomentary: 'Momentané',
  Sensor: english.Sensor,
  Switch: english.Switch,
  SensorOpen: 'Détecteur non déclenché',
  SensorClosed: 'Détecteur déclenché',
  SensorPresent: 'Oui',
  SensorNotPresentVantor: 'Non',
  VantorSensorRule: 'Règle du détecteur Vantor\t',

  DisablingDaluVantorRules: 'Désactivation des règles Vantor',
  AllVantorRuleDisabled:
    "Toutes les règles qui utilisent l'interrupteur de ce Vantor seront désactivées. Cela peut prendre quelques minutes.",
  DisablingSensorRules: 'Désactivation des règles du détecteur',
  AllVantorSensorRuleDisabled:
    'Toutes les règles qui utilisent le détecteur de ce Vantor seront désactivées. Cela peut prendre quelques minutes.',
  NewVantorSensorNotificationRule: 'Nouvelle règle de notification du détecteur Vantor',
  DeletingVantorRule: 'Suppression de la règle Vantor...',

  // Looking up the firmware
  FetchingVersionInformation: 'Récupération des informations de version…',
  StandBy: 'Un instant…',
  DeterminingFirmwareVersion: 'Identification de la version du micrologiciel…',
  GettingTheVersionInformation: 'Lecture des informations de version…',
  StillGatheringTheFacts: 'La collecte continue…',
  SortingOutTheFacts: 'Tri des informations…',
  PuttingFactsInOrderBySuit: 'On range les cartes par couleur…',
  JustAboutThere: 'On y est presque…',
  Tidying_up: 'Un peu de rangement…',
  AllRightHereItComes: 'Voilà, ça arrive…',
  HopeYouReady: 'Tenez-vous prêt\u00A0!',

  // Looking for rules
  CheckingExistingRules: 'Vérification des règles existantes…',
  RulesMeantTolooked: "Ces règles méritent un coup d'œil…",
  HowManyRulesThere: 'Mais combien y a-t-il de règles\u00A0?',
  StillLooking: 'La recherche continue…',
  TheyHaveAroundSomewhere: 'Elles ne doivent pas être bien loin…',
  Maybeoverhere: 'Peut-être par ici…',
  OKPullingHere: 'Les voilà, on les récupère…',
  GettingGoodFeelingAboutThis: 'Ça se présente bien…',
  NotLonger: 'Ce ne sera plus long…',
  BeRightWithYou: 'Nous sommes à vous tout de suite…',

  // Sorting them out
  ReconcilingVersionAndRules: 'Comparaison de la version et des règles…',
  LookingForConflicts: 'Recherche de conflits…',
  ConsideringRulesToDisable: 'Choix des règles à désactiver…',
  PuttingEverythingInOrder: 'On remet tout en ordre…',
  HopeYouGettingReady: 'Préparez-vous…',
  RoundingThirdAndHeadingForHome: ' Dernière ligne droite…',
  RidingOffIntoTheSunset: 'En route vers le soleil couchant…',
  FinishingUp: 'Dernières retouches…',
  Almost: 'Presque…',
  ThatAboutDoesIt: 'Et voilà\u00A0!',
};
