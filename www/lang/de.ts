import { about } from './de/about.ts';
import { brands } from './de/brands.ts';
import { conflicts } from './de/conflicts.ts';
import { connection } from './de/connection.ts';
import { deviceList } from './de/device_list.ts';
import { devices } from './de/devices.ts';
import { energy } from './de/energy.ts';
import { general } from './de/general.ts';
import { help } from './de/help.ts';
import { licence } from './de/licence.ts';
import { lighting } from './de/lighting.ts';
import { links } from './de/links.ts';
import { more } from './de/more.ts';
import { network } from './de/network.ts';
import { rules } from './de/rules.ts';
import { sensors } from './de/sensors.ts';
import { setup } from './de/setup.ts';
import { status } from './de/status.ts';
import { thermostat } from './de/thermostat.ts';
import { timing } from './de/timing.ts';
import { units } from './de/units.ts';
import { vantor } from './de/vantor.ts';
import type { Translation } from './en.ts';

/** The German texts. They address the person as "Sie". */
export const texts = {
  ...general,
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
