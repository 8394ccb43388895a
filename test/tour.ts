/** Ways through a lived-in home that pass every page, for flows that ask the same of each. */
import { relative } from 'node:path';
import type { Page } from '@playwright/test';
import { findPages } from '../build/pages.ts';
import { ODD } from '../home/odd_text.ts';
import { arrive, expect, type Levers } from './fixtures.ts';
import { hurry } from './hurry.ts';
import { begin, fromDetails, listed, openRules, tap } from './rule_screens.ts';

/** Is called at each screen when it has come to rest. `part` selects what is new on it. */
export type Look = (screen: { name: string; language: string; part?: string }) => Promise<void>;
/**
 * Resolves when all pages of the tour have been looked at, and rejects at the first that can't be
 * reached or doesn't stay.
 */
export type Tour = (page: Page, home: Levers, look: Look, languages: string[]) => Promise<void>;

const www = `${import.meta.dirname}/../www`;
/**
 * Paths as in 'rules/when.html'. `passages` and the scenes spell theirs the same way, since they
 * are matched by plain comparison.
 */
export const builtPages = findPages(www).map(path => relative(www, path));

/** Pages that only lead on, and where to. */
const passages: Record<string, RegExp> = {
  'index.html': /devices\.html#/,
  'rules/temp_rule.html': /enabled_rules/,
  'more/firmware_upgrade.html': /devices\.html#/,
};

/** Until a few frames have passed in which nothing changed or moved, but for what turns for ever or goes with a scroll. */
export const rest = (page: Page) =>
  page.evaluate(async () => {
    // Counts frames in a row without a change. A quiet page takes four: 0, 1, 2 and 3 pass the
    // test below, 4 ends it. A change sets it back to 0, and four more quiet frames are needed.
    let calm = 0;
    const observer = new MutationObserver(() => {
      calm = 0;
    });
    // Attributes are not observed. A changed class or style counts through the animation or
    // transition that it starts, if it starts one.
    observer.observe(document, { subtree: true, childList: true, characterData: true });
    // An animation that repeats without end has an endTime of Infinity, and one driven by
    // scrolling has another timeline than the document's. Waiting for either could last for ever.
    const ends = ({ effect, playState, timeline }: Animation) =>
      playState === 'running' &&
      timeline === document.timeline &&
      effect?.getComputedTiming().endTime !== Infinity;
    while (calm++ < 4) {
      await new Promise(requestAnimationFrame);
      // Asked after the frame, so that what began in it counts too. CSS transitions are among
      // these animations.
      if (document.getAnimations().some(ends)) calm = 0;
    }
    observer.disconnect();
  });

interface Scene {
  /** Does what a person does before coming to these pages. */
  reach(page: Page, home: Levers): Promise<unknown>;
  /**
   * Opened by address, one after the other, once `reach` is done. A page named here is left out of
   * the two scenes that take the rest.
   */
  pages: string[];
}

const inFolder = (folder: string, ...names: string[]) => names.map(name => `${folder}/${name}.html`);

/**
 * The first scene of a list finds a blank page and opens the app. A later one has the app open
 * already and just goes back to the list of rules.
 */
async function toRules(page: Page): Promise<void> {
  if (page.url() === 'about:blank') return openRules(page);
  await page.goto('/rules/enabled_rules.html');
}

/** A stored rule is under edit, and with `device` one of its devices too. */
const editing = (rule: string, pages: string[], device?: string): Scene => ({
  async reach(page) {
    await toRules(page);
    await fromDetails(page, rule, 'Edit');
    // `pageTour` copies the session as soon as `reach` is done, so the editor has to be on the
    // screen before this resolves. The same holds for the wait after the device.
    await expect(page.locator('#when')).toBeVisible();
    if (!device) return;
    await tap(page, new RegExp(`^${device}`));
    await arrive(page, /what_happens/);
  },
  pages: inFolder('rules', ...pages),
});

const making = (kind: string, ...pages: string[]): Scene => ({
  reach: page => toRules(page).then(() => begin(page, kind)),
  pages: inFolder('rules', ...pages),
});

/**
 * The pattern fits both details pages that are used here, 'rule_details' and
 * 'notify_rule_details'.
 */
