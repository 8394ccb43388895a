import type { TemplateDelegate } from 'handlebars';
import { DAY, dayNames, secondsOfDay } from '../../../common/time.ts';
import { toXML } from '../../libs/rulesEngine/parse.ts';
import type { EngineRule } from '../../libs/rulesEngine/rule.ts';
import { type ApplianceSandbox, RulesService } from '../../libs/rulesEngine/service.ts';
import type { Week } from '../appliance/schedule/draft.ts';
import type { Setting } from '../appliance/schedule/rules.ts';
import { WeeklySchedule } from '../appliance/schedule/weekly.ts';
import type { HumidifierModel } from './model.ts';
import controls from './templates/schedule.hbs';

const OFF = { FanMode: 'Off' };

/** Ends a run that begins with this speed, so many seconds after its beginning. */
const endOfRun = (speed: string, seconds: number): EngineRule => ({
  id: 'humi-now',
  name: 'humidifier',
  template: 'do_if',
  enabled: 'true',
  min_version: '1',
  max_version: '2',
  parameters: {
    'when-days': [...dayNames],
    'when-duration': String(seconds),
    conditions: { condition: [[{ key: 'FanMode', value: speed, method: 'attribute_changes_to' }]] },
    'action-done': OFF,
  },
});

export class Schedule extends WeeklySchedule<HumidifierModel> {
  protected controls: TemplateDelegate = (_, options) => controls({ speeds: this.model.speedMenu }, options);
  protected rule = { prefix: 'humi-', name: this.model.variant.ruleName, done: OFF };

  override render(): this {
    this.$('footer > span').addClass('HumidifierIcon');
    return super.render();
  }

  protected newSetting(): Setting {
    return { FanMode: this.model.variant.speeds.at(-1)! };
  }

  /**
   * A run that should be under way has missed its start. By the humidifier's clock, which may differ from the phone's,
   * it may be over already, and its rule would end it in a week. So it gets an end of its own before it begins.
   */
  protected override async afterSave(draft: Week): Promise<void> {
    const now = new Date();
    const run = draft.runningAt(now);
    const speed = this.model.speedMenu.find(({ word }) => word === run?.setting['FanMode']);
    if (!run || !speed) return;
    const service = new RulesService(this.sandbox as ApplianceSandbox);
    const end = endOfRun(speed.word, (run.end - secondsOfDay(now) + DAY) % DAY);
    try {
      await service.setRules([toXML([end])], []);
    } catch (reason) {
      this.model.failSave(reason);
      return;
    }
    await this.model.choose({ fanMode: speed.fanMode });
    // It has done its part, and would end every later run at this speed too.
    await service.setRules([], [end.id]).catch(reason => console.warn('The run keeps its end.', reason));
  }
}
