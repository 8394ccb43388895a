/** What the people were told of each rule, and so what must have become of it. */

export interface Change {
  /** Every name that the rule ever has begins with this. */
  rule: string;
  /** What it did on the page that the person acted on; nothing of a new one. */
  was?: string;
  // What was changed:
  does?: string;
  name?: string;
  isEnabled?: boolean;
  isDeletion?: boolean;
}

export interface Claim extends Change {
  phone: string;
  start: number;
  /** When the phone no longer owed anything of it. */
  end?: number;
  /** Nobody was told when the app was closed before. */
  isSure: boolean;
}

/** A rule in the end. */
export type Found = Required<Pick<Change, 'rule' | 'does' | 'name' | 'isEnabled'>>;

/** Whether the later change was made in full knowledge of the earlier one. */
const isBefore = (one: Claim, other: Claim): boolean =>
  one.phone === other.phone ? one.start < other.start : one.end !== undefined && one.end < other.start;

const isReplaced = (claim: Claim, among: Claim[]): boolean =>
  among.some(other => other.isSure && isBefore(claim, other));

/**
 * What a rule does is a version, which somebody has saved whole. It lasts until somebody who saw that very version
 * changes or deletes it. Several may stand side by side, of which one runs, until somebody enables another.
 */
function wrongWith(own: Claim[], found: Found[], isReturned: boolean): string[] {
  const wrong: string[] = [];
  const deletions = own.filter(({ isDeletion }) => isDeletion);
  const savesOf = (version: string) => own.filter(({ does }) => does === version);
  const endsOf = (version: string) =>
    own.filter(({ was, does, isDeletion }) => was === version && (does || isDeletion));

  for (const { phone, does, start, isSure } of own) {
    if (!does || !isSure || found.some(each => each.does === does)) continue;
    if (!endsOf(does).some(end => end.start > start)) wrong.push(`is lost as ${phone} saved it: ${does}`);
  }
  for (const { does } of found) {
    const saves = savesOf(does);
    const copies = found.filter(each => each.does === does);
    if (!saves.length) wrong.push(`does what nobody has saved: ${does}`);
    else if (saves.every(save => isReplaced(save, endsOf(does)))) wrong.push(`is back: ${does}`);
    else if (copies.length > saves.length) wrong.push(`is there twice: ${does}`);
  }

  if (!own.some(({ was, isEnabled }) => was && isEnabled)) {
    const running = found.filter(({ isEnabled }) => isEnabled);
    const deleted = deletions.flatMap(({ was, isSure }) => (isSure ? was : []));
    if (running.length > 1) wrong.push('runs in several versions');
    if (running.some(({ does }) => savesOf(does).some(({ was }) => was && deleted.includes(was))))
      wrong.push('runs changed, though somebody has deleted it as it was');
  }

  // Of what two people do to a rule at one time, either may hold.
  const [only, ...others] = found;
  if (!only || others.length || deletions.length) return wrong;
  for (const thing of ['name', 'isEnabled'] as const) {
    const changes = own.filter(claim => claim[thing] !== undefined);
    const possible = changes.filter(claim => !isReplaced(claim, changes)).map(claim => claim[thing]);
    // Who enables a rule means what it did then.
    if (thing === 'isEnabled' && changes.some(({ was, isEnabled }) => isEnabled && was && was !== only.does))
      possible.push(false);
    // Another phone may have deleted it, for all that this one knows, and the person has read so.
    if (thing === 'isEnabled' && isReturned) possible.push(false);
    if (changes.length && !possible.includes(only[thing]))
      wrong.push(`has as ${thing} ${only[thing]}, and not ${[...new Set(possible)].join(' or ')}`);
  }
  return wrong;
}

/** What is wrong with the rules that there are in the end. Of those `returned` somebody has read that they are disabled. */
export const brokenPromises = (claims: Claim[], found: Found[], returned: string[]): string[] =>
  [...new Set([...claims, ...found].map(({ rule }) => rule))].flatMap(rule => {
    const isOf = (each: { rule: string }) => each.rule === rule;
    return wrongWith(claims.filter(isOf), found.filter(isOf), returned.includes(rule)).map(
      what => `${rule} ${what}`,
    );
  });
