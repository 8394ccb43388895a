/*
 * Holds the Korean texts for rule times, sunrise and sunset, and choosing the home's location.
 */
import { timing as english } from '../en/timing.ts';

/**
 * Ends both firmware alerts, so they give the same warning that rules stay disabled until the
 * update is done.
 */
const untilThen = '업데이트가 완료될 때까지 규칙이 비활성화됩니다.';

/**
 * CitySelectedMessage writes the particle as (으)로 because its form depends on the city put in for
 * %@: 부산 takes 으로, 제주 takes 로.
 */
export const timing = {
  sun: '태양',
  time: '시간',
  Start: '시작',
  End: '종료',
  SunSet: '일몰',
  SunRise: '일출',

  Custom: '사용자 지정',

  locationLabel: '위치',
  LocationPrompt: '도시를 찾아 선택하십시오.',
  ValidatingCity: '도시 찾는 중...',
  NoCityFound: '도시를 찾을 수 없습니다. 이름을 확인한 후 다시 시도하십시오.',
  CitySelectedMessage: "기기의 위치를 '%@'(으)로 설정했습니다. 설정에서 이 항목을 변경할 수 있습니다.",
  youHaveSetTheLocation: english.youHaveSetTheLocation,
  changingLocationNotSupported: english.changingLocationNotSupported,
  sunriseRuleInfo: '일출과 일몰에 기기를 켜거나 끄려면 Dalu가 기기의 위치를 알아야 합니다.',
  turnYourDevicesOnOrOff: english.turnYourDevicesOnOrOff,
  askAllowAccessLocation: "'Dalu' Would Like to Use Your Current Location",
  dontAllow: english.dontAllow,

  FirmwareNotSupportingForSunsetAlert: `일출/일몰 시간을 사용하려면 기기의 펌웨어를 업데이트해야 합니다. ${untilThen}`,
  FirmwareNotSupportingForMotionAlert: `Dalu 동작 센서를 Dalu Light Switch와 함께 사용하려면 센서의 펌웨어를 업데이트해야 합니다. ${untilThen}`,
  SetLocationAtHome: '휴대폰의 현재 위치가 집의 위치로 설정됩니다. 집에 있을 때 설정하십시오.',
  NoSunTimes: '현재 위치의 일출 및 일몰 시간을 찾을 수 없습니다. 대신 시간을 설정하십시오.',
};
