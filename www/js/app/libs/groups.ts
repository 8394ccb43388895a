/** What the device list, the group widget and the group editor know of one another. */
import type Backbone from 'backbone';
import type { DeviceRecord } from '../../common/device_record.ts';

declare module '../imra/sandbox.ts' {
  interface Sandbox {
    /** Of a group: the bulb widget that stands for all its members, and is the only one to be seen. */
    groupMasterSandbox?: Sandbox;
  }
}

/** The `view` of a group's sandbox. */
export interface GroupView {
  /** The name that the bridge knows, or that a new group is offered. */
  readonly groupName: string;
  readonly groupList: { $el: JQuery; collection: Backbone.Collection; render(): unknown };
  /** Tells the bridge of the group under this name. */
  saveGroup(groupName: string, isNewGroup?: boolean): Promise<void>;
  /** Takes one member out at the bridge. Several dissolve the group. */
  ungroup(udns: string[]): Promise<void>;
  /** Asks before the group goes, for its rules go too: with a member, or when it merges into another group. */
  warn(dissolve: () => void, text?: 'message' | 'merge'): void;
  /** Hands members back to the list with "ungroupSandbox". The group goes with the last one. */
  ungroupSandboxes(udns: string[]): void;
}

/** The bulb was dragged into its group, and the bridge has yet to agree. */
export const isNewcomer = ({ properties }: DeviceRecord): boolean =>
  Boolean(properties['groupCreate'] || properties['groupUpdate']);

/** From now on it is the shell again that says where the bulb belongs. */
export function settle({ properties }: DeviceRecord): void {
  for (const option of ['groupCreate', 'groupUpdate', 'groupOrder', 'groupLeft']) delete properties[option];
}
