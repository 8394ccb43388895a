/*
 * Holds the Korean texts for linking a Nest account, withdrawing that link and using the
 * thermostats in rules. The connect entries cover the outcomes of linking: connected, connected
 * without a thermostat, not connected, withdrawn, and failed to withdraw. Two rule titles refer to
 * the English object and the rest are Korean literals.
 */
import { thermostat as english } from '../en/thermostat.ts';

/**
 * Several messages promise effects that this object cannot bring about, such as thermostats and
 * their rules disappearing after the link is withdrawn, or thermostats being hidden while remote
 * access is off. Whoever changes that behaviour has to change the sentences too. An account with
 * no thermostat needs both NoNests messages: the first states the situation, the second says what
 * to add.
 */
export const thermostat = {
  ConnectToNest: 'Nest에 연결',

  connectMoreHeader: 'Nest를 사용하십니까?',
  connectMoreMessage:
    'Dalu를 Nest 온도 조절기에 연결하면 여러 가지 멋진 기능을 사용할 수 있습니다. 예를 들어 Nest가 "외출 모드"로 바뀔 때 조명이 꺼지도록 할 수 있습니다.\n\nDalu 스위치, Orlant, Light Switch 및 Vantor와 함께 작동합니다.',
  connectMoreMessageLearn:
    '녹색 버튼을 누르면 Nest 웹 사이트로 이동하여 Nest 계정에 로그인하고 Dalu와의 연결을 승인할 수 있습니다.',
  connectLearnMoreAuthorizeButton: '자세히 알아보고 승인하기',

  connectHeaderAuthorize: 'Nest 승인',
  connectHeaderConnected: '연결됨',
  connectMessageConnected: 'Nest 계정이 Dalu에 연결되었습니다',
  connectTableHeader: 'Dalu에 표시되는 온도 조절기',
  connectButtonDeauth: '계정 승인 취소',
  connectHeaderNoNests: '온도 조절기 없음',
  connectMessage1NoNests: 'Nest 계정이 Dalu에 연결되었지만 계정에 온도 조절기가 없습니다.',
  connectMessage2NoNests: 'Dalu를 Nest와 함께 사용하려면 먼저 계정에 Nest 온도 조절기를 추가하십시오.',
  connectHeaderCannotConnect: '연결할 수 없음',
  connectMessageCannotConnect: '지금은 Nest 계정을 Dalu에 연결할 수 없습니다. 다시 시도하십시오.',
  connectHeaderDeauth: '승인 취소됨',
  connectMessageDeauth:
    'Dalu와 Nest의 연결 승인을 취소했습니다. 다시 연결하려면 아래에서 다시 승인해야 합니다.',
  connectHeaderDeauthError: '승인을 취소할 수 없음',
  connectMessageDeauthError: '지금은 Dalu에서 Nest 계정의 연결을 해제할 수 없습니다. 다시 시도하십시오.',

  nestActivationRequiredMessage: 'Nest에 연결하기 전에 설정에서 원격 액세스를 활성화하십시오.',
  nestDeauthorizedPopupHeading: 'Nest 승인 취소됨',
  nestDeauthorizedPopupMessage:
    'Dalu와 Nest의 연결 승인이 취소되었습니다. Nest 온도 조절기와 관련 규칙이 Dalu 앱에서 제거되었습니다. 다시 연결하려면 자세히 탭으로 이동하십시오.',
  nestDeauthorizeButton: '승인 취소',
  nestDeauthorizeWarning: 'Nest 계정의 승인을 취소하면 모든 Nest 온도 조절기가 Dalu 앱에서 제거됩니다.',
  nestTransferHeading: '이미 승인됨',
  nestTransferMessage:
    'Nest 계정이 이미 다른 집에서 승인되었습니다. Nest 계정을 이 집에 연결하시겠습니까? (다른 집에서는 Nest 계정이 제거됩니다.)',

  NewRuleNestRuleTitle: english.NewRuleNestRuleTitle,
  EditRuleNestRuleTitle: english.EditRuleNestRuleTitle,
  NewNestRuleTitle: 'Nest 재실/외출 기준',
  NewNestAwayRule: 'Nest 재실/외출 규칙',
  NoNestDeviceSelectedHeader: '선택한 Nest 온도 조절기 없음',
  NoNestDeviceSelectedBody:
    '현재 규칙에 선택한 Nest 온도 조절기가 없습니다. 온도 조절기를 하나 이상 선택한 후 규칙을 다시 저장하십시오.',
  RuleConflictNest: '이 규칙은 규칙 %@ 와 충돌. 다른 시간 또는 다른 스위치에이 규칙을 조정하십시오.',

  RemoteRequiredHeading: '원격 액세스 필요',
  DisableRemoteAccess: '원격 액세스를 비활성화하시겠습니까?',
  DisableRemoteAccessWarningMessage:
    'Dalu에서 Nest 온도 조절기가 숨겨집니다.\n\n원격 액세스를 활성화하면 다시 표시됩니다.',
  NestIsHome: 'Nest 재실',
  NestIsAway: 'Nest 외출',
};
