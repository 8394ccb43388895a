/** The wheels of the rule pages. Titles are texts of the tables. */

import { pickOnWheels, type Scale, timeOfDay, timeSpan } from '../../../components/wheel_picker.ts';
import { items } from '../../../lang/lang.ts';
import { escapeMarkup } from '../../common/text.ts';
import { MINUTE } from '../../common/time.ts';
import { userPreferences } from '../../util/session.ts';
import { chips, oneOf } from './form.ts';
import { say, spanText } from './words.ts';

/** `take` hears nothing when the person cancels. */
export async function pick(title: string, scale: Scale, value: number, take: (value: number) => void) {
  const picked = await pickOnWheels({ title: say(title), scale, value });
  if (picked !== undefined) take(picked);
}

export const clockScale = (): Scale =>
  timeOfDay({
    hours: userPreferences.getTimeFormat() ? 24 : 12,
    halves: [say(items.DateTime_AM), say(items.DateTime_PM)],
  });

const spanScale = (min: number): Scale =>
  timeSpan({ min, units: [say(items.DateTime_h), say(items.DateTime_min)] });

/** How long the power is on. It takes a minute at least: a level of 0 would mean "off". */
export const pickPeriod = (seconds: number, take: (seconds: number) => void): Promise<void> =>
  pick(items.RuleIsOnFor, spanScale(MINUTE), seconds, take);

/** A chip is narrow, so its words may part. */
const chipLabel = (text: string): string => escapeMarkup(text.replace(/\s/g, ' '));

interface Custom {
  title: string;
  scale: Scale;
  text(value: number): string;
}

/** Chips for the usual values, and one that opens wheels for any other. */
export function withCustom(
  usual: readonly (readonly [number, label: string])[],
  value: number,
  choose: (value: number) => void,
  { title, scale, text }: Custom,
): HTMLElement {
  const isOn = usual.every(([each]) => each !== value);
  const label = isOn ? chipLabel(text(value)) : items.Custom;
  return chips([
    ...oneOf(usual, value, choose),
    { label, isOn, onTap: () => pick(title, scale, value, choose) },
  ]);
}

const usualSpans = [1, 5, 10, 15, 30, 45, 60].map(minutes => minutes * MINUTE);

/** For a length of time. */
export const spanChips = (title: string, seconds: number, choose: (seconds: number) => void, min = MINUTE) =>
  withCustom(
    usualSpans.map(span => [span, chipLabel(spanText(span))]),
    seconds,
    choose,
    { title, scale: spanScale(min), text: spanText },
  );
