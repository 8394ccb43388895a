/** A device with everything that the views offer: a tile, a peek, a drawer with an option list, and settings. */
import { DaluDeviceModel } from '../../../extensions/models/devicemodel.ts';
import { DrawerBaseView } from '../../../extensions/views/drawerBase.ts';
import { drawerOf } from '../../../extensions/views/drawerOf.ts';
import { OverlayView } from '../../../extensions/views/overlay.ts';
import { TileBaseView } from '../../../extensions/views/tileBase.ts';
import type { Bindings } from '../../../plugins/bindings.ts';
import settings from './templates/settings.hbs';
import summary from './templates/summary.hbs';
import tile from './templates/tile.hbs';

class Model extends DaluDeviceModel {
  override defaults() {
    return { binaryState: 0, level: 68, fade: 10 };
  }
}

/**
 * A tap on the power button runs setState, which changes the model, and the model's change events
 * redraw the button and update the peek. The widgets "controls" and "switch" use this class too.
 */
export class Tile extends TileBaseView {
  override template = tile;
  override bindings = { h1: 'friendlyName', '.status': 'status' };
  private isBeingSaved = false;

  override get events() {
    return { 'tap .powerState': this.setState };
  }

  /**
   * The switch widget overrides this with an empty method, and so gets the same tile without a
   * drawer.
   */
  override afterInitialize(): void {
    this.addDrawer();
  }

  override listen(): void {
    this.listenTo(this.model, 'change:binaryState', this.drawButton);
    this.listenTo(this.model, 'change:binaryState change:level', () => this.peekaboo?.updateTimer());
  }

  override render(): this {
    this.drawButton();
    return this;
  }

  private get isOn(): boolean {
    // binaryState can be the number 0 from the defaults or a string such as "1" from a device
    // record, hence the conversion.
    return Number(this.model.get('binaryState')) === 1;
  }

  private drawButton(): void {
    // The second argument is 2 while a change is being saved, and otherwise 1 for on and 0 for
    // off.
    this.drawPower(this.isOn, this.isBeingSaved ? 2 : Number(this.isOn));
    this.showBusy(this.isBeingSaved);
  }

  private async setState(): Promise<void> {
    // Further taps are dropped until the running change has ended, so two opposite orders can't
    // overlap.
    if (this.isBeingSaved) return;
    this.isBeingSaved = true;
    // isOn still holds the old state here: a lamp that is on is about to go off, so its peek
    // closes. After the model has changed, the test would mean the opposite.
    if (this.isOn) this.closePeekaboo();
    else this.openPeekaboo();
    await this.model.choose({ binaryState: this.isOn ? 0 : 1 });
    this.isBeingSaved = false;
    // The flag is no model attribute, so clearing it fires no event and the button has to be
    // redrawn by hand.
    this.drawButton();
  }
}

class Summary extends DrawerBaseView {
  override template = summary;
  override bindings: Bindings = {
    '[data-key=fade]': 'fade',
    '.value': { observe: 'fade', show: minutes => `${minutes} min` },
    '.slider': {
      observe: 'level',
      // The level also goes into a style property as a percentage, 68 as "68%", so that the styles
      // can follow the slider.
      update: ($slider, level) => $slider.val(level).css('--part', `${level}%`),
    },
  };

  override get events() {
    return {
      'input .slider': ({ target }: { target: HTMLInputElement }) =>
        this.model.choose({ level: target.value }, 500),
      'change [data-key=fade]': () => this.model.choose({ fade: this.model.get('fade') }),
    };
  }

  override renderOnce(): void {
    this.sandbox.uiInterface.showSettings(this, this.$('.openSettings'));
  }
}

class Settings extends OverlayView {
  declare model: Model;
  override template = settings;
  override bindings = { '.name': 'friendlyName' };

  override get viewName(): string {
    return 'settings noMainHeader';
  }

  override get events() {
    return {
      'tap .back, .cancel': () => this.close({ cancel: true }),
      'tap .save': this.save,
    };
  }

  /**
   * Taken before the user can type, because the name field is bound to the model and edits it
   * directly. afterClose goes back to this state.
   */
  override beforeOpen(): void {
    this.modelToSave.preserveState();
  }

  /** What was saved stays. */
  override afterClose(): void {
    this.modelToSave.undo();
  }

  private save(): void {
    // The name has to be handed to choose before close, since closing undoes whatever was not
    // saved.
    this.model.choose({ friendlyName: this.model.get('friendlyName') });
    this.close();
  }
}

const Drawer = drawerOf({ summary: Summary, settings: Settings });
const config = { groupable: true, groupOn: ['productType', 'productName'] };

export default { type: 'TileAndDrawer', styles: '', Model, Tile, Drawer, config };
