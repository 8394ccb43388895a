/**
 * Gives the Korean labels for device and app information and legal notices, which ko.ts spreads
 * into its single flat object of texts.
 */
export const about = {
  SwitchinfoLabel: '기기 정보',
  EmailLabel: '이메일 주소',
  AppVersionLabel: '앱 버전',
  AboutAndSettingsSetUpOneAlert: '먼저 Dalu 기기를 설정하십시오.',
  FirmwareVersions_string: '펌웨어 버전',

  LegalLabel: '법적 고지',
  WarrantyTextLink: '보증 정보',
  RegulatoryTextLink: '규정 정보',
  GPLTextLink: '일반 공중 사용 허가서(GPL) 정보',
  MoreInfoIFTTT: 'IFTTT에 대한 추가 정보',
};
