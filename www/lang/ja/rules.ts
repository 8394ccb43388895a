/*
 * Supplies the Japanese wording for listing, creating and editing rules: triggers, actions, times,
 * days, motion delays and the messages shown when saving fails. Values are either literals or
 * strings read from the English section when the module loads, and both kinds sit side by side in
 * one flat object. Some are whole sentences, while others are fragments with a %@ slot or bare
 * units that make sense only once joined to a value. Several keys share one text, such as オンにする
 * for AfterMotionOn, RuleDetailsSwitchTurnsOn and SwitchActionTurnOn, so a key cannot be found
 * back from its text.
 */
import { rules as english } from '../en/rules.ts';

/**
 * A slot's neighbours decide what may fill it. AfterMotionStopsTurnsOff has 後 after its %@, so it
 * needs a bare duration: 5分 gives 5分後に, while the ready-made AfterMotionDurationFiveMinute would
 * double the 後. AfterwardsTurnsOff and AfterwardsTurnsOn work the same way. In the two StaysOff
 * and StaysOn sentences the %@ is the subject before は, so a device name fits there, not a
 * duration. WeekdaysDetails, WeekendsDetails and DailyDetails stay equal to the English strings,
 * since a translated value would no longer match the stored days. EnableOverriddenRuleInstruction
 * quotes RuleStateOverridden, so change both together.
 */
