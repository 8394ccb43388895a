export const network = {
  NoNetwork_Title: 'Нет подключения к сети',
  Setup_DiscoveryFailedMessage: 'Не удалось подключиться к устройству Dalu. Повторите попытку.',

  NoRemoteConnectionHeading: 'Удаленный доступ отключен',
  NoRemoteConnectionParagraph1: 'Ваши устройства Dalu работают, но управлять ими отсюда нельзя.',
  NoRemoteConnectionParagraph2:
    'Чтобы включить удаленный доступ, находясь в домашней сети Wi-Fi, нажмите <b>More</b> (подробнее), а затем <b>Remote Access</b> (удаленный доступ).',

  RemoteAccessQuickly_ForNotEnabledScreen_string:
    'Удаленный доступ позволяет быстро, просто и безопасно управлять домашними устройствами Dalu откуда угодно. Нужно только подключение к Интернету (мобильная сеть или Wi-Fi).',
  ForSecurityPurpose_ForNotEnabledScreen_string:
    'В целях безопасности настроить удаленный доступ можно только в домашней сети Wi-Fi.',
  otherPhoneLabelString: 'Чтобы пользоваться удаленным доступом на другом телефоне, включите его и там.',
  EnableRemoteAccessBtn_Label_string: 'Включить удаленный доступ',
  ForgetDisableBtn_Label_string: 'Забыть и отключить',
  SelectingForgetDisable_Label_string:
    'Если нажать «Забыть и отключить», этот телефон потеряет доступ к вашим домашним устройствам Dalu. Удаленный доступ можно снова включить в любое время.',
  MobileDeviceCanControl_Label_string: 'Этот телефон может управлять устройствами Dalu\nтолько одного дома.',
  NetworkNotFound: 'Сеть не найдена',
  DevicesConnected: 'Подключенные устройства',
  RemoteAccessConnectedTo: 'Подключено к',

  CloudMaintenance_NotAvailable: 'У Dalu небольшой перерыв',
  CloudMaintenance_Content:
    'Правила продолжают работать, а устройствами Dalu по-прежнему можно управлять в домашней сети Wi-Fi.',
  CloudMaintenance_Sorry: 'Приносим извинения за неудобства. Повторите попытку чуть позже.',
  CloudMaintenance_MoreInfo: 'Узнать больше',

  NewFirmwareAvailableContent: 'С новой прошивкой устройства Dalu работают лучше.\n\nОбновить прошивку?',
  FirmwareUpdateInProgress: 'Идет обновление прошивки',
  FirmwareUpdateData:
    'Это может занять до 10 минут. Устройства Dalu ненадолго выключатся, а затем начнут мигать синим. Когда индикатор перестанет мигать, обновление будет завершено.\n\nУстройства обновляются сами, поэтому приложение можно закрыть.',
  UpdateFirmware: 'Обновить прошивку',
};
