/**
 * A random walk of two people through the rules of one home, with all that can go wrong on the way. In the end all is
 * well again, and both look at their rules once more.
 */
import type { Fault } from '../../home/faults.ts';
import type { Editing, Told } from './app.ts';
import { Chance } from './chance.ts';
import { type App, type Mishap, Phone } from './phone.ts';
import {
  contentOf,
  deviceNamed,
  devicesIn,
  hosts,
  hoursText,
  offered,
  openSmallHome,
  ruled,
  ruleOf,
  weeksOf,
  weeksOfNewestFile,
} from './small_home.ts';
import { brokenPromises, type Claim, type Content } from './told.ts';
import { inVirtualTime, seconds } from './virtual_time.ts';

const STEPS = 12;

/** Its firmware takes weeks from the cloud service, and not the whole file. */
const oldFirmware = { firmwareVersion: 'DALU_WW_2.00.7000' };

interface Person {
  name: string;
  phone: Phone;
  isInRules: boolean;
  /** What stands in the editor, unsaved, and what was changed there. */
  editing?: Editing & { rule: string; changed: Partial<Content> };
  busy?: Promise<void>;
}

class Walk {
  private home = openSmallHome();
  private people = ['Ann', 'Ben'].map(
    (name): Person => ({ name, phone: this.phoneOf(name), isInRules: false }),
  );
  private claims: Claim[] = [];
  private rulesMade = 0;
  private renamings = 0;
  private start = Date.now();
  private told: Record<string, string> = {};

  constructor(
    private chance: Chance,
    private write?: (line: string) => void,
  ) {
    if (chance.hits(0.5)) Object.assign(deviceNamed(this.home, 'Lamp').record.properties, oldFirmware);
  }

  async go(): Promise<string[]> {
    const { chance, people } = this;
    const first = this.phoneOf('Guest');
    await first.app.openRules();
    for (const rule of first.app.listed()) {
      const changed = contentOf(this.home, rule);
      this.claims.push({ phone: '', rule: changed.name, changed, start: 0, end: 0, isSure: true });
      this.rulesMade++;
    }
    for (const person of people) await this.open(person);
    for (let step = 0; step < STEPS; step++) {
      if (chance.hits(0.4)) this.befall();
      await this.step();
      if (chance.hits(0.8)) await seconds(chance.between(2, 60));
      else await this.rest();
    }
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
    const line = (who: string, text: string) =>
      this.write!(
        `${new Date(Date.now() - this.start).toISOString().slice(11, 21)} ${who.padEnd(8)} ${text}`,
      );
    const now = weeksOf(this.home);
    for (const { device, copy } of this.home.rules.keepers)
      now[`${device.record.properties.friendlyName}'s file`] = `version ${copy?.version}`;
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
    await Promise.race(people.map(({ busy }) => busy ?? Promise.resolve()));
    const person = chance.oneOf(people.filter(({ busy }) => !busy));
    const { phone } = person;
    if (person.editing) {
      if (chance.hits(0.5)) await this.save(person);
      return;
    }
    const rules = phone.app.listed();
    const deed = chance.weighed({ open: 2, make: 2, edit: 6, toggle: 3, remove: 2 });
    if (deed === 'open' || !person.isInRules) return this.open(person);
    if (deed === 'make' || !rules.length) return this.edit(person);
    // What two people do to one rule goes wrong more often.
    const latest = rules.find(({ Name }) => ruleOf(Name) === this.claims.at(-1)!.rule);
    const rule = latest && chance.hits(0.4) ? latest : chance.oneOf(rules);
    if (deed === 'edit') return this.edit(person, rule.RuleID);
    const isEnabled = !contentOf(this.home, rule).isEnabled;
    const name = deed === 'remove' ? deed : isEnabled ? 'enable' : 'disable';
    await this.act(person, `${name}s ${rule.Name}`, app => app[name](rule), {
      rule: ruleOf(rule.Name),
      changed: deed === 'remove' ? {} : { isEnabled },
      isDeletion: deed === 'remove',
    });
  }

  private open = (person: Person): Promise<void> =>
    this.act(person, 'opens Rules', async app => {
      const outcome = await app.openRules();
      person.isInRules = outcome !== 'no rules';
      return outcome;
    });