export const rules = {
  RuleConflict: 'ルールの競合',
  RuleDuplicate: 'ルールの複製',
  learnmorestring: '詳しく見る',
  NoRulesCreated: english.NoRulesCreated,
  MaxRuleFileSizeMessage: 'ルールの数が上限に達しました。先にルールを削除してください。',
  TriggerredBy: 'トリガー',

  // While motion is sensed, and after it stops
  AfterMotionOn: 'オンにする',
  AfterMotionOff: 'オフにする',
  AfterMotionNothing: '何もしない',
  OnThenOff_IfNoMotion: english.OnThenOff_IfNoMotion,
  AfterMotionDurationOneMinute: '1分後',
  AfterMotionDurationFiveMinute: '5分後',
  AfterMotionDurationTenMinute: '10分後',
  AfterMotionDurationFifteenMinute: '15分後',
  AfterMotionDurationThirtyMinute: '30分後',
  AfterMotionDurationOneHour: '1時間後',
  AfterMotionStops: 'モーション停止後',
  AfterMotionStops_Title: 'モーション停止後',

  // Power sensed
  RuleOn: english.RuleOn,
  RuleOff: english.RuleOff,
  RuleIsOnFor: english.RuleIsOnFor,
  RuleIsOnForWODots: english.RuleIsOnForWODots,

  // One rule
  CreateRuleTitle: 'ルールの作成',
  RuleDetailsTitle: 'ルールの詳細',
  RuleEnable: 'ルールを有効にする',
  RuleDisable: 'ルールを無効にする',
  RuleDelete: 'ルールを削除',
  NoRuleCreationPossibleMessage: 'ルールを作成するには、先にDaluデバイスをセットアップしてください。',
  RuleStateDisabled: '無効',
  RuleStateActive: '有効',
  RuleStateOverridden: 'オーバーライド中',

  // What it does
  RuleDetailsSwitchTurnsOn: 'オンにする',
  RuleDetailsSwitchTurnsOff: 'オフにする',
  TurnOnOff: english.TurnOnOff,
  TurnOnAt: '%@にオンにする',
  TurnOffAt: '%@にオフにする',
  RuleDetail_EndTimeOff: '%@においてオフにする',
  RuleDetail_EndTimeOn: '%@においてオンにする',
  hour: '時間',
  minute: '分',
  minutes: '分',
  StaysOn: 'オンを続行',
  StaysOff: 'オフにする',

  // Kinds of rules
  SimpleRuleText: 'シンプルルール',
  SimpleRuleDescription: '設定した時刻にデバイスをオンまたはオフにします。',
  TimerRuleDescription: 'ある時刻にデバイスをオンにし、別の時刻にオフにします。',
  SensorRuleText: 'モーションルール',
  NewMotionRuleTitle: 'Motion',
  SensorRuleDescription: 'モーションを検出したときにデバイスをオンまたはオフにします。',
  Motion: english.Motion,
  WhatIsThis: english.WhatIsThis,

  // Away Mode
  VacationMode: english.VacationMode,
  DontWorryDaluHouseSitter: english.DontWorryDaluHouseSitter,
  ToMakeItLookDaluHouseSittr: english.ToMakeItLookDaluHouseSittr,

  // Before a rule is saved
  FirmwareCheck: english.FirmwareCheck,

  // Sensing power
  ruleEventsLogLabel: english.ruleEventsLogLabel,
  SensingPowerRuleText: english.SensingPowerRuleText,
  SensingPowerRuleDescription: english.SensingPowerRuleDescription,
  NotifySensingPowerRuleText: english.NotifySensingPowerRuleText,
  NewSensingPowerRuleTitle: '電力の検出',
  NotifySensingPowerRuleDescription: english.NotifySensingPowerRuleDescription,

  // Times and days
  Time: '時刻',
  StartTime: '開始時刻',
  EndTime: '終了時刻',
  AllDay: '終日',
  SelectTimeDayTitle: '開始時刻と曜日',
  EditDaysTitle: '曜日の編集',
  SelectIndividualDays: '曜日を個別に選択',
  Daily: '毎日',
  Weekdays: '平日 (月-金)',
  Weekends: '週末（土·日）',
  WeekdaysNoDetails: '平日',
  WeekendsNoDetails: '週末',
  Days: '日',
  Mondays: '月曜日',
  Tuesdays: '火曜日',
  Wednesdays: '水曜日',
  Thursdays: '木曜日',
  Fridays: '金曜日',
  Saturdays: '土曜日',
  Sundays: '日曜日',
  MondayShort: '月',
  TuesdayShort: '火',
  WednesdayShort: '水',
  ThursdayShort: '木',
  FridayShort: '金',
  SaturdayShort: '土',
  SundayShort: '日',

  // Compared with the days that a rule stores
  WeekdaysDetails: english.WeekdaysDetails,
  WeekendsDetails: english.WeekendsDetails,
  DailyDetails: english.DailyDetails,

  // Titles
  Rule: 'ルール',
  RulesListTitle: 'ルール',
  NewRuleSensorRuleTitle: '新しいモーションルール',
  EditRuleSensorRuleTitle: english.EditRuleSensorRuleTitle,
  EditRuleVantorRuleTitle: 'Vantorセンサールールの編集',
  NewRuleTimerRuleTitle: '新しいタイマールール',
  NewTimeIntervalRuleTitle: 'Time or Daylight',
  NewRuleSimpleRuleTitle: '新しいシンプルルール',
  NewRuleEditRuleTitle: 'ルールの編集',
  EditTimerRuleEditRuleTitle: 'タイマールールの編集',
  NewRuleNewRuleTitle: '新しいルール',
  NewNotificationRuleTitle: english.NewNotificationRuleTitle,
  EditNotificationRule: english.EditNotificationRule,
  NewTimerRuleTitle: english.NewTimerRuleTitle,

  // Choosing what happens
  WhatHappens: '実行する操作',
  SelectSwitches: 'デバイスの選択',
  SelectOrlants: english.SelectOrlants,
  Select: english.Select,
  ControlledSwitches: english.ControlledSwitches,
  DummyRuleName: 'マイルール',
  EnableOverriddenRuleInstruction:
    '「オーバーライド中」のルールを再開するには、いったん無効にしてから有効にしてください。',
  OnThen: english.OnThen,
  OnWithMotion: english.OnWithMotion,
  OnOffImmediately: english.OnOffImmediately,
  OnDontTurnOff: english.OnDontTurnOff,

  NewHouseSitterRule: english.NewHouseSitterRule,
  House_Sitter: english.House_Sitter,
  MakeItLookLikeSomeoneIsHome: english.MakeItLookLikeSomeoneIsHome,

  // Editor labels
  SwitchActionTurnOn: 'オンにする',
  SwitchActionTurnOff: 'オフにする',
  SwitchActionNothing: '何もしない',
  SelectSensor: 'センサーの選択',
  Sensors: 'センサー',
  If: '条件',
  RuleName: 'ルール名',
  Message: 'メッセージ',
  HowOften: '頻度',
  MaxFrequency: '最大頻度',
  NotifyMe: '通知を受け取る',
  NotificationDescription: 'ご自宅で何かが起きたときに通知を受け取ります。',
  When: 'タイミング',
  SetStartAndEndTimes: '開始時刻と終了時刻を設定',
  SetTimeSimpleRule: '時刻を設定',
  PleaseSelectDevices: english.PleaseSelectDevices,
  EditSensitivity: '感度の編集',
  EnableRulesSectionTitle: '有効なルール',
  DisableRulesSectionTitle: '無効なルール',

  // A device is missing or busy
  WaitForDeviceUpdatingFirmware:
    'ルールを保存できません。デバイスのファームウェアの更新が終わるまで、しばらくお待ちください。',
  DeviceNotFound: 'デバイスが見つかりません',
  DevicesNotListed: '現在、一部のデバイスを表示できません。接続を確認して、もう一度お試しください。',
  RuleNotSaved: 'ルールを保存できません。',
  SwitchNotFound: 'スイッチが見つかりません',
  SensorNotPresent: 'センサーが見つかりません',
  OrlantNotPresent: 'Orlantが見つかりません',

  // How long after motion
  RuleDetail_AfterMotionStopsStaysOff: 'モーション停止後%@はそのままオフとなります',
  RuleDetail_AfterMotionStopsStaysOn: 'モーション停止後%@はそのままオンとなります',
  RuleDetail_AfterMotionStopsTurnsOff: 'モーション停止の%@後にオフになります',
  RuleDetail_AfterMotionStopsTurnsOn: 'モーション停止の%@後にオンになります\u3000',

  RuleOverridenALertTitle: 'ルールがオーバーライドされました',
  RuleOverridenDataWithVariable:
    "古いファームウェアは'%@' でオーバーライドされました。ルールは深夜に再開します。またはルールタブで再起動できます。これを避けるにはファームウェアを更新して下さい。",
  Continue_string: '続ける',

  // Motion sensitivity
  High: '高',
  VeryHigh: '非常に高',
  Medium: '中',
  Low: '低',
  SensingAllDay: english.SensingAllDay,
  Sensitivity: '感度',
  Immediate: '(即時)',
  Waitfor2sec: '(2秒動作を待機)',
  Waitfor10sec: '(10秒動作を待機)',
  Waitfor30sec: '(30秒動作を待機)',
  RulesNotOpened: '現在ルールを開けません。接続を確認して、もう一度お試しください。',
  RulesMayBeOld:
    '現在、最新のルールを表示できません。表示されているのは、このスマートフォンにあるルールです。接続を確認して、もう一度お試しください。',
  RuleState: '状態',
  RuleWaitsForFirmware: 'ファームウェアの更新を待っています',
  Afterwards: 'その後',
  AfterwardsTurnsOff: '%@後にオフにする',
  AfterwardsTurnsOn: '%@後にオンにする',
};
