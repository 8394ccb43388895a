import { OverlayView } from '../../../js/app/extensions/views/overlay.ts';
import template from '../templates/settings.hbs';

/** The coffee maker has nothing to set, and no control opens this. */
export class Settings extends OverlayView {
  override template = template;
}
