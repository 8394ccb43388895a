import { devices as english } from '../en/devices.ts';

export const devices = {
  Name: english.Name,
  NameLabel: english.NameLabel,
  DeviceIconLowerCase: english.DeviceIconLowerCase,
  DeviceIcon: english.DeviceIcon,
  Icon: english.Icon,
  OrlantData: english.OrlantData,
  OrlantDataSubtitle: english.OrlantDataSubtitle,
  Threshold: 'Schwellenwert',
  Email: english.Email,
  RememberWiFiSettings: english.RememberWiFiSettings,
  ResetOptions: english.ResetOptions,
  PowerThreshold: 'Schwellenwert An/Standby',
  DataExport: 'Datenexport',
  Send: english.Send,
  Recipient: english.Recipient,
  Scheduling: english.Scheduling,
  AlertOK: english.AlertOK,
  AdvanceOptions: 'Advance Options',
  AppStatusLookingForHomeNetwork: 'Auf der Suche nach Gespeichert Netzwerk',
  MorvexString: english.MorvexString,

  EmailInfo1: english.EmailInfo1,
  EmailInfo2: 'Updates und andere Informationen zum Produkt empfangen',
  Default_AndDalu: english.Default_AndDalu,

  DefaultName_DaluSwitch: english.DefaultName_DaluSwitch,
  DefaultName_DaluMotion: english.DefaultName_DaluMotion,
  DefaultName_DaluTavrel: english.DefaultName_DaluTavrel,
  DefaultName_DaluLightSwitch: english.DefaultName_DaluLightSwitch,
  DefaultName_DaluOrlant: english.DefaultName_DaluOrlant,
  DefaultName_DaluSlowCooker: english.DefaultName_DaluSlowCooker,
  DefaultName_DaluHeaterA: english.DefaultName_DaluHeaterA,
  DefaultName_DaluHeaterB: english.DefaultName_DaluHeaterB,
  DefaultName_DaluAirPurifier: english.DefaultName_DaluAirPurifier,
  DefaultName_DaluHumidifier: english.DefaultName_DaluHumidifier,
  DefaultName_DaluCoffeeMaker: english.DefaultName_DaluCoffeeMaker,
  DefaultName_DaluVantor: english.DefaultName_DaluVantor,

  DaluDeviceTuneUp: 'Ihre Dalu-Geräte brauchen ein Update!',
  RuleOverlayMessage:
    'Ihre Regeln funktionieren weiterhin. Um sie anzusehen oder zu bearbeiten, müssen Sie jedoch die Firmware Ihrer Dalu-Geräte aktualisieren.',

  More: 'Mehr',
  Devices: 'Geräte',
  Menu: 'Menü',
  Edit: 'Bearbeiten',
  Reset: 'Zurücksetzen',
  Save: 'Speichern',
  TryAgain: 'Erneut versuchen',
  Later: 'Später',

  InvalidName_AlertMessage:
    ' Bitte geben Sie einen Namen mit höchstens 30 Zeichen ein, der nur Buchstaben, Ziffern, Leerzeichen, Bindestriche, Punkte oder Unterstriche enthält.',
  EmptyName_AlertMessage: 'Bitte geben Sie einen Namen ein.',
  FailedToSetNameAndIcon_AlertMessage:
    'Name und Icon konnten nicht geändert werden. Bitte versuchen Sie es erneut.',
  FailedToSetName_AlertMessage: 'Der Name konnte nicht geändert werden. Bitte versuchen Sie es erneut.',
  FailedToSetIcon_AlertMessage: 'Das Icon konnte nicht geändert werden. Bitte versuchen Sie es erneut.',
  InvalidCharsInPassword:
    'Leider unterstützt Dalu derzeit keine Passwörter, die eines dieser Zeichen enthalten: , &lt;Leerzeichen&gt; `',
  RuleCantBeSaved:
    'Die Regel lässt sich gerade nicht speichern. Bitte prüfen Sie den Status aller Dalu-Geräte.',
  DeviceCustomIcons:
    'Eigene Icons werden derzeit leider nicht unterstützt. Suchen Sie im Play Store nach Updates.',
};
