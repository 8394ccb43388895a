/*
 * Makes a widget of the shared switch model and tile, adding only styles.
 */
import { SwitchModel as Model } from '../../js/app/mixins/switch/model.ts';
import { SwitchTile as Tile } from '../../js/app/mixins/switch/tile.ts';
import styles from './css/dalu_socket.css?inline';

export default { type: 'TileAndDrawer', styles, Model, Tile };
