/*
 * Lets the owner switch filter reminders on or off, reset the filter advice and open the page for
 * ordering filters. The switch is bound to the model both ways, while a reset goes through an
 * asynchronous save that locks its button.
 */
import { openOutside } from '../../../js/app/mixins/appliance/links.ts';
import { ApplianceOverlay } from '../../../js/app/mixins/appliance/overlay.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import type { Events } from '../../../js/app/plugins/view.overrides.ts';
import { reportError } from '../../../js/common/log.ts';
import template from '../templates/reset.hbs';
import type { Model } from './model.ts';

const RESET_DELAY = 2000;

/** The water filter's screen. */
export class Reset extends ApplianceOverlay<Model> {
  override template = template;
  override bindings: Bindings = {
    '.reminder': {
      observe: 'filterNotification',
      // Number() lets 1 and '1' both tick the switch; an undefined value becomes NaN and leaves it
      // off.
      update: ($switch, isWanted) => $switch.prop('checked', Number(isWanted) === 1),
    },
  };

  override get events(): Events {
    return {
      ...super.events,
      'change .reminder': ({ target }) => this.model.keep({ filterNotification: Number(target.checked) }),
      'tap .reset': () => this.resetFilterCount(),
      'tap .order': () => openOutside('__maker__/embed/en-us/dalu-coffee/purchasefilter', '_blank'),
    };
  }

  private async resetFilterCount(): Promise<void> {
    const $button = this.$('.reset');
    // The disabled state is the lock, so a second tap during a save does nothing.
    if ($button.prop('disabled')) return;
    $button.prop('disabled', true).text(this.i18n('labels.resetting'));
    // The catch comes before the await is over, so a failed save is reported and the button still
    // becomes usable again.
    await this.model.save({ filterAdvise: 0 }, { delay: RESET_DELAY }).catch(reportError);
    $button.prop('disabled', false).text(this.i18n('labels.btnReset'));
  }
}
