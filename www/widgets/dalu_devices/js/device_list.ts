import $ from 'jquery';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { fillIn, merge, withState } from '../../../js/app/libs/deviceRecords.ts';
import { checkWidget, chooseWidget, isBridge } from '../../../js/app/libs/deviceWidgets.ts';
import type { GroupView } from '../../../js/app/libs/groups.ts';
import { hearRecord } from '../../../js/app/libs/openCalls.ts';
import type { GroupID, Update } from '../../../js/app/libs/shellReports.ts';
import { refreshDevices } from '../../../js/app/libs/smartDevicePlugin.ts';
import { type Component, type DeviceRecord, isHidden } from '../../../js/common/device_record.ts';
import { isTrue } from '../../../js/common/flags.ts';
import { Bridges } from './bridges.ts';
import { Entries } from './entries.ts';
import { Newcomers } from './newcomers.ts';
import { ListOrder } from './order.ts';
import { SCREENFUL } from './turns.ts';

declare module '../../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    'global.reset': [];
    'global.deviceAdded': [record: DeviceRecord, widgets?: Record<string, DeviceRecord>];
    'global.deviceRemoved': [{ udn: string }, widgets?: Record<string, DeviceRecord>];
  }
}

const GROUP_WIDGET = 'dalu_group';
const MEMBER_WIDGET = 'dalu_lighting';

/** A group that has left the list has still to tell its editor, which has to slide away. */
const GROUP_GRACE = 1_000;

/**
 * The list: from the records of the shell to the widgets that show them.
 *
 * A record goes to its device's entry, which stands in the list itself or, for a member, is the one of its group.
 * The order is that of `order`; elements follow it, and nobody asks them.
 */
export class DeviceList {
  readonly entries: Entries;
  readonly bridges: Bridges;
  readonly order = new ListOrder();
  private readonly newcomers = new Newcomers();
  /** Devices that have left and not come back. The shell's first answer may be older than that. */
  private readonly departed = new Set<string>();
  private complaints = new Set<string>();

  constructor(
    private readonly sandbox: Sandbox,
    private readonly $el: JQuery,
    private readonly options: {
      /** What widgets read when they start is known. */
      ready: Promise<unknown>;
      /** Something has come or gone. */
      changed(): void;
      /** The device is away because it gets new firmware. */
      isUpdating(udn: string): boolean;
      /** The list is being edited, and what comes now takes part in that. */
      isEditing(): boolean;
    },
  ) {
    this.entries = new Entries(sandbox, options.ready, () => {
      this.arrange();
      options.changed();
    });
    this.bridges = new Bridges(sandbox, this.entries, $el);
  }

  /** Lists what the shell knows at the start. What it has reported in the meantime stays. */
  start(records: DeviceRecord[]): void {
    const place = (record?: DeviceRecord) =>
      this.order.placeOf(String(record?.properties?.['groupID'] || record?.information?.udn));
    // The widgets start in this order, and those at the top are seen first.
    for (const record of [...records].sort((one, other) => place(one) - place(other)))
      this.tryTo(() => {
        const { information } = withState(merge(record));
        const known = this.sandbox.widgets[information.udn] ?? this.sandbox.bridges[information.udn];
        if (known) this.add(fillIn(known, record));
        else if (information.udn && !this.departed.has(information.udn)) this.add(record);
      });
  }

  /** Something that is listed and has changed, or something new, unless a person has hidden it. */
  add(record: DeviceRecord): void {
    const { udn } = record.information;
    const place = this.entries.placeOf(udn);
    this.sandbox.emit('deviceUpdated', record);
    if (isBridge(udn)) this.bridges.update(record);
    else if (place) this.follow(udn, place, record);
    else if (!isHidden(record)) this.tryTo(() => this.show(merge(record)));
  }

  update(record: Update): void {
    const udn = record.information?.udn;
    if (!udn) return;
    const wasListed = this.entries.placeOf(udn);
    // Without its properties a record doesn't say whether the device is hidden, nor what it is called.
    if (record.properties || wasListed || isBridge(udn)) this.add(record as DeviceRecord);
    // Who was hidden and is back may have told only what has changed.
    if (!wasListed && isTrue(record.properties?.['hide']) && this.entries.placeOf(udn)) refreshDevices();
  }

