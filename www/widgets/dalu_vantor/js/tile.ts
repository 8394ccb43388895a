/*
 * Shows the relay as a switch, with a line of text about the sensor or the wiring. The model's
 * codes decide both, and the binding redraws the text when one of its three attributes changes.
 * For a momentary relay seen from afar, the tile itself sets the switch back to 0.
 */
import { SwitchTile } from '../../../js/app/mixins/switch/tile.ts';
import template from '../templates/tile.hbs';
import type { Model } from './model.ts';

/** Away from home nobody reports that a momentary relay has fallen back. It has, after so many milliseconds. */
const MOMENT = 500;

export class Tile extends SwitchTile {
  declare model: Model;
  override template = template;
  private falling?: ReturnType<typeof setTimeout>;

  override afterInitialize(): void {
    this.bindModel({
      '.status': { observe: ['sensor', 'switchMode', 'sensorPresent'], show: this.statusText },
    });
  }

  protected override get relay(): string {
    return 'switch';
  }

  protected override get isSwitchedOn(): boolean {
    return this.model.code('switch') !== 0;
  }

  /**
   * A momentary relay is only ever switched on, since it falls back by itself.
   */
  protected override get nextState(): number {
    return this.model.isMomentary ? 1 : super.nextState;
  }

  protected override changeModeButton(): void {
    super.changeModeButton();
    // Each change drops the earlier timer, so an old one can't end a newer press too soon.
    clearTimeout(this.falling);
    if (this.isRemote && this.model.isMomentary && this.isSwitchedOn && !this.isBeingSaved)
      this.falling = setTimeout(() => this.model.report({ switch: 0 }), MOMENT);
  }

  private statusText(): string {
    const { model } = this;
    // A sensor that is present hides the mode: code 1, not triggered, gives text 2, and code 0
    // gives text 3.
    if (model.code('sensorPresent') === 1) return this.i18n('state', model.code('sensor') === 1 ? 2 : 3);
    return this.i18n('state', model.isMomentary ? 1 : 0);
  }
}
