import { about } from './cs/about.ts';
import { brands } from './cs/brands.ts';
import { conflicts } from './cs/conflicts.ts';
import { connection } from './cs/connection.ts';
import { deviceList } from './cs/device_list.ts';
import { devices } from './cs/devices.ts';
import { energy } from './cs/energy.ts';
import { general } from './cs/general.ts';
import { help } from './cs/help.ts';
import { licence } from './cs/licence.ts';
import { links } from './cs/links.ts';
import { more } from './cs/more.ts';
import { network } from './cs/network.ts';
import { rules } from './cs/rules.ts';
import { sensors } from './cs/sensors.ts';
import { setup } from './cs/setup.ts';
import { status } from './cs/status.ts';
import { thermostat } from './cs/thermostat.ts';
import { timing } from './cs/timing.ts';
import { units } from './cs/units.ts';
import { vantor } from './cs/vantor.ts';
import type { Translation } from './en.ts';

/** The Czech texts: hardly begun, and so mostly English. No locale chooses them. */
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
  ...sensors,
  ...thermostat,
} satisfies Translation;
