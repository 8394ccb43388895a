import type { DaluDeviceModel } from '../../../js/app/extensions/models/devicemodel.ts';
import type { EditSection, WidgetConfig } from '../../../js/app/extensions/views/tileanddrawer.ts';
import { isApplianceWidget } from '../../../js/app/libs/deviceWidgets.ts';
import { bulbPictureClass } from '../../../js/app/libs/picture.ts';
import { preventTap } from '../../../js/app/plugins/gestures.ts';
import { isAway } from '../../../js/common/whereabouts.ts';
import template from '../templates/main.hbs';
import { Editor } from './editor.ts';
import { Model } from './model.ts';

/** The editor of one device. */
export class View extends Editor {
  declare model: Model;
  declare edit?: WidgetConfig['edit'];
  private isSaving = false;

  override template = template;
  override bindings = {
    '#editFriendlyName': 'friendlyName',
    '.icon_container': {
      observe: 'icon',
      update: (_$row: JQuery, icon: unknown) => this.showPicture(icon, this.imageName),
    },
  };

  override get events() {
    return {
      ...super.events,
      'focusin #editFriendlyName': () => this.updateFocus(true),
      'focusout #editFriendlyName': this.leaveName,
      'tap .reset_container': this.loadResetPage,
    };
  }

  private get device(): DaluDeviceModel {
    return this.sandbox.model as DaluDeviceModel;
  }

  /** What the device's widget has added to the editor. */
  private get section(): EditSection | undefined {
    return this.edit?.view;
  }

  private get isBulb(): boolean {
    return this.sandbox.name === 'dalu_lighting';
  }

  /** Cameras are named in an app of their own. */
  private get isCamera(): boolean {
    return this.sandbox.name === 'dalu_tavrelsensor';
  }

  private get imageName(): string {
    return this.isBulb ? bulbPictureClass(this.device.baseObject) : '';
  }

  override afterRender(): void {
    this.createModel();
    this.createChildViews();
    this.showIdentifier();
    this.updateFocus(false);
    this.$('#editFriendlyName, .reset_container').prop('disabled', this.isCamera);
    this.bindValidation();
  }

  override beforeOpen(): void {
    this.listenTo(this.device, 'change:friendlyName', this.followName);
  }

  override afterOpen(): void {
    this.sandbox.isZiziziDevice = isApplianceWidget(this.sandbox.name);
  }

  override listen(): void {
    this.listenTo(this.sandbox, 'launch:errorPopup', this.showErrorPopup);
  }

  override afterClose(): void {
    this.section?.stopListening();
  }

  private createModel(): void {
    const { baseObject } = this.device;
    this.model = new Model(
      { ...this.device.pick('friendlyName', 'icon'), pluginID: baseObject.information['pluginID'] },
      { sandbox: this.sandbox, baseObject },
    );
  }

  /** Save sends the name, also when nobody has touched it. */
  private followName(device: DaluDeviceModel, friendlyName: string): void {
    if (this.model.get('friendlyName') === device.previous('friendlyName')) this.model.set({ friendlyName });
  }

  private createChildViews(): void {
    if (!this.edit) return;
    const view = new this.edit.View({ sandbox: this.sandbox, parent: this });
    this.edit.view = view;
    view.render();
    if (this.isBulb) this.$('.ID_label').before(view.$el);
    else this.$('.basics').after(view.$el);
  }

  /** Both the identifier and a bulb's check are for finding the device, which takes being at home. */
  private showIdentifier(): void {
    const isRemote = isAway();
    const { mac, ssid } = this.device.baseObject.information;
    this.$('.ssid').text(String((this.isBulb ? mac : ssid) ?? ''));
    this.$('.ID_container').prop('hidden', isRemote);
    this.$('.ID_container, .ID_label').toggleClass('checkChange', this.isBulb && !isRemote);
  }

  private updateFocus(hasFocus: boolean): void {
    this.sandbox.lastFocusInput = hasFocus;
  }

  /** A tap on a row that leads to another screen only ends the typing. */
  private leaveName({ originalEvent }: JQuery.TriggeredEvent): void {
    this.updateFocus(false);
    const next = (originalEvent as FocusEvent | undefined)?.relatedTarget as Element | undefined;
    if (next?.matches(':has(> .icon-forward)')) preventTap();
  }

  private loadResetPage(): void {
    const { sandbox, model, section } = this;
    if (sandbox.lastFocusInput || this.isCamera || this.isSaving) return;
    this.mainSandbox.emit('edit:reset', { sandbox, model, modelFromWidget: section?.model ?? '' });
  }

  // Saving

  async save(): Promise<void> {
    if (this.isSaving || this.getValidationErrors()) return;
    const { section, model } = this;
    const friendlyName: string = model.get('friendlyName');
    section?.model?.set({ friendlyName });
    const values = { ...section?.model?.pick(section.model.editArray ?? []), friendlyName };
    const parts = [section, ...Object.values(section?.childViews ?? {})];
    this.isSaving = true;
    try {
      const saving = parts.map(part => part?.save?.());
      this.sandbox.uiInterface.showSpinner();
      await Promise.all([...saving, this.send(values)]);
      this.afterSave();
    } catch {
      this.failHandler();
    } finally {
      this.isSaving = false;
    }
  }

  private getValidationErrors(): unknown {
    return this.formValidation.validate() ?? this.section?.formValidation?.validate();
  }

  private async send(values: Record<string, unknown>): Promise<void> {
    // A camera's name holds more than the app shows, which sending it would cut off.
    if (this.isCamera) return;
    await this.device.save(values, { wait: true });
  }

  private afterSave(): void {
    this.sandbox.uiInterface.hideSpinner();
    this.leave();
  }

  /** Also when the editor was closed meanwhile: the person must not believe in a name that the device lacks. */
  private failHandler(): void {
    const { friendlyName } = this.device.baseObject.properties;
    for (const model of [this.model, this.section?.model]) model?.set({ friendlyName });
    this.sandbox.uiInterface.hideSpinner();
    this.showErrorPopup('Edit');
  }

  private showErrorPopup(type: 'Edit' | 'Reset'): void {
    new this.sandbox.dom.Alert({
      message: this.i18n(`messages.errorMessage${type}`),
      buttonLabels: this.i18n('buttons.ok'),
    });
  }
}
