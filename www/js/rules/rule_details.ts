/** One stored rule of any kind: what it does, and the ways to edit, pause and delete it. */
import { items } from '../../lang/lang.ts';
import { escapeMarkup } from '../common/text.ts';
import { button, element, markup } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { card, textRow } from '../page/rows.ts';
import { messageAsTyped } from '../rulebook/model/notification.ts';
import { type RuleRecord, sensorsOf } from '../rulebook/model/record.ts';
import { isEnabled, type StoredRule, shownName } from '../rulebook/model/rows.ts';
import { isNotification, isTriggered } from '../rulebook/model/rule_types.ts';
import { toRecord } from '../rulebook/model/stored.ts';
import { getRulesListFromDB } from '../rulebook/store/read.ts';
import { ruleSession } from '../rulebook/store/storage.ts';
import { showAlertMsg } from '../util/alert.ts';
import { reportError } from '../util/log.ts';
import { loadUrl } from '../util/navigation.ts';
import { tellPerson } from '../util/popup.ts';
import { returnSensorStrength } from '../util/rule_texts.ts';
import { editRule } from './editing/draft.ts';
import { iconOf, nameOf } from './editing/known_devices.ts';
import { deleteRule, disableRule, enableRule } from './editing/save.ts';
import { busyWith, deleteButton, footer, section } from './screens/form.ts';
import { hubPage } from './screens/hub.ts';
import { ruleCard } from './screens/summary.ts';
import { awayStateText, entryText, line, say, spanText, triggerText } from './screens/words.ts';

const leave = () => loadUrl(hubPage());

const deviceRow = (id: string, detail: string) => textRow({ label: nameOf(id), icon: iconOf(id), detail });

/**
 * Triggers lie in three places of the record, and a missing one adds no rows. The sensitivity is
 * one value for the whole rule, so it is repeated on each row from `sensorsOf`.
 */
function triggerRows(record: RuleRecord): HTMLElement[] {
  const strength = returnSensorStrength(record.SelectedSensorsValue ?? '');
  const sensitivity = line(strength && `${say(items.Sensitivity)}: ${say(strength)}`);
  return [
    ...sensorsOf(record).map(id => deviceRow(id, sensitivity)),
    ...Object.entries(record.Sensors ?? {}).map(([id, { state }]) => deviceRow(id, triggerText(state))),
    ...Object.entries(record.nests ?? {}).map(([id, { awayState }]) =>
      deviceRow(id, awayStateText(awayState)),
    ),
  ];
}

function messageRows({ NotifyMessage, Frequency, NotificationDuration }: RuleRecord): HTMLElement[] {
  // Without a message the limit on its frequency is left out too.
  if (!NotifyMessage) return [];
  // `Frequency` wins whenever it is there, even as 0. If both are missing the result is NaN, which
  // fails the comparison below just as 0 and 1 do, so no limit is shown. 300 gives a row.
  const seconds = Number(Frequency ?? NotificationDuration);
  return [
    textRow({ label: markup(items.Message), detail: messageAsTyped(NotifyMessage) }),
    ...(seconds > 1 ? [textRow({ label: markup(items.NoMoreThanEvery), value: spanText(seconds) })] : []),
  ];
}

function parts(record: RuleRecord): HTMLElement[] {
  const devices = Object.entries(record.Devices).map(([id, entry]) =>
    deviceRow(id, entryText(record, entry)),
  );
  // The devices of a notification are what it watches, so they stand under "If". In the triggered
  // rules below they are what gets switched, and the triggers take that place.
  if (isNotification(record.RuleType))
    return [...section(items.If, ...devices), ...section(items.NotifyMe, ...messageRows(record))];
  // Rules without a trigger have only their devices to show.
  if (!isTriggered(record.RuleType)) return section(items.Devices, ...devices);
  return [...section(items.If, ...triggerRows(record)), ...section(items.WhatHappens, ...devices)];
}

async function askToDelete(rule: StoredRule): Promise<void> {
  const answer = await tellPerson({
    title: escapeMarkup(shownName(rule.Name)),
    buttons: { no: items.Cancel, yes: items.RuleDelete },
    look: 'danger',
  });
  // Any other answer, or none, leaves the rule alone.
  if (answer === 'yes') await deleteRule(rule);
}

function show(rule: StoredRule): void {
  // There may be no record for a stored rule. It can then still be switched on or off and deleted,
  // but its parts and the button for editing are left out.
  const record = toRecord(rule);
  // All work goes through `busyWith`, and each button hands over the stored rule, not the record
  // made from it.
  const action = (label: string, work: (rule: StoredRule) => unknown, look?: 'primary') =>
    button(label, () => busyWith(() => work(rule)), look);
  const state = isEnabled(rule) ? items.RuleStateActive : items.RuleStateDisabled;

  // Replaces the content, so drawing again leaves no second set of rows.
  element('content').replaceChildren(
    ruleCard(rule, textRow),
    card(textRow({ id: 'state', label: markup(items.RuleState), value: markup(state) })),
    ...(record ? parts(record) : []),
    // It is meant to run, and will unless it is told otherwise.
    ...(rule.isBlocked ? [action(items.RuleDisable, disableRule)] : []),
    deleteButton(items.RuleDelete, () => busyWith(() => askToDelete(rule))),
  );
  // Offers the opposite of the present state.
  footer(
    isEnabled(rule) ? action(items.RuleDisable, disableRule) : action(items.RuleEnable, enableRule),
    ...(record ? [action(items.Edit, () => editRule(rule), 'primary')] : []),
  );
}

async function load(): Promise<void> {
  // A failed read is reported here and leaves no file, which is told apart below from a file that
  // lacks the rule.
  const file = await getRulesListFromDB().catch(reportError);
  // The id was put into the session by the page that led here.
  const rule = file?.rules.find(({ RuleID }) => RuleID === ruleSession.SELECTED_RULE.get());
  if (rule) return show(rule);
  // The alert is awaited, as leaving at once would take it off the screen. If the file was read
  // and the rule is simply no longer in it, the page is left without a word.
  if (!file) await showAlertMsg(items.RulesNotOpened);
  leave();
}

startPage({ title: items.RuleDetailsTitle, back: leave, menu: false, onDeviceReady: load });
