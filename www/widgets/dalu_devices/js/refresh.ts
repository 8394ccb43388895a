import { refreshDevices } from '../../../js/app/libs/smartDevicePlugin.ts';

/** The icon goes on turning for a while after the first answer: most devices answer then. */
const END = 2_000;

/** One search for devices at a time. It ends with the first device that answers, or when its time is over. */
export class Refresh {
  private state: 'idle' | 'searching' | 'ending' = 'idle';
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly $icon: JQuery,
    /** In milliseconds. */
    public limit: number,
  ) {}

  start(): void {
    this.state = 'searching';
    this.$icon.addClass('spinning');
    this.wait(this.limit, () => this.complete());
    if (!window.hasDemoDevices) refreshDevices().catch(() => this.complete());
  }

  complete(): void {
    if (this.state !== 'searching') return;
    this.state = 'ending';
    this.wait(END, () => {
      this.state = 'idle';
      this.$icon.removeClass('spinning');
    });
  }

  /** What the last search had still to do counts no more. */
  private wait(time: number, then: () => void): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(then, time);
  }
}
