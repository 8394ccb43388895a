/*
 * Fits the shared humidifier widget to a model with three speeds, whose shop link follows the
 * model's retailerUrl.
 */
import { siteLink } from '../../js/app/mixins/appliance/links.ts';
import { HumidifierModel, type Variant } from '../../js/app/mixins/humidifier/model.ts';
import { humidifier } from '../../js/app/mixins/humidifier/widget.ts';

/**
 * Both the retailerUrl that a new model starts with and the page handed to the shared lookup.
 */
const FILTER = siteLink(
  '__videro__/filters/humidifier-filters-wicks/videro-vwf40d--d--wick-humidifier-filter/VWF40D.html',
);

/** Has three speeds. Its filters come from the shop that sold it, when that is known. */
class Model extends HumidifierModel {
  protected helpLink = '__maker__/embed/en-us/dalu-humidifier/changefilter';

  get variant(): Variant {
    return {
      speeds: ['Low', 'Medium', 'High'],
      ruleName: 'humidifierb',
      last: { fanMode: 'lastFanMode', desiredHumidity: 'lastDesiredHumidity' },
    };
  }

  override defaults() {
    return { ...super.defaults(), retailerUrl: FILTER };
  }

  /**
   * Read anew at each use, so a retailerUrl that is set later changes the link too.
   */
  protected get shopLink(): string {
    return this.get('retailerUrl');
  }

  override getRetailerUrl(): Promise<void> {
    return super.getRetailerUrl(FILTER);
  }
}

export default { ...humidifier, Model };
