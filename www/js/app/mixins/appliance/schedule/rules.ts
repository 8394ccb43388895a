/** Between what a schedule's screen shows and the rules that an appliance runs. */
import { whole } from '../../../../common/numbers.ts';
import { DAY, dayNames } from '../../../../common/time.ts';
import { readAction } from '../../../libs/rulesEngine/language.ts';
import type { Action, EngineRule } from '../../../libs/rulesEngine/rule.ts';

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
  Number.isNaN(whole(parameters['when-time']))
    ? []
    : (parameters['when-days'] ?? [])
        .map(name => dayNames.indexOf(name.trim().toLowerCase()))
        .filter(day => day >= 0);

export function runOf({ parameters }: EngineRule): Run {
  const start = whole(parameters['when-time']);
  const lasts = whole(parameters['when-duration']) || 0;
  const action: Action | string = parameters['action-start'] ?? {};
  // Some appliances give it back without its CDATA section, and then it hasn't been read yet.
  const { notifications: _, ...setting } = typeof action === 'string' ? readAction(action) : action;
  return { start, end: (start + lasts) % DAY, setting: setting as Setting };
}

/** An end before the start lies on the next day. */
const duration = ({ start, end }: Times): number => (end < start ? DAY : 0) + end - start;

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
    'when-duration': String(duration(run)),
    'action-start': { ...run.setting } as Action,
    'action-done': { ...done } as Action,
  },
});
