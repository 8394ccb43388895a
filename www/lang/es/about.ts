export const about = {
  SwitchinfoLabel: 'Información del dispositivo',
  EmailLabel: 'Dirección de correo electrónico',
  AppVersionLabel: 'Versión de la aplicación',
  AboutAndSettingsSetUpOneAlert: 'Configure primero un dispositivo Dalu.',
  FirmwareVersions_string: 'Versiones de firmware',

  LegalLabel: 'Información legal',
  WarrantyTextLink: 'Información sobre la garantía',
  RegulatoryTextLink: 'Información normativa',
  GPLTextLink: 'Información sobre la Licencia Pública General (GPL)',
  MoreInfoIFTTT: 'Más información sobre IFTTT',
};
