/**
 * A random walk of two people through the rules of one home, with all that can go wrong on the way. In the end all is
 * well again, and both look at their rules once more.
 */
import type { Fault } from '../../home/faults.ts';
import type { Home } from '../../home/home.ts';
import { actions } from '../../www/js/common/constants/actions.ts';
import { plugins } from '../../www/js/common/constants/services.ts';
import { isEnabled, notificationOf, type StoredRule, shownName } from '../../www/js/rulebook/model/rows.ts';
import { toRecord } from '../../www/js/rulebook/model/stored.ts';
import type { Told } from './app.ts';
import { Chance } from './chance.ts';
import { change, create, doingsOf, stored } from './editing.ts';
import { type App, type Mishap, Phone } from './phone.ts';
import { deviceNamed, hosts, openSmallHome, weeksOf, weeksOfNewestFile } from './small_home.ts';
import { brokenPromises, type Change, type Claim, type Found } from './told.ts';
import { inVirtualTime, seconds } from './virtual_time.ts';

/**
 * A walk has this many rounds, and in each at most one person does one deed, which may also be
 * leaving an open page alone.
 */
const STEPS = 12;

/** Its firmware takes weeks from the cloud service, and not the whole file. */
const oldFirmware = { firmwareVersion: 'DALU_WW_2.00.7000' };

interface Person {
  name: string;
  phone: Phone;
  /**
   * False sends the person back to opening the list, whatever deed is drawn. Resting and closing
   * the app clear it, and `open` sets it.
   */
  isInRules: boolean;
  /** The button on the open page of a rule. */
  tap?: () => Promise<void>;
  /**
   * The deed that is still going on. `act` sets it and clears it at the end, and `step` gives new
   * deeds only to people without one.
   */
  busy?: Promise<void>;
}

/** Every name that a rule ever has begins with this. */
const ruleOf = (name: string): string => /^Rule \d+/.exec(name)![0];

/**
 * Brings a stored rule into the form in which claims and results are compared. One shown as "Rule
 * 3 b" has "Rule 3" as its `rule`, which stays the same through renamings. A name that begins
 * otherwise makes `ruleOf` throw.
 */
const asFound = (rule: StoredRule): Found => {
  const name = shownName(rule.Name);
  return { rule: ruleOf(name), name, does: doingsOf(rule), isEnabled: isEnabled(rule) };
};

/**
 * One walk, used once: `go` and then `close`. Each deed leaves a claim of what the person was
 * told, and `check` holds these against the rules that are there in the end.
 */
class Walk {
  private home: Home;
  private people: Person[];
  /**
   * In the order of the deeds, so that the last one names the rule that was touched latest.
   */
  private claims: Claim[] = [];
  /**
   * The number of the newest rule. It counts up even when the making fails, so that no two rules
   * share a number.
   */
  private rulesMade: number;
  private renamings = 0;
  private start = Date.now();
  /**
   * What the devices and files had at the last line, so that `note` writes only what has changed
   * since.
   */
  private told: Record<string, string> = {};

  /**
   * Every choice is drawn from the one `chance`, in a fixed order. A draw that is added or moved
   * changes all that follow it, and so what a seed stands for.
   */
  constructor(
    private chance: Chance,
    private write?: (line: string) => void,
  ) {
    const rules = (chance.hits(0.2) ? [] : [1, 2, 3]).map(
      number =>
        stored({ ...create(chance), RuleName: `Rule ${number}`, SensorDuration: 440_600_000 + number })!,
    );
    this.rulesMade = rules.length;
    // With `end` 0 and no phone's name, these count as known to everybody: whatever a person does
    // later replaces them.
    this.claims = rules.map(rule => ({ ...asFound(rule), phone: '', start: 0, end: 0, isSure: true }));
    this.home = openSmallHome(rules);
    if (chance.hits(0.5))
      Object.assign(deviceNamed(this.home, 'Reading lamp').record.properties, oldFirmware);
    // The phones are given the home, so it has to be there before them.
    this.people = ['Ann', 'Ben'].map(name => ({ name, phone: this.phoneOf(name), isInRules: false }));
    if (chance.hits(0.5)) this.drawLevers();
  }

