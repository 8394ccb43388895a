/** The firmware that there is for a device, and how the device takes it. */
import type { Device } from './device.ts';
import type { Devices } from './devices.ts';

/** The build that devices are made with. One that has an older build is offered this. */
const RELEASED = 11532;

/** What can come of an update. */
export const outcomes = {
  succeeds: 'installs',
  download: 'fails to download',
  upgrade: 'fails to install',
  restart: 'never comes back',
};

export type Outcome = keyof typeof outcomes;

/** Seconds of each step. */
export const WAIT = 5;
const DOWNLOAD = 15;
const CHECK = 5;
const WRITE = 5;
const RESTART = 15;
export const UPDATE_TIME = DOWNLOAD + CHECK + WRITE + RESTART;

/** For so long a device tells of a failure, and then of nothing. */
const FAILURE_TIME = 3600;

export interface Onlookers {
  /** The shell hears of each step. */
  step(code: number): void;
  /** Who can't be reached while the device restarts. */
  behind(): Device[];
}

export class Firmware {
  outcome: Outcome = 'succeeds';
  private newest = RELEASED;

  constructor(private readonly device: Device) {}

  /** The build that is newer than the device's own, if there is one. */
  get offer(): number | undefined {
    return this.newest > this.build ? this.newest : undefined;
  }

  /** Its maker releases a build for it, or withdraws that. */
  release(outcome?: Outcome): void {
    this.outcome = outcome ?? 'succeeds';
    if (!outcome) this.newest = RELEASED;
    else if (!this.offer) this.newest = Math.max(RELEASED, this.build || 0) + 100;
  }

  /** Waits its turn for so many seconds, and then goes through all steps. */
  install(version: string, wait: number, onlookers: Onlookers): void {
    const { device } = this;
    const { properties } = device.record;
    const then = (seconds: number, run: () => void) => device.after('firmware', seconds, run);
    const step = (code: number) => {
      properties.fwStatus = String(code);
      onlookers.step(code);
      device.report();
    };
    const fail = (code: number) => {
      step(code);
      then(FAILURE_TIME, () => {
        properties.fwStatus = '';
        device.report();
      });
    };

    const restart = () => {
      const away = [device, ...onlookers.behind()].filter(({ hasPower }) => hasPower);
      setThere(away, false);
      if (this.outcome === 'restart') device.fault = 'unplugged';
      else
        then(RESTART, () => {
          if (this.outcome === 'succeeds') properties.firmwareVersion = version;
          properties.isDiscovered = 'true';
          setThere(away.slice(1), true);
          if (this.outcome === 'succeeds') step(4);
          else fail(5);
        });
    };
    const downloaded = () => {
      if (this.outcome === 'download' || !device.isListening) return fail(2);
      step(1);
      then(CHECK, () => {
        step(3);
        then(WRITE, restart);
      });
    };

    step(7);
    then(wait, () => {
      if (device.fault === 'silent') return;
      step(0);
      then(DOWNLOAD, downloaded);
    });
  }

  /** It is the version's third field, or with bulbs all of it. */
  private get build(): number {
    const fields = (this.device.record.properties.firmwareVersion ?? '').split('.');
    return Number.parseInt(fields[2] ?? fields[0]!, 10);
  }
}

export interface Release {
  /** All devices, unless it names some. */
  udns?: string[];
  /** The empty text withdraws it. */
  outcome?: Outcome | '';
}

export function releaseFirmware(devices: Devices, { udns, outcome = 'succeeds' }: Release): void {
  if (outcome && !Object.hasOwn(outcomes, outcome)) throw new Error(`No update ends in ${outcome}`);
  for (const device of udns?.map(udn => devices.find(udn)) ?? devices.all)
    device.part(Firmware).release(outcome || undefined);
}

/** What would come of the device's update; the empty text when there is none. */
export function prospectOf(device: Device): Outcome | '' {
  const { offer, outcome } = device.part(Firmware);
  return offer ? outcome : '';
}

function setThere(devices: Device[], isThere: boolean): void {
  for (const device of devices) {
    device.record.properties.isDiscovered = String(isThere);
    device.report();
  }
}