const reading = (rule: string, details: string): Scene => ({
  async reach(page) {
    await toRules(page);
    await listed(page, rule).getByRole('button').tap();
    await arrive(page, /details/);
  },
  pages: inFolder('rules', details),
});

async function unpack(page: Page, home: Levers, networkName: string): Promise<void> {
  // The app's page is left before the home changes under it, so that the start page meets the new
  // network from its beginning.
  await page.goto('about:blank');
  await home.patch({ network: 'DALU', networkName, switchTime: 0.1 });
  await page.goto('/index.html');
  await page.getByRole('button', { name: ODD }).tap({ timeout: 30_000 });
  await arrive(page, /setup_password/);
}

/**
 * Needs a home that `unpack` has put on the network of a new device. The plug's second scene
 * leaves that to the first, so the two can't change places. `next` differs because a plug is done
 * after this, while a bridge goes on to its lights.
 */
async function join(page: Page, next: RegExp): Promise<void> {
  await page.goto('/setup/setup_password.html');
  await page.getByLabel('Password', { exact: true }).fill('woodlice');
  await tap(page, 'Continue');
  await arrive(page, next);
}

/** The pages that need something in the session. Scenes of one list follow each other in one home. */
const scenes: Record<string, Scene[]> = {
  'rules that switch': [
    reading('Light on the stairs', 'rule_details'),
    editing('Evening', ['timer_rule', 'timer_rule_when', 'rule_name']),
    editing('Fan timer', ['countdown_timer_rule', 'when_countdown']),
    editing(
      'Light on the stairs',
      [
        'edit_sensors_rule',
        'sensors_rule_when',
        'edit_sensitivity',
        'select_controlled_switches',
        'what_happens',
        'sensors_what_happens',
      ],
      'Hallway',
    ),
    editing('Coming home', ['vantor_rule']),
    editing('Nobody at home', ['nest_rule', 'when']),
    making('motion', 'sensors_rule'),
  ],
  'rules that notify': [
    reading('Night watch', 'notify_rule_details'),
    editing('Night watch', ['notify_rule', 'when_notify', 'notify_message']),
    editing('Laundry', ['edit_notify_rule', 'select_orlants', 'orlant_what_happens'], 'Washing machine'),
  ],
  "the energy switch's settings": [
    {
      // The pages are all that the build has in 'device/', so a new one there joins without being
      // named. The button is awaited because the session is copied right after.
      async reach(page) {
        await page.goto('/device/device_list.html');
        await tap(page, 'Edit Device');
        await expect(page.getByRole('button', { name: 'Cost per kWH' })).toBeEnabled();
      },
      pages: builtPages.filter(path => path.startsWith('device/')),
    },
  ],
  "a plug's setup": [
    {
      reach: (page, home) => unpack(page, home, 'Dalu.Switch.4F2'),
      pages: inFolder('setup', 'setup_wifi', 'setup_hiddennetwork', 'connect_to_help', 'setup_password'),
    },
    { reach: page => join(page, /setup_success/), pages: ['setup_success.html'] },
  ],
  "a heater's setup": [
    {
      // Starts from the blank page of a fresh tour, being the sole scene of its list, and so has
      // no page of the app to leave first.
      async reach(page, home) {
        await home.patch({ network: 'DALU', networkName: 'Heater.3D8' });
        await page.goto('/index.html');
        // Either will do, as both are opened by address afterwards.
        await arrive(page, /eula|edit_dalu_details/);
      },
      pages: ['eula.html', 'edit_dalu_details.html'],
    },
  ],
  "a bridge's setup": [
    {
      reach: (page, home) => unpack(page, home, 'Dalu.Link.82E').then(() => join(page, /led_setup/)),
      pages: ['led/setup/led_setup.html'],
    },
    {
      // Goes nowhere first: it works on led_setup.html, which the scene before opened last, and in
      // the first language, which its English labels need. That page must stay the last one of
      // that scene.
      async reach(page) {
        await page.getByLabel('Dalu Door and Window Sensor').check();
        await tap(page, 'Add');
        await arrive(page, /led\/device/);
      },
      pages: inFolder('led/device', 'setup_success_tamaru_devices', 'led_edit_device'),
    },
  ],
};

