import type { Translation } from './en.ts';
import { about } from './zh/about.ts';
import { brands } from './zh/brands.ts';
import { conflicts } from './zh/conflicts.ts';
import { connection } from './zh/connection.ts';
import { deviceList } from './zh/device_list.ts';
import { devices } from './zh/devices.ts';
import { energy } from './zh/energy.ts';
import { general } from './zh/general.ts';
import { help } from './zh/help.ts';
import { licence } from './zh/licence.ts';
import { lighting } from './zh/lighting.ts';
import { links } from './zh/links.ts';
import { more } from './zh/more.ts';
import { network } from './zh/network.ts';
import { rules } from './zh/rules.ts';
import { safety } from './zh/safety.ts';
import { sensors } from './zh/sensors.ts';
import { setup } from './zh/setup.ts';
import { status } from './zh/status.ts';
import { thermostat } from './zh/thermostat.ts';
import { timing } from './zh/timing.ts';
import { units } from './zh/units.ts';
import { vantor } from './zh/vantor.ts';

/** The Chinese texts, in simplified characters. */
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
