/** What the device data interface and the cloud service tell each other. */

import type { Values } from '../../../common/device_record.ts';
import { envelope, request } from '../../../common/envelopes.ts';
import { escapeMarkup } from '../../../common/text.ts';
import { textIn, writeXml } from '../../../common/xml.ts';
import type { DeviceModel } from './device_model.ts';

/** A message for one device, which the cloud service only hands on. */
const toDevice = (macAddress: string, recipientId: string, message: object): string =>
  request([envelope({ recipientId, macAddress }, message)]);

export function actionMessage(model: DeviceModel, command: string, data: Values): string {
  const { pluginId, macAddress } = model.attributes;
  const accepted = typeof model.validation === 'function' ? model.validation() : model.validation;
  let payload: Values = model.mapToRemote?.({ ...data }) ?? data;
  if (model.setCommand === 'SetAttributes') {
    const attribute = Object.entries(payload)
      .filter(([name]) => accepted && name in accepted)
      .map(([name, value]) => ({ name, value }));
    payload = { attributeLists: { _action: 'SetAttributes', attribute } };
  }
  const { BinaryState: status, ...others } = payload;
  const message = /set/i.test(command) ? 'pluginSetDeviceStatus' : 'pluginDeviceStatus';
  return toDevice(macAddress, '', { [message]: { plugin: { ...others, pluginId, macAddress, status } } });
}

export function blobMessage({ attributes }: DeviceModel, action: string, filterType: unknown): string {
  const { plugId, macAddress } = attributes;
  const message = /get/i.test(action) ? 'getBlobStorage' : 'setBlobStorage';
  const attributeLists = { _action: action, attribute: { name: 'FilterType', value: filterType } };
  return toDevice(macAddress, plugId, {
    [message]: { plugin: { pluginId: plugId, macAddress, attributeLists } },
  });
}

export function readingsMessage(record: Element): string {
  const macAddress = textIn(record, 'macAddress');
  return toDevice(macAddress, textIn(record, 'pluginId'), { getPluginDetails: { plugin: { macAddress } } });
}

/** A device's answer by its elements, each with the name that the cloud's device list has for it. */
const device = {
  recipientId: 'pluginId',
  macAddress: 'macAddress',
  status: 'status',
  BinaryState: 'status',
  statusTS: 'statusTS',
  dbVersion: 'dbVersion',
  friendlyName: 'friendlyName',
  rOverriden: '',
  modelCode: 'modelCode',
  firmwareVersion: 'firmwareVersion',
  signalStrength: 'signalStrength',
  fwUpgradeStatus: 'fwUpgradeStatus',
  eventDuration: 'eventDuration',
  cookedTime: 'cookedTime',
};

/** The same for an energy monitor, with the names of its readings. */
const energyMonitor = {
  macAddress: 'macAddress',
  recipientId: 'pluginId',
  friendlyName: 'friendlyName',
  status: 'status',
  BinaryState: 'status',
  refreshTimer: 'refreshTimer',
  dayOfConsumption: 'dayOfConsumption',
  powerNow: 'instantaneousPower',
  tttOn: 'todayTotalTimeOn',
  hrsConnected: 'timeConnected',
  stateChangeTS: 'stateChangeTS',
  avgPowerON: 'avgPowerON',
  powerThreshold: 'powerThreshold',
  todayTotalKwh: 'todayTotalKWH',
  onFor: 'lastONFor',
  past14DaysKwh: 'past14DaysKWH',
  past14TotalTime: 'past14TotalTime',
  EnergyPerUnitCost: 'energyPerUnitCost',
  Currency: 'currency',
};

const copy = ({ nodeName, children, textContent }: Element): string => {
  const content = children.length ? Array.from(children, copy).join('') : escapeMarkup(textContent ?? '');
  return `<${nodeName}>${content}</${nodeName}>`;
};

/** A device's answer, made from its record in the cloud's device list, and its readings if it has any. */
export function answerFrom(record: Element, readings?: Document): string {
  const fields = Object.entries(readings ? energyMonitor : device).map(([name, source]) => {
    const isOwn = !readings || name === 'friendlyName';
    return [name, source && textIn(isOwn ? record : readings, source)];
  });
  const attributes = Array.from(record.querySelectorAll(':scope > attributeLists'), copy);
  return `<plugins><plugin>${writeXml(Object.fromEntries(fields))}${attributes.join('')}</plugin></plugins>`;
}
