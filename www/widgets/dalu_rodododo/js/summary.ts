/*
 * Shows how long the cooker has been on and when the meal is ready, each bound to its own model
 * field. The mode decides the texts and which button is there: changing the timer while the meal
 * cooks, resetting it once the meal is kept warm.
 */
import { DrawerBaseView } from '../../../js/app/extensions/views/drawerBase.ts';
import { getRealTime, secondsToHoursAndMinutes } from '../../../js/app/mixins/pickerArrays.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import type { Events } from '../../../js/app/plugins/view.overrides.ts';
import template from '../templates/summary.hbs';
import { WARM } from './cooking.ts';
import type { Model } from './model.ts';

/** The drawer while a timer runs. */
export class Summary extends DrawerBaseView {
  declare model: Model;
  override template = template;
  override bindings: Bindings = {
    '.cookedTime': {
      observe: 'cookedTime',
      markup: true,
      show: minutes =>
        minutes >= 1 ? secondsToHoursAndMinutes(minutes * 60) : this.i18n('summary.onForZero'),
    },
    '.actualTime': {
      observe: 'endTime',
      markup: true,
      // The model holds a moment and the formatter takes seconds from now, so a meal that was
      // ready an hour ago gives about -3600.
      show: endTime => getRealTime(endTime - Date.now() / 1000),
    },
    '.content': { observe: 'mode', update: () => this.drawMode() },
  };

  override get events(): Events {
    return {
      'tap .btnModify': () => this.sandbox.emit('changeView', 'settings'),
      'tap .btnReset': this.resetTimer,
    };
  }

  private drawMode(): void {
    const { mode } = this.model;
    const hasTimerFinished = mode === WARM;
    this.$('.heat').text(this.i18n('mode', mode));
    this.$('.mealSetText').text(this.i18n('settings', hasTimerFinished ? 'mealFinishedText' : 'mealSetText'));
    this.$('.mealSet, .btnModify').prop('hidden', hasTimerFinished);
    this.$('.btnReset').prop('hidden', !hasTimerFinished);
  }

  private async resetTimer(): Promise<void> {
    // Only the timer ends; the cooker stays on Warm. The event waits until the change is taken.
    if (await this.model.choose({ time: 0, mode: WARM })) this.sandbox.emit('resetTimer');
  }
}
