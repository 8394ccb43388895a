/*
 * Puts the purifier's parts together as one widget definition. Its type 'TileAndDrawer' is what
 * makes the bundle manager look up a device record before starting it.
 */
import { drawerOf } from '../../js/app/extensions/views/drawerOf.ts';
import styles from './css/dalu_airpurifier.css?inline';
import { Model } from './js/model.ts';
import { Schedule } from './js/schedule.ts';
import { Settings } from './js/settings.ts';
import { Staysafe } from './js/staysafe.ts';
import { Tile } from './js/tile.ts';

const Drawer = drawerOf({ staysafe: Staysafe, settings: Settings, schedule: Schedule });

export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer, Settings, Schedule };
