/** The rule pages, by touch. */

import type { Locator, Page } from '@playwright/test';
import { arrive, expect } from './fixtures.ts';
import { button } from './lookups.ts';
import { turnWheels } from './wheels.ts';

/** Delivering takes its time, and so does the way in. */
const SLOW = { timeout: 30_000 };

export const places = [
  ['at home', 'Home'],
  ['away', 'Remote_Mobile'],
] as const;

export const tap = (within: Page | Locator, name: string | RegExp): Promise<void> =>
  button(within, name).tap();

export const popup = (page: Page) => page.getByRole('dialog');

/** The card of a rule in the list. */
export const listed = (page: Page, name: string) =>
  page.locator('.rule').filter({ hasText: new RegExp(`^${name.replace(/[^\w ]/g, '\\$&')}`) });

/** From the device list to the list of rules, or to the chooser when there are none. */
export async function openRules(page: Page): Promise<void> {
  await page.goto('/devices.html');
  await expect(page.getByText('Kitchen fan')).toBeVisible(SLOW);
  await tap(page, 'Rules');
  await arrive(page, /enabled_rules|create_rule/);
}

/** From either into the editor of a new rule. `kind` is a key of `kinds`. */
export async function begin(page: Page, kind: string): Promise<void> {
  if (page.url().includes('enabled_rules')) await tap(page, 'Add rule');
  await page.locator(`#${kind}`).tap();
  await expect(page.locator('#when')).toBeVisible();
}

export async function rename(page: Page, name: string): Promise<void> {
  await page.locator('#name').tap();
  await page.getByRole('textbox').fill(name);
  await tap(page, 'Done');
  await expect(page.locator('#name')).toHaveText(name);
}

/** On a when page. */
export async function setTime(page: Page, edge: 'start' | 'end', ...wheels: string[]): Promise<void> {
  await page.locator(`#${edge}_time`).tap();
  await turnWheels(page, ...wheels);
  await tap(page, 'Set');
  await expect(popup(page)).toHaveCount(0);
}

export async function save(page: Page): Promise<void> {
  await tap(page, 'Save');
  await arrive(page, /enabled_rules/);
}

/** From the list: one of the buttons of a rule's details. */
export async function fromDetails(page: Page, name: string, label: string): Promise<void> {
  await listed(page, name).getByRole('button').tap();
  await tap(page, label);
}
