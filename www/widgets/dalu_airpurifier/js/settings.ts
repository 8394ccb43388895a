/*
 * Shows in the drawer's settings either the state of the filter or the word that there is none. A
 * reset changes nothing in the model here: it closes the overlay and emits `filterReset`, on which
 * the tile asks for the kind of filter.
 */
import { FilterOverlay } from '../../../js/app/mixins/appliance/filter_overlay.ts';
import template from '../templates/settings.hbs';
import type { Model } from './model.ts';

declare module '../../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    filterReset: [];
  }
}

export class Settings extends FilterOverlay<Model> {
  override template = template;

  protected override filterStatus(): void {
    super.filterStatus();
    this.$('.filterPresentStatus').prop('hidden', this.model.hasFilters);
    this.$('.filterStatus').prop('hidden', !this.model.hasFilters);
  }

  /** Nothing changes before the tile's question has been answered: which filter went in. */
  protected resetFilter(): void {
    this.close();
    this.sandbox.emit('filterReset');
  }
}
