import { about } from './en/about.ts';
import { brands } from './en/brands.ts';
import { conflicts } from './en/conflicts.ts';
import { connection } from './en/connection.ts';
import { deviceList } from './en/device_list.ts';
import { devices } from './en/devices.ts';
import { energy } from './en/energy.ts';
import { general } from './en/general.ts';
import { help } from './en/help.ts';
import { licence } from './en/licence.ts';
import { lighting } from './en/lighting.ts';
import { links } from './en/links.ts';
import { more } from './en/more.ts';
import { network } from './en/network.ts';
import { rules } from './en/rules.ts';
import { safety } from './en/safety.ts';
import { sensors } from './en/sensors.ts';
import { setup } from './en/setup.ts';
import { status } from './en/status.ts';
import { thermostat } from './en/thermostat.ts';
import { timing } from './en/timing.ts';
import { units } from './en/units.ts';
import { vantor } from './en/vantor.ts';

/**
 * The English texts: the base of every language, and what shows where a language lacks a text.
 *
 * Keys are spelled as screens and translations know them, and some differ only by letter case.
 */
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
};

export type EnglishKey = keyof typeof texts;

/** The table of another language: each text it has, under its English key, and a few that English lacks. */
export type Translation = Partial<Record<EnglishKey, string>> & Record<string, string>;
