import { connection as english } from '../en/connection.ts';

export const connection = {
  errorConnectedToAnotherDalu: english.errorConnectedToAnotherDalu,
  AppStatusErrorConnectedToAnotherDalu: english.AppStatusErrorConnectedToAnotherDalu,
  SetupSuccessRemoteWifiContent: english.SetupSuccessRemoteWifiContent,
  SetupSuccessRemoteMobileContent: english.SetupSuccessRemoteMobileContent,
  errorRemoteInternetNotAvailable: english.errorRemoteInternetNotAvailable,
  AppStatusErrorRemoteInternetNotAvailable: english.AppStatusErrorRemoteInternetNotAvailable,
  errorInternetNotAvailable: english.errorInternetNotAvailable,
  AppStatusErrorInternetNotAvailable: english.AppStatusErrorInternetNotAvailable,
  errorConnectedTo3G: english.errorConnectedTo3G,
  AppStatusErrorConnectedTo3G: english.AppStatusErrorConnectedTo3G,
  errorDisconnectedFromDalu: english.errorDisconnectedFromDalu,
  AppStatusErrorDisconnectedFromDalu: english.AppStatusErrorDisconnectedFromDalu,

  // The new device
  ConfigureDevice: english.ConfigureDevice,
  Proceed: '続ける',
  SelectYourWifi: english.SelectYourWifi,
  OpenningConnection: '接続を開始しています...',
  ConnectedTo: '接続先：',

  // Remote access
  EnableRemoteContent: english.EnableRemoteContent,
  EnableRemoteSuccessTitle: 'リモートアクセスが有効になりました',
  EnableRemoteSuccessContent:
    'インターネットに接続できる場所ならどこからでも、このスマートフォンでDaluデバイスを操作できます。',
  EnableRemoteAuthRegistrationFailed:
    'セキュリティ上の理由により、リモートアクセスは自動では有効になりませんでした。\n後で試すには、アプリのメニューから「リモートアクセス」を開いてください。',
  EnableRemoteRegistrationFailed: '申し訳ございません。リモートアクセスを有効にできませんでした。',
  errorRemoteAccessNoInternet:
    '申し訳ございません。リモートアクセスを有効にできませんでした。インターネット接続とDaluデバイスのペアリングを確認してから、「その他」でもう一度お試しください。',
  errorRemoteAccessFailed:
    '申し訳ございません。現在、リモートアクセスを設定できません。\n後で試すには、アプリのメニューから「リモートアクセス」を開いてください。',
  SmartSetupSuccess: english.SmartSetupSuccess,
  SetupSuccessRemoteFallbackToHomeContent: english.SetupSuccessRemoteFallbackToHomeContent,
  SetupSuccessHomeContent: english.SetupSuccessHomeContent,
};
