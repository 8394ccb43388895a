/*
 * Fills the drawer with power, times and costs. Each binding names the attributes it depends on,
 * and its `show` mostly hands the model's readings to a function of `usage` and dresses the result
 * with a unit. Rendering fetches once. After that `checkInterval` keeps a repeating fetch alive
 * while the appliance isn't off and the app isn't paused, and is asked again at each change of
 * state, pause or resume.
 */
import { DrawerBaseView } from '../../../js/app/extensions/views/drawerBase.ts';
import type { BindingOptions, Bindings } from '../../../js/app/plugins/bindings.ts';
import { currencyOf, powerStates } from '../../../js/common/energy.ts';
import { whole } from '../../../js/common/numbers.ts';
import { fillMarkup } from '../../../js/common/text.ts';
import template from '../templates/summary.hbs';
import { MEASURED, type OrlantModel } from './model.ts';
import * as usage from './usage.ts';

const REFRESH_PAUSE = 6000;
/**
 * Stands in for a power that `usage` won't tell and for a date that can't be read.
 */
const UNKNOWN = '- -';

/**
 * Keys of texts. Off and standby share these and differ only in `since`.
 */
const resting = { duration: 'labels.onFor', today: 'labels.onToday', average: 'labels.onAvgDay' };
const running = { duration: 'labels.onForNow', today: 'app:date.today', average: 'labels.avgDay' };

/** By the switch's state. */
const labels: Record<number, typeof resting & { since: string }> = {
  [powerStates.OFF]: { ...resting, since: 'labels.offSince' },
  [powerStates.ON]: { ...running, since: 'labels.since' },
  [powerStates.STANDBY]: { ...resting, since: 'labels.standby' },
};

const withUnit = (amount: number | string, unit: string): string =>
  fillMarkup('<span class="amount">%@ <span class="unit">%@</span></span>', amount, unit);

/** What the appliance draws, for how long, and what that costs. */
export class Summary extends DrawerBaseView {
  declare model: OrlantModel;
  override template = template;
  /**
   * Each `observe` has to name what its function in `usage` reads, or the text would miss a
   * change. The monthly cost lists `powerNow` because it is reckoned from that until twelve hours
   * have been counted.
   */
  override bindings: Bindings = {
    '.now_value': this.power(['binaryState', 'powerNow'], usage.powerNow),
    '.avg_value': this.power(['hrsConnected', 'past14DaysKwh', 'past14TotalTime'], usage.averagePower),
    '.state_duration_text': this.label('duration'),
    '.duration': this.time(['onFor'], ({ onFor }) => usage.timeOnFor(whole(onFor))),
    '.off_since_text': this.label('since'),
    '.off_since_time': { observe: 'stateChangeTS', show: this.sinceDate },
    '.on_today': this.label('today'),
    '.on_today_time': this.time(['tttOn'], ({ tttOn }) => usage.formatTimeValue(whole(tttOn))),
    '.on_avg_day': this.label('average'),
    '.on_avg_time': this.time(['hrsConnected', 'past14TotalTime', 'tttOn'], usage.estimatedAvgDay),
    '.currency': { observe: 'currency', show: code => currencyOf(code).sign },
    '.monthly': {
      observe: ['hrsConnected', 'past14DaysKwh', 'powerNow', 'energyPerUnitCost'],
      show: () => usage.estimatedMonthlyCost(this.model.attributes),
    },
    '.today': {
      observe: ['todayTotalKwh', 'energyPerUnitCost'],
      // An amount below a hundredth shows as "0.01", even when no energy has been counted.
      show: () => usage.todayCost(this.model.attributes),
    },
  };
  private onTimerInterval: ReturnType<typeof setInterval> | undefined;
  private isPaused = false;

  override render(): this {
    this.isPaused = false;
    this.refresh();
    return this;
  }

  override listen(): void {
    this.listenTo(this.model, 'change:binaryState', this.checkInterval);
    this.listenTo(this.sandbox, 'global.onPause', () => this.setPaused(true));
    this.listenTo(this.sandbox, 'global.onResume', () => this.setPaused(false));
  }

  override stop(): void {
    clearInterval(this.onTimerInterval);
    // Has to be cleared, as `checkInterval` starts a timer only where there is none.
    this.onTimerInterval = undefined;
  }

  private setPaused(isPaused: boolean): void {
    this.isPaused = isPaused;
    this.checkInterval();
  }

  private checkInterval(): void {
    // Going from on to standby keeps the running timer: `??=` prevents a second one, which `stop`
    // could no longer reach.
    if (this.model.isOff || this.isPaused) this.stop();
    else this.onTimerInterval ??= setInterval(() => this.refresh(), REFRESH_PAUSE);
  }

  /** Without an answer the last values stay. */
  private refresh(): void {
    this.model.fetch().catch(() => {});
  }

  private label(place: keyof (typeof labels)[number]): BindingOptions {
    // The label follows the measured state, so it can change with power or threshold before
    // `binaryState` does.
    return { observe: MEASURED, show: () => this.i18n(labels[this.model.measuredState]![place]) };
  }

  private power(observe: string[], read: (readings: usage.Readings) => string | undefined): BindingOptions {
    const show = () => {
      const watts = read(this.model.attributes);
      return watts ? withUnit(watts, 'W') : UNKNOWN;
    };
    // `withUnit` makes HTML, so the binding must take it as markup.
    return { observe, show, markup: true };
  }

  private time(observe: string[], read: (readings: usage.Readings) => usage.Duration): BindingOptions {
    // The unit is a place in the `timeUnit` texts. A duration of two pairs, such as 1 hour and 30
    // minutes, becomes two amounts with a blank between them.
    const show = () =>
      read(this.model.attributes)
        .map(([amount, unit]) => withUnit(amount, this.i18n('timeUnit', unit)))
        .join(' ');
    return { observe, show, markup: true };
  }

  private sinceDate(seconds: unknown): string {
    const since = new Date(whole(seconds) * 1000);
    if (Number.isNaN(since.getTime())) return UNKNOWN;
    // Compares calendar days, not spans of 24 hours: at 00:10, a change at 23:50 was yesterday.
    // `setDate` rolls back into the month before when the day falls below 1.
    const wasDaysAgo = (days: number) => {
      const day = new Date();
      day.setDate(day.getDate() - days);
      return day.toDateString() === since.toDateString();
    };
    if (wasDaysAgo(1)) return this.i18n('app:date.yesterday');
    return this.sandbox.util.customDateFormat(since, wasDaysAgo(0) ? '#hh#:#mm# #ampm#' : '#MMM# #DD#');
  }
}
