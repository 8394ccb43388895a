/** How often a held button acts, in milliseconds. */
const PACE = 250;

/** Acts again and again while a finger rests on a button. Whatever takes the finger or the app away ends it. */
export class Repeat {
  private press?: AbortController;
  private hasActed = false;

  start(button: Element, act: () => void): void {
    this.stop();
    this.hasActed = false;
    this.press = new AbortController();
    const { signal } = this.press;
    const timer = setInterval(() => {
      this.hasActed = true;
      act();
    }, PACE);
    signal.addEventListener('abort', () => clearInterval(timer));
    for (const end of ['pointerup', 'pointercancel', 'pause', 'visibilitychange'])
      document.addEventListener(end, () => this.stop(), { signal, capture: true });
    button.addEventListener('pointerleave', () => this.stop(), { signal });
    // A long touch would bring up the web view's menu, and be cancelled for it.
    button.addEventListener('contextmenu', event => event.preventDefault(), { signal });
  }

  stop(): void {
    this.press?.abort();
  }

  /** Whether a tap is one, and not the end of a hold that has done its work. Keys make taps without a press. */
  isTap({ detail }: { detail?: number | undefined }): boolean {
    return !detail || !this.hasActed;
  }
}
