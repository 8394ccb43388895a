/** When a sensor last noticed somebody, in words. */
import { clockText } from './time.ts';

/** Texts for the three cases. The time goes in the place of "%@", or at the end. */
export interface Wording {
  today: string;
  yesterday: string;
  earlier: string;
  /** How a time of the last two days is written. */
  time?(date: Date): string;
  /** How an earlier one is. */
  day?(date: Date): string;
}

const dayOf = (date: Date): string =>
  `${date.toLocaleDateString(undefined, { dateStyle: 'medium' })} ${clockText(date)}`;

export function whenSensed(date: Date, { time = clockText, day = dayOf, ...texts }: Wording): string {
  const around = (text: string, moment: string) => {
    const [before, after = ''] = text.split('%@');
    return `${before} ${moment} ${after}`.replace(/ +/g, ' ').trim();
  };
  const today = new Date();
  const yesterday = new Date(today.getFullYear(), today.getMonth(), today.getDate() - 1);
  if (date.toDateString() === today.toDateString()) return around(texts.today, time(date));
  if (date.toDateString() === yesterday.toDateString()) return around(texts.yesterday, time(date));
  return around(texts.earlier, day(date));
}
