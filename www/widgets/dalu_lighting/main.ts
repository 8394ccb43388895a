/*
 * Assembles the widget from its model, tile and a drawer that holds a summary and a settings view.
 * The config marks it as groupable by product type and name.
 */
import { drawerOf } from '../../js/app/extensions/views/drawerOf.ts';
import styles from './css/dalu_lighting.css?inline';
import { Edit } from './js/edit.ts';
import { BulbModel as Model } from './js/model.ts';
import { Settings } from './js/settings.ts';
import { Summary } from './js/summary.ts';
import { Tile } from './js/tile.ts';

const Drawer = drawerOf({ summary: Summary, settings: Settings });
const config = { groupable: true, groupOn: ['productType', 'productName'], edit: { View: Edit } };

export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer, config };
