import { Movement, scrollerOf, ways } from '../../../js/app/libs/movement.ts';
import { clamp } from '../../../js/common/numbers.ts';
import type { DeviceList } from './device_list.ts';
import { type Landing, landingOf } from './landing.ts';

/** A finger this near to the list's upper or lower edge scrolls it, the faster the nearer. */
const SCROLL_ZONE = 64;
/** In pixels a millisecond. */
const TOP_SPEED = 0.9;
const SETTLE_TIME = 200;

/**
 * A tile under a finger, from the first movement to the drop.
 *
 * The list scrolls and devices come and go meanwhile, so everything is measured anew for each picture.
 */
export class Dragging {
  private readonly list: HTMLElement;
  private readonly scroller: Element;
  /** How far below the finger the tile's centre is held. */
  private readonly hold: number;
  private finger: number;
  private frame = 0;
  private showsPlus = false;
  private hasEnded = false;

  constructor(
    private readonly devices: DeviceList,
    private readonly key: string,
    private readonly tile: HTMLElement,
    /** Where on the screen the finger came down. */
    private readonly start: number,
  ) {
    const { top, height } = tile.getBoundingClientRect();
    this.list = tile.parentElement!;
    this.scroller = scrollerOf(tile);
    this.hold = top + height / 2 - start;
    this.finger = start;
    this.list.classList.add('isDragging');
    tile.classList.add('grabbed');
    this.scrollAlong();
  }

  /** The finger is so far below where it came down. */
  move(distance: number): void {
    this.finger = this.start + distance;
    this.show();
  }

  drop(): void {
    const landing = this.show();
    const last = landing?.passed.at(-1);
    this.end(() => {
      if (landing?.target) this.devices.group(this.key, landing.target);
      else if (last) this.devices.move(this.key, last);
    });
  }

  /** The tiles glide from where they are to where the change puts them; without one, back. */
  end(change?: () => void): void {
    if (this.hasEnded) return;
    this.hasEnded = true;
    cancelAnimationFrame(this.frame);
    this.showPlus(false);
    const { list, scroller } = this;
    const { scrollTop } = scroller;
    const steps = ways(list.children, () => {
      list.classList.remove('isDragging');
      for (const [, element] of this.devices.tiles) element.style.transform = '';
      change?.();
      // The browser would keep a tile in sight that has just changed its place.
      scroller.scrollTop = scrollTop;
    });
    new Movement(steps, SETTLE_TIME).ended.then(() => this.tile.classList.remove('grabbed'));
  }

  private show(): Landing | undefined {
    if (!this.tile.isConnected) this.end();
    if (this.hasEnded) return undefined;
    const { list, tile } = this;
    const slots = this.devices.tiles.map(([key, element]) => ({
      key,
      element,
      top: element.offsetTop - list.offsetTop,
      height: element.offsetHeight,
      isGroupable: this.goesWith(element),
    }));
    const own = slots.find(({ element }) => element === tile)!;
    const { top, height } = list.getBoundingClientRect();
    const centre = clamp(this.finger + this.hold - top, 0, height);
    const shift = centre - own.height / 2 - own.top;
    const room = own.height + Number.parseFloat(getComputedStyle(list).rowGap);
    const landing = landingOf(slots, own, centre);
    for (const { key, element } of slots) {
      const way = landing.passed.includes(key) ? -Math.sign(shift) * room : 0;
      const offset = element === tile ? shift : way;
      element.style.transform = offset ? `translateY(${offset}px)` : '';
    }
    this.showPlus(Boolean(landing.target));
    return landing;
  }

  private goesWith(other: HTMLElement): boolean {
    const { groupable } = this.tile.dataset;
    return Boolean(groupable) && groupable === other.dataset['groupable'] && !other.matches('.grayedOut');
  }

  private showPlus(isShown: boolean): void {
    if (isShown === this.showsPlus) return;
    this.showsPlus = isShown;
    this.devices.entries.withSandbox(this.key, sandbox =>
      sandbox.emit(isShown ? 'showGroupableIcon' : 'hideGroupableIcon'),
    );
  }

  private scrollAlong(before?: number): void {
    this.frame = requestAnimationFrame(now => {
      this.scrollAlong(now);
      this.scroller.scrollTop += this.speed * (now - (before ?? now));
      this.show();
    });
  }

  /** A tile that is picked up at an edge and taken away from it scrolls nothing. */
  private get speed(): number {
    const { scroller, finger, start } = this;
    const { top, bottom } = scroller.getBoundingClientRect();
    const covered = Number.parseFloat(getComputedStyle(scroller).scrollPaddingBottom) || 0;
    const distance = finger < start ? finger - top : bottom - covered - finger;
    return Math.sign(finger - start) * clamp(1 - distance / SCROLL_ZONE, 0, 1) * TOP_SPEED;
  }
}
