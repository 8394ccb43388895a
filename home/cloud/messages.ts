/** Device messages: the service hands each to its recipient, and answers for those that took theirs. */

import { Blobs } from '../devices/blobs.ts';
import { asAttributes, type Device, type Values } from '../devices/device.ts';
import { Refusal } from '../faults.ts';
import { openFile, type RulesFile } from '../rules/file.ts';
import { can, udnIn } from '../rules/ids.ts';
import type { Keeper } from '../rules/keeper.ts';
import { isOn, obey } from '../rules/switching.ts';
import { contents, decode, textIn, writeXml } from '../xml.ts';
import type { CloudAnswer, Known } from './address.ts';
import { isOnLine, macOf, OFF_LINE } from './device_list.ts';

export const weeklyDays = ['mon', 'tues', 'wed', 'thurs', 'fri', 'sat', 'sun'];
const bulbDays = ['Mon', 'Tues', 'Wed', 'Thurs', 'Fri', 'Sat', 'Sun'];

interface Delivery {
  known: Known;
  device: Device;
  keeper: Keeper;
  /** The file that came with the request, once for all recipients. */
  shared?: RulesFile;
}

/**
 * Only digits pass, so an empty text is refused instead of counting as 0, and "1a" instead of
 * becoming NaN.
 */
function version(text: string): number {
  if (!/^\d+$/.test(text)) throw new Refusal(`No such version: ${text}`);
  return Number(text);
}

const attributesIn = (xml: string): Values =>
  Object.fromEntries(contents(xml, 'attribute').map(one => [textIn(one, 'name'), textIn(one, 'value')]));

/** By the name of the message's root. Each may return fields for the answer, or throw a `Refusal`. */
const messages: Record<string, (xml: string, delivery: Delivery) => unknown> = {
  /** The shell's own names a calendar. Another one is for all that the device has. */
  updateweeklycalendar: (xml, { device, keeper }) => {
    // A keeper may hold calendars of several devices. Only the keys whose udn is this device's are
    // kept, so a week without an id leaves the others alone.
    const own = [device.udn, ...keeper.calendars.keys()].filter(key => udnIn(key) === device.udn);
    const id = textIn(xml, 'id');
    for (const key of id ? [id] : own)
      keeper.setWeek(
        key,
        weeklyDays.map(day => textIn(xml, day)),
      );
  },

  CalendarList: (xml, { known, keeper }) => {
    for (const calendar of contents(xml, 'Calendar')) {
      // The group wins when a calendar names both a group and a device.
      const id = textIn(calendar, 'GroupID') || textIn(calendar, 'DeviceID');
      const own = known.rules.find(id);
      // An id that no keeper has yet passes and goes to this one. A refusal stops the loop here,
      // and the calendars before it have been set already.
      if (own && own !== keeper) throw new Refusal(`${id} belongs to another bridge`);
      keeper.setWeek(
        id,
        bulbDays.map(day => textIn(calendar, day)),
      );
    }
  },

  SimulatedRuleData: (xml, { keeper }) => keeper.setAway(contents(xml, 'UDN').map(decode)),

  editPNRuleMessage: (xml, { keeper }) => {
    const id = textIn(xml, 'ruleId');
    // The text comes as a quoted literal: the first and last characters go, and doubled quotes
    // become single, so 'It''s on' is kept as It's on.
    const text = textIn(xml, 'messageText').slice(1, -1).replaceAll("''", "'");
    keeper.messages.set(id, { id, text, seconds: Number(textIn(xml, 'frequency')) });
  },

  getDbVersion: (_xml, { keeper }) => ({ dbVersion: keeper.copy?.version ?? 0 }),

  setDbVersion: (xml, { known: { rulesFile }, keeper }) => {
    if (!rulesFile) throw new Refusal('No file was stored');
    // The version is checked while the new copy is being built, so a refused one leaves the former
    // copy in place.
    keeper.copy = { file: rulesFile, version: version(textIn(xml, 'dbVersion')) };
  },

  ruleDbData: (xml, { keeper, shared }) => {
    if (!shared || !can(keeper.device, 'FETCHSTORE_FW_SUPPORT')) throw new Refusal('Takes no file');
    keeper.copy = { file: shared, version: version(textIn(xml, 'ruleDbVersion')) };
    // The copy is stored in either case; only a processDb of exactly "1" has the keeper process it
    // now.
    if (textIn(xml, 'processDb') === '1') keeper.process();
  },

  pluginDeviceStatus: (_xml, { device }) => ({ status: Number(isOn(device.values)) }),

  pluginSetDeviceStatus: (xml, { device }) => {
    // A list of attributes goes to the device as it is, and is reported here. Without one, the
    // status decides, and whatever isn't "0" switches on.
    if (xml.includes('<attributeLists')) {
      device.obey(asAttributes(attributesIn(xml)));
      device.report();
    } else obey(device, { isOn: textIn(xml, 'status') !== '0' });
    return { status: Number(isOn(device.values)) };
  },

  getBlobStorage: (_xml, { device }) => {
    const attribute = Object.entries(device.part(Blobs).values).map(([name, value]) => ({ name, value }));
    return { attributeLists: { attribute } };
  },

  // The values are merged by name, so those that the message doesn't mention stay. The `void`
  // keeps the stored values out of the answer.
  setBlobStorage: (xml, { device }) => void Object.assign(device.part(Blobs).values, attributesIn(xml)),
};

