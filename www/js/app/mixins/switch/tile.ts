import { whole } from '../../../common/numbers.ts';
import { type SaveEnd, TileBaseView } from '../../extensions/views/tileBase.ts';
import type { Bindings } from '../../plugins/bindings.ts';
import { type CountDownTile, updateCountDown } from '../tile.countdownTimer.ts';
import template from './tile.hbs';

const SAVE_DELAY = 100;

/** The tile of everything that is only on or off: a name, a countdown, and a button. */
export class SwitchTile extends TileBaseView implements CountDownTile {
  override template = template;
  override bindings: Bindings = {
    h1: 'friendlyName',
    '.countDownTimerRule': 'countDownLabel',
  };
  declare countDownInterval?: CountDownTile['countDownInterval'];
  private isOn = false;
  /** One change at a time: taps during a save are dropped. */
  protected isBeingSaved = false;

  override get events() {
    return { 'tap .powerState': this.setState };
  }

  override listen(): void {
    this.listenTo(this.model, `change:${this.relay}`, this.changeModeButton);
    this.listenTo(this.model, 'change:ruleAutoOffTime', updateCountDown);
  }

  override render(): this {
    this.changeModeButton();
    updateCountDown.call(this);
    return this;
  }

  override afterSave(answer: unknown, end: SaveEnd): void {
    super.afterSave(answer, end);
    this.changeModeButton();
  }

  private async setState(): Promise<void> {
    if (this.isBeingSaved) return;
    this.isBeingSaved = true;
    await this.model.choose({ [this.relay]: this.nextState }, SAVE_DELAY);
    this.isBeingSaved = false;
    this.changeModeButton();
  }

  /** The attribute that the button shows and sets. */
  protected get relay(): string {
    return 'binaryState';
  }

  protected get nextState(): number {
    return this.isSwitchedOn ? 0 : 1;
  }

  /** Codes besides on and off belong to other devices and say nothing here. */
  protected get isSwitchedOn(): boolean | undefined {
    const state = whole(this.model.get('binaryState')) || 0;
    return state < 2 ? state === 1 : undefined;
  }

  protected changeModeButton(): void {
    const { isBeingSaved } = this;
    if (!isBeingSaved) this.isOn = this.isSwitchedOn ?? this.isOn;
    this.drawPower(this.isOn, isBeingSaved ? 2 : Number(this.isOn));
    this.showBusy(isBeingSaved);
  }
}
