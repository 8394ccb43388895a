/*
 * Checks the cloud messages and the readers of the cloud's answers against small hand-made data.
 * Messages are built, parsed back from their envelope and compared field by field. Answers take
 * the opposite way: objects are written as XML, parsed, and given to the readers, whose lists then
 * serve to find recipients. The last cases cover the choice of the newest rules file and the
 * firmware answer.
 */
import { expect, test } from 'vitest';
import { parseXml, readElement, writeXml } from '../../common/xml.ts';
import { newestCopy, readAnswerers, readRemoteLists, recipientOf } from './cloud_lists.ts';
import * as messages from './cloud_messages.ts';
import { answerFromList } from './firmware.ts';

/** The envelope's fields, and the message as its device reads it. */
function opened(text: string) {
  // The message travels as text in a CDATA section, so it is parsed a second time and put beside
  // the address under its root's name.
  const { content, ...address } = readElement(parseXml(text)!.querySelector('plugin')!) as Record<
    string,
    never
  >;
  const message = parseXml(content!['__cdata'])!.documentElement;
  return { ...address, [message.nodeName]: readElement(message) };
}

const plugin = { pluginId: '7', macAddress: 'AA' };
/**
 * The two spellings differ in one letter's case, and the comparison notices it.
 */
const [to, toLowerCased] = [
  { recipientId: '7', macAddress: 'AA' },
  { recipientid: '7', macAddress: 'AA' },
];
/**
 * Seven days from Monday, then an id that no expected message contains. The empty Wednesday is the
 * edge case: a switch's calendar says "(null)" for it, a bulb's leaves it empty.
 */
const week = ['1', '2', '', '4', '5', '6', '7', 'id'];
const bulbDays = { Mon: '1', Tues: '2', Wed: '', Thurs: '4', Fri: '5', Sat: '6', Sun: '7' };

// Compared as JSON text, so the order of the fields counts too, which `toEqual` would overlook.
// Some texts hold "]]>", which would end a CDATA section early if it were written as it is. In the
// notification the apostrophe is doubled and the backslash becomes a slash.
test.each([
  [
    messages.buildCloudRequestForScheduledString('7', 'AA', week),
    {
      ...toLowerCased,
      updateweeklycalendar: { mon: '1', tues: '2', wed: '(null)', thurs: '4', fri: '5', sat: '6', sun: '7' },
    },
  ],
  [
    messages.buildCloudRequestForScheduledString('7', 'AA', week, 'leds', '12'),
    { ...toLowerCased, CalendarList: { Calendar: { GroupID: '12', ...bulbDays } } },
  ],
  [
    messages.simulatedRemoteXML('7', 'AA', 'leds', ['a', 'b']),
    {
      ...to,
      modelCode: 'Bridge',
      SimulatedRuleData: {
        plugin: {
          ...plugin,
          DeviceList: {
            SimulatedRuleData: {
              Device: [
                { UDN: 'a', index: '0' },
                { UDN: 'b', index: '1' },
              ],
            },
          },
          DeviceCount: '2',
        },
      },
    },
  ],
  [
    messages.buildXMLForStoreRule('7', 'AA', 8, 1),
    {
      ...to,
      ruleDbData: {
        _action: 'StoreRules',
        plugin: { ...plugin, processDb: '1', ruleDbVersion: '8', ruleDbBody: '#sharedContent' },
      },
    },
  ],
  [
    messages.buildXMLForCloudFirmwareVersion([{ ...plugin, state: '1', friendlyName: 'R&D <]]>' }]),
    {
      ...to,
      pluginDeviceStatus: { plugin: { ...plugin, status: '1', friendlyName: 'R&D <]]>', eventDuration: '' } },
    },
  ],
  [
    messages.buildCloudRequestForNotificationRuleID('7', 'AA', [
      5,
      messages.escapeNotification(`"A&B's" \\ ]]>`),
      60,
    ]),
    {
      ...toLowerCased,
      editPNRuleMessage: {
        action: '0',
        frequency: '60',
        ruleId: '5',
        messageText: `"A&B''s" / ]]>`,
        macAddress: 'AA',
      },
    },
  ],
])('message %#', (text, wanted) => expect(JSON.stringify(opened(text))).toBe(JSON.stringify(wanted)));

