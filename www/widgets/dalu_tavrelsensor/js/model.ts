import { MotionModel } from '../../../js/app/mixins/motion/model.ts';
import type { Values } from '../../../js/common/device_record.ts';

export class Model extends MotionModel {
  override defaults() {
    return { ...super.defaults(), friendlyName: '' };
  }

  /** A camera keeps more in its name, behind a comma or a semicolon: its owner's login, for one. */
  override report(values: Values): void {
    const { friendlyName: name } = values;
    super.report(typeof name === 'string' ? { ...values, friendlyName: name.split(/[,;]/)[0] } : values);
  }
}
