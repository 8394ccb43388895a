/** The list of rules. It is drawn from the session, before the shell has said a word. */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { escapeMarkup } from '../common/text.ts';
import { button, element, iconButton, make, markup } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { heading, linkRow } from '../page/rows.ts';
import { kindOf, kinds } from '../rulebook/model/kind_table.ts';
import { isEnabled, listedRules, type StoredRule } from '../rulebook/model/rows.ts';
import { ruleLocal, ruleSession } from '../rulebook/store/storage.ts';
import { loadUrl } from '../util/navigation.ts';
import { tellPerson } from '../util/popup.ts';
import { arrive, emptyNotice, retryNotice } from './screens/hub.ts';
import { ruleCard } from './screens/summary.ts';

const add = () => loadUrl(filePath.CREATE_RULE);

/**
 * The id must be stored before the page changes, since the details page finds its rule by it. A
 * rule of no known kind opens the details page of schedules.
 */
function showDetails(rule: StoredRule): void {
  ruleSession.SELECTED_RULE.set(rule.RuleID);
  loadUrl(kinds[kindOf(rule) ?? 'schedule'].pages.details);
}

/**
 * An empty list gives no elements at all, so no heading stands over nothing.
 */
const section = (title: string, rules: StoredRule[]): HTMLElement[] =>
  rules.length
    ? [
        heading(markup(title)),
        ...rules.map(rule => ruleCard(rule, row => linkRow(row, () => showDetails(rule)))),
      ]
    : [];

const noRules = () =>
  emptyNotice(
    'rules',
    make('h2', {}, markup(items.NoRulesCreated)),
    make('div', { className: 'actions' }, button(items.CreateRuleTitle, add, 'primary')),
  );

/** Each once. */
async function tellNews(): Promise<void> {
  // Read and removed before the first wait, so the news of the away rule is not told again if the
  // page is left while a popup is open. The returned names are removed only after their popup has
  // closed. The two popups wait for each other and don't overlap.
  const overlapsAway = ruleSession.away_conflict.get();
  ruleSession.away_conflict.remove();
  const names = ruleLocal.returnedRules.get()?.map(name => `<b>${escapeMarkup(name)}</b>`);
  if (names) await tellPerson({ text: [items.RULES_RETURNED, ...names].join('<br>') });
  ruleLocal.returnedRules.remove();
  if (overlapsAway) await tellPerson({ title: items.House_Sitter, text: items.AwayModeConflictExistRules });
}

function show(rules: StoredRule[]): void {
  // Old rules are still listed, under a notice that offers another try. If they are old and there
  // are none, the notice says that they could not be opened, and the invitation to create a first
  // rule is held back, as there may be rules after all.
  const isOld = ruleSession.areRulesOld.get();
  const lack = rules.length ? items.RulesMayBeOld : items.RulesNotOpened;
  element('content').append(
    ...(isOld ? [retryNotice(lack, () => loadUrl(filePath.RULES))] : []),
    ...section(items.EnableRulesSectionTitle, rules.filter(isEnabled)),
    ...section(
      items.DisableRulesSectionTitle,
      rules.filter(rule => !isEnabled(rule)),
    ),
    ...(rules.length || isOld ? [] : [noRules()]),
  );
  // Not awaited: the list is already drawn when the popups come.
  void tellNews();
}

startPage({
  back: filePath.DEVICE_LIST,
  buttons: [iconButton('plus', items.AddRuleAccessibilityLabel, add)],
  isHub: true,
  tab: 'rules',
  onDeviceReady: arrive,
});

/**
 * An empty list counts as rows and leads to the invitation. Only when the session holds nothing
 * does the page go to the address that the retry notice uses too.
 */
const rows = ruleSession.RULES_DATA.get();
if (rows) show(listedRules(rows));
else loadUrl(filePath.RULES);
