import { ApplianceRules, emptyAnswers, type RuleWords, troubles } from './appliance_rules.ts';
import type { Kind, Lever } from './device.ts';

export type Appliance = Kind & RuleWords;

/** One of the rules service's settings. */
const setting = (
  label: string,
  name: 'trouble' | 'troubled' | 'emptyAnswer',
  options: Record<string, string>,
): Lever => ({
  label,
  options,
  read: device => device.part(ApplianceRules)[name],
  pull: (device, position) => void Object.assign(device.part(ApplianceRules), { [name]: position }),
});

const ruleLevers: Record<string, Lever> = {
  rulesFault: setting('Rules service', 'trouble', { none: 'Works', ...troubles }),
  rulesFaultAt: setting('Its fault concerns', 'troubled', {
    all: 'Everything',
    SetTemplates: 'Templates',
    GetRules: 'Reading',
    SetRules: 'Saving',
  }),
  noRules: setting('Without rules it answers', 'emptyAnswer', emptyAnswers),
  loseDefaultRules: {
    label: 'Lose its default rules too',
    pull: device => device.part(ApplianceRules).reset([]),
  },
  forgetRules: { label: 'Lose rules and templates', pull: device => device.part(ApplianceRules).reset() },
};

/** A partner appliance: a kind that keeps rules and runs them, and has levers for what can go wrong with that. */
export const appliance = (kind: Appliance): Appliance => ({
  ...kind,
  start(device) {
    device.part(ApplianceRules).reset();
    kind.start?.(device);
  },
  levers: { ...kind.levers, ...ruleLevers },
});
