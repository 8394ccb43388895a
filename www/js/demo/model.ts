import { DaluDeviceModel } from '../app/extensions/models/devicemodel.ts';

/** What tells one demo from another. */
export interface Bundle {
  /** The widget that it runs as. */
  name: string;
  /** The middle of its commands' names. */
  command: string;
  brandClass: string;
}

export const [OFF, WARM, LOW, HIGH] = [0, 50, 51, 52] as const;

const now = () => Date.now() / 1000;

/** `time` is a timer's length in minutes. The other times are seconds. */
export class DemoModel extends DaluDeviceModel {
  readonly modeArray: number[] = [OFF, HIGH, LOW, WARM];
  override validation = { mode: { required: true }, time: { required: true } };

  override defaults() {
    return { mode: OFF, time: -101, startTime: 0 };
  }

  get bundle(): Bundle {
    throw new Error('Each demo names itself.');
  }

  override get setCommand(): string {
    return `Set${this.bundle.command}State`;
  }

  override get getCommand(): string {
    return `Get${this.bundle.command}State`;
  }

  get mode(): number {
    return Number.parseInt(this.get('mode'), 10);
  }

  get isRunning(): boolean {
    return this.mode >= WARM;
  }

  get hasTimer(): boolean {
    return this.isRunning && this.get('time') > 0;
  }

  /** An unknown mode steps as from Off. */
  get nextMode(): number {
    const { modeArray } = this;
    return modeArray[(Math.max(0, modeArray.indexOf(this.mode)) + 1) % modeArray.length]!;
  }

  /** Counts by the clock, so that a late tick loses no time. Tells whether the timer has run out. */
  count(): boolean {
    const startTime = this.isRunning ? this.get('startTime') || now() : 0;
    const timerEnd = this.hasTimer ? this.get('timerEnd') || now() + this.get('time') * 60 : 0;
    const onFor = startTime && Math.floor(now() - startTime);
    this.report({ startTime, timerEnd, onFor, moveTime: timerEnd ? Math.ceil(timerEnd - now()) : onFor });
    return this.hasTimer && timerEnd <= now();
  }

  /** A timer begins anew, also when it is as long as the last one. */
  async cook(mode: number, time: number | string, delay = 0): Promise<void> {
    await this.save({ time, mode }, { delay });
    this.report({ timerEnd: 0 });
    this.count();
  }
}
