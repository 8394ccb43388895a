/*
 * Shows a thermostat on its tile, switches it between home and away, and opens the popup that
 * explains a refusal by the service. Bindings fill in single values, while updateHVACMode redoes
 * on each change what depends on several of them. Each tile registers for the service's errors
 * when it starts and takes the place of the one before, so a popup comes from the tile started
 * last, whichever thermostat was refused.
 */
import { TileBaseView } from '../../../js/app/extensions/views/tileBase.ts';
import type { BindingOptions, Bindings } from '../../../js/app/plugins/bindings.ts';
import { isTrue } from '../../../js/common/flags.ts';
import { session } from '../../../js/common/storage.ts';
import { escapeMarkup } from '../../../js/common/text.ts';
import template from '../templates/tile.hbs';
import { type Control, inBothScales, type Model, type Temperature } from './model.ts';
import { askForRecords, errorKey, onServiceError } from './service.ts';

export class Tile extends TileBaseView {
  declare model: Model;
  override template = template;
  override bindings: Bindings = {
    '.description h1': { observe: ['friendlyName', 'parentName'], show: this.fullName },
    '.target-temp': this.target('targetTemperature'),
    '.target-heat': this.target('targetTemperatureLow', ' • '),
    '.target-cool': this.target('targetTemperatureHigh'),
    '.ambient-temp': {
      observe: inBothScales('ambientTemperature'),
      // This goes in as markup for the sake of the raised half degree, so it must arrive escaped.
      show: () => this.degrees('ambientTemperature'),
      markup: true,
    },
    '.leaf-fan-mode': { observe: 'hasLeaf', update: this.updateAmbientMode },
    '.row-tile': { observe: 'awayState', update: this.updateAwayState },
    '.unavailable-banner': { observe: 'isDiscovered', update: this.showDiscoveryBanner },
  };

  override get events() {
    return { 'tap .awayState': this.toggleAwayState };
  }

  override listen(): void {
    this.listenTo(this.model, 'change', this.updateHVACMode);
  }

  override render(): this {
    this.updateHVACMode();
    return this;
  }

  override afterInitialize(): void {
    this.sandbox.uiInterface.setShowHideDrawer(this, this.$('.description'));
    onServiceError((status, type) => this.nestErrorPopup(status, type));
    session.hasNest.set('true');
  }

  /**
   * A name without its structure prompts a request for the records. Once they bring a parentName,
   * the binding calls this again, and 'Hall' becomes 'Hall (Home)'.
   */
  private fullName(name = '', structure?: string): string {
    if (structure) return `${name} (${structure})`;
    askForRecords();
    return name;
  }

  /**
   * The ending is added only to a target that is shown, so no separator is left behind when the
   * thermostat is off or away.
   */
  private target(control: Control, after = ''): BindingOptions {
    return {
      observe: [...inBothScales(control), 'hvac', 'awayState'],
      show: () => (this.model.hasTargets ? this.degrees(control) + after : ''),
      markup: true,
    };
  }

  private degrees(name: Temperature): string {
    const text = this.model.degrees(name);
    // parseDecimal does its own escaping, so only the Fahrenheit text needs it here. In Celsius,
    // 21.5 becomes 21 with a raised 5.
    return this.model.isCelsius ? this.model.parseDecimal(text) : escapeMarkup(text);
  }

  private updateHVACMode(): void {
    const { activity, hasTargets } = this.model;
    const isRange = this.model.get('hvac') === 'heat-cool';
    // The activity follows from mode and temperatures alone, so a thermostat that is away may
    // still come out as 'heat'. Checking hasTargets keeps the text empty then, and also for 'off',
    // which would otherwise read as cooling.
    const isAtWork = hasTargets && activity !== 'inactive';
    this.$('.row-tile').attr('data-hvac', activity);
    this.$('.target-temp').toggleClass('active', !isRange);
    this.$('.target-range').toggleClass('active', isRange);
    this.$('.hvac').text(isAtWork ? this.i18n('HVAC', activity === 'heat' ? 'heating' : 'cooling') : '');
    // Sets a value while a change is being handled. It settles, because the activity doesn't
    // depend on this value and a second pass sets the same one.
    if (isRange) this.model.set('currentActiveMode', activity);
  }

  private updateAmbientMode($leaf: JQuery, hasLeaf: unknown): void {
    // With null, jQuery removes the attribute.
    $leaf.attr('data-ambient-mode', isTrue(hasLeaf) ? 'hasLeaf' : null);
  }

  /**
   * The attribute gets the state as it is, but the label knows two: whatever isn't 'home' reads as
   * away.
   */
  private updateAwayState($row: JQuery, awayState: string): void {
    $row.attr('data-awaystate', awayState);
    this.$('.awayState span').text(this.i18n('presence', awayState === 'home' ? 'home' : 'away'));
  }

  private showDiscoveryBanner($banner: JQuery, isDiscovered: unknown): void {
    $banner.toggleClass('show', !isTrue(isDiscovered));
  }

  /**
   * An unknown state counts as home here, so the first tap sets 'away'.
   */
  private toggleAwayState(): void {
    const awayState = this.model.get('awayState') === 'away' ? 'home' : 'away';
    this.model.choose({ awayState }, { alone: true });
  }

  private nestErrorPopup(status: unknown, type?: string): void {
    const texts = `error.${errorKey(status, type)}`;
    new this.sandbox.dom.CustomModal({
      title: this.i18n(texts, 'heading'),
      message: this.i18n(texts, 'message'),
      popupClass: 'nestErrorPopup',
      buttons: [{ text: 'Ok', extraClass: 'passiveBtn', width: '100%' }],
    });
  }
}
