/** What the flows of the appliances share. */

import type { Locator, Page } from '@playwright/test';
import type { Values } from '../home/devices/device.ts';
import type { Surroundings } from '../home/home.ts';
import { expect, type Levers } from './fixtures.ts';
import { button as buttonIn, itemNamed } from './lookups.ts';
import { turnWheels } from './wheels.ts';

export interface Appliance {
  udn: string;
  /** Its item in the list: tile and drawer. */
  item: Locator;
  power: Locator;
  status: Locator;
  /** The drawer's row that tells of the schedule. */
  row: Locator;
  /** A button of its drawer. */
  option(name: string): Locator;
  /** One of its attributes, at the appliance itself. */
  has(name: string): Promise<string | undefined>;
  /** The ids of the rules that it holds. */
  rules(): Promise<string[]>;
  openDrawer(): Promise<void>;
  /** From the open drawer. Ends when the rules were read, or couldn't be. */
  openSchedule(): Promise<void>;
  /** Lets its rules service fail in that way, or work again with "none". */
  trouble(fault: string, at?: string): Promise<void>;
}

/** Moves the clock on to the next such day and time: Sunday is 0. */
export const moveTo = (home: Levers, day: number, hour: number, minute = 0) =>
  home.advanceTo(hour * 3600 + minute * 60 + 1, day);

/** Opens the list of a home that has only such an appliance, on a Wednesday at ten. */
export async function openWith(
  page: Page,
  home: Levers,
  kind: string,
  attributes: Values = {},
  shell: Partial<Surroundings> = {},
): Promise<Appliance> {
  await home.reset('empty');
  await home.patch(shell);
  await moveTo(home, 3, 10);
  await home.addDevice({ kind, serial: '221430A0100001', name: 'Ours', attributes });
  return openList(page, home);
}

/** Opens the list of a home that has only this appliance, as it is. */
export async function openList(page: Page, home: Levers): Promise<Appliance> {
  const { udn } = (await home.state()).devices[0]!.information;
  await page.goto('/devices.html');
  const item = itemNamed(page, 'Ours');
  const row = item.locator('.scheduleRow');
  await expect(item).toBeVisible({ timeout: 20_000 });
  return {
    udn,
    item,
    power: item.locator('.powerState'),
    status: item.locator('.row-tile .status'),
    row,
    option: name => buttonIn(item, name),
    has: async name => (await home.state()).devices[0]!.attributes[name],
    rules: async () => (await home.state()).applianceRules[udn]!.toSorted(),
    async openDrawer() {
      await item.locator('.description').tap();
      await expect(item.locator('.smart-drawer-parent.open')).toBeVisible();
    },
    async openSchedule() {
      await row.tap();
      await expect(screen(page)).toHaveAttribute('aria-busy', 'false');
    },
    async trouble(fault, at = 'all') {
      await home.pull(udn, 'rulesFaultAt', at);
      await home.pull(udn, 'rulesFault', fault);
    },
  };
}

export const screen = (page: Page) => page.locator('.smart-overlay');
export const button = (page: Page, name: string) => buttonIn(screen(page), name);
export const popup = (page: Page) => page.getByRole('alertdialog');

export async function answer(page: Page, name: string): Promise<void> {
  await buttonIn(popup(page), name).tap();
  await expect(popup(page)).toBeHidden();
}

/** The screen that edits a schedule. */
export const schedule = (page: Page) => ({
  times: screen(page).locator('.time'),
  days: screen(page).locator('.daySelect'),
  /** Each time as on the wheels: "10 00 pm". */
  async setTimes(start: string, end: string) {
    for (const [edge, time] of Object.entries({ start, end })) {
      await screen(page).locator(`[data-time=${edge}]`).tap();
      await turnWheels(page, ...time.split(' '));
      await buttonIn(page, 'Set').tap();
      await expect(page.locator('wheel-picker')).toBeHidden();
    }
  },
  async save() {
    await button(page, 'Save').tap();
    await expect(screen(page)).toBeHidden();
  },
});
