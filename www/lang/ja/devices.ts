import { devices as english } from '../en/devices.ts';
import { company } from '../settings.ts';

export const devices = {
  // Labels of the device's details and settings
  Name: '名前\u3000',
  NameLabel: '名前\u3000',
  DeviceIconLowerCase: english.DeviceIconLowerCase,
  DeviceIcon: 'デバイスのアイコン',
  Icon: english.Icon,
  OrlantData: english.OrlantData,
  OrlantDataSubtitle: english.OrlantDataSubtitle,
  Threshold: 'しきい値',
  Email: 'メール',
  RememberWiFiSettings: 'Wi-Fi設定を記憶する',
  ResetOptions: 'リセットオプション',
  PowerThreshold: 'オン／スタンバイのしきい値',
  DataExport: 'データのエクスポート',
  Send: english.Send,
  Recipient: english.Recipient,
  Scheduling: english.Scheduling,
  AlertOK: '了解',
  AdvanceOptions: '詳細オプション',
  AppStatusLookingForHomeNetwork: '保存済みのネットワークを検索中',
  EmailInfo: `${company.name}から重要な更新やその他の製品情報をお届けします。`,

  // What a new device is called
  DefaultName_DaluSwitch: english.DefaultName_DaluSwitch,
  DefaultName_DaluMotion: english.DefaultName_DaluMotion,
  DefaultName_DaluLightSwitch: english.DefaultName_DaluLightSwitch,
  DefaultName_DaluOrlant: english.DefaultName_DaluOrlant,

  // Rules that wait for a firmware update
  DaluDeviceTuneUp: 'Daluデバイスのメンテナンスが必要です！',
  RuleOverlayMessage:
    '現在のルールは引き続き動作しますが、表示や編集をするにはDaluデバイスのファームウェアを更新する必要があります。',

  // Menu bar and buttons
  More: 'その他',
  Devices: 'デバイス',
  Menu: 'メニュー',
  Edit: '編集',
  Reset: 'リセット',
  Save: '保存',
  TryAgain: '再試行',
  Later: '後で',

  // Alerts
  InvalidName_AlertMessage:
    '名前は30文字以内で、文字、数字、スペース、ハイフン、ピリオド、アンダースコアのみを使って入力してください。',
  TooLongRuleName_Alert: english.TooLongRuleName_Alert,
  InvalidMessage_Alert: english.InvalidMessage_Alert,
  InvalidMessage_AlertMessage: english.InvalidMessage_AlertMessage,
  EmptyName_AlertMessage: '名前を入力してください。',
  FailedToSetNameAndIcon_AlertMessage: '名前とアイコンを変更できませんでした。もう一度お試しください。',
  FailedToSetName_AlertMessage: '名前を変更できませんでした。もう一度お試しください。',
  FailedToSetIcon_AlertMessage: 'アイコンを変更できませんでした。もう一度お試しください。',
  InvalidCharsInPassword:
    '申し訳ございませんが、Daluは現在次の文字を含むパスワードをサポートしていません：、 &lt;space&gt; `',
  RuleCantBeSaved: '現在、このルールを保存できません。すべてのDaluデバイスの状態を確認してください。',
  DeviceCustomIcons: english.DeviceCustomIcons,
  NoDeviceSelectedHeader: english.NoDeviceSelectedHeader,
  NoDeviceSelectedBody: english.NoDeviceSelectedBody,
  NoMotionSelectedHeader: english.NoMotionSelectedHeader,
  NoMotionSelectedBody: english.NoMotionSelectedBody,
  DeleteDeviceHeader: english.DeleteDeviceHeader,
  DeleteDeviceFooter: english.DeleteDeviceFooter,
};
