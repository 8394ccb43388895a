import { ApplianceModel, required } from '../../js/app/mixins/appliance/model.ts';
import { OFF, WARM } from '../../widgets/dalu_rodododo/js/cooking.ts';

/** What tells one demo from another. */
export interface Bundle {
  /** The widget that it runs as. */
  name: string;
  /** The middle of its commands' names. */
  command: string;
  brandClass: string;
  /** Its drawer opens and closes with the power button, and not with the name. */
  isOpenedByPower?: boolean;
}

const now = () => Date.now() / 1000;

/** `time` is a timer's length in minutes. The other times are seconds. */
export abstract class DemoModel extends ApplianceModel {
  abstract get bundle(): Bundle;
  override validation = required('mode', 'time');

  override defaults() {
    return { mode: OFF, time: -101, startTime: 0 };
  }

  override get setCommand(): string {
    return `Set${this.bundle.command}State`;
  }

  override get getCommand(): string {
    return `Get${this.bundle.command}State`;
  }

  get mode(): number {
    return this.whole('mode');
  }

  get isRunning(): boolean {
    return this.mode >= WARM;
  }

  get hasTimer(): boolean {
    return this.isRunning && this.get('time') > 0;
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
  async cook(mode: number, time: number | string, delay = 0): Promise<boolean> {
    if (!(await this.choose({ time, mode }, delay))) return false;
    this.report({ timerEnd: 0 });
    this.count();
    return true;
  }

  override failSave(): void {
    this.tell('failed');
  }

  tell(outcome: 'finished' | 'failed'): void {
    const text = (part: string) => this.i18n(`tile.${outcome}${part}`);
    new this.sandbox.dom.Alert({
      title: text('Title'),
      message: text('Message'),
      buttonLabels: text('Labels'),
    });
  }
}