  /** No two shells and clouds are alike. The other half of the walks is with those that the flows have, too. */
  private drawLevers(): void {
    const { chance, home, people } = this;
    // Draws for each name by itself, so that any mixture can come up, such as the first true and
    // the other two false.
    const either = <Name extends string>(...names: Name[]) =>
      Object.fromEntries(names.map(name => [name, chance.hits(0.5)])) as Record<Name, boolean>;
    home.patch(either('listsUnreached', 'listsTakers', 'emptyGroups'));
    for (const { phone } of people)
      phone.home.patch({
        versionsNoted: chance.oneOf(['all', 'cloud', 'told']),
        ...either('tellsNoVersion', 'renewsSkeleton', 'weeksAsText', 'rowsAsText'),
        faults: chance.hits(0.5) ? { [`${plugins.DEVICE} ${actions.CLONE_DB}`]: 'refuse' } : {},
      });
  }

  /**
   * Both open their rules before the first step, so that there is a list to choose from. The
   * answer is empty if all promises were kept.
   */
  async go(): Promise<string[]> {
    const { chance, people } = this;
    for (const person of people) await this.open(person);
    for (let step = 0; step < STEPS; step++) {
      if (chance.hits(0.4)) this.befall();
      await this.step();
      if (chance.hits(0.8)) await seconds(chance.between(2, 60));
      else await this.rest();
    }
    // A deed of the last step may still be under way. Its outcome decides whether its claim
    // stands, so the calm must wait for it.
    await Promise.all(people.map(({ busy }) => busy));
    await this.calm();
    return this.check();
  }

  close(): void {
    this.home.close();
  }

  /** After a while most people come to their rules anew. */
  private async rest(): Promise<void> {
    await seconds(this.chance.between(120, 600));
    for (const person of this.people) if (this.chance.hits(0.5)) person.isInRules = false;
  }

  private phoneOf(name: string): Phone {
    return new Phone(name, this.home, text => this.note(name, text));
  }

  /** Also what the devices have taken since the last line. */
  private note(who: string, text: string): void {
    if (!this.write) return;
    // The time is what has passed since the start: 125,300 milliseconds are written as 00:02:05.3.
    const line = (who: string, text: string) =>
      this.write!(
        `${new Date(Date.now() - this.start).toISOString().slice(11, 21)} ${who.padEnd(8)} ${text}`,
      );
    const now = weeksOf(this.home);
    for (const { device, copy } of this.home.rules.keepers)
      now[`${device.record.properties.friendlyName}'s file`] = `version ${copy?.version}`;
    // Goes through the old names as well as the new ones, so that one that has vanished is written
    // as "nothing".
    for (const name of Object.keys({ ...this.told, ...now }))
      if (now[name] !== this.told[name]) line('', `    ${name}: ${now[name] ?? 'nothing'}`);
    this.told = now;
    line(who, text);
  }

  /** Something happens that nobody does in the app. */
  private befall(): void {
    const { chance, home } = this;
    const kind = chance.weighed({ move: 4, device: 4, cloud: 1 });
    if (kind === 'move') {
      const { name, phone } = chance.oneOf(this.people);
      const network = phone.home.phone.isAtHome ? 'Remote_Mobile' : 'Home';
      this.note(name, network === 'Home' ? 'COMES HOME' : 'LEAVES HOME');
      phone.home.patch({ network });
      return;
    }
    // Nobody waits for the end of the trouble: a timer ends it while the steps go on. If the same
    // thing is struck again meanwhile, the earlier timer ends the later trouble too.
    const duration = chance.between(20, 600);
    if (kind === 'cloud') {
      const cloudTrouble = chance.oneOf(['500', 'silent'] as const);
      this.note('', `The cloud service is ${cloudTrouble} for ${duration} seconds`);
      home.patch({ cloudTrouble });
      setTimeout(() => home.patch({ cloudTrouble: '' }), duration * 1000);
      return;
    }
    const name = chance.oneOf(hosts);
    const fault = chance.oneOf<Fault>(['unplugged', 'silent', 'refuse', { late: chance.between(25, 60) }]);
    this.note('', `${name} is ${JSON.stringify(fault)} for ${duration} seconds`);
    home.devices.patch(deviceNamed(home, name).udn, { fault });
    setTimeout(() => home.devices.patch(deviceNamed(home, name).udn, { fault: null }), duration * 1000);
  }

