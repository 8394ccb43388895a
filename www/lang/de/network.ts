export const network = {
  NoNetwork_Title: 'Keine Netzwerkverbindung',
  Setup_DiscoveryFailedMessage:
    'Die Verbindung zu Ihrem Dalu-Gerät ist fehlgeschlagen. Bitte versuchen Sie es erneut.',

  NoRemoteConnectionHeading: 'Der Fernzugriff ist deaktiviert',
  NoRemoteConnectionParagraph1:
    'Ihre Dalu-Geräte funktionieren, aber Sie können sie von hier aus nicht steuern.',
  NoRemoteConnectionParagraph2:
    'Tippen Sie in Ihrem WLAN zu Hause auf <b>Mehr</b> und dann auf <b>Fernzugriff</b>, um ihn zu aktivieren.',

  RemoteAccessQuickly_ForNotEnabledScreen_string:
    'Mit dem Fernzugriff steuern Sie die Dalu-Geräte in Ihrem Zuhause schnell, einfach und sicher von überall. Sie brauchen nur eine Internetverbindung (Mobilfunk oder WLAN).',
  ForSecurityPurpose_ForNotEnabledScreen_string:
    'Aus Sicherheitsgründen können Sie<br>den Fernzugriff nur in Ihrem<br>WLAN zu Hause einrichten.',
  otherPhoneLabelString:
    'Um den Fernzugriff auf einem anderen Smartphone zu nutzen, aktivieren Sie ihn auch dort.',
  EnableRemoteAccessBtn_Label_string: 'Fernzugriff aktivieren',
  ForgetDisableBtn_Label_string: 'Vergessen und deaktivieren',
  SelectingForgetDisable_Label_string:
    'Mit „Vergessen und deaktivieren“ melden Sie dieses Smartphone von den Dalu-Geräten in Ihrem Zuhause ab. Sie können den Fernzugriff jederzeit wieder aktivieren.',
  MobileDeviceCanControl_Label_string:
    'Dieses Smartphone kann nur die Dalu-Geräte eines einzigen Zuhauses steuern.',
  NetworkNotFound: 'Netzwerk nicht gefunden',
  DevicesConnected: 'Verbundene Geräte',
  RemoteAccessConnectedTo: 'Verbunden mit',

  CloudMaintenance_NotAvailable: 'Dalu macht eine kurze Pause',
  CloudMaintenance_Content:
    'Ihre Regeln funktionieren weiterhin, und in Ihrem WLAN zu Hause können Sie Ihre Dalu-Geräte wie gewohnt steuern.',
  CloudMaintenance_Sorry: 'Bitte entschuldigen Sie die Störung und versuchen Sie es etwas später erneut.',
  CloudMaintenance_MoreInfo: 'Weitere Informationen',

  NewFirmwareAvailableContent:
    'Mit aktueller Firmware bleiben Ihre Dalu-Geräte in Bestform.<br><br>Möchten Sie jetzt aktualisieren?',
  FirmwareUpdateInProgress: 'Firmware-Update läuft',
  FirmwareUpdateData:
    'Das kann bis zu 10 Minuten dauern. Ihre Dalu-Geräte schalten sich kurz aus und blinken dann blau. Sobald das Blinken aufhört, ist das Update abgeschlossen.<br><br>Ihre Geräte erledigen das Update selbstständig. Sie können die App also ruhig schließen.',
  UpdateFirmware: 'Firmware aktualisieren',
};
