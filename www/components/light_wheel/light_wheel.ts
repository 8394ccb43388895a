import { type CSSResultGroup, LitElement, type PropertyDeclarations, unsafeCSS } from 'lit';
import styles from './light_wheel.css?inline';

export interface Point {
  x: number;
  y: number;
}

interface DragInfo {
  event: PointerEvent;
  picker: HTMLElement;
  position?: Point;
}

/** A finger never rests quite still. */
const SLOP = 4;
const SETTLE_TIME = 300;

/** What the colour wheel and the temperature wheel share: a round `.disc` with a handle that follows one finger. */
export abstract class LightWheel extends LitElement {
  static override styles: CSSResultGroup = unsafeCSS(styles);
  static override properties: PropertyDeclarations = { width: { type: Number }, height: { type: Number } };

  declare width: number;
  declare height: number;
  dragInfo?: DragInfo | undefined;
  private press?: PointerEvent | undefined;
  private settling?: ReturnType<typeof setTimeout>;

  constructor() {
    super();
    this.width = 250;
    this.height = 250;
  }

  /** The finger is at a point, measured from the disc's top left corner. */
  protected abstract coordinatesChanged(point: Point): void;
  /** The finger was lifted. Answers with the detail of "drag-end". */
  protected abstract release(): object;
  /** The phone took the touch away: what was chosen before it holds. */
  protected abstract revert(): void;

  protected get handle(): HTMLElement {
    return this.renderRoot.querySelector('drag-picker')!;
  }

  private get disc(): HTMLElement {
    return this.renderRoot.querySelector('.disc')!;
  }

  protected override firstUpdated(): void {
    const { disc } = this;
    disc.addEventListener('pointerdown', event => this.tapWheel(event));
    disc.addEventListener('pointermove', event => this.track(event));
    disc.addEventListener('pointerup', event => this.tapEnd(event));
    disc.addEventListener('pointercancel', event => this.trackEnd(event) && this.revert());
  }

  protected placeHandle({ x, y }: Point): void {
    Object.assign(this.handle.style, { left: `${Math.round(x)}px`, top: `${Math.round(y)}px` });
  }

  protected tell(type: string, detail: object): void {
    this.dispatchEvent(new CustomEvent(type, { bubbles: true, composed: true, detail }));
  }

  private tapWheel(event: PointerEvent): void {
    if (event.button || !event.isPrimary) return;
    this.press = event;
    this.dragInfo = undefined;
    if (event.isTrusted) this.disc.setPointerCapture(event.pointerId);
    clearTimeout(this.settling);
    this.handle.classList.remove('stopBounce');
    this.follow(event);
  }

  private track(event: PointerEvent): void {
    const { press } = this;
    if (press?.pointerId !== event.pointerId) return;
    if (!this.dragInfo && Math.hypot(event.x - press.x, event.y - press.y) <= SLOP) return;
    this.dragInfo ??= this.trackStart(event);
    Object.assign(this.dragInfo, { event, position: { x: event.pageX, y: event.pageY } });
    this.follow(event);
  }

  private trackStart(event: PointerEvent): DragInfo {
    const dragInfo = { event, picker: this.handle };
    this.tell('drag-start', dragInfo);
    this.handle.classList.add('show');
    return dragInfo;
  }

  /** False for a finger that came down elsewhere: it has chosen nothing. */
  private trackEnd({ pointerId }: PointerEvent): boolean {
    if (this.press?.pointerId !== pointerId) return false;
    this.press = undefined;
    this.handle.classList.remove('show');
    return true;
  }

  private tapEnd(event: PointerEvent): void {
    if (!this.trackEnd(event)) return;
    this.settling = setTimeout(() => this.handle.classList.add('stopBounce'), SETTLE_TIME);
    this.tell('drag-end', this.release());
  }

  private follow({ clientX, clientY }: PointerEvent): void {
    const { left, top } = this.disc.getBoundingClientRect();
    this.coordinatesChanged({ x: clientX - left, y: clientY - top });
  }
}
