/*
 * Holds the Korean wording for device names, editing, resets and the alerts around them. Entries
 * are either Korean text or references to the English object, so an untranslated entry follows the
 * English wording when that changes. The object is built once, when the module loads, and the
 * company name is put into EmailInfo at that moment.
 */
import { devices as english } from '../en/devices.ts';
import { company } from '../settings.ts';

/**
 * The failure alerts tell three cases apart: name and icon together, name alone, icon alone. The
 * 30-character limit and the unsupported password characters are only described here, so these
 * sentences must change together with the checks they explain. The angle brackets around "space"
 * are written as HTML entities, because plain ones would be parsed as a tag in markup.
 */
export const devices = {
  Name: '이름',
  NameLabel: english.NameLabel,
  DeviceIconLowerCase: english.DeviceIconLowerCase,
  DeviceIcon: '기기 아이콘',
  Icon: english.Icon,
  OrlantData: english.OrlantData,
  OrlantDataSubtitle: english.OrlantDataSubtitle,
  Threshold: '임계값',
  Email: '이메일',
  RememberWiFiSettings: 'Wi-Fi 설정 기억',
  ResetOptions: '재설정 옵션',
  PowerThreshold: '켜짐/대기 임계값',
  DataExport: '데이터 내보내기',
  Send: english.Send,
  Recipient: english.Recipient,
  Scheduling: english.Scheduling,
  AlertOK: '확인',
  AdvanceOptions: '고급 옵션',
  AppStatusLookingForHomeNetwork: '저장된 네트워크 찾는 중',

  DefaultName_DaluSwitch: english.DefaultName_DaluSwitch,
  DefaultName_DaluMotion: english.DefaultName_DaluMotion,
  DefaultName_DaluLightSwitch: english.DefaultName_DaluLightSwitch,
  DefaultName_DaluOrlant: english.DefaultName_DaluOrlant,

  DaluDeviceTuneUp: 'Dalu 기기를 업데이트해야 합니다!',
  RuleOverlayMessage:
    '현재 규칙은 계속 정상적으로 작동하지만, 규칙을 보거나 편집하려면 Dalu 기기의 펌웨어를 업데이트해야 합니다.',

  More: '자세히',
  Devices: '기기',
  Menu: '메뉴',
  Edit: '편집',
  Reset: '재설정',
  Save: '저장',
  TryAgain: '다시 시도',
  Later: '나중에',

  InvalidName_AlertMessage:
    '문자, 숫자, 공백, 대시, 마침표, 밑줄만 사용하여 30자 이하의 이름을 입력하십시오.',
  TooLongRuleName_Alert: english.TooLongRuleName_Alert,
  InvalidMessage_Alert: english.InvalidMessage_Alert,
  InvalidMessage_AlertMessage: english.InvalidMessage_AlertMessage,
  EmptyName_AlertMessage: '이름을 입력하십시오.',
  FailedToSetNameAndIcon_AlertMessage: '이름과 아이콘을 편집하지 못했습니다. 다시 시도하십시오.',
  FailedToSetName_AlertMessage: '이름을 편집하지 못했습니다. 다시 시도하십시오.',
  FailedToSetIcon_AlertMessage: '아이콘을 편집하지 못했습니다. 다시 시도하십시오.',
  InvalidCharsInPassword:
    '죄송하지만 현재 Dalu는 다음 문자가 포함된 암호를 지원하지 않습니다. , &lt;space&gt; `',
  RuleCantBeSaved: '지금은 이 규칙을 저장할 수 없습니다. 모든 Dalu 기기의 상태를 확인하십시오.',
  DeviceCustomIcons: english.DeviceCustomIcons,
  NoDeviceSelectedHeader: english.NoDeviceSelectedHeader,
  NoDeviceSelectedBody: english.NoDeviceSelectedBody,
  NoMotionSelectedHeader: english.NoMotionSelectedHeader,
  NoMotionSelectedBody: english.NoMotionSelectedBody,
  DeleteDeviceHeader: english.DeleteDeviceHeader,
  DeleteDeviceFooter: english.DeleteDeviceFooter,

  // Keys that English lacks
  EmailInfo: `${company.name}의 업데이트 및 제품 소식 받기`,
};
