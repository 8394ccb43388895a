import './stepper.css';

const REPEAT_TIME = 250;

/** The next whole number up or down. Past one end of a range it goes on from the other. */
export function stepAround(value: number, direction: number, range?: { min: number; max: number }): number {
  const next = value + direction;
  if (!range) return next;
  if (next > range.max) return range.min;
  return next < range.min ? range.max : next;
}

/** Steps at once when a finger comes down on the button, and again and again while it stays. */
export function repeatWhileHeld(button: HTMLElement, step: () => void): void {
  let timer: ReturnType<typeof setInterval> | undefined;
  const stop = () => clearInterval(timer);
  button.addEventListener('pointerdown', event => {
    if (event.button || button.matches(':disabled')) return;
    stop();
    // A button that is taken away or greyed under the finger hears of no release.
    timer = setInterval(
      () => (button.offsetParent && !button.matches(':disabled') ? step() : stop()),
      REPEAT_TIME,
    );
    step();
  });
  for (const end of ['pointerup', 'pointercancel', 'pointerleave']) button.addEventListener(end, stop);
  button.addEventListener('contextmenu', event => event.preventDefault());
  // Keyboards and screen readers click without a press.
  button.addEventListener('click', ({ detail }) => detail === 0 && step());
}
