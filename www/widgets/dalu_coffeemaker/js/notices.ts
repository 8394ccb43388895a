/** The coffee maker's advice, each told once until it has been withdrawn. */
import { openOutside } from '../../../js/app/mixins/appliance/links.ts';
import type { Model } from './model.ts';

const FILTERS = '__rodaze__/parts-%26-accessories/204417-002-000.html#start=2';
const CLEANING_HELP =
  '__rodaze__/service-%26-support/product-support/product-faqs/coffeemakers/coffee-makers-faqs.html';

export class Notices {
  /**
   * True means the next advice may open its modal. Each check sets it to the opposite of the
   * advice, so reports of 1, 1, 0, 1 open it at the first and the last.
   */
  private cleanMessage = true;
  private filterMessage = true;

  constructor(private readonly model: Model) {}

  cleanCheck(): void {
    const isAdvised = this.model.whole('cleanAdvise') === 1;
    if (isAdvised && this.cleanMessage) this.showCleanNotification();
    this.cleanMessage = !isAdvised;
  }

  filterCheck(): void {
    // The return leaves filterMessage untouched. On a fresh instance, advice that is already 1
    // therefore opens the modal as soon as the reminder is turned on.
    if (this.model.whole('filterNotification') !== 1) return;
    const isAdvised = this.model.whole('filterAdvise') === 1;
    if (isAdvised && this.filterMessage) this.showFilterNotification();
    this.filterMessage = !isAdvised;
  }

  /** Only a cleaning ends the appliance's advice: OK puts it off until its next word. */
  private showCleanNotification(): void {
    // OK sets cleanAdvise to 0, which fires the change event the tile listens to. cleanCheck then
    // arms the message again for the next 1.
    const { model } = this;
    new model.sandbox.dom.CustomModal({
      title: model.i18n('labels.cleanTitle'),
      message: `${model.get('friendlyName')} ${model.i18n('labels.cleanMessage')}`,
      buttons: [
        this.button('labels.howto', 'actionBtn', () => openOutside(CLEANING_HELP, 'Clean')),
        this.button('app:buttons.ok', 'passiveBtn', () => model.set('cleanAdvise', 0)),
      ],
    });
  }

  private showFilterNotification(): void {
    const { model } = this;
    new model.sandbox.dom.CustomModal({
      title: model.i18n('labels.filterMessage'),
      popupClass: 'filterPopup',
      buttons: [
        this.button('labels.iNeedFilters', 'actionBtn', () => openOutside(FILTERS, 'Filter Notification')),
        this.button('app:buttons.ok', 'passiveBtn', () => model.choose({ filterAdvise: 0 })),
      ],
    });
  }

  /**
   * Turns a text key and a handler into a modal button. Half the width each lets the two buttons
   * share one row.
   */
  private button(key: string, extraClass: string, tap: () => void) {
    return { text: this.model.i18n(key), extraClass, width: '50%', events: [{ tap }] };
  }
}
