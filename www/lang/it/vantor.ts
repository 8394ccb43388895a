export const vantor = {
  SwitchType: 'Tipo di interruttore',
  SwitchToggle: 'Acceso/Spento',
  SwitchMomentaryConnection: 'Contatto momentaneo',
  SwitchMomentary: 'Momentaneo',
  Sensor: 'Sensore',
  Switch: 'Interruttore',
  SensorOpen: 'Sensore non attivato',
  SensorClosed: 'Sensore attivato',
  SensorPresent: 'Sì',
  SensorNotPresentVantor: 'No',
  VantorSensorRule: 'Regola sensore Vantor',

  DisablingDaluVantorRules: 'Disabilitazione delle regole Vantor',
  AllVantorRuleDisabled:
    "Tutte le regole che usano l'interruttore di questo Vantor saranno disabilitate. Può richiedere qualche minuto.",
  DisablingSensorRules: 'Disabilitazione delle regole del sensore',
  AllVantorSensorRuleDisabled:
    'Tutte le regole che usano il sensore di questo Vantor saranno disabilitate. Può richiedere qualche minuto.',
  NewVantorSensorNotificationRule: 'Nuova regola di notifica del sensore Vantor',
  DeletingVantorRule: 'Eliminazione della regola Vantor...',

  // Looking up the firmware
  FetchingVersionInformation: 'Recupero delle informazioni sulla versione…',
  StandBy: 'Un attimo…',
  DeterminingFirmwareVersion: 'Verifica della versione del firmware…',
  GettingTheVersionInformation: 'Lettura delle informazioni sulla versione…',
  StillGatheringTheFacts: 'Stiamo ancora raccogliendo i dati…',
  SortingOutTheFacts: 'Mettiamo ordine tra i dati…',
  PuttingFactsInOrderBySuit: 'Ordiniamo le carte per seme…',
  JustAboutThere: 'Ci siamo quasi…',
  Tidying_up: 'Una sistemata…',
  AllRightHereItComes: 'Ecco, sta arrivando…',
  HopeYouReady: 'Tieniti pronto…',

  // Looking for rules
  CheckingExistingRules: 'Verifica delle regole esistenti…',
  RulesMeantTolooked: "Queste regole meritano un'occhiata…",
  HowManyRulesThere: 'Ma quante regole ci sono?',
  StillLooking: 'Stiamo ancora cercando…',
  TheyHaveAroundSomewhere: 'Devono essere qui da qualche parte…',
  Maybeoverhere: 'Forse di qua…',
  OKPullingHere: 'Eccole, le recuperiamo…',
  GettingGoodFeelingAboutThis: 'Promette bene…',
  NotLonger: 'Manca poco…',
  BeRightWithYou: 'Siamo subito da te…',

  // Sorting them out
  ReconcilingVersionAndRules: 'Confronto tra versione e regole…',
  LookingForConflicts: 'Ricerca di conflitti…',
  ConsideringRulesToDisable: 'Scelta delle regole da disabilitare…',
  PuttingEverythingInOrder: 'Rimettiamo tutto in ordine…',
  HopeYouGettingReady: 'Preparati…',
  RoundingThirdAndHeadingForHome: "Siamo in dirittura d'arrivo…",
  RidingOffIntoTheSunset: 'Cavalchiamo verso il tramonto…',
  FinishingUp: 'Ultimi ritocchi…',
  Almost: 'Quasi…',
  ThatAboutDoesIt: 'Ecco fatto!',
};
