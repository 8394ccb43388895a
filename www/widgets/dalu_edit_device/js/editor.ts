import type { FormValidation } from '../../../js/app/extensions/ui/formvalidation.ts';
import { OverlayView } from '../../../js/app/extensions/views/overlay.ts';
import type { WidgetConfig } from '../../../js/app/extensions/views/tileanddrawer.ts';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { pictureOf } from '../../../js/app/libs/picture.ts';
import type { View } from '../../../js/app/plugins/view.overrides.ts';

/** What the device list sends with "edit:start". */
export interface EditStart extends Pick<WidgetConfig, 'edit' | 'groupEdit'> {
  /** Of the device's widget, or of the group's. */
  sandbox: Sandbox;
  isGroup?: boolean;
  /** The group was formed a moment ago, and gets its first name. */
  createGroup?: boolean;
}

/** Checks the form when it is saved, not while somebody types. */
const BUTTON_MODE = 2;

/** What editors have in common: a picture, a name, and two buttons. They run in the sandbox of what they edit. */
export abstract class Editor extends OverlayView {
  override name = 'dalu_edit_device';
  declare parent: View;
  declare mainSandbox: Sandbox;
  declare protected formValidation: FormValidation;

  override get viewName(): string {
    return 'dalu_edit_device noMainHeader';
  }

  override get events(): View['events'] {
    return {
      'tap .icon_container': this.showIconPopup,
      'tap .validation-btn.cancel-btn': this.cancel,
      'tap .validation-btn.done-btn': this.save,
      'submit .name_container': this.submit,
    };
  }

  abstract save(): void;

  cancel(): void {
    this.leave({ cancel: true });
  }

  /** Unlike the back button, this ends the list's edit mode too. */
  protected leave(how: { cancel?: boolean } = {}): void {
    if (!this.isOnScreen) return;
    this.sandbox.uiInterface.dismissSettings(this, how);
    this.sandbox.emit('global.editing:stop');
  }

  protected bindValidation(): void {
    this.formValidation = new this.sandbox.FormValidation();
    this.formValidation.bind(this, {}, BUTTON_MODE);
  }

  /** Without an address, the picture is the tile's, which may have several to choose from, or that of the classes. */
  protected showPicture(address: unknown, defaultClass = ''): void {
    const picture = pictureOf(address);
    const widget = this.sandbox.view as View | undefined;
    const drawing = widget?.$('.row-tile .tile1 .icon').css('--icon') ?? '';
    this.$('.icon_container .icon')
      .toggleClass(`defaultIcon ${defaultClass}`, !picture)
      .css({ 'background-image': picture, '--icon': drawing });
  }

  private showIconPopup(): void {
    new this.sandbox.dom.Alert({
      message: this.i18n('messages.iconChangeDisabledMessage'),
      buttonLabels: this.i18n('buttons.ok'),
    });
  }

  /** The keyboard's own "done", after which it has nothing more to do. */
  private submit(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    this.$('#editFriendlyName').trigger('blur');
    this.save();
  }
}
