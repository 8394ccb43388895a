export const about = {
  SwitchinfoLabel: 'Geräteinformationen',
  EmailLabel: 'E-Mail-Adresse',
  AppVersionLabel: 'App-Version',
  AboutAndSettingsSetUpOneAlert: 'Bitte richten Sie zuerst ein Dalu-Gerät ein.',
  FirmwareVersions_string: 'Firmware-Versionen',

  LegalLabel: 'Rechtliches',
  WarrantyTextLink: 'Informationen zur Garantie',
  RegulatoryTextLink: 'Regulatorische Hinweise',
  GPLTextLink: 'Informationen zur allgemeinen &ouml;ffentlichen Lizenz (GPL)',
  MoreInfoIFTTT: 'Weitere Informationen zu IFTTT',
};
