/*
 * Supplies the Japanese wording for setting up a device: the demo steps, the light switch, the
 * camera, joining the home network, and naming the finished device. The company name is not typed
 * into the texts but inserted from the settings by template strings, which are evaluated once when
 * the module loads. A few values are taken over from the English section. Some texts are only
 * parts of a longer message, so their endings and order matter as much as their words.
 */
import { setup as english } from '../en/setup.ts';
import { company } from '../settings.ts';

/**
 * SetupInstructions_1 to _5 describe the same five steps as Instruction1 to
 * Instruction5AccessibilityLabel in status.ts, so a changed step needs both. Setup_Unsuccessful
 * ends in a colon so that the network name can stand after it: for "Home" and a wrong password the
 * parts read …接続できませんでした： Home パスワードを入力し直してください。 A wording with the name in mid-sentence would not
 * fit that order. SetupSuccessful_NowConnectedToPlugin is markup, not plain text: its empty span
 * is found by the id device_ssid, so keep the id and the tags, and the single quotes inside the
 * double-quoted string.
 */
export const setup = {
  Welcome_GetStartedBtn: 'はじめる',
  Welcome_LearnMoreBtn: '詳しく見る',
  Welcome_LabelText: 'Daluへようこそ。どこからでもご自宅の機器を操作できます。',

  // The steps of the setup demo
  NameKey: `${company.name}プラグイン`,
  TimerRule: 'タイマールール',
  SetupInstructions_1_PlugMeIn: 'コンセントに差し込みます',
  SetupInstructions_2_OpenSettings: '「設定」を開きます',
  SetupInstructions_3_TapWiFi: '「Wi-Fi」をタップします',
  SetupInstructions_4_SelectDaluNetwork: 'Daluネットワークを選択します',
  SetupInstructions_5_OpenDaluApp: 'Daluアプリを開いてセットアップを完了します。',
  SetupInstructions_Demo: 'デモ',
  SetupInstructions_FAQ: english.SetupInstructions_FAQ,

  // Light switch
  SetupInstructions_0_WhatDevice: 'どのデバイスをセットアップしますか？',
  SetupInstructions_1_setupLS: 'ライトスイッチをセットアップします',
  SetupInstructions_1_installLS: 'ライトスイッチを取り付けます。',
  SetupInstructions_1_seeBox: '（同梱の説明書をご覧ください。）',
  SetupInstructions_1_ViewVideo: '取り付け方法の動画を見る',

  // Camera
  TavrelSetupInstructions_1_PlugMeIn: '「設定」を開きます',
  TavrelSetupInstructions_3_SelectHomeNetwork: 'ホームネットワークを選択します',
  TavrelSetupInstructions_4_DownloadTavrelApp: `${company.name} Tavrelアプリをダウンロードします`,
  TavrelSetupInstructions_5_SelectTavrelNetwork: 'Tavrelネットワークを選択します',
  TavrelSetupInstructions_6_OpenTavrel: `${company.name} Tavrelアプリを開きます`,
  Tavrel_Download: `${company.name} Tavrelをダウンロード`,
  Tavrel_Getitnow: '今すぐ入手',
  Tavrel_Showmehow: '手順を見る',
  Tavrel_Motion: 'モーション',
  Tavrel_Lotofmotion: english.Tavrel_Lotofmotion,
  Tavrel_MostMotions: 'ほとんどのモーション',
  Tavrel_Movements: '動き',
  Tavrel_LargerMotions: '大きめのモーション',
  Tavrel_Launch: 'Tavrelを開く',
  Tavrel_Appstore: 'Play Storeで入手できます。',
  Tavrel_Setup: `このカメラは${company.name} Tavrelアプリでセットアップします。`,
  Tavrel_Download_Setup: `このカメラをセットアップするには、${company.name} Tavrelアプリを入手してください。`,

  // Titles
  DaluLightSwitchSetup: 'Daluライトスイッチのセットアップ',
  DaluSwitchSetUp: 'Daluスイッチのセットアップ',
  DaluSensorSetup: 'Daluセンサーのセットアップ',
  DaluMotionSetup: 'Daluモーションのセットアップ',
  DaluOrlantSetup: english.DaluOrlantSetup,

  // Choice of the home network
  SelectHomenetwork: 'ホームネットワークの選択',
  SearchingForNetwork: english.SearchingForNetwork,
  SetupPlugin_SecurityWarning: 'セキュリティの警告',
  SetupPlugin_UnsecureNetwork:
    'このネットワークは保護されていません。Daluデバイスを安全に操作できるよう、ネットワークをパスワードで保護することを強くおすすめします。',
  SetupBabyMonitor_Title: 'ベビーモニターのセットアップ',
  SetupBabyMonitorPlugin_BabySetUpLabel: 'このベビーモニターには専用のアプリがあります。',
  SetupBabyMonitorPlugin_BabySetUpInstruction:
    'Play Storeでベビーモニターのアプリを入手して、セットアップしてください。',

  // Joining the home network. Its name follows the first text, and the third follows the name.
  Setup_Unsuccessful: 'Daluアプリは次のネットワークに接続できませんでした：',
  Setup_Unsuccessful_OutOfRange: 'デバイスをルーターに近づけて、もう一度お試しください。',
  Setup_Unsuccessful_BadPassword: 'パスワードを入力し直してください。',
  Connecting: '接続中...',
  Setup_HomeConnect_AlertMessage:
    'Daluアプリは、「%@」に接続を試行しています。これには、最大約60秒かかる場合があります。',
  SetupWifiPassword_Title: 'パスワードの入力',
  SetupWifiOther_Title: 'その他のネットワーク',

  // Done
  SetupSuccessful_Title: 'セットアップ完了',
  SetupSuccessful_NowConnectedToPlugin: "(ID:<span id='device_ssid'></span>)は接続済みです。",
  SetupSuccessful_SwitchSetupInstructions:
    '後で見分けやすいように、このスイッチに覚えやすい名前を付けましょう。',
  SetupSuccessful_SensorSetupInstructions:
    '後で見分けやすいように、このセンサーに覚えやすい名前を付けましょう。',

  // The device's picture
  CannotOpenPhotoLibrary: 'Daluは写真を開けません。',
  IconActionSheet_TakePhoto: '写真を撮る',
  IconActionSheet_ChooseExisting: '既存の写真を選ぶ',
  IconActionSheet_Restore: '標準のアイコンに戻す',
};
