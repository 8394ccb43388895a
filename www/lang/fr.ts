import type { Translation } from './en.ts';
import { about } from './fr/about.ts';
import { brands } from './fr/brands.ts';
import { conflicts } from './fr/conflicts.ts';
import { connection } from './fr/connection.ts';
import { deviceList } from './fr/device_list.ts';
import { devices } from './fr/devices.ts';
import { energy } from './fr/energy.ts';
import { general } from './fr/general.ts';
import { help } from './fr/help.ts';
import { licence } from './fr/licence.ts';
import { lighting } from './fr/lighting.ts';
import { links } from './fr/links.ts';
import { more } from './fr/more.ts';
import { network } from './fr/network.ts';
import { rules } from './fr/rules.ts';
import { safety } from './fr/safety.ts';
import { sensors } from './fr/sensors.ts';
import { setup } from './fr/setup.ts';
import { status } from './fr/status.ts';
import { thermostat } from './fr/thermostat.ts';
import { timing } from './fr/timing.ts';
import { units } from './fr/units.ts';
import { vantor } from './fr/vantor.ts';

/** The French texts, for France and Canada. */
export const texts = {
  ...general,
  ...safety,
  ...brands,
  ...units,
  ...devices,
  ...setup,
  ...vantor,
  ...network,
  ...deviceList,
  ...energy,
  ...about,
  ...more,
  ...connection,
  ...rules,
  ...conflicts,
  ...licence,
  ...status,
  ...links,
  ...timing,
  ...help,
  ...lighting,
  ...sensors,
  ...thermostat,
} satisfies Translation;
