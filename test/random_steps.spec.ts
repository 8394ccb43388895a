/** Whatever happened on the way, in the end every tile tells the truth. `SEEDS=7,8` takes other ways. */
import type { Page } from '@playwright/test';
import fc from 'fast-check';
import type { Control } from '../home/control.ts';
import type { DeviceRecord } from '../home/devices/device.ts';
import type { Snapshot } from '../home/home.ts';
import { expect, type Levers, test } from './fixtures.ts';

const SEEDS = (process.env.SEEDS ?? '1').split(',').map(Number);
const STEPS = 80;
/** Longer than the app waits for any device. */
const PATIENCE = 20;
/** Levers that tiles don't follow: the rules service's, and an advice that its popup's OK puts off. */
const UNSEEN = /^rules|Rules$|^cleanAdvise$/;

interface Walk {
  page: Page;
  home: Levers;
  state: Snapshot;
  pick<Item>(items: readonly Item[]): Item;
  /** Any device but the bridge, for which the app has a banner and no tile. */
  udn: string;
}

/** Not by a finger, which would wait for a popup or a shade to go. What they block is left out. */
const touch = (page: Page, selector: string) =>
  page.locator(selector).evaluateAll((controls: HTMLElement[]) => {
    const isBlocked = (control: HTMLElement) => control.closest('[inert]') || !control.checkVisibility();
    controls.findLast(control => !isBlocked(control))?.click();
  });

const itemOf = ({ state, udn }: Walk) => {
  const { groupID } = state.devices.find(({ information }) => information.udn === udn)!.properties;
  return `li.isApp[data-udn="${groupID || udn}"]`;
};

function positionsOf({ options, range, position }: Control) {
  if (options) return Object.keys(options);
  if (range) return [range.min, Math.round((range.min + range.max) / 2), range.max];
  return position === undefined ? [undefined] : [!position];
}

async function pass(page: Page, home: Levers, seconds: number): Promise<void> {
  await home.advance(seconds);
  await page.clock.fastForward(seconds * 1000);
}

const tapPower = (walk: Walk) => touch(walk.page, `${itemOf(walk)} .row-tile .powerState`);

const byHand = ({ home, state, udn, pick }: Walk) => {
  const [lever, control] = pick(
    Object.entries(state.deviceLevers[udn]!).filter(([name]) => !UNSEEN.test(name)),
  );
  return home.pull(udn, lever, pick<string | number | boolean | undefined>(positionsOf(control)));
};

const steps: Record<string, (walk: Walk) => Promise<unknown>> = {
  tap: tapPower,
  'tap twice': walk => tapPower(walk).then(() => tapPower(walk)),
  'tap against a hand': walk => tapPower(walk).then(() => byHand(walk)),
  'by hand': byHand,
  drawer: walk => touch(walk.page, `${itemOf(walk)} .row-tile .description`),
  'tap with a fault': async walk => {
    await walk.home.patchDevice(walk.udn, { fault: walk.pick(['refuse', 'silent', 'unplugged'] as const) });
    await tapPower(walk);
  },
  'come or go': ({ home, state, udn, pick }) =>
    pick([true, false])
      ? home.removeDevice(udn)
      : home.addDevice({
          kind: pick(Object.keys(state.kinds).filter(kind => !/Bridge|Lighting/.test(kind))),
          serial: `9${pick([...Array(100_000).keys()])}`,
        }),
  shell: ({ home, pick }) =>
    pick([
      () => home.relist(),
      () => home.patch({ network: 'Home' }),
      () => home.patch({ network: 'Remote_Mobile' }),
      () => home.patch({ network: 'No_Network' }).then(() => home.patch({ network: 'Home' })),
    ])(),
  time: ({ page, home, pick }) => pass(page, home, pick([1, 5, PATIENCE])),
};

const shownBy = (page: Page) =>
  page.locator('li.isApp[data-udn]').evaluateAll(items =>
    Object.fromEntries(
      items.map(item => {
        const isAbsent = item.querySelector('.notAvailableBg') !== null;
        const name = item.querySelector('h1')?.textContent;
        const power = item.querySelector('.row-tile .powerState')?.ariaChecked;
        // Minutes that run on are drawn by each page's own timer.
        const status = item
          .querySelector('.row-tile .status')
          ?.textContent.replace(/\d+(:\d+| ?[hms])\b/g, '#');
        return [item.dataset['udn']!, { name, isAbsent, ...(!isAbsent && { power, status }) }];
      }),
    ),
  );

