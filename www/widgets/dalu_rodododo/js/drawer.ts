/*
 * Chooses between the drawer's views by the cooker's state, and starts listening for changes of
 * its mode and time. The settings open when another view emits 'changeView' with their key.
 */
import { drawerOf } from '../../../js/app/extensions/views/drawerOf.ts';
import type { Model } from './model.ts';
import { Settings } from './settings.ts';
import { Staysafe } from './staysafe.ts';
import { Summary } from './summary.ts';

export class Drawer extends drawerOf({ staysafe: Staysafe, summary: Summary, settings: Settings }) {
  declare model: Model;

  override render(): this {
    // Both are needed: minutes left on a cooker that is off still lead to staysafe.
    this.changeView(this.model.isCooking && this.model.hasTimer ? 'summary' : 'staysafe');
    return this;
  }

  override changeViewListener(): void {
    this.listenTo(this.model, 'change:mode change:time', this.sync);
  }
}
