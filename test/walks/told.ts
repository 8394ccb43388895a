/** What the people were told of each rule, and so what must have become of it. */

export interface Claim {
  phone: string;
  /** Of the rule: every name that it ever has begins with this. */
  rule: string;
  /** What it did on the page that the person acted on; nothing of a new one. */
  was?: string;
  /** What it was made to do, and be, as far as that was changed. */
  does?: string;
  name?: string;
  isEnabled?: boolean;
  isDeletion?: boolean;
  start: number;
  /** When the phone no longer owed anything of it. */
  end?: number;
  /** Nobody was told when the app was closed before. */
  isSure: boolean;
}

/** A rule in the end. */
export type Found = Required<Pick<Claim, 'rule' | 'does' | 'name' | 'isEnabled'>>;

/** Whether the later change was made in full knowledge of the earlier one. */
const isBefore = (one: Claim, other: Claim): boolean =>
  one.phone === other.phone ? one.start < other.start : one.end !== undefined && one.end < other.start;

const isReplaced = (claim: Claim, among: Claim[]): boolean =>
  among.some(other => other.isSure && isBefore(claim, other));

/**
 * What a rule does is a version, which somebody has saved whole. It lasts until somebody who has seen that very version
 * changes or deletes it. Two may stand side by side, but only one of them runs until somebody says otherwise.
 */
function brokenBy(rule: string, own: Claim[], found: Found[]): string[] {
  const deletions = own.filter(({ isDeletion }) => isDeletion);
  const savesOf = (version?: string) => own.filter(({ does }) => does === version);
  const endsOf = (version?: string) =>
    own.filter(({ was, does, isDeletion }) => was === version && (does || isDeletion));

  const lost = own.filter(
    ({ does, isSure, start }) =>
      does &&
      isSure &&
      !found.some(each => each.does === does) &&
      !endsOf(does).some(end => end.start > start),
  );
  const wrong = lost.map(({ phone, does }) => `is lost as ${phone} saved it: ${does}`);

  for (const { does } of found) {
    const saves = savesOf(does);
    if (!saves.length) wrong.push(`does what nobody has saved: ${does}`);
    else if (saves.every(save => isReplaced(save, endsOf(does)))) wrong.push(`is back: ${does}`);
    else if (found.filter(each => each.does === does).length > saves.length)
      wrong.push(`is there twice: ${does}`);
  }

  const running = found.filter(({ isEnabled }) => isEnabled);
  const isChosen = own.some(({ was, isEnabled }) => was && isEnabled);
  const isDeletedElsewhere = ({ does }: Found) =>
    savesOf(does).some(
      ({ was }) => was && deletions.some(deletion => deletion.isSure && deletion.was === was),
    );
  if (!isChosen && running.length > 1) wrong.push('runs in two versions');
  if (!isChosen && running.some(isDeletedElsewhere)) wrong.push('runs, though somebody has deleted it');

  // Of what two people do to a rule at one time, either may hold.
  const [only] = found;
  if (found.length === 1 && !deletions.length)
    for (const thing of ['name', 'isEnabled'] as const) {
      const changes = own.filter(claim => claim[thing] !== undefined);
      const possible = changes.filter(claim => !isReplaced(claim, changes)).map(claim => claim[thing]);
      if (changes.length && !possible.includes(only![thing]))
        wrong.push(`${thing} is ${only![thing]}, and not ${[...new Set(possible)].join(' or ')}`);
    }
  return wrong.map(what => `${rule} ${what}`);
}

/** What is wrong with the rules that there are in the end. */
export const brokenPromises = (claims: Claim[], found: Found[]): string[] =>
  [...new Set([...claims, ...found].map(({ rule }) => rule))].flatMap(rule =>
    brokenBy(
      rule,
      claims.filter(claim => claim.rule === rule),
      found.filter(each => each.rule === rule),
    ),
  );
