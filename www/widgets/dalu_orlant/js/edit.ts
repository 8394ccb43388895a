/*
 * Lists the switch's settings with their current values and opens the screen of the one tapped.
 * The screens get the same sandbox and hand nothing back: the rows follow the model through their
 * bindings.
 */
import type { EditOptions } from '../../../js/app/extensions/views/tileanddrawer.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import { View } from '../../../js/app/plugins/view.overrides.ts';
import { currencyOf, decodeCost } from '../../../js/common/energy.ts';
import template from '../templates/edit.hbs';
import { CostScreen } from './editcostperkwh.ts';
import { ExportScreen } from './editdataexport.ts';
import { ThresholdScreen, thresholdText } from './editthreshold.ts';
import type { OrlantModel } from './model.ts';
import type { SettingScreen } from './setting_screen.ts';

/**
 * The keys must match the values of the rows in the template, since navigate finds the screen by
 * the tapped row's value.
 */
const viewList = { threshold: ThresholdScreen, costPerKwh: CostScreen, dataExport: ExportScreen };

/** The switch's section of the device editor: a row for each of its settings. */
export class SettingsList extends View<OrlantModel> {
  override bindings: Bindings = {
    '[value=threshold] b': { observe: 'powerThreshold', show: thresholdText },
    '[value=costPerKwh] b': {
      observe: ['currency', 'energyPerUnitCost'],
      show: (currency, cost) => `${currencyOf(currency).sign}${decodeCost(cost) || 0}`,
    },
  };
  private readonly parent: View;
  private screen?: SettingScreen;

  constructor({ sandbox, parent }: EditOptions) {
    // Checked before super, which already needs the sandbox's model.
    if (!sandbox) throw new Error('you must pass the sandbox to this view.');
    super({ sandbox, model: sandbox.model as OrlantModel, className: 'rows settingsList' });
    this.parent = parent;
  }

  override get events() {
    return { 'tap .option': this.navigate };
  }

  override render(): this {
    this.$el.append(this.i18n(template));
    // Comes after the append, so that the elements named in the bindings exist.
    this.bindModel();
    return this;
  }

  private navigate({ currentTarget }: JQuery.TriggeredEvent): void {
    const { sandbox } = this;
    // While a screen is showing, further taps are dropped, so a quick second tap doesn't open
    // another on top.
    if (sandbox.lastFocusInput || this.screen?.isOnScreen) return;
    const Screen = viewList[currentTarget.value as keyof typeof viewList];
    this.screen = new Screen({ sandbox });
    this.screen.setPreviousElement(this.parent.$el);
    this.screen.initialRender();
  }
}
