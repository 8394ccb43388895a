import { Repeat } from './repeat.ts';
import './stepper.css';

/** The next whole number up or down. Past one end of a range it goes on from the other. */
export function stepAround(value: number, direction: number, range?: { min: number; max: number }): number {
  const next = value + direction;
  if (!range) return next;
  if (next > range.max) return range.min;
  return next < range.min ? range.max : next;
}

/** Steps at once when a finger comes down on the button, and again and again while it stays. */
export function repeatWhileHeld(button: HTMLElement, step: () => void): void {
  const repeat = new Repeat();
  const isUsable = () => button.offsetParent && !button.matches(':disabled');
  button.addEventListener('pointerdown', event => {
    if (event.button || button.matches(':disabled')) return;
    // A button that is taken away or greyed under the finger may hear of no release.
    repeat.start(button, () => (isUsable() ? step() : repeat.stop()));
    step();
  });
  // Keyboards and screen readers click without a press.
  button.addEventListener('click', ({ detail }) => detail === 0 && step());
}
