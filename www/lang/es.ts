import type { Translation } from './en.ts';
import { about } from './es/about.ts';
import { brands } from './es/brands.ts';
import { conflicts } from './es/conflicts.ts';
import { connection } from './es/connection.ts';
import { deviceList } from './es/device_list.ts';
import { devices } from './es/devices.ts';
import { energy } from './es/energy.ts';
import { general } from './es/general.ts';
import { help } from './es/help.ts';
import { licence } from './es/licence.ts';
import { lighting } from './es/lighting.ts';
import { links } from './es/links.ts';
import { more } from './es/more.ts';
import { network } from './es/network.ts';
import { rules } from './es/rules.ts';
import { sensors } from './es/sensors.ts';
import { setup } from './es/setup.ts';
import { status } from './es/status.ts';
import { thermostat } from './es/thermostat.ts';
import { timing } from './es/timing.ts';
import { units } from './es/units.ts';
import { vantor } from './es/vantor.ts';

/** The Spanish texts. They address the person as "usted". */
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
