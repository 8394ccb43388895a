import type { Clock } from '../clock.ts';
import type { Devices } from '../devices/devices.ts';
import type { RulesFile } from '../rules/file.ts';
import type { Rules } from '../rules/rules.ts';
import type { Pin } from './automation.ts';
import type { AccountState, ThermostatAccount } from './thermostat_account.ts';

/** What the shell hands out, and the service wants to see. */
export const AUTH_CODE = 'KEY_simulated';

export type Registration =
  'registered' | 'homeless' | 'two' | 'mixed' | 'none' | '400' | '403' | '503' | 'silent';

export const cloudSettings = () => ({
  cloudAvailable: true,
  /** What it does in place of answering, */
  cloudTrouble: '' as '' | '500' | '503' | 'silent',
  /** always, or only when asked for this: "list", "upload", "download", "remote", "sign-in", "unlink", or a device message by its name. */
  cloudTroubleWith: '',
  /** Its answer to a device message has a record also for a device that it can't reach. */
  listsUnreached: false,
  /** Its answer to a new rules file names those that took it. */
  listsTakers: true,
  /** A bulb without a group is listed with an empty one. */
  emptyGroups: false,
  /** What a new device says of its registration: "S" when all went well. */
  remoteStatus: 'S',
  /** What the cloud says of it. */
  registration: 'registered' as Registration,
  thermostatAccount: 'linked' as AccountState,
  /** The web-automation service was activated. */
  automationLinked: false,
});

export type CloudSettings = ReturnType<typeof cloudSettings>;

/** What the cloud service knows of a home. */
export interface Known {
  settings: CloudSettings;
  clock: Clock;
  devices: Devices;
  rules: Rules;
  account: ThermostatAccount;
  pin?: Pin;
  /** As a shell stored it last. Devices fetch it when they are told its version. */
  rulesFile?: RulesFile;
}

export interface CloudAnswer {
  status?: number;
  xml: string;
  /** The service never answers. */
  isSilent?: boolean;
}

/** One of the service's addresses. It gets the rest of the path, the body that was sent, and the query. */
export type Address = (known: Known, rest: string, body: string, query: URLSearchParams) => CloudAnswer;
