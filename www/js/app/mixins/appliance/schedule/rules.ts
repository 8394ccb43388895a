/** Between what a schedule's screen shows and the rules that an appliance runs. */
import { DAY } from '../../../../common/time.ts';
import type { Action, EngineRule } from '../../../libs/rulesEngine/rule.ts';
import { dayNames, duration } from '../time.ts';

/** What an appliance is set to, in the words of its rules: `{ Mode: 'High' }`. */
export type Setting = Readonly<Record<string, string>>;

/** From when to when, in seconds after midnight. */
export interface Times {
  readonly start: number;
  readonly end: number;
}

export interface Run extends Times {
  readonly setting: Setting;
}

export const isEnabled = (rule: EngineRule): boolean => rule.enabled === 'true';

/** The rules that the appliance came with. Every save keeps them: nothing would ever send them again. */
export const factoryRules = (rules: readonly EngineRule[], defaults: readonly EngineRule[]): EngineRule[] =>
  rules.filter(rule => defaults.some(({ id }) => id === rule.id));

/** All the others. */
export const ownRules = (rules: readonly EngineRule[], defaults: readonly EngineRule[]): EngineRule[] =>
  rules.filter(rule => !defaults.some(({ id }) => id === rule.id));

/** The numbers of the days on which a rule starts. None, when it has no time. */
export const daysOf = ({ parameters }: EngineRule): number[] =>
  Number.isNaN(Number.parseInt(parameters['when-time'] ?? '', 10))
    ? []
    : (parameters['when-days'] ?? []).map(name => dayNames.indexOf(name)).filter(day => day >= 0);

export function runOf({ parameters }: EngineRule): Run {
  const start = Number.parseInt(parameters['when-time'] ?? '', 10);
  const lasts = Number.parseInt(parameters['when-duration'] ?? '', 10) || 0;
  const { notifications: _, ...setting } = parameters['action-start'] ?? {};
  return { start, end: (start + lasts) % DAY, setting: setting as Setting };
}

export interface TimedRule {
  id: string;
  name: string;
  isEnabled: boolean;
  days: readonly number[];
  run: Run;
  /** What the appliance is set to at the end. */
  done: Setting;
}

export const timedRule = ({ id, name, isEnabled, days, run, done }: TimedRule): EngineRule => ({
  id,
  name,
  template: 'do',
  enabled: `${isEnabled}`,
  parameters: {
    'when-days': days.map(day => dayNames[day]!),
    'when-time': String(run.start),
    'when-duration': String(duration(run.start, run.end)),
    'action-start': { ...run.setting } as Action,
    'action-done': { ...done } as Action,
  },
});
