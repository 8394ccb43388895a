/*
 * Runs the purifier's tile: its status line, its power button and the moments at which the owner
 * hears about filters. Model changes, a timer and the drawer's `filterReset` lead to the functions
 * in notices.ts, while `hadFilters` remembers what the owner already knows.
 */
import { ApplianceTile } from '../../../js/app/mixins/appliance/tile.ts';
import type { Model } from './model.ts';
import {
  allowFilterNotices,
  askForFilter,
  tellFilterLife,
  tellFiltersMissing,
  tellMaintenance,
} from './notices.ts';

/** Filters that are missing from the start are told of when the list has settled. */
const FIRST_CHECK = 15_000;

export class Tile extends ApplianceTile<Model> {
  /** As the person was last told. */
  private hadFilters = true;

  protected get isOn(): boolean {
    return this.model.whole('mode') > 0;
  }

  protected get status(): string {
    const { model } = this;
    // The most pressing state wins: missing filters hide a used-up one, and either hides the air
    // quality and the fan.
    if (!model.hasFilters) return this.i18n('filterPresent.0');
    if (model.isUsedUp) return `${this.i18n('messages.replaceFilter')}!`;
    const word = (name: string, value: unknown) => this.i18n(name, String(value), { defaultValue: '' });
    const air = this.i18n('labels.air') + word('AirQuality', model.get('airQuality'));
    return this.isOn ? `${air} | ${this.i18n('labels.fan')}${word('mode', model.get('mode'))}` : air;
  }

  override listen(): void {
    this.listenTo(this.model, 'change:mode', this.updateTimer);
    this.listenTo(this.model, 'change:filterPresent', this.checkFilters);
    this.listenTo(this.model, 'change:filterLife', this.checkFilterLife);
    this.listenTo(this.sandbox, 'filterReset', this.resetFilter);
  }

  override render(): this {
    this.model.getRetailerUrl();
    const timer = setTimeout(() => this.checkFilters(), FIRST_CHECK);
    // Without this, the check could still open a popup after the tile has stopped.
    this.listenTo(this.sandbox, 'stop', () => clearTimeout(timer));
    // This comes before `tellMaintenance`, as it resets the remembered life which that function
    // compares.
    allowFilterNotices(this.model);
    tellMaintenance(this.model);
    return super.render();
  }

  /** The purifier is there, from the start or again. */
  override sync(): void {
    this.model.getBlobStorageCall();
  }

  protected setMode(): void {
    this.togglePeekaboo(!this.isOn);
    // The model doesn't copy mode 0 into `lastMode`. A purifier switched off at mode 3 therefore
    // comes back at 3.
    this.savePower({ mode: this.isOn ? 0 : this.model.get('lastMode') });
  }

  private checkFilters(): void {
    const { hasFilters } = this.model;
    // Only a difference from what was last told counts, so a purifier that has had its filters all
    // along gets no question at the first check.
    if (hasFilters === this.hadFilters) return;
    this.hadFilters = hasFilters;
    if (hasFilters) askForFilter(this.model);
    else tellFiltersMissing(this.model);
  }

  private checkFilterLife(): void {
    tellMaintenance(this.model);
    tellFilterLife(this.model);
  }

  private resetFilter(): void {
    // Brought up to date first, so that the next `checkFilters` doesn't repeat the news. The
    // question follows even if filters are missing.
    this.hadFilters = this.model.hasFilters;
    if (!this.hadFilters) tellFiltersMissing(this.model);
    askForFilter(this.model);
  }
}
