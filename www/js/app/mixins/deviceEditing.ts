/** Another look of edit mode than the tiles' handles: two buttons in the place of the power button. Nothing needs it. */
import '../../../css/device_editing.css';
import { View, type ViewOptions } from '../plugins/view.overrides.ts';

/**
 * Merges the event into the sandbox's own type, so that `emit` and `on` are checked for "edit".
 */
declare module '../imra/sandbox.ts' {
  interface SandboxEvents {
    edit: [view: unknown];
  }
}

type EditViewOptions = ViewOptions & { parentView: View };

export class EditView extends View {
  /**
   * Only declared: a real field would be reset to undefined after `super()`, losing what
   * `initialize` stored during it.
   */
  declare parentView: View;

  constructor(options: EditViewOptions) {
    super(options);
  }

  /**
   * A getter sits on the prototype, so it can be read while the base constructor runs. A field
   * would not be there yet.
   */
  override get events() {
    return { 'click .edit': this.gotoEditing };
  }

  override initialize({ parentView }: EditViewOptions): void {
    this.parentView = parentView;
    this.render();
  }

  override render(): this {
    this.$el.addClass('editing').html('<button type="button" class="button small edit">EDIT</button>');
    // Decided once per view. A later change of the root's class doesn't add or take away the
    // button.
    if (document.documentElement.matches('.web, .android'))
      this.$el.append('<button type="button" class="button small order">ORDER</button>');
    return this;
  }

  gotoEditing(): void {
    this.sandbox.emit('edit', this.parentView);
  }

  show(): void {
    this.$el.prop('hidden', false);
  }

  hide(): void {
    this.$el.prop('hidden', true);
  }
}

type Owner = View & { editView?: EditView; isEditing?: boolean };

/** Nothing in the app needs it. */
export const deviceEditing = {
  startEditing(this: Owner): void {
    this.$('.power').addClass('underEditView');
    // Built on the first start and kept, so repeated starts show the same element again instead of
    // appending another.
    if (!this.editView) {
      this.editView = new EditView({ model: this.model, sandbox: this.sandbox, parentView: this });
      this.$el.append(this.editView.$el);
    }
    this.editView.show();
    this.isEditing = true;
  },

  cancelEditing(this: Owner): void {
    // There is no edit view yet if editing was never started.
    this.editView?.hide();
    this.$('.power').removeClass('underEditView');
    this.isEditing = false;
  },
};
