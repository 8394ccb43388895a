import { SQLColumns } from '../../www/js/common/constants/database.ts';
import { isRemote, type NetworkLoss, type NetworkType } from '../../www/js/common/constants/network.ts';
import type { Clock } from '../clock.ts';
import type { Devices } from '../devices/devices.ts';
import type { NewDevice } from '../devices/new_devices.ts';
import { Refusal } from '../faults.ts';
import { Browser } from './browser.ts';
import { Calls } from './calls.ts';
import { DeviceNews } from './device_news.ts';
import { Files } from './files.ts';
import type { Page, ToPage } from './page.ts';
import { type PhoneSettings, phoneSettings } from './settings.ts';
import { networks } from './wifi.ts';

/** The phone with its shell: where it is, what it keeps, and the app's open pages. */
export class Phone {
  settings = phoneSettings();
  readonly preferences = new Map<string, unknown>();
  readonly files = new Files();
  /** The version of its rules file, as the devices count them. */
  rulesVersion = 0;
  /** The same as the shell tells it, which may count otherwise. */
  syncedVersion = 0;
  readonly calls = new Calls();
  readonly news: DeviceNews;
  readonly browser = new Browser();
  /** Hears of every change of the settings. */
  onPatched = () => {};
  /** Addresses that the app opened outside itself, and other marks that it left on the phone. */
  opened: string[] = [];
  /** The layers that the shell draws over the app. */
  readonly overlays = new Set<string>();
  readonly pages = new Set<Page>();
  private hasLostAccessPoint = false;

  constructor(
    private clock: Clock,
    private devices: Devices,
  ) {
    this.news = new DeviceNews(this, devices, clock);
  }

  reset(): void {
    this.settings = phoneSettings();
    this.preferences.clear();
    this.files.clear();
    this.rulesVersion = 0;
    this.syncedVersion = 0;
    this.news.reset();
    this.calls.latest = [];
    this.opened = [];
    this.overlays.clear();
    this.hasLostAccessPoint = false;
  }

  get isAtHome(): boolean {
    return this.settings.network === 'Home';
  }

  get isOffline(): boolean {
    return this.settings.network === 'No_Network';
  }

  /** Whether a call gets to the devices. Away from home it takes remote access, and the web. */
  get reachesDevices(): boolean {
    const { network, remoteEnabled } = this.settings;
    return this.isAtHome || (isRemote(network) && remoteEnabled);
  }

  /** For what the shell doesn't take through the cloud. */
  refuseUnlessAtHome(): void {
    if (!this.isAtHome) throw new Refusal('Not on the home network');
  }

  get rulesPath(): string {
    return this.files.path(`${SQLColumns.DB_NAME}.db`);
  }

  open(send: Page['send']): Page {
    const page = { send, hearsDevices: true };
    this.pages.add(page);
    if (this.overlays.size) send({ overlays: [...this.overlays] });
    const { retellsNetwork } = this.settings;
    if (retellsNetwork)
      this.clock.after(1, () => this.tellNetwork(send, retellsNetwork === 'alike' ? undefined : 'WIFI'));
    return page;
  }

  close(page: Page): void {
    if (this.browser.isOpenOn(page)) this.browser.close();
    this.pages.delete(page);
  }

  /** The phone moved, or its settings changed. */
  patch(changes: Partial<PhoneSettings>): void {
    const before = { ...this.settings };
    // The home's Wi-Fi has one name, wherever the phone comes from.
    const home = changes.network === 'Home' && { networkName: networks[0].ssid };
    const { network, remoteEnabled, loss } = Object.assign(this.settings, home, changes) as PhoneSettings;
    this.onPatched();
    if (network === before.network && remoteEnabled === before.remoteEnabled && loss === before.loss) return;
    this.tellNetwork();
    if ((network === 'No_Network') !== (before.network === 'No_Network'))
      this.event(network === 'No_Network' ? 'offline' : 'online');
    if (network === 'DALU') this.send({ callback: 'networkPlugin.onDaluConnected', args: [] });
    // What has joined the home is there, wherever the phone goes from the new device's access point.
    if (network === 'Home' || isRemote(network)) this.devices.welcome();
  }

  /** The phone goes from one network to another as phones do, with some seconds of none between. */
  async move(network: NetworkType, networkName: string = networks[0].ssid): Promise<void> {
    this.patch({ network: this.settings.between, loss: 'none' });
    this.tellSetup('wifi_state_changed', 'No Network');
    await this.clock.pass(this.settings.switchTime);
    this.patch({ network, networkName });
    this.tellSetup('wifi_state_changed', networkName);
  }

  /** The new device has closed its access point. */
  async loseAccessPoint(): Promise<void> {
    const { lingers, afterSetup } = this.settings;
    if (lingers) {
      this.hasLostAccessPoint = true;
      await this.clock.pass(lingers);
      this.hasLostAccessPoint = false;
    }
    await this.move(afterSetup);
  }

  /** Its owner chooses a Wi-Fi in the phone's settings, and comes back to the app. */
  async join(ssid: string): Promise<void> {
    this.event('pause');
    const isNewDevice = this.devices.unpacked.some(device => device.ssid === ssid);
    await this.move(isNewDevice ? 'DALU' : 'Home', ssid);
    this.event('resume');
  }

  /** The new device on whose access point the phone is. */
  get newDevice(): NewDevice | undefined {
    if (this.hasLostAccessPoint) return undefined;
    const { network, networkName } = this.settings;
    return this.devices.unpacked.find(({ ssid }) => network === 'DALU' && ssid === networkName);
  }

  /** Tells the pages that listen how a setup goes on. */
  tellSetup(listen: string, smartString: string, SSID = ''): void {
    for (const page of this.pages) page.hearSetup?.({ listen, smartString, SSID });
  }

  /** An event of the phone: "pause", "backbutton", … */
  event(event: string): void {
    if (event === 'backbutton' && this.browser.isOpenOn()) this.browser.close();
    else this.send({ event });
  }

  overlay(name: string, shown: boolean): void {
    if (shown) this.overlays.add(name);
    else this.overlays.delete(name);
    this.send({ overlays: [...this.overlays] });
  }

  send(message: ToPage): void {
    for (const page of this.pages) page.send(message);
  }

  private tellNetwork(
    send = (message: ToPage) => this.send(message),
    name: string = this.settings.network,
  ): void {
    const cause = this.cutOff();
    const args = [cause === null, cause ?? name];
    send({ callback: 'networkPlugin.onNetworkChanged', args });
  }

  /** Why there is no network, as the shell tells it, or null when there is one. */
  private cutOff(): NetworkLoss | null {
    const { network, remoteEnabled, loss } = this.settings;
    if (network === 'No_Network') return loss;
    return network.startsWith('Remote') && !remoteEnabled ? 'remoteDiabaledMode' : null;
  }
}
