/*
 * Fits the shared humidifier widget to a model with five speeds, by exporting the shared parts
 * with a Model of its own.
 */
import { siteLink } from '../../js/app/mixins/appliance/links.ts';
import { required } from '../../js/app/mixins/appliance/model.ts';
import { HumidifierModel, reported, type Variant } from '../../js/app/mixins/humidifier/model.ts';
import { humidifier } from '../../js/app/mixins/humidifier/widget.ts';

/** Has five speeds, and is sold under two brands. */
class Model extends HumidifierModel {
  override validation = required(...Object.keys(reported), 'brandName');

  get variant(): Variant {
    // The small letters after "last" belong to the names. The variant in dalu_humidifierb has
    // capitals there, so the two can't be swapped.
    return {
      speeds: ['Min', 'Low', 'Medium', 'High', 'Max'],
      ruleName: 'humidifier',
      last: { fanMode: 'lastfanMode', desiredHumidity: 'lastdesiredHumidity' },
    };
  }

  override defaults() {
    const retailerUrl = siteLink('__maker__/embed/en-us/dalu-humidifier/purchasefilter');
    // Spread first, so that the brand and the shop page given here win over shared defaults.
    return { ...super.defaults(), brandName: 'Videro', retailerUrl };
  }

  protected get shopLink(): string {
    return this.brandLink('purchasefilterLink');
  }

  protected get helpLink(): string {
    return this.brandLink('changefilterLink');
  }
}

export default { ...humidifier, Model };
