import { findBulb } from '../../../js/app/libs/smartDevicePlugin.ts';
import { View, type ViewOptions } from '../../../js/app/plugins/view.overrides.ts';
import { inTime } from '../../../js/common/bridge.ts';
import { infoLog } from '../../../js/common/log.ts';
import template from '../templates/edit.hbs';
import type { BulbModel } from './model.ts';

/** A bulb's section of the edit overlay. It changes nothing, and so has no model that would be saved. */
export class Edit extends View {
  override get events() {
    return { 'tap .find_bulb': this.findBulb };
  }

  override initialize({ sandbox }: ViewOptions = {}): void {
    if (!sandbox) throw new Error('you must pass the sandbox to this view.');
  }

  override render(): this {
    this.$el.append(this.i18n(template));
    return this;
  }

  /** The bulb itself shows that it was found. */
  private async findBulb(): Promise<void> {
    const { udn } = (this.sandbox.model as BulbModel).baseObject.information;
    const $button = this.$('.find_bulb').prop('disabled', true);
    try {
      await inTime('findBulb', findBulb({ udn }));
    } catch {
      infoLog('dalu_lighting', `${udn} was not found`);
    }
    $button.prop('disabled', false);
  }
}
