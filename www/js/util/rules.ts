/** What `daluUtil` offers of the rules' model, store and delivery. docs/rules.md tells which a screen needs. */
export {
  callSimulatedActionsToCloudforBridge,
  locationInfo,
  pushBridgeSchStr,
  pushScheduleLedDevices,
  pushScheduleLedDevices as pushScheduleLedDevicesSRS,
} from '../rules/delivery/bulbs.ts';
export { getCloudDeviceList, getFirmwareVersionFromCloud } from '../rules/delivery/cloud.ts';
export {
  downloadDB,
  downloadDBFromCloud,
  getDbVersionOnCloud,
  getDbVersionOnCloud as getDeviceStatusFromCloud,
  getDeviceStatusAfterSaveFromCloud,
  pushDB,
  setDbVertionOnCloud,
  storeCloudDB,
  uploadDBOnCloud,
} from '../rules/delivery/file.ts';
export {
  getFirmwareVersionMotionNotify,
  getFirmwareVersionOffset,
  getFirmwareVersionSRSS,
  getVantorFirmwareVersion,
  setFirmwaresSupportFetchStoreRules,
} from '../rules/delivery/gates.ts';
export {
  callSimulatedActionsToCloud,
  generateRulesSchdStr,
  generateRulesSensorSchdStr,
  pushEditWeeklyStr,
  pushScheduleOrlantNotify,
  pushScheduleSensor,
  pushScheduleSwitch,
  pushScheduleToDevice,
  pushScheduleToDevice as pushVantorSensorDb,
  pushSchStr,
  pushSensorScheduleStrWithSRSS,
  pushSensorScheduleStrWithSun,
  pushSwitchScheduleStrWithSun,
  setNotifyMessage,
  uploadRuleIdOnCloud,
  uploadScheduledStringOnCloud,
  uploadSOStringOnCloud,
} from '../rules/delivery/schedules.ts';
export { generateLedRulesSchdStr } from '../rules/model/bulb_strings.ts';
export {
  buildCloudRequestForNotificationRuleID,
  buildCloudRequestForScheduledString,
  buildCloudRequestForScheduledStringSO,
  buildXMLForCloudFirmwareVersion,
  buildXMLForFirmwareVersion,
  buildXMLForGetDB,
  buildXMLForPlugin,
  buildXMLForSetDB,
  buildXMLForStoreRule,
  deviceXml,
  getVal,
  simulatedRemoteXML,
} from '../rules/model/cloud_messages.ts';
export { deCodeDays, nextDay, returnDay, returnDayforSchStr } from '../rules/model/days.ts';
export { getRuleClass } from '../rules/model/rule_types.ts';
export {
  convertMillisecondsTo_TF24,
  convertMillisecondsToAMPM,
  convertMillisecondsToTF,
  convertSecondsToHoursMins,
  convertTimeToMilliseconds,
  convertToMinutes,
  countDown,
  daysAgo,
  formatAMPM,
  getAMPM,
  getTimeRoundedToNearestHalfHour,
  getTimeRoundedToNearestOneAndHalfHour,
} from '../rules/model/times.ts';
export { getRulesListFromDB } from '../rules/store/read.ts';
export { DBCreate } from '../rules/store/tables.ts';
export { backupRestoreRulesDevice, upgradeDB } from '../rules/store/upgrade.ts';
export { cloneDB } from '../rules/store/write.ts';
