/** The brew schedule: from the appliance's rules and back, and while somebody edits it. */
import type { Action, EngineRule } from '../../../js/app/libs/rulesEngine/rule.ts';
import { DEFAULT_TIMES } from '../../../js/app/mixins/appliance/schedule/draft.ts';
import { type Start, soonest } from '../../../js/app/mixins/appliance/schedule/next_run.ts';
import { daysOf, isEnabled, runOf } from '../../../js/app/mixins/appliance/schedule/rules.ts';
import { dayNames } from '../../../js/common/time.ts';

/** Sunday is 0, and `start` is in seconds after midnight. */
export type Brew = Pick<Start, 'day' | 'start'>;

export interface BrewSchedule {
  readonly isEnabled: boolean;
  readonly brews: readonly Brew[];
}

/** Who brews before eleven is reminded at eight in the evening before. */
const EARLY = 39_599;
const REMINDER_TIME = 72_000;

/** What may be missing by then, and the mode in which the appliance says so. */
const reminders = { Carafe: 'PlaceCarafe', Refill: 'RefillWater', Both: 'Refill' };

/** The rules of a schedule tell whether it is on. Without any, the switch stays where it was. */
export function readSchedule(ownRules: readonly EngineRule[], wasEnabled: boolean): BrewSchedule {
  const rules = ownRules.filter(({ id }) => /\d/.test(id) && !id.includes('reminder'));
  const last = rules.at(-1);
  return {
    isEnabled: last ? isEnabled(last) : wasEnabled,
    brews: rules.flatMap(rule => daysOf(rule).map(day => ({ day, start: runOf(rule).start }))),
  };
}

/** `message` gives the text of a reminder, by what is missing: "Carafe", "Refill" or "Both". */
export function writeSchedule(schedule: BrewSchedule, message: (missing: string) => string): EngineRule[] {
  const createRule = (
    id: string,
    days: number[],
    time: number,
    mode: string,
    action: Action,
  ): EngineRule => ({
    id,
    name: id,
    template: 'do_if',
    enabled: `${schedule.isEnabled}`,
    parameters: {
      'when-days': days.map(day => dayNames[day]!),
      'when-time': String(time),
      conditions: { condition: [[{ key: 'Mode', value: mode }]] },
      'action-start': action,
    },
  });
  const { brews } = schedule;
  const eves = brews.filter(({ start }) => start < EARLY).map(({ day }) => (day + 6) % 7);
  return [
    ...brews.map(({ day, start }) => createRule(`coffee-${day}`, [day], start, 'Ready', { Mode: 'Brewing' })),
    ...Object.entries(eves.length ? reminders : {}).map(([missing, mode]) =>
      createRule(`reminder-${missing}`, eves, REMINDER_TIME, mode as string, {
        notifications: [{ platform: 'BOTH', message: message(missing), replacements: [] }],
      }),
    ),
  ];
}

/** A brew of the present minute has begun. */
export const nextBrew = ({ isEnabled, brews }: BrewSchedule, now: Date): Start | undefined =>
  isEnabled ? soonest(brews, now, { isOver: true }) : undefined;

/** The week in the drawer. What the appliance holds shows wherever the person has changed nothing. */
export class BrewWeek {
  /** The day whose time the wheels show. */
  daySelected: number;
  private stored: BrewSchedule = { isEnabled: true, brews: [] };
  private switched?: boolean | undefined;
  /** The days that were taken in or out, the latest last. */
  private readonly chosen = new Map<number, boolean>();
  private readonly times = new Map<number, number>();
  /** The time of days that have none of their own. */
  private defaultTime?: number;

  /** From noon on the next coffee is tomorrow's. */
  constructor(now: Date) {
    this.daySelected = (now.getDay() + Number(now.getHours() >= 12)) % 7;
  }

  get isEnabled(): boolean {
    return this.switched ?? this.stored.isEnabled;
  }

  /** The one that was chosen last is last. */
  get selectedDays(): number[] {
    const kept = this.stored.brews.map(({ day }) => day).filter(day => !this.chosen.has(day));
    return [...new Set(kept), ...[...this.chosen.keys()].filter(day => this.chosen.get(day))];
  }

  get schedule(): BrewSchedule {
    const brews = this.selectedDays.sort().map(day => ({ day, start: this.timeOf(day) }));
    return { isEnabled: this.isEnabled, brews };
  }

  timeOf(day: number): number {
    const stored = this.stored.brews.findLast(brew => brew.day === day);
    return this.times.get(day) ?? stored?.start ?? this.defaultTime ?? DEFAULT_TIMES.start;
  }

  fill(stored: BrewSchedule, defaultTime = this.defaultTime): void {
    this.stored = stored;
    this.defaultTime = defaultTime;
  }

  enable(isOn = true): void {
    this.switched = isOn;
  }

  /** All of it is stored, and changes with what the appliance holds from now on. */
  settle(): void {
    this.switched = undefined;
    this.chosen.clear();
    this.times.clear();
  }

  /** A tap makes a day a brew day and shows its time. The next one takes it out. */
  setDay(day: number): void {
    const isTakenOut = day === this.daySelected && this.selectedDays.includes(day);
    if (!isTakenOut) this.adjustDefaultTime();
    this.daySelected = day;
    this.choose(!isTakenOut);
  }

  setTime(seconds: number): void {
    this.times.set(this.daySelected, seconds);
    this.choose(true);
  }

  private choose(isIn: boolean): void {
    this.chosen.delete(this.daySelected);
    this.chosen.set(this.daySelected, isIn);
    this.enable();
  }

  /** In somebody's first schedule, the first day's time is suggested for all. */
  private adjustDefaultTime(): void {
    const [first, second] = this.selectedDays;
    if (first !== undefined && second === undefined) this.defaultTime ??= this.timeOf(first);
  }
}
