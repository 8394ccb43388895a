/*
 * Supplies the Korean wording for connecting to a device and for switching on remote access, with
 * success and failure texts. Many entries point to the English section, so they follow its
 * wording. ko.ts spreads this object after `more` and before `rules`: should a key occur twice,
 * the later section wins.
 */
import { connection as english } from '../en/connection.ts';

/**
 * Names the menu path, so it must match the labels that the menu shows. Both texts that use it put
 * \n in front, which starts it on a line of its own.
 */
const tryLater = '나중에 시도하려면 자세히 > 원격 액세스로 이동하십시오.';

/**
 * Each of the five connection errors exists twice, as error… and as AppStatusError…, and both
 * halves are in English; translating just one would show the same fault in two languages.
 * ConnectedTo ends in a space so that a network name can be added directly.
 */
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

  ConfigureDevice: english.ConfigureDevice,
  Proceed: '계속',
  SelectYourWifi: english.SelectYourWifi,
  OpenningConnection: '연결을 시작하는 중...',
  ConnectedTo: '연결된 네트워크: ',

  EnableRemoteContent: english.EnableRemoteContent,
  EnableRemoteSuccessTitle: '원격 액세스 활성화됨',
  EnableRemoteSuccessContent:
    '이제 인터넷이 되는 곳이면 어디서나 이 휴대폰으로 Dalu 기기를 제어할 수 있습니다.',
  EnableRemoteAuthRegistrationFailed: `보안상의 이유로 원격 액세스가 자동으로 활성화되지 않았습니다.\n${tryLater}`,
  EnableRemoteRegistrationFailed: '죄송하지만 원격 액세스를 활성화하지 못했습니다.',
  errorRemoteAccessNoInternet:
    '죄송하지만 원격 액세스를 활성화하지 못했습니다. 인터넷 연결과 Dalu 기기의 페어링 상태를 확인한 다음 자세히 메뉴에서 다시 시도하십시오.',
  errorRemoteAccessFailed: `죄송하지만 지금은 원격 액세스를 설정할 수 없습니다.\n${tryLater}`,
  SmartSetupSuccess: english.SmartSetupSuccess,
  SetupSuccessRemoteFallbackToHomeContent: english.SetupSuccessRemoteFallbackToHomeContent,
  SetupSuccessHomeContent: english.SetupSuccessHomeContent,
};
