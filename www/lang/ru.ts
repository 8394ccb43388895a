import type { Translation } from './en.ts';
import { about } from './ru/about.ts';
import { brands } from './ru/brands.ts';
import { conflicts } from './ru/conflicts.ts';
import { connection } from './ru/connection.ts';
import { deviceList } from './ru/device_list.ts';
import { devices } from './ru/devices.ts';
import { energy } from './ru/energy.ts';
import { general } from './ru/general.ts';
import { help } from './ru/help.ts';
import { licence } from './ru/licence.ts';
import { lighting } from './ru/lighting.ts';
import { links } from './ru/links.ts';
import { more } from './ru/more.ts';
import { network } from './ru/network.ts';
import { rules } from './ru/rules.ts';
import { sensors } from './ru/sensors.ts';
import { setup } from './ru/setup.ts';
import { status } from './ru/status.ts';
import { thermostat } from './ru/thermostat.ts';
import { timing } from './ru/timing.ts';
import { units } from './ru/units.ts';
import { vantor } from './ru/vantor.ts';

/** The Russian texts. What they lack shows in English. */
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
