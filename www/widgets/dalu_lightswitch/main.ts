/*
 * Builds the widget from the shared switch model and tile, adding only styles.
 */
import { SwitchModel as Model } from '../../js/app/mixins/switch/model.ts';
import { SwitchTile as Tile } from '../../js/app/mixins/switch/tile.ts';
import styles from './css/dalu_lightswitch.css?inline';

export default { type: 'TileAndDrawer', styles, Model, Tile };
