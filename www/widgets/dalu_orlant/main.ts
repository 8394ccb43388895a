import styles from './css/dalu_orlant.css?inline';
import { Drawer } from './js/drawer.ts';
import { SettingsList } from './js/edit.ts';
import { OrlantModel as Model } from './js/model.ts';
import { Tile } from './js/tile.ts';

export default {
  type: 'TileAndDrawer',
  styles,
  Model,
  Tile,
  Drawer,
  config: { edit: { View: SettingsList } },
};
