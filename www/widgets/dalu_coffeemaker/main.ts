/*
 * Bundles the coffee maker's model, tile, styles and drawer screens into the one default export
 * that describes the widget, with the drawer built from three named views.
 */
import { drawerOf } from '../../js/app/extensions/views/drawerOf.ts';
import styles from './css/dalu_coffeemaker.css?inline';
import { Model } from './js/model.ts';
import { Reset } from './js/reset.ts';
import { Settings } from './js/settings.ts';
import { Summary } from './js/summary.ts';
import { Tile } from './js/tile.ts';

const Drawer = drawerOf({ summary: Summary, reset: Reset, settings: Settings });

export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer, Settings, Reset, Summary };
