/** Ways through the device list and all that opens in it. They go by no text, and so in any language. */
import type { Page } from '@playwright/test';
import { expect, type Levers } from './fixtures.ts';
import { type Look, rest, type Tour } from './tour.ts';

const OVERLAY = '.smart-overlay:not([inert])';
/** What leads from a drawer, and from an editor, to a screen of its own. */
const IN_DRAWERS = ['.scheduleRow', '.filterRow', '.reminderRow', '.colorPicker', '.action'];
const IN_EDITORS = ['.reset_container', '.option'];

class Visitor {
  constructor(
    readonly page: Page,
    private home: Levers,
    private onLook: Look,
    private language: string,
  ) {}

  async openList(): Promise<void> {
    const { page } = this;
    await page.addInitScript(language => localStorage.setItem('DEVICE_LANG', language), this.language);
    await page.goto('/devices.html');
    await expect(page.locator('li.isApp', { hasText: 'School bag' })).toBeVisible({ timeout: 30_000 });
    await expect(page.locator('li.isApp:not(:has(.row-tile))')).toHaveCount(0);
  }

  async look(name: string, part?: string): Promise<void> {
    await rest(this.page);
    await this.onLook({ name, part, language: this.language });
  }

  async tap(selector: string): Promise<void> {
    // Far tiles get their height when they come near, and move their neighbours.
    await this.page.locator(selector).scrollIntoViewIfNeeded();
    await rest(this.page);
    await this.page.locator(selector).tap();
  }

  /** Opens a screen, and those that `inner` leads to from there. The back button has to close each. */
  async visit(name: string, opener: string, part = OVERLAY, inner: string[] = []): Promise<void> {
    const { page } = this;
    const overlays = page.locator('.smart-overlay');
    const depth = await overlays.count();
    await this.tap(opener);
    await expect(overlays).toHaveCount(depth + Number(part === OVERLAY));
    await expect(page.locator(part)).toBeInViewport();
    await expect(page.locator(`${part}[aria-busy=true]`)).toHaveCount(0);
    // A schedule that is off is dimmed on purpose.
    for (const toggle of await page.locator(`${part} .enable`).all()) await toggle.check();
    await this.look(name, part);
    await this.visitAll(name, part, inner);
    await this.home.event('backbutton');
    if (part === OVERLAY) await expect(overlays).toHaveCount(depth);
    else await expect(page.locator(part)).not.toBeInViewport();
  }

  async visitAll(name: string, within: string, openers: string[]): Promise<void> {
    for (const opener of openers) {
      const all = `${within} ${opener}:visible`;
      for (let at = 0; at < (await this.page.locator(all).count()); at++)
        await this.visit(`${name}, behind ${opener}`, `${all} >> nth=${at}`);
    }
  }

  /** The first item that `selector` finds of each widget, as selectors. */
  oneOfEach(selector: string): Promise<string[]> {
    return this.page.locator(selector).evaluateAll(items => {
      const byLook = new Map(items.toReversed().map(item => [item.className, item.dataset['udn']]));
      return [...byLook.values()].reverse().map(udn => `li.isApp[data-udn="${udn}"]`);
    });
  }
}

async function drawers(visitor: Visitor): Promise<void> {
  await visitor.look('the list');
  for (const item of await visitor.oneOfEach('li.isApp:has(.drawerArrow):not(:has(.notAvailableBg))')) {
    await visitor.tap(`${item} .row-tile .description`);
    await expect(visitor.page.locator(`${item} .smart-drawer-parent.open`)).toBeVisible();
    await visitor.look(`the drawer of ${item}`, item);
    await visitor.visitAll(`the drawer of ${item}`, item, IN_DRAWERS);
  }
}

async function overlays(visitor: Visitor): Promise<void> {
  await visitor.visit('the menu', '.menu.headerControls', '.dalu_menu1');
  await visitor.visit(
    'the offer to hide',
    'li.isApp:has-text("Christmas tree") button:visible',
    'dialog[open]',
  );
  await visitor.visit("the offer of the camera's app", 'li.isApp:has-text("Porch") .description');
  await visitor.tap('.edit.headerControls');
  await visitor.look('edit mode');
  for (const item of await visitor.oneOfEach('li.isApp:is(.dalu_orlant, .dalu_vantor, .MZ100, .PIR)'))
    await visitor.visit(`the editor of ${item}`, `${item} .edit_device`, OVERLAY, IN_EDITORS);
  await visitor.visit("a group's editor", '.edit_group');
}

const listTour =
  (way: (visitor: Visitor) => Promise<void>): Tour =>
  async (page, home, look, languages) => {
    for (const language of languages) {
      const visitor = new Visitor(page, home, look, language);
      await visitor.openList();
      await way(visitor);
    }
  };

export const listTours: Record<string, Tour> = {
  'the list, its drawers and their screens': listTour(drawers),
  'what opens over the list': listTour(overlays),
};
