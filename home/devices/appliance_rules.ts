import { contents, textIn } from '../xml.ts';
import type { Device, Kind, Values } from './device.ts';

/** A partner appliance. Its rules have words for some of its values. */
export interface Appliance extends Kind {
  /** By the attribute's name in rules, each in the order of the values, from 0 on. */
  ruleWords: Record<string, readonly string[]>;
}

const days = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

/** The next time that it is so many seconds after midnight on one of the days. */
function nextStart(now: number, onDays: string[], seconds: number): number | undefined {
  for (let ahead = 0; ahead <= 7; ahead++) {
    const start = new Date(now);
    start.setDate(start.getDate() + ahead);
    start.setHours(0, 0, seconds, 0);
    if (start.getTime() > now && onDays.includes(days[start.getDay()]!)) return start.getTime();
  }
  return undefined;
}

interface Rule {
  xml: string;
  /** Takes back what it is going to do next. */
  cancel?: () => void;
}

/** The rules of one appliance. It keeps them as they came, and runs them by itself on the home's clock. */
export class ApplianceRules {
  private rules = new Map<string, Rule>();
  private templates = new Set<string>();

  constructor(private device: Device) {}

  setTemplates(xml: string): void {
    for (const template of contents(xml, 'template')) this.templates.add(textIn(template, 'id'));
    for (const rule of this.rules.values()) this.wait(rule);
  }

  /** Of a rule that is to be deleted, only the id is given. */
  setRules(xml: string): void {
    for (const content of contents(xml, 'rule')) {
      const id = textIn(content, 'id');
      const rule = this.rules.get(id) ?? { xml: content };
      rule.cancel?.();
      if (/^<id>[^<]*<\/id>$/.test(content)) this.rules.delete(id);
      else {
        rule.xml = content;
        this.rules.set(id, rule);
        this.wait(rule);
      }
    }
  }

  getRules(): string {
    return Array.from(this.rules.values(), ({ xml }) => `<rule>${xml}</rule>`).join('');
  }

  private wait(rule: Rule): void {
    const { now, after } = this.device.clock;
    rule.cancel?.();
    const runs = textIn(rule.xml, 'enabled') === 'true' && this.templates.has(textIn(rule.xml, 'template'));
    const [time] = contents(rule.xml, 'when-time');
    if (!runs || !time) return;
    const start = nextStart(now(), textIn(rule.xml, 'when-days').split(','), Number(time));
    if (start) rule.cancel = after((start - now()) / 1000, () => this.run(rule));
  }

  private run(rule: Rule): void {
    const { xml } = rule;
    const isOn = this.holds(xml);
    this.act(textIn(xml, isOn ? 'action-start' : 'action-fail'));
    const end = () => {
      if (isOn) this.act(textIn(xml, 'action-done'));
      this.wait(rule);
    };
    rule.cancel = this.device.clock.after(Number(textIn(xml, 'when-duration')), end);
  }

  private holds(xml: string): boolean {
    const terms = contents(xml, 'condition').flatMap(condition => [
      ...condition.matchAll(/attribute\.(\w+)(==|~=)(?:'([^']*)'|([\w-]+))/g),
    ]);
    return terms.every(([, name, operator, text, word]) => {
      const [attribute, value] = this.translate(name!, text ?? word!);
      return (this.device.record.attributes[attribute] === value) === (operator === '==');
    });
  }

  private act(text: string): void {
    const assignments = text.matchAll(/notify\(.*?'[^']*'.*?\)|attribute\.(\w+)=(?:'([^']*)'|(\S+))/g);
    const changes: Values = {};
    for (const [, name, quoted, bare] of assignments) {
      if (!name) continue;
      const [attribute, value] = this.translate(name, quoted ?? bare!);
      changes[attribute] = value;
    }
    if (Object.keys(changes).length) this.device.act(changes);
  }

  /** From the words of rules to the attributes that the app knows. */
  private translate(name: string, word: string): [attribute: string, value: string] {
    const at = (this.device.kind as Appliance).ruleWords[name]?.indexOf(word) ?? -1;
    return [name[0]!.toLowerCase() + name.slice(1), at < 0 ? word : String(at)];
  }
}

/** Undefined for a device that keeps no rules. */
export const rulesOf = (device: Device): ApplianceRules | undefined =>
  'ruleWords' in device.kind ? device.part(ApplianceRules) : undefined;
