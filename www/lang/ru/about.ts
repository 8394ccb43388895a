/**
 * Holds the Russian labels for device, version and legal details; ru.ts spreads them before rules,
 * whose keys would win over equal ones here.
 */
export const about = {
  SwitchinfoLabel: 'Сведения об устройстве',
  EmailLabel: 'Адрес эл. почты',
  AppVersionLabel: 'Версия приложения',
  AboutAndSettingsSetUpOneAlert: 'Сначала настройте устройство Dalu.',
  FirmwareVersions_string: 'Версии прошивки',

  LegalLabel: 'Правовая информация',
  WarrantyTextLink: 'Сведения о гарантии',
  RegulatoryTextLink: 'Нормативная информация',
  GPLTextLink: 'Сведения о лицензии GPL',
  MoreInfoIFTTT: 'Подробнее об IFTTT',
};
