/** Rules for the attributes of a model: what is wrong with a value, in words for the person who entered it. */
export interface Rule {
  required?: boolean;
  maxLength?: number;
  /** Tells whether the value is right. */
  fn?(value: unknown, name: string): boolean;
  /** What to say when the rule is broken. */
  msg?: string;
}

/** One rule or several for each attribute. Of several, the first broken one speaks. */
export type Rules = Record<string, Rule | Rule[]>;

const isEmpty = (value: unknown): boolean =>
  value === undefined || value === null || (typeof value === 'string' && !value.trim());

const isBroken = ({ required, maxLength, fn }: Rule, value: unknown, name: string): boolean =>
  isEmpty(value)
    ? Boolean(required)
    : (maxLength !== undefined && String(value).length > maxLength) || fn?.(value, name) === false;

/** The message of the first broken rule, or "". */
export function problemOf(rules: Rules, name: string, value: unknown): string {
  const broken = [rules[name] ?? []].flat().find(rule => isBroken(rule, value, name));
  return broken ? (broken.msg ?? `${name}?`) : '';
}

/** The messages of those named that break a rule, or nothing when all are right. */
export function problemsOf(
  rules: Rules,
  values: Record<string, unknown>,
  names = Object.keys(rules),
): Record<string, string> | undefined {
  const problems = names.map(name => [name, problemOf(rules, name, values[name])]).filter(([, text]) => text);
  return problems.length ? Object.fromEntries(problems) : undefined;
}
