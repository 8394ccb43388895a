import { View } from '../../../js/app/plugins/view.overrides.ts';
import template from '../templates/edit.hbs';

/** A camera's settings are in its own app. */
export class Edit extends View {
  override get events() {
    return { 'tap .advanceOptions_container': () => this.sandbox.emit('check:tavrelApp') };
  }

  override render(): this {
    this.$el.append(this.i18n(template));
    return this;
  }
}