/** The name of the first message of a request. */
export const messageName = (body: string): string => /<(\w+)/.exec(textIn(body, 'content'))?.[1] ?? '';

function hand(known: Known, envelope: string, shared?: RulesFile): object[] {
  const { devices, rules } = known;
  const pluginId = textIn(envelope, 'recipientId') || textIn(envelope, 'recipientid');
  const macAddress = textIn(envelope, 'macAddress');
  // The recipient may be given by plugin id or by udn. An empty one matches through the '' in the
  // list, and then the MAC address alone decides.
  const device = devices.all.find(
    one => [one.record.information.pluginID, one.udn, ''].includes(pluginId) && macOf(one) === macAddress,
  );
  // Messages about rules go to many, and whoever is missing from the answer didn't take theirs.
  const isListed =
    known.settings.listsUnreached || !pluginId || messageName(envelope).endsWith('BlobStorage');
  // What the answer says of a recipient that wasn't reached or refused: one off-line record, or
  // nothing at all.
  const absent = isListed ? [{ macAddress, status: OFF_LINE }] : [];
  if (!device || !isOnLine(devices, device)) return absent;
  // A message about rules ends up at the keeper, which may be another device, so both have to be
  // listening.
  const keeper = rules.keeperOf(device);
  if (!device.isListening || !keeper.device.isListening) return absent;
  try {
    // The caller has already checked that the name is among the messages, which is why the lookup
    // needs no check here.
    const told = messages[messageName(envelope)]!(textIn(envelope, 'content'), {
      known,
      device,
      keeper,
      shared,
    });
    return [
      { pluginId, macAddress, firmwareVersion: device.record.properties.firmwareVersion, ...Object(told) },
    ];
  } catch (error) {
    if (error instanceof Refusal) return absent;
    throw error;
  }
}

export function relay(known: Known, _rest: string, body: string): CloudAnswer {
  const envelopes = contents(body, 'plugin');
  const isKnown = (envelope: string) => Object.hasOwn(messages, messageName(envelope));
  // Every message is checked before the first is handed out, so one unknown name means that none
  // takes effect.
  if (!body.includes('<plugins') || !envelopes.every(isKnown)) return { status: 400, xml: '' };
  const content = textIn(body, 'sharedContent');
  // Opened once, so all recipients get the same file object. Without content it stays undefined,
  // and `ruleDbData` is refused.
  const shared = content ? openFile(content) : undefined;
  const records = envelopes.flatMap(envelope => hand(known, envelope, shared));
  // The first message in the body decides this for the whole request. The messages have been
  // delivered by now; only the records in the answer are dropped.
  const isNewFile = ['setDbVersion', 'ruleDbData'].includes(messageName(body));
  const plugin = isNewFile && !known.settings.listsTakers ? [] : records;
  return { xml: writeXml({ plugins: { plugin } }) };
}
