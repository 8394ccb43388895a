import $ from 'jquery';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { merge } from '../../../js/app/libs/deviceRecords.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';
import { isTrue } from '../../../js/common/flags.ts';
import { session } from '../../../js/common/storage.ts';
import { table } from '../../../js/common/table.ts';
import type { Entries } from './entries.ts';

declare module '../../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    'global.hasBridge': [isPresent: boolean];
  }
  interface Sandbox {
    /** The records of the bridges that bulbs are behind, by UDN. */
    bridges: Record<string, DeviceRecord>;
  }
}

const absenceOf = (udn: string) => `global.bridgeNotDiscovered${udn}` as const;

/** Bridges have no tile, but a banner above the list that shows itself when something is wrong. */
export class Bridges {
  /** Those whose banner has said that they don't respond. */
  private readonly absent = new Set<string>();

  constructor(
    private readonly sandbox: Sandbox,
    private readonly entries: Entries,
    private readonly $place: JQuery,
  ) {
    sandbox.bridges = table();
  }

  update(record: DeviceRecord): void {
    const { udn } = record.information;
    const { bridges } = this.sandbox;
    if (this.entries.has(udn)) {
      const known = merge(bridges[udn]!, record);
      if (isTrue(known.properties['isDiscovered'])) this.absent.delete(udn);
      this.entries.withSandbox(udn, banner => banner.emit('deviceUpdated', known));
    } else {
      bridges[udn] = merge(record);
      this.sandbox.on(absenceOf(udn), () => this.miss(udn), this);
      const element = $('<div>').attr('data-udn', udn).prependTo(this.$place);
      this.entries.add(udn, element.get(0)!, 'dalu_bridge', record);
    }
    this.summarise();
  }

  remove(udn: string): void {
    this.entries.remove(udn);
    this.forget(udn);
    this.summarise();
  }

  clear(): void {
    for (const udn of Object.keys(this.sandbox.bridges)) this.forget(udn);
    this.summarise();
  }

  /** Nothing that is behind a bridge can be reached without it, and its record says so. */
  markIfCutOff({ information, properties }: DeviceRecord): void {
    if (this.absent.has(String(information.bridgeUDN))) properties['isDiscovered'] = 'false';
  }

  private miss(udn: string): void {
    this.absent.add(udn);
    for (const record of Object.values(this.sandbox.widgets)) {
      const { information, properties } = record;
      if (information.bridgeUDN !== udn) continue;
      this.markIfCutOff(record);
      const place = this.entries.placeOf(information.udn);
      if (place)
        this.entries.withSandbox(place, tile => tile.emit('deviceUpdated', { information, properties }));
    }
  }

  private forget(udn: string): void {
    this.sandbox.off(absenceOf(udn), undefined, this);
    this.absent.delete(udn);
    delete this.sandbox.bridges[udn];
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
