/** What the shell tells the rule screens of the devices: lists by kind, and what their firmware can do. */
import { actions } from '../../www/js/common/constants/actions.ts';
import { tamaruModelCodes } from '../../www/js/common/constants/bridge_devices.ts';
import type { configValue } from '../../www/js/common/constants/rules.ts';
import type { Device } from '../devices/device.ts';
import type { Home } from '../home.ts';
import { can } from '../rules/ids.ts';
import { listed, type Service } from './service.ts';

/** No more than this: not even what a device stands behind, or which group it is in. */
const entry = ({ udn, record: { information, properties } }: Device) => ({
  udn,
  friendlyName: properties.friendlyName,
  ProductName: information.productName,
});

/**
 * The pattern is tested against the model code of the device's kind, not against anything in its
 * record. `isDiscovered` is text, so it has to be compared with 'true'.
 */
const found = (home: Home, models: RegExp): Device[] =>
  home.devices.all.filter(
    ({ kind, record }) => record.properties.isDiscovered === 'true' && models.test(kind.modelCode),
  );

/**
 * The answer is 'false' just when a keeper is found and its device lacks the feature. An id
 * without a keeper gets 'true'.
 */
const gate =
  (feature: keyof typeof configValue) =>
  (home: Home, [id]: [string]) => {
    const keeper = home.rules.find(id);
    return String(!keeper || can(keeper.device, feature));
  };

/**
 * `find` runs at each call, so a list shows the home as it is then and not as it was when the
 * table was built.
 */
const listing = (find: (home: Home) => object[]) => (home: Home) => listed(home, find(home));

/**
 * Most patterns are anchored at both ends and match a whole model code. Tavrel and Sorvik have no
 * `$`, so longer codes that begin with them count as sensors too.
 */
export const ruleDevices: Service = {
  [actions.SELECT_SWITCHES]: listing(home => found(home, /^(Socket|Lightswitch)$/).map(entry)),
  [actions.SELECT_ORLANTS]: listing(home => found(home, /^Orlant$/).map(entry)),
  [actions.SELECT_SENSORS]: listing(home =>
    found(home, new RegExp(`^(Sensor$|Tavrel|Sorvik|${tamaruModelCodes.PIR}$)`)).map(entry),
  ),
  [actions.SELECT_VANTOR]: listing(home =>
    found(home, /^Vantor$/).map(module => ({
      ...entry(module),
      udn: `${module.udn}:sensor:switch`,
      SensorPresent: module.values.sensorPresent,
      SwitchMode: module.values.switchMode,
    })),
  ),
  [actions.SELECT_LED_DEVICES]: listing(home =>
    found(home, /./)
      .filter(({ values }) => 'levelControl' in values)
      .map(bulb => {
        // The key is left out altogether unless the phone's settings ask for it, since spreading a
        // falsy value adds nothing.
        const { bridgeUDN } = bulb.record.information;
        return { ...entry(bulb), ...(home.phone.settings.namesBridges && { bridgeUDN }) };
      }),
  ),

  [actions.GET_FIRMWARE_VERSION_SRSS]: gate('SRSS_FW_SUPPORT'),
  [actions.GET_FIRMWARE_VERSION_SRSS_OFFSET]: gate('SO_FW_SUPPORT'),
  [actions.MOTION_NOTIFY_FW_VER_CHECK]: gate('MOTION_NOTIFY_FW_SUPPORT'),
};

export const thermostats = listing(home => found(home, /^NestThermostat$/).map(entry));

/**
 * Goes through the keepers of rules, so unlike the lists above it doesn't ask whether a device is
 * discovered.
 */
export const firmwareList = listing(home =>
  home.rules.keepers.map(({ device: { udn, record } }) => ({
    udn,
    devicefirmware: record.properties.firmwareVersion,
  })),
);