  remove(answer: { udn: string }): void {
    const { udn } = answer;
    const place = this.entries.placeOf(udn);
    if (this.options.isUpdating(udn)) return;
    this.departed.add(udn);
    if (place) this.takeOut(answer, place);
  }

  /** A person has reset the device. As a member of a group it stays there. */
  removeTile(answer: { udn: string }): void {
    if (this.entries.has(answer.udn)) this.remove(answer);
  }

  /** A person has hidden a device or a group. It comes back when the shell reports it as active. */
  hide({ udn }: { udn: string | GroupID }): void {
    const key = String(udn);
    for (const hidden of this.entries.devicesOf(key)) this.departed.add(hidden);
    this.entries.remove(key);
  }

  /** The group is dissolved, and its members stand for themselves again. */
  removeGroup(groupID: GroupID): void {
    const key = String(groupID);
    for (const record of this.release(key, GROUP_GRACE)) this.showAgain(record);
  }

  /** A group widget has let a member go. */
  takeBack(udn: string): void {
    const record = this.sandbox.widgets[udn];
    if (!record || this.entries.placeOf(udn) === udn) return;
    this.entries.forgetDevice(udn);
    this.showAgain(record);
  }

  /** The tiles with their keys, from the top. */
  get tiles(): [key: string, element: HTMLElement][] {
    return [...this.entries.elementsByKey]
      .filter(([key]) => !isBridge(key))
      .sort(([one], [other]) => this.order.placeOf(one) - this.order.placeOf(other));
  }

  /** The widgets that the top of the list is made of. */
  get firstWidgets(): string[] {
    const names = this.tiles.slice(0, SCREENFUL).flatMap(([key]) => {
      const record = this.sandbox.widgets[key];
      return record ? String(record.information['widgetToLoad']) : [GROUP_WIDGET, MEMBER_WIDGET];
    });
    return [...new Set(names)];
  }

  /** A person has dragged a tile to the place of another. */
  move(key: string, to: string): void {
    this.order.move(key, to);
    this.arrange();
  }

  /** A person has dropped a bulb or a group on another. */
  group(dropped: string, target: string): void {
    const areGroups = () =>
      [dropped, target].every(key => this.entries.has(key) && !this.sandbox.widgets[key]);
    const merge = () => {
      // Another phone may have been quicker than the person's answer.
      if (areGroups()) this.join(dropped, target, { groupLeft: dropped });
    };
    if (areGroups())
      this.entries.withSandbox(dropped, ({ view }) => (view as GroupView).warn(merge, 'merge'));
    else this.join(dropped, target);
  }

  /** The group stands where the target was, and tells the bridge. */
  private join(dropped: string, target: string, more?: DeviceRecord['properties']): void {
    const existing = [target, dropped].find(key => !this.sandbox.widgets[key]);
    const options = {
      groupID: existing ?? Math.floor(Date.now() / 1000),
      groupOrder: this.order.placeOf(target),
      [existing ? 'groupUpdate' : 'groupCreate']: true,
      ...more,
    };
    if (existing === dropped) this.order.move(dropped, target);
    const joining = [target, dropped].filter(key => key !== existing).flatMap(key => this.release(key));
    for (const record of joining) {
      this.newcomers.join(record, options);
      this.tryTo(() => this.show(record));
    }
    // At once: a list that is too short for a moment scrolls the group out of sight.
    this.arrange();
  }

  reset(): void {
    this.entries.clear();
    this.bridges.clear();
    this.sandbox.emit('global.reset');
  }

  /** News of what is listed. Another app may have taken a device into a group, or out of one. */
  private follow(udn: string, place: string, news: Update): void {
    const known = this.sandbox.widgets[udn];
    const record = known ? this.newcomers.filter(known, news) : news;
    const newPlace = known && record.properties ? String(record.properties['groupID'] || udn) : place;
    if (known) merge(known, record);
    if (newPlace === place) this.deliver(place, record);
    else if (newPlace === udn) this.leaveGroup(udn, place);
    else {
      this.takeOut({ udn }, place);
      this.tryTo(() => this.show(known!));
    }
  }

  private leaveGroup(udn: string, groupID: string): void {
    const group = this.sandbox.sandboxes[groupID];
    if (group?.ref) (group.view as GroupView).ungroupSandboxes([udn]);
    // A group that is still starting can't hand anybody back.
    this.takeBack(udn);
    if (!this.entries.devicesOf(groupID).length) this.removeGroup(groupID);
  }

