import { OverlayView } from '../../extensions/views/overlay.ts';
import type { Events } from '../../plugins/view.overrides.ts';
import type { ApplianceModel } from './model.ts';

/** A screen of an appliance over the whole app, with the brand's logo and a button `.cancel` in its footer. */
export class ApplianceOverlay<Model extends ApplianceModel = ApplianceModel> extends OverlayView {
  declare model: Model;

  override get viewName(): string {
    return 'settings noMainHeader appliance';
  }

  override get events(): Events {
    return { 'tap .cancel': () => this.goBack() };
  }

  override render(): this {
    if (this.model.has('brandName')) this.setBrandFooter();
    return this;
  }

  goBack(): void {
    this.sandbox.uiInterface.dismissSettings(this, { cancel: true });
  }
}
