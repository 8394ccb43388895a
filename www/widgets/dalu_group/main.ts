/**
 * Bulbs that act as one.
 *
 * What a person sees is the master: one more bulb widget, with the group's id and name, whose saves come here.
 * The members are whole widgets too, and run outside the page.
 */

import { groupBy, omit, pick } from 'underscore';
import type { DaluDeviceModel } from '../../js/app/extensions/models/devicemodel.ts';
import { Proof } from '../../js/app/extensions/models/proof.ts';
import type { TileAndDrawerView } from '../../js/app/extensions/views/tileanddrawer.ts';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import { tellError } from '../../js/app/imra/ext/mediator.ts';
import type { Sandbox } from '../../js/app/imra/sandbox.ts';
import type { WidgetOptions } from '../../js/app/imra/widget_elements.ts';
import { isBridge } from '../../js/app/libs/deviceWidgets.ts';
import { isTimeout } from '../../js/app/libs/execHandler.ts';
import { type GroupView, isNewcomer, settle } from '../../js/app/libs/groups.ts';
import { type Answer, type Echo, PROVEN } from '../../js/app/libs/openCalls.ts';
import type { GroupID } from '../../js/app/libs/shellReports.ts';
import {
  addToGroup,
  refreshDevices,
  removeFromGroup,
  setGroupState,
} from '../../js/app/libs/smartDevicePlugin.ts';
import type { Component, DeviceRecord, Values } from '../../js/common/device_record.ts';
import { reportError } from '../../js/common/log.ts';
import styles from './css/dalu_group.css?inline';
import { GroupList } from './js/grouplist.ts';
import { Leaving } from './js/leaving.ts';
import { Members, startChild } from './js/members.ts';
import template from './templates/main.hbs';

declare module '../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    add: [member: DeviceRecord];
    remove: [member: DeviceRecord];
    createGroup: [GroupID];
    ungroupSandbox: [udn: string];
    destroyGroupSandbox: [GroupID];
    ungroup: [];
  }
}

/** A group as the bridge is told it: afterwards it has exactly these members. */
type GroupPayload = {
  deviceID: string[];
  deviceCapabilities: Values;
  groupName: string;
  groupID: string | number;
  groupIcon: string;
};

type Bulb = DaluDeviceModel & { readonly isFading: boolean };

const ignore = (): void => {};
const udnsOf = (records: DeviceRecord[]): string[] => records.map(({ information }) => information.udn);

export default class Group extends PlainView implements GroupView {
  static styles = styles;

  declare groupList: GroupList;
  declare private record: DeviceRecord;
  declare private members: Members;
  /** Started with the first member. */
  declare private master?: Promise<Sandbox | undefined>;
  declare private hasAskedForName?: boolean;
  /** The last change of membership. Each names all members, so it has to know what came of the one before. */
  declare private turn: Promise<unknown>;
  /** A record tells what the bridge has made of a change, or the shell is asked for one. */
  declare private proof: Proof;

  override initialize({ extendedOptions }: WidgetOptions): void {
    const { sandbox } = this;
    this.record = extendedOptions as unknown as DeviceRecord;
    this.members = new Members(sandbox, () => this.follow());
    this.groupList = new GroupList({ sandbox, parent: this, collection: this.members.models });
    this.turn = Promise.resolve();
    this.proof = new Proof(async () => {
      if (!sandbox.stopped) refreshDevices();
    });
    this.$el.addClass(this.name);
    Object.assign(sandbox, { view: this, baseObject: this.record });
    sandbox.on('add', this.add, this);
    sandbox.on('remove', ({ information }: DeviceRecord) => this.members.remove(information.udn));
    sandbox.on('deviceUpdated', this.update, this);
    sandbox.on('drawer.open', this.renderGroupList, this);
    for (const event of ['showGroupableIcon', 'hideGroupableIcon'] as const)
      sandbox.on(event, () => sandbox.groupMasterSandbox?.emit(event));
  }

  get groupName(): string {
    return String(this.record.properties['groupName']);
  }

  private get deviceList(): Sandbox {
    return this.record.component!.parentSandbox as Sandbox;
  }

  private get masterModel(): DaluDeviceModel | undefined {
    return this.sandbox.groupMasterSandbox?.model as DaluDeviceModel | undefined;
  }

  // The tile

  private async add(record: DeviceRecord): Promise<void> {
    this.master ??= this.startMaster(record);
    const member = await this.members.add(record, this.master);
    if (!member) return;
    this.sandbox.emit('global.deviceAdded', record);
    if (!this.members.areLoaded) return;
    if (this.isNew) this.createGroup();
    else if (this.members.records.some(isNewcomer)) this.updateGroup();
  }