const oneOf = (texts: string[]) => expect.stringMatching(`^(${texts.join('|')})$`);

/** The tiles that a home has, with what can be said of them without knowing their kinds. */
function tilesOf({ devices, deviceLevers }: Snapshot) {
  const keyOf = ({ information, properties }: DeviceRecord) => properties.groupID || information.udn;
  const positionOf = ({ information }: DeviceRecord, lever: string) =>
    deviceLevers[information.udn]![lever]?.position;
  const isThere = ({ properties, attributes }: DeviceRecord) =>
    properties.isDiscovered === 'true' && attributes.onLine !== 'false';
  // A heater that only guards against frost counts as off.
  const isGuarding = ({ information, attributes }: DeviceRecord) =>
    information.productType.startsWith('Heater') && attributes.mode === '1';
  const isOn = (device: DeviceRecord) => positionOf(device, 'power') === true && !isGuarding(device);

  const tiles: Record<string, object> = {};
  for (const device of devices) {
    if (device.information.productType === 'Bridge') continue;
    const there = devices.filter(one => keyOf(one) === keyOf(device) && isThere(one));
    const lit = there.some(isOn) ? there.filter(isOn) : there;
    const has = (lever: string) => there.length && positionOf(device, lever) !== undefined;
    tiles[keyOf(device)] = {
      name: expect.stringContaining(device.properties.groupName || device.properties.friendlyName!),
      isAbsent: !there.length,
      ...(has('power') && { power: `${there.some(isOn)}` }),
      ...(has('brightness') && { status: oneOf(lit.map(one => `${positionOf(one, 'brightness')}%`)) }),
    };
  }
  return tiles;
}

/** Of bulbs that differ, a group shows any that is on. */
const withoutGroups = (tiles: Record<string, object>) =>
  Object.fromEntries(Object.entries(tiles).filter(([key]) => !/^\d+$/.test(key)));

for (const seed of SEEDS)
  test(`after random steps every tile shows what the home says: seed ${seed}`, async ({
    page,
    home,
    context,
  }) => {
    test.slow();
    const dice = fc.sample(fc.noBias(fc.nat()), { seed, numRuns: STEPS * 10 });
    const pick: Walk['pick'] = items => items[dice.pop()! % items.length]!;
    await page.clock.install();
    await page.goto('/devices.html');
    await expect(page.getByRole('switch', { name: 'Garden fountain' })).toBeAttached({ timeout: 30_000 });

    let udn = '';
    for (let count = 0; count < STEPS; count++) {
      const state = await home.state();
      const all = state.devices.filter(({ information }) => information.productType !== 'Bridge');
      // Faults hide where steps meet, so every other one stays with the device of the last.
      const [same, other] = [all.find(({ information }) => information.udn === udn), pick(all)];
      const { information, properties } = pick([same, other]) ?? other;
      udn = information.udn;
      const [name, step] = pick(Object.entries(steps));
      await test.step(`${name}: ${properties.friendlyName}`, async () => {
        await touch(page, 'dialog[open] button');
        await step({ page, home, state, pick, udn });
      });
    }

    await home.patch({ network: 'Home' });
    // A jump of the clock sends what was waiting to be sent only at its end, where the wait for the answer begins.
    await pass(page, home, PATIENCE);
    await pass(page, home, PATIENCE);
    // A device whose answer was lost counts as absent until it is heard from. Its report repeats no values.
    for (const udn of Object.keys((await home.state()).deviceFaults))
      await home.patchDevice(udn, { fault: null, attributes: {} });
    await home.advance(5);

    // A second page has only the records to go by, and shows how each kind words them.
    const fresh = await context.newPage();
    await fresh.goto('/devices.html');
    await expect(async () => {
      await page.clock.fastForward(1000);
      const [shown, tiles] = [await shownBy(page), tilesOf(await home.state())];
      expect(Object.keys(shown).sort()).toEqual(Object.keys(tiles).sort());
      expect(shown).toMatchObject(tiles);
      expect(withoutGroups(shown)).toEqual(withoutGroups(await shownBy(fresh)));
    }).toPass({ timeout: 15_000 });
  });
