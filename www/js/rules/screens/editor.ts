/** The frame of all editors, and the parts that most of them have. */

import { items } from '../../../lang/lang.ts';
import { filePath } from '../../common/pages.ts';
import { session } from '../../common/storage.ts';
import { markup } from '../../page/element.ts';
import { card, checkRow, linkRow, textRow } from '../../page/rows.ts';
import { remembering } from '../../rulebook/model/earlier.ts';
import { dropDevice, type Offered, setDevice } from '../../rulebook/model/entries.ts';
import { kinds } from '../../rulebook/model/kind_table.ts';
import { type DeviceEntry, type RuleRecord, sensorsOf } from '../../rulebook/model/record.ts';
import { windowOf } from '../../rulebook/model/window.ts';
import { ruleSession } from '../../rulebook/store/storage.ts';
import { loadUrl } from '../../util/navigation.ts';
import { findDevices, type Search } from '../editing/devices.ts';
import { isEditing } from '../editing/draft.ts';
import { absenceOf, deviceOf, iconOf, nameOf } from '../editing/known_devices.ts';
import { saveRule } from '../editing/save.ts';
import { draw, drawSpinner, section, startForm, withRecord } from './form.ts';
import { hubPage } from './hub.ts';
import { askWhatHappens } from './one_device.ts';
import { unlistedNotice } from './unlisted.ts';
import { daysText, entryText, timesText } from './words.ts';

/** One that the rule names and no list has says why. It stays in the rule until it is unchecked. */
export type Listed = Offered & { absence?: string };

export interface Editor {
  readonly record: RuleRecord;
  /** What the kind's `Devices` are chosen from, and what may set it off. */
  readonly devices: Listed[];
  readonly triggers: Listed[];
  /** Otherwise some list can't be had, and nothing is said to be missing. */
  readonly isComplete: boolean;
  /** Keeps the record for the sub-pages, and draws the page anew. */
  change(record: RuleRecord): void;
}

export interface EditorPage {
  /** Of a new rule, and of a stored one. */
  titles(record: RuleRecord): [fresh: string, stored: string];
  /** What a rule begins with, once the devices are known. Also runs on each return from a sub-page. */
  prepare?(editor: Editor): RuleRecord;
  content(editor: Editor): (HTMLElement | false | undefined)[];
}

const triggersOf = (record: RuleRecord): string[] => [
  ...sensorsOf(record),
  ...Object.keys({ ...record.Sensors, ...record.nests }),
];

function withAbsent({ devices, isComplete }: Search, chosen: string[]): Listed[] {
  const absent = chosen.filter(id => !devices.some(device => device.id === id));
  return [...absent.map(id => ({ ...deviceOf(id), absence: isComplete ? absenceOf(id) : '' })), ...devices];
}

function openHelp(): void {
  session.HELP_URL.set(items.Help_Rules_Creation_Url);
  loadUrl(filePath.HELP_CENTER);
}

export const startEditor = ({ titles, prepare, content }: EditorPage): void =>
  withRecord(record => {
    const editor = {
      record,
      devices: [] as Listed[],
      triggers: [] as Listed[],
      isComplete: true,
      change(changed: RuleRecord) {
        editor.record = remembering(changed);
        ruleSession.RULE_NEW.set(editor.record);
        draw(
          !editor.isComplete && unlistedNotice(load),
          ...content(editor),
          card(linkRow({ label: markup(items.learnmorestring) }, openHelp)),
        );
      },
    };
    async function load(): Promise<void> {
      const { devices, triggers } = kinds[record.kind];
      const [found, triggering] = await Promise.all([
        findDevices(...devices),
        findDevices(...(triggers ? [triggers] : [])),
      ]);
      const { Devices } = editor.record;
      editor.isComplete = found.isComplete && triggering.isComplete;
      editor.triggers = withAbsent(triggering, triggersOf(editor.record));
      // In a long list those of the rule would be out of sight. They keep their places while the page is open.
      editor.devices = withAbsent(found, Object.keys(Devices)).sort(
        (one, other) => Number(other.id in Devices) - Number(one.id in Devices),
      );
      editor.change(prepare?.(editor) ?? editor.record);
    }
    drawSpinner();
    startForm({
      title: titles(record)[isEditing(record) ? 1 : 0],
      label: items.Save,
      confirm: () => saveRule(editor.record),
      cancel: () => loadUrl(hubPage()),
      back: () => loadUrl(isEditing(record) ? kinds[record.kind].pages.details : filePath.CREATE_RULE),
      onDeviceReady: load,
    });
  });

export function whenSection({ record }: Editor, allDay?: string): HTMLElement[] {
  const window = windowOf(record);
  const row = { id: 'when', icon: 'rules', label: timesText(window, allDay), detail: daysText(window.days) };
  return section(
    items.When,
    linkRow(row, () => loadUrl(kinds[record.kind].pages.when)),
  );
}

export const nameSection = ({ record }: Editor): HTMLElement[] =>
  section(
    items.RuleName,
    linkRow({ id: 'name', icon: 'edit', label: record.RuleName ?? '' }, () => loadUrl(filePath.RULE_NAME)),
  );

/** Nothing while it isn't known whether there are any. */
export const noneListed = ({ isComplete }: Editor): HTMLElement[] =>
  isComplete ? [textRow({ label: markup(items.unableToDetect) })] : [];

/** A row for each device or trigger. */
export function checkRows(
  editor: Editor,
  list: 'devices' | 'triggers',
  chosen: readonly string[],
  onChange: (device: Offered, isChosen: boolean) => void,
  /** What stands below a chosen one. */
  more: (device: Offered) => HTMLElement[] = () => [],
): HTMLElement[] {
  const rows = editor[list].flatMap(device => {
    const { id, absence } = device;
    const checked = chosen.includes(id);
    const row = { label: nameOf(id), icon: iconOf(id), checked, detail: absence };
    return [checkRow(row, isChosen => onChange(device, isChosen)), ...(checked ? more(device) : [])];
  });
  return rows.length ? rows : noneListed(editor);
}

/** For rules in which all devices do the same. `entry` is what a newly chosen one begins with. */
export function devicesSection(
  editor: Editor,
  entry?: DeviceEntry,
  more?: (device: Offered) => HTMLElement[],
): HTMLElement[] {
  const { record, change } = editor;
  const choose = (device: Offered, isChosen: boolean) =>
    change(isChosen ? setDevice(record, device, entry) : dropDevice(record, device.id));
  return section(
    items.SelectSwitches,
    ...checkRows(editor, 'devices', Object.keys(record.Devices), choose, more),
  );
}

/** For rules in which each device has a part of its own, which is chosen on `page`. */
export const targetsSection = (
  { record }: Editor,
  page: string,
  list: string = filePath.SELECT_CONTROLLED_SWITCHES,
): HTMLElement[] =>
  section(
    items.WhatHappens,
    ...Object.entries(record.Devices).map(([id, entry]) =>
      linkRow({ label: nameOf(id), icon: iconOf(id), detail: entryText(record, entry) }, () =>
        askWhatHappens(id, page),
      ),
    ),
    linkRow({ id: 'add_device', label: markup(items.SelectSwitches), icon: 'plus' }, () => loadUrl(list)),
  );

/** Where there is nothing to choose, a new rule has it already. */
export const onlyTrigger = ({ record, triggers }: Editor): Offered | undefined =>
  !isEditing(record) && triggers.length === 1 ? triggers[0] : undefined;