  private async startMaster({ component: _own, ...first }: DeviceRecord): Promise<Sandbox | undefined> {
    const { information, properties, component = {} } = this.record;
    if (!properties['groupName'])
      Object.assign(properties, {
        groupName: this.i18n('grouping.defaultGroupName'),
        groupIcon: first.properties['icon'] ?? '',
      });
    properties['friendlyName'] = this.groupName;
    const record: DeviceRecord = structuredClone(first);
    record.information.udn = information.udn;
    Object.assign(record.properties, pick(properties, 'friendlyName', 'groupName', 'groupIcon'), {
      inThisGroup: this.i18n('grouping.inThisGroup'),
      // The first member's would stay for good, and excuse the silence of all.
      fwStatus: '',
    });
    // Inherited, so that it knows whether the list is being edited at the moment when it has loaded.
    record.component = Object.assign(Object.create(component), {
      groupMaster: true,
      parent: this,
    } satisfies Component);
    const master = await startChild(this.sandbox, record, this.$el);
    if (!master) return undefined;
    this.sandbox.groupMasterSandbox = master;
    const $marks = this.i18n(template);
    this.$('.tile1').append($marks.filter('.counter'));
    this.$('.tile2').first().append($marks.filter('.notDiscovered'));
    this.$el.attr('data-groupable', String(record.properties['groupable'] ?? ''));
    return master;
  }

  /** A group is there as long as one of its bulbs is, and on as long as one is. */
  private follow(): void {
    const { records, models, unavailable: count, state } = this.members;
    this.$('.counter').text(records.length);
    this.$('.tile2 > .notDiscovered').text(
      count ? this.i18n('dalu_lighting:unavailable.devices', null, { count }) : '',
    );
    if (models.length) this.masterModel?.report({ ...state, isDiscovered: count < models.length });
  }

  private renderGroupList(): void {
    this.sandbox.groupMasterSandbox?.emit('renderGroupList', this.groupList.render().$el);
  }

  /** News of a member, or of the group itself. */
  private update(record: Partial<DeviceRecord>): void {
    const { information, properties, attributes, deviceCapabilities } = record;
    const told = { ...attributes, ...deviceCapabilities };
    const before = this.members.state;
    if (properties) this.proof.take(['group']);
    if (properties?.['groupName']) this.describe(pick(properties, 'groupName', 'groupIcon'));
    if (information?.udn === this.record.information.udn) this.members.take(told);
    else if (information) this.members.update(information.udn, record);
    // It may be the last one that a call to all of them has waited for, also by being gone.
    const { activeCapability: _notRecorded, ...state } = this.members.state;
    const isNews = (value: unknown, name: string) => name in told || value !== before[name];
    this.masterModel?.takeRecord({ deviceCapabilities: pick(state, isNews) });
    this.follow();
  }

  /** Every record repeats name and picture. Only a change may get in the way of somebody who is typing. */
  private describe(values: Values): void {
    const { properties } = this.record;
    if (Object.entries(values).every(([name, value]) => properties[name] === value)) return;
    Object.assign(properties, values, { friendlyName: values['groupName'] });
    const told = { ...values, friendlyName: this.groupName };
    this.master?.then(master => (master?.model as DaluDeviceModel | undefined)?.report(told));
  }

  /** The master's model saves through this. It shows one bulb's fader, and the others' would turn them off later. */
  async save(master: DaluDeviceModel, chosen: Values, echo: () => Echo): Promise<unknown> {
    const models = this.members.models.models as Bulb[];
    const hasFaders = !('sleepFader' in chosen) && models.some(({ isFading }) => isFading);
    const values = hasFaders ? { ...chosen, sleepFader: '0:0' } : chosen;
    if (!this.record.information.bridgeUDN) return Promise.all(models.map(model => model.save(values)));
    const taken = (answer: Answer) => answer === PROVEN || this.members.take(values);
    try {
      return await setGroupState(taken, master, values, echo);
    } catch (reason) {
      for (const model of models) model.failSave(reason);
      throw reason;
    }
  }

  // Membership

  /** It was made by dragging, and the bridge doesn't know it. */
  private get isNew(): boolean {
    return this.members.records.some(({ properties }) => properties['groupCreate']);
  }

  private get bridgeUDN(): string {
    const udn =
      this.record.information.bridgeUDN || Object.keys(this.deviceList.sandboxes).findLast(isBridge);
    if (!udn) throw new Error('There is no bridge that could keep the group');
    return udn;
  }

  /** With the members that are still loading: whoever is left out leaves the group. */
  private getNativeObject(): GroupPayload {
    const { properties, deviceCapabilities } = this.masterModel!.baseObject;
    return {
      deviceID: this.members.udns,
      deviceCapabilities,
      groupName: this.groupName,
      groupID: properties['groupID'] as GroupPayload['groupID'],
      groupIcon: String(properties['groupIcon'] ?? ''),
    };
  }

  private inTurn(change: () => Promise<void>): Promise<void> {
    const changing = this.turn.then(change);
    this.turn = changing.catch(ignore);
    return changing;
  }

  private createGroup(): void {
    if (!this.hasAskedForName) this.deviceList.emit('createGroup', this.record.information.udn);
    this.hasAskedForName = true;
  }

  private async tellBridge(payload: GroupPayload, isNewGroup = false): Promise<void> {
    try {
      await addToGroup(this.bridgeUDN, payload, isNewGroup);
    } finally {
      this.proof.expect(['group']);
    }
  }

