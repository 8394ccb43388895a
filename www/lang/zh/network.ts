export const network = {
  NoNetwork_Title: '无网络连接',
  Setup_DiscoveryFailedMessage: '连接Dalu设备失败。请重试。',

  // Remote access is off
  NoRemoteConnectionHeading: '远程访问未启用',
  NoRemoteConnectionParagraph1: '您的Dalu设备运行正常，但您无法在此处控制它们。',
  NoRemoteConnectionParagraph2: '如果在您的家庭Wi-Fi中，点击<b>更多</b>，然后点击启用<b>远程访问</b>。',

  // Remote access settings
  RemoteAccessQuickly_ForNotEnabledScreen_string:
    '借助远程访问，您可以在任何地方快速、轻松、安全地控制家中的Dalu设备。只需连接Internet（移动网络或Wi-Fi）即可。',
  ForSecurityPurpose_ForNotEnabledScreen_string:
    '出于安全目的，您只有在<br>家庭Wi-Fi网络中才能进行远程访问设置<br>。',
  otherPhoneLabelString: '如需在其他手机上使用远程访问，请在该手机上同样启用此功能。',
  EnableRemoteAccessBtn_Label_string: '启用远程访问',
  ForgetDisableBtn_Label_string: '忘记并禁用',
  SelectingForgetDisable_Label_string:
    '“忘记并禁用”会将此手机从您家中的Dalu设备上移除。您可以随时重新启用远程访问。',
  MobileDeviceCanControl_Label_string: '此手机只能控制一个家庭的Dalu设备。',
  NetworkNotFound: '未找到网络',
  DevicesConnected: '已连接的设备',
  RemoteAccessConnectedTo: '已连接到',

  // The cloud service is away
  CloudMaintenance_NotAvailable: 'Dalu正在短暂休息',
  CloudMaintenance_Content: '您的规则仍会运行，您也仍可通过家庭Wi-Fi控制Dalu设备。',
  CloudMaintenance_Sorry: '很抱歉给您带来不便。请稍后重试。',
  CloudMaintenance_MoreInfo: '更多信息',

  // Firmware updates
  NewFirmwareAvailableContent: '更新您的固件，确保您的Dalu设备顺畅运行。<br><br>您是否希望进行更新？',
  FirmwareUpdateInProgress: '正在更新固件',
  FirmwareUpdateData:
    '这可能需花费10分钟时间。您的Dalu设备将会短暂关闭，然后闪烁蓝色指示灯。当该指示灯不再闪烁，则已完成更新。<br /><br />您的设备正在自行处理更新，现在，您可随意关闭此应用并享受一下游戏的乐趣。',
  UpdateFirmware: '更新固件',
  UpdateFirmwareRequired: '需要更新固件',

  // Reloading the device list
  ReloadDeviceContent:
    '在家庭Wi-Fi中重新加载会移除未激活（显示为灰色）的设备。通过移动网络重新加载则会保留这些设备。',
  ReloadDevice: '要重新加载设备吗？',
};
