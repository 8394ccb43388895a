import type { EngineRule } from '../../../js/app/libs/rulesEngine/rule.ts';
import { Daily } from '../../../js/app/mixins/appliance/schedule/draft.ts';
import { ScheduleOverlay } from '../../../js/app/mixins/appliance/schedule/overlay.ts';
import { type Setting, timedRule } from '../../../js/app/mixins/appliance/schedule/rules.ts';
import { whole } from '../../../js/common/numbers.ts';
import controls from '../templates/settings.hbs';
import { type Model, SCHEDULE } from './model.ts';
import { Thermostat } from './thermostat.ts';
import { ontoScale } from './units.ts';

/** The rule names Monday first. */
const EVERY_DAY = [1, 2, 3, 4, 5, 6, 0];

/** The daily schedule. Its rule has the heater's unit, and the screen the app's. */
export class Settings extends ScheduleOverlay<Daily, Model> {
  protected controls = controls;
  protected override timeNames = { start: 'settings.labels.on', end: 'settings.labels.off' };
  private thermostat?: Thermostat | undefined;
  /** What the thermostat was last stepped to. */
  private scheduleTemperature?: number | undefined;

  override render(): this {
    this.thermostat = this.scheduleTemperature = undefined;
    return super.render();
  }

  /** A lock-out takes the schedule, and Save would bring it back. */
  override beforeOpen(): void {
    this.listenTo(this.model, 'change:daluDisabled', () => this.model.isDisabled && this.goBack());
  }

  protected newDraft(): Daily {
    return new Daily(this.setting('High', this.model.scale.customTemp));
  }

  protected write({ shown, suggested, isEnabled }: Daily): EngineRule[] {
    const run = { ...shown, setting: { ...suggested, ...shown.setting } };
    const done = this.setting('FrostProtect', this.model.scale.frostProtectValue);
    // The heater's unit may have changed since the set point was chosen.
    return [this.model.renewRule(timedRule({ ...SCHEDULE, isEnabled, days: EVERY_DAY, run, done }))];
  }

  protected override fill(rules: readonly EngineRule[]): void {
    const { model, sandbox } = this;
    const isBare = !sandbox.rulesEngine!.rules.length;
    // A heater in frost protection is set to less than a schedule can have.
    const suggested = isBare ? ontoScale(model.setPoint, model.scale) : model.scale.customTemp;
    this.draft.suggested = this.setting('High', suggested);
    super.fill(rules);
  }

  protected override draw(): void {
    super.draw();
    this.thermostat ??= new Thermostat(this, value => {
      this.scheduleTemperature = value;
      this.edit({ setting: { SetTemperature: this.inRule(value) } });
    });
    const stored = whole(this.draft.shown.setting['SetTemperature']) || 0;
    this.thermostat.show(this.scheduleTemperature ?? this.model.validateTempUnit(stored, 'get'));
  }

  private setting(Mode: string, temperature: number): Setting {
    return { Mode, SetTemperature: this.inRule(temperature) };
  }

  private inRule(temperature: number): string {
    return String(Math.trunc(this.model.validateTempUnit(temperature, 'set')));
  }
}
