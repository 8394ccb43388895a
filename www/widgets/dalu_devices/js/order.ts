import { local } from '../../../js/common/storage.ts';

const isOrder = (stored: unknown): stored is Record<string, number> =>
  typeof stored === 'object' &&
  stored !== null &&
  !Array.isArray(stored) &&
  Object.values(stored).every(Number.isFinite);

/**
 * The order in which a person wants to see the list, by UDN or group id.
 *
 * It knows more than the list shows: who is away keeps the place. What is new comes last, and is remembered
 * with the next `save`.
 */
export class ListOrder {
  private keys: string[];

  constructor() {
    const stored = local.deviceOrder.get();
    const places = isOrder(stored) ? stored : {};
    this.keys = Object.keys(places).sort((one, other) => places[one]! - places[other]!);
  }

  /** Gives a new key its place: the last, or the given one before who has it. */
  add(key: string, place = this.keys.length): void {
    if (!this.keys.includes(key)) this.keys.splice(place, 0, key);
  }

  /** Puts a key where another is. That one makes way towards where the key came from. */
  move(key: string, to: string): void {
    const place = this.placeOf(to);
    this.keys = this.keys.filter(other => other !== key);
    this.add(key, place);
  }

  /** What has no place yet comes after everything else. */
  placeOf(key: string): number {
    const place = this.keys.indexOf(key);
    return place < 0 ? this.keys.length : place;
  }

  save(): void {
    local.deviceOrder.set(Object.fromEntries(this.keys.map((key, place) => [key, place])));
  }
}
