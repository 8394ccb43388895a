import { isEqual, partition } from 'underscore';
import { inTime, NoAnswer, within } from '../../../common/bridge.ts';
import { queue } from '../../../common/promises.ts';
import { Emitter } from '../emitter.ts';
import { toXML } from './parse.ts';
import type { EngineRule } from './rule.ts';
import type { ApplianceSandbox, RulesService } from './service.ts';

/** How long a view waits for the rules: through the cloud service they take longer. */
const TIME_LIMIT = { local: 7000, remote: 12_000 };

export const withVersions = (rule: EngineRule): EngineRule =>
  rule.min_version || rule.max_version ? rule : { min_version: '1', max_version: '2', ...rule };

/** What a save makes of the rules that the appliance holds by then. Another phone may have changed them meanwhile. */
export type Change = (held: readonly EngineRule[]) => readonly EngineRule[];

/**
 * The rules that an appliance keeps, in its order, as last read or saved.
 *
 * Tells "sync" and then "request" whenever they have been read, and "getRulesTimeout" when that takes too long.
 * They may still come after that. "outdated" follows when the appliance can't run some of them as it has them.
 */
export class RuleCollection extends Emitter {
  rules: readonly EngineRule[] = [];

  private reading?: Promise<string> | undefined;
  /** One write at a time, each starting from what the one before it achieved. */
  private readonly inOrder = queue();
  /** Counts reads and writes. What a read brings is out of date when another one has begun since. */
  private turn = 0;

  constructor(
    private service: RulesService,
    private model: ApplianceSandbox['model'],
  ) {
    super();
  }

  /** Reads the rules. Whoever asks while a read is running gets what that one brings. */
  fetch(): Promise<string> {
    this.reading ??= this.read().finally(() => {
      this.reading = undefined;
    });
    return this.reading;
  }

  private async read(): Promise<string> {
    // Behind the writes so far, without holding up those to come.
    await this.inOrder(async () => {});
    const turn = ++this.turn;
    const answered = this.service.getRules().then(({ rules, answer }) => {
      if (turn !== this.turn) return null;
      this.take(rules, answer);
      return answer;
    });
    // Null when a save came in between: these may be the rules from before it.
    return (await this.inTime(answered)) ?? this.read();
  }

  private inTime<Answer>(answered: Promise<Answer>): Promise<Answer> {
    return within(this.model.isRemoteEnabled ? TIME_LIMIT.remote : TIME_LIMIT.local, answered, () => {
      this.trigger('getRulesTimeout');
      return new NoAnswer('GetRules');
    });
  }

  private take(rules: EngineRule[], answer: string): void {
    const renewed = this.renew(rules);
    this.rules = renewed.map(withVersions);
    this.trigger('sync', this);
    this.trigger('request', this, answer, {});
    this.service.handOver(this.rules, '');
    if (renewed.some((rule, index) => rule !== rules[index])) this.trigger('outdated');
  }

  private renew(rules: readonly EngineRule[]): EngineRule[] {
    return rules.map(rule => this.model.renewRule?.(rule) ?? rule);
  }

  /** Puts a rule in, or in place of the one with its id. */
  add(record: EngineRule): void {
    this.rules = this.put(this.rules, record);
  }

  private put(rules: readonly EngineRule[], record: EngineRule): readonly EngineRule[] {
    const rule = structuredClone(record);
    const before = rules.find(({ id }) => id === rule.id);
    if (!before) return [...rules, withVersions(rule)];
    if (this.isEqualRule(before, rule)) return rules;
    return rules.map(other => (other === before ? { ...before, ...rule } : other));
  }

  /** A rule that came with the appliance never counts as changed. */
  isEqualRule(stored: EngineRule, record: EngineRule): boolean {
    return this.isDefault(stored) || isEqual(stored, withVersions(record));
  }

  private isDefault({ id }: EngineRule): boolean {
    return Boolean(this.model.getDefaultRules?.some(rule => rule.id === id));
  }

  /**
   * Asks the appliance what it holds, and sends it no more than the change needs. Without one it keeps all rules, as
   * it can run them. `prepare` hears whether there is any rule but those that the appliance came with.
   */
  save(change: Change = held => held, prepare?: (hasRules: boolean) => Promise<void>): Promise<void> {
    return this.write(async () => {
      // Also an appliance whose rules came too late for a view can be given others.
      const { rules } = await inTime('GetRules', this.service.getRules());
      await prepare?.(rules.some(rule => !this.isDefault(rule)));
      const records = change(this.renew(rules));
      const held = new Map(rules.map(rule => [rule.id, toXML([rule])]));
      const [kept, deleted] = partition(rules, ({ id }) => records.some(record => record.id === id));
      const next = records.reduce<readonly EngineRule[]>(
        (others, record) => this.put(others, record),
        kept.map(withVersions),
      );
      const changed = next.filter(rule => held.get(rule.id) !== toXML([rule]));
      if (changed.length || deleted.length) await this.send(changed, deleted);
      this.rules = next;
      this.service.handOver(this.rules, 'syncToWebview');
    });
  }

  /** Deletes all rules. */
  delete(): Promise<void> {
    return this.write(async () => {
      await this.send([], this.rules);
      this.rules = [];
    });
  }

  private write(work: () => Promise<void>): Promise<void> {
    return this.inOrder(() => {
      this.turn++;
      return work();
    });
  }

  private send(changed: readonly EngineRule[], deleted: readonly EngineRule[]): Promise<void> {
    return this.service.setRules(
      changed.map(rule => toXML([rule])),
      deleted.map(({ id }) => id),
    );
  }

  /** Takes rules over that were changed outside the app. */
  replace(rules: readonly EngineRule[]): void {
    this.turn++;
    this.rules = [];
    for (const rule of rules) this.add(rule);
    this.trigger('sync', this);
  }
}
