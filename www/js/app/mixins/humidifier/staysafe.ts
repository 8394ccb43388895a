/*
 * Draws a humidifier's controls: its speeds, its humidities and the state of its filter. The
 * bindings redraw each part from the model, and taps go back to the model through `choose`, so the
 * page keeps no state of its own. The speeds come from the model's variant, which lets one page
 * serve kinds with different speeds.
 */
import type { TemplateDelegate } from 'handlebars';
import { HOUR } from '../../../common/time.ts';
import type { Bindings } from '../../plugins/bindings.ts';
import type { Events } from '../../plugins/view.overrides.ts';
import { drawFilter, markOption, tappedValue } from '../appliance/controls.ts';
import { AppliancePage } from '../appliance/page.ts';
import { dayKey, type Start } from '../appliance/schedule/next_run.ts';
import { timeText } from '../pickerArrays.ts';
import type { HumidifierModel } from './model.ts';
import template from './templates/staysafe.hbs';

/** "5:28 am", and in the hour after midnight "12:28am". */
const convertTime = (time: number): string => timeText(time).replace(/[ap]m/, time < HOUR ? '$&' : ' $&');

export class Staysafe extends AppliancePage<HumidifierModel> {
  override template: TemplateDelegate = (_, options) => template({ speeds: this.model.speedMenu }, options);
  override bindings: Bindings = {
    '.speeds': {
      observe: ['fanMode', this.model.variant.last.fanMode],
      // A humidifier that is off has `fanMode` 0, which is no entry of the menu. The speed it
      // would switch on to is marked instead, which is why that attribute is observed too.
      update: ($menu, fanMode) => markOption($menu, Number(fanMode) || this.model.lastSetting.fanMode),
    },
    '.humidities': { observe: 'desiredHumidity', update: markOption },
    '.filterRow': { observe: 'filterLife', update: () => drawFilter(this.$el, this.model.filterPercent) },
  };

  override get events(): Events {
    // Makes a handler for one attribute. The value comes from the markup as text and must be a
    // number for the model.
    const choose = (name: string) => (event: JQuery.TriggeredEvent) =>
      this.model.choose({ [name]: Number(tappedValue(event)) }, 100);
    return {
      'tap .speeds [data-value]': choose('fanMode'),
      'tap .humidities [data-value]': choose('desiredHumidity'),
    };
  }

  /**
   * A start at 19680 seconds gives "5:28 am", followed by the translated day.
   */
  protected override describeRun(run: Start, now: Date): string {
    return `${convertTime(run.start)}, ${this.i18n(dayKey(run, now))}`;
  }
}