// Socket-1 is off line and Socket-2 has no plugin id, so no switch is listed. B0 is off line and
// can't stand for group 13; B1 does, taking the group's name and id, and B2 is dropped as its
// second bulb. B3 and B4 have empty groups and stay single bulbs.
test("the home's devices are sorted by kind, and each is reached through its own bridge", () => {
  const listed = (modelCode: string, id: string, more = {}) => ({
    modelCode,
    uniqueId: id,
    pluginId: id,
    macAddress: id,
    status: '1',
    ...more,
  });
  const groupProfile = { groupName: 'Hall', referenceId: '13', id: '1' };
  // From this come "40", the part before the colon, and "254", the part between "~" and the comma.
  // With no on/off profile, the capability list starts with a bare comma.
  const deviceCapabilityProfile = { capabilityId: '10008', currentValue: ' 40:0', allowedValues: '0~254,1' };
  const device = [
    listed('Socket', 'uuid:Socket-1', { status: '3' }),
    listed('Socket', 'uuid:Socket-2', { pluginId: '' }),
    listed('Vantor', 'uuid:Vantor-1', { attributes: { attribute: { name: 'sensorPresent', value: '1' } } }),
    listed('Bridge', 'uuid:Bridge-1'),
    listed('Bridge', 'uuid:Bridge-2', { status: '4' }),
    listed('KEYFOB', 'F0', { parentPluginId: 'uuid:Bridge-2' }),
    listed('MZ100', 'B0', { groupProfile, status: '3' }),
    listed('MZ100', 'B1', { groupProfile }),
    listed('MZ100', 'B2', { groupProfile }),
    listed('MZ100', 'B3', { deviceCapabilityProfile, groupProfile: {} }),
    listed('MZ100', 'B4', { groupProfile: { groupName: '', referenceId: '', id: '' } }),
  ];
  const lists = readRemoteLists(parseXml(writeXml({ devices: { device } }))!, 'Lightbulb');
  expect(lists).toMatchObject({
    SWITCH_DATA: [],
    VANTOR_DATA: [{ udn: 'uuid:Vantor-1:sensor:switch', SensorPresent: '1', SwitchMode: '0' }],
    FOB_DATA: [{ udn: 'uuid:Bridge-2:F0', ProductName: 'FobSensor' }],
    LED_DATA: [
      { udn: 'B1', friendlyName: 'Hall', macAddress: '13' },
      { friendlyName: 'Lightbulb', capabilityID: ',10008', currentDimming: '40', allowedValue: '254' },
      { udn: 'B4', macAddress: 'B4' },
    ],
  });
  // Bridge-2 still takes messages although its status is 4, since bridges are kept whatever their
  // state. B1 names no parent and falls to the first bridge. Socket-1 never got into a list, so it
  // has no recipient.
  const ids = ['uuid:Bridge-2:F0', 'uuid:Bridge-1:13', 'uuid:Vantor-1:sensor', 'uuid:Socket-1'];
  expect(ids.map(id => recipientOf(lists, id)?.pluginId)).toEqual([
    'uuid:Bridge-2',
    'uuid:Bridge-1',
    'uuid:Vantor-1',
    undefined,
  ]);
});

test('the newest copy is with the first device that has it, whatever its status', () => {
  // Each address is the index of its version. Above 5, the first 7 wins; the second is no newer,
  // and "x" never counts. Above 7 there is nothing.
  const plugins = {
    plugin: ['4', '7', 'x', '7'].map((dbVersion, macAddress) => ({ macAddress, dbVersion, status: '3' })),
  };
  const answerers = readAnswerers(parseXml(writeXml({ plugins }))!);
  expect([5, 7].map(synced => newestCopy(answerers, synced)?.macAddress)).toEqual(['1', undefined]);
});

// The build number is held against 3500: 2776 is too old, and 3500 itself is enough. A version
// without a build passes, a device that isn't listed gives an empty answer, and an id with a
// suffix still finds its device.
test.each([
  ['Dalu_WW_2.00.2776.DVT', 'uuid:A:switch', 'false'],
  ['Dalu_WW_2.00.3500', 'uuid:A', 'true'],
  ['2.00', 'uuid:A', 'true'],
  ['Dalu_WW_2.00.2776', 'uuid:B', ''],
])('firmware %s, asked of %s', (devicefirmware, id, answer) =>
  expect(answerFromList([{ udn: 'uuid:A', devicefirmware }], id, 3500)).toBe(answer),
);
