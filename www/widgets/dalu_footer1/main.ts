/** The bar at the bottom of the device list: the way to the rules, or while editing the way out of that. */
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import type { EventName } from '../../js/app/imra/sandbox.ts';
import { checkFirmwareForNest } from '../../js/app/libs/bridgePlugins/firmwareUpdatePlugin.ts';
import { filePath, openPage } from '../../js/common/pages.ts';
import { session } from '../../js/common/storage.ts';
import styles from './css/dalu_footer1.css?inline';
import template from './templates/footer.hbs';

export default class Footer extends PlainView {
  static styles = styles;

  /** A home that has only appliances of partners has no rules. */
  declare private hasTabs: boolean;
  declare private isEditing: boolean;

  override get events() {
    return {
      'tap .btn': () => this.sandbox.emit('global.editing:save'),
      'tap .block-a': () => this.mark('.block-a'),
      'tap .block-b': this.showRulesView,
    };
  }

  override initialize(): void {
    this.hasTabs = false;
    this.isEditing = false;
    this.$el.addClass(this.name).append(this.i18n(template));
    const { sandbox } = this;
    const hear = (event: EventName, change: () => void) =>
      sandbox.on(event, () => {
        change();
        this.update();
      });
    hear('global.showTabs', () => (this.hasTabs = true));
    hear('global.hideTabs', () => (this.hasTabs = false));
    hear('global.editing', () => {
      this.isEditing = true;
      this.mark('.block-a');
    });
    hear('global.editing:stop', () => (this.isEditing = false));
  }

  private update(): void {
    // What appears with the footer itself is there at once; later changes slide.
    if (this.hasTabs || this.isEditing) this.$('.footerTabs').prop('hidden', false);
    this.$('.optContainer').toggleClass('showTabs', this.hasTabs && !this.isEditing);
    this.$('.btnDone').toggleClass('showDone', this.isEditing);
  }

  private mark(tab: string): void {
    this.$('.active').removeClass('active');
    this.$(tab).addClass('active');
  }

  /** The rules pages are another app's, which gets to know the devices through the session. */
  private async showRulesView(): Promise<void> {
    this.mark('.block-b');
    const list = this.sandbox._parent;
    // The far end of a long list may still be starting.
    await Promise.all(Object.values(list?.sandboxes ?? {}).map(({ loaded }) => loaded));
    const devices = Object.entries(list?.sandboxes ?? {}).flatMap(([key, entry]) =>
      entry.ref && entry.properties
        ? [[key, { ...entry.properties, information: entry.information ?? {} }]]
        : [],
    );
    // The bulbs of a group have no entry of their own, but may have rules.
    const members = Object.entries(list?.widgets ?? {}).flatMap(([udn, { properties, information }]) =>
      properties['groupID'] ? [[udn, { ...properties, information }]] : [],
    );
    session.SFW_DEVICE_LIST.set(Object.fromEntries([...members, ...devices]));
    const hasRules = await checkFirmwareForNest().catch(() => true);
    // A silent shell takes its time, in which a person may have gone back to the devices.
    if (!this.$('.block-b').hasClass('active')) return;
    const isOutdated = !hasRules && session.hasNest.get() === 'true';
    openPage(isOutdated ? filePath.DEVICES_TUNE_UP : filePath.RULES);
  }
}
