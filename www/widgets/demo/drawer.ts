/*
 * Switches the demo's drawer between three views. Summary is shown while a timer runs and Staysafe
 * otherwise, and the button in either leads to Settings. Summary extends Staysafe, so the brand
 * class and the button are set up in one place.
 */
import { DrawerBaseView } from '../../js/app/extensions/views/drawerBase.ts';
import { drawerOf } from '../../js/app/extensions/views/drawerOf.ts';
import { getRealTime } from '../../js/app/mixins/pickerArrays.ts';
import type { Bindings } from '../../js/app/plugins/bindings.ts';
import type { DemoModel } from './model.ts';
import { Settings } from './settings.ts';
import staysafe from './templates/staysafe.hbs';
import summary from './templates/summary.hbs';
import { spanText } from './words.ts';

class Staysafe extends DrawerBaseView {
  declare model: DemoModel;
  override template = staysafe;

  override renderOnce(): void {
    this.$('footer span').addClass(this.model.bundle.brandClass);
    this.sandbox.uiInterface.showSettings(this, this.$('.button'));
  }
}

class Summary extends Staysafe {
  override template = summary;
  /**
   * A minute is added to onFor, so the minute under way counts: 0 s is shown as 60 s, and 120 s as
   * 180 s.
   */
  override bindings: Bindings = {
    '.onFor': { observe: 'onFor', show: seconds => spanText(seconds + 60) },
    '.mode': { observe: 'mode', show: mode => this.i18n('mode', mode) },
    '.actualTime': { observe: 'moveTime', show: getRealTime, markup: true },
  };
}

export class Drawer extends drawerOf({ staysafe: Staysafe, summary: Summary, settings: Settings }) {
  declare model: DemoModel;

  override render(): this {
    // The default time of -101 is no timer, so it leads to Staysafe.
    this.changeView(this.model.hasTimer ? 'summary' : 'staysafe');
    return this;
  }
}
