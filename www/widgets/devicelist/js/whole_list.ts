/** For a page that has no list of its own: all devices in the start slot, in an order that can be dragged. */
import $ from 'jquery';
import { getDeviceList } from '../../../js/app/features/bridge/app.ts';
import { events } from '../../../js/app/imra/ext/mediator.ts';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { deviceCache } from '../../../js/app/libs/deviceCache.ts';
import type { ListedDevice } from '../../../js/app/libs/deviceListEvents.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';
import { infoLog } from '../../../js/common/log.ts';
import { attributesOf, parseDeviceList } from './attributes.ts';
import { render } from './items.ts';

/** "deviceOrder" is the main list's, which keeps it in another form. */
const ORDER = 'wholeListOrder';

/** A cache that is younger needs no new list. */
const FRESH = 120_000;

export class WholeList {
  private alreadyRendered = new Map<string | undefined, JQuery>();
  private isEditing = false;

  constructor(
    private readonly sandbox: Sandbox,
    private readonly $el: JQuery,
  ) {}

  async getDeviceList(): Promise<void> {
    try {
      const first = (await deviceCache.getAll())?.rows[0]?.doc;
      if (first && Date.now() - first.timestamp <= FRESH) return;
      const records = (await getDeviceList()) as DeviceRecord[];
      this.handleDeviceList(
        records.map(record => ({
          udn: record.information.udn,
          modelCode: record.information.productType,
          record,
        })),
      );
    } catch (error) {
      infoLog('devicelist', error);
    }
  }

  handleDeviceList(answer: ListedDevice[] | ListedDevice | string): void {
    for (const device of typeof answer === 'string' ? parseDeviceList(answer) : [answer].flat()) {
      const { serialNumber } = attributesOf(device);
      if (this.alreadyRendered.has(serialNumber)) continue;
      const $item = $('<li>');
      this.alreadyRendered.set(serialNumber, $item);
      render(this.sandbox, this.$el, $item, device);
    }
    this.checkOrdering();
    if (this.alreadyRendered.size) this.addDomEvents();
  }

  /** What has no place yet comes last. */
  private checkOrdering(): void {
    const stored = this.sandbox.util.storage.getItem<string[]>(ORDER)?.data ?? [];
    for (const serialNumber of new Set([...stored, ...this.alreadyRendered.keys()]))
      this.alreadyRendered.get(serialNumber)?.appendTo(this.$el);
  }

  private addDomEvents(): void {
    const $edit = $('#edit_device');
    if ($edit.hasClass('hasPointer')) return;
    $edit.removeClass('none').addClass('hasPointer');
    $edit.add('#done_btn').on('pointerdown', () => this.toggleEditing());
  }

  private toggleEditing(): void {
    this.isEditing = !this.isEditing;
    $('.modalWindow').removeClass('isOpen');
    events.emit('edit');
    $('.done_icon').toggle(this.isEditing);
    if (this.isEditing) this.startOrdering();
    else this.stopOrdering();
  }

  private startOrdering(): void {
    $('#more_drawer').hide();
    this.sandbox.emit('global.editing');
    this.$el.on('pointerdown.ordering', '.order_device', event =>
      this.drag(event.originalEvent as PointerEvent),
    );
  }

  private stopOrdering(): void {
    $('.refresh_icon, .more_tab_icon').show();
    this.sandbox.emit('global.editing:stop');
    this.$el.off('.ordering');
  }

  private drag({ target, clientY }: PointerEvent): void {
    const $item = $(target as Element)
      .closest('li')
      .addClass('sorting');
    $(document)
      .on('pointermove.ordering', move => $item.css('translate', `0 ${move.clientY! - clientY}px`))
      .on('pointerup.ordering pointercancel.ordering', () => {
        $(document).off('.ordering');
        this.saveOrdering();
        $item.css('translate', '').removeClass('sorting');
        this.checkOrdering();
      });
  }

  private saveOrdering(): void {
    const dropped = [...this.alreadyRendered].sort(
      ([, one], [, other]) => one.offset()!.top - other.offset()!.top,
    );
    this.sandbox.util.storage.setItem(
      ORDER,
      dropped.map(([serialNumber]) => serialNumber),
    );
  }
}
