/**
 * Gives the French wording for rules that follow the clock or the sun, and for the location they
 * depend on. Sentences needed under more than one key are constants above the object, so one edit
 * changes each place that uses them.
 */
const untilThen = "Votre règle sera désactivée jusqu'à ce que la mise à jour soit terminée.";

/**
 * Three keys share this sentence, so it has to make sense both as an explanation and as a request
 * for access to the location.
 */
const locationNeeded =
  'Pour allumer ou éteindre vos appareils au lever et au coucher du soleil, Dalu doit connaître leur emplacement.';

/**
 * Two keys share this text; %@ stands for the chosen city.
 */
const citySelected =
  "'%@' est maintenant l'emplacement de vos appareils. Vous pouvez le modifier dans les paramètres.";

/**
 * The offsets carry a break tag to split them over two lines, so they need to be shown as HTML.
 * Both firmware alerts end with the shared sentence about the disabled rule.
 */
export const timing = {
  sun: 'soleil',
  time: 'heure',
  Start: 'Début',
  End: 'Fin',
  SunSet: 'Coucher',
  SunRise: 'Lever',

  // Before and after sunrise and sunset
  Exactly: 'exactement',
  FifteenMinsBefore: '15 min<br>avant',
  ThirtyMinsBefore: '30 min<br>avant',
  FortyFiveMinsBefore: '45 min<br>avant',
  FifteenMinsAfter: '15 min<br>après',
  ThirtyMinsAfter: '30 min<br>après',
  FortyFiveMinsAfter: '45 min<br>après',
  Custom: 'Personnalisé\u00A0',

  // Where the devices are
  locationLabel: 'Emplacement',
  LocationPrompt: 'Recherchez et sélectionnez votre ville.',
  ValidatingCity: 'Recherche de votre ville...',
  NoCityFound: 'Ville introuvable. Vérifiez le nom et réessayez.',
  CitySelectedMessage: citySelected,
  youHaveSetTheLocation: citySelected,
  changingLocationNotSupported:
    "Il n'est pas encore possible de changer l'emplacement. Surveillez les prochaines mises à jour.",
  sunriseRuleInfo: locationNeeded,
  turnYourDevicesOnOrOff: locationNeeded,
  askAllowAccessLocation: locationNeeded,
  dontAllow: 'Ne pas autoriser',

  // Old firmware
  FirmwareNotSupportingForSunsetAlert: `Le micrologiciel de vos appareils doit être mis à jour pour qu'ils puissent suivre le lever et le coucher du soleil. ${untilThen}`,
  FirmwareNotSupportingForMotionAlert: `Le micrologiciel de votre Dalu Motion doit être mis à jour pour qu'il fonctionne avec Dalu Light Switch. ${untilThen}`,
  SetLocationAtHome:
    "Dalu utilise l'emplacement de votre téléphone comme celui de votre domicile. Veuillez le définir lorsque vous êtes chez vous.",
  NoSunTimes:
    'Les heures de lever et de coucher du soleil sont introuvables pour votre position. Veuillez choisir une heure.',
};
