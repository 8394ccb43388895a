import { expect, type Locator, type Page } from '@playwright/test';

/** Turns the wheels of the one picker in sight to the rows with these texts, from the left. */
export async function turnWheels(within: Page | Locator, ...texts: string[]): Promise<void> {
  const wheels = within.locator('wheel-picker').getByRole('spinbutton');
  for (const [index, text] of texts.entries()) {
    const rows = wheels.nth(index).getByText(text, { exact: true });
    await rows.first().waitFor({ state: 'attached' });
    // An endless wheel has the row many times. The way to a far one is so long that a busy machine ends beside it.
    await rows.nth(Math.floor((await rows.count()) / 2)).dispatchEvent('click');
    await expect(wheels.nth(index)).toHaveAttribute('aria-valuetext', text);
  }
}
