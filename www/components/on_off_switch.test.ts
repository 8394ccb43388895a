/*
 * Taps the switch and its word inside a label, and checks what a listener further up the page
 * hears.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import './on_off_switch.ts';

test('a switch shows its words and reports its position, once for each tap', async () => {
  document.body.innerHTML =
    '<label>Export <on-off-switch position="on" on-label="ENCENDIDO" off-label="APAGADO"></on-off-switch></label>';
  const control = document.querySelector('on-off-switch')!;
  const told: string[] = [];
  document.body.addEventListener('change', () => told.push(`${control.position} ${control.textContent}`));
  await page.getByRole('switch', { name: 'Export' }).click();
  // Setting the position from code must tell nothing; otherwise the list would hold an extra "on".
  control.position = 'on';
  // The label passes a tap on the word on to the checkbox.
  await page.getByText('ENCENDIDO').click();
  await page.getByRole('switch').click();
  expect(told).toEqual(['off APAGADO', 'off APAGADO', 'on ENCENDIDO']);
});
