import type { Values } from '../../../common/device_record.ts';
import { TileBaseView } from '../../extensions/views/tileBase.ts';
import type { Bindings } from '../../plugins/bindings.ts';
import type { Events } from '../../plugins/view.overrides.ts';
import './appliance.css';
import type { ApplianceModel } from './model.ts';
import template from './tile.hbs';

/** An appliance's tile says what its `status` and `isOn` say, whenever anything in the model changes. */
export abstract class ApplianceTile<Model extends ApplianceModel = ApplianceModel> extends TileBaseView {
  declare model: Model;
  override template = template;
  override bindings: Bindings = { h1: 'friendlyName' };
  /** From a tap on the power button until the appliance has answered. */
  protected isBeingSaved = false;

  /** The line under the name, as plain text. */
  protected abstract get status(): string;
  protected abstract get isOn(): boolean;
  /** A tap on the power button. */
  protected abstract setMode(): void;

  /** The number in the power button's class, "powerState-1". */
  protected get powerLook(): number {
    return this.isBeingSaved ? 2 : Number(this.isOn);
  }

  protected get isBusy(): boolean {
    return this.isBeingSaved;
  }

  override get events(): Events {
    return {
      'tap .powerState': () => this.isBeingSaved || this.setMode(),
    };
  }

  override render(): this {
    this.listenTo(this.model, 'change', this.draw);
    this.listenTo(this.model, 'change:friendlyName', this.setCorrectBrandCharacter);
    this.setCorrectBrandCharacter();
    this.draw();
    return this;
  }

  override afterInitialize(): void {
    this.addDrawer();
    this.parentView?.$drawerParentView?.on('pointerdown pointerup keydown', () => this.updateTimer());
  }

  override afterSave(): void {
    this.draw();
  }

  protected draw(): void {
    this.$('.status').text(this.status);
    this.$('.row-tile').toggleClass('isOn', this.isOn);
    this.drawPower(this.isOn, this.powerLook);
    this.showBusy(this.isBusy);
  }

  /** Saves what the power button chose. The button is busy and deaf until the appliance has answered. */
  protected async savePower(values: Values, delay = 100): Promise<boolean> {
    this.isBeingSaved = true;
    const saving = this.model.choose(values, delay);
    this.draw();
    const isTaken = await saving;
    this.isBeingSaved = false;
    this.draw();
    return isTaken;
  }

  /** Switching on shows the drawer's first control for a while; the next tap takes it away. A full drawer stays. */
  protected togglePeekaboo(isSwitchingOn: boolean): void {
    if (this.accordion?.isOpen) this.closePeekaboo();
    else if (isSwitchingOn) this.openPeekaboo();
  }

  /** A peek that is being used stays for another while. */
  protected updateTimer(): void {
    this.peekaboo?.updateTimer();
  }
}
