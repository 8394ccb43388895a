/** Writes to the console under a name. Errors are always written, the rest only when it is enabled. */
export class Logger {
  constructor(
    private name: string,
    private enabled = false,
  ) {}

  setName(name: string): void {
    this.name = name;
  }

  log(...values: unknown[]): void {
    if (this.enabled) console.log(`${this.name}:`, ...values);
  }

  warn(...values: unknown[]): void {
    if (this.enabled) console.warn(`${this.name}:`, ...values);
  }

  error(...values: unknown[]): void {
    console.error(`${this.name}:`, ...values);
  }
}
