/**
 * Stands in for the widget that its element names in `data-imra-toload`, until that widget's code is there.
 *
 * The name may come from the page's address. So it chooses among the app's own widgets, and nothing is fetched from
 * elsewhere.
 */
import '../../css/tile.css';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import { appWidgets } from '../../js/app/features/app/widgets.ts';
import { getDeviceList } from '../../js/app/features/bridge/app.ts';
import { chooseWidget } from '../../js/app/libs/deviceWidgets.ts';
import { standInRecord } from '../../js/app/libs/standInRecord.ts';
import { hasShell } from '../../js/common/bridge.ts';
import type { DeviceRecord } from '../../js/common/device_record.ts';
import { session } from '../../js/common/storage.ts';
import template from './templates/tile.hbs';

function isShownBy(widget: string, record: DeviceRecord): boolean {
  try {
    return chooseWidget(record) === widget;
  } catch {
    return false;
  }
}

/** The first device of the widget's kind. A plain browser has none, and pretends. */
async function deviceFor(widget: string, name: string): Promise<DeviceRecord> {
  const records = ((await getDeviceList()) ?? []) as DeviceRecord[];
  return records.find(record => isShownBy(widget, record)) ?? standInRecord(widget, name, !hasShell());
}

export default class BundleManager extends PlainView {
  override initialize(): void {
    const [key = '', ...page] = (this.el.dataset['imraToload'] ?? '').split('/');
    const groupName = key.replace('dalu_', '').toLowerCase();
    this.render();
    this.insertBundle(appWidgets.has(key) ? key : `dalu_${groupName}`, groupName, page).catch(error => {
      session.bundle(groupName).remove();
      this.failHandler(error);
    });
  }

  override render(): this {
    this.$el.addClass([this.name, 'smart-tile']).append(this.i18n(template));
    this.$el.add(this.$el.parent()).removeClass('hidden');
    window.devicelistEvents?.emit('packageStarted');
    return this;
  }

  /** Placeholders of one group share one load, as all who import a module do. */
  private async insertBundle(widget: string, groupName: string, page: string[]): Promise<void> {
    const folder = appWidgets.get(widget);
    if (!folder) throw new Error(`There is no widget "${widget}"`);
    const progress = session.bundle(groupName);
    const isFirstDevice = !progress.get();
    if (isFirstDevice) progress.set('starting');
    const { default: definition } = await folder.main();
    progress.set('finished');
    if (isFirstDevice) this.sandbox.uiInterface.notifyFrameworkEvent(`${groupName}:finished`);
    const showsDevice = 'type' in definition && definition.type === 'TileAndDrawer';
    this.addWidget([widget, ...page].join('/'), showsDevice ? await deviceFor(widget, groupName) : {});
  }

  private addWidget(reference: string, record: object): void {
    const $copy = this.$el.clone().empty().removeClass([this.name, 'smart-tile']);
    $copy.removeAttr('data-imra-started data-imra-toload').attr('data-imra-widget', reference);
    this.$el.replaceWith($copy);
    this.sandbox.start($copy.parent(), { ...record });
  }

  private failHandler(error: unknown): void {
    console.warn(`BUNDLE:failHandler:${JSON.stringify(String(error))}`);
    this.$('.downloadingApp span').text(this.i18n('app:errors.unavailable'));
    this.$('.css-spinner').removeClass('fadeIn');
  }
}
