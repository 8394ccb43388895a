import { FilterOverlay } from '../appliance/filter_overlay.ts';
import type { HumidifierModel } from './model.ts';
import template from './templates/settings.hbs';

/** The wick filter's screen. */
export class Settings extends FilterOverlay<HumidifierModel> {
  override template = template;

  /** The option that was tapped last is marked. */
  override render(): this {
    const $options = this.$('.rows > button');
    $options.on('tap', ({ currentTarget }) => {
      $options.removeClass('activeTile').filter(currentTarget).addClass('activeTile');
    });
    return super.render();
  }

  protected resetFilter(): void {
    this.model.resetFilter();
  }
}
