/** The wheels of the rule pages. Titles are texts of the tables. */
import { pickOnWheels, type Scale, timeOfDay, timeSpan } from '../../../components/wheel_picker.ts';
import { items } from '../../../lang/lang.ts';
import { escapeMarkup } from '../../common/text.ts';
import { userPreferences } from '../../util/session.ts';
import { chips, oneOf } from './form.ts';
import { say } from './words.ts';

/** `take` hears nothing when the person cancels. */
export async function pick(title: string, scale: Scale, value: number, take: (value: number) => void) {
  const picked = await pickOnWheels({ title: say(title), scale, value });
  if (picked !== undefined) take(picked);
}

export const clockScale = (except?: number): Scale =>
  timeOfDay({
    hours: userPreferences.getTimeFormat() ? 24 : 12,
    halves: [say(items.DateTime_AM), say(items.DateTime_PM)],
    except,
  });

export const spanScale = (min: number): Scale =>
  timeSpan({ min, units: [say(items.DateTime_h), say(items.DateTime_min)] });

/** How long the power is on. It takes a minute at least: a level of 0 would mean "off". */
export const pickPeriod = (seconds: number, take: (seconds: number) => void): Promise<void> =>
  pick(items.RuleIsOnFor, spanScale(60), seconds, take);

interface Custom {
  title: string;
  scale: Scale;
  text(value: number): string;
  columns?: number;
}

/** Chips for the usual values, and one that opens wheels for any other. */
export function withCustom(
  usual: readonly (readonly [number, label: string])[],
  value: number,
  choose: (value: number) => void,
  { title, scale, text, columns }: Custom,
): HTMLElement {
  const isOn = usual.every(([each]) => each !== value);
  // A chip is narrow, so its words may part.
  const label = isOn ? escapeMarkup(text(value).replace(/\s/g, ' ')) : items.Custom;
  return chips(
    [...oneOf(usual, value, choose), { label, isOn, onTap: () => pick(title, scale, value, choose) }],
    columns,
  );
}