  private async step(): Promise<void> {
    const { chance, people } = this;
    // Goes on at once if somebody is free, and otherwise when the first of the two is done. By
    // then `busy` has been cleared, so the choice below has at least one person.
    await Promise.race(people.map(({ busy }) => busy ?? Promise.resolve()));
    const person = chance.oneOf(people.filter(({ busy }) => !busy));
    // A page is open whose button hasn't been tapped. While it waits, the other person may change
    // the same rule, and the claim still says what this page showed.
    if (person.tap) {
      if (chance.hits(0.5)) await person.tap();
      return;
    }
    const { app } = person.phone;
    const rules = app.listed();
    const deed = chance.weighed({ open: 2, make: 2, edit: 6, toggle: 3, remove: 2 });
    // Whoever isn't among the rules has to open them first, whatever was drawn.
    if (deed === 'open' || !person.isInRules) return this.open(person);
    if (deed === 'make' || !rules.length) {
      const record = { ...create(chance), RuleName: `Rule ${++this.rulesMade}` };
      return this.show(person, 'makes', asFound(stored(record)!), app => app.save(record));
    }
    // What two people do to one rule goes wrong more often.
    const latest = rules.find(({ Name }) => ruleOf(Name) === this.claims.at(-1)!.rule);
    const { RuleID } = latest && chance.hits(0.4) ? latest : chance.oneOf(rules);
    // Reading the rule for its page isn't the deed itself, so no mishap is set for it. `act` draws
    // one for the deed.
    person.phone.expect(undefined);
    // The list may be older than the rules. If the rule is gone by now, the step ends without a
    // deed; otherwise `was` is what this reading found.
    const shown = (await app.readRules()).find(rule => rule.RuleID === RuleID);
    if (!shown) return;
    const { rule, does: was, isEnabled } = asFound(shown);
    if (deed === 'edit') return this.edit(person, shown, { rule, was });
    if (deed === 'remove')
      return this.show(person, 'deletes', { rule, was, isDeletion: true }, app => app.remove(shown));
    const name = isEnabled ? 'disable' : 'enable';
    return this.show(person, `${name}s`, { rule, was, isEnabled: !isEnabled }, app => app[name](shown));
  }

  /**
   * Fills in `about` only with what is really changed. A new name alone leaves `does` out, and so
   * claims nothing about what the rule does.
   */
  private edit(person: Person, shown: StoredRule, about: Change): Promise<void> {
    const { chance } = this;
    const thing = chance.weighed({ name: 1, doings: 3, both: 1 });
    let record = toRecord(shown)!;
    if (thing !== 'doings') {
      // Each renaming takes a letter of its own. A step renames once at most, so twelve steps
      // can't use up the sixteen letters.
      about.name = `${about.rule} ${'abcdefghijklmnop'[this.renamings++]}`;
      record = { ...record, RuleName: about.name };
    }
    if (thing !== 'name') {
      record = change(record, chance);
      about.does = doingsOf(stored(record)!);
    }
    return this.show(person, 'saves', about, app => app.save(record, shown));
  }

  /** The page of a rule, whose button is tapped now or later. */
  private async show(person: Person, does: string, about: Change, work: (app: App) => Promise<Told>) {
    this.note(person.name, `has ${about.rule} open: ${JSON.stringify(about)}`);
    person.phone.turnPage();
    // The button forgets itself before it acts, so one page leads to one deed, and the person's
    // next step is free again.
    person.tap = () => {
      person.tap = undefined;
      return this.act(person, `${does} ${about.rule}`, work, about);
    };
    if (this.chance.hits(0.7)) await person.tap();
  }

  private open = (person: Person): Promise<void> =>
    this.act(person, 'opens Rules', async app => {
      // Opening has no `about`, so it makes no claim. It may still settle earlier ones, if the
      // phone owes nothing afterwards.
      const outcome = await app.openRules();
      person.isInRules = outcome !== 'no rules';
      return outcome;
    });

