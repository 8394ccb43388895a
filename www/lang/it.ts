import { links } from './en/links.ts';
import type { Translation } from './en.ts';
import { about } from './it/about.ts';
import { brands } from './it/brands.ts';
import { conflicts } from './it/conflicts.ts';
import { connection } from './it/connection.ts';
import { deviceList } from './it/device_list.ts';
import { devices } from './it/devices.ts';
import { energy } from './it/energy.ts';
import { general } from './it/general.ts';
import { help } from './it/help.ts';
import { lighting } from './it/lighting.ts';
import { more } from './it/more.ts';
import { network } from './it/network.ts';
import { rules } from './it/rules.ts';
import { safety } from './it/safety.ts';
import { sensors } from './it/sensors.ts';
import { setup } from './it/setup.ts';
import { status } from './it/status.ts';
import { thermostat } from './it/thermostat.ts';
import { timing } from './it/timing.ts';
import { units } from './it/units.ts';
import { vantor } from './it/vantor.ts';

/** The Italian texts. The addresses are the English ones, and so is the licence. */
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
  ...status,
  ...links,
  ...timing,
  ...help,
  ...lighting,
  ...sensors,
  ...thermostat,
} satisfies Translation;
