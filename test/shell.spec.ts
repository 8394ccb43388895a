import { readFileSync } from 'node:fs';
import { expect, test } from './fixtures.ts';

const root = `${import.meta.dirname}/..`;
const [, shell] = /```js\n(.*?)```/s.exec(readFileSync(`${root}/docs/shell.md`, 'utf8'))!;

test('the smallest shell of the docs lists a plug and switches it', async ({ page }) => {
  // Like a web view: the files as they are, at an https origin, and no simulated home.
  await page.route('https://app.example/**', route =>
    route.fulfill({ path: `${root}/dist${new URL(route.request().url()).pathname}` }),
  );
  await page.addInitScript(shell!);
  await page.goto('https://app.example/index.html');
  const lamp = page.getByRole('switch', { name: 'Lamp' });
  await expect(lamp).not.toBeChecked();
  await lamp.tap();
  await expect(lamp).toBeChecked();
});
