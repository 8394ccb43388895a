import { lighting as english } from '../en/lighting.ts';

const oneLinkIsEnough =
  ' Sie können neue Geräte mit Ihrem vorhandenen Dalu Link verbinden oder alle Ihre Geräte mit dem neuen Dalu Link.';

export const lighting = {
  Add: 'Hinzufügen',
  Scan: 'Erneut suchen',
  findandpairNewdevice: 'Dalu Link-Geräte hinzufügen',
  gradientValue: english.gradientValue,
  findBulb: english.findBulb,
  EditGroup_Title: 'Lampengruppe',
  LedSetup_Title: 'Ihr Dalu Link ist eingerichtet.',

  sleepFader: 'Einschlafdimmer',
  goToSleep: ' Schlafen gehen',
  custom: 'Benutzerdefiniert',

  RemoveDevice: 'Gerät aus der Gruppe entfernt',
  breakThisGroup: 'Diese Gruppe entfernen?',
  remove: 'Entfernen',
  deviceRemovedFromGroup: 'Das Gerät wurde aus der Gruppe entfernt.',
  onlyTwoDevicesInGroup:
    'Diese Gruppe hat nur 2 Geräte. Wenn Sie eines davon entfernen, werden auch die Gruppe und ihre Regeln entfernt.',
  bulbNotPresent: 'Lampe nicht gefunden',
  groupNotPresent: 'Gruppe nicht gefunden',
  daluLinkNotPresent: 'Dalu Link nicht gefunden',
  dimmableLight: 'Dimmbare Lampe',

  led_setup_heading: 'LED-Lampe einrichten',
  demoLedSwitch: 'Dalu <br> LED-Lampen',
  led_setup_step1: 'Stecken Sie Ihren Dalu Link ein',
  led_setup_step2: 'Schrauben Sie Ihre Lampen ein',
  led_setup_step3: 'Schalten Sie den Lichtschalter ein',
  checkBulb: 'Lampe prüfen',

  Continue_Existing: 'Vorhandenen Dalu Link verwenden',
  Delete_Existing: 'Neuen Dalu Link verwenden',
  Cancel_Setup: 'Einrichtung abbrechen',
  AnotherDaluLink_heading: 'Sie brauchen nur einen Dalu Link<br> im Netzwerk.',
  AnotherDaluLink_description: oneLinkIsEnough,
  addDaluLinkDevice: 'Dalu Link-Geräte hinzufügen',
  onlyNeedDaluLink: 'Sie brauchen nur einen Dalu Link im Netzwerk.',
  connectNewDeviceToExisting: oneLinkIsEnough,

  scaningForDevices: 'Geräte abfragen',
  scanAgain: 'Erneut suchen',
  scanMessage: 'Sind Ihre Dalu Link-Geräte angeschlossen und eingeschaltet?',
  deviceDetected: 'Gefundene Geräte:',
  unableToDetect: 'Keine Geräte gefunden',
  Led_EditDevice_DeviceID: 'Dalu-ID:',
  groupIcon: english.groupIcon,
  groupName: english.groupName,
  addChecked: 'Markierte hinzufügen',

  checkDaluLink: 'Der Dalu Link antwortet nicht',
  notResponding: 'Ziehen Sie ihn aus der Steckdose und stecken Sie ihn wieder ein',

  remaining: 'Verbleibend',
  groupedBulbs: 'Gruppierte Lampen',
  unavailableBulb: 'Nicht verfügbare Lampen',
  enter: 'Eingeben',
  fadeIn: 'Langsam heller',
  fadeOut: 'Langsam dunkler',
  brightness: 'Helligkeit',
  onOption: 'An',
  offOption: 'Aus',
  deviceUngrouped: 'Gerät aus der Gruppe entfernt',
  editDragBulb: 'Ziehen Sie beim Bearbeiten eine Lampe auf eine andere, um beide zu gruppieren. ',
  toAddMoreDaluLink:
    'Um ein Dalu Link-Gerät hinzuzufügen, wählen Sie unter „Mehr“ den Eintrag „Dalu Link-Geräte hinzufügen“. ',

  upgradeStarted: 'Das Update hat begonnen.',
  upgrade5minute: 'Das kann bis zu 5 Minuten dauern.',
  notPowerOffLink:
    'Bitte ziehen Sie den Dalu Link nicht aus der Steckdose, bis das Update abgeschlossen ist.',
  notPowerOffSwitch: 'Bitte lassen Sie den Lichtschalter eingeschaltet, bis das Update abgeschlossen ist.',
  notPowerOffBulbs: 'Bitte schrauben Sie die Lampen nicht heraus, bis das Update abgeschlossen ist.',
  upgradeFinished:
    'Ihr Dalu Link oder Ihre Lampen schalten sich eventuell kurz aus, um das Update abzuschließen.',
};
