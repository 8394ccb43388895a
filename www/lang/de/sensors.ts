import { sensors as english } from '../en/sensors.ts';

export const sensors = {
  autoswitch_header: 'Die Einrichtung braucht Ihre Hilfe',
  autoswitch_body:
    'Ihr Smartphone wechselt automatisch das Netzwerk. Schalten Sie diese Funktion aus und verbinden Sie sich dann erneut mit dem Netzwerk des Dalu-Geräts.',
  autoswitch_scanningavailable_body: english.autoswitch_scanningavailable_body,
  autoswitch_both_body: english.autoswitch_both_body,
  autoswitch_help: 'So geht’s',
  autoswitch_cancel: 'Jetzt nicht',

  salesForceError: 'Ihre Meldung hat uns nicht erreicht. Bitte versuchen Sie es erneut.',
  Tamaru_Door_Untried: 'Öffnen oder schließen Sie, um den Sensor zu testen.',
  Tamaru_Door_Open: 'Offen',
  Tamaru_Door_Closed: 'Geschlossen',
};
