import Backbone from 'backbone';
import $ from 'jquery';
import { sortBy } from 'underscore';
import type { DaluDeviceModel } from '../../../js/app/extensions/models/devicemodel.ts';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import type { Model } from '../../../js/app/plugins/model.ts';
import { codes, readCode } from '../../../js/common/constants/firmware.ts';
import type { Component, DeviceRecord, Values } from '../../../js/common/device_record.ts';
import { isTrue } from '../../../js/common/flags.ts';
import { table } from '../../../js/common/table.ts';

/** A bulb is away for a good reason while it downloads or installs firmware. */
const UPDATING: unknown[] = [codes.DOWNLOADING, codes.UPGRADING];

const isThere = (model: Model): boolean => isTrue(model.get('isDiscovered'));
const isOn = (model: Model): boolean => isTrue(model.get('onOff'));
const isUpdating = (model: Model): boolean => UPDATING.includes(readCode(model.get('fwStatus')));

/** Starts the widget of a group's master or of a member. */
export async function startChild(
  group: Sandbox,
  record: DeviceRecord,
  $place: JQuery,
): Promise<Sandbox | undefined> {
  const { widgetToLoad, udn } = record.information;
  record.component = Object.assign(record.component ?? {}, { groupSandbox: group } satisfies Component);
  $('<div class="isApp">')
    .attr({ 'data-imra-widget': String(widgetToLoad), 'data-udn': udn })
    .appendTo($place);
  const [child] = await group.start($place, record as unknown as Record<string, unknown>);
  return child;
}

/** The bulbs of a group. All that is known of one comes and goes here, in one piece. */
export class Members {
  /** Of those that have loaded, by name. */
  readonly models = new Backbone.Collection<Model>([], { comparator: 'friendlyName' });
  private readonly members = new Map<string, { record: DeviceRecord; sandbox?: Sandbox }>();
  /** Those that have stayed away beyond their update. */
  private readonly overdue = new WeakSet<Model>();
  /** The one that the group's tile looks like. */
  private shown?: DaluDeviceModel | undefined;

  constructor(
    private readonly group: Sandbox,
    /** A member has come, gone or told something. */
    private readonly changed: () => void,
  ) {
    group.sandboxes = table();
    group.on('stop', () => this.members.clear());
    this.models.on('change:isDiscovered', (model: Model) => this.overdue.delete(model));
    this.models.on('change', this.follow, this);
  }

  get udns(): string[] {
    return [...this.members.keys()];
  }

  get records(): DeviceRecord[] {
    return [...this.members.values()].map(({ record }) => record);
  }

  get areLoaded(): boolean {
    return this.models.length === this.members.size;
  }

  get unavailable(): number {
    const isExcused = (model: Model) => isUpdating(model) && !this.overdue.has(model);
    return this.models.filter(model => !isThere(model) && !isExcused(model)).length;
  }

  private get present(): DaluDeviceModel[] {
    return (this.models.models as DaluDeviceModel[]).filter(isThere);
  }

  /** What the shown one has reported. */
  get state(): Values {
    const { attributes, deviceCapabilities } = this.shown?.baseObject ?? {};
    const names = Object.keys({ ...attributes, ...deviceCapabilities });
    return this.shown?.pick(...names, 'activeCapability') ?? {};
  }

  /** The bridge says that they have taken these. The shown one comes last, so that it goes on showing. */
  take(values: Values): void {
    for (const model of sortBy(this.present, model => model === this.shown)) model.take(values);
  }

  /** Resolves with the member's sandbox, not before the master is there; with none if it was in already or has left. */
  async add(record: DeviceRecord, master: Promise<unknown>): Promise<Sandbox | undefined> {
    const { udn } = record.information;
    if (this.members.has(udn)) return undefined;
    const member: { record: DeviceRecord; sandbox?: Sandbox } = { record };
    this.members.set(udn, member);
    // Its widget is made of the record as it is then, so no news get lost while it waits.
    await master;
    if (this.members.get(udn) !== member) return undefined;
    const loaded = startChild(this.group, record, $('<div class="dalu_group_fragment">'));
    const sandbox = await loaded;
    if (!sandbox || this.members.get(udn) !== member) {
      sandbox?.stop();
      return undefined;
    }
    member.sandbox = sandbox;
    this.group.sandboxes[udn] = Object.assign(sandbox, { loaded });
    sandbox.on('firmwareUpdateStatus', (status: unknown) => {
      if (status === 'clear') this.overdue.add(sandbox.model);
      this.follow();
    });
    this.models.add(sandbox.model);
    this.follow();
    return sandbox;
  }

  remove(udn: string): void {
    const { sandbox } = this.members.get(udn) ?? {};
    this.members.delete(udn);
    delete this.group.sandboxes[udn];
    if (sandbox) this.models.remove(sandbox.model);
    sandbox?.stop();
    this.follow();
  }

  update(udn: string, record: Partial<DeviceRecord>): void {
    this.members.get(udn)?.sandbox?.emit('deviceUpdated', record);
  }

  /** One that is on, as long as there is one. It stays the same if it can: a group comes on as it went off. */
  private follow(): void {
    const present = sortBy(this.present, model => model !== this.shown);
    this.shown = present.find(isOn) ?? present[0];
    this.changed();
  }
}
