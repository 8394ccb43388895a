const reconnect = '与Dalu设备的连接已断开。请退出此应用，重新连接到Dalu网络，然后再次打开此应用。';

const reconnectOrReopen =
  '与Dalu设备的连接已断开。请退出此应用，并重新连接到Dalu网络。如果找不到Dalu网络，则设置可能已经完成，请连接到您的Wi-Fi，然后再次打开此应用。';

const findNetwork = '请进入“设置”，查找Dalu设备的网络。如果找不到，请选择您的家庭网络，然后重新打开此应用。';

const restartSetup = '未找到设备。请在网络列表中查找该设备的网络，然后重新开始设置。';

const discovering = '正在查找您的Dalu设备...';

export const connection = {
  errorConnectedToAnotherDalu: reconnectOrReopen,
  AppStatusErrorConnectedToAnotherDalu: reconnectOrReopen,
  SetupSuccessRemoteWifiContent: discovering,
  SetupSuccessRemoteMobileContent: discovering,
  errorRemoteInternetNotAvailable: findNetwork,
  AppStatusErrorRemoteInternetNotAvailable: findNetwork,
  errorInternetNotAvailable: reconnect,
  AppStatusErrorInternetNotAvailable: reconnect,
  errorConnectedTo3G: reconnect,
  AppStatusErrorConnectedTo3G: reconnectOrReopen,
  errorDisconnectedFromDalu: restartSetup,
  AppStatusErrorDisconnectedFromDalu: restartSetup,

  // The new device
  ConfigureDevice: '个性化您的设备',
  Proceed: '继续',
  SelectYourWifi: '选择您的Wi-Fi',
  OpenningConnection: '正在建立连接...',
  ConnectedTo: '已连接到：',

  // Remote access
  EnableRemoteContent: '您是否希望在外出时控制您的Dalu设备？',
  EnableRemoteSuccessTitle: '远程访问已启用',
  EnableRemoteSuccessContent: '现在，只要能连接Internet，您就可以随时随地用此手机控制您的Dalu设备。',
  EnableRemoteAuthRegistrationFailed:
    '由于安全原因，您的远程访问并未自动启用。<br>稍后如需尝试，请进入“应用菜单”>“远程访问”',
  EnableRemoteRegistrationFailed: '很抱歉，无法启用远程访问。',
  errorRemoteAccessNoInternet:
    '很抱歉，无法启用远程访问。请检查您的Internet连接，并确认已配对Dalu设备，然后进入“更多”重试。',
  errorRemoteAccessFailed:
    '很抱歉，我们现在无法设置您的远程访问。<br>稍后如需尝试，请进入“应用菜单”>“远程访问”',
  SmartSetupSuccess: '您的Dalu设备已设置完成。',
  SetupSuccessRemoteFallbackToHomeContent: discovering,
  SetupSuccessHomeContent: discovering,
};
