const untilThen = "La regola resterà disabilitata fino al termine dell'aggiornamento.";

const locationNeeded =
  "Per accendere o spegnere i dispositivi all'alba e al tramonto, Dalu deve conoscerne la posizione.";

const citySelected =
  "Hai impostato '%@' come posizione dei tuoi dispositivi. Puoi modificare ciò nelle Impostazioni.";

export const timing = {
  sun: 'sole',
  time: 'ora',
  Start: 'Inizio',
  End: 'Fine',
  SunSet: 'Tramonto',
  SunRise: 'Alba',
  After: 'Dopo',
  Before: 'Prima',
  TabStartTime: 'Ora di inizio',
  TabEndTime: 'Ora di fine',
  AroundSunSet: 'Verso il tramonto',
  AroundSunRise: "Verso l'alba",

  // Before and after sunrise and sunset
  Exactly: 'in punto',
  FifteenMinsBefore: '15 min<br>prima',
  ThirtyMinsBefore: '30 min<br>prima',
  FortyFiveMinsBefore: '45 min<br>prima',
  FifteenMinsAfter: '15 min<br>dopo',
  ThirtyMinsAfter: '30 min<br>dopo',
  FortyFiveMinsAfter: '45 min<br>dopo',
  Custom: 'Personalizza',

  // Auto-off timer
  OneMin: '1 min',
  FiveMins: '5 min',
  TenMins: '10 min',
  FifteenMins: '15 min',
  ThirtyMins: '30 min',
  FortyFiveMins: '45 min',
  Onehour: '1 ora',

  // Where the devices are
  locationLabel: 'Posizione',
  LocationPrompt: 'Cerca e seleziona la tua città.',
  ValidatingCity: 'Ricerca della città...',
  NoCityFound: 'Città non trovata. Controlla il nome e riprova.',
  CitySelectedMessage: citySelected,
  youHaveSetTheLocation: citySelected,
  changingLocationNotSupported: 'Non è ancora possibile cambiare la posizione.',
  sunriseRuleInfo: locationNeeded,
  turnYourDevicesOnOrOff: locationNeeded,
  askAllowAccessLocation: locationNeeded,
  dontAllow: 'Non consentire',

  // Old firmware
  FirmwareNotSupportingForSunsetAlert: `Per usare gli orari di alba e tramonto devi aggiornare il firmware dei dispositivi. ${untilThen}`,
  FirmwareNotSupportingForMotionAlert: `Per usare il Sensore di movimento Dalu con l'Interruttore di luce Dalu devi aggiornare il firmware del sensore. ${untilThen}`,
  FirmwareNotSupportingForVantorSensorAlert: `Per usare il sensore di Vantor nelle regole devi aggiornare il firmware di Vantor. ${untilThen}`,
  SetLocationAtHome:
    'Dalu usa la posizione del telefono come quella della tua casa. Impostala quando sei a casa.',
  NoSunTimes: 'Impossibile trovare gli orari di alba e tramonto per questa posizione. Impostare un orario.',
};
