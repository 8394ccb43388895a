/*
 * Builds the French messages shown when a new rule clashes with an existing one. Each sensor
 * message is an action phrase wrapped in a common sentence, with a time range or the whole day at
 * its end; the notification messages are read from the complete English texts at load. The slots
 * survive all this and are filled later by position, so their order is what the calling code
 * depends on.
 */
import { texts as english } from '../en.ts';

/**
 * Slots come out in reading order: the rule, those inside the action, the sensor, then those
 * inside the time phrase. Moving a phrase would put values in the wrong places without any error.
 * The action needs a conjugated verb, since it follows 'qui'.
 */
const conflict = (action: string, when: string): string =>
  `Cette règle est en conflit avec la règle %@ qui ${action} devant %@ ${when}. Veuillez choisir une autre heure, un autre détecteur ou un autre interrupteur.`;

/**
 * Adds two slots at the end, start and then finish. An action of 'éteint %@ en cas de mouvement'
 * gives 'la règle %@ qui éteint %@ en cas de mouvement devant %@ de %@ à %@', five slots in all.
 * Actions with %d minutes have a sixth, a number in third place; those for 1 minute or 1 hour
 * spell the time out and take no number.
 */
const fromTo = (action: string): string => conflict(action, 'de %@ à %@');

/**
 * Has no time slots, so the same action leaves three: rule, device and sensor. Passing start and
 * finish values as well would leave two unused.
 */
const allDay = (action: string): string => conflict(action, 'toute la journée');

/** The actions that fill a slot are infinitives, so they follow a colon. */
export const conflicts = {
  RuleConflictSimpleAndTimer:
    'Cette règle est en conflit avec la règle %@ qui prévoit\u00A0: %@ %@ à %@. Veuillez choisir une autre heure ou un autre interrupteur.',
  RuleConflictSensorRuleWithMotionON: fromTo('prévoit\u00A0: %@ en cas de mouvement'),
  RuleConflictSensorRuleWithMotionOFF: fromTo('éteint %@ en cas de mouvement'),
  RuleConflictSensorRuleWithMotionNOTHING: fromTo("laisse %@ en l'état en cas de mouvement"),
  RuleConflictSensorRuleWithMotionAllDayON: allDay('prévoit\u00A0: %@ en cas de mouvement'),
  RuleConflictSensorRuleWithMotionAllDayOFF: allDay('éteint %@ en cas de mouvement'),
  RuleConflictSensorRuleWithMotionAllDayNOTHING: allDay("laisse %@ en l'état en cas de mouvement"),
  RuleConflictSensorRuleAfterMotionNOTHING: fromTo("laisse %@ en l'état après la fin du mouvement"),
  RuleConflictSensorRuleAfterMotionAllDayNOTHING: allDay("laisse %@ en l'état après la fin du mouvement"),
  RuleConflictSensorRuleAfterMotionMinutesON: fromTo('allume %@ %d minutes après la fin du mouvement'),
  RuleConflictSensorRuleAfterMotionMinutesOFF: fromTo('éteint %@ %d minutes après la fin du mouvement'),
  RuleConflictSensorRuleAfterMotionOneMinuteON: fromTo('allume %@ 1 minute après la fin du mouvement'),
  RuleConflictSensorRuleAfterMotionOneMinuteOFF: fromTo('éteint %@ 1 minute après la fin du mouvement'),
  RuleConflictSensorRuleAfterMotionOneHourON: fromTo('allume %@ 1 heure après la fin du mouvement'),
  RuleConflictSensorRuleAfterMotionOneHourOFF: fromTo('éteint %@ 1 heure après la fin du mouvement'),
  RuleConflictSensorRuleAfterMotionMinutesAllDayON: allDay('allume %@ %d minutes après la fin du mouvement'),
  RuleConflictSensorRuleAfterMotionMinutesAllDayOFF: allDay('éteint %@ %d minutes après la fin du mouvement'),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayON: allDay('allume %@ 1 minute après la fin du mouvement'),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayOFF: allDay('éteint %@ 1 minute après la fin du mouvement'),
  RuleConflictSensorRuleAfterMotionOneHourAllDayON: allDay('allume %@ 1 heure après la fin du mouvement'),
  RuleConflictSensorRuleAfterMotionOneHourAllDayOFF: allDay('éteint %@ 1 heure après la fin du mouvement'),
  RuleConflictNotifyRule: english.RuleConflictNotifyRule,
  RuleConflictNotifyRuleAllDay: english.RuleConflictNotifyRuleAllDay,
  RuleDuplicateText: "Cette règle est identique à %@. Veuillez la modifier avant de l'enregistrer.",

  // Old firmware, and Away Mode
  FirmwareVerCheckText:
    "Le micrologiciel de vos appareils doit être mis à jour pour qu'ils puissent utiliser le mode Absent. Votre règle sera désactivée jusqu'à ce que la mise à jour soit terminée.",
  HouseSitterRuleConflict: "Vous ne pouvez avoir qu'une seule règle du mode Absent par jour.",
  AwayModeConflictExistRules: 'Les règles existantes sont suspendues lorsque le mode Absent est actif.',
};
