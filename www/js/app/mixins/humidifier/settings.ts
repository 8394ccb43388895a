import type { Bindings } from '../../plugins/bindings.ts';
import type { Events } from '../../plugins/view.overrides.ts';
import { drawGauge, filterBand } from '../appliance/controls.ts';
import { ApplianceOverlay } from '../appliance/overlay.ts';
import type { HumidifierModel } from './model.ts';
import template from './templates/settings.hbs';

/** The wick filter's screen. */
export class Settings extends ApplianceOverlay<HumidifierModel> {
  override template = template;
  override bindings: Bindings = { '.gauge': { observe: 'filterLife', update: () => this.filterStatus() } };

  override get events(): Events {
    return {
      ...super.events,
      'tap .order': () => this.model.orderFilters(),
      'tap .reset': () => this.model.resetFilter(),
      'tap .howTo': () => this.model.showFilterHelp(),
    };
  }

  private filterStatus(): void {
    const { filterPercent } = this.model;
    drawGauge(this.$('.gauge'), filterPercent);
    this.$('.divLabelTimeToOrder').prop('hidden', filterBand(filterPercent) > 10);
  }
}
