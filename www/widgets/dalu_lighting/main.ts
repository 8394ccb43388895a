import styles from './css/dalu_lighting.css?inline';
import { Drawer } from './js/drawer.ts';
import { Edit } from './js/edit.ts';
import { BulbModel as Model } from './js/model.ts';
import { Tile } from './js/tile.ts';

const config = { groupable: true, groupOn: ['productType', 'productName'], edit: { View: Edit } };

export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer, config };
