/*
 * Checks how scanned networks are merged and ordered, and how their security text is read.
 */
import { expect, test } from 'vitest';
import { arrange, isOpen, securityName } from './networks.ts';

test('each network is listed once, the one tried before and then the strongest first', () => {
  const network = (ssid: string, signal: number) => ({ ssid, signal, security: 'WPA2PSK/AES', channel: '1' });
  const seen = [
    network('Oak', 20),
    network('', 99),
    network('Elm', 60),
    network('Oak', 70),
    network('Ash', 5),
    { ssid: 'Fir', security: 'WPA2PSK/AES', channel: '1' },
  ];
  // Oak keeps 70 over 20, Ash leads with only 5 because it was tried, Fir counts as 0, and the
  // nameless 99 is dropped.
  expect(arrange(seen, 'Ash').map(({ ssid, signal }) => [ssid, signal])).toEqual([
    ['Ash', 5],
    ['Oak', 70],
    ['Elm', 60],
    ['Fir', undefined],
  ]);
});

// Without a slash there is no encryption part, which counts as open. Of several WPA versions the
// last is named.
test.each([
  ['OPEN/NONE', true, ''],
  ['OPEN', true, ''],
  ['OPEN/WEP', false, 'WEP'],
  ['WPA1PSKWPA2PSK/TKIPAES', false, 'WPA2'],
])('%s is told by what it encrypts', (security, open, name) => {
  expect([isOpen(security), securityName(security)]).toEqual([open, name]);
});
