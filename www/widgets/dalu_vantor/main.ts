/*
 * Gathers the relay module's styles, model, tile and edit view into one descriptor.
 */
import styles from './css/dalu_vantor.css?inline';
import { Edit } from './js/edit.ts';
import { Model } from './js/model.ts';
import { Tile } from './js/tile.ts';

export default { type: 'TileAndDrawer', styles, Model, Tile, config: { edit: { View: Edit } } };
