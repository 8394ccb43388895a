/** An appliance's own rules service, reached through the shell. */
import { ask, exec } from '../../../common/bridge.ts';
import { deviceServices, plugins } from '../../../common/constants/services.ts';
import { writeXml } from '../../../common/xml.ts';
import { isWeb } from '../../features/app/platform.ts';
import type { Sandbox } from '../../imra/sandbox.ts';
import { errorCode, isBrokenOff, readTemplates, toJSON } from './parse.ts';
import type { EngineRule, RuleTemplate } from './rule.ts';

declare module '../../imra/sandbox.ts' {
  interface SandboxEvents {
    [call: `rules.${string}`]: [answer?: unknown];
  }
}

/** The sandbox of an appliance's widget. */
export type ApplianceSandbox = Sandbox & {
  model: {
    baseObject: { information: { udn: string; mac: string } };
    /** The appliance is reached through the cloud service. */
    isRemoteEnabled?: boolean;
    /** Rules that come with the appliance. The app never changes them. */
    getDefaultRules?: EngineRule[];
    /** Gives a rule that the appliance can't run any more as it needs it now, and any other as it is. */
    renewRule?(rule: EngineRule): EngineRule;
  };
};

const RULES_NAMESPACE = 'http://morvex.example/2014/dalu/rulestng';

/** In a plain browser there are no rules and no templates, and everything succeeds. */
const DONE = '<ruleList><templates/><errorCode>0</errorCode></ruleList>';

/** Rules are still welcome long after a view has stopped waiting for them. */
const LATEST_READ = 60_000;

/** The shell may bring an appliance's answer by either callback, and its own troubles too. */
function isAnswer(answer: unknown, isError: boolean): boolean {
  const text = String(answer).trim();
  return text !== 'ERROR' && !text.includes('java.lang') && (!isError || text.startsWith('<'));
}

export class RulesService {
  constructor(private sandbox: ApplianceSandbox) {}

  get udn(): string {
    return this.sandbox.model.baseObject.information.udn;
  }

  /** All rules, or the one with this id. */
  async getRules(id?: string): Promise<{ rules: EngineRule[]; answer: string }> {
    const wanted = id === undefined ? { _xmlns: RULES_NAMESPACE } : { rule: { id } };
    const ruleList = writeXml({ rules: { _action: 'GetRules', ...wanted } });
    const answer = await this.call('getRules', 'GetRules', { ruleList }, LATEST_READ);
    const rules = typeof answer === 'string' && toJSON(answer);
    if (!rules) throw answer;
    return { rules, answer };
  }

  /** Stores the changed rules, given as XML, and deletes others. All the rest stays. */
  async setRules(changed: readonly string[], deletedIds: readonly string[]): Promise<void> {
    const deleted = deletedIds.map(id => writeXml({ rule: { id } }));
    const ruleList = `<rules action="SetRules">${[...changed, ...deleted].join('')}</rules>`;
    const event = changed.length ? 'setRules' : 'deleteRules';
    const answer = await this.call(event, 'SetRules', { ruleList });
    if (typeof answer !== 'string' || errorCode(answer) !== '0') throw answer;
  }

  async setTemplates(templateList: string): Promise<void> {
    const answer = await this.call('setTemplate', 'SetTemplates', { templateList });
    if (isBrokenOff(String(answer)) || !['', '0'].includes(errorCode(String(answer)))) throw answer;
  }

  async getTemplates(): Promise<RuleTemplate[]> {
    const answer = await this.call('getTemplates', 'GetTemplates', {});
    const templates = readTemplates(String(answer));
    if (!templates) throw answer;
    return templates;
  }

  /** Tells the shell what the appliance holds now. */
  handOver(rules: readonly EngineRule[] | EngineRule, mode: '' | 'syncToWebview'): void {
    exec(null, null, plugins.DALU_SMART_DEVICE, 'syncRulesToNative', [this.udn, rules, mode]);
  }

  private async call(event: string, action: string, data: object, patience?: number): Promise<unknown> {
    const { udn, mac } = this.sandbox.model.baseObject.information;
    const args = [udn, deviceServices.RULES, action, { data, macAddress: mac }, 'xml'];
    this.sandbox.emit(`rules.${event}`);
    const asked = isWeb()
      ? Promise.resolve(DONE)
      : ask(plugins.DALU_SMART_DEVICE, 'callAction', args, patience);
    const { answer, isError } = await asked.then(
      answer => ({ answer, isError: false }),
      answer => ({ answer, isError: true }),
    );
    this.sandbox.emit(`rules.${event}Complete`, answer);
    if (!isAnswer(answer, isError)) throw answer;
    return answer;
  }
}
