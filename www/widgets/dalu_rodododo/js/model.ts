import { ApplianceModel, required } from '../../../js/app/mixins/appliance/model.ts';
import type { Values } from '../../../js/common/device_record.ts';
import { heatOf, LONGEST, modeArray, OFF, readyAt, type Timer, WARM, WARM_TOO } from './cooking.ts';

/** Seconds. The cooker counts whole minutes and its news take a while, which must not make the clock wobble. */
const SLACK = 120;

export class Model extends ApplianceModel {
  override defaults() {
    return {
      mode: OFF,
      /** The minutes that the timer has left, and those that the cooker has been on. */
      time: 0,
      cookedTime: 0,
      /** What the timer was set to. */
      cookTime: 0,
      /** When the meal is ready, in seconds since 1970, and the mode and time that this was last held against. */
      endTime: 0,
      modeOld: 0,
      timeOld: 0,
      startTime: 0,
      elapsedTime: 0,
      defaultFriendlyName: '',
    };
  }

  override validation = required('mode', 'time', 'friendlyName', 'cookedTime');

  override get setCommand(): string {
    return 'SetRodododoState';
  }
  override get getCommand(): string {
    return 'GetRodododoState';
  }

  override initialize(): void {
    this.on('change:mode change:time', () => {
      if (this.whole('time') > LONGEST) this.report({ time: 0 });
      this.updateEndTime();
    });
  }

  get mode(): number {
    return heatOf(this.whole('mode'));
  }

  get timer(): Timer {
    return { mode: this.mode, time: this.whole('time') };
  }

  get isCooking(): boolean {
    return this.mode >= WARM;
  }

  get hasTimer(): boolean {
    return this.whole('time') > 0;
  }

  /** The food may have stood cold, so a failure is never left to a faded tile. */
  override failSave(): void {
    new this.sandbox.dom.Alert({
      title: this.i18n('tile.failedTitle'),
      message: this.i18n('tile.failedMessage'),
      buttonLabels: this.i18n('buttons.ok'),
    });
  }

  override mapToLocal(values: Values): Values {
    if (`${values['status'] ?? ''}`)
      Object.assign(values, { mode: values['status'], time: values['eventDuration'] });
    if (Number(values['mode']) === WARM_TOO) values['mode'] = `${WARM}`;
    return values;
  }

  override mapToRemote({ mode, time, ...others }: Values): Values {
    return {
      ...(mode !== undefined && { status: mode }),
      ...(time !== undefined && { eventDuration: time }),
      ...others,
    };
  }

  override validateResponse(): boolean {
    return modeArray.includes(this.whole('mode'));
  }

  private updateEndTime(): void {
    const { mode, time } = this.timer;
    if (mode === this.get('modeOld') && time === this.get('timeOld')) return;
    const endTime = readyAt({ mode, time }, Date.now() / 1000);
    const fallen = this.get('timeOld') - time;
    // Minutes that are told late, in a burst, still come one by one. A leap is a timer that was set anew.
    const isInStep = fallen === 1 || (fallen > 0 && Math.abs(endTime - this.get('endTime')) < SLACK);
    const isCountingDown = mode === this.get('modeOld') && isInStep;
    this.report({ modeOld: mode, timeOld: time, ...(!isCountingDown && { endTime }) });
  }
}
