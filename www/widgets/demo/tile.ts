/*
 * Runs a demo's tile around a tick each second. The tick has the model count, which reports the
 * times that the status text shows, and a timer that has run out is ended with a message. The
 * power button steps to the next mode without a timer.
 */
import $ from 'jquery';
import { ApplianceTile } from '../../js/app/mixins/appliance/tile.ts';
import { nextMode, OFF, WARM } from '../../widgets/dalu_rodododo/js/cooking.ts';
import type { DemoModel } from './model.ts';
import { spanText } from './words.ts';

/** A run of taps sends one save. */
const TAP_PAUSE = 2000;

export class Tile extends ApplianceTile<DemoModel> {
  protected get isOn(): boolean {
    return this.model.isRunning;
  }

  protected override get powerLook(): number {
    return this.isOn ? this.model.mode : OFF;
  }

  protected get status(): string {
    const { mode, isRunning, hasTimer } = this.model;
    // A mode that is neither off nor running shows its name alone.
    if (mode === OFF) return '';
    const name = this.i18n('mode', mode);
    const label = this.i18n(hasTimer ? 'labels.remaining' : 'labels.onfor');
    return isRunning ? `${name} · ${label}: ${spanText(this.model.get('moveTime'))}` : name;
  }

  override afterInitialize(): void {
    super.afterInitialize();
    const counter = setInterval(() => this.changeTimer(), 1000);
    // A plain interval outlives the view unless it is cleared here.
    this.listenTo(this.sandbox, 'stop', () => clearInterval(counter));
    this.changeTimer();
  }

  protected override addDrawer(): void {
    // The empty set leaves no element of the tile to open the drawer; setMode toggles it instead.
    if (this.model.bundle.isOpenedByPower) this.sandbox.uiInterface.setShowHideDrawer(this, $());
    else super.addDrawer();
  }

  override setDefaultFriendlyName(): void {
    super.setDefaultFriendlyName();
    if (!this.model.get('friendlyName'))
      this.model.report({ friendlyName: this.i18n('defaultFriendlyName') });
  }

  protected setMode(): void {
    // The time '0' drops a running timer, since hasTimer needs more than zero.
    this.model.cook(nextMode(this.model.mode), '0', TAP_PAUSE);
    if (this.model.bundle.isOpenedByPower) this.accordion?.toggle();
  }

  private changeTimer(): void {
    if (this.model.count()) this.endTimer();
  }

  private endTimer(): void {
    // The appliance goes on warming. Once the model holds the time 0, count no longer tells of an
    // ended timer.
    this.model.cook(WARM, 0);
    this.model.tell('finished');
  }
}
