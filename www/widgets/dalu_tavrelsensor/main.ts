/*
 * Gathers the camera widget's parts into one descriptor, with its edit view under the config.
 */
import styles from './css/dalu_tavrelsensor.css?inline';
import { Download } from './js/download.ts';
import { Edit } from './js/edit.ts';
import { Model } from './js/model.ts';
import { Tile } from './js/tile.ts';

export default { type: 'TileAndDrawer', styles, Model, Tile, Download, config: { edit: { View: Edit } } };
