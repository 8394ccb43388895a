import $ from 'jquery';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { merge } from '../../../js/app/libs/deviceRecords.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';
import { isTrue } from '../../../js/common/flags.ts';
import { session } from '../../../js/common/storage.ts';
import type { Entries } from './entries.ts';

declare module '../../../js/app/imra/sandbox.ts' {
  interface Sandbox {
    /** The records of the bridges that bulbs are behind, by UDN. */
    bridges: Record<string, DeviceRecord>;
  }
}

/** Bridges have no tile, but a banner above the list that shows itself when something is wrong. */
export class Bridges {
  constructor(
    private readonly sandbox: Sandbox,
    private readonly entries: Entries,
    private readonly $place: JQuery,
  ) {
    sandbox.bridges = {};
  }

  update(record: DeviceRecord): void {
    const { udn } = record.information;
    const { bridges } = this.sandbox;
    if (this.entries.has(udn)) {
      const known = merge(bridges[udn]!, record);
      this.entries.withSandbox(udn, banner => banner.emit('deviceUpdated', known));
    } else {
      bridges[udn] = merge(record);
      const element = $('<div>').attr('data-udn', udn).prependTo(this.$place);
      this.entries.add(udn, element.get(0)!, 'dalu_bridge', record);
    }
    this.summarise();
  }

  remove(udn: string): void {
    this.entries.remove(udn);
    delete this.sandbox.bridges[udn];
    this.summarise();
  }

  clear(): void {
    this.sandbox.bridges = {};
    this.summarise();
  }

  /** Other screens offer to add bulbs when there is a bridge. */
  private summarise(): void {
    const { bridges, util } = this.sandbox;
    const isPresent = Object.values(bridges).some(({ properties }) => isTrue(properties['isDiscovered']));
    session.BridgePresent.set(`${isPresent}`);
    if (isPresent) util.storage.setItem('bridgeList', bridges);
    this.sandbox.emit('global.hasBridge', isPresent);
  }
}
