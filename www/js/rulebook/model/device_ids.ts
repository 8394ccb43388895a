/**
 * A row names its device by UDN, "uuid:Socket-1_0-123". More fields name a part of it: a module's relay
 * or sensor, or a bulb, group or sensor behind a bridge.
 */
import { sensorModelOf } from '../../common/constants/bridge_devices.ts';
import { BRIDGE } from '../../common/constants/rules.ts';
import type { DeviceRecord } from '../../common/device_record.ts';

/** The UDN of the device that answers for an id. */
export const hostOf = (deviceId: string): string => deviceId.split(':').slice(0, 2).join(':');

/** What a bulb, group or sensor is called by its bridge. */
export const partOf = (deviceId: string): string => deviceId.split(':').slice(2).join(':');

/** What that is, or else the UDN, for a listed device: rules call a sensor behind a bridge by its MAC address. */
export const nameInRules = ({ udn, mac, modelCode }: DeviceRecord['information']): string =>
  (sensorModelOf(`${modelCode}`) && mac) || udn;

export const isBehindBridge = (deviceId: string): boolean => hostOf(deviceId).toLowerCase().includes(BRIDGE);

export const isGroupId = (bulbId: string): boolean => /^\d*$/.test(bulbId);
