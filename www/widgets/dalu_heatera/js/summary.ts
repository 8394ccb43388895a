/*
 * Draws the heater's page and passes what is tapped there to the model. Bindings redraw the modes,
 * the picker and the set point when the attributes they observe change, while taps go out through
 * `choose` and `chooseSetPoint`. The redraws and the thermostat's callback share `runMode` and
 * `showsTop`, which settle whether the top set point or the model's own is shown. The thermostat
 * must exist before a set point is drawn, so `renderOnce` makes it. `deleteSchedule` works apart
 * from the drawing, on the rules engine.
 */
import { RuleModel } from '../../../js/app/libs/rulesEngine/model.ts';
import type { EngineRule } from '../../../js/app/libs/rulesEngine/rule.ts';
import { markOption, tappedValue } from '../../../js/app/mixins/appliance/controls.ts';
import { AppliancePage } from '../../../js/app/mixins/appliance/page.ts';
import type { Start } from '../../../js/app/mixins/appliance/schedule/next_run.ts';
import { factoryRules } from '../../../js/app/mixins/appliance/schedule/rules.ts';
import { markHalfOfDay, secondsToTime } from '../../../js/app/mixins/pickerArrays.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import type { Events } from '../../../js/app/plugins/view.overrides.ts';
import template from '../templates/summary.hbs';
import { FROST_PROTECT, HIGH, type Model, SCHEDULE } from './model.ts';
import { Thermostat } from './thermostat.ts';

const MODE_DELAY = 400;

export class Summary extends AppliancePage<Model> {
  override template = template;
  override bindings: Bindings = {
    '.modes': { observe: ['mode', 'localTempUnit'], update: () => this.drawMode() },
    '.tempPicker': { observe: 'runMode', update: () => this.followRunMode() },
    '.tempDisplay': {
      observe: ['mode', 'setTemperature', 'lastTemperature', 'tempUnit', 'localTempUnit'],
      // `resumedTemperature` is a plain field and triggers nothing itself. The tile sets it before
      // it chooses the new mode, so the redraw for `mode` picks it up.
      update: () => this.drawSetPoint(),
    },
    '.absoluteBottom span': {
      observe: 'brandName',
      show: brand => this.i18n('summary.warningMessage.message', brand, { defaultValue: '' }),
    },
  };

  /**
   * `declare` keeps this a type only: no field is initialised, so nothing resets a thermostat that
   * was made during the base constructor.
   */
  declare private thermostat: Thermostat;
  /** The run mode that the thermostat was last greyed, or not, for. */
  private runMode?: number | undefined;
  /** The heater runs at its top set point, and nobody has chosen another since. */
  private showsTop = false;

  override get events(): Events {
    return {
      'tap .modes [data-value]': event => this.model.choose({ mode: Number(tappedValue(event)) }, MODE_DELAY),
      'tap .tempPicker': () => this.$('.tempPicker').removeClass('disable'),
    };
  }

  protected override get scheduleTitle(): string {
    return this.i18n('labels.dailySchedule');
  }

  protected override describeRun({ start }: Start): string {
    return markHalfOfDay(secondsToTime(start));
  }

  override renderOnce(): void {
    super.renderOnce();
    this.thermostat = new Thermostat(this, value => {
      // Cleared before the redraw below, which would otherwise put the top set point back over the
      // value just chosen.
      this.showsTop = false;
      this.model.chooseSetPoint(value);
      this.drawSetPoint();
    });
  }

  override stop(): void {
    super.stop();
    // Forgotten so that the next `followRunMode` gets past its comparison and sets the picker
    // again, even if the run mode is the same.
    this.runMode = undefined;
  }

  private drawMode(): void {
    const { mode, isHeating, scale } = this.model;
    const isFrost = mode === FROST_PROTECT;
    // Frost protection has no button here, so HIGH is marked instead. Its buttons are both
    // disabled and greyed; with mode 0, off, they are disabled without the class.
    markOption(this.$('.modes'), isFrost ? HIGH : mode);
    this.$('.modes button').prop('disabled', !isHeating).toggleClass('disable', isFrost);
    this.$('.thermoParent').prop('hidden', isFrost);
    this.$('.frostProtectActive').prop('hidden', !isFrost);
    this.$('.frostProtectActive b').text(`${Math.trunc(scale.frostProtectValue)}°`);
  }

  private followRunMode(): void {
    const { model } = this;
    // An unchanged run mode must not grey the picker again after a tap has freed it, nor bring
    // back the top set point after another was chosen.
    if (model.whole('runMode') === this.runMode) return;
    this.runMode = model.whole('runMode');
    this.showsTop = model.runsAtTop;
    this.$('.tempPicker').toggleClass('disable', this.showsTop);
    this.drawSetPoint();
  }

  private drawSetPoint(): void {
    const { scale, resumedTemperature, setPoint } = this.model;
    // The top set point wins, then one that is waiting to follow frost protection, then the
    // heater's own.
    this.thermostat.show(this.showsTop ? scale.customTemp : (resumedTemperature ?? setPoint));
  }

  /** A heater that has locked the app out must not go on by its schedule. Its warnings stay. */
  async deleteSchedule(): Promise<void> {
    const { sandbox, model } = this;
    sandbox.uiInterface.showSpinner();
    if (await this.checkRules()) {
      const engine = sandbox.rulesEngine!;
      const warnings = (rules: readonly EngineRule[]) => factoryRules(rules, model.getDefaultRules);
      // Written only if something would go: two rules kept out of three are sent, three out of
      // three are not.
      if (warnings(engine.rules).length < engine.rules.length)
        await engine.setRules(warnings, () => this.rulesSync());
    } else await this.deleteUnread().catch(answer => this.rulesError(answer));
    sandbox.uiInterface.hideSpinner();
  }

  /** A rule is deleted by its id alone. */
  private deleteUnread(): Promise<void> {
    const rule: EngineRule = { ...SCHEDULE, template: 'do', enabled: 'false', parameters: {} };
    return new RuleModel(rule, this).delete();
  }
}
