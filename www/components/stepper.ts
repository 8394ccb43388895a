import { Press } from './press.ts';
import './stepper.css';

/** A whole number between a minus and a plus button. */
export interface SetPoint {
  value(): number;
  /** Past one end it goes on from the other. */
  range(): { min: number; max: number } | undefined;
  /** Shows a number that isn't chosen. */
  show(value: number): void;
  choose(value: number): void;
}

/**
 * Steps when a finger comes down on a button, and again and again while it stays. The first step is only shown until
 * the finger is lifted or has stayed, because it may scroll the page instead.
 */
export function followSteps(buttons: Iterable<HTMLElement>, setPoint: SetPoint): void {
  let shown = 0;
  const step = (button: HTMLElement, from: number): number => {
    const next = from + (button.matches('.plusBtn') ? 1 : -1);
    const { min = -Infinity, max = Infinity } = setPoint.range() ?? {};
    shown = next > max ? min : next < min ? max : next;
    return shown;
  };
  new Press(buttons, {
    down: button => setPoint.show(step(button, setPoint.value())),
    tap: () => setPoint.choose(shown),
    hold: button => setPoint.choose(step(button, shown)),
    cancel: () => setPoint.show(setPoint.value()),
  });
}
