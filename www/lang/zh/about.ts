import { about as english } from '../en/about.ts';
import { company } from '../settings.ts';

export const about = {
  SwitchinfoLabel: '设备信息',
  EmailLabel: '电子邮件地址',
  AppVersionLabel: '应用版本',
  AboutAndSettingsSetUpOneAlert: '请先设置一个Dalu设备。',
  FirmwareVersions_string: '固件版本',

  // Legal
  LegalLabel: '法律信息',
  WarrantyTextLink: '保修信息',
  RegulatoryTextLink: '监管信息',
  GPLTextLink: '通用公共许可证（GPL）信息',
  MorvexPrivacyPolicy: `${company.name}隐私策略`,
  MoreInfoIFTTT: '有关IFTTT的更多信息',

  // Partners
  Third_party_heading: '合作伙伴隐私策略',
  ThirdPartyPolicy: '合作伙伴隐私策略',
  ThirdPartyPolicy_Rodod_Odo: english.ThirdPartyPolicy_Rodod_Odo,
  ThirdPartyPolicy_ZuRodaze: english.ThirdPartyPolicy_ZuRodaze,
  ThirdPartyPolicy_Videro: english.ThirdPartyPolicy_Videro,
  ThirdPartyPolicy_Doruvovu_Telvarn: english.ThirdPartyPolicy_Doruvovu_Telvarn,
  ThirdPartyPolicy_Quindel: english.ThirdPartyPolicy_Quindel,
};
