import type { TemplateDelegate } from 'handlebars';
import type { Week } from '../appliance/schedule/draft.ts';
import type { Setting } from '../appliance/schedule/rules.ts';
import { WeeklySchedule } from '../appliance/schedule/weekly.ts';
import type { HumidifierModel } from './model.ts';
import controls from './templates/schedule.hbs';

export class Schedule extends WeeklySchedule<HumidifierModel> {
  protected controls: TemplateDelegate = (_, options) => controls({ speeds: this.model.speedMenu }, options);
  protected rule = { prefix: 'humi-', name: this.model.variant.ruleName, done: { FanMode: 'Off' } };

  override render(): this {
    this.$('footer > span').addClass('HumidifierIcon');
    return super.render();
  }

  protected newSetting(): Setting {
    return { FanMode: this.model.variant.speeds.at(-1)! };
  }

  /** A run that should be under way has missed its start. Its rule, once that is stored, ends it all the same. */
  protected override afterSave(draft: Week): void {
    const word = draft.runningAt(new Date())?.setting['FanMode'];
    const speed = this.model.speedMenu.find(speed => speed.word === word);
    if (speed) this.model.choose({ fanMode: speed.fanMode });
  }
}
