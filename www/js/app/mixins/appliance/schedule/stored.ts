/**
 * The schedule as the appliance has it, for one showing of a screen that edits it.
 *
 * There is no save before a good read, and none beside another.
 * In the screen it works the button `.save`, and the notice `.readFailed`, which it fills.
 */
import { pause } from '../../../../common/pause.ts';
import type { EngineRule } from '../../../libs/rulesEngine/rule.ts';
import type { View } from '../../../plugins/view.overrides.ts';
import type { ApplianceModel } from '../model.ts';
import notice from './read_failed.hbs';
import { factoryRules, ownRules } from './rules.ts';

declare module '../../../imra/sandbox.ts' {
  interface SandboxEvents {
    ruleChanged: [];
    ruleCleared: [];
  }
}

/** A save may end when its screen shows anew, and has no say in it any more. */
const latest = new WeakMap<View, StoredSchedule>();

export class StoredSchedule {
  private state: 'reading' | 'unread' | 'read' | 'saving' = 'reading';

  constructor(private readonly view: View) {
    latest.set(view, this);
    view
      .$('.readFailed')
      .attr('role', 'alert')
      .empty()
      .append(view.i18n(notice))
      .find('button')
      .on('tap', () => {
        this.enter('reading');
        view.checkRules();
      });
    this.enter('reading');
  }

  get isRead(): boolean {
    return this.state === 'read' || this.state === 'saving';
  }

  get isSaving(): boolean {
    return this.state === 'saving';
  }

  /** For the view's `rulesSync`. Gives the rules that have come, without the appliance's default ones. */
  arrived(): EngineRule[] {
    if (!this.isRead) this.enter('read');
    return ownRules(this.view.sandbox.rulesEngine!.rules, this.defaults);
  }

  /** For the view's `getRulesError`. */
  failed(): void {
    if (!this.isRead) this.enter('unread');
  }

  /**
   * Stores what `write` makes of the schedule that the appliance has by then: another phone may have changed it since
   * the read. Tells whether that is done; a failure has shown its popup. The default rules stay. After a success the
   * spinner may `linger`.
   */
  async save(write: (stored: EngineRule[]) => EngineRule[], linger = 0): Promise<boolean> {
    if (this.state !== 'read') return false;
    const { sandbox } = this.view;
    const change = (held: readonly EngineRule[]) => [
      ...write(ownRules(held, this.defaults)),
      ...factoryRules(held, this.defaults),
    ];
    let isSaved = false;
    this.enter('saving');
    sandbox.uiInterface.showSpinner();
    await sandbox.rulesEngine!.saveRules(change, () => {
      isSaved = true;
    });
    if (isSaved) {
      sandbox.emit('ruleChanged');
      await pause(linger);
      sandbox.uiInterface.hideSpinner();
    }
    this.enter('read');
    return isSaved;
  }

  private get defaults(): readonly EngineRule[] {
    return (this.view.sandbox.model as ApplianceModel).getDefaultRules;
  }

  private enter(state: typeof this.state): void {
    this.state = state;
    if (latest.get(this.view) !== this) return;
    this.view.$el.attr('aria-busy', `${state === 'reading' || state === 'saving'}`);
    this.view.$('.readFailed').prop('hidden', state !== 'unread');
    this.view.$('.save').prop('disabled', state !== 'read');
  }
}
