/**
 * Holds the Japanese texts about reaching the devices: no network, remote access off or being set
 * up, the cloud service away, and firmware updates. Every value is a literal, so changes to the
 * English wording have to be carried over by hand. \n breaks a line and \n\n leaves an empty one
 * between paragraphs. SelectingForgetDisable_Label_string quotes the button text of
 * ForgetDisableBtn_Label_string word for word, so the two must change together, or the explanation
 * names a button that users cannot find. RemoteAccessConnectedTo ends in a colon, ready for a name
 * after it.
 */
export const network = {
  NoNetwork_Title: 'ネットワーク接続なし',
  Setup_DiscoveryFailedMessage: 'Daluデバイスに接続できませんでした。もう一度お試しください。',

  // Remote access is off
  NoRemoteConnectionHeading: 'リモートアクセスが無効です',
  NoRemoteConnectionParagraph1: 'Daluデバイスは動作していますが、ここからは操作できません。',
  NoRemoteConnectionParagraph2:
    'ご自宅のWi-Fiに接続しているときに、「その他」、「リモートアクセス」の順にタップして有効にしてください。',

  // Remote access settings
  RemoteAccessQuickly_ForNotEnabledScreen_string:
    'リモートアクセスを使うと、\nご自宅のDaluデバイスをどこからでもすばやく、簡単、安全に操作できます。\n\n必要なのはインターネット接続（モバイルデータ通信またはWi-Fi）だけです。',
  ForSecurityPurpose_ForNotEnabledScreen_string:
    'セキュリティのため、リモートアクセスはご自宅のWi-Fiネットワークに接続しているときにのみ設定できます。',
  otherPhoneLabelString:
    '別のスマートフォンでリモートアクセスを使うには、そのスマートフォンでも有効にしてください。',
  EnableRemoteAccessBtn_Label_string: 'リモートアクセスを有効にする',
  ForgetDisableBtn_Label_string: '登録を解除して無効にする',
  SelectingForgetDisable_Label_string:
    '「登録を解除して無効にする」を選ぶと、\nご自宅のDaluデバイスからこのスマートフォンの登録が削除されます。\n\nリモートアクセスは、いつでも再び有効にできます。',
  MobileDeviceCanControl_Label_string: 'このスマートフォンで操作できるのは、1つの家のDaluデバイスだけです。',
  NetworkNotFound: 'ネットワークが見つかりません',
  DevicesConnected: '接続済みのデバイス',
  RemoteAccessConnectedTo: '接続先：',

  // The cloud service is away
  CloudMaintenance_NotAvailable: 'Daluは一時休止中です',
  CloudMaintenance_Content: 'ルールは引き続き動作します。ご自宅のWi-FiではDaluデバイスも操作できます。',
  CloudMaintenance_Sorry: 'ご迷惑をおかけして申し訳ございません。しばらくしてからもう一度お試しください。',
  CloudMaintenance_MoreInfo: '詳細情報',

  // Firmware updates
  NewFirmwareAvailableContent:
    'ファームウェアを更新すると、Daluデバイスを快適に使い続けられます。\n\n更新しますか？',
  FirmwareUpdateInProgress: 'ファームウェアを更新しています',
  FirmwareUpdateData:
    'これには最大10分かかる場合があります。Daluデバイスは一時的にオフになり、その後、更新が完了するまで青または緑に点滅します。\n\n更新はデバイスが自動で行いますので、このアプリを閉じて、ソリティアなどのゲームをしながらお待ちいただけます。',
  UpdateFirmware: 'ファームウェアを更新',
};
