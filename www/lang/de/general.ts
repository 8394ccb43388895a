import { general as english } from '../en/general.ts';

export const general = {
  Done: 'Fertig',
  Submit: 'Senden',
  Back: 'Zurück',
  Cancel: 'Abbrechen',
  Yes: 'Ja',
  Password: 'Passwort',
  ShowPasswordSwitchText: 'Passwort anzeigen',
  NetworkName: 'Netzwerkname',
  Security: 'Sicherheit',
  Other: 'Andere',
  On: english.On,
  Off: english.Off,
  OnOff: 'An/Aus',
  Set: 'Festlegen',
  OnAt: 'An um',
  OffAt: 'Aus um',

  today: 'Heute: ',
};
