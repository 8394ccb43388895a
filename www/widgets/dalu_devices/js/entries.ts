import $ from 'jquery';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';
import { table } from '../../../js/common/table.ts';
import { Turns } from './turns.ts';

/**
 * A widget of the list: its sandbox, or what stands in for it while the widget is loading. Both carry the promise
 * of the sandbox, which is of nothing when the widget failed or was taken off the list meanwhile.
 */
export type Entry = (Sandbox | { ref?: undefined }) & { loaded: Promise<Sandbox | undefined> };

declare module '../../../js/app/imra/sandbox.ts' {
  interface Sandbox {
    // A device's widget starts with its record, whose parts become members of the sandbox.
    information?: DeviceRecord['information'];
    properties?: DeviceRecord['properties'];
    /** The widgets of the list by UDN or group id: devices, groups and bridges. A group has its members here. */
    sandboxes: Record<string, Entry>;
    /** The records of all devices in the list, members of groups included, by UDN. */
    widgets: Record<string, DeviceRecord>;
  }
}

/**
 * Everything that stands in the list. An entry comes and goes as a whole: element, widget, and the records of the
 * devices that it shows.
 */
export class Entries {
  private elements = new Map<string, HTMLElement>();
  /** The entry that shows a device: its own, or its group's. */
  private places = new Map<string, string>();
  private isTelling = false;
  private readonly turns = new Turns();

  constructor(
    private readonly list: Sandbox,
    /** No widget starts before this has resolved. */
    private readonly ready: Promise<unknown>,
    /** Hears once of all that came and went in one go. */
    private readonly changed: () => void,
  ) {
    list.sandboxes = table();
    list.widgets = table();
  }

  get elementsByKey(): ReadonlyMap<string, HTMLElement> {
    return this.elements;
  }

  has(key: string): boolean {
    return this.elements.has(key);
  }

  /**
   * Tells an entry's widget something as soon as it has started. One that runs hears it at once: the shell's next
   * word may come in the same go, and must not overtake this one.
   */
  withSandbox(key: string, tell: (sandbox: Sandbox) => void): void {
    const entry = this.list.sandboxes[key];
    if (entry?.ref) tell(entry);
    else entry?.loaded.then(sandbox => sandbox && tell(sandbox));
  }

  /** Resolves when the widgets of all present entries have started, or failed to. */
  started(): Promise<unknown> {
    return Promise.all(Object.values(this.list.sandboxes).map(({ loaded }) => loaded));
  }

  /** Starts a widget on the element. By then the caller has put that into the page. */
  add(key: string, element: HTMLElement, widget: string, record: object): Promise<Sandbox | undefined> {
    this.elements.set(key, element);
    this.tell();
    const isListed = () => this.elements.get(key) === element;
    const loaded = this.turns.take(element, async () => {
      await this.ready;
      if (!isListed()) return undefined;
      element.setAttribute('data-imra-widget', widget);
      const [sandbox] = await this.list.start(element.parentElement!, record as Record<string, unknown>);
      if (sandbox && isListed()) {
        this.list.sandboxes[key] = Object.assign(sandbox, { loaded });
        return sandbox;
      }
      sandbox?.stop();
      if (isListed()) this.remove(key);
      return undefined;
    });
    this.list.sandboxes[key] = { loaded };
    return loaded;
  }

  /** The entry goes at once. Its widget may be left some milliseconds to finish what it is doing. */
  remove(key: string, grace = 0): void {
    const entry = this.list.sandboxes[key];
    if (!entry) return;
    $(this.elements.get(key)!).remove();
    this.elements.delete(key);
    delete this.list.sandboxes[key];
    if (entry.ref && grace) setTimeout(() => entry.stop(), grace);
    else if (entry.ref) entry.stop();
    for (const udn of this.devicesOf(key)) this.forgetDevice(udn);
    this.tell();
  }

  clear(): void {
    for (const key of [...this.elements.keys()]) this.remove(key);
    this.list.sandboxes = table();
    this.list.widgets = table();
  }

  // Devices

  /** The key of the entry that shows a device. Groups show themselves. */
  placeOf(udn: string): string | undefined {
    return this.places.get(udn) ?? (this.elements.has(udn) ? udn : undefined);
  }

  devicesOf(key: string): string[] {
    return [...this.places].filter(([, place]) => place === key).map(([udn]) => udn);
  }

  place(record: DeviceRecord, key: string): void {
    const { udn } = record.information;
    this.list.widgets[udn] = record;
    this.places.set(udn, key);
  }

  forgetDevice(udn: string): void {
    delete this.list.widgets[udn];
    this.places.delete(udn);
  }

  private tell(): void {
    if (this.isTelling) return;
    this.isTelling = true;
    queueMicrotask(() => {
      this.isTelling = false;
      this.changed();
    });
  }
}
