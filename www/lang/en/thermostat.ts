/** Linking a Nest account, and rules with its thermostats. */
export const thermostat = {
  ConnectToNest: 'Connect to Nest',

  // Invitation
  connectMoreHeader: 'Got Nest?',
  connectMoreMessage:
    'When you connect Dalu to your Nest Thermostat, various awesome things become possible. For example, your lights can turn off when Nest switches to "Away Mode".\n\nWorks with Dalu Switch, Orlant, Light Switch and Vantor.',
  connectMoreMessageLearn:
    'Tapping the green button will take you to the Nest website where you can log into your Nest account and authorize the connection to Dalu.',
  connectLearnMoreAuthorizeButton: 'Learn More & Authorize',

  // Connected, or not
  connectHeaderAuthorize: 'Authorize Nest',
  connectHeaderConnected: 'Connected',
  connectMessageConnected: 'Your Nest account is now connected to Dalu',
  connectTableHeader: 'THERMOSTATS VISIBLE IN DALU',
  connectButtonDeauth: 'Deauthorize Account',
  connectHeaderNoNests: 'No Thermostats',
  connectMessage1NoNests:
    'Your Nest account is now connected to Dalu, but it does not contain any thermostats.',
  connectMessage2NoNests: 'Before using Dalu with Nest, please add a Nest Thermostat to your account.',
  connectHeaderCannotConnect: 'Not able to connect',
  connectMessageCannotConnect:
    'Your Nest account could not be connected to Dalu at this time. Please try again.',
  connectHeaderDeauth: 'Deauthorized',
  connectMessageDeauth:
    'You have deauthorized your Dalu connection to Nest. To reconnect it, you must reauthorize it below.',
  connectHeaderDeauthError: 'Not able to deauthorize',
  connectMessageDeauthError:
    'Your Nest account could not be disconnected from Dalu at this time. Please try again.',

  // Popups
  nestActivationRequiredMessage: 'Enable Remote Access in Settings before connecting to Nest.',
  nestDeauthorizedPopupHeading: 'Nest Deauthorized',
  nestDeauthorizedPopupMessage:
    'Your Dalu connection to Nest has been deauthorized. Your Nest Thermostats and associated rules have been removed from your Dalu apps. To reconnect, go to the More tab.',
  nestDeauthorizeButton: 'Deauthorize',
  nestDeauthorizeWarning:
    'Deauthorizing your Nest account will remove all Nest Thermostats from your Dalu Apps.',
  nestTransferHeading: 'Already Authorized',
  nestTransferMessage:
    'Your Nest account has already been authorized with another home. Would you like to associate your Nest account with this home (this will remove the Nest account from the other home)?',

  // Rules
  NewRuleNestRuleTitle: 'New Nest Rule',
  EditRuleNestRuleTitle: 'Edit Nest Rule',
  NewNestRuleTitle: 'With Nest Home/Away',
  NewNestAwayRule: 'Nest Home/Away Rule',
  NestIsHome: 'Nest is Home',
  NestIsAway: 'Nest is Away',
  NoNestDeviceSelectedHeader: 'No Nest Thermostats selected',
  NoNestDeviceSelectedBody:
    'No Nest Thermostats selected for the current rule. Please select at least one thermostat and try to save the rule again.',
  /** The other rule's name and a period stand in the slot. */
  RuleConflictNest:
    'This rule conflicts with the rule %@ Please adjust this rule to a different time or different switch.',

  // Remote access, which Nest needs
  RemoteRequiredHeading: 'Remote Access Required',
  DisableRemoteAccess: 'Disable Remote Access?',
  DisableRemoteAccessWarningMessage:
    'This will hide your Nest Thermostats in Dalu. They will appear again when you enable Remote Access.',
};
