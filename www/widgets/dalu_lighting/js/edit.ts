import { findBulb } from '../../../js/app/libs/smartDevicePlugin.ts';
import { View, type ViewOptions } from '../../../js/app/plugins/view.overrides.ts';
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
    this.$el.empty().append(this.i18n(template));
    this.delegateEvents();
    return this;
  }

  private findBulb(): void {
    const { udn } = (this.sandbox.model as BulbModel).baseObject.information;
    findBulb({ udn }).then(
      () => infoLog('dalu_lighting', `${udn} was found`),
      () => infoLog('dalu_lighting', `${udn} was not found`),
    );
  }
}
