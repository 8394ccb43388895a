/**
 * Whether a device does what a save has asked of it.
 *
 * The shell's "true" may belong to another call, and a command may still arrive after a time-out. So once a save has
 * ended, the device has to name each of its values, and is asked when it doesn't.
 */
import { pause } from '../../../common/pause.ts';

/** Milliseconds that a device has to name the values by itself, and to answer when it is asked. */
const TIME_TO_TELL = 3_000;
const TIME_TO_ANSWER = 5_000;
const TRIES = 4;

export class Proof {
  private owed = new Set<string>();
  /** Those that the device is being asked for. */
  private asked = new Set<string>();
  private isAtWork = false;

  constructor(
    /** Resolves when the device has answered. */
    private readonly ask: (names: string[]) => Promise<unknown>,
  ) {}

  /** From now on the device owes these. */
  async expect(names: string[]): Promise<void> {
    for (const name of names) this.owed.add(name);
    if (this.isAtWork) return;
    this.isAtWork = true;
    try {
      while (this.owed.size) await this.collect();
    } finally {
      this.isAtWork = false;
    }
  }

  /** The device has named these. */
  take(names: string[]): void {
    for (const name of names) {
      this.owed.delete(name);
      this.asked.delete(name);
    }
    // Whoever speaks again after a silence can be asked again.
    if (!this.isAtWork && this.asked.size) this.expect([...this.asked]);
  }

  private async collect(): Promise<void> {
    await pause(TIME_TO_TELL);
    // What is owed from here on needs another question.
    for (const name of this.owed) this.asked.add(name);
    this.owed.clear();
    for (let tries = 0; this.asked.size && tries < TRIES; tries++) {
      const tooLate = pause(TIME_TO_ANSWER).then(() => false);
      const answered = this.ask([...this.asked]).then(
        () => true,
        () => tooLate,
      );
      if (await Promise.race([answered, tooLate])) this.asked.clear();
    }
  }
}
