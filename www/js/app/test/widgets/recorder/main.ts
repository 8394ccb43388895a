/*
 * Collects a text for each gesture on its pad and each sandbox event it listens to, in the order
 * they arrive, so that a test can read them from notes. A drag is noted once it is done, not while
 * it moves.
 */
import { PlainView } from '../../../extensions/viewtype.ts';
import type { Drag } from '../../../plugins/gestures.ts';

declare module '../../../imra/sandbox.ts' {
  interface SandboxEvents {
    news: unknown[];
    globalNews: unknown[];
    'global.news': unknown[];
    'drawer.global.open': unknown[];
  }
}

/** Writes down what happens to it. */
export default class Recorder extends PlainView {
  /**
   * Declared without a field of its own, so no field initialisation can reset the array that
   * initialize sets.
   */
  declare notes: string[];

  override get events() {
    return {
      'click .pad': () => this.note('tap'),
      'touch .pad': () => this.note('second listener for the same tap'),
      'hold .pad': () => this.note('hold'),
      'drag .pad': (_event: unknown, drag?: Drag) => drag?.done && this.note(`dragged ${drag.x}`),
    };
  }

  override initialize(): void {
    this.notes = [];
    this.$el.append('<button type="button" class="pad" style="touch-action: none">Pad</button>');
    for (const event of ['news', 'global.news', 'drawer.global.open', 'globalNews'] as const)
      this.sandbox.on(event, (value: unknown) => this.note(`${event} ${value}`));
  }

  private note(text: string): void {
    this.notes.push(text);
  }
}
