import { drawGauge, filterBand } from '../../../js/app/mixins/appliance/controls.ts';
import { ApplianceOverlay } from '../../../js/app/mixins/appliance/overlay.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import type { Events } from '../../../js/app/plugins/view.overrides.ts';
import template from '../templates/settings.hbs';
import type { Model } from './model.ts';

/** The filter's screen. */
export class Settings extends ApplianceOverlay<Model> {
  override template = template;
  override bindings: Bindings = {
    '.content': { observe: ['filterLife', 'filterType', 'filterPresent'], update: () => this.filterStatus() },
  };

  override get events(): Events {
    return {
      ...super.events,
      'tap .order': () => this.model.orderFilters(),
      'tap .howTo': () => this.model.showFilterHelp(),
      'tap .reset': this.resetFilter,
    };
  }

  private filterStatus(): void {
    const { hasFilters, filterPercent } = this.model;
    this.$('.filterPresentStatus').prop('hidden', hasFilters);
    this.$('.filterStatus').prop('hidden', !hasFilters);
    this.$('.timeReplace').prop('hidden', filterBand(filterPercent) !== 0);
    this.$('.timeOrder').prop('hidden', filterBand(filterPercent) !== 10);
    drawGauge(this.$('.gauge'), filterPercent);
  }

  /** Nothing changes before the tile's question has been answered: which filter went in. */
  private resetFilter(): void {
    this.close();
    this.sandbox.emit('filterReset');
  }
}
