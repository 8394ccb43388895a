/*
 * Draws a switch's tile whose light and standby label follow `binaryState` as the model holds it,
 * not the state measured from power and threshold.
 */
import { SwitchTile } from '../../../js/app/mixins/switch/tile.ts';
import { powerStates } from '../../../js/common/energy.ts';
import { whole } from '../../../js/common/numbers.ts';
import template from '../templates/tile.hbs';
import type { OrlantModel } from './model.ts';

const lights: Record<number, number> = {
  [powerStates.OFF]: 0,
  [powerStates.ON]: 1,
  [powerStates.STANDBY]: 2,
};

/** A switch's tile, with a light that tells on from standby, and a drawer. */
export class Tile extends SwitchTile {
  declare model: OrlantModel;
  override template = template;

  override afterInitialize(): void {
    this.addDrawer();
    this.bindModel({ '.powerLight': { observe: 'binaryState', update: this.drawLight } });
  }

  /**
   * Standby counts as switched on.
   */
  protected override get isSwitchedOn(): boolean {
    return !this.model.isOff;
  }

  private drawLight($light: JQuery, state: unknown): void {
    // An unknown state leaves the light as it was, but the label is emptied.
    const light = lights[whole(state)];
    if (light !== undefined) $light.attr('class', `powerLight powerLight-${light}`);
    this.$('.standbyLabel').text(whole(state) === powerStates.STANDBY ? this.i18n('states.standby') : '');
  }
}
