/*
 * Contains the French texts for listing, creating and editing rules: timers, motion, power sensing
 * and Away Mode, with their days, times, sensitivity levels and error messages. Many are fragments
 * that are completed with a value, so each has to remain grammatical once a time or duration is
 * inserted. A single entry, ruleEventsLogLabel, comes from the English table; the rest are
 * literals. A few carry entities or line break tags and need HTML rendering.
 */
import { texts as english } from '../en.ts';

/**
 * Keep %@ in every reworded sentence that has it. TurnOnAt with 7:30 gives S'allume à 7:30, and
 * RuleDetail_AfterMotionStopsTurnsOff with 5 minutes gives S'éteint 5 minutes après la fin du
 * mouvement; the inserted duration therefore has to bring its own unit. In
 * RuleOverridenDataWithVariable the value is the name of the rule. EnableOverriddenRuleInstruction
 * quotes the state shown by RuleStateOverridden, Interrompue, so both must change together.
 * DailyDetails equals WeekdaysDetails and WeekendsDetails joined by a hyphen, and uses the same
 * abbreviations as the Short day names. The rule descriptions include their quotation marks as
 * part of the text.
 */
export const rules = {
  RuleConflict: 'Conflit de règles',
  RuleDuplicate: 'Règle en double',
  learnmorestring: 'En savoir plus',
  NoRulesCreated: 'Aucune règle pour le moment',
  MaxRuleFileSizeMessage: "Vous avez atteint le nombre maximal de règles. Veuillez d'abord en supprimer une.",
  TriggerredBy: 'Déclenchée par',

  // While motion is sensed, and after it stops
  AfterMotionOn: 'Allumer',
  AfterMotionOff: 'Éteindre',
  AfterMotionNothing: 'Aucune action',
  AfterMotionDurationOneMinute: '1 minute',
  AfterMotionDurationFiveMinute: '5 minutes',
  AfterMotionDurationTenMinute: '10 minutes',
  AfterMotionDurationFifteenMinute: '15 minutes',
  AfterMotionDurationThirtyMinute: '30 minutes',
  AfterMotionDurationOneHour: '1 heure',
  AfterMotionStops: 'Après la fin du mouvement',
  AfterMotionStops_Title: 'Après la fin du mouvement',

  // One rule
  CreateRuleTitle: 'Créer une règle',
  RuleDetailsTitle: 'Détails de la règle',
  RuleEnable: 'Activer la règle',
  RuleDisable: 'Désactiver la règle',
  RuleDelete: 'Supprimer la règle',
  NoRuleCreationPossibleMessage: 'Vous devez configurer un appareil Dalu avant de pouvoir créer une règle.',
  RuleStateDisabled: 'Désactivée',
  RuleStateActive: 'Active',
  RuleStateOverridden: 'Interrompue',

  // What it does
  RuleDetailsSwitchTurnsOn: 'Allumer',
  RuleDetailsSwitchTurnsOff: 'éteindre',
  TurnOnOff: 'Allumer/éteindre',
  TurnOnAt: "S'allume à %@",
  TurnOffAt: "S'éteint à %@",
  RuleDetail_EndTimeOff: "et s'éteint à %@",
  RuleDetail_EndTimeOn: "et s'allume à %@",
  hour: 'heure',
  minute: 'minute',
  minutes: 'minutes',
  StaysOn: 'Reste allumé',
  StaysOff: 'Reste éteint',

  // Kinds of rules
  SimpleRuleText: 'Règle simple',
  SimpleRuleDescription: '"Allumer ou éteindre des appareils à une heure donnée."',
  TimerRuleDescription: '"Allumer des appareils à une heure et les éteindre à une autre."',
  SensorRuleText: 'Règle de mouvement',
  SensorRuleDescription: '"Allumer ou éteindre des appareils quand un mouvement est détecté."',
  WhatIsThis: "De quoi s'agit-il\u00A0?",

  // Away Mode
  Away_Mode_Rules: 'Règles du mode Absent',
  Away_Mode: 'Mode Absent',
  ToMakeItLookDaluHouseSittr: 'Pour simuler une présence chez vous, Dalu allume et éteint vos lumières.',

  // Before a rule is saved
  IdenticalTimeNotification: "Réglez l'heure de fin pour qu'elle soit postérieure à l'heure de début.",
  IdenticalTimeHeader: "Heures de marche et d'arrêt identiques",

  // Sensing power
  ruleEventsLogLabel: english.ruleEventsLogLabel,
  NewSensingPowerRuleTitle: 'Détection de consommation',

  // Times and days
  Time: 'Heure',
  StartTime: 'Heure de début',
  EndTime: 'Heure de fin',
  AllDay: 'Toute la journée',
  SelectTimeDayTitle: 'Heure de début, jours',
  EditDaysTitle: 'Modifier les jours',
  SelectIndividualDays: 'Sélectionner certains jours',
  Daily: 'Quotidien',
  Weekdays: 'Jours de la semaine (Lun-Ven)',
  Weekends: 'Week-ends (Sam-Dim)',
  WeekdaysNoDetails: 'Jours de la semaine',
  WeekendsNoDetails: 'Week-ends',
  Days: 'Jours',
  Mondays: 'Le lundi',
  Tuesdays: 'Le mardi',
  Wednesdays: 'Le mercredi',
  Thursdays: 'Le jeudi',
  Fridays: 'Le vendredi',
  Saturdays: 'Le samedi',
  Sundays: 'Le dimanche',
  MondayShort: 'Lun',
  TuesdayShort: 'Mar',
  WednesdayShort: 'Mer',
  ThursdayShort: 'Jeu',
  FridayShort: 'Ven',
  SaturdayShort: 'Sam',
  SundayShort: 'Dim',

  // Ranges of days
  WeekdaysDetails: 'Lun-Mar-Mer-Jeu-Ven',
  WeekendsDetails: 'Sam-Dim',
  DailyDetails: 'Lun-Mar-Mer-Jeu-Ven-Sam-Dim',

  // Titles
  Rule: 'Article',
  RulesListTitle: 'Règles',
  NewRuleSensorRuleTitle: 'Nouvelle règle de mouvement',
  EditRuleSensorRuleTitle: 'Modifier la règle de mouvement',
  EditRuleVantorRuleTitle: 'Modifier la règle du détecteur Vantor',
  NewRuleTimerRuleTitle: 'Nouvelle règle de minuterie',
  NewTimeIntervalRuleTitle: "Selon l'heure, le lever/coucher du soleil",
  NewVantorRuleTitle: 'Avec détecteur Vantor',
  NewRuleSimpleRuleTitle: 'Nouvelle règle simple',
  NewRuleEditRuleTitle: 'Modifier la règle',
  EditTimerRuleEditRuleTitle: 'Modifier la règle de minuterie',
  NewRuleNewRuleTitle: 'Nouvelle règle',
  EditNotificationRule: 'Modifier la règle de notification',

  // Choosing what happens
  WhatHappens: 'Action',
  SelectSwitches: 'Sélectionner des appareils',
  DummyRuleName: 'Ma règle',
  EnableOverriddenRuleInstruction:
    'Pour relancer une règle «\u00A0Interrompue\u00A0», désactivez-la puis réactivez-la.',

  NewAwayModeRule: 'Nouvelle règle du mode Absent',

  // Editor labels
  SwitchActionTurnOn: 'Allumer',
  SwitchActionTurnOff: '&eacute;teindre',
  SwitchActionNothing: 'Aucune action',
  SelectSensor: 'Sélectionner des détecteurs',
  Sensors: 'Détecteurs',
  If: 'Si',
  RuleName: 'Nom de la règle',
  When: 'Quand',
  SetStartAndEndTimes: 'Choisir les heures de début et de fin',
  SetTimeSimpleRule: 'Choisir une heure',
  EditSensitivity: 'Modifier la sensibilité',
  EnableRulesSectionTitle: ' Règles activées',
  DisableRulesSectionTitle: ' Règles désactivées',

  // A device is missing or busy
  WaitForDeviceUpdatingFirmware:
    "Impossible d'enregistrer la règle. Veuillez patienter pendant que votre appareil met à jour son micrologiciel.",
  DeviceNotFound: 'Appareil introuvable',
  DevicesNotListed:
    "Impossible d'afficher certains de vos appareils pour le moment. Vérifiez votre connexion et réessayez.",
  RuleNotSaved: "Impossible d'enregistrer la règle.",
  SwitchNotFound: 'Interrupteur introuvable',
  SensorNotPresent: 'Détecteur introuvable',

  // How long after motion
  RuleDetail_AfterMotionStopsStaysOff: 'Reste éteint pendant %@ <br>après la fin du mouvement',
  RuleDetail_AfterMotionStopsStaysOn: 'Reste allumé pendant %@ <br>après la fin du mouvement',
  RuleDetail_AfterMotionStopsTurnsOff: "S'éteint %@ après la fin du mouvement",
  RuleDetail_AfterMotionStopsTurnsOn: "S'allume %@ après la fin du mouvement",

  RuleOverridenALertTitle: 'Règle interrompue',
  RuleOverridenDataWithVariable:
    "Un ancien micrologiciel a interrompu '%@'. La règle reprendra à minuit, ou vous pouvez la relancer dans l'onglet Règles. Mettez à jour le micrologiciel pour que cela ne se reproduise pas.",
  Continue_string: 'Continuer',

  // Motion sensitivity
  High: 'Élevée',
  VeryHigh: 'Très élevée',
  Medium: 'Moyenne',
  Low: 'Faible',
  Sensitivity: 'Sensibilité',
  Immediate: '(immédiat)',
  Waitfor2sec: '(après 2 secondes de mouvement)',
  Waitfor10sec: '(après 10 secondes de mouvement)',
  Waitfor30sec: '(après 30 secondes de mouvement)',
  RulesNotOpened: "Impossible d'ouvrir vos règles pour le moment. Vérifiez votre connexion et réessayez.",
  RulesMayBeOld:
    "Impossible d'afficher les règles les plus récentes pour le moment. Voici celles de ce téléphone. Vérifiez votre connexion et réessayez.",
  RuleState: 'État',
  RuleWaitsForFirmware: "En attente d'une mise à jour du micrologiciel",
  Afterwards: 'Ensuite',
  AfterwardsTurnsOff: "S'éteint %@ après",
  AfterwardsTurnsOn: "S'allume %@ après",
};
