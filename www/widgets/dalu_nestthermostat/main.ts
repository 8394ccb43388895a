import { DrawerMasterView, type LoadedView } from '../../js/app/extensions/views/drawerMaster.ts';
import styles from './css/dalu_nestthermostat.css?inline';
import { Model } from './js/model.ts';
import { Summary } from './js/summary.ts';
import { Tile } from './js/tile.ts';

class Drawer extends DrawerMasterView {
  override get loadedViews(): Record<string, LoadedView> {
    return { summary: { view: Summary, viewType: 'drawer' } };
  }

  override render(): this {
    this.changeView('summary');
    return this;
  }
}

export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer, Summary };
