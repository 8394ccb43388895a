/*
 * Joins the thermostat's model and tile with a drawer whose one view, the summary, is also
 * exported separately.
 */
import { drawerOf } from '../../js/app/extensions/views/drawerOf.ts';
import styles from './css/dalu_nestthermostat.css?inline';
import { Model } from './js/model.ts';
import { Summary } from './js/summary.ts';
import { Tile } from './js/tile.ts';

const Drawer = drawerOf({ summary: Summary });

export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer, Summary };
