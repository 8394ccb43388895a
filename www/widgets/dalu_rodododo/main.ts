/*
 * Gathers the slow cooker's parts for the widget loader, with the settings and summary views
 * beside the drawer.
 */
import styles from './css/dalu_rodododo.css?inline';
import { Drawer } from './js/drawer.ts';
import { Model } from './js/model.ts';
import { Settings } from './js/settings.ts';
import { Summary } from './js/summary.ts';
import { Tile } from './js/tile.ts';

export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer, Settings, Summary };
