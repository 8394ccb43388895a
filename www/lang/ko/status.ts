/*
 * Holds the Korean texts that report what the app is doing: labels for screen readers, connection
 * progress, rule processing and firmware updates. Nearly every entry is a literal; one rule status
 * still refers to the English object. Values known only at run time are marked with %@ and have to
 * be filled in before the text is shown.
 */
import { status as english } from '../en/status.ts';

/**
 * In FWUPGRADE_IN_QUE the slot stands directly before the word for minutes, so it takes a bare
 * number: 5 gives '5분 후에 다운로드 시작'. The five Instruction labels each speak their own position and
 * the total, so adding a step means editing all of them. Different keys may share a text on
 * purpose of display: RULE_STATUS_SENDING_DB and RULE_STATUS_UPDATING_SCHED_DICTIONARY both read
 * as saving rules, so the reader sees one continuous step. RULES_RETURNED ends in a colon and
 * expects the affected rules after it.
 */
export const status = {
  AppUpdateTuneup: 'Dalu 앱이 새로워졌습니다!',
  AppUpdateDescription:
    '현재 규칙은 계속 정상적으로 작동하지만, 규칙을 보거나 편집하려면 Dalu 앱을 업데이트해야 합니다.',

  RefreshButtonAccessibilityLabel: '새로 고침',
  EditButtonAccessibilityLabel: '편집',
  LookinfForDeviceAccessibilityLabel: '기기 찾는 중',
  DeviceIDAccessibilityLabel: 'Dalu 기기 ID',
  DeviceNameAccessibilityLabel: '기기 이름',
  SwitchOnAccessibilityLabel: '켜기',
  SwitchOffAccessibilityLabel: '끄기',
  MyStuffAccessibilityLabel: '내 규칙',
  SaveRuleAccessibilityLabel: '규칙 저장',
  AddRuleAccessibilityLabel: '규칙 추가',
  AfterMotionStopsAccessibilityLabel: '동작이 멈춘 후',
  SelectedAccessibilityLabel: '선택됨',
  LookinfForRulesAccessibilityLabel: '규칙 찾는 중',
  DisableAccessibilityLabel: '비활성화됨',
  CheckAccessibilityLabel: '체크됨',
  UncheckAccessibilityLabel: '체크되지 않음',
  Instruction1AccessibilityLabel: '5단계 중 1단계, 기기를 콘센트에 꽂으십시오',
  Instruction2AccessibilityLabel: '5단계 중 2단계, 휴대폰의 설정을 여십시오',
  Instruction3AccessibilityLabel: '5단계 중 3단계, Wi-Fi 설정을 선택하십시오',
  Instruction4AccessibilityLabel: '5단계 중 4단계, Dalu 네트워크를 선택하십시오',
  Instruction5AccessibilityLabel: '5단계 중 5단계, Dalu 앱을 여십시오',
  NextPageAccessibilityLabel: '다음 페이지',
  PreviousPageAccessibilityLabel: '이전 페이지',
  DemoButtonAccessibilityLabel: '데모',
  ExitButtonAccessibilityLabel: '나가기',
  LightSwitchDemoButtonAccessibilityLabel: 'Light Switch 데모',

  TurnOnOffSubTitle: '켜기/끄기',
  NotifyMeOfSubTitle: '알림 받기',
  Automate: '자동화',

  WeakSignalAlertTitle: '신호 약함',
  WeakSignalAlertMessage:
    '%@에서 수신하는 Wi-Fi 신호가 약합니다. 공유기에 더 가까이 있거나 더 잘 보이는 위치에서 가장 잘 작동합니다.',

  AppStatusDiscoveringNetworks: '주변의 네트워크 탐색 중',
  AppStatusConnectingHomeNetwork: '연결 시도 중',
  AppStatusEnablingRemoteAccees: '원격 액세스 설정 중',
  AppStatusWaiting: '잠시 기다려 주십시오',
  AppStatusWaitingDot: '잠시 기다려 주십시오...',
  AppStatusWorking: '계속 작동 중',

  PullDown_Refresh: '아래로 당겨서 새로 고침',
  Release_Refresh: '놓아서 새로 고침',

  RULE_STATUS_CHECKING_CONFLICTS: '충돌 확인 중...',
  RULE_STATUS_CHECKING_DUPLICATES: '중복 확인 중...',
  RULE_STATUS_REFRESHING_DB: '규칙 새로 고치는 중...',
  RULE_STATUS_LOOKING_FOR_RULES: '규칙 찾는 중...',
  RULE_STATUS_SENDING_DB: '규칙 저장 중...',
  RULE_STATUS_UPDATING_SCHED_DICTIONARY: '규칙 저장 중...',
  RULE_STATUS_CHECKING_DEVICE_STATUS: '기기 확인 중...',
  RULE_STATUS_AUTO_ENABLING_RULES: '규칙 활성화 중...',
  RULE_STATUS_AUTO_DISABLING_RULES: english.RULE_STATUS_AUTO_DISABLING_RULES,
  RULE_STATUS_DELETING_RULE: '규칙 삭제 중...',

  Devices_UpgradingFirmware: '새 펌웨어 설치 중...',
  FWUPGRADE_IN_QUE: '%@분 후에 다운로드 시작',
  FWUPGRADE_FAIL: '업데이트 실패',
  FWUPGRADE_SUCCESS: '업데이트 완료',
  FWUPGRADE_Downloading: '새 펌웨어 설치 중...',
  RULES_NO_ROOM: '규칙이 저장되지 않았습니다. 이 휴대폰에 앱을 위한 공간이 없습니다.',
  RULE_DELETED_ELSEWHERE: '이 규칙은 다른 휴대폰에서 변경되었거나 삭제되었습니다.',
  RULES_RETURNED:
    '이 규칙은 다른 휴대폰에서도 변경되었거나 삭제되었을 수 있습니다. 비활성화된 상태로 목록에 있습니다:',
  RULE_NOT_DELIVERED:
    '이 휴대폰의 규칙이 일부 기기에 전달되지 않았습니다. 다음에 규칙을 열 때 다시 전송됩니다.',
};
