/**
 * One page of a widget's drawer.
 *
 * Its template is rendered once. It follows the device while it can be seen: the drawer starts it when it comes on
 * the screen and stops it when it leaves, and in between nothing that it heard is heard any more.
 */
import type { TemplateDelegate } from 'handlebars';
import { closePickers } from '../../../../components/wheel_picker/open.ts';
import { View, type ViewOptions } from '../../plugins/view.overrides.ts';
import type { DaluDeviceModel } from '../models/devicemodel.ts';

export interface DrawerBaseView {
  /** Fills the page from the model. Runs whenever the page comes on the screen; `stop` follows when it leaves. */
  render(): this;
  /** Runs when the drawer turns to the page, which is not before it first opens. */
  renderOnce?(): void;
  /** Listens, with `listenTo(this.model, …)` and `listenTo(this.sandbox, …)`. What it hears ends with the page. */
  listen?(): void;
  stop?(): void;
}

// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: pages fill in the hooks of the interface
export class DrawerBaseView extends View<DaluDeviceModel> {
  declare template: TemplateDelegate;
  declare options: ViewOptions;
  declare parentView?: View;
  /** From its `render` to its `stop`. */
  declare isShown?: boolean;

  get type(): string {
    return 'drawer';
  }

  override initialize(options: ViewOptions & { parentView?: View } = {}): void {
    if (!options.sandbox) throw new Error('you need to pass the sandbox to any child views');
    this.options = options;
    this.parentView = options.parentView;
    this.model = this.sandbox.model as DaluDeviceModel;
    this.sandbox.emit('drawer.change');
  }

  initialRender(name: string): void {
    if (this.el.hasChildNodes()) return;
    this.$el.addClass(name.replace(/\s/g, '')).append(this.i18n(this.template));
  }

  startListening(): void {
    this.endListening();
    this.listen?.();
  }

  /** Nothing in the app needs it. */
  closeCallback(): void {
    this.stopView();
  }

  fetch(): Promise<void> {
    return this.model.fetchFromCache();
  }

  /** What has changed while the page couldn't be seen was not heard by it, so each showing begins afresh. */
  show(): void {
    this.isShown = true;
    this.render();
    // Rendering may have turned the drawer to another screen.
    if (!this.isShown) return;
    this.startView();
    this.checkRules();
  }

  startView(): void {
    this.sandbox.globalsettings.checkForChanges();
    this.startListening();
    this.bindModel();
  }

  stopView(): void {
    if (!this.isShown) return;
    this.isShown = false;
    closePickers();
    this.removeBackButtonCommand();
    this.endListening();
    this.stop?.();
  }

  /** For pages that have something to close themselves, when the app pauses for example. */
  onClose(): void {}

  private endListening(): void {
    this.unbindModel();
    this.stopListening();
    this.sandbox.off(undefined, undefined, this);
  }
}
