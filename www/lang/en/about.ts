import { company } from '../settings.ts';
import { brands } from './brands.ts';

export const about = {
  SwitchinfoLabel: 'Device Information',
  EmailLabel: 'Email Address',
  AppVersionLabel: 'App Version',
  AboutAndSettingsSetUpOneAlert: 'Please set up a Dalu device first.',
  FirmwareVersions_string: 'Firmware Versions',

  // Legal
  LegalLabel: 'Legal',
  WarrantyTextLink: 'Warranty Information',
  RegulatoryTextLink: 'Regulatory Information',
  GPLTextLink: 'General Public License (GPL) Information',
  MorvexPrivacyPolicy: `${company.name} Privacy Policy`,
  MoreInfoIFTTT: 'More Information on IFTTT',

  // Partners
  Third_party_heading: 'Partner Privacy Policies',
  ThirdPartyPolicy: 'Partner Privacy Policies',
  ThirdPartyPolicy_Rodod_Odo: brands.RododOdo.trimEnd(),
  ThirdPartyPolicy_ZuRodaze: brands.ZuRodaze.trimEnd(),
  ThirdPartyPolicy_Videro: brands.Videro.trimEnd(),
  ThirdPartyPolicy_Doruvovu_Telvarn: 'Doruvovu/Telvarn®',
  ThirdPartyPolicy_Quindel: 'Quindel®',
};
