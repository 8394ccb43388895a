/** What the editors and their sub-pages are made of. Labels and titles are texts of the tables. */
import { items } from '../../../lang/lang.ts';
import { filePath, isLeaving } from '../../common/pages.ts';
import { button, element, iconButton, make, markup } from '../../page/element.ts';
import { type Frame, startPage, stay, stepBack } from '../../page/frame.ts';
import { card, heading } from '../../page/rows.ts';
import type { RuleRecord } from '../../rulebook/model/record.ts';
import { ruleSession } from '../../rulebook/store/storage.ts';
import { holdPage, isHeld } from '../../util/hold.ts';
import { reportError } from '../../util/log.ts';
import { loadPreviousUrl, loadUrl } from '../../util/navigation.ts';

/** Like `busy`, for work that asks the person, and shows its own progress. */
export async function busyWith(work: () => unknown): Promise<void> {
  if (isHeld() || isLeaving()) return;
  element('content').inert = true;
  await holdPage(async () => work()).catch(reportError);
  element('content').inert = false;
}

export function footer(...buttons: HTMLElement[]): void {
  document.body.append(make('footer', { className: 'app-footer' }, ...buttons));
}

/** Stands below the cards, apart from what a person usually wants. */
export function deleteButton(label: string, onTap: () => unknown): HTMLElement {
  const made = button(label, onTap);
  made.classList.add('delete');
  return made;
}

/** Nothing when it has no rows. */
export function section(title: string, ...rows: (HTMLElement | false | undefined)[]): HTMLElement[] {
  return rows.some(Boolean) ? [heading(markup(title)), card(...rows)] : [];
}

export interface Option {
  label: string;
  isOn: boolean;
  onTap(): unknown;
  /** For screen readers, where the label is short. */
  name?: string;
}

function options(className: string, all: Option[], look = ''): HTMLElement {
  const buttons = all.map(({ label, isOn, onTap, name = null }) =>
    make(
      'button',
      {
        type: 'button',
        className: look,
        ariaPressed: `${isOn}`,
        ariaLabel: name,
        onclick: () => void onTap(),
      },
      markup(label),
    ),
  );
  return make('div', { className, role: 'group' }, ...buttons);
}

/** One of a few, side by side on a card. */
export const segments = (all: Option[]): HTMLElement => options('segments', all);

/** Small buttons in rows on a card. */
export const chips = (all: Option[]): HTMLElement => options('chips', all, 'button small');

/** An option for each value, of which one is chosen. */
export const oneOf = <Value>(
  values: readonly (readonly [Value, label: string])[],
  chosen: Value | undefined,
  choose: (value: Value) => unknown,
): Option[] =>
  values.map(([value, label]) => ({ label, isOn: value === chosen, onTap: () => choose(value) }));

/** Draws the page anew. The focus stays at its place, for those who can't see where that was. */
export function draw(...content: (HTMLElement | false | undefined)[]): void {
  const page = element('content');
  const controls = () => [...page.querySelectorAll<HTMLElement>('button, input')];
  const focused = controls().indexOf(document.activeElement as HTMLElement);
  page.replaceChildren(...content.filter(part => part instanceof HTMLElement));
  controls()[focused]?.focus({ preventScroll: true });
}

export const drawSpinner = (): void => draw(make('div', { className: 'spinner' }));

/** Goes on with the rule under edit. Without one the page was come upon by going back, and the list opens. */
export function withRecord(start: (record: RuleRecord) => void): void {
  const record = ruleSession.RULE_NEW.get();
  if (record) start(record);
  else loadUrl(filePath.ENABLED_RULES);
}

/** An editor or a sub-page of it, from where the header leads to the device list. */
export function startRulePage(frame: Frame): void {
  const leave = stepBack(() => loadUrl(filePath.DEVICE_LIST));
  startPage({
    ...frame,
    buttons: [iconButton('devices', items.Devices, leave)],
    menu: false,
    onResume: stay,
  });
}

export interface Form {
  title: string;
  /** What the green button says, and does. */
  label?: string;
  confirm(): unknown;
  /** By default one page back, with nothing kept. */
  cancel?(): void;
  /** The arrow and the back button, where they differ from Cancel. */
  back?(): void;
  /** Cancel stands at the right. */
  isConfirmFirst?: boolean;
  onDeviceReady?(): void;
}

/** A page with Cancel and one more button at its foot. */
export function startForm(form: Form): void {
  const { title, label = items.Done, confirm, cancel = loadPreviousUrl, back = cancel, onDeviceReady } = form;
  startRulePage({ title, back, onDeviceReady });
  const buttons = [button(items.Cancel, stepBack(cancel)), button(label, () => busyWith(confirm), 'primary')];
  footer(...(form.isConfirmFirst ? buttons.reverse() : buttons));
}
