import { Refusal } from '../faults.ts';
import { contents, decode, textIn } from '../xml.ts';
import type { Device, Kind, Values } from './device.ts';

/** A rule that an appliance comes with: it tells its owner when an attribute changes to a value. */
export interface DefaultRule {
  id: string;
  /** The attribute's name in rules. */
  key: string;
  value: string;
  /** The key that the rule holds, and the text that goes out for it, with "__friendlyName__" filled. */
  message: string;
  text: string;
}

export interface RuleWords {
  /** By the attribute's name in rules, each in the order of the values, from 0 on. */
  ruleWords: Record<string, readonly string[]>;
  defaultRules?: readonly DefaultRule[];
}

/** What can go wrong with the rules service while the appliance itself is well. */
export const troubles = {
  refuse: 'Refuses',
  error: 'The shell says ERROR',
  exception: 'The shell throws',
  garbled: 'Answers in part',
  silent: "Doesn't hear",
  lost: 'Acts, and its answer is lost',
  late: 'Answers late',
};

export type Trouble = keyof typeof troubles;

/** How an appliance says that it has no rules. */
export const emptyAnswers = { list: 'An empty list', text: 'An empty text', code: 'Its error code alone' };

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

const write = ({ id, key, value, message }: DefaultRule): string =>
  `<id>${id}</id><name>${id}</name><template>do_if</template><enabled>true</enabled>` +
  `<min_version>20</min_version><max_version>29</max_version><parameters><when-days>${days}</when-days>` +
  `<conditions><condition><![CDATA[attribute_changes_to('${key}', '${value}')]]></condition></conditions>` +
  `<action-start><![CDATA[notify(BOTH,'${message}') ]]></action-start></parameters>`;

/** Milliseconds from its start action to its done action. */
const lastingOf = (rule: string): number => Number(textIn(rule, 'when-duration')) * 1000;

/** Whether a template starts its action, given whether the rule's conditions hold. */
const starts: Record<string, (holds: boolean) => boolean> = {
  do: () => true,
  do_if: holds => holds,
  do_unless: holds => !holds,
};

const VALUE = String.raw`(?:'([^']*)'|([\w.-]+))`;
const TERM = new RegExp(
  String.raw`(?:\b(and|or)\s+)?(?:attribute_changes_to\('(\w+)',\s*|attribute\.(\w+)(==|~=))${VALUE}`,
  'g',
);
const STEP = new RegExp(String.raw`notify\(\w+,'([^']*)'[^)]*\)|attribute\.(\w+)=${VALUE}`, 'g');

/** The rules of one appliance. It keeps them as they came, and runs them by itself on the home's clock. */
export class ApplianceRules {
  trouble: Trouble | 'none' = 'none';
  /** The action that has the trouble. */
  troubled = 'all';
  emptyAnswer: keyof typeof emptyAnswers = 'list';
  private rules = new Map<string, string>();
  private templates = new Map<string, string>();
  /** The runs under way. One that its rule has started ends whatever becomes of the rule, any other only with it. */
  private ends = new Map<string, { time: number; action: string; isOwn: boolean }>();
  private kind: Kind & RuleWords;

  constructor(private device: Device) {
    this.kind = device.kind as Kind & RuleWords;
    device.on('changed', before => this.hear(before));
  }

  get ids(): string[] {
    return [...this.rules.keys()];
  }

  troubleWith(action: string): Trouble | undefined {
    return this.trouble !== 'none' && ['all', action].includes(this.troubled) ? this.trouble : undefined;
  }

  /** As it came from the factory, where not all got rules. */
  reset(given = this.kind.defaultRules): void {
    for (const id of this.ids) this.device.cancel(`start ${id}`);
    this.ends.clear();
    this.templates.clear();
    this.rules = new Map(given?.map(rule => [rule.id, write(rule)]));
  }

  setTemplates(xml: string): void {
    for (const template of contents(xml, 'template')) this.templates.set(textIn(template, 'id'), template);
    for (const id of this.ids) this.load(id);
  }

  /** Of a rule that is to be deleted, only the id is given. */
  setRules(xml: string): void {
    for (const rule of contents(xml, 'rule')) {
      const id = textIn(rule, 'id');
      if (/^<id>[^<]*<\/id>$/.test(rule)) this.rules.delete(id);
      else this.rules.set(id, rule);
      this.load(id);
    }
  }

  /** Those that the request names, or all when it names none. */
  getRules(xml = ''): string {
    const named = contents(xml, 'id').map(decode);
    const ids = this.ids.filter(id => !named.length || named.includes(id));
    return ids.map(id => `<rule>${this.rules.get(id)}</rule>`).join('');
  }

  getTemplates(): string {
    return Array.from(this.templates.values(), template => `<template>${template}</template>`).join('');
  }

  /** Its own rules need no templates from the app. */
  private canRun(rule: string): boolean {
    const isOwn = this.kind.defaultRules?.some(({ id }) => id === textIn(rule, 'id'));
    return textIn(rule, 'enabled') === 'true' && (isOwn || this.templates.has(textIn(rule, 'template')));
  }

