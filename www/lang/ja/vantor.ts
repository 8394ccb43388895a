/*
 * Supplies the Japanese wording for the Vantor: its switch types, sensor states, the disabling of
 * its rules, and a long run of waiting lines. The waiting lines come in three groups, for looking
 * up the firmware, looking for rules and sorting them out, and within a group they move from
 * starting to nearly done.
 */
import { vantor as english } from '../en/vantor.ts';

/**
 * SensorPresent and SensorNotPresentVantor are the bare answers はい and いいえ, so they fit only
 * beside a label that asks the question; SensorNotPresent in rules.ts is a full message instead.
 * The two disabling texts differ in one word, スイッチ or センサー, which tells the user which rules are
 * affected. The playful waiting lines carry no result, so they can be reworded freely as long as
 * they do not promise an end too early.
 */
export const vantor = {
  SwitchType: english.SwitchType,
  SwitchToggle: 'トグル',
  SwitchMomentaryConnection: 'モーメンタリ接続',
  SwitchMomentary: 'モーメンタリ',
  Sensor: english.Sensor,
  Switch: english.Switch,
  SensorOpen: 'センサーの反応なし',
  SensorClosed: 'センサーの反応あり',
  SensorPresent: 'はい',
  SensorNotPresentVantor: 'いいえ',
  VantorSensorRule: 'Vantorセンサールール',

  DisablingDaluVantorRules: 'Vantorルールを無効にしています',
  AllVantorRuleDisabled:
    'このVantorのスイッチを使うルールはすべて無効になります。これには数分かかる場合があります。',
  DisablingSensorRules: 'センサールールを無効にしています',
  AllVantorSensorRuleDisabled:
    'このVantorのセンサーを使うルールはすべて無効になります。これには数分かかる場合があります。',
  NewVantorSensorNotificationRule: '新しいVantorセンサー通知ルール',
  DeletingVantorRule: 'Vantorルールを削除中...',

  // Looking up the firmware
  FetchingVersionInformation: 'バージョン情報を問い合わせています…',
  StandBy: 'そのままお待ちください…',
  DeterminingFirmwareVersion: 'ファームウェアのバージョンを確認しています…',
  GettingTheVersionInformation: 'バージョン情報を取得しています…',
  StillGatheringTheFacts: '引き続き情報を集めています…',
  SortingOutTheFacts: '情報を整理しています…',
  PuttingFactsInOrderBySuit: '情報を種類ごとに並べています…',
  JustAboutThere: 'あと少しです…',
  Tidying_up: '片付けています…',
  AllRightHereItComes: 'さあ、まもなくです…',
  HopeYouReady: '準備はよろしいですか…',

  // Looking for rules
  CheckingExistingRules: '既存のルールを確認しています…',
  RulesMeantTolooked: 'ルールをひとつずつ見ています…',
  HowManyRulesThere: 'ルールはいくつあるのでしょう？',
  StillLooking: 'まだ探しています…',
  TheyHaveAroundSomewhere: 'このあたりにあるはずです…',
  Maybeoverhere: 'こちらかもしれません…',
  OKPullingHere: '見つかりました。読み込んでいます…',
  GettingGoodFeelingAboutThis: '順調に進んでいます…',
  NotLonger: 'もう長くはかかりません…',
  BeRightWithYou: 'すぐに終わります…',

  // Sorting them out
  ReconcilingVersionAndRules: 'バージョンとルールを照合しています…',
  LookingForConflicts: '競合がないか調べています…',
  ConsideringRulesToDisable: '無効にするルールを選んでいます…',
  PuttingEverythingInOrder: '全体を整えています…',
  HopeYouGettingReady: 'そろそろご準備ください…',
  RoundingThirdAndHeadingForHome: '三塁を回ってホームへ向かっています…',
  RidingOffIntoTheSunset: 'いよいよ大詰めです…',
  FinishingUp: '仕上げをしています…',
  Almost: 'もう少し…',
  ThatAboutDoesIt: 'これでほぼ完了です！',
};
