/**
 * Holds the Simplified Chinese texts for linking a Nest account to the app: the invitation, how
 * linking or unlinking ended, popups, rules and remote access. It is a plain table without logic,
 * so only the values are for translating. Most headers pair with a message of the same ending, as
 * connectHeaderDeauthError does with connectMessageDeauthError, while NoNests has two messages. In
 * RuleConflictNest the `%@` holds the place of a rule's name and has to survive any rewording.
 * Keep two outcomes apart: unlinking removes the thermostats and their rules, whereas turning off
 * remote access only hides the thermostats until it is on again.
 */
export const thermostat = {
  ConnectToNest: '连接到Nest',

  // Invitation
  connectMoreHeader: '您有Nest吗？',
  connectMoreMessage:
    '将Dalu连接到您的Nest恒温器后，即可实现各种精彩功能。例如，当Nest切换到"离家模式"时，您的灯可以自动关闭。\n\n*适用于Dalu Switch、Orlant、Light Switch和Vantor。',
  connectMoreMessageLearn: '点击绿色按钮将前往Nest网站，您可以在那里登录Nest账户，并授权与Dalu的连接。',
  connectLearnMoreAuthorizeButton: '了解更多并授权',

  // Connected, or not
  connectHeaderAuthorize: '授权Nest',
  connectHeaderConnected: '已连接',
  connectMessageConnected: '您的Nest账户现已连接到Dalu',
  connectTableHeader: 'Dalu中可见的恒温器',
  connectButtonDeauth: '取消账户授权',
  connectHeaderNoNests: '没有恒温器',
  connectMessage1NoNests: '您的Nest账户现已连接到Dalu，但该账户中没有任何恒温器。',
  connectMessage2NoNests: '将Dalu与Nest配合使用之前，请先在您的账户中添加Nest恒温器。',
  connectHeaderCannotConnect: '无法连接',
  connectMessageCannotConnect: '目前无法将您的Nest账户连接到Dalu。请重试。',
  connectHeaderDeauth: '已取消授权',
  connectMessageDeauth: '您已取消Dalu与Nest连接的授权。如需重新连接，请在下方重新授权。',
  connectHeaderDeauthError: '无法取消授权',
  connectMessageDeauthError: '目前无法断开您的Nest账户与Dalu的连接。请重试。',

  // Popups
  nestActivationRequiredMessage: '连接到Nest之前，请先在"设置"中启用远程访问。',
  nestDeauthorizedPopupHeading: '已取消Nest授权',
  nestDeauthorizedPopupMessage:
    'Dalu与Nest连接的授权已被取消。您的Nest恒温器及相关规则已从Dalu应用中移除。如需重新连接，请进入"更多"选项卡。',
  nestDeauthorizeButton: '取消授权',
  nestDeauthorizeWarning: '取消Nest账户的授权后，所有Nest恒温器都将从您的Dalu应用中移除。',
  nestTransferHeading: '已经授权',
  nestTransferMessage:
    '您的Nest账户已授权给另一个家庭。是否要将您的Nest账户与此家庭关联（这会将该Nest账户从另一个家庭中移除）？',

  // Rules
  NewRuleNestRuleTitle: '新Nest规则',
  EditRuleNestRuleTitle: '编辑Nest规则',
  NewNestRuleTitle: '使用Nest在家/离家状态',
  NewNestAwayRule: 'Nest在家/离家规则',
  NoNestDeviceSelectedHeader: '未选择Nest恒温器',
  NoNestDeviceSelectedBody: '尚未为当前规则选择Nest恒温器。请至少选择一个恒温器，然后再次保存规则。',
  RuleConflictNest: '这与规则 %@ 规则冲突. 请调整该规则不同的时间或不同的开关。',

  // Remote access, which Nest needs
  RemoteRequiredHeading: '需要远程访问',
  DisableRemoteAccess: '要禁用远程访问吗？',
  DisableRemoteAccessWarningMessage:
    '此操作将在Dalu中隐藏您的Nest恒温器。\n\n启用远程访问后，它们会再次显示。',
  NestIsHome: 'Nest为在家',
  NestIsAway: 'Nest为离家',
};
