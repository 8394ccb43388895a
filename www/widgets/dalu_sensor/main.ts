/*
 * Makes a widget of the shared motion model and tile, adding only styles.
 */
import { MotionModel as Model } from '../../js/app/mixins/motion/model.ts';
import { MotionTile as Tile } from '../../js/app/mixins/motion/tile.ts';
import styles from './css/dalu_sensor.css?inline';

export default { type: 'TileAndDrawer', styles, Model, Tile };
