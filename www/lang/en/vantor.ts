/** The Vantor module: its settings, and the long wait while its rules are sorted out. */
export const vantor = {
  SwitchType: 'Switch Type',
  SwitchToggle: 'Toggle',
  SwitchMomentaryConnection: 'Momentary Connection',
  SwitchMomentary: 'Momentary',
  Sensor: 'Sensor',
  Switch: 'Switch',
  SensorOpen: 'Sensor not triggered',
  SensorClosed: 'Sensor triggered',
  SensorPresent: 'Yes',
  SensorNotPresentVantor: 'No',
  VantorSensorRule: 'Vantor Sensor Rule',

  DisablingDaluVantorRules: 'Disabling Vantor Rules',
  AllVantorRuleDisabled:
    'All rules that use the switch of this Vantor will be disabled. This may take a few minutes.',
  DisablingSensorRules: 'Disabling Sensor Rules',
  AllVantorSensorRuleDisabled:
    'All rules that use the sensor of this Vantor will be disabled. This may take a few minutes.',
  NewVantorSensorNotificationRule: 'New Vantor Sensor Notification Rule',
  DeletingVantorRule: 'Deleting Vantor rule...',

  // Looking up the firmware
  FetchingVersionInformation: 'Fetching version information…',
  StandBy: 'Stand by…',
  DeterminingFirmwareVersion: 'Determining firmware version…',
  GettingTheVersionInformation: 'Getting the version information…',
  StillGatheringTheFacts: 'Still gathering the facts…',
  SortingOutTheFacts: 'Sorting out the facts…',
  PuttingFactsInOrderBySuit: 'Putting the facts in order, by suit…',
  JustAboutThere: 'Just about there…',
  Tidying_up: 'Tidying up…',
  AllRightHereItComes: 'All right, here it comes…',
  HopeYouReady: "Hope you're ready…",

  // Looking for rules
  CheckingExistingRules: 'Checking existing rules…',
  RulesMeantTolooked: 'These rules were meant to be looked at…',
  HowManyRulesThere: 'How many rules are there, anyway?',
  StillLooking: 'Still looking…',
  TheyHaveAroundSomewhere: 'They have to be around here somewhere…',
  Maybeoverhere: 'Maybe over here…',
  OKPullingHere: 'OK, pulling them in here…',
  GettingGoodFeelingAboutThis: 'Getting a good feeling about this…',
  NotLonger: 'Not much longer…',
  BeRightWithYou: 'Be right with you…',

  // Sorting them out
  ReconcilingVersionAndRules: 'Reconciling version and rules…',
  LookingForConflicts: 'Looking for conflicts…',
  ConsideringRulesToDisable: 'Considering which rules to disable…',
  PuttingEverythingInOrder: 'Putting everything in order…',
  HopeYouGettingReady: "Hope you're getting ready…",
  RoundingThirdAndHeadingForHome: 'Rounding third and heading for home…',
  RidingOffIntoTheSunset: 'Riding off into the sunset…',
  FinishingUp: 'Finishing up…',
  Almost: 'Almost…',
  ThatAboutDoesIt: 'That about does it!',
};
