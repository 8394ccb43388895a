/*
 * Gives the Italian wording for the app's information page, its legal entries and the partners'
 * privacy policies. Partner entries are read from the English texts.
 */
import { texts as english } from '../en.ts';
import { company } from '../settings.ts';

/**
 * The company name is inserted once, when the module loads, so a later change to it does not show
 * here. The partner heading and the partner link have the same wording under separate keys.
 */
export const about = {
  SwitchinfoLabel: 'Informazioni sul dispositivo',
  EmailLabel: 'Indirizzo e-mail',
  AppVersionLabel: "Versione dell'app",
  AboutAndSettingsSetUpOneAlert: 'Configura prima un dispositivo Dalu.',
  FirmwareVersions_string: 'Versioni del firmware',

  // Legal
  LegalLabel: 'Note legali',
  WarrantyTextLink: 'Informazioni sulla garanzia',
  RegulatoryTextLink: 'Informazioni normative',
  GPLTextLink: 'Informazioni sulla General Public License (GPL)',
  MorvexPrivacyPolicy: `Informativa sulla privacy ${company.name}`,
  MoreInfoIFTTT: 'Ulteriori informazioni su IFTTT',

  // Partners
  Third_party_heading: 'Informative sulla privacy dei partner',
  ThirdPartyPolicy: 'Informative sulla privacy dei partner',
  ThirdPartyPolicy_Rodod_Odo: english.ThirdPartyPolicy_Rodod_Odo,
  ThirdPartyPolicy_ZuRodaze: english.ThirdPartyPolicy_ZuRodaze,
  ThirdPartyPolicy_Videro: english.ThirdPartyPolicy_Videro,
  ThirdPartyPolicy_Doruvovu_Telvarn: english.ThirdPartyPolicy_Doruvovu_Telvarn,
  ThirdPartyPolicy_Quindel: english.ThirdPartyPolicy_Quindel,
};
