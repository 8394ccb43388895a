/** One wheel on the screen. It is a list that snaps, so a finger gets the phone's own momentum. */
import { clamp } from '../../js/common/numbers.ts';
import type { Wheel } from './scales.ts';

/** A wheel that hasn't moved for so long, with no finger on it, has come to rest. */
const REST_TIME = 120;
/** An endless wheel repeats its rows until no fling reaches an end, and goes back to the middle at rest. */
const ROWS_TO_AN_END = 60;
/** So much of a mouse wheel's or touchpad's way turns one row. */
const NOTCH = 40;
const SLOP = 4;
/** Longer texts than this are set smaller, and may take two lines. */
const SHORT_TEXT = 16;

const keySteps: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 };

export function part(className: string, text = ''): HTMLElement {
  return Object.assign(document.createElement('div'), { className, textContent: text });
}

export class Drum {
  readonly element = part('wheel-drum');
  private rows: number[] = [];
  /** How many rows stand before those in the middle. */
  private lead = 0;
  /** The chosen one of all the rows, repeats included. */
  private place = 0;
  /** It is on its way to `place`, so the rows that pass aren't choices. */
  private isGliding = false;
  private isHeld = false;
  private wasDragged = false;
  private wheelWay = 0;
  private resting?: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly wheel: Wheel,
    private readonly onRest: () => void,
  ) {
    const { element } = this;
    element.tabIndex = 0;
    element.classList.toggle(
      'wordy',
      wheel.rows.some(row => wheel.text(row).length > SHORT_TEXT),
    );
    element.setAttribute('role', 'spinbutton');
    element.setAttribute('aria-label', wheel.name ?? wheel.unit ?? '');
    element.addEventListener('scroll', () => this.follow());
    element.addEventListener('touchstart', () => this.hold(true), { passive: true });
    for (const end of ['touchend', 'touchcancel']) element.addEventListener(end, () => this.hold(false));
    element.addEventListener('pointerdown', event => this.dragByMouse(event));
    element.addEventListener('click', event => this.takeTap(event));
    element.addEventListener('keydown', event => this.takeKey(event));
    element.addEventListener('wheel', event => this.takeMouseWheel(event), { passive: false });
    // A list that isn't laid out can't be scrolled, and forgets where it was.
    new ResizeObserver(() => this.align()).observe(element);
  }

  get worth(): number {
    return this.rows[this.place % this.rows.length]!;
  }

  get isAtRest(): boolean {
    return !this.isHeld && !this.resting;
  }

  /** Shows its share of a value at once. A share between the rows gets a row of its own. */
  show(value: number): void {
    const { wheel } = this;
    const share = wheel.share(value);
    const next = wheel.rows.findIndex(row => row > share);
    this.rows = [...wheel.rows];
    if (!this.rows.includes(share)) this.rows.splice(next < 0 ? this.rows.length : next, 0, share);
    const { length } = this.rows;
    this.lead = wheel.isEndless ? Math.ceil(ROWS_TO_AN_END / length) * length : 0;
    const rows = Array.from({ length: length + 2 * this.lead }, (_, place) =>
      part('wheel-row', wheel.text(this.rows[place % length]!)),
    );
    this.element.replaceChildren(...rows);
    this.mark(this.lead + this.rows.indexOf(share));
    this.align();
    // What is left of a movement that was under way must not pass for a choice.
    if (this.resting && !this.isHeld) this.glide(this.place);
  }

  /** Turns to its share of a value, the short way. */
  glideTo(value: number): void {
    const index = this.rows.indexOf(this.wheel.share(value));
    const { length } = this.rows;
    const rounds = this.lead && Math.round((this.place - index) / length);
    if (index < 0) this.show(value);
    else if (index !== this.place % length) this.glide(index + rounds * length);
  }

  align(): void {
    this.isGliding = false;
    this.element.scrollTo({ top: this.place * this.rowHeight, behavior: 'instant' });
  }

  /** Not rounded, and whatever an animation does to its size. Zero while the wheel isn't laid out. */
  private get rowHeight(): number {
    const row = this.element.firstElementChild;
    return row && this.element.clientHeight ? Number.parseFloat(getComputedStyle(row).height) : 0;
  }

  private get isAligned(): boolean {
    return Math.abs(this.element.scrollTop - this.place * this.rowHeight) <= 1;
  }

  private mark(place: number): void {
    const { element, wheel } = this;
    element.children[this.place]?.classList.remove('chosen');
    this.place = clamp(place, 0, element.children.length - 1);
    element.children[this.place]!.classList.add('chosen');
    element.setAttribute('aria-valuenow', String(this.worth));
    element.setAttribute('aria-valuetext', wheel.text(this.worth));
  }

  private glide(place: number): void {
    this.mark(place);
    this.isGliding = true;
    this.element.scrollTo({ top: this.place * this.rowHeight });
    this.awaitRest();
  }

  private follow(): void {
    const { rowHeight } = this;
    if (!rowHeight) return;
    if (!this.isGliding) this.mark(Math.round(this.element.scrollTop / rowHeight));
    this.awaitRest();
  }

  private hold(isHeld: boolean): void {
    this.isHeld = isHeld;
    if (isHeld) this.isGliding = false;
    else this.awaitRest();
  }

  private awaitRest(): void {
    clearTimeout(this.resting);
    this.resting = setTimeout(() => {
      this.resting = undefined;
      if (this.isHeld) return;
      this.element.classList.remove('dragged');
      // A busy phone can stall in mid-glide. What is left of that movement is no choice either.
      const isCutShort = this.isGliding && !this.isAligned;
      this.mark(this.lead + (this.place % this.rows.length));
      if (!this.isAligned) this.align();
      this.isGliding = isCutShort;
      this.onRest();
    }, REST_TIME);
  }

  private takeTap({ target }: MouseEvent): void {
    const place = [...this.element.children].indexOf(target as Element);
    if (place >= 0 && !this.wasDragged) this.glide(place);
  }

  private takeKey(event: KeyboardEvent): void {
    const index = this.place % this.rows.length;
    const step = { ...keySteps, Home: -index, End: this.rows.length - 1 - index }[event.key];
    if (step === undefined) return;
    event.preventDefault();
    this.glide(this.place + step);
  }

  /** Left to the browser, one notch would skip rows. */
  private takeMouseWheel(event: WheelEvent): void {
    event.preventDefault();
    this.wheelWay += event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? event.deltaY : event.deltaY * NOTCH;
    if (Math.abs(this.wheelWay) < NOTCH) return;
    this.glide(this.place + Math.sign(this.wheelWay));
    this.wheelWay = 0;
  }

  /** Browsers scroll for a finger, but not for a mouse. */
  private dragByMouse(down: PointerEvent): void {
    this.wasDragged = false;
    if (down.pointerType !== 'mouse' || down.button) return;
    const { element } = this;
    const start = element.scrollTop;
    const over = new AbortController();
    const move = ({ clientY }: PointerEvent) => {
      this.wasDragged ||= Math.abs(clientY - down.clientY) > SLOP;
      if (!this.wasDragged) return;
      this.hold(true);
      element.classList.add('dragged');
      element.scrollTo({ top: start + down.clientY - clientY, behavior: 'instant' });
    };
    const end = () => {
      over.abort();
      this.hold(false);
      if (this.wasDragged) this.glide(this.place);
    };
    window.addEventListener('pointermove', move, { signal: over.signal });
    for (const type of ['pointerup', 'pointercancel'])
      window.addEventListener(type, end, { signal: over.signal });
  }
}
