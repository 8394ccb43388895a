import { expect, test } from './fixtures.ts';
import { power } from './lookups.ts';

test('two phones share a home, each on its own network', async ({ page, home, secondPhone }) => {
  await secondPhone.home.patch({ network: 'Remote_Mobile' });
  expect((await home.state()).network).toBe('Home');
  for (const each of [page, secondPhone.page]) {
    await each.goto('/devices.html');
    await expect(power(each, 'Kitchen fan')).not.toBeChecked();
  }
  await power(page, 'Kitchen fan').tap();
  await expect(power(secondPhone.page, 'Kitchen fan')).toBeChecked();
});
