/*
 * Supplies the Japanese wording for the menu, the feedback form, IFTTT, e-mail and firmware
 * updates as one flat object of strings. Most values are literals. Words kept in English are read
 * from the English section, so an edit there shows here too. The example mail address comes from
 * the settings and is built into its message once, when the module loads. The import is renamed
 * because this module exports a `more` of its own, and the two names would clash.
 */
import { more as english } from '../en/more.ts';
import { mailboxes } from '../settings.ts';

/**
 * Keys are what other code looks up, so their spelling stays as it is, and only the values are
 * translated. Markers inside the values must survive a rewording.
 * ReportaProblem_Thankyou_Suggession numbers its slots, and Japanese word order puts [1] before
 * [0]: with "A" for [0] and "B" for [1] the phrase reads 弊社 B の A, so the numbers, not the
 * positions, tell which value goes where. InvalidEmailMessage has a single %@ inside 「」, the place
 * of the rejected address. ThisPINIsValidFor30MinutesBeginning ends in a colon because the start
 * time comes after it.
 */
export const more = {
  // Devices that aren't there
  NoSwitchesAndSensors_string: 'スイッチやセンサーが見つかりません',
  TavrelNotPresent: 'Tavrelが見つかりません',

  // Menu
  NewFirmwareAvailable: 'Daluの新しいファームウェアがあります',
  FirmwareUpdating: 'ファームウェアを更新中...',
  RemoteAccess: 'リモートアクセス',
  Enabled: '有効',
  NotEnabled: '無効',
  SettingsAndAbout: '設定と情報',
  HelpCenter: 'ヘルプセンター',
  ConnectToIFTTT: 'IFTTTに接続',
  GenerateIFTTTPIN: 'IFTTTのPINを生成',
  SetUpAnotherDevice: '別のデバイスをセットアップ',
  TellUsWhatYouThink: 'ご意見をお聞かせください',
  Unable_To_Generate_Pin: 'PINを生成できません。後でもう一度お試しください。',
  Users: 'ユーザー',
  DaluHelp: 'Daluヘルプ',
  DaluCommunity: 'Daluコミュニティ',
  SupportArticles: 'サポート記事',
  CategoryAddDaluDevice: 'Daluデバイスを追加',
  CategorySupportFeedback: 'サポートとフィードバック',

  // Feedback
  RateDaluontheAppStore: 'App StoreでDaluを評価',
  ReportaProblem: '問題を報告',
  NotRateNow: '今はしない',
  Feedback: 'フィードバック',
  ReportaProblem_Thankyou_Heading: 'ありがとうございました！',
  ReportaProblem_Thankyou_Acknowledgement: '24時間以内にカスタマーサポートからご連絡いたします。',
  ReportaProblem_Thankyou_Suggession:
    'ヘルプセクションでは、多くの方から、弊社 [1] の [0] についての問題が報告されています。',
  ReportaProblem_Thankyou_ExternalLink: 'サポートセンターを見る',

  // What the feedback form finds wrong
  FormFieldRequired: '入力してください。',
  FormFieldSelectRequired: '選択してください。',
  FormFieldInvalidFullName: '名前は特殊文字を使わずに入力してください。',
  FormFieldInvalidEmail: `メールアドレスは${mailboxes.example}の形式で入力してください。`,
  FormFieldInvalidPhone: '有効な電話番号を入力してください。',
  FormFieldMin7DigitReq: '電話番号は7桁以上で入力してください。',

  // What the feedback form asks
  ReportaProblem_Product: '製品',
  ReportaProblem_Product_Switch: 'スイッチ',
  ReportaProblem_Product_Motion: 'モーション',
  ReportaProblem_Product_Orlant: english.ReportaProblem_Product_Orlant,
  ReportaProblem_Product_LightSwitch: 'ライトスイッチ',
  ReportaProblem_Product_LEDBulb: 'LED電球',
  ReportaProblem_Product_Vantor: 'Vantorモジュール',
  ReportaProblem_Product_CoffeeMaker: 'コーヒーメーカー',
  ReportaProblem_Product_Humidifier: '加湿器',
  ReportaProblem_Product_Heater: 'ヒーター',
  ReportaProblem_Product_App: 'Daluアプリ',
  ReportaProblem_Product_Link: 'Dalu Link本体',
  ReportaProblem_Product_MultipleProducts: '複数の製品',
  ReportaProblem_Problem: '問題',
  ReportaProblem_Problem_RemoteAccess: 'リモートアクセス',
  ReportaProblem_Problem_LocalAccess: 'ローカルアクセス',
  ReportaProblem_Problem_RulesNotWorking: 'ルールが動作しない',
  ReportaProblem_Problem_IFTTT: english.ReportaProblem_Problem_IFTTT,
  ReportaProblem_Problem_Setup: 'セットアップ',
  ReportaProblem_Problem_ProductQuestion: '製品に関する質問',
  ReportaProblem_YourName: 'お名前',
  ReportaProblem_Email: 'メール',
  ReportaProblem_Comment: '問題について詳しくお聞かせください（任意）',
  ReportaProblem_Phone: '電話番号（より早く対応できます）',

  // IFTTT
  IFTTT: english.IFTTT,
  ManagemMyDaluChannels: 'Daluチャンネルを管理',
  ActivateOnIFTTT: 'IFTTTで有効にする',
  ThisPINIsValidFor30MinutesBeginning: 'このPINは30分間有効です。開始時刻：',
  Error: 'エラー',
  GENERATENEWPIN: '新しいPINを生成',
  MoreInformationOnIFTTT: 'IFTTTの詳細情報',
  YourTemporaryDaluActivationPIN: 'Daluを有効にするための一時PIN',
  IFTTTDescription: english.IFTTTDescription,

  // Email
  Optional: '任意',
  InvalidEmailAlert: '無効なメールアドレス',
  InvalidEmailMessage:
    '「%@」は有効なメールアドレスではないようです。アドレスを確認して、もう一度お試しください。',
  TheDeviceCannotSendEMail: 'このスマートフォンではメールを送信できません。',

  // Firmware
  Firmware: english.Firmware,
  AcceptAndUpgrade: '同意して更新',
  FirmwareUpgrade_string: 'ファームウェアの更新',
  UpgradeForAllSwitches_string:
    'この更新は、お使いのすべてのスイッチ、センサー、スマートデバイスが対象です。',
  UpdateNow: '今すぐ更新',
  NotNow: '今はしない',
  ReleaseNotes: 'リリースノート',
  UpdateCompleteTitle: '更新完了',
  UpdateCompleteData: 'すべてのDaluデバイスが最新のファームウェアで快適に動作しています。',
  Hooray: 'やった！',
  UpdateFailedTitle: '更新に失敗しました',
  UpdateFailedData: '一部のDaluデバイスを更新できませんでした。もう一度お試しください。',
};
