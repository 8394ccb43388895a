/** The demos: one small cooker with a timer, under the names of several widgets. */
import $ from 'jquery';
import { appWidgets } from '../../js/app/features/app/widgets.ts';
import type { WidgetFolder } from '../../js/app/imra/widget_source.ts';
import { standInRecord } from '../../js/app/libs/standInRecord.ts';
import type { DeviceRecord } from '../../js/common/device_record.ts';
import styles from './demo.css?inline';
import { Drawer } from './drawer.ts';
import { type Bundle, DemoModel } from './model.ts';
import texts from './texts.json';
import { Tile } from './tile.ts';

const bundle = (name: string, command: string, brand: string): Bundle => ({
  name: `dalu_${name}`,
  command,
  brandClass: `${brand}Icon`,
});

const heater = { ...bundle('heater', 'heater', 'heater'), isOpenedByPower: true };
const humidifier = bundle('humidifier', 'Humidifier', 'humidifier');

/** By the folder of the widget that each belongs to. */
export const bundles = new Map([
  ['dalu_coffeemaker', bundle('coffeemaker', 'Coffee', 'coffee')],
  ['dalu_rodododo', bundle('rodododo', 'Rodododo', 'rodododo')],
  ['dalu_heatera', heater],
  ['dalu_nestthermostat', heater],
  ['dalu_humidifier', humidifier],
  ['dalu_humidifierb', humidifier],
  ['dalu_sensor', bundle('motiona', 'motiona', 'motiona')],
]);

const english = async (folder: string) => appWidgets.get(folder)?.locales['en-US']?.();

/** A demo speaks with its widget's texts. What those lack are the slow cooker's, and a few that none has. */
export function folderOf(folder: string, bundle: Bundle): WidgetFolder {
  class Model extends DemoModel {
    get bundle(): Bundle {
      return bundle;
    }
  }
  const descriptor = { type: 'TileAndDrawer', styles, Model, Tile, Drawer };
  return {
    main: async () => ({ default: descriptor }),
    locales: {
      ...appWidgets.get(folder)?.locales,
      'en-US': async () => $.extend(true, {}, texts, await english('dalu_rodododo'), await english(folder)),
    },
  };
}

const samples = import.meta.glob<Partial<Record<string, string>>>('../*/mocks/{device,data}.json', {
  eager: true,
  import: 'default',
});

/** The folder's sample device, or that of the first folder with the same demo. One without a sample is off. */
export function sampleOf(folder: string, bundle: Bundle): DeviceRecord {
  const folders = [folder, ...[...bundles.keys()].filter(other => bundles.get(other) === bundle)];
  const sample = (file: string) =>
    folders.map(name => samples[`../${name}/mocks/${file}.json`]).find(Boolean) ?? {};
  const { udn = `uuid:${bundle.name}`, friendlyName = '' } = sample('device');
  const { mode = '0', time = '-101' } = sample('data');
  return { ...standInRecord(udn, friendlyName, true), attributes: { mode, time } };
}