  private startAfter(moment: number, rule: string): number | undefined {
    const time = textIn(rule, 'when-time');
    if (!time || !this.canRun(rule)) return undefined;
    return nextStart(moment, textIn(rule, 'when-days').split(','), +time);
  }

  private wait(id: string): void {
    const { device } = this;
    const rule = this.rules.get(id) ?? '';
    const start = this.startAfter(device.clock.now(), rule);
    if (!start) device.cancel(`start ${id}`);
    else
      device.at(`start ${id}`, start, () => {
        this.wait(id);
        this.run(rule);
      });
  }

  /** A rule that comes during its run has missed the start, and still decides about the end. */
  private load(id: string): void {
    this.wait(id);
    const rule = this.rules.get(id) ?? '';
    const isOwn = this.ends.get(id)?.isOwn ?? false;
    const now = this.device.clock.now();
    const start = this.startAfter(now - lastingOf(rule), rule);
    if (start && start <= now) this.endAt(start + lastingOf(rule), rule, isOwn);
    else if (!isOwn) this.ends.delete(id);
  }

  /** Rules without a time wait for a change of what their conditions name. */
  private hear(before: Values): void {
    const today = days[new Date(this.device.clock.now()).getDay()]!;
    for (const rule of this.rules.values()) {
      if (textIn(rule, 'when-time') || !textIn(rule, 'when-days').includes(today)) continue;
      const names = contents(rule, 'condition').flatMap(text => [...decode(text).matchAll(TERM)]);
      const isConcerned = names.some(([, , changing, name]) => {
        const [attribute] = this.translate((changing ?? name)!, '');
        return before[attribute] !== this.device.values[attribute];
      });
      if (isConcerned && this.canRun(rule)) this.run(rule, before);
    }
  }

  private run(rule: string, before = this.device.values): void {
    // A run may end just as the next one starts.
    for (const [id, { time }] of this.ends) if (time <= this.device.clock.now()) this.end(id);
    const holds = contents(rule, 'condition').every(text => this.holds(decode(text), before));
    const isStarting = starts[textIn(rule, 'template')]?.(holds);
    const isOwn = Boolean(isStarting && this.act(textIn(rule, 'action-start')));
    if (!isOwn) this.act(textIn(rule, 'action-fail'));
    if (isStarting) this.endAt(this.device.clock.now() + lastingOf(rule), rule, isOwn);
  }

  private endAt(time: number, rule: string, isOwn: boolean): void {
    const [id, action] = [textIn(rule, 'id'), textIn(rule, 'action-done')];
    if (!action) return;
    this.ends.set(id, { time, action, isOwn });
    this.device.at(`end ${id}`, time, () => this.end(id));
  }

  private end(id: string): void {
    const action = this.ends.get(id)?.action ?? '';
    this.ends.delete(id);
    for (const [step] of action.matchAll(STEP)) this.act(step);
  }

  /** "and" binds closer than "or". */
  private holds(condition: string, before: Values): boolean {
    const alternatives: boolean[][] = [[]];
    for (const [, logic, changing, name, operator, text, word] of condition.matchAll(TERM)) {
      const [attribute, value] = this.translate((changing ?? name)!, text ?? word!);
      const has = this.device.values[attribute] === value;
      if (logic === 'or') alternatives.push([]);
      alternatives.at(-1)!.push(changing ? has && before[attribute] !== value : has === (operator === '=='));
    }
    return alternatives.some(terms => terms.every(Boolean));
  }

  /** Tells whether the appliance did it. */
  private act(action: string): boolean {
    const changes: Values = {};
    for (const [, message, name, text, word] of action.matchAll(STEP)) {
      if (name) Object.assign(changes, Object.fromEntries([this.translate(name, text ?? word!)]));
      else this.notify(message!);
    }
    if (!Object.keys(changes).length) return true;
    try {
      this.device.obey(changes);
      this.device.report();
      return true;
    } catch (error) {
      // What it wouldn't do when told, it doesn't do by a rule.
      if (!(error instanceof Refusal)) throw error;
      return false;
    }
  }

  private notify(message: string): void {
    const text = this.kind.defaultRules?.find(rule => rule.message === message)?.text ?? message;
    this.device.notify(
      text.replace('__friendlyName__', () => this.device.record.properties['friendlyName']!),
    );
  }

  /** From the words of rules to the attributes that the app knows. */
  private translate(name: string, word: string): [attribute: string, value: string] {
    const at = this.kind.ruleWords[name]?.indexOf(word) ?? -1;
    return [name[0]!.toLowerCase() + name.slice(1), at < 0 ? word : String(at)];
  }
}

/** Undefined for a device that keeps no rules. */
export const rulesOf = (device: Device): ApplianceRules | undefined =>
  'ruleWords' in device.kind ? device.part(ApplianceRules) : undefined;
