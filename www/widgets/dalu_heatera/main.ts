import { drawerOf } from '../../js/app/extensions/views/drawerOf.ts';
import styles from './css/dalu_heatera.css?inline';
import { Model } from './js/model.ts';
import { Settings } from './js/settings.ts';
import { Summary } from './js/summary.ts';
import { Tile } from './js/tile.ts';

const Drawer = drawerOf({ summary: Summary, settings: Settings });

export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer, Settings, Summary };
