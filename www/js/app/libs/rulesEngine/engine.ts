/**
 * The rules of one appliance, for all views of its widget.
 *
 * An appliance runs its rules by itself, with templates that the app sends it once in each run, and again before the
 * first rules of one that has none: a reset takes both, and the app doesn't hear of each.
 */
import { session } from '../../../common/storage.ts';
import type { Sandbox } from '../../imra/sandbox.ts';
import { type Change, RuleCollection } from './collection.ts';
import type { EngineRule } from './rule.ts';
import { type ApplianceSandbox, RulesService } from './service.ts';
import { TemplateCollection } from './templateCollection.ts';

export class Engine {
  readonly collection: RuleCollection;
  readonly templateCollection: TemplateCollection;
  private readonly sandbox: ApplianceSandbox;
  private readonly template: string;
  private readonly service: RulesService;
  private sending?: Promise<void> | undefined;

  constructor({ sandbox, template }: { sandbox: Sandbox; template: string }) {
    this.sandbox = sandbox as ApplianceSandbox;
    this.template = template;
    this.service = new RulesService(this.sandbox);
    this.collection = new RuleCollection(this.service, this.sandbox.model);
    this.templateCollection = new TemplateCollection(this.service);
    this.collection.on('outdated', () => this.setRules());
  }

  /** The rules as last read or saved, in the appliance's order. */
  get rules(): readonly EngineRule[] {
    return this.collection.rules;
  }

  /** Resolves when the appliance has the templates. */
  getTemplates = (): Promise<void> =>
    session.setTemplates(this.service.udn).get() ? Promise.resolve() : this.setTemplates();

  /** Sends the templates, also when the appliance has had them before. */
  setTemplates = (): Promise<void> => {
    this.sending ??= this.templateCollection
      .send(this.template)
      .then(() => session.setTemplates(this.service.udn).set('set'))
      .finally(() => {
        this.sending = undefined;
      });
    return this.sending;
  };

  getRules = (): Promise<string> => this.collection.fetch();

  isEqualRule = (stored: EngineRule, record: EngineRule): boolean =>
    this.collection.isEqualRule(stored, record);

  addRule = (rule: EngineRule): void => this.collection.add(rule);

  /**
   * Changes the appliance's rules. Without a change, brings those that it has up to date. After a failure the
   * collection tells "saveError" with `resp`, the answer.
   */
  setRules = async (change?: Change, callback?: () => void): Promise<void> => {
    try {
      await this.collection.save(change, hasRules => (hasRules ? this.getTemplates() : this.setTemplates()));
    } catch (resp) {
      this.collection.trigger('saveError', { resp });
      return;
    }
    callback?.();
  };

  saveRules = this.setRules;

  /** Deletes all rules. The callback runs only when they are gone. */
  deleteRules = (callback?: () => void): Promise<void> =>
    this.collection.delete().then(callback, answer => console.warn('The appliance kept its rules.', answer));

  /** Adds the rules that come with the appliance, with their messages in the phone's language. */
  defaultRules = async (): Promise<void> => {
    const { name, i18n, model } = this.sandbox;
    const rules = structuredClone(model.getDefaultRules ?? []);
    for (const { parameters } of rules) {
      const [first] = parameters['action-start']?.notifications ?? [];
      const friendlyName = model.get('friendlyName');
      if (first) first.message = i18n.t(`${name}:rules.${first.message}`, { friendlyName });
    }
    if (rules.length) await this.setRules(held => [...held, ...rules]);
  };

  /** The shell changed the rules. Nothing in the app needs it. */
  nativeRuleChanged = (rules: readonly EngineRule[]): void => this.collection.replace(rules);
}
