import type { RuleTemplate } from './rule.ts';
import type { RulesService } from './service.ts';

/** The templates that an appliance runs its rules with. */
export class TemplateCollection {
  /** As last read. */
  templates: readonly RuleTemplate[] = [];

  constructor(private service: RulesService) {}

  send(templateList: string): Promise<void> {
    return this.service.setTemplates(templateList);
  }

  async fetch(): Promise<readonly RuleTemplate[]> {
    this.templates = await this.service.getTemplates();
    return this.templates;
  }
}
