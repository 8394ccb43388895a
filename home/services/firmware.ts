/** The shell's firmware service: it looks firmware up, and has the devices take it in turns. */
import type { Device } from '../devices/device.ts';
import { Firmware, UPDATE_TIME, WAIT } from '../devices/firmware.ts';
import { Refusal } from '../faults.ts';
import type { Home } from '../home.ts';
import type { Service } from './service.ts';

interface Asked {
  uniqueId: string;
  modelCode: string;
  macAddress: string;
}

interface Wanted {
  /** Of several bulbs, joined by commas. */
  udn: string;
  url?: string;
}

const tell = (home: Home, callback: string, ...args: unknown[]): void =>
  home.phone.send({ callback: `firmwareUpdatePlugin.${callback}`, args });

const bridgeOf = ({ record }: Device): string => record.information.bridgeUDN ?? '';

function offerFor(device: Device) {
  const build = device.part(Firmware).offer;
  if (!build) return undefined;
  const { modelCode } = device.kind;
  // The notes for what is behind a bridge were stored in the wrong encoding.
  const bullet = bridgeOf(device) ? Buffer.from('•').toString('latin1') : '•';
  return {
    versionRev: String(build),
    version: `DALU_WW_2.00.${build}`,
    url: `https://firmware.dalu.example/${encodeURIComponent(modelCode)}/${build}.bin`,
    hwVersion: 'v1',
    region: 'WW',
    checksum: build.toString(16).padStart(8, '0'),
    releaseNotes: `Build ${build}\n${bullet} Finds its network again sooner\n${bullet} Keeps better time`,
    models: [modelCode],
    tags: [],
  };
}

function install(home: Home, device: Device, turn: number): void {
  const { version, versionRev } = offerFor(device)!;
  const behind = () => home.devices.all.filter(other => bridgeOf(other) === device.udn);
  const step = (code: number) => {
    tell(home, 'onStatusChange', device.udn, String(code));
    if (code === 4 && behind().length) home.phone.news.tell('onGetZigbeeStatusDone', device.udn);
  };
  const wait = WAIT + turn * UPDATE_TIME;
  device.part(Firmware).install(bridgeOf(device) ? versionRev : version, wait, { step, behind });
}

export const firmware: Service = {
  getAvailableUpdates: (home, asked: Asked[]) => {
    const daluDeviceFirmwares = asked.map(({ uniqueId, modelCode, macAddress }) => {
      const device = home.devices.get(uniqueId);
      const offer = device && offerFor(device);
      return { uniqueId, modelCode, macAddress, firmwares: offer ? [offer] : [] };
    });
    tell(home, 'onGetAvailableUpdates', JSON.stringify({ updates: { daluDeviceFirmwares }, errors: [] }));
  },

  /** A bridge serves one model of bulbs at a time, and itself last. */
  doFirmwareUpdate: (home, wanted: Wanted[]) => {
    if (!wanted.length || wanted.some(({ url }) => !url)) throw new Refusal('Nothing to download');
    const turns = new Map<string, number>();
    for (const { udn } of wanted) {
      const hosts = new Set<string>();
      for (const id of udn.split(',')) {
        const device = home.devices.get(id);
        if (!device || !offerFor(device)) {
          home.clock.after(WAIT, () => tell(home, 'onStatusChange', id, '2'));
          continue;
        }
        const host = bridgeOf(device) || id;
        hosts.add(host);
        install(home, device, turns.get(host) ?? 0);
      }
      for (const host of hosts) turns.set(host, (turns.get(host) ?? 0) + 1);
    }
  },

  /** The turns go by the clock here, so that they also go on while the app is closed. */
  sendUpdateStatus: () => undefined,
};

const waiting = (home: Home): Device[] => home.devices.all.filter(offerFor);
const listed = (devices: Device[]) => devices.map(({ udn }) => ({ UDN: udn }));

/** The older service, which updates all devices at once and answers when they are through. */
export const firmwareInterface: Service = {
  getAvailableUpdates: home => listed(waiting(home)),
  getAvailableRemoteUpdates: (home, [udns]: [string[]]) =>
    listed(waiting(home).filter(({ udn }) => udns.includes(udn))),
  getReleaseNotes: home => waiting(home).map(offerFor)[0]?.releaseNotes ?? '',
  doUpdate: async home => {
    const devices = waiting(home);
    if (!devices.length) throw new Refusal('Nothing to download');
    for (const device of devices) install(home, device, 0);
    await home.clock.pass(WAIT + UPDATE_TIME);
  },
};
