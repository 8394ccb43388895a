/*
 * Turns a point on the ring into an angle, the angle into kelvin and the kelvin into a colour, and
 * a given kelvin back into a place for the handle. Angles are in half turns: 0 at the top, 0.5 at
 * the right, -0.5 at the left. A new point moves the selection and the handle but settles nothing;
 * a release or a preset settles it, and a revert goes back to what was settled. The first
 * temperature is settled before the first render, the handle is placed after it, and then the
 * selection is told.
 */
import { css, html, type PropertyValues, unsafeCSS } from 'lit';
import { styleMap } from 'lit/directives/style-map.js';
import { angleToTemperature, getAngle, unpackTemperature } from './light_wheel/colours.ts';
import { LightWheel, type Point } from './light_wheel/light_wheel.ts';

declare global {
  interface HTMLElementTagNameMap {
    'temperature-picker': TemperaturePicker;
  }
}

/**
 * In pixels, from the middle of the wheel to the middle of the handle's box.
 */
const RING_RADIUS = 100;
/** The handle is placed by the top left corner of a box of this size. */
const HANDLE_BOX = 70;

/** Clockwise from the top, every five degrees. */
const ringColours = Array.from({ length: 73 }, (_, step) =>
  unpackTemperature(angleToTemperature(step <= 36 ? step / 36 : step / 36 - 2)),
);

/** A ring of whites: warm at the left, cool at the right. */
export class TemperaturePicker extends LightWheel {
  /**
   * Lit makes an accessor for each of these, so the fields below are only declared. A real class
   * field would hide its accessor, and a change would no longer cause an update.
   */
  static override properties = {
    temperature: { type: Number },
    color: {},
    selectedTemperature: { state: true },
    preview: { state: true },
  };
  /**
   * The 73 colours lie 5 degrees apart from the top, as the angles do: step 37, at 185 degrees, is
   * angle -0.97.
   */
  static override styles = [
    LightWheel.styles,
    css`
      .temperatureWheel {
        background: conic-gradient(${unsafeCSS(ringColours.join())});
        box-shadow: var(--outline);
      }
      .temperatureNum {
        position: absolute;
        inset: 50px;
        display: grid;
        place-items: center;
        border-radius: 50%;
        background: var(--card);
        box-shadow: 0 0 0 1px var(--rim);
        font-size: 30px;
        font-weight: 700;
        font-variant-numeric: tabular-nums;
        /* The hole doesn't grow with a large font. */
        -webkit-text-size-adjust: none;
      }
      drag-picker {
        --lift: 50px;
        top: 85px;
        left: -12px;
        margin: -10px;
      }
    `,
  ];

  /** The kelvin to start from. */
  declare temperature: number;
  declare color?: string;
  declare selectedTemperature: number;
  /** What the last release or preset chose. */
  private settled = Number.NaN;
  /**
   * Stays as it was while the selection moves, so the old colour can be compared with the new one.
   */
  declare private preview?: string | undefined;
  /**
   * These colours paint the buttons alone. Once pressed, a preset's colour is worked out from its
   * kelvin like any other.
   */
  readonly prefixTemperatures = [
    { temperature: 2700, color: '#ffb400' },
    { temperature: 3500, color: '#fffaa1' },
    { temperature: 4100, color: '#ffffff' },
    { temperature: 5000, color: '#ebffff' },
    { temperature: 6500, color: '#739cff' },
  ];

  constructor() {
    super();
    this.temperature = 3500;
  }

  get selectedColor(): string {
    return unpackTemperature(this.selectedTemperature);
  }

  /**
   * Later changes of `temperature` don't move the selection. The first time, the preview comes
   * from the temperature even if `color` is set.
   */
  protected override willUpdate(changed: PropertyValues): void {
    if (!this.hasUpdated) this.settle(Math.trunc(this.temperature));
    else if (changed.has('color')) this.preview = this.color;
  }

  protected override render() {
    const kelvin = this.selectedTemperature;
    const swatch = ({ temperature, color }: { temperature: number; color: string }) => html`
      <button type="button" class="temperatureBox" temperature=${temperature} color=${color}
        style=${styleMap({ backgroundColor: color })} aria-label="${temperature}K" aria-pressed=${temperature === kelvin}
        @click=${() => this.selectTemperature(temperature)}></button>`;
    // A bulb that has told no white yet comes without a finite number.
    return html`
      <div class="preview temperatureDisplay" style=${styleMap({ backgroundColor: this.preview })}></div>
      <div class="disc temperatureWheel">
        <drag-picker style=${styleMap({ backgroundColor: this.selectedColor })}></drag-picker>
        <output class="temperatureNum">${Number.isFinite(kelvin) ? `${kelvin}K` : '–'}</output>
      </div>
      <div class="presets prefixTemperatures">${this.prefixTemperatures.map(swatch)}</div>`;
  }

  protected override firstUpdated(): void {
    super.firstUpdated();
    this.turnHandle(getAngle(this.selectedTemperature));
  }

  /**
   * Also runs after the first render, so the starting selection is told too.
   */
  protected override updated(changed: PropertyValues): void {
    if (changed.has('temperature') || changed.has('selectedTemperature'))
      this.tell('selected', this.selection);
  }

  /**
   * The arguments of atan2 are swapped and y is turned round, so that 0 is at the top and angles
   * grow clockwise. A point straight right of the middle gives 0.5.
   */
  protected coordinatesChanged({ x, y }: Point): void {
    const angle = Math.atan2(x - this.width / 2, this.height / 2 - y) / Math.PI;
    this.selectedTemperature = angleToTemperature(angle);
    this.turnHandle(angle);
  }

  protected release() {
    this.settle(this.selectedTemperature);
    return this.selection;
  }

  protected revert(): void {
    this.updateFromInput(this.settled);
  }

  private get selection() {
    return { selectedTemperature: this.selectedTemperature, selectedColor: this.selectedColor };
  }

  /**
   * The selection must be set before the preview, which reads its colour from it.
   */
  private settle(kelvin: number): void {
    this.settled = kelvin;
    this.selectedTemperature = kelvin;
    this.preview = this.selectedColor;
  }

  private updateFromInput(kelvin: number): void {
    this.settle(kelvin);
    this.turnHandle(getAngle(kelvin));
  }

  /**
   * Without an angle the handle stays where it is. In a wheel of 270 by 270, angle 0.5 puts the
   * box at x 200, y 100.
   */
  private turnHandle(angle: number | undefined): void {
    if (angle === undefined) return;
    this.placeHandle({
      x: (this.width - HANDLE_BOX) / 2 + Math.sin(angle * Math.PI) * RING_RADIUS,
      y: (this.height - HANDLE_BOX) / 2 - Math.cos(angle * Math.PI) * RING_RADIUS,
    });
  }

  /**
   * Pressing the preset that is already selected still tells "prefix-selected", but no "selected",
   * as nothing changed.
   */
  private selectTemperature(selectedTemperature: number): void {
    this.updateFromInput(selectedTemperature);
    this.tell('prefix-selected', { selectedTemperature });
  }
}

customElements.define('temperature-picker', TemperaturePicker);
