import { expect, test, vi } from 'vitest';
import { openHome } from '../../../test/simulated_home.ts';
import { createApp } from '../../js/app/features/app/dalu.ts';
import { show } from '../../js/app/test/app.ts';

vi.mock('../../js/app/features/demoDevices/noop.ts', () => ({
  demoDevices: [
    {
      information: { udn: 'sample', productType: 'Socket', deviceCount: 3 },
      properties: { friendlyName: 'Sample', isDiscovered: 'true' },
      attributes: { binaryState: '0' },
      deviceCapabilities: {},
    },
  ],
}));

test('samples take the place of the devices, and the shell is asked for none', async () => {
  const home = await openHome();
  const page = show('<div id="mainContainer"><div data-imra-widget="dalu_devices"></div></div>');
  const app = createApp(true);
  await app.start();
  await app.sandbox.start(page);
  const udns = () =>
    Array.from(page.querySelectorAll<HTMLElement>('li[data-udn]'), ({ dataset }) => dataset['udn']);
  await expect.poll(() => udns().sort(), { timeout: 10_000 }).toEqual(['1', '2', 'sample']);
  const asked = (await home.state()).calls.map(({ action }) => action);
  for (const action of ['getDevices', '2012', 'nestTokenExistForGivenHomeId'])
    expect(asked).not.toContain(action);
});
