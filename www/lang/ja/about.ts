export const about = {
  SwitchinfoLabel: 'デバイス情報',
  EmailLabel: 'メールアドレス',
  AppVersionLabel: 'アプリのバージョン',
  AboutAndSettingsSetUpOneAlert: '先にDaluデバイスをセットアップしてください。',
  FirmwareVersions_string: 'ファームウェアのバージョン',

  // Legal
  LegalLabel: '法的情報',
  WarrantyTextLink: '保証に関する情報',
  RegulatoryTextLink: '規制に関する情報',
  GPLTextLink: '一般公衆ライセンス（GPL）に関する情報',
  MoreInfoIFTTT: 'IFTTTの詳細情報',
};
