/*
 * Shows a group's members as rows, in step with a collection that is filled elsewhere, and turns a
 * tap on a row's button into a request to ungroup. A model that enters the collection gets a row
 * view, kept in a map under that model; one that leaves has its view removed. Removal takes the
 * long way round: the list asks its parent to ungroup, and a row goes only when its model has left
 * the collection. A flag ignores further taps while such a request is running.
 */
import type Backbone from 'backbone';
import type { GroupView } from '../../../js/app/libs/groups.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import { type Model, View, type ViewOptions } from '../../../js/app/plugins/view.overrides.ts';
import { isTrue } from '../../../js/common/flags.ts';
import { reportError } from '../../../js/common/log.ts';
import rowTemplate from '../templates/groupitem.hbs';
import template from '../templates/grouplist.hbs';

/** Fewer bulbs are no group. */
const SMALLEST = 2;

class GroupItem extends View {
  override bindings: Bindings = {
    '.groupItemName': 'friendlyName',
    '.deleteBtn': {
      observe: 'friendlyName',
      update: ($button, name) => $button.attr('aria-label', this.i18n('label.remove', null, { name })),
    },
    '.parent': {
      observe: 'isDiscovered',
      update: ($row, isThere) => $row.toggleClass('notDiscovered', !isTrue(isThere)),
    },
    '.itemAvailable': {
      observe: 'isDiscovered',
      show: isThere => (isTrue(isThere) ? '' : this.i18n('label.unavailable')),
    },
  };

  override get tagName(): string {
    return 'li';
  }

  override render(): this {
    this.$el.append(this.i18n(rowTemplate));
    this.bindModel();
    return this;
  }
}

type Parent = Pick<GroupView, 'ungroup' | 'warn'>;
type Options = ViewOptions & { parent?: Parent };

/** A group's members, each with a button that takes it out. The same list stands in the drawer and in the editor. */
export class GroupList extends View {
  declare collection: Backbone.Collection<Model>;
  declare private parent: Parent;
  private readonly itemViews = new Map<Model, View>();
  private isRemoving = false;

  constructor(options: Options) {
    super(options);
  }

  override get className(): string {
    return 'dalu_group_grouplist';
  }

  override initialize({ parent }: Options): void {
    if (!parent) throw new Error('you must define the parent view for this sub view');
    this.parent = parent;
    this.$el.append(this.i18n(template));
    this.listenTo(this.collection, 'add', this.addRow);
    this.listenTo(this.collection, 'remove', this.removeRow);
  }

  override render(): this {
    const kind = this.sandbox.groupMasterSandbox?.model.get('inThisGroup');
    this.$('.hd_groupedDevices').text(
      kind === 'Lightbulbs'
        ? this.i18n('header.groupedBulbs')
        : `${kind} ${this.i18n('dalu_edit_device:headers.groupSubHeader')}`,
    );
    // Appending an element that is already in the list moves it, so each call restores the
    // collection's order: with A and C shown, adding B appends A, B, C. Every model needs its
    // entry in the map by then, which is why addRow stores the row before it renders.
    this.$('ul').append(this.collection.map(model => this.itemViews.get(model)!.el));
    return this;
  }

  private addRow(model: Model): void {
    const ItemView = model.sandbox.config?.groupList ?? GroupItem;
    const row = new ItemView({ sandbox: this.sandbox, model });
    row.render();
    // Attached from here, so that a row view from a widget's config gets the same removal as the
    // default one.
    row.delegate('tap', '.deleteBtn', () => this.removeStart(model));
    this.itemViews.set(model, row);
    this.render();
  }

  private removeRow(model: Model): void {
    this.itemViews.get(model)?.remove();
    this.itemViews.delete(model);
  }

  private removeStart(member: Model): void {
    if (this.isRemoving) return;
    if (this.collection.length > SMALLEST) this.removeSend(member);
    else this.parent.warn(() => this.removeSend(member));
  }

  private async removeSend(member: Model): Promise<void> {
    // Another phone may have been quicker than the person's answer to the warning.
    if (!this.itemViews.has(member)) return;
    const { uiInterface } = this.sandbox;
    // Counted anew, as the group may have changed while the warning was open. Of three members one
    // leaves; of two both do.
    const leaving = this.collection.length > SMALLEST ? [member] : this.collection.models;
    // Copied before the wait, because the collection's own array shrinks as members go.
    const udns = leaving.map(model => String(model.id));
    this.isRemoving = true;
    // A group takes its rules along, and nobody may leave for the rule pages meanwhile.
    uiInterface.showSpinner({ hideOverlay: udns.length === 1 });
    try {
      await this.parent.ungroup(udns);
      if (udns.length === 1) this.showRemoveDialog(member);
    } catch (reason) {
      reportError(reason);
    }
    // Reached after a failure too, since the catch swallows it; otherwise later taps would stay
    // ignored.
    this.isRemoving = false;
    uiInterface.hideSpinner();
  }

  private showRemoveDialog(member: Model): void {
    new this.sandbox.dom.Alert({
      title: this.i18n('ungroupedDialog.title'),
      message: `${member.get('friendlyName')} ${this.i18n('ungroupedDialog.message')}`,
      buttonLabels: this.i18n('buttons.ok'),
    });
  }
}
