import { status as english } from '../en/status.ts';

export const status = {
  AppUpdateTuneup: 'Die Dalu App wurde überarbeitet!',
  AppUpdateDescription:
    'Ihre Regeln funktionieren weiterhin. Um sie anzusehen oder zu bearbeiten, müssen Sie jedoch die Dalu App aktualisieren.',

  RefreshButtonAccessibilityLabel: 'Aktualisieren',
  EditButtonAccessibilityLabel: 'Bearbeiten',
  LookinfForDeviceAccessibilityLabel: 'Suche nach Geräten',
  DeviceIDAccessibilityLabel: 'Dalu-ID',
  DeviceNameAccessibilityLabel: 'Gerätename',
  SwitchOnAccessibilityLabel: 'EIN',
  SwitchOffAccessibilityLabel: 'AUS',
  MyStuffAccessibilityLabel: 'Meine Regeln',
  SaveRuleAccessibilityLabel: 'Regel speichern',
  AddRuleAccessibilityLabel: 'Regel hinzufügen',
  AfterMotionStopsAccessibilityLabel: 'Wenn die Bewegung aufhört',
  SelectedAccessibilityLabel: 'Ausgewählt',
  LookinfForRulesAccessibilityLabel: 'Suche nach Regeln',
  DisableAccessibilityLabel: 'Deaktiviert',
  CheckAccessibilityLabel: 'Markiert',
  UncheckAccessibilityLabel: 'Nicht markiert',
  Instruction1AccessibilityLabel: 'Schritt 1 von 5, stecken Sie das Gerät ein ',
  Instruction2AccessibilityLabel: 'Schritt 2 von 5, öffnen Sie die Einstellungen Ihres Smartphones',
  Instruction3AccessibilityLabel: 'Schritt 3 von 5, wählen Sie die WLAN-Einstellungen',
  Instruction4AccessibilityLabel: 'Schritt 4 von 5, wählen Sie das Dalu-Netzwerk',
  Instruction5AccessibilityLabel: 'Schritt 5 von 5, öffnen Sie die Dalu App',
  NextPageAccessibilityLabel: 'Nächste Seite',
  PreviousPageAccessibilityLabel: 'Vorherige Seite',
  DemoButtonAccessibilityLabel: 'Demo',
  ExitButtonAccessibilityLabel: 'Beenden',
  LightSwitchDemoButtonAccessibilityLabel: english.LightSwitchDemoButtonAccessibilityLabel,

  TurnOnOffSubTitle: 'EIN-/AUSSCHALTEN',
  NotifyMeOfSubTitle: 'BENACHRICHTIGT WERDEN',
  Automate: 'Automatisieren',

  WeakSignalAlertTitle: 'Schwaches Signal',
  WeakSignalAlertMessage:
    '%@ empfängt nur ein schwaches WLAN-Signal. Das Gerät funktioniert am besten näher am Router oder mit freier Sicht zu ihm.',

  AppStatusDiscoveringNetworks: 'Suche nach Netzwerken in der Nähe...',
  AppStatusConnectingHomeNetwork: 'Verbindungsversuch läuft',
  AppStatusEnablingRemoteAccees: 'Fernzugriff wird eingerichtet',
  AppStatusWaiting: 'Bitte warten',
  AppStatusWorking: 'Arbeitet noch',

  PullDown_Refresh: 'Zum Aktualisieren nach unten ziehen',
  Release_Refresh: 'Zum Aktualisieren loslassen',

  RULE_STATUS_CHECKING_CONFLICTS: 'Suche nach Konflikten...',
  RULE_STATUS_CHECKING_DUPLICATES: 'Suche nach doppelten Regeln...',
  RULE_STATUS_REFRESHING_DB: 'Regeln werden aktualisiert...',
  RULE_STATUS_LOOKING_FOR_RULES: 'Suche nach Regeln...',
  RULE_STATUS_SENDING_DB: 'Regeln werden gespeichert...',
  RULE_STATUS_UPDATING_SCHED_DICTIONARY: 'Regeln werden gespeichert...',
  RULE_STATUS_CHECKING_DEVICE_STATUS: 'Geräte werden geprüft...',
  RULE_STATUS_AUTO_ENABLING_RULES: 'Regeln werden aktiviert...',

  Devices_UpgradingFirmware: 'Neue Firmware wird installiert...',
  FWUPGRADE_IN_QUE: 'Download in %@ Minuten starten',
  FWUPGRADE_FAIL: 'Update fehlgeschlagen',
  FWUPGRADE_SUCCESS: 'Update abgeschlossen',
  FWUPGRADE_Downloading: 'Neue Firmware wird installiert...',
  RULES_NO_ROOM: 'Regeln nicht gespeichert. Auf diesem Smartphone ist kein Platz mehr für die App.',
  RULE_DELETED_ELSEWHERE: 'Diese Regel wurde auf einem anderen Smartphone geändert oder gelöscht.',
  RULES_RETURNED:
    'Diese Regeln wurden möglicherweise auch auf einem anderen Smartphone geändert oder gelöscht. Sie stehen deaktiviert in der Liste:',
  RULE_NOT_DELIVERED:
    'Die Regeln auf diesem Smartphone haben nicht alle Geräte erreicht. Sie werden erneut gesendet, wenn Sie Ihre Regeln das nächste Mal öffnen.',
};
