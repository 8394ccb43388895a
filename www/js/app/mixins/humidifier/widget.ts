/** The widget of a humidifier. The kinds differ only in what their models say. */
import { drawerOf } from '../../extensions/views/drawerOf.ts';
import styles from './humidifier.css?inline';
import { Schedule } from './schedule.ts';
import { Settings } from './settings.ts';
import { Staysafe } from './staysafe.ts';
import { Tile } from './tile.ts';

const Drawer = drawerOf({ staysafe: Staysafe, settings: Settings, schedule: Schedule });

export const humidifier = { type: 'TileAndDrawer', styles, Tile, Drawer, Settings, Schedule };
