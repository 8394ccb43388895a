/** Chance that is the same for the same seed. */
export class Chance {
  constructor(private state: number) {}

  /** From 0 up to 1. */
  next(): number {
    // `| 0` keeps the state a 32-bit integer, however often it grows.
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  hits = (share: number): boolean => this.next() < share;

  /**
   * Both ends can come up: between(1, 11) adds 0 to 10 to 1.
   */
  between = (least: number, most: number): number => least + Math.floor(this.next() * (most - least + 1));

  oneOf = <Item>(items: readonly Item[]): Item => items[this.between(0, items.length - 1)]!;

  /**
   * Weights are whole numbers: { a: 3, b: 1 } draws from a, a, a, b, and a weight of 0 is never
   * drawn.
   */
  weighed = <Name extends string>(weights: Record<Name, number>): Name =>
    this.oneOf(
      Object.entries<number>(weights).flatMap(([name, weight]) => Array<Name>(weight).fill(name as Name)),
    );
}
