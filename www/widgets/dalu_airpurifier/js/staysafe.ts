/*
 * Draws the drawer's main page, with the fan's modes, the ionizer and the filter gauge. The
 * bindings redraw a part when one of its model values changes, and taps go back to the model
 * through `choose`.
 */
import { drawFilter, markOption, tappedValue } from '../../../js/app/mixins/appliance/controls.ts';
import { AppliancePage } from '../../../js/app/mixins/appliance/page.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import type { Events } from '../../../js/app/plugins/view.overrides.ts';
import template from '../templates/staysafe.hbs';
import type { Model } from './model.ts';
import { tellFilterLife } from './notices.ts';

export class Staysafe extends AppliancePage<Model> {
  override template = template;
  override bindings: Bindings = {
    '.modes': {
      observe: ['mode', 'lastMode'],
      // While the purifier is off, the mode it will return to stays marked: mode 0 with lastMode 3
      // marks 3.
      update: ($menu, mode, lastMode) => markOption($menu, Number(mode) || lastMode),
    },
    '.ionizer': {
      observe: 'ionizer',
      update: ($switch, ionizer) => $switch.prop('checked', Number(ionizer) !== 0),
    },
    '.filterRow': {
      observe: ['filterLife', 'filterType', 'filterPresent'],
      // The kind matters as much as the life: 64,800 minutes are 50 % of kind 1 but 14 % of kind
      // 4.
      update: () => this.updateFilterLife(),
    },
  };

  override get events(): Events {
    return {
      'tap .modes [data-value]': event => this.model.choose({ mode: Number(tappedValue(event)) }, 100),
      'change .ionizer': ({ target }) => this.model.choose({ ionizer: Number(target.checked) }, 1000),
    };
  }

  private updateFilterLife(): void {
    const { hasFilters, filterPercent } = this.model;
    drawFilter(this.$el, hasFilters ? filterPercent : 100);
    this.$('.gauge').prop('hidden', !hasFilters);
    this.$('.noFilters').prop('hidden', hasFilters);
    // Drawing may thus open a notice; the flags in the sandbox keep it from coming twice.
    tellFilterLife(this.model);
  }
}
