import { DrawerBaseView } from '../../extensions/views/drawerBase.ts';
import type { EngineRule } from '../../libs/rulesEngine/rule.ts';
import { convertSeconds } from '../pickerArrays.ts';
import type { ApplianceModel } from './model.ts';
import rulesTemplate from './rulesTemplate/template.xml?raw';
import { dayKey, nextRun, type Start } from './schedule/next_run.ts';
import row from './schedule/row.hbs';
import { ownRules } from './schedule/rules.ts';
import { everyMinute } from './time.ts';

/**
 * A drawer's page with the brand's logo and a row that tells of the schedule:
 * `<button type="button" class="scheduleRow" data-view="schedule"></button>`.
 * Whatever has a `data-view` opens the overlay of that name.
 */
export class AppliancePage<Model extends ApplianceModel = ApplianceModel> extends DrawerBaseView {
  declare model: Model;
  override rulesTemplate = rulesTemplate;
  /** As last read or saved. */
  private schedule: readonly EngineRule[] | 'reading' | 'unknown' = 'reading';
  private stopClock?: () => void;

  protected get scheduleTitle(): string {
    return this.i18n('labels.schedule');
  }

  /** What the row says of the next run, as markup. */
  protected describeRun(run: Start, now: Date): string {
    return `${convertSeconds(run.start)}, ${this.i18n(dayKey(run, now))}`;
  }

  override renderOnce(): void {
    const { sandbox } = this;
    this.$('.scheduleRow').append(this.i18n(row, { title: this.scheduleTitle }));
    for (const button of this.$('[data-view]'))
      sandbox.uiInterface.showSettings(this, this.$(button as never), { view: button.dataset['view']! });
    // Both come while the page stands still under an overlay.
    sandbox.on('ruleChanged', () => this.rulesSync());
    sandbox.on('ruleCleared', () => this.showSchedule([]));
  }

  override render(): this {
    if (this.model.has('brandName')) this.setBrandFooter();
    this.showSchedule();
    this.stopClock = everyMinute(() => this.showSchedule());
    return this;
  }

  override stop(): void {
    this.stopClock?.();
  }

  override rulesSync(): void {
    this.showSchedule(ownRules(this.sandbox.rulesEngine!.rules, this.model.getDefaultRules));
  }

  /** What was read last stays. */
  override getRulesError(): void {
    if (this.isShown && typeof this.schedule !== 'object') this.showSchedule('unknown');
  }

  private showSchedule(schedule = this.schedule): void {
    this.schedule = schedule;
    const now = new Date();
    const isKnown = typeof schedule === 'object';
    const run = isKnown ? nextRun(schedule, now) : undefined;
    this.$('.gettingRules').prop('hidden', schedule !== 'reading');
    this.$('.scheduleUnknown').prop('hidden', schedule !== 'unknown');
    this.$('.scheduleOff').prop('hidden', !isKnown || Boolean(run));
    this.$('.hourSync').html(run ? this.describeRun(run, now) : '');
  }
}
