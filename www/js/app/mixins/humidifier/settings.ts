import { FilterOverlay } from '../appliance/filter_overlay.ts';
import type { HumidifierModel } from './model.ts';
import template from './templates/settings.hbs';

/** The wick filter's screen. */
export class Settings extends FilterOverlay<HumidifierModel> {
  override template = template;

  protected resetFilter(): void {
    this.model.resetFilter();
  }
}