  saveGroup(groupName: string, isNewGroup = false): Promise<void> {
    return this.inTurn(async () => {
      const { records } = this.members;
      await this.tellBridge({ ...this.getNativeObject(), groupName }, isNewGroup);
      this.describe({ groupName });
      this.settle(records);
    });
  }

  warn(dissolve: () => void, text: 'message' | 'merge' = 'message'): void {
    new this.sandbox.dom.Alert({
      title: this.i18n('removeWarningDialog.title'),
      message: this.i18n(`removeWarningDialog.${text}`, null, { name: this.groupName }),
      buttonLabels: `${this.i18n('buttons.ok')},${this.i18n('buttons.cancel')}`,
      confirmCallback: dissolve,
    });
  }

  /** Bulbs were dropped on the group. */
  private updateGroup(): void {
    const { uiInterface } = this.sandbox;
    this.inTurn(async () => {
      const newcomers = this.members.records.filter(isNewcomer);
      if (!newcomers.length) return;
      const merging = groupBy(newcomers, ({ properties }) => String(properties['groupLeft'] ?? ''));
      const dissolved = Object.entries(omit(merging, '')).map(([groupID, records]) => ({
        groupID,
        leaving: new Leaving(this.deviceList, groupID, udnsOf(records), true),
      }));
      uiInterface.showSpinner({ hideOverlay: !dissolved.length });
      try {
        await this.tellBridge(this.getNativeObject());
        this.settle(newcomers);
        for (const { groupID, leaving } of dissolved) {
          uiInterface.showSpinner();
          await leaving.confirm();
          await this.removeRules(groupID);
        }
      } catch (reason) {
        tellError(reason);
        // Without an answer, only the shell can find out where they are.
        if (isTimeout(reason)) refreshDevices();
        else this.ungroupSandboxes(udnsOf(newcomers.filter(isNewcomer)));
        this.settle(newcomers);
      }
      uiInterface.hideSpinner();
    });
  }

  /** Those that have been dragged on meanwhile wait for another answer. */
  private settle(records: DeviceRecord[]): void {
    for (const record of records.filter(each => this.members.records.includes(each))) {
      settle(record);
      // The shell's record may take its time to say so, and the rules are told of this one.
      record.properties['groupName'] = this.groupName;
    }
  }

  async ungroup(udns: string[]): Promise<void> {
    if (this.isNew) return this.discard();
    return this.inTurn(async () => {
      const payload = this.getNativeObject();
      const deviceID = udns.length > 1 ? [] : payload.deviceID.filter(udn => udn !== udns[0]);
      const groupID = String(payload.groupID);
      const isOver = !deviceID.length;
      const leavers = isOver ? this.members.udns : udns;
      const leaving = new Leaving(this.deviceList, groupID, leavers, isOver);
      if (isOver) await removeFromGroup(this.bridgeUDN, payload.groupID);
      else await addToGroup(this.bridgeUDN, { ...payload, deviceID });
      // Anew: it has its own limit, of which a slow bridge leaves little.
      this.sandbox.uiInterface.showSpinner({ hideOverlay: !isOver });
      await leaving.confirm();
      this.ungroupSandboxes(leavers);
      if (isOver) await this.removeRules(groupID);
    });
  }

  /** The warning has promised it. Meanwhile nobody may leave for the rule pages. */
  private async removeRules(groupID: string): Promise<void> {
    const { uiInterface, dom } = this.sandbox;
    uiInterface.showSpinner();
    const isClean = await import('../../js/app/libs/resetRules.ts')
      .then(({ clearRulesOfGroup }) => clearRulesOfGroup(groupID))
      .catch(reportError);
    uiInterface.hideSpinner();
    if (!isClean) new dom.Alert({ message: this.i18n('rulesLeft'), buttonLabels: this.i18n('buttons.ok') });
  }

  /** The bridge has no say in this. It is told all the same, in case it made the group and its answer got lost. */
  private discard(): void {
    this.inTurn(async () => {
      await removeFromGroup(this.bridgeUDN, this.getNativeObject().groupID);
    }).catch(ignore);
    this.ungroupSandboxes(this.members.udns);
  }

  /** The shell's records may come before the bridge's answer, so some of these can be gone already. */
  ungroupSandboxes(udns: string[]): void {
    const leaving = udns.filter(udn => this.members.udns.includes(udn));
    for (const udn of leaving) {
      this.members.remove(udn);
      this.deviceList.emit('ungroupSandbox', udn);
    }
    if (leaving.length && !this.members.udns.length) this.dissolve();
  }

  private dissolve(): void {
    const { tileView } = (this.sandbox.groupMasterSandbox?.view ?? {}) as Partial<TileAndDrawerView>;
    if (tileView?.accordion?.isOpen) tileView.accordion.finishCloseAnimation();
    this.sandbox.emit('ungroup');
    this.deviceList.emit('destroyGroupSandbox', this.record.information.udn);
  }
}
