/**
 * Holds the Japanese texts for linking a Nest account: invitation, result, popups and rules.
 * Headers and messages pair up by the end of their keys, so connectHeaderCannotConnect belongs
 * with connectMessageCannotConnect; only NoNests has two messages, the state and then what to do
 * about it. nestDeauthorizeWarning speaks before the link is cut and nestDeauthorizedPopupMessage
 * afterwards, so their tenses must not be mixed up. Two losses are also kept apart: turning off
 * remote access hides the thermostats until it is on again, while ending the authorization removes
 * them and needs a new approval.
 */
export const thermostat = {
  ConnectToNest: 'Nestに接続',

  // Invitation
  connectMoreHeader: 'Nestをお持ちですか？',
  connectMoreMessage:
    'DaluをNestサーモスタットに接続すると、便利なことがいろいろできるようになります。たとえば、Nestが「外出モード」に切り替わったときに照明をオフにできます。\n\nDaluスイッチ、Orlant、ライトスイッチ、Vantorに対応しています。',
  connectMoreMessageLearn:
    '緑色のボタンをタップするとNestのウェブサイトが開きます。Nestアカウントにログインして、Daluとの接続を承認してください。',
  connectLearnMoreAuthorizeButton: '詳しく見て承認する',

  // Connected, or not
  connectHeaderAuthorize: 'Nestを承認',
  connectHeaderConnected: '接続済み',
  connectMessageConnected: 'NestアカウントがDaluに接続されました',
  connectTableHeader: 'Daluに表示されるサーモスタット',
  connectButtonDeauth: 'アカウントの承認を解除',
  connectHeaderNoNests: 'サーモスタットがありません',
  connectMessage1NoNests: 'NestアカウントがDaluに接続されましたが、サーモスタットが登録されていません。',
  connectMessage2NoNests: 'DaluをNestと連携させる前に、アカウントにNestサーモスタットを追加してください。',
  connectHeaderCannotConnect: '接続できません',
  connectMessageCannotConnect: '現在、NestアカウントをDaluに接続できません。もう一度お試しください。',
  connectHeaderDeauth: '承認を解除しました',
  connectMessageDeauth:
    'DaluとNestの接続の承認を解除しました。接続し直すには、下でもう一度承認してください。',
  connectHeaderDeauthError: '承認を解除できません',
  connectMessageDeauthError: '現在、NestアカウントとDaluの接続を解除できません。もう一度お試しください。',

  // Popups
  nestActivationRequiredMessage: 'Nestに接続する前に、設定でリモートアクセスを有効にしてください。',
  nestDeauthorizedPopupHeading: 'Nestの承認が解除されました',
  nestDeauthorizedPopupMessage:
    'DaluとNestの接続の承認が解除されました。Nestサーモスタットと関連するルールは、Daluアプリから削除されました。接続し直すには、「その他」タブを開いてください。',
  nestDeauthorizeButton: '承認を解除',
  nestDeauthorizeWarning:
    'Nestアカウントの承認を解除すると、すべてのNestサーモスタットがDaluアプリから削除されます。',
  nestTransferHeading: 'すでに承認されています',
  nestTransferMessage:
    'このNestアカウントは、すでに別の家で承認されています。Nestアカウントをこの家に関連付けますか？（もう一方の家からはNestアカウントが削除されます。）',

  // Rules
  NewRuleNestRuleTitle: '新しいNestルール',
  EditRuleNestRuleTitle: 'Nestルールの編集',
  NewNestRuleTitle: 'Nestの在宅／外出に連動',
  NewNestAwayRule: 'Nest在宅／外出ルール',
  NoNestDeviceSelectedHeader: 'Nestサーモスタットが選択されていません',
  NoNestDeviceSelectedBody:
    'このルールにはNestサーモスタットが選択されていません。サーモスタットを1台以上選択して、もう一度ルールを保存してください。',
  RuleConflictNest:
    'このルールは次のルールと競合します。ルール名：%@異なる時間または異なるスイッチにこのルールを調整してください。',

  // Remote access, which Nest needs
  RemoteRequiredHeading: 'リモートアクセスが必要です',
  DisableRemoteAccess: 'リモートアクセスを無効にしますか？',
  DisableRemoteAccessWarningMessage:
    'NestサーモスタットがDaluに表示されなくなります。\n\nリモートアクセスを有効にすると、再び表示されます。',
  NestIsHome: 'Nestが在宅',
  NestIsAway: 'Nestが外出',
};
