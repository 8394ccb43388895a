/** What the people were told of each rule, and so what must have become of it. */

/** What the rules file says of a rule. */
export interface Content {
  name: string;
  isEnabled: boolean;
  hours: string;
  /** Whether a device of that name is in it. */
  [device: string]: string | boolean;
}

export interface Claim {
  phone: string;
  /** Of the rule: every name that it ever has begins with this. */
  rule: string;
  /** What was changed; all of a new rule, and nothing of one that was deleted. */
  changed: Partial<Content>;
  isDeletion?: boolean;
  isNew?: boolean;
  start: number;
  /** When the phone no longer owed anything of it. */
  end?: number;
  /** Nobody was told when the app was closed before. */
  isSure: boolean;
}

/** Whether the later change was made in full knowledge of the earlier one. */
const isBefore = (one: Claim, other: Claim): boolean =>
  one.phone === other.phone ? one.start < other.start : one.end !== undefined && one.end < other.start;

const isReplaced = (claim: Claim, among: Claim[]): boolean =>
  among.some(other => other.isSure && isBefore(claim, other));

/** What is wrong with the rules that there are in the end. */
export function brokenPromises(claims: Claim[], found: { rule: string; content: Content }[]): string[] {
  const rules = new Set([...claims, ...found].map(({ rule }) => rule));
  return [...rules].flatMap(rule => {
    const [content, ...more] = found.flatMap(each => (each.rule === rule ? each.content : []));
    const own = claims.filter(claim => claim.rule === rule);
    const deletions = own.filter(({ isDeletion }) => isDeletion);
    const others = own.filter(({ isDeletion }) => !isDeletion);
    if (more.length) return `${rule} is there ${more.length + 1} times`;
    if (!content) return deletions.length || !others.some(({ isSure }) => isSure) ? [] : `${rule} is lost`;
    if (!others.length) return `${rule} is there, though it wasn't saved`;
    if (others.every(claim => isReplaced(claim, deletions))) return `${rule} is back`;
    // Of what two people do to a rule at one time, either may hold; a deleted one may come back disabled.
    if (deletions.length) return [];
    return Object.keys(content).flatMap(thing => {
      const changes = others.filter(({ changed }) => thing in changed);
      const possible = changes
        .filter(claim => !isReplaced(claim, changes))
        .map(({ changed }) => changed[thing]);
      if (!changes.length || possible.includes(content[thing])) return [];
      return `${rule}: ${thing} is ${content[thing]}, and not ${[...new Set(possible)].join(' or ')}`;
    });
  });
}
