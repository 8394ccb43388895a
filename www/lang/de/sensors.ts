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
};
