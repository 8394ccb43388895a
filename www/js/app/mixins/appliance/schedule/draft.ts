/**
 * A schedule while somebody edits it. It begins before the appliance's rules have come, and they fill in only
 * what hasn't been touched.
 */
import { secondsOfDay } from '../../../../common/time.ts';
import type { EngineRule } from '../../../libs/rulesEngine/rule.ts';
import { daysOf, isEnabled, type Run, runOf, type Setting, type Times } from './rules.ts';

/** What a schedule suggests at first: 5:28 am to 5:28 pm. */
export const DEFAULT_TIMES: Times = { start: 19_680, end: 62_880 };

const timesOf = ({ start, end }: Times): Times => ({ start, end });

const changed = <Base extends Partial<Run>>(run: Base, changes: Partial<Run>): Base => ({
  ...run,
  ...changes,
  setting: { ...run.setting, ...changes.setting },
});

export abstract class Draft {
  private wasEnabled = false;
  protected switched?: boolean;

  /** The run that the controls show and change. */
  abstract get shown(): Run;
  protected abstract keep(changes: Partial<Run>): void;
  protected abstract take(rules: readonly EngineRule[]): void;

  get isEnabled(): boolean {
    return this.switched ?? this.wasEnabled;
  }

  enable(isOn = true): void {
    this.switched = isOn;
  }

  /** Whoever changes a schedule wants it to run. */
  edit(changes: Partial<Run>): void {
    this.keep(changes);
    this.enable();
  }

  /** Takes the rules as the appliance has them, without its default ones. */
  fill(rules: readonly EngineRule[]): void {
    const timed = rules.filter(rule => daysOf(rule).length);
    this.wasEnabled = timed.some(isEnabled);
    this.take(timed);
  }
}

/** One run, the same on every day. */
export class Daily extends Draft {
  private stored?: Run | undefined;
  private edited: Partial<Run> = {};

  /** `suggested` shows as long as there is no other. */
  constructor(public suggested: Setting) {
    super();
  }

  get shown(): Run {
    return changed(this.stored ?? { ...DEFAULT_TIMES, setting: this.suggested }, this.edited);
  }

  protected keep(changes: Partial<Run>): void {
    this.edited = changed(this.edited, changes);
  }

  protected take(rules: readonly EngineRule[]): void {
    this.stored = rules.map(runOf).at(-1);
  }
}

/** What a day is set to when it joins the week, given what the controls showed just before, if anything. */
export type NewSetting = (shown?: Setting) => Setting;

/** A run for each selected day. The controls show that of the current day. */
export class Week extends Draft {
  current: number;
  private stored = new Map<number, Run>();
  private readonly edited = new Map<number, Run>();
  /** The days that were taken in or out. */
  private readonly chosen = new Map<number, boolean>();
  /** The times of days that have none of their own. */
  private suggested?: Times;

  constructor(
    readonly today: number,
    private readonly newSetting: NewSetting,
  ) {
    super();
    this.current = today;
  }

  get shown(): Run {
    return this.runOn(this.current);
  }

  /** From Sunday on. */
  get selected(): number[] {
    return [0, 1, 2, 3, 4, 5, 6].filter(day => this.chosen.get(day) ?? this.stored.has(day));
  }

  runOn(day: number): Run {
    const own = this.ownRun(day);
    if (own) return own;
    // Today in a week that was empty. It is stored as it showed, whatever another phone has added since.
    if (this.chosen.has(day)) return { ...DEFAULT_TIMES, setting: this.newSetting() };
    const last = [...this.stored.values()].at(-1);
    return { ...this.suggestion, setting: this.newSetting(last?.setting) };
  }

  /** A tap makes a day the current one and selects it. The next one takes it out, unless it is the last. */
  tap(day: number): void {
    const { selected, current, shown } = this;
    this.enable();
    if (day !== current) this.leave(selected.includes(current));
    this.current = day;
    if (!selected.includes(day)) {
      this.chosen.set(day, true);
      this.keep(this.ownRun(day) ?? { ...this.suggestion, setting: this.newSetting(shown.setting) });
    } else if (day === current && selected.length > 1) this.chosen.set(day, false);
  }

  /** What is changed for a day is wanted on it. */
  override edit(changes: Partial<Run>): void {
    super.edit(changes);
    // Only now: until then it shows what a new day is suggested.
    this.chosen.set(this.current, true);
  }

  /** Today's run, when a schedule that the appliance had is switched on and this moment lies within that run. */
  runningAt(now: Date): Run | undefined {
    const day = now.getDay();
    if (!this.isEnabled || !this.stored.size || day !== this.today || !this.selected.includes(day)) return;
    const run = this.runOn(day);
    const time = secondsOfDay(now);
    return time > run.start && (time < run.end || run.end < run.start) ? run : undefined;
  }

  protected keep(changes: Partial<Run>): void {
    this.edited.set(this.current, changed(this.shown, changes));
  }

  protected take(rules: readonly EngineRule[]): void {
    this.stored = new Map(rules.flatMap(rule => daysOf(rule).map(day => [day, runOf(rule)] as const)));
    if (rules[0]) this.suggested = timesOf(runOf(rules[0]));
    if (!this.selected.length) this.chosen.set(this.today, true);
  }

  private get suggestion(): Times {
    return this.suggested ?? DEFAULT_TIMES;
  }

  private ownRun(day: number): Run | undefined {
    return this.edited.get(day) ?? this.stored.get(day);
  }

  /** In a new week the first day's times are suggested for all. A day that was taken out loses its own. */
  private leave(isSelected: boolean): void {
    const { current, shown } = this;
    if (isSelected) this.suggested ??= timesOf(shown);
    else if (this.chosen.has(current)) this.keep(this.suggestion);
  }
}
