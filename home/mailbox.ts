import type { Clock } from './clock.ts';

export interface Letter {
  to: string;
  subject: string;
  text: string;
}

const KEPT = 100;

/** All e-mail that a home sends ends here, for the panel and the tests to read. None leaves the machine. */
export class Mailbox {
  /** Oldest first. */
  letters: (Letter & { time: string })[] = [];

  constructor(private clock: Clock) {}

  send = (letter: Letter): void => {
    const time = new Date(this.clock.now()).toISOString();
    this.letters = [...this.letters, { ...letter, time }].slice(-KEPT);
  };

  reset(): void {
    this.letters = [];
  }
}
