/*
 * Puts the widget together from its stylesheet, model and tile, a drawer given one view, the
 * summary, and a settings list for editing.
 */
import { drawerOf } from '../../js/app/extensions/views/drawerOf.ts';
import styles from './css/dalu_orlant.css?inline';
import { SettingsList } from './js/edit.ts';
import { OrlantModel as Model } from './js/model.ts';
import { Summary } from './js/summary.ts';
import { Tile } from './js/tile.ts';

export default {
  type: 'TileAndDrawer',
  styles,
  Model,
  Tile,
  Drawer: drawerOf({ summary: Summary }),
  config: { edit: { View: SettingsList } },
};
