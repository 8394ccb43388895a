import type { EngineRule } from '../../../libs/rulesEngine/rule.ts';
import type { Events } from '../../../plugins/view.overrides.ts';
import { tappedValue } from '../controls.ts';
import type { ApplianceModel } from '../model.ts';
import { drawDays } from './days.ts';
import { Week } from './draft.ts';
import { ScheduleOverlay } from './overlay.ts';
import { type Setting, timedRule } from './rules.ts';

/** A schedule with a run of its own for each day, and a rule for each. */
export abstract class WeeklySchedule<Model extends ApplianceModel = ApplianceModel> extends ScheduleOverlay<
  Week,
  Model
> {
  /** A rule's id is the prefix and its day's number. `done` is what each run ends with. */
  protected abstract rule: { prefix: string; name: string; done: Setting };
  /** What a day is set to when it joins the week, given what the controls showed just before, if anything. */
  protected abstract newSetting(shown?: Setting): Setting;

  override get events(): Events {
    return { ...super.events, 'tap .days [data-value]': event => this.setDay(Number(tappedValue(event))) };
  }

  protected newDraft(): Week {
    return new Week(new Date().getDay(), shown => this.newSetting(shown));
  }

  protected write(draft: Week): EngineRule[] {
    const { prefix, name, done } = this.rule;
    return draft.selected.map(day =>
      timedRule({
        id: prefix + day,
        name,
        isEnabled: draft.isEnabled,
        days: [day],
        run: draft.runOn(day),
        done,
      }),
    );
  }

  protected override draw(): void {
    super.draw();
    drawDays(this, this.draft.selected, this.draft.current);
  }

  private setDay(day: number): void {
    this.draft.tap(day);
    this.draw();
  }
}
