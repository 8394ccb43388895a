/**
 * The widget type of every device: a tile in the list, and for most devices a drawer under it.
 *
 *     export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer, config };
 *
 * This view makes the model of the device's record, puts tile and drawer into the page, and hands later records
 * to the model.
 */
import type Backbone from 'backbone';
import $ from 'jquery';
import type { Component, DeviceRecord } from '../../../common/device_record.ts';
import type { Extension } from '../../imra/extensions.ts';
import type { Sandbox } from '../../imra/sandbox.ts';
import type { WidgetOptions } from '../../imra/widget_elements.ts';
import type { Model, View, ViewOptions } from '../../plugins/view.overrides.ts';
import type { DaluDeviceModel } from '../models/devicemodel.ts';
import { PlainView } from '../viewtype.ts';
import type { TileBaseView, TileOptions } from './tileBase.ts';

/** A widget's own section of the edit overlay. What it has of these takes part in the overlay's Save. */
export interface EditSection {
  $el: JQuery;
  render(): unknown;
  stopListening(): unknown;
  /** `editArray` names the attributes that are saved with the name. */
  model?: Model & { editArray?: string[] };
  /** A problem stops the save. */
  formValidation?: { validate(): unknown };
  save?(): Promise<unknown>;
  childViews?: Record<string, object & { save?(): Promise<unknown> }>;
}

export interface EditOptions {
  sandbox: Sandbox;
  /** The edit overlay. */
  parent: View;
}

export interface WidgetConfig {
  /** Devices whose values of these members of `information` are alike can be grouped by dragging. */
  groupable?: boolean;
  groupOn?: (keyof DeviceRecord['information'])[];
  /** Texts that belong to the grouping key as they are. */
  groupKeys?: string[];
  /** Of a group only the visible master has a tile. */
  groupOnly?: boolean;
  /** The device's own part of the edit overlay, and of the group editor. */
  edit?: { View: new (options: EditOptions) => EditSection; view?: EditSection };
  groupEdit?: { View: new (options: EditOptions & { collection: Backbone.Collection }) => EditSection };
  /** The rows of a group's member list. A tap on their `.deleteBtn` takes the member out. */
  groupList?: new (
    options: ViewOptions,
  ) => View;
}

declare module '../../imra/sandbox.ts' {
  interface SandboxEvents {
    deviceUpdated: [record: Partial<DeviceRecord>];
    rendered: [];
  }
  interface Sandbox {
    config?: WidgetConfig;
    /** The edit overlay's name field has the focus. */
    lastFocusInput?: boolean;
  }
}

export class TileAndDrawerView extends PlainView {
  declare readonly Model: new (
    attributes: undefined,
    options: { sandbox: TileAndDrawerView['sandbox']; baseObject: DeviceRecord },
  ) => DaluDeviceModel;
  declare readonly Tile: new (
    options: TileOptions,
  ) => TileBaseView;
  declare readonly Drawer?: new (
    options: ViewOptions,
  ) => View & { parentView?: View };
  declare readonly config?: WidgetConfig;

  declare model: DaluDeviceModel;
  /** A group's members have none when the widget's config says so. */
  declare tileView?: TileBaseView;
  declare drawerView?: View & { parentView?: View };
  declare $drawerParentView?: JQuery;
  declare isGroupMember?: boolean;
  declare isGroupMaster?: boolean;
  declare isRendered: boolean;

  override initialize({ extendedOptions }: WidgetOptions): void {
    const record = extendedOptions as unknown as DeviceRecord;
    const { sandbox, config = {} } = this;
    const { information, properties, attributes, deviceCapabilities } = record;
    const options = { sandbox, extendedOptions };
    this.isRendered = false;
    sandbox.config = config;
    this.model = new this.Model(undefined, { sandbox, baseObject: record });
    sandbox.model = this.model;
    this.model.report({ ...properties, ...deviceCapabilities, ...attributes });
    this.model.preserveState();

    if (config.groupable) this.setAsGroupable(config);
    if (record.component?.groupSandbox) this.setAsGroupMember(record.component);
    const isHidden = sandbox.isSmartCache && this.isGroupMember && !this.isGroupMaster && config.groupOnly;
    if (!isHidden) {
      this.tileView = new this.Tile({ ...options, parentView: this });
      if (this.Drawer) this.drawerView = new this.Drawer(options);
    }
    this.listen();
    this.$el
      .addClass(['isSmartFramework', this.name])
      .addClass([information.modelCode, information.productName].filter(Boolean).join(' '));
    this.render();
  }

  /** Writes down what the device can be grouped with: whatever has the same key. */
  setAsGroupable({ groupOn = [], groupKeys = [] }: WidgetConfig): void {
    const { information, properties } = this.model.baseObject;
    const key = [...groupOn.map(name => information[name] ?? ''), ...groupKeys]
      .map(part => `-${part}`)
      .join('');
    properties['groupable'] = key;
    this.$el.attr({ 'data-groupable': key, 'data-groupID': this.model.get('groupID') ?? '' });
  }

  setAsGroupMember(component: Component): void {
    this.isGroupMember = true;
    if (!component.groupMaster) return;
    this.isGroupMaster = true;
    this.$el.addClass('isGroupMember');
    // The group puts its member list into the drawer before the drawer itself hears that it opens.
    const group = component.groupSandbox as TileAndDrawerView['sandbox'];
    this.sandbox.on('drawer.open', () => group.emit('drawer.open'));
  }

  listen(): void {
    this.sandbox.on('deviceUpdated', this.update, this);
  }

  update(record: Partial<DeviceRecord>): void {
    this.model.takeRecord(record);
  }

  override render(): this {
    const { sandbox, $el, tileView, drawerView } = this;
    sandbox.view = this;
    if (tileView) {
      tileView.initialRender();
      tileView.render();
      $el.prepend(tileView.$el);
    }
    // The page app's list hides its items until they are ready.
    $el.removeClass('hidden').css('display', '');
    if (drawerView) {
      drawerView.parentView = this;
      drawerView.$el.addClass(['isSmartFramework', this.name]);
      this.$drawerParentView = $('<div>')
        .attr({ class: 'smart-drawer-parent', hidden: '' })
        .append(drawerView.$el);
      tileView!.$el.after(this.$drawerParentView);
    }
    sandbox.emit('rendered');
    this.isRendered = true;
    window.devicelistEvents?.emit('packageLoaded', {
      udn: $el.attr('dalu-device-udn'),
      el: this.el,
      sandbox,
    });
    return this;
  }
}

export const tileAndDrawer: Extension = {
  name: 'tileanddrawer',
  initialize({ core }) {
    core.registerWidgetType('TileAndDrawer', TileAndDrawerView);
  },
};
