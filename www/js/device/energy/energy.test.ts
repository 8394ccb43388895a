import { expect, test } from 'vitest';
import { Cost, decodeValue, getDefaltCost } from './cost.ts';
import { buildXMLRequest, getRestOfDaysBeforeDelivery, isAddress, readExportInfo } from './exports.ts';

test.each([
  ['0.111', '0111', '0.111', '0.111'],
  ['21.55', '21550', '21.55', '21.550'],
  ['1.5', '1500', '1.500', '1.500'],
  ['0.1234', '0123', '0.123', '0.123'],
  ['1234.5', '1234000', '1234', '1234.000'],
  ['0.05', '0050', '0.050', '0.050'],
  [getDefaltCost('10'), '120000', '120.0', '120.000'],
  [getDefaltCost('99'), '0111', '0.111', '0.111'],
])('the cost %s is stored as %s, shows as %s and reads back as %s', (text, encoded, value, decoded) => {
  expect(new Cost(text)).toEqual({ encoded, value });
  expect(decodeValue(Number(encoded))).toBe(decoded);
});

test.each([
  ['a+b.c_d@my-host.co.uk', true],
  ['a.b+c@host.com', false],
  ['a@mail.my-host.com', false],
  ['a@host.c', false],
  ['a@host.c0m', false],
  ['a@host', false],
  ['a@host.com ', false],
])('"%s" is an address: %s', (text, is) => expect(isAddress(text)).toBe(is));

test.each([
  ['1', '2026-03-04T12:00', 1],
  ['2', '2026-03-01T12:00', 7],
  ['2', '2026-03-07T12:00', 1],
  ['3', '2026-02-28T23:30', 1],
  ['3', '2026-03-01T00:00', 35],
  ['3', '2026-12-26T12:00', 8],
])('mail of the mode %s comes, seen on %s, in %i days', (mode, now, days) =>
  expect(getRestOfDaysBeforeDelivery(mode, new Date(now))).toBe(days),
);

test('a schedule travels with its blanks, and its address as text', () => {
  expect(buildXMLRequest('7', 'AB', { address: 'a<]]>@b', mode: '2' })).toBe(
    '<plugins><plugin><recipientId>  7</recipientId><macAddress>  AB</macAddress><content><![CDATA[' +
      '<scheduleDataExport><plugin><macAddress>AB</macAddress><emailAddress>a&lt;]]&gt;@b</emailAddress>' +
      '<dataExportType>2</dataExportType> </plugin></scheduleDataExport>]]></content></plugin></plugins>',
  );
});

test('of several answers the last one counts', () => {
  const answer = (fields: string) => `<applianceConsumption>${fields}</applianceConsumption>`;
  const both = answer('<emailAddress>a@b.cd</emailAddress>') + answer('<dataExportType>3</dataExportType>');
  expect(readExportInfo(`<all>${both}</all>`)).toEqual({
    EmailAddress: '',
    DataExportType: '3',
    LastDataExportTS: '',
  });
});
