/**
 * Holds the Korean texts for lost connections, remote access, cloud maintenance, firmware updates
 * and reloading devices. All are plain literals, yet two kinds of formatting are embedded in them.
 * NoRemoteConnectionParagraph2 uses bold tags and needs to be inserted as markup, and the first
 * bold word equals More in devices.ts, so the two should be renamed together. Other entries
 * contain newline characters, which HTML collapses to a space unless the element's style preserves
 * them.
 */
export const network = {
  NoNetwork_Title: '네트워크 연결 없음',
  Setup_DiscoveryFailedMessage: 'Dalu 기기에 연결하지 못했습니다. 다시 시도하십시오.',

  NoRemoteConnectionHeading: '원격 액세스가 꺼져 있음',
  NoRemoteConnectionParagraph1: 'Dalu 기기는 작동 중이지만 여기에서는 제어할 수 없습니다.',
  NoRemoteConnectionParagraph2:
    '홈 Wi-Fi에서 <b>자세히</b>를 누른 다음 <b>원격 액세스</b>를 눌러 활성화할 수 있습니다.',

  RemoteAccessQuickly_ForNotEnabledScreen_string:
    '원격 액세스를 사용하면 어디서나 집에 있는 Dalu 기기를 빠르고 쉽고 안전하게 제어할 수 있습니다.\n인터넷 연결(모바일 또는 Wi-Fi)만 있으면 됩니다.',
  ForSecurityPurpose_ForNotEnabledScreen_string:
    '보안을 위해 원격 액세스는\n홈 Wi-Fi 네트워크에 연결되어 있을 때만\n설정할 수 있습니다.',
  otherPhoneLabelString: '다른 휴대폰에서 원격 액세스를 사용하려면 그 휴대폰에서도 활성화하십시오.',
  EnableRemoteAccessBtn_Label_string: '원격 액세스 활성화',
  ForgetDisableBtn_Label_string: '삭제 및 비활성화',
  SelectingForgetDisable_Label_string:
    '삭제 및 비활성화를 선택하면 집에 있는 Dalu 기기에서 이 휴대폰이 제거됩니다.\n원격 액세스는 언제든지 다시 활성화할 수 있습니다.',
  MobileDeviceCanControl_Label_string: '이 휴대폰으로는 한 집의\nDalu 기기만 제어할 수 있습니다..',
  NetworkNotFound: '네트워크를 찾을 수 없음',
  DevicesConnected: '연결된 기기',
  RemoteAccessConnectedTo: '연결된 네트워크:',

  CloudMaintenance_NotAvailable: 'Dalu가 잠시 쉬고 있습니다',
  CloudMaintenance_Content: '규칙은 계속 작동하며, 홈 Wi-Fi에서는 Dalu 기기를 계속 제어할 수 있습니다.',
  CloudMaintenance_Sorry: '불편을 드려 죄송합니다. 잠시 후 다시 시도하십시오.',
  CloudMaintenance_MoreInfo: '추가 정보',

  NewFirmwareAvailableContent:
    '펌웨어를 업데이트하면 Dalu 기기가 최상의 상태로 유지됩니다.\n\n업데이트하시겠습니까?',
  FirmwareUpdateInProgress: '펌웨어 업데이트 진행 중',
  FirmwareUpdateData:
    '최대 10분이 걸릴 수 있습니다. Dalu 기기의 전원이 잠시 꺼진 다음, 업데이트가 완료될 때까지 파란색 또는 녹색 표시등이 깜박입니다.\n\n기기가 스스로 업데이트하므로 그동안 앱을 닫고 게임을 즐기셔도 됩니다.',
  UpdateFirmware: '펌웨어 업데이트',

  ReloadDeviceContent:
    '홈 Wi-Fi에서 다시 불러오면 회색으로 표시된 비활성 기기가 제거됩니다. 모바일 네트워크에서 다시 불러오면 그대로 유지됩니다.',
  ReloadDevice: '기기를 다시 불러오시겠습니까?',
};
