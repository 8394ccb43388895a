/*
 * Tests the control panel of the simulated home, which shows the app in a frame beside levers for
 * its devices. An action in the panel is checked in the frame, and a tap in the frame against the
 * panel's settings. One test starts a development server of its own, and another reads the panel's
 * script as text.
 */
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

test.use({ viewport: { width: 1366, height: 768 }, isMobile: false, hasTouch: false });

const inApp = (page: Page, name: string) => page.frameLocator('#app').getByRole('switch', { name });

test('the address that the development server prints shows the app, and a lever switches a lamp', async ({
  page,
  baseURL,
}) => {
  test.slow();
  const server = spawn(process.execPath, ['node_modules/vite/bin/vite.js', '--bypass-lock'], {
    cwd: join(import.meta.dirname, '..'),
    env: { ...process.env, PORT: String(Number(new URL(baseURL!).port) + 5) },
    stdio: ['pipe', 'pipe', 'ignore'],
  });
  try {
    let address: string | undefined;
    // Reads until a line has the address. If the server ends first, the loop ends too and the
    // check below fails with its message.
    for await (const line of createInterface(server.stdout)) {
      address = /Open (\S+)/.exec(line)?.[1];
      if (address) break;
    }
    expect(address, 'the server prints an address').toBeDefined();
    await page.goto(address!);
    await expect(inApp(page, 'Kitchen fan')).not.toBeChecked({ timeout: 60_000 });
    await page.getByRole('button', { name: 'Kitchen fan' }).click();
    await page.getByRole('switch', { name: 'On' }).click();
    await expect(inApp(page, 'Kitchen fan')).toBeChecked();
  } finally {
    // Runs after a failure too, so no server is left behind on its port.
    await page.close();
    server.kill();
  }
});

test('a newcomer starts afresh, adds four plugs at once, and lets one refuse', async ({ page }) => {
  await page.goto('/home/panel');
  await page.getByRole('button', { name: 'Start afresh' }).click();
  await page.getByRole('button', { name: 'empty' }).click();
  await expect(page.frameLocator('#app').getByText('Looking for devices')).toBeVisible({ timeout: 15_000 });
  await page.getByLabel('How many').fill('4');
  await page.getByRole('button', { name: 'Add' }).click();
  await expect(inApp(page, 'Plug')).toHaveCount(4);

  await page.getByRole('button', { name: 'Plug 3' }).click();
  await page.getByLabel('Told something').selectOption('refuses');
  await expect(page.getByRole('button', { name: 'Plug 3' })).toContainText('refuses');
  await inApp(page, 'Plug 3').click();
  await expect(page.frameLocator('#app').getByText('Not Detected')).toBeVisible();
});

test("the panel's script has nothing of the app, or of what runs in Node only", async ({ request }) => {
  const script = await (await request.get('/home/panel.js')).text();
  expect(script).toContain('Simulated home');
  // A match would mean that an import has pulled in the app, or a module that a browser can't run.
  expect(script.match(/sqlite|browser-external|www\/js/i)).toBeNull();
});

test('what is being typed stays while the home changes', async ({ page, home }) => {
  await page.goto('/home/panel');
  await page.getByRole('button', { name: 'Ground floor' }).click();
  const humidity = page.getByLabel('Humidity');
  await humidity.fill('6');
  // Adding a device redraws the panel while the field has only its first digit.
  await home.addDevice({ kind: 'Socket', serial: '1', name: 'Radio' });
  await expect(page.getByRole('button', { name: 'Radio' })).toBeVisible();
  // Typed to whatever has the focus, without naming the field. Only if field, focus and the 6 have
  // survived does this make 62.
  await page.keyboard.type('2\n');
  await expect
    .poll(async () => (await home.state()).devices.map(({ attributes }) => attributes.humidity))
    .toContain('62');
});