  /** Ends with the deed, or while it is still going on. */
  private async act(
    person: Person,
    what: string,
    work: (app: App) => Promise<Told>,
    about?: Change,
  ): Promise<void> {
    const { chance, claims } = this;
    const { name, phone } = person;
    this.note(name, what.toUpperCase());
    phone.expect(this.isCalm ? undefined : this.mishap(phone));
    // The claim is there before the work begins, and unsure. If the app closes midway, it stays
    // so: the change may have been made, but nobody was told.
    const claim = about && { ...about, phone: name, start: Date.now(), isSure: false };
    if (claim) claims.push(claim);
    // When the app isn't to be closed, this promise never settles, so the race below is left to
    // the work.
    const closing =
      !this.isCalm && chance.hits(0.1)
        ? seconds(chance.between(1, 30)).then((): 'closed' => 'closed')
        : new Promise<never>(() => {});

    person.busy = Promise.race([work(phone.app), closing]).then(outcome => {
      person.busy = undefined;
      this.note(name, outcome === 'closed' ? 'CLOSES THE APP' : `is told "${outcome}"`);
      if (outcome === 'closed') {
        phone.closeApp();
        person.isInRules = false;
        return;
      }
      phone.turnPage();
      // Both answers promise that the change will hold. After any other one nothing was promised,
      // and the claim is withdrawn.
      if (claim && (outcome === 'delivered' || outcome === 'undelivered')) claim.isSure = true;
      else if (claim) claims.splice(claims.indexOf(claim), 1);
      // Until nothing is owed, the claims stay open, and another phone's change doesn't count as
      // made in knowledge of them. Something saved at second 10 and settled at 300 is replaced by
      // another phone's change at 301, but not by one at 200. An end that is already set stays.
      if (phone.app.isFileOwed()) return;
      for (const own of claims) if (own.phone === name) own.end ??= Date.now();
    });
    // Otherwise the walk goes on beside the unfinished deed, and the other person can act
    // meanwhile.
    if (chance.hits(0.8)) await person.busy;
  }

  /**
   * Draws what goes wrong with one call of the next deed, or nothing. A local mishap can't be
   * "late".
   */
  private mishap({ home }: Phone): Mishap | undefined {
    const { chance } = this;
    if (!chance.hits(0.4)) return undefined;
    const isLocal = chance.hits(0.1);
    const fate = chance.oneOf([
      'refused',
      'silent',
      'done, but its answer is lost',
      ...(isLocal ? [] : (['late'] as const)),
    ] as const);
    // Through the cloud a change takes more calls.
    const call = chance.between(0, home.phone.isAtHome ? 3 : 9);
    return { fate, isLocal, call, seconds: chance.between(25, 60) };
  }

  /**
   * Once set, `act` draws neither mishaps nor closings any more, so each deed runs to its own end.
   */
  private isCalm = false;

  private async calm(): Promise<void> {
    const { home, people } = this;
    this.isCalm = true;
    home.patch({ cloudTrouble: '' });
    for (const name of hosts) home.devices.patch(deviceNamed(home, name).udn, { fault: null });
    for (const { phone } of people) phone.home.patch({ network: 'Home' });
    this.note('', 'ALL IS WELL AGAIN');
    // As long as the longest trouble of `befall`, so that the timers it left have all run out.
    await seconds(600);
    // Twice, one after the other: in the second round the first person also sees what the other's
    // phone has delivered in the first.
    for (const person of [...people, ...people]) {
      await this.open(person);
      await person.busy;
      await seconds(150);
    }
  }

  private async check(): Promise<string[]> {
    const { home } = this;
    // A phone that took no part in the walk and so has nothing of its own to remember. What it
    // reads is the measure for the other two.
    const guest = this.phoneOf('Guest');
    await guest.app.openRules();
    const rules = await guest.app.readRules();
    const returned = this.people.flatMap(({ phone }) => phone.app.returned().map(ruleOf));
    const wrong = brokenPromises(this.claims, rules.map(asFound), returned);
    // Rules without a notification drop out here. As text, the ids 7 and "7" count as the same.
    const messages = rules.flatMap(rule => notificationOf(rule)?.NotifyRuleID ?? []).map(String);
    if (new Set(messages).size < messages.length) wrong.push('Two notifications have one id');
    // Compared as text, so the order of the rules matters too.
    const listed = ({ app }: Phone) => JSON.stringify(app.listed());
    for (const { name, phone } of this.people) {
      if (listed(phone) !== listed(guest))
        wrong.push(`${name}'s list is ${listed(phone)}, not ${listed(guest)}`);
      if (phone.app.owed().length) wrong.push(`${name} still owes ${phone.app.owed()}`);
    }
    const weeks = weeksOf(home);
    const expected = weeksOfNewestFile(home);
    // The names of both sides, so that a device is also found wrong when only one side knows it.
    for (const name of Object.keys({ ...weeks, ...expected }))
      if (weeks[name] !== expected[name])
        wrong.push(`${name} does ${weeks[name] ?? 'nothing'}, and should do ${expected[name] ?? 'nothing'}`);
    return wrong;
  }
}

/** Answers with what is wrong in the end. */
export const walk = (seed: number, write?: (line: string) => void): Promise<string[]> =>
  inVirtualTime(async () => {
    // Made within the virtual time, since the walk takes its start from the clock as it is made.
    const walk = new Walk(new Chance(seed), write);
    try {
      return await walk.go();
    } finally {
      walk.close();
    }
  });
