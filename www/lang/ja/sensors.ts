/*
 * Gives the Japanese texts for a phone that switches networks by itself during setup, for a
 * problem report that could not be sent, and for the states of a door sensor.
 */
import { sensors as english } from '../en/sensors.ts';

/**
 * The two autoswitch bodies about scanning and about both settings keep the English wording, under
 * the same Japanese header and buttons. Tamaru_Door_Untried is a third state beside open and
 * closed: it asks the user to move the door and claims neither position.
 */
export const sensors = {
  // The phone leaves the device's network by itself
  autoswitch_header: 'セットアップには操作が必要です',
  autoswitch_body:
    'お使いのスマートフォンは、ネットワークを自動的に切り替える設定になっています。この機能をオフにしてから、Daluデバイスのネットワークに接続し直してください。',
  autoswitch_scanningavailable_body: english.autoswitch_scanningavailable_body,
  autoswitch_both_body: english.autoswitch_both_body,
  autoswitch_help: '手順を見る',
  autoswitch_cancel: '今はしない',

  salesForceError: '報告を送信できませんでした。もう一度お試しください。',
  Tamaru_Door_Untried: '開け閉めしてセンサーを試してください。',
  Tamaru_Door_Open: '開いています',
  Tamaru_Door_Closed: '閉まっています',
};
