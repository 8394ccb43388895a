import { Refusal } from '../faults.ts';
import { type Day, readDay, type Watch } from './day_string.ts';
import type { Order } from './switching.ts';
import { dayOf, daysAround, isWithin, momentOf, momentsOf, weekdayOf } from './times.ts';

/** Seven day strings, Monday first. */
export type Week = string[];

export interface Due {
  moment: number;
  order: Order;
}

/** Minutes that a light stays on and off in Away mode. They look like chance, and are the same in every run. */
const spells = [47, 19, 33, 12, 58, 26, 41];

/** Seven days, and what they ask for at any time. */
export class Calendar {
  readonly days: Day[];

  constructor(readonly week: Week) {
    if (week.length !== 7) throw new Refusal('A week has seven days');
    this.days = week.map(readDay);
  }

  /** All that is due at the first moment after the given one. `turn` keeps lights in Away mode out of step. */
  next(after: number, turn = 0): Due | undefined {
    const steps: Due[] = [];
    const away: [number, number][] = [];
    for (let later = -2; later <= 8; later++) {
      const date = dayOf(after, later);
      const day = this.on(date);
      for (const { time, order } of day.steps) steps.push({ moment: momentOf(time, date, day.place), order });
      for (const span of day.away) away.push(momentsOf(span, date, day.place));
    }
    const coming = [
      ...away.flatMap(([start, end]) => pretend(start, end, turn)),
      ...steps.filter(({ moment }) => !away.some(([start, end]) => start <= moment && moment < end)),
    ].filter(({ moment }) => moment > after);
    if (!coming.length) return undefined;
    const moment = Math.min(...coming.map(due => due.moment));
    const orders = coming.filter(due => due.moment === moment).map(({ order }) => order);
    return { moment, order: Object.assign({}, ...orders) };
  }

  watchesAt(moment: number): Watch[] {
    return daysAround(moment).flatMap(date => {
      const { watches, place } = this.on(date);
      return watches.filter(watch => isWithin(moment, watch, date, place));
    });
  }

  private on(date: Date): Day {
    return this.days[weekdayOf(date)]!;
  }
}

/** On at the start, off at the end, and between them as if somebody were at home. */
function pretend(start: number, end: number, turn: number): Due[] {
  const due: Due[] = [];
  const first = new Date(start).getDate() + turn;
  for (let moment = start; moment < end; moment += spells[(first + due.length) % spells.length]! * 60_000)
    due.push({ moment, order: { isOn: due.length % 2 === 0 } });
  return [...due, { moment: end, order: { isOn: false } }];
}
