import { DaluDeviceModel } from '../../extensions/models/devicemodel.ts';

/** A relay: 0 is off, 1 is on. */
export class SwitchModel extends DaluDeviceModel {
  override defaults() {
    return {
      binaryState: 0,
      countDownLabel: '',
      /** When the device turns itself off, in Unix seconds. 0 when it doesn't. */
      ruleAutoOffTime: 0,
      defaultFriendlyName: '',
    };
  }

  override validation = { binaryState: { required: true }, ruleAutoOffTime: { required: true } };

  override get setCommand(): string {
    return 'SetBinaryState';
  }
  override get getCommand(): string {
    return 'GetBinaryState';
  }
}
