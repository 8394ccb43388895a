import type { Bindings } from '../../plugins/bindings.ts';
import type { Events } from '../../plugins/view.overrides.ts';
import { drawFilter } from './controls.ts';
import type { ApplianceModel } from './model.ts';
import { ApplianceOverlay } from './overlay.ts';

interface FilterModel extends ApplianceModel {
  readonly filterPercent: number;
  orderFilters(): void;
  showFilterHelp(): void;
}

/** The screen of a filter: its gauge, and the buttons `.order`, `.howTo` and `.reset`. */
export abstract class FilterOverlay<Model extends FilterModel> extends ApplianceOverlay<Model> {
  override bindings: Bindings = {
    '.content': { observe: ['filterLife', 'filterType', 'filterPresent'], update: () => this.filterStatus() },
  };

  protected abstract resetFilter(): void;

  override get events(): Events {
    return {
      ...super.events,
      'tap .order': () => this.model.orderFilters(),
      'tap .howTo': () => this.model.showFilterHelp(),
      'tap .reset': () => this.resetFilter(),
    };
  }

  protected filterStatus(): void {
    drawFilter(this.$el, this.model.filterPercent);
  }
}
