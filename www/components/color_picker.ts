/*
 * Lets a person choose a colour by dragging a handle over a disc or by tapping one of the fixed
 * swatches. A place on the disc and a colour are turned into each other: the angle is the hue, and
 * the distance from the centre the saturation. While the handle is dragged, the colour is kept
 * only on the handle itself; on release it becomes `selectedColor` and the preview. Whoever uses
 * the element is told of a choice after the update that it causes.
 */
import { css, html, type PropertyValues } from 'lit';
import { styleMap } from 'lit/directives/style-map.js';
import { clamp } from '../js/common/numbers.ts';
import { colourOf, hueAndSaturation } from './light_wheel/colours.ts';
import { LightWheel, type Point } from './light_wheel/light_wheel.ts';

declare global {
  interface HTMLElementTagNameMap {
    'color-picker': ColorPicker;
  }
}

/** Colours are full well before the rim, where a thumb finds them. */
const PIXELS_PER_PERCENT = 0.75;

/** A disc of all colours at full brightness: red at the left, and on clockwise. */
export class ColorPicker extends LightWheel {
  /**
   * The two `state` properties render anew when they change, but have no attribute.
   */
  static override properties = { color: {}, selectedColor: { state: true }, preview: { state: true } };
  static override styles = [
    LightWheel.styles,
    css`
      .colorWheel {
        background:
          radial-gradient(circle, #fff, #fff0 ${100 * PIXELS_PER_PERCENT}px),
          conic-gradient(from 270deg, #f00, #ff0, #0f0, #0ff, #00f, #f0f, #f00);
      }
      drag-picker {
        --lift: 80px;
        margin: -45px;
      }
    `,
  ];

  /** The colour to start from. */
  declare color: string;
  /**
   * Only declared, like the others: a real field would hide the accessor that lit makes, and
   * changes would no longer render. During a drag it keeps the last choice, to which `revert`
   * returns.
   */
  declare selectedColor: string;
  declare private preview: string;
  /**
   * In small letters, because `swatch` compares them with the chosen colour in small letters.
   */
  readonly prefixColors = [
    '#f43c2e',
    '#f7f12d',
    '#4042f7',
    '#fffed6',
    '#fdf5fe',
    '#ffb400',
    '#51f474',
    '#c04ee6',
    '#ebffff',
    '#ffffff',
  ];

  constructor() {
    super();
    this.color = '#ffffff';
  }

  /**
   * The starting colour becomes the choice only before the first rendering. A later `color`
   * changes the preview alone.
   */
  protected override willUpdate(changed: PropertyValues): void {
    if (!this.hasUpdated) this.selectedColor = this.color;
    if (changed.has('color')) this.preview = this.color;
  }

  protected override render() {
    const swatch = (colour: string) => html`
      <button type="button" class="colorBox" color=${colour} style=${styleMap({ backgroundColor: colour })}
        aria-label=${colour} aria-pressed=${colour === this.selectedColor.toLowerCase()}
        @click=${() => this.selectColor(colour)}></button>`;
    return html`
      <div class="preview colorDisplay" style=${styleMap({ backgroundColor: this.preview })}></div>
      <div class="disc colorWheel"><drag-picker></drag-picker></div>
      <div class="presets prefixColors">${this.prefixColors.map(swatch)}</div>`;
  }

  /**
   * The handle can only be placed once the disc has been rendered.
   */
  protected override firstUpdated(): void {
    super.firstUpdated();
    this.updateFromInput(this.color);
  }

  /**
   * This also runs after the first rendering, so the starting colour is told as well.
   */
  protected override updated(changed: PropertyValues): void {
    if (changed.has('color') || changed.has('selectedColor'))
      this.tell('colorselected', { selectedColor: this.selectedColor });
  }

  protected coordinatesChanged(point: Point): void {
    const [x, y] = [Math.round(point.x), Math.round(point.y)];
    const radius = this.width / 2;
    const dx = clamp(x, 0, this.width) - radius;
    const dy = clamp(y, 0, this.height) - radius;
    // Draws the handle back onto the rim. On a disc 200 wide, the corner (200, 200) is 141 from
    // the centre, so the factor is 0.71 and the handle lands near (171, 171). In the very centre
    // the division gives infinity, and 1 is taken.
    const toRim = Math.min(1, radius / Math.hypot(dx, dy));
    this.placeHandle({ x: radius + dx * toRim, y: radius + dy * toRim });
    this.updateFromControl({ x, y });
  }

  /**
   * Takes the colour that `updateFromControl` left on the handle at the last move.
   */
  protected release() {
    this.selectedColor = this.handle.getAttribute('color')!;
    this.preview = this.selectedColor;
    return { selectedColor: this.selectedColor };
  }

  protected revert(): void {
    this.updateFromInput(this.selectedColor);
  }

  private updateFromControl({ x, y }: Point): void {
    // Measured from the point to the centre, so that the angle 0 lies at the left, where the disc
    // is red. On a disc 200 wide, the point (100, 25) gives hue 90 and distance 75, which is a
    // saturation of 100.
    const [dx, dy] = [this.width / 2 - x, this.height / 2 - y];
    const hue = ((Math.atan2(dy, dx) * 180) / Math.PI + 360) % 360;
    const distance = Math.min(Math.hypot(dx, dy), this.width / 2);
    const colour = colourOf(hue, Math.min(distance / PIXELS_PER_PERCENT, 100));
    this.handle.style.backgroundColor = colour;
    this.handle.setAttribute('color', colour);
  }

  /**
   * The way back from a colour to its place. A saturation of 50 lies 38 pixels from the centre, as
   * 37.5 is rounded up, and none lies beyond the rim.
   */
  private updateFromInput(colour: string): void {
    const { hue, saturation } = hueAndSaturation(colour);
    const distance = Math.min(Math.ceil(saturation * PIXELS_PER_PERCENT), this.width / 2);
    const angle = (hue * Math.PI) / 180;
    this.placeHandle({
      x: this.width / 2 - Math.cos(angle) * distance,
      y: this.height / 2 - Math.sin(angle) * distance,
    });
    this.handle.style.backgroundColor = colour;
  }

  /**
   * "prefix-selected" is told at once, and "colorselected" after the update, if the colour is
   * another than before.
   */
  private selectColor(selectedColor: string): void {
    this.selectedColor = selectedColor;
    this.preview = selectedColor;
    this.updateFromInput(selectedColor);
    this.tell('prefix-selected', { selectedColor });
  }
}

customElements.define('color-picker', ColorPicker);
