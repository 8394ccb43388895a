import { Drum, part } from './drum.ts';
import type { Scale } from './scales.ts';
import './wheel_picker.css';

declare global {
  interface HTMLElementTagNameMap {
    'wheel-picker': WheelPicker;
  }
}

/** Wheels side by side that make one number. Tells "change" when a person has turned them and all are at rest. */
export class WheelPicker extends HTMLElement {
  private shown: Scale = { wheels: [] };
  private drums: Drum[] = [];
  /** What was set, or told last. */
  private known = 0;
  /** What the wheels stood for then. Seconds, say, have no wheel, and are kept until something is turned. */
  private knownSum = 0;

  constructor(scale?: Scale, value = 0) {
    super();
    this.known = value;
    if (scale) this.scale = scale;
  }

  get scale(): Scale {
    return this.shown;
  }

  set scale(scale: Scale) {
    this.shown = scale;
    this.drums = scale.wheels.map(wheel => new Drum(wheel, () => this.rest()));
    const parts = scale.wheels.flatMap(({ unit, separator }, index) => {
      const wheel = part('wheel');
      wheel.append(this.drums[index]!.element);
      if (unit) wheel.append(part('wheel-unit', unit));
      wheel.style.setProperty('--unit', `${unit ? unit.length + 1 : 0}ch`);
      return separator ? [wheel, part('wheel-separator', separator)] : [wheel];
    });
    this.replaceChildren(...parts);
    this.value = this.known;
  }

  /** While a wheel still turns, the row that is passing counts. */
  get value(): number {
    const { sum } = this;
    return sum === this.knownSum ? this.known : (this.shown.allowed?.(sum) ?? sum);
  }

  set value(value: number) {
    const { wheels } = this.shown;
    const lowest = () => wheels.reduce((sum, { rows }) => sum + rows[0]!, 0);
    this.known = Number.isFinite(value) ? value : (this.shown.allowed?.(lowest()) ?? lowest());
    for (const drum of this.drums) drum.show(this.known);
    this.knownSum = this.sum;
  }

  connectedCallback(): void {
    this.setAttribute('role', 'group');
    for (const drum of this.drums) drum.align();
  }

  private get sum(): number {
    return this.drums.reduce((sum, drum) => sum + drum.worth, 0);
  }

  private rest(): void {
    if (this.sum === this.knownSum || !this.drums.every(drum => drum.isAtRest)) return;
    const { value, known } = this;
    for (const drum of this.drums) drum.glideTo(value);
    this.known = value;
    this.knownSum = this.sum;
    if (value !== known) this.dispatchEvent(new CustomEvent('change', { bubbles: true, detail: { value } }));
  }
}

customElements.define('wheel-picker', WheelPicker);
