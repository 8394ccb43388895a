/**
 * Holds the Spanish texts for choosing when a rule runs, by clock or by sunrise and sunset, and
 * for setting the location that sun times depend on. Sentences needed in more than one entry are
 * constants above the table. This one closes both firmware alerts.
 */
const untilThen = 'La regla quedará desactivada hasta que termine la actualización.';

/**
 * Shared by sunriseRuleInfo and turnYourDevicesOnOrOff, so both give the same reason for asking.
 */
const locationNeeded =
  'Para encender o apagar sus dispositivos al amanecer y al anochecer, Dalu necesita conocer su ubicación.';

/**
 * With Sevilla in the slot this begins 'Sevilla' es ahora la ubicación, quotes included.
 */
const citySelected = "'%@' es ahora la ubicación de sus dispositivos. Puede cambiarla en los ajustes.";

/**
 * The offset labels break the line between the amount and its direction with a tag, so they need
 * HTML.
 */
export const timing = {
  sun: 'sol',
  time: 'hora',
  Start: 'Inicio',
  End: 'Fin',
  SunSet: 'Anochecer',
  SunRise: 'Amanecer',

  Exactly: 'en punto',
  FifteenMinsBefore: '15 min<br>antes',
  ThirtyMinsBefore: '30 min<br>antes',
  FortyFiveMinsBefore: '45 min<br>antes',
  FifteenMinsAfter: '15 min<br>después',
  ThirtyMinsAfter: '30 min<br>después',
  FortyFiveMinsAfter: '45 min<br>después',
  Custom: 'Personalizado',

  locationLabel: 'Ubicaci&oacute;n',
  Location: 'Ubicaci&oacute;n',
  LocationPrompt: 'Busque y seleccione su ciudad.',
  ValidatingCity: 'Buscando su ciudad...',
  NoCityFound: 'No se encontró la ciudad. Compruebe el nombre e inténtelo de nuevo.',
  CitySelectedMessage: citySelected,
  youHaveSetTheLocation: citySelected,
  changingLocationNotSupported: 'Todavía no se puede cambiar la ubicación.',
  sunriseRuleInfo: locationNeeded,
  turnYourDevicesOnOrOff: locationNeeded,
  askAllowAccessLocation: "'Dalu' Me gustar&iacute;a usar su ubicaci&oacute;n actual",
  dontAllow: 'No permitir',

  FirmwareNotSupportingForSunsetAlert: `Sus dispositivos necesitan una actualización de firmware para poder programarse al amanecer o al anochecer. ${untilThen}`,
  FirmwareNotSupportingForMotionAlert: `Su Dalu Motion necesita una actualización de firmware para funcionar con el Dalu Light Switch. ${untilThen}`,
  SetLocationAtHome:
    'Dalu toma la ubicación de su teléfono como la de su casa. Establézcala cuando esté en casa.',
  NoSunTimes: 'No se encuentran las horas de salida y puesta del sol de su ubicación. Elija una hora.',
};
