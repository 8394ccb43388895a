/** How flows find things, on the screen and in the home. */
import { expect, type Locator, type Page } from '@playwright/test';
import type { Levers } from './fixtures.ts';

export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });

/** Ends the popup or picker that is open, by one of its buttons. */
export async function answer(page: Page, name: string): Promise<void> {
  await button(page.locator('dialog[open]'), name).tap();
  await expect(page.locator('dialog')).toHaveCount(0);
}

export const power = (page: Page, name: string) => page.getByRole('switch', { name });

/** A device's item in the list: its tile and its drawer. */
export const itemOf = (page: Page, udn: string) => page.locator(`li[data-udn="${udn}"]`);
export const itemNamed = (page: Page, name: string) => page.locator('li.isApp', { hasText: name });

/** Far tiles get their height when they come near, and move their neighbours: a tap aims only after that. */
export async function tapFar(target: Locator): Promise<void> {
  await target.scrollIntoViewIfNeeded();
  await target.tap({ trial: true });
  await target.tap();
}

export const recordOf = async (home: Levers, udn: string) =>
  (await home.state()).devices.find(({ information }) => information.udn === udn)!;

export const recordNamed = async (home: Levers, name: string) =>
  (await home.state()).devices.find(({ properties }) => properties.friendlyName === name)!;

export const udnOf = async (home: Levers, name: string) => (await recordNamed(home, name)).information.udn;

/** The values of each change that the app has asked for. */
export const sent = async (home: Levers) =>
  (await home.calls('SmartDevicePlugin', 'setDeviceState')).map(({ args }) => args[1]);
