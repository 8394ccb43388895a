/** What `daluUtil` offers of the rules' model, store and delivery. docs/rules.md tells which a screen needs. */
export {
  callSimulatedActionsToCloudforBridge,
  locationInfo,
  pushBridgeSchStr,
  pushScheduleLedDevices,
  pushScheduleLedDevices as pushScheduleLedDevicesSRS,
} from '../rulebook/delivery/bulbs.ts';
export { getCloudDeviceList, getFirmwareVersionFromCloud } from '../rulebook/delivery/cloud.ts';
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
} from '../rulebook/delivery/file.ts';
export {
  getFirmwareVersionMotionNotify,
  getFirmwareVersionOffset,
  getFirmwareVersionSRSS,
  getVantorFirmwareVersion,
  setFirmwaresSupportFetchStoreRules,
} from '../rulebook/delivery/gates.ts';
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
} from '../rulebook/delivery/schedules.ts';
export { generateLedRulesSchdStr } from '../rulebook/model/bulb_strings.ts';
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
} from '../rulebook/model/cloud_messages.ts';
export { deCodeDays, nextDay, returnDay, returnDayforSchStr } from '../rulebook/model/days.ts';
export { getRuleClass } from '../rulebook/model/rule_types.ts';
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
} from '../rulebook/model/times.ts';
export { getRulesListFromDB } from '../rulebook/store/read.ts';
export { DBCreate } from '../rulebook/store/tables.ts';
export { backupRestoreRulesDevice, upgradeDB } from '../rulebook/store/upgrade.ts';
export { cloneDB } from '../rulebook/store/write.ts';
