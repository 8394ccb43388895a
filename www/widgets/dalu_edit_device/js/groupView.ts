import type { DaluDeviceModel } from '../../../js/app/extensions/models/devicemodel.ts';
import type { EditSection } from '../../../js/app/extensions/views/tileanddrawer.ts';
import { tellError } from '../../../js/app/imra/ext/mediator.ts';
import type { GroupView } from '../../../js/app/libs/groups.ts';
import { bulbPictureClass } from '../../../js/app/libs/picture.ts';
import type { Rules } from '../../../js/app/libs/validation.ts';
import { Model } from '../../../js/app/plugins/view.overrides.ts';
import template from '../templates/group.hbs';
import { Editor } from './editor.ts';
import { nameRules } from './name_rules.ts';

/** The editor of a group. It runs in the group's sandbox. */
export class GroupEditor extends Editor {
  declare createGroup?: boolean;
  /** What the members' widget shows in the place of the member list. */
  private section?: EditSection;
  private givenName = '';
  private isSaving = false;
  private isFinished = false;

  override template = template;
  override bindings = { '#editFriendlyName': 'friendlyName', 'header h1': 'friendlyName' };

  private get group(): GroupView {
    return this.sandbox.view as GroupView;
  }

  private get master(): DaluDeviceModel {
    return this.sandbox.groupMasterSandbox!.model as DaluDeviceModel;
  }

  private get isRenamed(): boolean {
    return this.model.get('friendlyName') !== this.givenName;
  }

  override afterRender(): void {
    this.createModel();
    this.renderGroupList();
    this.showPicture(this.master.get('groupIcon'), bulbPictureClass(this.master.baseObject));
    this.bindValidation();
    this.listenTo(this.model, 'change', () => this.master.set(this.model.pick('friendlyName')));
    this.listenTo(this.sandbox, 'ungroup', this.afterSave);
  }

  /** However it is closed, by the back button and a lost network too: what isn't saved is cancelled. */
  override backClose(): void {
    if (!this.isFinished) this.clear();
  }

  override afterClose(): void {
    this.section?.stopListening();
    // The group goes on using it.
    this.group.groupList.$el.detach();
  }

  /** The master keeps its own rules. The name that a group came with may stay: in most languages it breaks ours. */
  private createModel(): void {
    this.givenName = this.group.groupName;
    this.model = Object.assign(new Model({ friendlyName: this.givenName }), {
      validation: (): Rules => ({ friendlyName: this.isRenamed ? nameRules(this.sandbox) : [] }),
    });
  }

  private renderGroupList(): void {
    const { sandbox } = this;
    const { groupList } = this.group;
    const Section = sandbox.groupMasterSandbox!.config?.groupEdit?.View;
    if (Section) this.section = new Section({ sandbox, parent: this, collection: groupList.collection });
    const view = this.section ?? groupList;
    view.render();
    this.$('.basics').after(view.$el);
  }

  async save(): Promise<void> {
    if (this.isSaving || this.isFinished) return;
    if (this.formValidation.validate() ?? this.section?.formValidation?.validate()) return;
    const { createGroup, sandbox } = this;
    this.isSaving = true;
    sandbox.uiInterface.showSpinner();
    try {
      await Promise.all([
        this.section?.save?.(),
        (createGroup || this.isRenamed) && this.group.saveGroup(this.model.get('friendlyName'), createGroup),
      ]);
      this.afterSave();
    } catch (reason) {
      this.cancel();
      tellError(reason);
    }
    sandbox.uiInterface.hideSpinner();
  }

  private afterSave(): void {
    if (this.isFinished) return;
    this.finish();
    this.sandbox._parent?.emit('finishGroup');
    this.leave();
  }

  private clear(): void {
    const { sandbox } = this;
    this.finish();
    if (this.createGroup && !sandbox.stopped)
      this.group.ungroup(Object.keys(sandbox.sandboxes)).catch(tellError);
  }

  /** The tile shows the name that the bridge has. */
  private finish(): void {
    this.isFinished = true;
    this.stopListening(this.model);
    this.master.report({ friendlyName: this.group.groupName });
  }
}