/**
 * Has to be worked out before the two scenes below are added, as they take what is left over. A
 * page that no scene names is thus toured anyway, after nothing but `openRules`.
 */
const staged = Object.values(scenes).flatMap(list => list.flatMap(({ pages }) => pages));
const others = builtPages.filter(path => !staged.includes(path));
scenes['the menu'] = [{ reach: openRules, pages: others.filter(path => path.startsWith('more/')) }];
scenes['all other pages'] = [{ reach: openRules, pages: others.filter(path => !path.startsWith('more/')) }];

async function open(page: Page, path: string): Promise<RegExp> {
  // A passage may lead on before it has finished loading, so this waits for no more than the start
  // of the answer.
  await page.goto(`/${path}`, { waitUntil: 'commit' });
  const address = passages[path] ?? new RegExp(`/${path}`);
  await arrive(page, address);
  // By `innerText`, so that scripts and hidden parts of the body don't pass for content.
  await expect(page.locator('body')).not.toHaveText('', { useInnerText: true });
  await rest(page);
  return address;
}

/** Scenes go by English texts. So that is the first of the languages, and the last that a page is opened in. */
const pageTour =
  (list: Scene[]): Tour =>
  async (page, home, look, languages) => {
    await hurry(page, 10_000);
    for (const { reach, pages } of list) {
      await reach(page, home);
      // Taken once for the scene, after `reach`, and put back before each page is opened. What one
      // page does to the session then can't reach the next, whatever their order.
      const session = await page.evaluate(() => ({ ...sessionStorage }));
      for (const name of pages)
        for (const language of passages[name] ? languages.slice(0, 1) : languages.toReversed()) {
          // Works on the page before, which shares its storage with the one to be opened. With the
          // languages en, de and nl, a page is opened in nl, de and en, a passage in en alone.
          await page.evaluate(entries => {
            sessionStorage.clear();
            Object.assign(sessionStorage, entries);
          }, session);
          // Set before the page is opened, as it has to be there when the page loads.
          await page.evaluate(language => localStorage.setItem('DEVICE_LANG', language), language);
          const address = await open(page, name);
          await look({ name, language });
          // Asked again after the look, since a page that misses something in its session may
          // leave late.
          expect(page.url(), `${name} stays, or it needs a scene`).toMatch(address);
        }
    }
  };

/**
 * Comes after the last two scenes were added, or they would have no tour.
 */
export const pageTours: Record<string, Tour> = Object.fromEntries(
  Object.entries(scenes).map(([name, list]) => [name, pageTour(list)]),
);

/** All that the page says, to the eye or to a screen reader, piece by piece. */
export const textsOf = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const texts = [document.title];
    // A query doesn't enter shadow roots, so each is read by a call of its own. That comes before
    // the host's visibility is asked, because a host without a box, as with `display: contents`,
    // can still show what is in it.
    const read = (root: Document | ShadowRoot) => {
      for (const element of root.querySelectorAll('*:not(style, script)')) {
        if (element.shadowRoot) read(element.shadowRoot);
        if (!element.checkVisibility()) continue;
        // The element's own text nodes alone, or each ancestor would repeat them: `Hi <b>you</b>`
        // in a paragraph gives 'Hi' and 'you'.
        for (const node of element.childNodes) if (node instanceof Text) texts.push(node.data);
        for (const name of ['aria-label', 'placeholder', 'alt', 'title'])
          texts.push(element.getAttribute(name) ?? '');
        // What was typed or set by script is in the property, not in a text node or attribute. An
        // input without a type is a text field.
        if (element.matches('input[type=text], input:not([type]), textarea'))
          texts.push((element as HTMLInputElement).value);
        // An element with a text key but no text shows up as a text of its own: the key `save`
        // gives 'lacks.save'. Without the attribute it gives an empty text, which is dropped at
        // the end.
        if (!element.textContent) texts.push(element.getAttribute('_key')?.replace(/^/, 'lacks.') ?? '');
      }
    };
    read(document);
    return texts.map(text => text.trim()).filter(Boolean);
  });
