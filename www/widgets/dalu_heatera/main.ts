import { drawerOf } from '../../js/app/extensions/views/drawerOf.ts';
import styles from './css/dalu_heatera.css?inline';
import { Model } from './js/model.ts';
import { Settings } from './js/settings.ts';
import { Summary } from './js/summary.ts';
import { Tile } from './js/tile.ts';

class Drawer extends drawerOf({ summary: Summary, settings: Settings }) {
  declare model: Model;

  /** A lock-out takes the schedule, and a new unit changes it, also when nobody has looked at it. */
  override changeViewListener(): void {
    this.listenTo(this.model, 'change:daluDisabled', () => {
      if (this.model.isDisabled) this.summary.deleteSchedule();
    });
    this.listenTo(this.model, 'change:tempUnit', () => this.summary.checkRules());
  }

  private get summary(): Summary {
    this.build();
    return this.childViews['summary'] as Summary;
  }
}

export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer, Settings, Summary };
