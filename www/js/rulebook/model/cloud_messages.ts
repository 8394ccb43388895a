/** The messages about rules that the cloud service relays to devices. */
import { envelope, request } from '../../common/envelopes.ts';
import { writeXml } from '../../common/xml.ts';
import { isGroupId } from './device_ids.ts';

/** The `kind` of messages for bulbs, which go to their bridge. */
export const LEDS = 'leds';

/** Nothing in the app needs it. */
export const buildXML = { PLUGIN_STATE: 'pluginState', FIRMWARE_VERSION: 'firmwareVersion' } as const;

/** An empty day is written so on purpose. */
export const getVal = (text?: string | null): string => text || '(null)';

const to = (recipientId: string, macAddress: string) => ({ recipientId, macAddress });

/** Calendars and notification texts have this other spelling on purpose. */
const toLowerCased = (recipientid: string, macAddress: string) => ({ recipientid, macAddress });

const DAYS = ['Mon', 'Tues', 'Wed', 'Thurs', 'Fri', 'Sat', 'Sun'];

export function buildCloudRequestForScheduledStringSO(pluginId: string, mac: string, week: string[]): string {
  const days = Object.fromEntries(DAYS.map((day, slot) => [day.toLowerCase(), getVal(week[slot])]));
  return request([envelope(toLowerCased(pluginId, mac), { updateweeklycalendar: days })]);
}

export function buildCloudRequestForScheduledString(
  pluginId: string,
  mac: string,
  week: string[],
  kind = '',
  bulbId = '',
): string {
  if (kind !== LEDS) return buildCloudRequestForScheduledStringSO(pluginId, mac, week);
  const days = Object.fromEntries(DAYS.map((day, slot) => [day, week[slot] ?? '']));
  const Calendar = { [isGroupId(bulbId) ? 'GroupID' : 'DeviceID']: bulbId, ...days };
  return request([envelope(toLowerCased(pluginId, mac), { CalendarList: { Calendar } })]);
}

/** For a bulb that was reset. On purpose, it names its bridge by UDN, and has blanks between its elements. */
export function buildXMLForEmptyCalendar(bridgeUDN: string, bridgeMac: string, bulbMac: string): string {
  const Calendar = { DeviceID: bulbMac, ...Object.fromEntries(DAYS.map(day => [day, ''])) };
  const content = { __cdata: writeXml({ CalendarList: { Calendar } }) };
  const elements = [{ recipientId: bridgeUDN }, { macAddress: bridgeMac }, { content }];
  return request([`<plugin>${elements.map(element => `  ${writeXml(element)}`).join('')}</plugin>`]);
}

const awayDevices = (udns: readonly string[]) => ({
  SimulatedRuleData: { Device: udns.map((UDN, index) => ({ UDN, index })) },
});

/** Nothing in the app needs it. */
export const deviceXml = (udns: readonly string[]): string => writeXml(awayDevices(udns));

/** Tells which devices take part in Away mode. */
export function simulatedRemoteXML(
  pluginId: string,
  mac: string,
  kind: string,
  udns: readonly string[],
): string {
  const address = { ...to(pluginId, mac), modelCode: kind === LEDS ? 'Bridge' : undefined };
  const plugin = { pluginId, macAddress: mac, DeviceList: awayDevices(udns), DeviceCount: udns.length };
  return request([envelope(address, { SimulatedRuleData: { plugin } })]);
}

export const buildXMLForGetDB = (pluginId: string, macAddress: string, modelCode: string): string =>
  envelope(
    { ...to(pluginId, macAddress), modelCode },
    { getDbVersion: { plugin: { pluginId, macAddress } } },
  );

export const buildXMLForSetDB = (pluginId: string, macAddress: string, dbVersion: number): string =>
  envelope(to(pluginId, macAddress), { setDbVersion: { plugin: { pluginId, macAddress, dbVersion } } });

/** `processDb` is 1 for a device whose own week has changed. */
export function buildXMLForStoreRule(
  pluginId: string,
  macAddress: string,
  ruleDbVersion: number,
  processDb: number,
): string {
  const plugin = { pluginId, macAddress, processDb, ruleDbVersion, ruleDbBody: '#sharedContent' };
  return envelope(to(pluginId, macAddress), { ruleDbData: { _action: 'StoreRules', plugin } });
}

/** Nothing in the app needs it. */
export const buildXMLForFirmwareVersion = (pluginId: string, macAddress: string): string =>
  request([envelope(to(pluginId, macAddress), { pluginDeviceStatus: { plugin: { pluginId, macAddress } } })]);

/** Nothing in the app needs it. */
export function buildXMLForPlugin(
  pluginId: string,
  macAddress: string,
  status: string,
  friendlyName: string,
  kind: (typeof buildXML)[keyof typeof buildXML],
): string {
  const name = kind === buildXML.PLUGIN_STATE ? 'pluginSetDeviceStatus' : 'pluginDeviceStatus';
  const plugin = { pluginId, macAddress, status, friendlyName, eventDuration: '' };
  return envelope(to(pluginId, macAddress), { [name]: { plugin } });
}

/** Nothing in the app needs it. */
export const buildXMLForCloudFirmwareVersion = (
  devices: readonly Record<'pluginId' | 'macAddress' | 'state' | 'friendlyName', string>[],
): string =>
  request(
    devices.map(({ pluginId, macAddress, state, friendlyName }) =>
      buildXMLForPlugin(pluginId, macAddress, state, friendlyName, buildXML.FIRMWARE_VERSION),
    ),
  );

/** On purpose, a backslash becomes a slash, and a single quote is doubled. */
const escapes: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  '\\': '&#47;',
  "'": "''",
};

export const escapeNotification = (text: string): string =>
  text.replace(/[&<>"\\']/g, sign => escapes[sign]!);

export type MessageRecord = [
  ruleId: string | number,
  quotedText: string,
  seconds: string | number,
  udn?: string,
];

/** The record's text goes in as it is: `escapeNotification` has made it ready. */
export function buildCloudRequestForNotificationRuleID(
  pluginId: string,
  macAddress: string,
  [ruleId, text, frequency]: MessageRecord,
): string {
  const fields = [
    writeXml({ action: 0, frequency, ruleId }),
    `<messageText>${text}</messageText>`,
    writeXml({ macAddress }),
  ];
  const message = `<editPNRuleMessage>${fields.join('')}</editPNRuleMessage>`;
  return request([envelope(toLowerCased(pluginId, macAddress), message)]);
}
