import type { Translation } from './en.ts';
import { about } from './ko/about.ts';
import { brands } from './ko/brands.ts';
import { conflicts } from './ko/conflicts.ts';
import { connection } from './ko/connection.ts';
import { deviceList } from './ko/device_list.ts';
import { devices } from './ko/devices.ts';
import { energy } from './ko/energy.ts';
import { general } from './ko/general.ts';
import { help } from './ko/help.ts';
import { licence } from './ko/licence.ts';
import { lighting } from './ko/lighting.ts';
import { links } from './ko/links.ts';
import { more } from './ko/more.ts';
import { network } from './ko/network.ts';
import { rules } from './ko/rules.ts';
import { sensors } from './ko/sensors.ts';
import { setup } from './ko/setup.ts';
import { status } from './ko/status.ts';
import { thermostat } from './ko/thermostat.ts';
import { timing } from './ko/timing.ts';
import { units } from './ko/units.ts';
import { vantor } from './ko/vantor.ts';

/** The Korean texts. What they lack shows in English. */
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
