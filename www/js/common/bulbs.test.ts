/*
 * Checks the helpers for bulbs and groups: how model codes are sorted and turned into picture
 * names, how lists of capabilities are paired with values, and what XML a group becomes. The
 * expected strings are compared exactly, down to the spaces.
 */
import { expect, test } from 'vitest';
import {
  ledBulbType,
  mappingCapabilityIDwithCurrentValue,
  mappingCapabilityIDwithValue,
  replaceSpaceinModelCode,
  replaceSpaceinModelCodeandManufacturer,
} from '../uncalled/bulbs.ts';
import { updateGroupXML } from '../uncalled/groups.ts';
import { isSupportedLedModelCode, isSupportedTamaruModelCode } from './bulbs.ts';

test.each([
  [' Flex RGBW ', 'COLOR_TEMPERATURE_BULBS'],
  ['lightify gardenspot rgb', 'COLOR_BULBS'],
  ['Classic A60 TW', 'TEMPERATURE_BULBS'],
  ['iQBR30', 'REGULAR_DIMMABLE_BULBS'],
  ['Socket', 'REGULAR_DIMMABLE_BULBS'],
])('the bulb %j is one of the %s', (modelCode, kind) => {
  // Padding and case don't matter to the match. "Socket" shows that the dimmable kind is also the
  // fallback for unknown codes, so the kind alone doesn't tell whether a bulb is supported.
  expect(ledBulbType(modelCode)).toBe(kind);
  expect(isSupportedLedModelCode(modelCode)).toBe(modelCode !== 'Socket');
  expect(isSupportedTamaruModelCode(modelCode)).toBe(false);
});

test('pictures are named after makers and model codes', () => {
  expect(replaceSpaceinModelCode('Flex RGBW')).toMatch(/\/bulb_flex_rgbw\.png$/);
  expect(replaceSpaceinModelCodeandManufacturer('Osram', 'Flex RGBW')).toMatch(
    /\/bulb_osram_flex_rgbw\.png$/,
  );
});

test('capabilities and their values correspond by position', () => {
  // Only commas separate values; the colon in "255:0" belongs to the value.
  expect(mappingCapabilityIDwithValue('10006,10008', '1,255:0')).toEqual({ 10006: '1', 10008: '255:0' });
  expect(mappingCapabilityIDwithValue('', '1')).toBe(false);
  // Just the value at the position of 10008 is replaced, and the first one stays.
  expect(mappingCapabilityIDwithCurrentValue('10006,10008', '1,255:0', '10008', '128:0')).toBe('1,128:0');
});

test('a group holds its bulbs and what they can do', () => {
  // The space before 10008 is deliberate: the id is still recognised, and is written out with its
  // space. The unknown 99999 is left out of the capabilities.
  const ids = ['10006', ' 10008', '10010', '99999'];
  const xml = updateGroupXML(
    '7',
    '8',
    'A & B]]>',
    '1',
    'a,b',
    '10006',
    '1',
    ['a', 'b'],
    ids,
    '1',
    '255',
    '',
    '',
    '',
  );
  // The name is escaped inside the CDATA section as well. A raw "]]>" in it would end that section
  // too early.
  expect(xml).toBe(
    '<groups>  <group>  <id>7</id>  <referenceId>8</referenceId>  <groupName>A &amp; B]]&gt;</groupName>' +
      '  <iconVersion>1</iconVersion>  <content><![CDATA[<CreateGroup>  <GroupID>8</GroupID>' +
      '  <GroupName>A &amp; B]]&gt;</GroupName>  <DeviceIDList>a,b</DeviceIDList>' +
      '  <GroupCapabilityIDs>10006</GroupCapabilityIDs>  <GroupCapabilityValues>1</GroupCapabilityValues>' +
      '</CreateGroup>]]> </content>' +
      '  <devices>  <device>  <deviceId>a</deviceId>  </device>  <device>  <deviceId>b</deviceId>  </device>  </devices>' +
      '  <capabilities>  <capability>  <capabilityId>10006</capabilityId>  <currentValue>1</currentValue>  </capability>' +
      '  <capability>  <capabilityId> 10008</capabilityId>  <currentValue>255:0</currentValue>  </capability>' +
      '  <capability>  <capabilityId>10010</capabilityId>  <currentValue>0</currentValue>  </capability>' +
      '  </capabilities>  </group>  </groups>',
  );
});
