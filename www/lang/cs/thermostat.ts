export const thermostat = {
  RuleConflictNest:
    'This rule conflicts with the rule %@. Please adjust this rule to a different time or different switch.',
};
