import { TileBaseView } from '../app/extensions/views/tileBase.ts';
import template from '../app/mixins/appliance/tile.hbs';
import type { Bindings } from '../app/plugins/bindings.ts';
import { type DemoModel, OFF, WARM } from './model.ts';
import { spanText, tellPerson } from './words.ts';

/** A run of taps sends one save. */
const TAP_PAUSE = 2000;

export class Tile extends TileBaseView {
  declare model: DemoModel;
  override template = template;
  override bindings: Bindings = {
    h1: 'friendlyName',
    '.status': { observe: ['mode', 'time', 'moveTime'], show: () => this.status },
    '.powerState': { observe: ['mode', 'friendlyName'], update: this.changePowerButton },
  };
  private failure?: unknown;

  override get events() {
    return { 'tap .powerState': this.setSlowCooker };
  }

  override afterInitialize(): void {
    const { sandbox } = this;
    sandbox.uiInterface.setShowHideDrawer(this, this.$('.description'));
    const counter = setInterval(() => this.changeTimer(), 1000);
    sandbox.on('stop', () => clearInterval(counter));
    this.changeTimer();
  }

  /** The taps of one run fail together, and are one piece of news. */
  override failSave(reason?: unknown): void {
    if (reason !== this.failure) tellPerson(this, 'failed');
    this.failure = reason;
  }

  private get status(): string {
    const { mode, isRunning, hasTimer } = this.model;
    if (mode === OFF) return '';
    const name = this.i18n('mode', mode);
    const label = this.i18n(hasTimer ? 'labels.remaining' : 'labels.onfor');
    return isRunning ? `${name} · ${label}: ${spanText(this.model.get('moveTime'))}` : name;
  }

  private changePowerButton($button: JQuery): void {
    const { mode, isRunning } = this.model;
    $button.attr({
      class: `powerState powerState-${mode} powerState-${Number(isRunning)}`,
      role: 'switch',
      'aria-checked': `${isRunning}`,
      'aria-label': this.model.get('friendlyName'),
    });
  }

  private setSlowCooker(): void {
    this.model.cook(this.model.nextMode, '0', TAP_PAUSE).catch(this.failSave);
  }

  private changeTimer(): void {
    if (this.model.count()) this.endTimer();
  }

  private endTimer(): void {
    this.model.cook(WARM, 0).catch(this.failSave);
    tellPerson(this, 'finished');
  }
}
