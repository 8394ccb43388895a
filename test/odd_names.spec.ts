/** Names come from other apps and from the neighbours. They are shown as they are, and do nothing. */
import { ODD } from '../home/odd_text.ts';
import { arrive, expect, test } from './fixtures.ts';
import { hurry } from './hurry.ts';
import { listTours } from './list_tours.ts';
import { fromDetails, listed, openRules, save } from './rule_screens.ts';
import { type Look, pageTours, textsOf } from './tour.ts';

test.describe.configure({ timeout: 180_000 });
test.use({ actionTimeout: 30_000, contextOptions: { reducedMotion: 'reduce' } });

test.beforeEach(async ({ home }) => {
  await home.reset('lived_in');
  await home.oddNames();
  await home.patch({ latency: 0, networkName: ODD });
});

/** A new device has its factory's name, and the other setup has shown the networks. */
const nameless = ["a heater's setup", "a bridge's setup"];

/**
 * A list tour replaces a page tour of the same name, being spread last. The nameless setups are
 * left out because a tour has to show ODD at least once to pass.
 */
const tours = Object.entries({ ...pageTours, ...listTours }).filter(([name]) => !nameless.includes(name));

for (const [name, tour] of tours)
  test(`odd names stay as they are: ${name}`, async ({ page, home }) => {
    const findings: string[] = [];
    let seen = 0;
    const look: Look = async ({ name: screen }) => {
      const texts = await textsOf(page);
      seen += texts.filter(text => text.includes(ODD)).length;
      // Whole copies of ODD are taken out first, so an intact name passes. A «, » or ]]> that is
      // still there points to a name that was cut or altered on its way to the screen.
      const changed = texts.filter(text => /«|»|\]\]>/.test(text.replaceAll(ODD, '')));
      findings.push(...changed.map(text => `${screen}: ${text}`));
      if (await page.locator('img[src=x]').count()) findings.push(`${screen}: a name became an element`);
    };
    await tour(page, home, look, ['en_US']);
    expect(findings).toEqual([]);
    // A tour that showed no odd name would have no findings either, so it must also have met one.
    expect(seen).toBeGreaterThan(0);
  });

test('odd names come unchanged through the cloud, and their rules arrive', async ({ page, home }) => {
  await hurry(page);
  const before = await home.patch({ network: 'Remote_Mobile' });
  await openRules(page);
  await fromDetails(page, 'Evening', 'Edit');
  await save(page);
  await expect(listed(page, 'Evening')).toContainText(`Living room${ODD}`);
  await fromDetails(page, 'Night watch', 'Disable Rule');
  await arrive(page, /enabled_rules/);

  const after = await home.state();
  // Rule and device names go into one sorted list, so a changed order passes while a changed, lost
  // or doubled name doesn't.
  const names = ({ rules, devices }: typeof after) =>
    [...rules.map(({ Name }) => Name), ...devices.map(({ properties }) => properties.friendlyName)].sort();
  expect(names(after)).toEqual(names(before));
  // An array has to match in length too, so exactly one rule may be off.
  expect(after.rules.filter(({ State }) => State === '0')).toMatchObject([{ Name: /^Night watch/ }]);
});
