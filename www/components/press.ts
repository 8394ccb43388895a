/** How often a held button acts, in milliseconds. */
const PACE = 250;

type Act = (button: HTMLElement) => void;

/** What a finger on a button can mean. */
export interface Meanings {
  /** It has come down, and may still go on to scroll the page. */
  down?: Act;
  /** It was lifted again. Keys and screen readers tap too. */
  tap: Act;
  /** It stays. This comes again and again. */
  hold: Act;
  /** It scrolls the page or has left the button, or the app has gone: there was no tap. */
  cancel?: Act;
}

/** A button that is taken away or greyed under a finger may hear of no release. */
const isUsable = (button: HTMLElement) => button.offsetParent && !button.matches(':disabled');

/** Finds out what a finger on one of a few buttons means. */
export class Press {
  private isHeld = false;
  private end = (_isTap: boolean): void => {};

  constructor(
    buttons: Iterable<HTMLElement>,
    private readonly meanings: Meanings,
  ) {
    for (const button of buttons) {
      button.addEventListener('pointerdown', event => event.button || this.start(button, event));
      // A touch that can't be prevented has only stopped a rolling list.
      const heed = ({ cancelable }: Event) => cancelable || this.stop();
      button.addEventListener('touchstart', heed, { passive: false });
      button.addEventListener('click', ({ detail }) => {
        if (detail) return;
        meanings.down?.(button);
        meanings.tap(button);
      });
      // A held finger drifts, and must not scroll the page any more.
      const stay = (event: Event) => this.isHeld && event.preventDefault();
      button.addEventListener('touchmove', stay, { passive: false });
    }
  }

  stop(): void {
    this.end(false);
  }

  private start(button: HTMLElement, { target, pointerId }: PointerEvent): void {
    // Two thumbs tap faster than one.
    this.end(true);
    if (!isUsable(button)) return;
    // A touch belongs to the element that it began on, which wouldn't hear that the finger has left it.
    const touched = target as Element;
    if (touched.hasPointerCapture(pointerId)) touched.releasePointerCapture(pointerId);

    const { down, tap, hold, cancel } = this.meanings;
    const over = new AbortController();
    const { signal } = over;
    this.isHeld = false;
    this.end = isTap => {
      if (signal.aborted) return;
      over.abort();
      if (!this.isHeld) (isTap ? tap : cancel)?.(button);
    };
    const stop = () => this.stop();
    const timer = setInterval(() => {
      if (!isUsable(button)) return stop();
      this.isHeld = true;
      hold(button);
    }, PACE);
    signal.addEventListener('abort', () => clearInterval(timer));
    const lift = (event: PointerEvent) => event.pointerId === pointerId && this.end(true);
    document.addEventListener('pointerup', lift, { signal, capture: true });
    for (const end of ['pointercancel', 'pause', 'visibilitychange'])
      document.addEventListener(end, stop, { signal, capture: true });
    button.addEventListener('pointerleave', stop, { signal });
    // A long touch would bring up the web view's menu, and be cancelled for it.
    button.addEventListener('contextmenu', event => event.preventDefault(), { signal });
    down?.(button);
  }
}
