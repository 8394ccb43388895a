/*
 * Shows a humidifier's power and status, and tells the owner when the filter runs out. The power
 * button swaps between off and the setting the model remembers. Changes of the filter, water or
 * humidity lead to a check of the filter against the marks kept in the sandbox. If a reminder is
 * due, a notice opens, and its buttons write those marks or act on the model.
 */
import { type Notice, showNotice } from '../appliance/dialogs.ts';
import { ApplianceTile } from '../appliance/tile.ts';
import type { HumidifierModel } from './model.ts';
import { acknowledge, isReminderDue, noteFilter, putOff } from './reminders.ts';

export class Tile extends ApplianceTile<HumidifierModel> {
  /** The filter is told of once a start at most. */
  private isFilterChecked = false;

  protected get isOn(): boolean {
    return this.model.whole('fanMode') > 0;
  }

  /**
   * The first that applies wins: water, then filter, then the room. Percentages are cut off, so a
   * `filterLife` of 604 out of 60480 already counts as 0 %.
   */
  protected get status(): string {
    const { model } = this;
    if (model.whole('waterAdvise') === 1) return this.i18n('labels.waterAdvise');
    if (model.filterPercent === 0) return this.i18n('messages.replaceFilter');
    const fanMode = model.whole('fanMode');
    const humidity = model.whole('currentHumidity');
    // False for NaN as well, so values that are no numbers show as nothing.
    if (!(fanMode >= 0 && humidity >= 0)) return '';
    const room = `${this.i18n('staysafe.room')}: ${humidity}%`;
    return fanMode ? `${room}, ${this.i18n('fanMode', fanMode)}` : room;
  }

  override listen(): void {
    this.listenTo(this.model, 'change:fanMode', this.updateTimer);
    this.listenTo(this.model, 'change:filterLife change:waterAdvise change:currentHumidity', this.statusTile);
  }

  override render(): this {
    this.model.getRetailerUrl();
    return super.render();
  }

  protected setMode(): void {
    const { model, isOn } = this;
    this.togglePeekaboo(!isOn);
    this.savePower(
      isOn ? { fanMode: 0, desiredHumidity: model.whole('desiredHumidity') } : model.lastSetting,
    );
  }

  private statusTile(): void {
    const { sandbox, model } = this;
    const percent = model.filterPercent;
    // During a reset the model already shows a full filter. Noting that would clear the marks
    // before the humidifier has taken the change.
    if (model.isResetting) return;
    noteFilter(sandbox, percent);
    // Written as a negation so that NaN leaves here too, without using up the one check.
    if (this.isFilterChecked || !(percent <= 10)) return;
    // Set even if no reminder is due, so one put off earlier doesn't come up later in the same
    // run.
    this.isFilterChecked = true;
    if (isReminderDue(sandbox, percent, new Date())) this.filterReplacement(percent);
  }

  private filterReplacement(percent: number): void {
    const { sandbox, model } = this;
    const isUsedUp = percent <= 0;
    const later = () => putOff(sandbox, new Date());
    const leave: Notice['buttons'][0] = isUsedUp
      ? [this.i18n('popup.remindMelater'), later]
      : [this.i18n('app:buttons.ok'), () => acknowledge(sandbox, percent)];
    // Put off as soon as the notice opens, so closing it without an answer counts as "later".
    if (isUsedUp) later();
    showNotice(sandbox, {
      title: `${model.get('friendlyName')} ${this.i18n('popup', isUsedUp ? 'titleChange' : 'titleChangeSoon')}`,
      popupClass: 'filterHumidifierPopup',
      buttons: [
        [this.i18n('messages.orderNewFilter'), () => model.orderFilters()],
        [this.i18n('popup.filterChanged'), () => model.resetFilter(1000)],
        leave,
      ],
    });
  }
}
