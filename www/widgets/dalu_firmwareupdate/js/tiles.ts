/** The device list as updates need it: the records of its devices, and the tiles that show their progress. */
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { type Code, isRunning, readCode } from '../../../js/common/constants/firmware.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';
import { isTrue } from '../../../js/common/flags.ts';
import type { Device } from './run.ts';

/** How long a tile says how its update has ended, in milliseconds. */
const LINE_TIME = 120_000;

export const deviceOf = ({ information, properties }: DeviceRecord): Device => ({
  place: {
    bridgeUDN: information.bridgeUDN ?? '',
    groupID: String(properties['groupID'] ?? ''),
    wasDiscovered: isTrue(properties['isDiscovered']),
  },
  firmwareVersion: String(properties['firmwareVersion'] ?? ''),
  fwStatus: readCode(properties['fwStatus']),
});

function started(parent: Sandbox | undefined, key: string): Sandbox | undefined {
  const entry = parent?.sandboxes[key];
  return entry?.ref ? entry : undefined;
}

export class Tiles {
  private readonly clearStatusTimers = new WeakMap<Sandbox, ReturnType<typeof setTimeout>>();

  constructor(
    private readonly sandbox: Sandbox,
    private readonly textOf: (code: string) => string,
  ) {}

  /** The list's devices, and then its bridges. */
  get devices(): DeviceRecord[] {
    const { widgets, bridges } = this.sandbox.parentSandbox ?? {};
    return Object.values({ ...widgets, ...bridges });
  }

  listed(udn: string): DeviceRecord | undefined {
    return this.devices.find(({ information }) => information.udn === udn);
  }

  /** A bridge may be known from an earlier page only. */
  known(udn: string): DeviceRecord | undefined {
    const stored = () => this.sandbox.util.storage.getItem<Record<string, DeviceRecord>>('bridgeList')?.data;
    return this.listed(udn) ?? Object.values(stored() ?? {}).find(bridge => bridge.information?.udn === udn);
  }

  /** A device's own tile, its group's, or a bridge's banner; nothing while that is loading. */
  findSandbox(udn: string): Sandbox | undefined {
    return started(this.sandbox.parentSandbox, udn) ?? this.groupOf(udn)?.groupMasterSandbox;
  }

  /** The same, but for a bulb in a group its own widget, which nobody sees. */
  ownSandbox(udn: string): Sandbox | undefined {
    return started(this.groupOf(udn) ?? this.sandbox.parentSandbox, udn);
  }

  private groupOf(udn: string): Sandbox | undefined {
    const list = this.sandbox.parentSandbox;
    return started(list, String(list?.widgets[udn]?.properties['groupID']));
  }

  /** What a bridge does, all tiles behind it say too. */
  emitStatusMessage(udn: string, code: Code | 'clear'): void {
    const tile = this.findSandbox(udn);
    const behind = this.findBridgeSandboxes(udn);
    const write = (sandbox: Sandbox, prefix: string) => {
      clearTimeout(this.clearStatusTimers.get(sandbox));
      sandbox.emit('firmwareUpdateStatus', code, code === 'clear' ? '' : this.textOf(`${prefix}${code}`));
    };
    const goesOn = code !== 'clear' && isRunning(code);
    if (tile) write(tile, '');
    for (const other of behind) {
      other.emit('changeBridgeUpdating', goesOn);
      write(other, '9');
    }
    if (tile && !goesOn && code !== 'clear') this.clearStatusMessage(tile, udn);
  }

  private clearStatusMessage(tile: Sandbox, udn: string): void {
    const clear = () => this.emitStatusMessage(udn, 'clear');
    this.clearStatusTimers.set(tile, setTimeout(clear, LINE_TIME));
  }

  private findBridgeSandboxes(bridgeUDN: string): Set<Sandbox> {
    const behind = this.devices.filter(({ information }) => information.bridgeUDN === bridgeUDN);
    return new Set(behind.flatMap(({ information }) => this.findSandbox(information.udn) ?? []));
  }
}
