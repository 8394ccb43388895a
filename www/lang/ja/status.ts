/*
 * Supplies the Japanese wording for what the app is doing at the moment: the start page's status
 * line, the progress of rules and of firmware on their way to the devices, and warnings when
 * something did not arrive. It also holds the labels read aloud by screen readers, which have to
 * describe a button or state in words because the listener does not see the icon. A few progress
 * texts come from the English section.
 */
import { status as english } from '../en/status.ts';

/**
 * An AppStatus text placed before the waiting words must hold no comma of its own, or the line
 * would be cut inside it: ホームネットワークを検出中 joined by a comma to お待ち下さい．．． is cut back to
 * ホームネットワークを検出中. The Instruction labels spell out their total, as in ステップ1/5, so adding a step
 * means editing all five. FWUPGRADE_IN_QUE takes a bare number, since the unit follows the slot: 3
 * gives 3 分後に. Saving has two keys with the same text, so the user sees no change between those
 * stages. RULES_RETURNED ends in a colon because the rule names come after it.
 */
export const status = {
  AppUpdateTuneup: 'Daluアプリが新しくなりました！',
  AppUpdateDescription:
    '現在のルールは引き続き動作しますが、表示や編集をするにはDaluアプリを更新する必要があります。',

  // For screen readers
  RefreshButtonAccessibilityLabel: '再読み込み',
  EditButtonAccessibilityLabel: '編集',
  LookinfForDeviceAccessibilityLabel: 'デバイスを検索中',
  DeviceIDAccessibilityLabel: 'DaluのID',
  DeviceNameAccessibilityLabel: 'デバイス名',
  SwitchOnAccessibilityLabel: 'オン',
  SwitchOffAccessibilityLabel: 'オフ',
  MyStuffAccessibilityLabel: 'マイルール',
  SaveRuleAccessibilityLabel: 'ルールを保存',
  AddRuleAccessibilityLabel: 'ルールを追加',
  AfterMotionStopsAccessibilityLabel: 'モーション停止後',
  SelectedAccessibilityLabel: '選択済み',
  LookinfForRulesAccessibilityLabel: 'ルールを検索中',
  DisableAccessibilityLabel: '無効',
  CheckAccessibilityLabel: 'チェックあり',
  UncheckAccessibilityLabel: 'チェックなし',
  Instruction1AccessibilityLabel: 'ステップ1/5、デバイスをコンセントに差し込みます',
  Instruction2AccessibilityLabel: 'ステップ2/5、スマートフォンの設定を開きます',
  Instruction3AccessibilityLabel: 'ステップ3/5、Wi-Fi設定を選択します',
  Instruction4AccessibilityLabel: 'ステップ4/5、Daluネットワークを選択します',
  Instruction5AccessibilityLabel: 'ステップ5/5、Daluアプリを開きます',
  NextPageAccessibilityLabel: '次のページ',
  PreviousPageAccessibilityLabel: '前のページ',
  DemoButtonAccessibilityLabel: 'デモ',
  ExitButtonAccessibilityLabel: '終了',
  LightSwitchDemoButtonAccessibilityLabel: 'ライトスイッチのデモ',

  // Groups of the rule chooser
  TurnOnOffSubTitle: 'オン／オフにする',
  NotifyMeOfSubTitle: '通知を受け取る',
  Automate: '自動化',

  WeakSignalAlertTitle: '信号が弱い',
  WeakSignalAlertMessage:
    '%@が受信しているWi-Fi信号が弱くなっています。ルーターの近くや、ルーターとの間に障害物が少ない場所に置くと、より安定して動作します。',

  // The start page's status line. It is cut at its first comma, where the words of waiting are joined.
  AppStatusDiscoveringNetworks: 'ホームネットワークを検出中',
  AppStatusConnectingHomeNetwork: '接続を試行中',
  AppStatusEnablingRemoteAccees: 'リモートアクセスを設定中',
  AppStatusWaiting: 'お待ち下さい．．．',
  AppStatusWaitingDot: english.AppStatusWaitingDot,
  AppStatusWorking: '実行中',

  PullDown_Refresh: '下に引いて再読み込み',
  Release_Refresh: '指を離して再読み込み',

  // Rules on their way to the devices
  RULE_STATUS_CHECKING_CONFLICTS: '競合を確認中...',
  RULE_STATUS_CHECKING_DUPLICATES: '重複を確認中...',
  RULE_STATUS_REFRESHING_DB: 'ルールを再読み込み中...',
  RULE_STATUS_LOOKING_FOR_RULES: english.RULE_STATUS_LOOKING_FOR_RULES,
  RULE_STATUS_SENDING_DB: 'ルールを保存中...',
  RULE_STATUS_UPDATING_SCHED_DICTIONARY: 'ルールを保存中...',
  RULE_STATUS_CHECKING_DEVICE_STATUS: 'デバイスを確認中...',
  RULE_STATUS_AUTO_ENABLING_RULES: 'ルールを有効にしています...',
  RULE_STATUS_DELETING_RULE: english.RULE_STATUS_DELETING_RULE,

  // Firmware on its way to the devices
  Devices_UpgradingFirmware: '新しいファームウェアをインストール中...',
  FWUPGRADE_IN_QUE: '%@ 分後にダウンロードが開始されます',
  FWUPGRADE_FAIL: '更新に失敗しました',
  FWUPGRADE_SUCCESS: '更新完了',
  FWUPGRADE_Downloading: '新しいファームウェアをインストール中...',
  RULES_NO_ROOM: 'ルールは保存されませんでした。このスマートフォンにはアプリ用の空き容量がありません。',
  RULE_DELETED_ELSEWHERE: 'このルールは別のスマートフォンで変更または削除されました。',
  RULES_RETURNED:
    'これらのルールは別のスマートフォンでも変更または削除された可能性があります。無効な状態で一覧に表示されています：',
  RULE_NOT_DELIVERED:
    'このスマートフォンのルールが一部のデバイスに届いていません。次回ルールを開いたときに再送信されます。',
};
