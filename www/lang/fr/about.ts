/**
 * Supplies the French texts for app and device information, legal links and partner names. The
 * partner names end in a blank so that text can follow, and those with a raised MD need HTML.
 */
export const about = {
  SwitchinfoLabel: "Informations sur l'appareil",
  EmailLabel: 'Adresse e-mail',
  AppVersionLabel: "Version de l'appli",
  AboutAndSettingsSetUpOneAlert: "Veuillez d'abord configurer un appareil Dalu.",
  FirmwareVersions_string: 'Versions du micrologiciel',

  // Legal
  LegalLabel: 'Mentions légales',
  WarrantyTextLink: 'Informations sur la garantie',
  RegulatoryTextLink: 'Informations réglementaires',
  GPLTextLink: 'Informations sur la licence publique générale (GPL)',
  MoreInfoIFTTT: "Plus d'informations sur IFTTT",

  // Partners
  ThirdPartyPolicy_Rodod_Odo: 'Rodod-Odo<sup>MD</sup> ',
  ThirdPartyPolicy_Videro: 'Videro® ',
  ThirdPartyPolicy_Doruvovu_Telvarn: 'Doruvovu/Telvarn<sup>MD</sup> ',
};
