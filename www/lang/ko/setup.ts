/*
 * Holds the Korean wording of the setup flow, from plugging a device in to naming it, including
 * network errors and icon choices. Fixed sentences are literals, a few come from the English
 * object, and the company name and the naming advice are filled in while the module loads. Text
 * that depends on the running setup is left open, as a placeholder or an empty element.
 */
import { setup as english } from '../en/setup.ts';
import { company } from '../settings.ts';

/**
 * Builds the naming advice around a device word. The particle after the word is 에, which stays the
 * same whether the word ends in a vowel or a consonant, so another noun can be passed without
 * touching the sentence. It has to be defined above the object, which calls it twice while being
 * built, with '스위치' and '센서'.
 */
const memorable = (device: string): string =>
  `나중에 쉽게 알아볼 수 있도록 이 ${device}에 기억하기 쉬운 이름을 지정하십시오.`;

/**
 * Setup_HomeConnect_AlertMessage keeps %@ as the slot for what the app connects to, and
 * SetupSuccessful_NowConnectedToPlugin holds an empty span with the id device_ssid. Both markers
 * must survive a rewording, or the value has nowhere to go. Setup_Unsuccessful ends in a colon
 * because the network is named after it.
 */
export const setup = {
  Welcome_GetStartedBtn: '시작하기',
  Welcome_LearnMoreBtn: '자세히 알아보기',
  Welcome_LabelText: 'Dalu에 오신 것을 환영합니다. 어디서나 집을 제어하십시오.',

  NameKey: `${company.name} 플러그인`,
  TimerRule: '타이머 규칙',
  SetupInstructions_1_PlugMeIn: '콘센트에 꽂으십시오',
  SetupInstructions_2_OpenSettings: '설정을 여십시오',
  SetupInstructions_3_TapWiFi: 'WiFi를 누르십시오',
  SetupInstructions_4_SelectDaluNetwork: 'Dalu 네트워크를 선택하십시오',
  SetupInstructions_5_OpenDaluApp: 'Dalu 앱을 열어 설정을 완료하십시오.',
  SetupInstructions_Demo: '데모',
  SetupInstructions_FAQ: english.SetupInstructions_FAQ,

  SetupInstructions_0_WhatDevice: '어떤 기기를 설정하시겠습니까?',
  SetupInstructions_1_setupLS: 'Light Switch 설정',
  SetupInstructions_1_installLS: 'Light Switch를 설치하십시오.',
  SetupInstructions_1_seeBox: '(상자에 든 설명서를 참조하십시오.)',
  SetupInstructions_1_ViewVideo: '설치 동영상 보기',

  TavrelSetupInstructions_1_PlugMeIn: '설정을 여십시오',
  TavrelSetupInstructions_3_SelectHomeNetwork: '홈 네트워크를 선택하십시오',
  TavrelSetupInstructions_4_DownloadTavrelApp: 'Tavrel 앱을 다운로드하십시오',
  TavrelSetupInstructions_5_SelectTavrelNetwork: 'Tavrel 네트워크를 선택하십시오',
  TavrelSetupInstructions_6_OpenTavrel: 'Tavrel 앱을 여십시오',
  Tavrel_Download: 'Tavrel 다운로드',
  Tavrel_Getitnow: '지금 받기',
  Tavrel_Showmehow: '방법 보기',
  Tavrel_Motion: '동작',
  Tavrel_Lotofmotion: english.Tavrel_Lotofmotion,
  Tavrel_MostMotions: '대부분의 동작',
  Tavrel_Movements: '움직임',
  Tavrel_LargerMotions: '큰 동작',
  Tavrel_Launch: 'Tavrel 열기',
  Tavrel_Appstore: 'Play 스토어에서 받을 수 있습니다.',
  Tavrel_Setup: 'Tavrel 앱으로 이 카메라를 설정하십시오.',
  Tavrel_Download_Setup: '이 카메라를 설정하려면 Tavrel 앱을 다운로드하십시오.',

  DaluLightSwitchSetup: 'Dalu Light Switch 설정',
  DaluSwitchSetUp: 'Dalu 스위치 설정',
  DaluSensorSetup: 'Dalu 센서 설정',
  DaluMotionSetup: 'Dalu 동작 센서 설정',
  DaluOrlantSetup: 'Dalu Orlant 설정',

  SelectHomenetwork: '홈 네트워크 선택…',
  SearchingForNetwork: english.SearchingForNetwork,
  SetupPlugin_SecurityWarning: '보안 경고',
  SetupPlugin_UnsecureNetwork:
    '이 네트워크는 보안이 설정되어 있지 않습니다. 다른 사람이 Dalu 기기를 제어하지 못하도록 네트워크를 암호로 보호할 것을 강력히 권장합니다.',
  SetupBabyMonitor_Title: '베이비 모니터 설정',
  SetupBabyMonitorPlugin_BabySetUpLabel: '이 베이비 모니터에는 전용 앱이 있습니다.',
  SetupBabyMonitorPlugin_BabySetUpInstruction: 'Play 스토어에서 베이비 모니터 앱을 받아 설정하십시오.',

  Setup_Unsuccessful: 'Dalu 앱이 다음 네트워크에 연결하지 못했습니다:',
  Setup_Unsuccessful_OutOfRange: '기기를 공유기에 더 가까이 옮긴 후 다시 시도하십시오.',
  Setup_Unsuccessful_BadPassword: '암호를 다시 입력하십시오.',
  Connecting: '연결 중…',
  Setup_HomeConnect_AlertMessage: 'Dalu 앱이 %@에 연결을 시도합니다. 이 작업은 60초 정도 걸립니다.',
  SetupWifiPassword_Title: '암호 입력',
  SetupWifiOther_Title: '기타 네트워크',

  SetupSuccessful_Title: '설정 완료',
  SetupSuccessful_NowConnectedToPlugin: "(ID:<span id='device_ssid'></span>) 기기가 연결되었습니다.",
  SetupSuccessful_SwitchSetupInstructions: memorable('스위치'),
  SetupSuccessful_SensorSetupInstructions: memorable('센서'),

  CannotOpenPhotoLibrary: 'Dalu에서 사진을 열 수 없습니다.',
  IconActionSheet_TakePhoto: '사진 촬영',
  IconActionSheet_ChooseExisting: '기존 사진 선택',
  IconActionSheet_Restore: '기본 아이콘 복원',
};
