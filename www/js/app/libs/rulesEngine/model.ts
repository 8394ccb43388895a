import type { Sandbox } from '../../imra/sandbox.ts';
import { Emitter } from '../emitter.ts';
import { withVersions } from './collection.ts';
import { toXML } from './parse.ts';
import type { EngineRule } from './rule.ts';
import { type ApplianceSandbox, RulesService } from './service.ts';

/** One rule of an appliance on its own. An engine learns of what it does with its next read. */
export class RuleModel extends Emitter {
  private readonly service: RulesService;

  constructor(
    public rule: EngineRule,
    { sandbox }: { sandbox: Sandbox },
  ) {
    super();
    this.service = new RulesService(sandbox as ApplianceSandbox);
  }

  /** Rejects with the answer when the appliance has no such rule. */
  async fetch(): Promise<string> {
    const { rules, answer } = await this.service.getRules(this.rule.id);
    const found = rules.find(({ id }) => id === this.rule.id);
    if (!found) throw answer;
    this.rule = withVersions(found);
    this.trigger('request', this, answer, {});
    this.service.handOver(this.rule, '');
    return answer;
  }

  async save(): Promise<void> {
    const rule = withVersions(this.rule);
    await this.service.setRules([toXML([rule])], []);
    this.service.handOver(rule, 'syncToWebview');
  }

  delete(): Promise<void> {
    return this.service.setRules([], [this.rule.id]);
  }
}
