import { PlainView } from '../../js/app/extensions/viewtype.ts';

/** The start widget of the page app's older list. */
export default class DeviceListPage extends PlainView {
  override initialize(): void {
    this.$el.append('<div data-imra-widget="dalu_router"></div>');
    this.sandbox.start(this.$el);
  }
}
