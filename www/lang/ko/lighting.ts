/*
 * Provides the Korean texts for finding, grouping and dimming bulbs and for updating them and
 * their link. Wording that is needed more than once sits in constants declared before the object,
 * because the object reads them while it is being built. Untranslated entries refer to the English
 * object.
 */
import { lighting as english } from '../en/lighting.ts';

/**
 * Serves as two labels and is also quoted inside toAddMoreDaluLink, so the instruction names the
 * item exactly as findandpairNewdevice and addDaluLinkDevice word it.
 */
const addDevices = 'Dalu Link 기기 추가';

/**
 * Shared by AnotherDaluLink_heading and onlyNeedDaluLink, which therefore cannot drift apart.
 */
const oneLinkOnly = '네트워크에는 Dalu Link가 하나만 있으면 됩니다.';

/**
 * Shared by AnotherDaluLink_description and connectNewDeviceToExisting. It offers both ways on:
 * keep the old link, or move everything to a new one.
 */
const oneLinkIsEnough =
  '새 기기를 기존 Dalu Link에 연결하거나 모든 기기를 새 Dalu Link에 연결할 수 있습니다.';

/**
 * demoLedSwitch carries a line-break tag, so it has to be inserted as markup; set as plain text,
 * the tag itself would show.
 */
export const lighting = {
  Scan: '다시 스캔',
  findandpairNewdevice: addDevices,
  gradientValue: english.gradientValue,
  findBulb: english.findBulb,
  EditGroup_Title: '조명 그룹',
  LedSetup_Title: 'Dalu Link가 설정되었습니다.',

  sleepFader: '취침 타이머',
  goToSleep: '취침',
  custom: '사용자 지정',

  RemoveDevice: '기기 그룹 해제됨',
  breakThisGroup: '이 그룹을 제거하시겠습니까?',
  remove: '제거',
  deviceRemovedFromGroup: '기기가 그룹에서 제거되었습니다.',
  onlyTwoDevicesInGroup: '이 그룹에는 기기가 2개뿐입니다. 하나를 제거하면 그룹과 그룹의 규칙도 제거됩니다.',
  daluLinkNotPresent: 'Dalu Link 없음',
  LedSetup_Add_New_Device_Title: english.LedSetup_Add_New_Device_Title,
  KitKatWarningTitle: english.KitKatWarningTitle,
  KitKatWarningMessage: english.KitKatWarningMessage,

  led_setup_heading: 'LED 전구 설정',
  demoLedSwitch: 'Dalu <br> LED 전구',
  led_setup_step1: 'Dalu Link를 콘센트에 꽂으십시오',
  led_setup_step2: '전구를 끼우십시오',
  led_setup_step3: '전등 스위치를 켜십시오',
  checkBulb: '전구 확인',

  Continue_Existing: '기존 Dalu Link 사용',
  Delete_Existing: '새 Dalu Link 사용',
  Cancel_Setup: '설정 취소',
  AnotherDaluLink_heading: oneLinkOnly,
  AnotherDaluLink_description: oneLinkIsEnough,
  addDaluLinkDevice: addDevices,
  onlyNeedDaluLink: oneLinkOnly,
  connectNewDeviceToExisting: oneLinkIsEnough,

  scaningForDevices: '기기 스캔',
  scanAgain: '다시 스캔',
  deviceDetected: '감지된 기기:',
  unableToDetect: '감지된 기기 없음',
  Led_EditDevice_DeviceID: 'Dalu ID',
  groupIcon: english.groupIcon,
  groupName: english.groupName,
  addChecked: '선택한 기기 추가',

  checkDaluLink: 'Dalu Link가 응답하지 않습니다',
  notResponding: '플러그를 뽑았다가 다시 꽂아 보십시오',

  remaining: '남은 시간',
  groupedBulbs: '그룹으로 묶인 전구',
  enter: '입력',
  fadeIn: '서서히 켜기',
  fadeOut: '서서히 끄기',
  brightness: '밝기',
  onOption: '켜기',
  offOption: '끄기',
  deviceUngrouped: '기기 그룹 해제됨',
  editDragBulb: '편집 중에 전구를 다른 전구 위로 끌어다 놓으면 그룹으로 묶입니다.',
  toAddMoreDaluLink: `Dalu Link 기기를 추가하려면 자세히 탭에서 '${addDevices}'를 선택하십시오.`,

  upgradeStarted: '업데이트가 시작되었습니다.',
  upgrade5minute: '최대 5분이 걸릴 수 있습니다.',
  notPowerOffLink: '업데이트가 완료될 때까지 Dalu Link의 플러그를 뽑지 마십시오.',
  notPowerOffSwitch: '업데이트가 완료될 때까지 전등 스위치를 켜 두십시오.',
  notPowerOffBulbs: '업데이트가 완료될 때까지 전구를 빼지 마십시오.',
  upgradeFinished: '업데이트를 완료하기 위해 Dalu Link 또는 전구가 잠시 꺼질 수 있습니다.',

  // Keys that English lacks
  scanMessage: 'Dalu Link 기기가 전원에 연결되어 있고 켜져 있습니까?',
  unavliableBulb: '사용할 수 없는 전구',
};
