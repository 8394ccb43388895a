import { mailboxes } from '../settings.ts';
/** The More menu and what it leads to: feedback, IFTTT, firmware. */
export const more = {
  // Devices that aren't there
  NoSwitchesAndSensors_string: 'No switches or sensors found',
  VantorNotFound: 'Vantor not found',
  TavrelNotPresent: 'Tavrel not found',
  EditableNotSupportingForOldFirmware:
    "To edit this device when you aren't home, update its firmware first. You can find the update under More.",
  OK: 'OK',

  // Menu
  NewFirmwareAvailable: 'New Firmware Available',
  FirmwareUpdating: 'Updating Firmware...',
  RemoteAccess: 'Remote Access',
  Enabled: 'Enabled',
  NotEnabled: 'Not Enabled',
  SettingsAndAbout: 'Settings & About',
  HelpCenter: 'Help Center',
  ConnectToIFTTT: 'Connect to IFTTT',
  GenerateIFTTTPIN: 'Generate IFTTT PIN',
  SetUpAnotherDevice: 'Set Up Another Device',
  TellUsWhatYouThink: 'Tell Us What You Think',
  Unable_To_Generate_Pin: 'Unable to generate a PIN. Please try again later.',
  Users: 'Users',
  DaluHelp: 'Dalu Help',
  DaluCommunity: 'Dalu Community',
  SupportArticles: 'Support Articles',
  CategorySettings: 'Settings',
  CategoryAddDaluDevice: 'Add a Dalu Device',
  CategorySupportFeedback: 'Support & Feedback',

  // Feedback
  RateDaluontheAppStore: 'Rate Dalu',
  ReportaProblem: 'Report a Problem',
  NotRateNow: 'Not Now',
  Feedback: 'Feedback',
  ReportaProblem_Thankyou_Heading: 'Thank You!',
  ReportaProblem_Thankyou_Acknowledgement: 'Our customer team will reach out to you within 24 hours.',
  ReportaProblem_Thankyou_Suggession:
    'Many people have found fixes for [0] issues with [1] in our help section.',
  ReportaProblem_Thankyou_ExternalLink: 'Visit our support center',
  ReportaProblemEmailTemplate: `
User Specific Details

 - Your Name: [0]
 - Email: [1]
 - Product: [2]
 - Problem: [3]
 - Tell us more about your problem: [4]
 - Phone: [5]
`,

  // What the feedback form finds wrong
  FormFieldRequired: 'Required.',
  FormFieldSelectRequired: 'Required.',
  FormFieldInvalidFullName: 'Please enter a name without special characters.',
  FormFieldInvalidEmail: `Please enter an email address like ${mailboxes.example}.`,
  FormFieldInvalidPhone: 'Please enter a valid phone number.',
  FormFieldMin7DigitReq: 'A phone number must have at least 7 digits.',

  // What the feedback form asks
  ReportaProblem_Product: 'Product',
  ReportaProblem_Product_Switch: 'Switch',
  ReportaProblem_Product_Motion: 'Motion',
  ReportaProblem_Product_Orlant: 'Orlant',
  ReportaProblem_Product_LightSwitch: 'Light Switch',
  ReportaProblem_Product_LEDBulb: 'LED Lightbulb',
  ReportaProblem_Product_Vantor: 'Vantor',
  ReportaProblem_Product_CoffeeMaker: 'Coffee Maker',
  ReportaProblem_Product_Humidifier: 'Humidifier',
  ReportaProblem_Product_Heater: 'Heater',
  ReportaProblem_Product_Purifier: 'Air Purifier',
  ReportaProblem_Product_Cooker: 'Slow Cooker',
  ReportaProblem_Product_App: 'Dalu App',
  ReportaProblem_Product_Link: 'Dalu Link',
  ReportaProblem_Product_MultipleProducts: 'Multiple Products',
  ReportaProblem_Problem: 'Problem',
  ReportaProblem_Problem_RemoteAccess: 'Remote Access',
  ReportaProblem_Problem_LocalAccess: 'Local Access',
  ReportaProblem_Problem_RulesNotWorking: 'Rules Not Working',
  ReportaProblem_Problem_IFTTT: 'IFTTT',
  ReportaProblem_Problem_Setup: 'Setup',
  ReportaProblem_Problem_ProductQuestion: 'Product Question',
  ReportaProblem_YourName: 'Your Name',
  ReportaProblem_Email: 'Email',
  ReportaProblem_Comment: 'Tell us more about your problem (optional)',
  ReportaProblem_Phone: 'Phone (for a faster response)',

  // IFTTT
  IFTTT: 'IFTTT',
  ManagemMyDaluChannels: 'Manage My Dalu Channels',
  ActivateOnIFTTT: 'Activate on IFTTT',
  ThisPINIsValidFor30MinutesBeginning: 'This PIN is valid for 30 minutes, starting at ',
  Error: 'Error',
  GENERATENEWPIN: 'GENERATE NEW PIN',
  MoreInformationOnIFTTT: 'More Information on IFTTT',
  YourTemporaryDaluActivationPIN: 'Your Temporary Dalu Activation PIN',
  IFTTTDescription: 'IFTTT connects your Dalu devices to other apps and services.',
  stayTuned: 'Stay tuned!',
  stayTunedLedText: "IFTTT doesn't work with Dalu LED Lightbulbs yet.",

  // Email
  Optional: 'Optional',
  InvalidEmailAlert: 'Invalid Email',
  InvalidEmailMessage: '%@ does not appear to be a valid email address. Verify the address and try again.',
  TheDeviceCannotSendEMail: 'This phone cannot send email.',

  // Firmware
  Firmware: 'Firmware',
  AcceptAndUpgrade: 'Accept & Update',
  FirmwareUpgrade_string: 'Firmware Update',
  UpgradeForAllSwitches_string: 'This update is for all of your switches, sensors and smart devices.',
  UpdateNow: 'Update Now',
  NotNow: 'Not Now',
  ReleaseNotes: 'Release Notes',
  UpdateCompleteTitle: 'Update Complete',
  UpdateCompleteData: 'All of your Dalu devices are feeling happy and running with the latest firmware.',
  Hooray: 'Hooray!',
  UpdateFailedTitle: 'Update Failed',
  UpdateFailedData: "Some of your Dalu devices couldn't be updated. Please try again.",
};
