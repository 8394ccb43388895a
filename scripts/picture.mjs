// Makes the README's picture from the built app, in a simulated home.
import { chromium } from 'playwright';
import { preview } from 'vite';
import { findChromium } from './install.mjs';

/**
 * Serves what was built before; it doesn't build.
 */
const server = await preview();
const browser = await chromium.launch({ executablePath: findChromium() });
// Closing in `finally` matters: after a failed step, an open browser or server could keep the
// script from ending.
try {
  const phone = await browser.newPage({
    baseURL: server.resolvedUrls?.local[0],
    viewport: { width: 360, height: 640 },
    hasTouch: true,
    isMobile: true,
  });
  /** @type {string[]} */
  const screens = [];
  // Lets the screen settle for 1.5 seconds, then keeps it as an image that needs no file.
  const keep = async () => {
    await phone.waitForTimeout(1500);
    screens.push(`<img src="data:image/png;base64,${(await phone.screenshot()).toString('base64')}">`);
  };

  await phone.request.post('/home/reset', { data: { seed: 'lived_in' } });
  await phone.goto('/index.html');
  // Being in the document is enough here; the heater may lie out of view.
  await phone.getByText('Bathroom heater').waitFor({ state: 'attached' });
  await keep();
  await phone.getByRole('heading', { name: 'Bedside' }).tap();
  await keep();
  await phone.getByRole('button', { name: 'Rules' }).tap();
  await phone.getByText('Porch light').waitFor();
  await keep();

  // Fits three screens exactly: 3 × 360 wide, two gaps and two margins of 20 make 1160, and 640
  // with two margins makes 680.
  const sheet = await browser.newPage({ viewport: { width: 1160, height: 680 } });
  await sheet.setContent(`<style>
    body { display: flex; gap: 20px; margin: 20px; background: #cfd4df } img { border-radius: 24px }
  </style>${screens.join('')}`);
  await sheet.screenshot({ path: 'docs/app.png' });
} finally {
  await browser.close();
  await server.close();
}
