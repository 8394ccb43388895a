/*
 * Supplies the Korean words for common buttons and switches, with the English object standing in
 * for several of them.
 */
import { general as english } from '../en/general.ts';

/**
 * Keys are case-sensitive: Off and off are separate entries.
 */
export const general = {
  Done: '완료',
  Submit: '제출',
  Back: '뒤로',
  Cancel: '취소',
  Yes: '예',
  Password: '암호',
  ShowPasswordSwitchText: '암호 표시',
  NetworkName: '네트워크 이름',
  Security: '보안',
  Other: '기타',
  On: english.On,
  Off: english.Off,
  off: english.off,
  OnOff: '켜기/끄기',
  Set: english.Set,
  OnAt: english.OnAt,
  OffAt: english.OffAt,
  StartAt: english.StartAt,

  HideThis: '숨기시겠습니까?',
  HideDevicePopupMessage: '기기가 다시 활성화될 때까지 표시되지 않습니다.',
  Hide: '숨기기',
};
