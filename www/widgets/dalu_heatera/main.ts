import { drawerOf } from '../../js/app/extensions/views/drawerOf.ts';
import styles from './css/dalu_heatera.css?inline';
import { Model } from './js/model.ts';
import { Settings } from './js/settings.ts';
import { Summary } from './js/summary.ts';
import { Tile } from './js/tile.ts';

class Drawer extends drawerOf({ summary: Summary, settings: Settings }) {
  declare model: Model;

  /** A lock-out takes the schedule also when nobody has looked at it. */
  override changeViewListener(): void {
    this.listenTo(this.model, 'change:daluDisabled', () => {
      if (!this.model.isDisabled) return;
      this.build();
      (this.childViews['summary'] as Summary).deleteSchedule();
    });
  }
}

export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer, Settings, Summary };
