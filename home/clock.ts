/** The home's clock. It runs with real time and can be moved on; whatever was due on the way happens in order. */
export class Clock {
  /** How far the clock is ahead of real time, in milliseconds. */
  offset = 0;
  private tasks: { time: number; run: () => void }[] = [];
  private timer?: NodeJS.Timeout;

  /** The time stands still for a task, so that a chain of them doesn't drift. */
  private taskTime?: number;

  now = (): number => this.taskTime ?? Date.now() + this.offset;

  /** Runs the task at the given time, or at once when that has passed. Returns how to cancel it. */
  at(time: number, run: () => void): () => void {
    const task = { time: Math.max(time, this.now()), run };
    this.tasks.push(task);
    this.tasks.sort((a, b) => a.time - b.time);
    this.wait();
    return () => {
      this.tasks = this.tasks.filter(other => other !== task);
    };
  }

  after = (seconds: number, run: () => void): (() => void) => this.at(this.now() + seconds * 1000, run);

  /** For calls that take their time. What follows happens after a move of the clock, not on its way. */
  pass = (seconds: number): Promise<void> => new Promise(resolve => this.after(seconds, resolve));

  advance(seconds: number): void {
    const end = this.now() + seconds * 1000;
    this.runUntil(end);
    this.offset += Math.max(0, end - this.now());
    this.wait();
  }

  stop(): void {
    clearTimeout(this.timer);
    this.tasks = [];
  }

  private runUntil(end: number): void {
    for (let next = this.tasks[0]; next && next.time <= end; next = this.tasks[0]) {
      this.tasks.shift();
      this.offset += Math.max(0, next.time - this.now());
      this.taskTime = next.time;
      try {
        next.run();
      } catch (error) {
        console.error(error);
      }
      this.taskTime = undefined;
    }
  }

  private wait(): void {
    clearTimeout(this.timer);
    const next = this.tasks[0];
    if (!next) return;
    const pause = Math.min(Math.max(0, next.time - this.now()), 60_000);
    this.timer = setTimeout(() => {
      this.runUntil(this.now());
      this.wait();
    }, pause);
    this.timer.unref();
  }
}
