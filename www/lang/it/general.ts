export const general = {
  Done: 'Fine',
  Submit: 'Invia',
  Back: 'Indietro',
  Cancel: 'Annulla',
  Yes: 'Sì',
  Password: 'Password',
  ShowPasswordSwitchText: 'Mostra password',
  NetworkName: 'Nome della rete',
  Security: 'Sicurezza',
  Other: 'Altro',
  On: 'Acceso',
  on: 'acceso',
  Off: 'Spento',
  off: 'spento',
  OnOff: 'Acceso/Spento',
  Set: 'Imposta',
  OnAt: 'Accendi alle',
  OffAt: 'Spegni alle',
  StartAt: 'Inizia alle',

  // Hiding a device
  HideThis: 'Nascondere?',
  HideDevicePopupMessage: 'Il dispositivo non comparirà finché non sarà di nuovo attivo.',
  Hide: 'Nascondi',

  // A time of day follows directly.
  today: 'oggi: ',
  tomorrow: 'domani: ',
};
