/** When the owner is told of a filter that is nearly or wholly used up. The marks hold for 5000 seconds each. */
import type { Sandbox } from '../../imra/sandbox.ts';

export type Marks = Pick<Sandbox, 'getItem' | 'setItem' | 'removeItem'>;

/** The same for one minute of the week. */
const minuteMark = (now: Date): string => `${now.getDay()}${now.getHours() * 3600}${now.getMinutes() * 60}`;

/** "OK", at 1 to 10 %: no more of it while the percentage only falls. */
export function acknowledge(marks: Marks, percent: number): void {
  marks.setItem('tenPercentage', Number(percent > 0));
  marks.setItem('tenPercentagePrevious', percent);
}

/** "Remind me later", at 0 %. */
export function putOff(marks: Marks, now: Date): void {
  marks.setItem('date', minuteMark(now));
}

export function forgetReminders(marks: Marks): void {
  acknowledge(marks, 0);
  marks.removeItem('date');
}

/** More life than was acknowledged is another filter's. */
export function noteFilter(marks: Marks, percent: number): void {
  if ((marks.getItem<number>('tenPercentagePrevious') ?? 0) < percent) acknowledge(marks, 0);
}

/** For a filter at 10 % or less. */
export function isReminderDue(marks: Marks, percent: number, now: Date): boolean {
  const date = marks.getItem<string>('date');
  if (date) return date === minuteMark(now);
  return percent <= 0 || !marks.getItem('tenPercentage');
}
