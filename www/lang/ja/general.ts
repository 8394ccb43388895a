import { general as english } from '../en/general.ts';

export const general = {
  Done: '完了',
  Submit: '送信',
  Back: '戻る',
  Cancel: 'キャンセル',
  Yes: 'はい',
  Password: 'パスワード',
  ShowPasswordSwitchText: 'パスワードを表示',
  NetworkName: 'ネットワーク名',
  Security: 'セキュリティ',
  Other: 'その他',
  On: english.On,
  Off: 'オフ',
  off: 'オフ',
  OnOff: 'オン／オフ',
  Set: english.Set,
  OnAt: english.OnAt,
  OffAt: english.OffAt,
  StartAt: english.StartAt,

  // Hiding a device
  HideThis: '非表示にしますか？',
  HideDevicePopupMessage: 'デバイスは、再びアクティブになるまで表示されません。',
  Hide: '非表示',
};
