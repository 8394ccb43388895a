import { DaluDeviceModel } from '../../../js/app/extensions/models/devicemodel.ts';
import type { Values } from '../../../js/common/device_record.ts';
import { whole } from '../../../js/common/numbers.ts';

/** A relay, and an input for a sensor. */
export class Model extends DaluDeviceModel {
  override defaults() {
    return {
      switch: 0,
      /** 1 while the sensor is not triggered. */
      sensor: 0,
      /** 0: each press turns the relay on or off. 1: it falls back by itself a moment later. */
      switchMode: 0,
      sensorPresent: 0,
      defaultFriendlyName: '',
    };
  }

  editArray = ['switchMode', 'sensorPresent'];

  override validation = {
    switch: { required: true },
    switchMode: { required: true },
    sensorPresent: { required: true },
    sensor: { required: true },
  };

  override get setCommand(): string {
    return 'SetAttributes';
  }
  override get getCommand(): string {
    return 'GetAttributes';
  }

  override mapToLocal(values: Values): Values {
    return 'Sensor' in values ? { sensor: values['Sensor'], ...values } : values;
  }

  /** Values come as numbers or as text. */
  code(name: 'switch' | 'sensor' | 'switchMode' | 'sensorPresent'): number {
    return whole(this.get(name));
  }

  get isMomentary(): boolean {
    return this.code('switchMode') !== 0;
  }
}
