import { afterEach, expect, test } from 'vitest';
import { Model } from '../../plugins/view.overrides.ts';
import { Tracking } from './tracking.ts';

afterEach(() => {
  delete window.nativeBridge;
});

function lookUp(answer: string, serialNumber = '7') {
  let sent: unknown[] = [];
  window.nativeBridge = {
    exec(success, _error, _service, _action, args) {
      sent = args;
      queueMicrotask(() => success(answer));
    },
  };
  const information = { udn: 'uuid:AirPurifier-1', mac: 'A0' };
  const model = Object.assign(new Model({ udn: information.udn }), {
    baseObject: { information, properties: {}, attributes: {}, deviceCapabilities: {} },
  });
  const found = new Tracking({ sandbox: { model } }).getUrl({
    device: { pluginId: '', macAddress: '', serialNumber },
  });
  return { found, sent };
}

const details = (retailer: string) =>
  `<pluginDetails><pluginDetail>${retailer}</pluginDetail></pluginDetails>`;

test('a retailer is asked for by serial number and address', async () => {
  const shop = 'https://shop.example/?a=1&amp;b=2';
  const { found, sent } = lookUp(details(`<retailer><url>${shop}</url></retailer>`), '<7>');
  expect((await found).pluginDetails?.pluginDetail?.retailer?.url).toBe('https://shop.example/?a=1&b=2');
  const deviceDetails =
    '<devices><device><pluginId></pluginId><macAddress></macAddress><serialNumber>&lt;7&gt;</serialNumber></device></devices>';
  expect(sent).toEqual([
    'uuid:AirPurifier-1',
    '',
    'GetRetailerDetails',
    { data: { deviceDetails }, macAddress: 'A0' },
    'xml',
  ]);
});

test('only links to web pages get through', async () => {
  const retailer =
    '<retailer><url>javascript:alert(1)</url><partnerUrl>http://b.example</partnerUrl></retailer>';
  const { found } = lookUp(details(retailer));
  expect((await found).pluginDetails?.pluginDetail?.retailer).toEqual({
    url: '',
    partnerUrl: 'http://b.example',
  });
});

test.each([
  ['', ''],
  ['no XML', 'no XML'],
  ['<error><code>1</code></error>', { error: { code: '1' } }],
])('the answer %j is none', async (answer, reason) => {
  await expect(lookUp(answer).found).rejects.toEqual(reason);
});
