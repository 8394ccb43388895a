/*
 * Supplies the Japanese wording for times tied to sunrise and sunset and for choosing the place
 * they are worked out for. Literals are mixed with strings read from the English section.
 */
import { timing as english } from '../en/timing.ts';

/**
 * Shared ending of both firmware alerts. It is a full sentence and follows a 。, so it needs no
 * space before it. It must stay above the object, whose template strings read it as soon as the
 * module loads.
 */
const untilThen = '更新が完了するまで、このルールは無効になります。';

/**
 * CitySelectedMessage keeps its %@ inside 「」, so Tokyo would show as 「Tokyo」をデバイスの場所に設定しました。
 */
export const timing = {
  sun: '太陽',
  time: '時刻',
  Start: '開始',
  End: '終了',
  SunSet: '日没',
  SunRise: '日出',

  // Before and after sunrise and sunset
  Custom: 'カスタム',

  // Where the devices are
  locationLabel: '場所',
  LocationPrompt: english.LocationPrompt,
  ValidatingCity: '都市を検索中...',
  NoCityFound: '都市が見つかりません。名前を確認して、もう一度お試しください。',
  CitySelectedMessage: '「%@」をデバイスの場所に設定しました。これは設定で変更できます。',
  youHaveSetTheLocation: english.youHaveSetTheLocation,
  changingLocationNotSupported: english.changingLocationNotSupported,
  sunriseRuleInfo:
    '日出や日没に合わせてデバイスをオンまたはオフにするには、Daluにデバイスの場所を設定する必要があります。',
  turnYourDevicesOnOrOff: english.turnYourDevicesOnOrOff,
  askAllowAccessLocation: "'Dalu' Would Like to Use Your Current Location",
  dontAllow: english.dontAllow,

  // Old firmware
  FirmwareNotSupportingForSunsetAlert: `日出や日没に合わせて動作させるには、デバイスのファームウェアを更新する必要があります。${untilThen}`,
  FirmwareNotSupportingForMotionAlert: `DaluモーションをDaluライトスイッチと連動させるには、Daluモーションのファームウェアを更新する必要があります。${untilThen}`,
  SetLocationAtHome: 'スマートフォンの現在地がご自宅の場所として設定されます。ご自宅で設定してください。',
  NoSunTimes: 'この場所の日の出と日没の時刻を取得できません。代わりに時刻を設定してください。',
};
