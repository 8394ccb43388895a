/*
 * Answers requests to the simulated cloud service and keeps what it knows of the home. A request
 * first meets the trouble that the settings ask for, then the check of its authorization, and only
 * then the handler whose address its path begins with. Handlers get the whole object, so they
 * share its settings, PIN, rules file and account. What the shell asks by itself goes through the
 * same trouble settings, but to no handler.
 */
import { cloudAPI, WIDGET_MESSAGE_PATH } from '../../www/js/common/constants/cloud.ts';
import type { Clock } from '../clock.ts';
import type { Devices } from '../devices/devices.ts';
import { Refusal, silence } from '../faults.ts';
import type { RulesFile } from '../rules/file.ts';
import type { Rules } from '../rules/rules.ts';
import { type Address, AUTH_CODE, type CloudAnswer, cloudSettings, type Known } from './address.ts';
import { newPin, type Pin } from './automation.ts';
import { deviceList, pluginList } from './device_list.ts';
import { energyMessage } from './energy.ts';
import { messageName, relay } from './messages.ts';
import { registration } from './registration.ts';
import { ThermostatAccount, transfer } from './thermostat_account.ts';

/** By how they begin. */
const addresses: Record<string, Address> = {
  [cloudAPI.LED_DEVICE_LIST]: deviceList,
  [cloudAPI.DEVICE_LIST]: pluginList,
  [cloudAPI.ORLANT_PARAMS]: energyMessage,
  [cloudAPI.DEVICE_MESSAGE]: relay,
  [WIDGET_MESSAGE_PATH]: relay,
  [cloudAPI.SMART_SETUP_REGISTRATION]: registration,
  [cloudAPI.IFTTT_PIN]: newPin,
  [cloudAPI.NEST_TRANSFER]: transfer,
};

export class Cloud implements Known {
  settings = cloudSettings();
  rulesFile?: RulesFile;
  pin?: Pin;
  readonly account: ThermostatAccount = new ThermostatAccount(this);

  constructor(
    readonly clock: Clock,
    readonly devices: Devices,
    readonly rules: Rules,
  ) {}

  /**
   * Clock, devices and rules are handed in from outside and stay as they are.
   */
  reset(): void {
    this.settings = cloudSettings();
    this.rulesFile = undefined;
    this.pin = undefined;
    this.account.reset();
  }

  ask(
    path: string,
    authorization: string | undefined,
    body: string,
    query = new URLSearchParams(),
  ): CloudAnswer {
    // A request without a body counts as "list". Trouble comes before authorization, so a wrong
    // code also gets a 503 while the service is down.
    const trouble = this.trouble(body ? messageName(body) : 'list');
    if (trouble)
      return trouble === 'silent' ? { xml: '', isSilent: true } : { status: Number(trouble), xml: '' };
    if (authorization !== AUTH_CODE) return { status: 403, xml: '' };
    // The first match in the order of the table wins, so an address that begins with another one
    // must stand before it. The handler gets only what follows the address.
    const start = Object.keys(addresses).find(address => path.startsWith(address));
    return start ? addresses[start]!(this, path.slice(start.length), body, query) : { status: 404, xml: '' };
  }

  /** For what the shell asks of it by itself. */
  async reach(request: 'upload' | 'download'): Promise<void> {
    // Without trouble this just resolves; a status such as "500" rejects with a `Refusal`.
    const trouble = this.trouble(request);
    if (trouble === 'silent') return silence();
    if (trouble) throw new Refusal(`The cloud service answers ${trouble}`);
  }

  /** What it does in place of answering this request; empty when all is well. */
  trouble(request: string): string {
    const { cloudAvailable, cloudTrouble, cloudTroubleWith } = this.settings;
    if (!cloudAvailable) return '503';
    // With "503" set for "upload", an upload gets "503" and a download gets an empty string. With
    // no request named, the trouble meets all of them.
    return !cloudTroubleWith || cloudTroubleWith === request ? cloudTrouble : '';
  }
}