  /** Makes a change in the editor of a rule, or of a new one, and saves it now or later. */
  private async edit(person: Person, id?: string): Promise<void> {
    const { chance, home } = this;
    const { phone } = person;
    phone.expect(undefined);
    const editing = await phone.app.openEditor(id);
    if (!editing) return;
    const { opened } = editing;
    const rule = opened ? ruleOf(opened.RuleName!) : `Rule ${++this.rulesMade}`;
    const changed: Partial<Content> = {};
    let { record } = editing;
    const thing = chance.oneOf(['name', 'hours', 'devices'] as const);
    if (!opened || thing === 'name') {
      changed.name = opened ? `${rule} ${'abcdefghijklmnop'[this.renamings++]}` : rule;
      record = phone.app.touch(record, { name: changed.name });
    }
    if (!opened || thing === 'devices') {
      // The only device stays.
      const ids = Object.keys(record.Devices);
      const isFree = (name: string) => ids.length > 1 || !ids.includes(offered(home, name).id);
      const device = offered(home, chance.oneOf(ruled.filter(isFree)));
      const leaves = ids.includes(device.id);
      record = phone.app.touch(record, leaves ? { leave: [device.id] } : { join: [device] });
      Object.assign(changed, opened ? { [device.name]: !leaves } : devicesIn([device.name]));
    }
    if (!opened || thing === 'hours') {
      const hours: [number, number] = [chance.between(1, 11), chance.between(12, 23)];
      record = phone.app.touch(record, { hours });
      changed.hours = hoursText(...hours);
    }
    if (!opened) changed.isEnabled = true;
    person.editing = { record, opened, rule, changed };
    this.note(person.name, `has ${rule} in the editor, with ${JSON.stringify(changed)}`);
    phone.turnPage();
    if (chance.hits(0.7)) await this.save(person);
  }

  private async save(person: Person): Promise<void> {
    const { editing } = person;
    person.editing = undefined;
    const { rule, changed } = editing!;
    await this.act(person, `saves ${rule} with ${JSON.stringify(changed)}`, app => app.save(editing!), {
      rule,
      changed,
      isNew: !editing!.opened,
    });
  }

  /** Ends with the deed, or while it is still going on. */
  private async act(
    person: Person,
    what: string,
    work: (app: App) => Promise<Told>,
    about?: Pick<Claim, 'rule' | 'changed' | 'isDeletion' | 'isNew'>,
  ): Promise<void> {
    const { chance, claims } = this;
    const { name, phone } = person;
    this.note(name, what.toUpperCase());
    phone.expect(this.isCalm ? undefined : this.mishap(phone));
    const claim = about && { ...about, phone: name, start: Date.now(), isSure: false };
    if (claim) claims.push(claim);
    const closing =
      !this.isCalm && chance.hits(0.1)
        ? seconds(chance.between(1, 30)).then((): 'closed' => 'closed')
        : new Promise<never>(() => {});

    person.busy = Promise.race([work(phone.app), closing]).then(outcome => {
      person.busy = undefined;
      this.note(name, outcome === 'closed' ? 'CLOSES THE APP' : `is told "${outcome}"`);
      // The devices may have had it, and another phone may have deleted it since: then it comes back disabled.
      if (claim?.isNew && outcome !== 'delivered') delete claim.changed.isEnabled;
      if (outcome === 'closed') {
        phone.closeApp();
        person.isInRules = false;
        return;
      }
      phone.turnPage();
      if (claim && (outcome === 'delivered' || outcome === 'undelivered')) claim.isSure = true;
      else if (claim) claims.splice(claims.indexOf(claim), 1);
      if (phone.app.isFileOwed()) return;
      for (const own of claims) if (own.phone === name) own.end ??= Date.now();
    });
    if (chance.hits(0.8)) await person.busy;
  }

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

  private isCalm = false;

  private async calm(): Promise<void> {
    const { home, people } = this;
    this.isCalm = true;
    home.patch({ cloudTrouble: '' });
    for (const name of hosts) home.devices.patch(deviceNamed(home, name).udn, { fault: null });
    for (const { phone } of people) phone.home.patch({ network: 'Home' });
    this.note('', 'ALL IS WELL AGAIN');
    await seconds(600);
    for (const person of [...people, ...people]) {
      await this.open(person);
      await person.busy;
      await seconds(150);
    }
  }

  private async check(): Promise<string[]> {
    const { home } = this;
    const guest = this.phoneOf('Guest');
    await guest.app.openRules();
    const listed = ({ app }: Phone) => app.listed().map(rule => contentOf(home, rule));
    const found = listed(guest);
    const wrong = brokenPromises(
      this.claims,
      found.map(content => ({ content, rule: ruleOf(content.name) })),
    );
    for (const { name, phone } of this.people) {
      const list = JSON.stringify(listed(phone));
      if (list !== JSON.stringify(found))
        wrong.push(`${name}'s list is ${list}, not ${JSON.stringify(found)}`);
      if (phone.app.owed().length) wrong.push(`${name} still owes ${phone.app.owed()}`);
    }
    const weeks = weeksOf(home);
    const expected = weeksOfNewestFile(home);
    for (const name of Object.keys({ ...weeks, ...expected }))
      if (weeks[name] !== expected[name])
        wrong.push(`${name} does ${weeks[name] ?? 'nothing'}, and should do ${expected[name] ?? 'nothing'}`);
    return wrong;
  }
}

/** Answers with what is wrong in the end. */
export const walk = (seed: number, write?: (line: string) => void): Promise<string[]> =>
  inVirtualTime(async () => {
    const walk = new Walk(new Chance(seed), write);
    try {
      return await walk.go();
    } finally {
      walk.close();
    }
  });
