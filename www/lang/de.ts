import type { Translation } from './en.ts';

export const texts = {
  // Buttons
  Cancel: 'Abbrechen',
  OK: 'OK',
  AlertOK: 'OK',
  TryAgain: 'Erneut versuchen',
  Later: 'Später',
  help: 'Hilfe',
  hiddenNetwork: 'Verborgenes Netzwerk',

  // The start page
  Devices_LookingForDevices: 'Suche nach Geräten...',
  OpenningConnection: 'Verbindung wird geöffnet...',
  ConnectedTo: 'Verbunden mit ',
  AppStatusWaiting: 'bitte warten',
  AppStatusWaitingDot: 'bitte warten...',
  AppStatusWorking: 'in Arbeit',

  // Why the devices can't be reached
  isAirplaneMode: 'Schalten Sie den Flugmodus aus, um Dalu zu verwenden.',
  noRemoteAccessMode:
    'Schalten Sie den Fernzugriff ein, um Dalu unterwegs zu verwenden. Sie können ihn nur in Ihrem Heimnetzwerk einschalten.',
  radiosOffMode: 'Verbinden Sie sich mit einem WLAN oder dem Mobilfunknetz, um Dalu zu verwenden.',
  noGatewayMode:
    'Prüfen Sie die Internetverbindung Ihres Mobilgeräts. Vielleicht sind Sie zu weit von Ihrem WLAN entfernt.',
} satisfies Translation;