  private show(record: DeviceRecord): void {
    const widget = chooseWidget(record);
    this.departed.delete(record.information.udn);
    record.component = this.createComponent();
    this.bridges.markIfCutOff(record);
    if (record.properties['groupID']) this.showInGroup(record);
    else {
      const { udn } = record.information;
      this.order.add(udn);
      this.addTile(udn, widget, record).then(sandbox => {
        if (sandbox) this.sandbox.emit('global.deviceAdded', record, this.sandbox.widgets);
      });
      this.entries.place(record, udn);
    }
  }

  /** Takes an entry off the list, and gives the records of the devices that it showed. */
  private release(key: string, grace = 0): DeviceRecord[] {
    const records = this.entries.devicesOf(key).map(udn => this.sandbox.widgets[udn]!);
    this.entries.remove(key, grace);
    return records;
  }

  private showAgain(record: DeviceRecord): void {
    this.newcomers.leave(record);
    this.tryTo(() => this.show(record));
  }

  /** A group's tile is made of its first member's record. */
  private showInGroup(record: DeviceRecord): void {
    const { information, properties } = record;
    const groupID = String(properties['groupID']);
    if (!this.entries.has(groupID)) {
      checkWidget(GROUP_WIDGET);
      const group = structuredClone(record);
      group.properties['groupType'] = information.modelCode;
      Object.assign(group.information, { widgetToLoad: GROUP_WIDGET, udn: groupID });
      group.component = Object.assign(this.createComponent(), {
        parentSandbox: this.sandbox,
      } satisfies Component);
      this.order.add(groupID, properties['groupOrder'] as number | undefined);
      this.addTile(groupID, GROUP_WIDGET, group);
    }
    information['widgetToLoad'] = MEMBER_WIDGET;
    this.entries.place(record, groupID);
    this.entries.withSandbox(groupID, group => {
      if (this.entries.placeOf(information.udn) === groupID) group.emit('add', record);
    });
  }

  /** A widget starts a while after it was added, and wants to know how it is by then. A group tells its members. */
  private createComponent(): Component {
    const { isEditing } = this.options;
    let told: boolean | undefined;
    return {
      get isEditing() {
        return told ?? isEditing();
      },
      set isEditing(value: boolean) {
        told = value;
      },
    };
  }

  private addTile(key: string, widget: string, record: DeviceRecord): Promise<Sandbox | undefined> {
    const element = $('<li>')
      .attr({ class: 'isApp', 'data-udn': key, 'data-type': widget })
      .toggleClass('isGroup', widget === GROUP_WIDGET);
    return this.entries.add(key, element.get(0)!, widget, record);
  }

  /** Hands a record to its widget. That also answers a call to the device that waits for its new state. */
  private deliver(place: string, record: Update): void {
    this.entries.withSandbox(place, sandbox => {
      sandbox.emit('deviceUpdated', record);
      hearRecord(place);
    });
  }

  /** A group hears that the member has gone, and goes with the last one. */
  private takeOut(answer: { udn: string }, place: string): void {
    const { udn } = answer;
    const record = this.sandbox.widgets[udn];
    if (isBridge(udn)) this.bridges.remove(udn);
    else if (place === udn) this.entries.remove(udn);
    else {
      this.entries.forgetDevice(udn);
      const group = this.sandbox.sandboxes[place];
      if (group?.ref && record) group.emit('remove', record);
      if (!this.entries.devicesOf(place).length) this.removeGroup(place);
    }
    this.sandbox.emit('global.deviceRemoved', answer, this.sandbox.widgets);
  }

  /** Puts the elements into the order of the list. Those that are in their place aren't touched. */
  private arrange(): void {
    const list = this.$el.find('#dalu_devices').get(0)!;
    let next = list.firstChild;
    for (const [, element] of this.tiles)
      if (element === next) next = next.nextSibling;
      else list.insertBefore(element, next);
  }

  /** What can't be shown is passed over. One word about it is enough. */
  private tryTo(work: () => void): void {
    try {
      work();
    } catch (error) {
      const text = String(error);
      if (!this.complaints.has(text)) console.warn(`dalu_devices: ${text}`);
      this.complaints.add(text);
    }
  }
}
