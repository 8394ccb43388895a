/*
 * Provides the Italian wording for listing, creating, editing and saving rules, from titles and
 * day names to conflict and error messages. Nearly all values are literals; the two temperature
 * units are read from the English table once, while this module loads, so that table must already
 * be initialized by then. An import cycle leading back here could break that order. The texts are
 * a mix of whole sentences, templates with a %@ marker and fragments meant to be joined to other
 * words. No substitution or joining happens here, so whoever shows a text has to know which kind
 * it is.
 */
import { texts as english } from '../en.ts';

/**
 * Each %@ marks where a caller puts a value, and a translation must keep it. With
 * AfterMotionDurationFiveMinute, RuleDetail_AfterMotionStopsTurnsOff becomes "Si spegne 5 minuti
 * dopo la fine del movimento", so the marker may move within the sentence but not vanish. Spaces
 * at the edges count too: "Lun", And and "Mar" give "Lun e Mar", which trimming would turn into
 * "LuneMar". EnableOverriddenRuleInstruction quotes the state shown by RuleStateOverridden,
 * "Interrotta", so reword them together. Several keys share one wording, such as Away_Mode,
 * VacationMode and House_Sitter; changing just one makes the same mode appear under two names.
 */
export const rules = {
  RuleConflict: 'Conflitto tra regole',
  RuleDuplicate: 'Duplicazione regola',
  learnmorestring: 'Scopri di più',
  NoRulesCreated: 'Ancora nessuna regola',
  MaxRuleFileSizeMessage: 'Hai raggiunto il numero massimo di regole. Eliminane prima una.',
  TriggerredBy: 'Attivata da',

  // While motion is sensed, and after it stops
  AfterMotionOn: 'Accendi',
  AfterMotionOff: 'Spegni',
  AfterMotionNothing: 'Non fare nulla',
  OnThenOff_IfNoMotion: "Accendi, poi spegni se non c'è movimento",
  AfterMotionDurationOneMinute: '1 minuto',
  AfterMotionDurationFiveMinute: '5 minuti',
  AfterMotionDurationTenMinute: '10 minuti',
  AfterMotionDurationFifteenMinute: '15 minuti',
  AfterMotionDurationThirtyMinute: '30 minuti',
  AfterMotionDurationOneHour: '1 ora',
  AfterMotionStops: "Quando non c'è movimento",
  AfterMotionStops_Title: "Quando non c'è movimento",

  // Power sensed
  RuleOn: 'Alimentazione attiva',
  RuleOff: 'Alimentazione disattivata',
  RuleIsOnFor: "L'alimentazione è attiva per...",
  RuleIsOnForWODots: "L'alimentazione è attiva per",

  // One rule
  CreateRuleTitle: 'Crea regola',
  RuleDetailsTitle: 'Dettagli della regola',
  RuleEnable: 'Abilita regola',
  RuleDisable: 'Disabilita regola',
  RuleDelete: 'Elimina regola',
  NoRuleCreationPossibleMessage: 'Per creare una regola devi prima configurare un dispositivo Dalu.',
  RuleStateDisabled: 'Disabilitata',
  RuleStateActive: 'Attiva',
  RuleStateOverridden: 'Interrotta',

  // What it does
  RuleDetailsSwitchTurnsOn: 'ACCENDE',
  RuleDetailsSwitchTurnsOff: 'SPEGNE',
  TurnOnOff: 'Accendi/Spegni',
  AutoOff: 'Spegnimento automatico',
  AfterOnFOR: 'Dopo essere rimasto acceso per',
  TurnOnAt: 'Si accende alle %@',
  TurnOffAt: 'Si spegne alle %@',
  RuleDetail_EndTimeOff: 'e si spegne alle %@',
  RuleDetail_EndTimeOn: 'e si accende alle %@',
  hour: 'ora',
  minute: 'minuto',
  minutes: 'minuti',
  StaysOn: 'Rimane acceso',
  StaysOff: 'Rimane spento',

  // Kinds of rules
  SimpleRuleText: 'Regola semplice',
  SimpleRuleDescription: '"Accendi o spegni i dispositivi a un orario stabilito."',
  TimerRuleDescription: '"Accendi i dispositivi a un orario e spegnili a un altro."',
  SensorRuleText: 'Regola di movimento',
  NewMotionRuleTitle: 'Con il movimento',
  SensorRuleDescription: '"Accendi o spegni i dispositivi quando viene rilevato un movimento."',
  Motion: 'movimento',
  WhatIsThis: "Che cos'è?",

  // Away Mode
  Away_Mode_Rules: 'Regole della modalità Assente',
  Away_Mode: 'Modalità Assente',
  VacationMode: 'Modalità Assente',
  DontWorryDaluHouseSitter: 'Non preoccuparti, alla tua casa pensa Dalu.',
  ToMakeItLookDaluHouseSittr: 'Per far sembrare che ci sia qualcuno in casa, Dalu accende e spegne le luci.',

  // Before a rule is saved
  FirmwareCheck: 'Verifica del firmware...',
  IdenticalTimeNotification: "Imposta un'ora di fine successiva all'ora di inizio.",
  IdenticalTimeHeader: 'Orari di accensione e spegnimento identici',
  noSensorsDetectedHeader: 'Nessun sensore trovato',
  noSensorsDetectedText: 'Configura prima un sensore, poi crea questa regola.',

  // Sensing power
  ruleEventsLogLabel: 'Registro',
  SensingPowerRuleText: 'Regola di consumo',
  SensingPowerRuleDescription: '"Accendi o spegni i dispositivi quando viene rilevato un consumo."',
  NotifySensingPowerRuleText: 'Regola di notifica del consumo',
  NewSensingPowerRuleTitle: 'Rilevamento del consumo',
  NotifySensingPowerRuleDescription: 'Ricevi una notifica quando viene rilevato un consumo.',
  NewSensorPowerRuleTitle: 'Con il movimento',

  // Times and days
  Time: 'Ora',
  StartTime: 'Ora di inizio',
  EndTime: 'Ora di fine',
  AllDay: 'Tutto il giorno',
  SelectTimeDayTitle: 'Ora di inizio, giorni',
  EditDaysTitle: 'Modifica i giorni',
  SelectIndividualDays: 'Seleziona i singoli giorni',
  Daily: 'Quotidiano',
  Weekdays: 'Giorni feriali (Lun - Ven)',
  Weekends: 'Weekend (Sab - Dom)',
  WeekdaysNoDetails: 'Giorni feriali',
  WeekendsNoDetails: 'Weekend',
  Days: 'Giorni',
  Mondays: 'Ogni lunedì',
  Tuesdays: 'Ogni martedì',
  Wednesdays: 'Ogni mercoledì',
  Thursdays: 'Ogni giovedì',
  Fridays: 'Ogni venerdì',
  Saturdays: 'Ogni sabato',
  Sundays: 'Ogni domenica',
  MondayShort: 'Lun',
  TuesdayShort: 'Mar',
  WednesdayShort: 'Mer',
  ThursdayShort: 'Gio',
  FridayShort: 'Ven',
  SaturdayShort: 'Sab',
  SundayShort: 'Do',

  // Ranges of days
  WeekdaysDetails: 'Lun - Mar - Mer - Gio - Ven',
  WeekendsDetails: 'Sab - Dom',
  DailyDetails: 'Lun - Mar - Mer - Gio - Ven - Sab - Dom',

  // Titles
  Rule: 'Regola',
  RulesListTitle: 'Regole',
  NewRuleSensorRuleTitle: 'Nuova regola di movimento',
  NewRuleVantorRuleTitle: 'Nuova regola sensore Vantor',
  EditRuleSensorRuleTitle: 'Modifica regola di movimento',
  EditRuleVantorRuleTitle: 'Modifica regola sensore Vantor',
  EditCountdownTimerRule: 'Modifica timer di spegnimento',
  NewRuleTimerRuleTitle: 'Nuova regola timer',
  NewTimeIntervalRuleTitle: 'In base a orario, alba/tramonto',
  NewCountdownTimerRuleTitle: 'Con il timer di spegnimento',
  NewVantorRuleTitle: 'Con il sensore Vantor',
  NewRuleSimpleRuleTitle: 'Nuova regola semplice',
  NewRuleEditRuleTitle: 'Modifica regola',
  EditTimerRuleEditRuleTitle: 'Modifica regola timer',
  EditAwayModeRuleEditRuleTitle: 'Modifica regola modalità Assente',
  NewRuleNewRuleTitle: 'Nuova regola',
  NewCountdownRuleTitle: 'Timer di spegnimento',
  NewNotificationRuleTitle: 'Nuova regola di notifica',
  EditNotificationRule: 'Modifica regola di notifica',
  NewTimerRuleTitle: 'Nuova regola timer',
  FobPresenceRuleTitle: 'Con il sensore Casa/Assente',
  FobPresenceNotifyRuleTitle: 'Quando qualcuno arriva o esce',

  // Choosing what happens
  WhatHappens: 'Che cosa succede',
  SelectSwitches: 'Seleziona i dispositivi',
  SelectOrlants: 'Seleziona Orlant',
  Select: 'Seleziona',
  ControlledSwitches: 'Dispositivi controllati',
  DummyRuleName: 'La mia regola',
  EnableOverriddenRuleInstruction:
    "Per riavviare una regola 'Interrotta', disabilitala e poi abilitala di nuovo.",
  OnThen: 'Accendi, poi',
  OnWithMotion: 'Accendi con il movimento',
  OnOffImmediately: 'Spegni subito',
  OnDontTurnOff: 'Non spegnere',

  // Joined to what stands before them
  And: ' e ',
  spaceDayDot: ' giorno.',
  spaceDaysDot: ' giorni.',

  NewHouseSitterRule: 'Nuova regola modalità Assente',
  House_Sitter: 'Modalità Assente',
  MakeItLookLikeSomeoneIsHome: 'Fai sembrare che ci sia qualcuno in casa',
  NewAwayModeRule: 'Nuova regola modalità Assente',

  // What a rule is called until it gets a name
  NewTimerRule: 'Nuova regola timer',
  NewMotionRule: 'Nuova regola di movimento',
  NewVantorSensorRule: 'Nuova regola sensore Vantor',
  OrlantNotificationRule: 'Nuova regola di notifica di Orlant',
  MotionNotificationRule: 'Nuova regola di notifica del Sensore di movimento',
  VantorNotificationRule: 'Nuova regola di notifica di Vantor',

  // Editor labels
  SwitchActionTurnOn: 'Accende',
  SwitchActionTurnOff: 'Spegne',
  SwitchActionNothing: 'Non fare nulla',
  SelectSensor: 'Seleziona i sensori',
  Sensors: 'Sensori',
  If: 'Se',
  RuleName: 'Nome della regola',
  Message: 'Messaggio',
  HowOften: 'Con che frequenza',
  MaxFrequency: 'Frequenza massima',
  NotifyMe: 'Avvisami',
  NotificationDescription: 'Ricevi una notifica quando succede qualcosa in casa.',
  When: 'Quando',
  SetStartAndEndTimes: "Imposta l'ora di inizio e di fine",
  SetTimeSimpleRule: 'Imposta un orario',
  PleaseSelectDevices: 'Seleziona Interruttori Dalu o Dalu Orlant',
  NoMoreThanEvery: 'Al massimo ogni:',
  EditSensitivity: 'Modifica la sensibilità',
  EnableRulesSectionTitle: '  Abilita regole',
  DisableRulesSectionTitle: '  Disabilita regole',

  // A device is missing or busy
  WaitForDeviceUpdatingFirmware:
    'Impossibile salvare la regola. Attendi che il dispositivo finisca di aggiornare il firmware.',
  DeviceNotFound: 'Dispositivo non trovato',
  DevicesNotListed:
    'Al momento non è possibile mostrare alcuni dispositivi. Controllare la connessione e riprovare.',
  RuleNotSaved: 'Impossibile salvare la regola.',
  SwitchNotFound: 'Interruttore non trovato',
  SensorNotPresent: 'Sensore non trovato',
  OrlantNotPresent: 'Orlant non trovato',
  VantorNotPresent: 'Vantor non trovato',

  // Temperature unit
  degreesCelsius: english.degreesCelsius,
  degreesFahrenheit: english.degreesFahrenheit,

  // How long after motion
  RuleDetail_AfterMotionStopsStaysOff: "Rimane spento per %@ <br>quando non c'è movimento",
  RuleDetail_AfterMotionStopsStaysOn: "Rimane acceso per %@ <br>quando non c'è movimento",
  RuleDetail_AfterMotionStopsTurnsOff: 'Si spegne %@ dopo la fine del movimento',
  RuleDetail_AfterMotionStopsTurnsOn: 'Si accende %@ dopo la fine del movimento',

  RuleOverridenALertTitle: 'Regola interrotta',
  RuleOverridenDataWithVariable:
    "Un firmware obsoleto ha interrotto '%@' La regola riprenderà a mezzanotte, oppure puoi riavviarla nella scheda Regole. Aggiorna il firmware per evitare che accada di nuovo.",
  Continue_string: 'Continua',

  // Motion sensitivity
  High: 'Alta',
  VeryHigh: 'Molto alta',
  Medium: 'Media',
  Low: 'Bassa',
  SensingAllDay: 'Rilevamento tutto il giorno',
  Sensitivity: 'Sensibilità',
  Immediate: '(subito)',
  Waitfor2sec: '(dopo 2 secondi di movimento)',
  Waitfor10sec: '(dopo 10 secondi di movimento)',
  Waitfor30sec: '(dopo 30 secondi di movimento)',
  RulesNotOpened: 'Al momento non è possibile aprire le regole. Controllare la connessione e riprovare.',
  RulesMayBeOld:
    'Al momento non è possibile mostrare le regole più recenti. Queste sono quelle su questo telefono. Controllare la connessione e riprovare.',
  RuleState: 'Stato',
  RuleWaitsForFirmware: 'In attesa di un aggiornamento del firmware',
  Afterwards: 'In seguito',
  AfterwardsTurnsOff: 'Si spegne %@ dopo',
  AfterwardsTurnsOn: 'Si accende %@ dopo',
};
