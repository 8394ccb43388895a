import { expect, type Locator, type Page } from '@playwright/test';

/** Turns the wheels of the one picker in sight to the rows with these texts, from the left. */
export async function turnWheels(within: Page | Locator, ...texts: string[]): Promise<void> {
  const wheels = within.locator('wheel-picker').getByRole('spinbutton');
  for (const [index, text] of texts.entries()) {
    // A tap on another row of the same text would set it turning, unnoticed.
    if ((await wheels.nth(index).getAttribute('aria-valuetext')) === text) continue;
    const rows = wheels.nth(index).getByText(text, { exact: true });
    await rows.first().dispatchEvent('click');
    await expect(wheels.nth(index)).toHaveAttribute('aria-valuetext', text);
  }
}
