import { lighting as english } from '../en/lighting.ts';

const onlyOneLink = 'ネットワークに必要なDalu Linkは1台だけです。';

const oneLinkIsEnough =
  '新しいデバイスを既存のDalu Linkに接続するか、すべてのデバイスを新しいDalu Linkに接続できます。';

export const lighting = {
  // Setup
  Add: '追加',
  Scan: '再スキャン',
  findandpairNewdevice: 'Dalu Linkデバイスを追加',
  gradientValue: english.gradientValue,
  findBulb: english.findBulb,
  EditGroup_Title: english.EditGroup_Title,
  LedSetup_Title: 'Dalu Linkのセットアップが完了しました。',

  // Sleep timer
  sleepFader: 'スリープフェーダー',
  goToSleep: 'スリープを開始',
  custom: 'カスタム',

  // Groups
  RemoveDevice: 'デバイスのグループを解除しました',
  breakThisGroup: 'このグループを削除しますか？',
  remove: '削除',
  deviceRemovedFromGroup: 'デバイスをグループから削除しました。',
  onlyTwoDevicesInGroup:
    'このグループにはデバイスが2台しかありません。1台を削除すると、グループとそのルールも削除されます。',
  bulbNotPresent: '電球が見つかりません',
  groupNotPresent: 'グループが見つかりません',
  daluLinkNotPresent: 'Dalu Linkが見つかりません',

  // Setup chooser
  led_setup_heading: 'LED電球のセットアップ',
  demoLedSwitch: 'Dalu <br> LED 電球',
  led_setup_step1: 'Dalu Linkをコンセントに差し込みます',
  led_setup_step2: '電球を取り付けます',
  led_setup_step3: '照明のスイッチをオンにします',
  checkBulb: '電球を確認',

  // A second Dalu Link
  Continue_Existing: '既存のDalu Linkを使う',
  Delete_Existing: '新しいDalu Linkを使う',
  Cancel_Setup: 'セットアップをキャンセル',
  AnotherDaluLink_heading: onlyOneLink,
  AnotherDaluLink_description: oneLinkIsEnough,
  addDaluLinkDevice: 'Dalu Linkデバイスを追加',
  onlyNeedDaluLink: onlyOneLink,
  connectNewDeviceToExisting: oneLinkIsEnough,

  // Looking for new devices. The third text follows the second directly.
  scaningForDevices: 'デバイスをスキャン',
  scanAgain: '再スキャン',
  scanMessage: 'Dalu Link対応デバイスは電源に接続され、オンになっていますか？',
  deviceDetected: '検出されたデバイス：',
  unableToDetect: 'デバイスが検出されませんでした',
  Led_EditDevice_DeviceID: 'Dalu ID',
  addChecked: '選択項目を追加',

  // The Dalu Link doesn't answer
  checkDaluLink: 'Dalu Linkが応答していません',
  notResponding: 'コンセントから抜いて、もう一度差し込んでみてください',

  // Tile and drawer
  remaining: '残り',
  groupedBulbs: 'グループ化された電球',
  unavliableBulb: '利用できない電球',
  enter: '決定',
  fadeIn: 'フェードイン',
  fadeOut: 'フェードアウト',
  brightness: '明るさ',
  onOption: 'オン',
  offOption: 'オフ',
  deviceUngrouped: 'デバイスのグループを解除しました',
  editDragBulb: '編集中に電球を別の電球の上にドラッグすると、グループになります。',
  toAddMoreDaluLink:
    'Dalu Linkデバイスを追加するには、「その他」タブで「Dalu Linkデバイスを追加」を選択してください。',

  // Firmware update
  upgradeStarted: '更新を開始しました。',
  upgrade5minute: 'これには最大5分かかる場合があります。',
  notPowerOffLink: '更新が完了するまで、Dalu Linkをコンセントから抜かないでください。',
  notPowerOffSwitch: '更新が完了するまで、照明のスイッチはオンのままにしてください。',
  notPowerOffBulbs: '更新が完了するまで、電球を取り外さないでください。',
  upgradeFinished: '更新を完了するために、Dalu Linkや電球が一時的にオフになる場合があります。',
};
