import type { Translation } from './en.ts';
import { about } from './ja/about.ts';
import { brands } from './ja/brands.ts';
import { conflicts } from './ja/conflicts.ts';
import { connection } from './ja/connection.ts';
import { deviceList } from './ja/device_list.ts';
import { devices } from './ja/devices.ts';
import { energy } from './ja/energy.ts';
import { general } from './ja/general.ts';
import { help } from './ja/help.ts';
import { licence } from './ja/licence.ts';
import { lighting } from './ja/lighting.ts';
import { links } from './ja/links.ts';
import { more } from './ja/more.ts';
import { network } from './ja/network.ts';
import { rules } from './ja/rules.ts';
import { sensors } from './ja/sensors.ts';
import { setup } from './ja/setup.ts';
import { status } from './ja/status.ts';
import { thermostat } from './ja/thermostat.ts';
import { timing } from './ja/timing.ts';
import { units } from './ja/units.ts';
import { vantor } from './ja/vantor.ts';

/** The Japanese texts. */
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
