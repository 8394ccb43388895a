import type { TemplateDelegate } from 'handlebars';
import { DAY, secondsOfDay } from '../../../common/time.ts';
import type { Week } from '../appliance/schedule/draft.ts';
import type { Setting } from '../appliance/schedule/rules.ts';
import { WeeklySchedule } from '../appliance/schedule/weekly.ts';
import type { HumidifierModel } from './model.ts';
import controls from './templates/schedule.hbs';

/** Seconds by which the humidifier's clock may be ahead of the phone's. */
const CLOCK_ERROR = 600;

/** From then on the schedule can be edited, though the rules are still to come. */
const SPINNER_LASTS = 4000;

export class Schedule extends WeeklySchedule<HumidifierModel> {
  protected controls: TemplateDelegate = (_, options) => controls({ speeds: this.model.speedMenu }, options);
  protected rule = { prefix: 'humi-', name: this.model.variant.ruleName, done: { FanMode: 'Off' } };

  override render(): this {
    this.$('footer > span').addClass('HumidifierIcon');
    this.waiting = setTimeout(() => this.endSpinner(), SPINNER_LASTS);
    return super.render();
  }

  protected newSetting(): Setting {
    return { FanMode: this.model.variant.speeds.at(-1)! };
  }

  /** Today's run begins with the save when it has missed its start, and its rule ends it. */
  protected override afterSave(draft: Week): void {
    const now = new Date();
    const run = draft.runningAt(now);
    const speed = this.model.speedMenu.find(({ word }) => word === run?.setting['FanMode']);
    if (!run || !speed) return;
    const timeLeft = (run.end - secondsOfDay(now) + DAY) % DAY;
    if (timeLeft <= CLOCK_ERROR) return;
    // The schedule is stored all the same: an empty tank is no failure of it.
    const { fanMode } = speed;
    this.model.save({ fanMode }).catch(reason => console.warn("Today's run hasn't begun.", reason));
  }
}
