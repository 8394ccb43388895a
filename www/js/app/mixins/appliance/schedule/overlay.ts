/*
 * Puts a draft on the screen and stores it as rules. `render` makes the draft and its stored
 * counterpart anew and draws before the appliance's rules are there; `rulesSync` then fills the
 * draft with them and draws again. A change to a control goes into the draft first, and `draw`
 * sets the switch, the times and the controls from it. A save fills the draft once more with the
 * rules held by then, has the subclass `write` it, and closes the screen on success.
 */
import type { TemplateDelegate } from 'handlebars';
import { pickOnWheels, timeOfDay } from '../../../../../components/wheel_picker.ts';
import type { EngineRule } from '../../../libs/rulesEngine/rule.ts';
import type { Events } from '../../../plugins/view.overrides.ts';
import { convertSeconds } from '../../pickerArrays.ts';
import { markOption, tappedValue } from '../controls.ts';
import type { ApplianceModel } from '../model.ts';
import { ApplianceOverlay } from '../overlay.ts';
import rulesTemplate from '../rulesTemplate/template.xml?raw';
import type { Draft } from './draft.ts';
import template from './overlay.hbs';
import type { Run, Times } from './rules.ts';
import { StoredSchedule } from './stored.ts';

const edges = ['start', 'end'] as const;
/**
 * Passed to `save` as its `linger`: after a success the spinner stays this much longer, and the
 * screen closes after that.
 */
const CLOSES_AFTER = 500;

/** The screen that edits a schedule: the switch, the times, the appliance's own controls, and Save. */
export abstract class ScheduleOverlay<
  Edited extends Draft,
  Model extends ApplianceModel = ApplianceModel,
> extends ApplianceOverlay<Model> {
  override template = template;
  override rulesTemplate = rulesTemplate;
  /** Both last for one opening. */
  declare protected draft: Edited;
  declare private stored: StoredSchedule;
  /** Ends the spinner before the rules have come. */
  protected waiting?: ReturnType<typeof setTimeout>;

  /**
   * What a run is set to. A menu `data-setting="Mode"` has buttons with the rule's words as `data-value`;
   * a checkbox `data-setting="Ionizer"` writes "true" or "false".
   */
  protected abstract controls: TemplateDelegate;
  /**
   * Must give a fresh object for every `render`: comparing drafts is how a late picker or save
   * finds out that its opening is over.
   */
  protected abstract newDraft(): Edited;
  /** The rules of a schedule that is to be stored. */
  protected abstract write(draft: Edited): EngineRule[];

  /** The keys of the two rows' names. */
  protected timeNames: Record<keyof Times, string> = { start: 'mode.on', end: 'mode.off' };

  override get events(): Events {
    // `closest` begins with the element itself, so this serves a checkbox as well as a button
    // inside a menu.
    const settingOf = (element: Element) =>
      element.closest<HTMLElement>('[data-setting]')!.dataset['setting']!;
    return {
      ...super.events,
      'tap .save': () => this.saveSchedule(),
      'tap [data-time]': ({ currentTarget }) => this.openSelect(currentTarget.dataset.time),
      'change .enable': ({ target }) => {
        // The choice made here outranks the rules' own state, so rules that come later don't turn
        // the switch back.
        this.draft.enable(target.checked);
        this.draw();
      },
      'tap [data-setting] [data-value]': event =>
        this.edit({ setting: { [settingOf(event.target)]: tappedValue(event) } }),
      'change input[data-setting]': ({ target }) =>
        this.edit({ setting: { [settingOf(target)]: `${target.checked}` } }),
    };
  }

  override render(): this {
    this.draft = this.newDraft();
    // From here on a save of an earlier opening no longer touches this view's button or notice.
    this.stored = new StoredSchedule(this);
    // Has to come before `draw`, which finds the controls by their `data-setting`.
    this.$('.scheduleControls').append(this.i18n(this.controls));
    for (const edge of edges) this.$(`[data-time=${edge}] .rowName`).text(this.i18n(this.timeNames[edge]));
    this.sandbox.uiInterface.showSpinner();
    this.draw();
    return super.render();
  }

  override rulesSync(): void {
    // Must precede `arrived`, which marks the schedule as read; after that `endSpinner` would
    // leave the spinner on.
    this.endSpinner();
    this.fill(this.stored.arrived());
    this.draw();
  }

  override getRulesError(): void {
    // After a good read an error changes nothing: the draft keeps the rules it has.
    if (!this.isOnScreen || this.stored.isRead) return;
    this.endSpinner();
    this.stored.failed();
  }

  override backClose(): void {
    this.endSpinner();
  }

  protected endSpinner(): void {
    clearTimeout(this.waiting);
    // Once the rules are read, a spinner belongs to a save, and a sync in the middle of it must
    // not hide it.
    if (!this.stored.isRead) this.sandbox.uiInterface.hideSpinner();
  }

  protected fill(rules: readonly EngineRule[]): void {
    this.draft.fill(rules);
  }

  protected edit(changes: Partial<Run>): void {
    this.draft.edit(changes);
    this.draw();
  }

  protected draw(): void {
    const { isEnabled, shown } = this.draft;
    this.$('.enable').prop('checked', isEnabled);
    this.$('.enableRow').toggleClass('enabledRule', isEnabled);
    this.$('.scheduleControls').toggleClass('disabledSection', !isEnabled);
    for (const edge of edges) this.$(`[data-time=${edge}] .time`).html(convertSeconds(shown[edge]));
    for (const control of this.$('[data-setting]')) {
      const word = shown.setting[control.dataset['setting']!];
      if (control instanceof HTMLInputElement) control.checked = word === 'true';
      else markOption(this.$(control as never), word);
    }
  }

  /** The appliance has taken the schedule. */
  protected afterSave?(draft: Edited): void;

  private async openSelect(edge: keyof Times): Promise<void> {
    const { draft } = this;
    // Opening the wheels is enough to switch the schedule on, even if no time is picked.
    draft.enable();
    this.draw();
    const title = this.i18n(edge === 'start' ? 'mode.on' : 'mode.off');
    const time = await pickOnWheels({ title, scale: timeOfDay({ hours: 12 }), value: draft.shown[edge] });
    // Midnight is 0, so the test is for undefined. The draft differs when the screen was opened
    // anew while the wheels were up.
    if (time !== undefined && draft === this.draft) this.edit({ [edge]: time });
  }

  private async saveSchedule(): Promise<void> {
    const { draft, stored } = this;
    // Without this, a second tap would get false from `save` at once and make the content usable
    // while the first save still runs.
    if (!stored.isRead || stored.isSaving) return;
    const write = (rules: readonly EngineRule[]) => {
      // What the user changed stays, and the rest follows the rules held now, so another phone's
      // changes survive.
      draft.fill(rules);
      return this.write(draft);
    };
    // What is changed from now on would never be sent.
    const $content = this.$('.content').prop('inert', true);
    if (!(await stored.save(write, CLOSES_AFTER))) {
      $content.prop('inert', false);
      return this.draw();
    }
    this.afterSave?.(draft);
    // A new opening has its own draft and must not be closed by the save of the one before.
    if (draft === this.draft) this.close();
  }
}
