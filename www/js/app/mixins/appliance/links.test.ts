import { afterEach, expect, test, vi } from 'vitest';
import { settings } from '../../../common/settings.ts';
import { openOutside } from './links.ts';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test.each([
  ['https://shop.example/filters', 'https://shop.example/filters'],
  ['__maker__/help', `${settings.sites.maker}/help`],
  ['javascript:alert(1)', undefined],
  ['intent://shop.example/#Intent;end', undefined],
  ['', undefined],
])('the link "%s" opens %s', (link, address) => {
  const opened: unknown[] = [];
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.stubGlobal('nativeBridge', { exec: (...call: unknown[]) => opened.push((call[4] as unknown[])[0]) });
  openOutside(link, '_blank');
  expect(opened).toEqual(address ? [address] : []);
});
