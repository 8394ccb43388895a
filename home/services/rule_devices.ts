/** What the shell tells the rule screens of the devices: lists by kind, and what their firmware can do. */
import { actions } from '../../www/js/common/constants/actions.ts';
import { tamaruModelCodes } from '../../www/js/common/constants/bridge_devices.ts';
import { type configValue, productName } from '../../www/js/common/constants/rules.ts';
import type { Device } from '../devices/device.ts';
import type { Home } from '../home.ts';
import { can } from '../rules/ids.ts';
import { listed, type Service } from './service.ts';

const entry = ({ udn, record: { information, properties } }: Device) => ({
  udn,
  friendlyName: properties.friendlyName,
  firmwareVersion: properties.firmwareVersion,
  ProductName: information.productName,
});

const found = (home: Home, models: RegExp): Device[] =>
  home.devices.all.filter(
    ({ kind, record }) => record.properties.isDiscovered === 'true' && models.test(kind.modelCode),
  );

/** A group stands for its bulbs. */
function bulbs(home: Home) {
  const entries = found(home, /./)
    .filter(({ values }) => 'levelControl' in values)
    .map(bulb => {
      const { groupID, groupName } = bulb.record.properties;
      const group = groupID ? { udn: groupID, friendlyName: groupName } : {};
      return { ...entry(bulb), bridgeUDN: bulb.record.information.bridgeUDN, ...group };
    });
  return entries.filter(({ udn }, at) => entries.findIndex(other => other.udn === udn) === at);
}

const gate =
  (feature: keyof typeof configValue) =>
  (home: Home, [id]: [string]) => {
    const keeper = home.rules.find(id);
    return String(!keeper || can(keeper.device, feature));
  };

const listing = (find: (home: Home) => object[]) => (home: Home) => listed(home, find(home));

export const ruleDevices: Service = {
  [actions.SELECT_SWITCHES]: listing(home => found(home, /^(Socket|Lightswitch)$/).map(entry)),
  [actions.SELECT_ORLANTS]: listing(home => found(home, /^Orlant$/).map(entry)),
  [actions.SELECT_SENSORS]: listing(home => [
    ...found(home, new RegExp(`^${tamaruModelCodes.PIR}$`)).map(sensor => ({
      ...entry(sensor),
      udn: `${sensor.record.information.bridgeUDN}:${sensor.udn}`,
      ProductName: productName.PIR_SENSORS,
    })),
    ...found(home, /^(Sensor$|Tavrel|Sorvik)/).map(entry),
  ]),
  [actions.SELECT_VANTOR]: listing(home =>
    found(home, /^Vantor$/).map(module => ({
      ...entry(module),
      udn: `${module.udn}:sensor:switch`,
      SensorPresent: module.values.sensorPresent,
      SwitchMode: module.values.switchMode,
    })),
  ),
  [actions.SELECT_LED_DEVICES]: listing(bulbs),

  [actions.GET_FIRMWARE_VERSION_SRSS]: gate('SRSS_FW_SUPPORT'),
  [actions.GET_FIRMWARE_VERSION_SRSS_OFFSET]: gate('SO_FW_SUPPORT'),
  [actions.MOTION_NOTIFY_FW_VER_CHECK]: gate('MOTION_NOTIFY_FW_SUPPORT'),
};

export const thermostats = listing(home => found(home, /^NestThermostat$/).map(entry));

export const firmwareList = (home: Home) =>
  home.rules.keepers.map(({ device: { udn, record } }) => ({
    udn,
    devicefirmware: record.properties.firmwareVersion,
  }));
