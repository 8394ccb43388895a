/*
 * Shows a fixed template whose one action asks, through the sandbox, for the view that the drawer
 * knows as 'settings'.
 */
import { DrawerBaseView } from '../../../js/app/extensions/views/drawerBase.ts';
import type { Events } from '../../../js/app/plugins/view.overrides.ts';
import template from '../templates/staysafe.hbs';

/** The drawer of a cooker without a timer. */
export class Staysafe extends DrawerBaseView {
  override template = template;

  override get events(): Events {
    return { 'tap .action': () => this.sandbox.emit('changeView', 'settings') };
  }
}
