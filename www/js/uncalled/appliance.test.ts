import { beforeEach, expect, test } from 'vitest';
import { openHome } from '../../../test/simulated_home.ts';
import { local } from '../common/storage.ts';
import { Appliance, ApplicanceInfoFetcher } from './appliance.ts';

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

function appliance(type: string, brandName?: string): Appliance {
  const found = new Appliance();
  found.setUDN(`uuid:${type}-1_0-221409S0000070`);
  if (brandName) found.setRecord({ brandName, iconUrl: 'a.png' });
  return found;
}

test('an appliance is known by its name on the network', () => {
  const humidifier = appliance('Humidifier', 'Doruvovu');
  expect(humidifier.getType()).toBe('Humidifier');
  expect(humidifier.getSerial()).toBe('221409S0000070');
  expect(humidifier.getBrand()).toBe('Doruvovu');
  expect(humidifier.getDefaultIcon()).toMatch(/humidifier/);
  sessionStorage.setItem('DEVICE_EDIT_DALU_UDN', humidifier.getUDN());
  expect(new Appliance().getIconUrl()).toBe('a.png');
});

test.each([
  ['rodododo', undefined, 'en_US', 'Rodod-Odo® Slow Cooker'],
  ['CoffeeMaker', 'Doruvovu', 'en_US', 'Zu. Rodaze® Brewer'],
  ['HeaterA', undefined, 'en_US', 'Videro® Heater'],
  ['HeaterA', 'Doruvovu', 'en_US', 'Doruvovu® Heater'],
  ['HeaterB', 'Newcomer', 'en_US', 'Newcomer Heater'],
  ['HeaterB', 'Newcomer', 'fr_CA', 'Heater Newcomer'],
  ['Socket', undefined, 'en_US', ''],
])('a new %s of the brand %s is called, in %s, %j', (type, brand, language, name) => {
  localStorage.setItem('DEVICE_LANG', language);
  expect(appliance(type, brand).getDefaultFriendlyName()).toBe(name);
});

test('a brand is learnt from the file of the setup, where there is one', async () => {
  const { devices } = await (await openHome()).state();
  const { information, attributes } = devices.find(({ attributes }) => attributes['brandName'])!;
  const serial = information.udn.split('-').at(-1)!;
  const brands = [];
  for (const wanted of ['unknown', serial]) {
    const fetcher = new ApplicanceInfoFetcher();
    await fetcher.initialize(`/data/dalu/logo/icon ${wanted} 1.png`);
    brands.push(fetcher.getBrandName());
  }
  expect(brands).toEqual([undefined, attributes['brandName']]);
  expect(local.APPLIANCE_BRANDS.get()).toEqual({ [serial]: attributes['brandName'] });
});
