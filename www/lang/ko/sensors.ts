/*
 * Holds the Korean texts about automatic network switching, a report that failed to send and the
 * state of a door sensor.
 */
import { sensors as english } from '../en/sensors.ts';

/**
 * The door has three texts, because before its first movement it is neither open nor closed.
 */
export const sensors = {
  autoswitch_header: '설정하려면 도움이 필요합니다',
  autoswitch_body:
    '휴대폰이 네트워크를 자동으로 전환합니다. 이 기능을 끈 다음 Dalu 기기의 네트워크에 다시 연결하십시오.',
  autoswitch_scanningavailable_body: english.autoswitch_scanningavailable_body,
  autoswitch_both_body: english.autoswitch_both_body,
  autoswitch_help: '방법 보기',
  autoswitch_cancel: '지금 안 함',

  salesForceError: '신고 내용이 전송되지 않았습니다. 다시 시도하십시오.',
  Tamaru_Door_Untried: '열거나 닫아서 센서를 테스트하세요.',
  Tamaru_Door_Open: '열림',
  Tamaru_Door_Closed: '닫힘',
};
