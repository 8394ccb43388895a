/** The when pages of all kinds of rules: from when until when, by the clock or the sun, and on which days. */
import { list } from '../../components/wheel_picker.ts';
import { items } from '../../lang/lang.ts';
import { ruleAction, timestamp } from '../common/constants/rules.ts';
import { onPlatform } from '../common/shell.ts';
import { markup } from '../page/element.ts';
import { card, hint, linkRow, switchRow } from '../page/rows.ts';
import { daysOf, joinDays, WEEK, WEEKDAYS, WEEKEND } from '../rulebook/model/days.ts';
import { earlierTimes } from '../rulebook/model/earlier.ts';
import { startActionOf } from '../rulebook/model/entries.ts';
import type { RuleRecord } from '../rulebook/model/record.ts';
import { isNotification, isSchedule } from '../rulebook/model/rule_types.ts';
import {
  allDay,
  isAllDay,
  type Moment,
  nextHour,
  setWindow,
  sunsOf,
  type Window,
  windowOf,
} from '../rulebook/model/window.ts';
import { showAlertMsg } from '../util/alert.ts';
import { reportError } from '../util/log.ts';
import { tellPerson } from '../util/popup.ts';
import { showEditor } from './editing/draft.ts';
import { busyWith, chips, draw, oneOf, section, segments, startForm, withRecord } from './screens/form.ts';
import { clockScale, pick, withCustom } from './screens/pickers.ts';
import { findSunTimes, sunToday } from './screens/sky.ts';
import { line, momentText, offsetText, say } from './screens/words.ts';

const { MAX_HOUR } = timestamp;

type Edge = 'start' | 'end';
/**
 * A moment is either a number, for the clock, or an object with the sun's event and an offset from
 * it; this is the second kind.
 */
type SunMoment = Exclude<Moment, number>;

const sources = [
  ['clock', items.Time],
  ['sunrise', items.SunRise],
  ['sunset', items.SunSet],
] as const;

type Source = (typeof sources)[number][0];

/**
 * The sun's events have the same names as their sources, so they can be answered as they are.
 */
const sourceOf = (moment: Moment): Source => (typeof moment === 'number' ? 'clock' : moment.sun);

/**
 * In seconds, negative before the event and positive after it: -900 is fifteen minutes before.
 */
const offsets = [
  [0, items.Exactly],
  [-900, items.FifteenMinsBefore],
  [-1800, items.ThirtyMinsBefore],
  [-2700, items.FortyFiveMinsBefore],
  [900, items.FifteenMinsAfter],
  [1800, items.ThirtyMinsAfter],
  [2700, items.FortyFiveMinsAfter],
] as const;

/** Up to four hours either way, in steps of five minutes. */
const customOffsets = list(
  Array.from({ length: 97 }, (_, at) => (at - 48) * 300),
  { text: offset => (offset ? offsetText(offset) : say(items.Exactly)) },
);

/**
 * In the order of the day numbers, which start at 1 for Monday; a day's labels are therefore found
 * at day - 1.
 */
const dayLabels = [
  [items.MondayShort, items.Mondays],
  [items.TuesdayShort, items.Tuesdays],
  [items.WednesdayShort, items.Wednesdays],
  [items.ThursdayShort, items.Thursdays],
  [items.FridayShort, items.Fridays],
  [items.SaturdayShort, items.Saturdays],
  [items.SundayShort, items.Sundays],
] as const;

/**
 * Keyed by the joined text of the days, so that a choice made day by day lights up the range it
 * amounts to. Any other set of days matches none of them.
 */
const ranges = [
  [joinDays(WEEK), items.Daily],
  [joinDays(WEEKDAYS), items.WeekdaysNoDetails],
  [joinDays(WEEKEND), items.WeekendsNoDetails],
] as const;

/**
 * A schedule's edges are named by what they do, so one that doesn't start with on has its two
 * titles swapped. Notifications are tested first and keep the plain order, whatever their start
 * action.
 */
function titlesOf(record: RuleRecord): Record<Edge, string> {
  const onAndOff = { start: items.OnAt, end: items.OffAt };
  if (isNotification(record.RuleType)) return onAndOff;
  if (record.kind !== 'schedule') return { start: items.StartTime, end: items.EndTime };
  return startActionOf(record) === ruleAction.ON ? onAndOff : { start: items.OffAt, end: items.OnAt };
}

/**
 * The time is brought back within MAX_HOUR for the picker, since an end on the next day can lie
 * beyond it.
 */
function clockRow(edge: Edge, title: string, time: number, choose: (time: number) => void): HTMLElement {
  const row = linkRow({ id: `${edge}_time`, label: markup(items.Time), value: momentText(time) }, () =>
    pick(title, clockScale(), time % MAX_HOUR, choose),
  );
  row.querySelector('.value')!.classList.add('chosen');
  return row;
}

/**
 * Just the offset changes here; the event is passed on as it was.
 */
function offsetChips({ sun, offset }: SunMoment, choose: (moment: SunMoment) => void): HTMLElement {
  const title = sun === 'sunrise' ? items.SunRise : items.SunSet;
  return withCustom(offsets, offset, chosen => choose({ sun, offset: chosen }), {
    title,
    scale: customOffsets,
    text: offsetText,
  });
}

/** It keeps its place while the time is on its way. */
function todayLine({ sun }: SunMoment): HTMLElement {
  const shown = hint('\u00a0');
  // Tested against undefined, because a time of 0 is a real one. Without a time the line stays
  // blank.
  const show = (time?: number) => {
    if (time !== undefined)
      shown.textContent = line(momentText({ sun, offset: 0 }), say(items.today) + momentText(time));
  };
  // The sun is asked after once the device is ready. A failure is reported and leaves the line
  // blank, without holding up the rest of the page.
  onPlatform('deviceready', () => sunToday(sun).then(show, reportError));
  return shown;
}

function daysSection(days: string, choose: (days: string) => void): HTMLElement[] {
  const chosen = daysOf(days);
  const week = chips(
    WEEK.map(day => ({
      label: dayLabels[day - 1]![0],
      name: say(dayLabels[day - 1]![1]),
      isOn: chosen.includes(day),
      // Flips the tapped day and keeps the others. With Monday and Tuesday chosen, a tap on
      // Tuesday leaves Monday, and a tap on Friday adds it. Filtering WEEK rather than the chosen
      // days keeps them in the order of the week, which the comparison with ranges needs.
      onTap: () => choose(joinDays(WEEK.filter(each => chosen.includes(each) !== (each === day)))),
    })),
  );
  week.classList.add('days');
  // The days are split and joined again before the comparison, so that they are written the same
  // way as the keys of ranges.
  return section(items.Days, segments(oneOf<string>(ranges, joinDays(chosen), choose)), week);
}

function allDayCard({ kind }: RuleRecord, checked: boolean, onSwitch: (isOn: boolean) => void): HTMLElement {
  const isSensing = kind !== 'autoOff' && kind !== 'thermostat';
  const label = markup(isSensing ? items.SensingAllDay : items.AllDay);
  return card(switchRow({ label, checked }, onSwitch));
}

/** Takes what was chosen back to the editor, or says what is wrong with it. */
async function confirm(
  record: RuleRecord,
  before: Window,
  window: Window,
  isWholeDay: boolean,
): Promise<unknown> {
  // With the last day untapped the text is empty, and the page stays open.
  if (!window.days) return showAlertMsg(items.SelectAtLeastOneDay_AlertMessage);
  const { start, end } = window;
  // Sun moments are compared by identity here, so one that was chosen again counts as new even if
  // it reads the same.
  const areTimesNew = start !== before.start || end !== before.end;
  // Compared as they read: midnight can stand at either end of a day, and at both in another app's rule.
  if (!isWholeDay && areTimesNew && end !== undefined && momentText(start) === momentText(end))
    return tellPerson({ title: items.IdenticalTimeHeader, text: items.IdenticalTimeNotification });
  // Written anew, a rule that follows the sun would get this week's times.
  if (window === before && record.SelectedDayOrRange) return showEditor(record);
  const suns = sunsOf(window);
  const sunTimes = suns.length ? await findSunTimes(record, suns) : undefined;
  // Without the sun's times the rule can't be written, so the page stays open with the choices as
  // they are.
  if (suns.length && !sunTimes) return;
  const timed = setWindow(record, window, sunTimes);
  // Just a moment of the sun gets a title. For the clock it is undefined, which Object.assign
  // copies too, so that a title from an earlier choice of the sun doesn't stay behind.
  const titleOf = (moment?: Moment) => (typeof moment === 'object' ? momentText(moment) : undefined);
  Object.assign(timed.When, { onSRSS_Title: titleOf(start), offSRSS_Title: titleOf(end) });
  showEditor(timed);
}

/**
 * Holds the page's state in the variables below. Each choice goes through change, which makes a
 * new window and draws the page again; the record isn't touched until confirm.
 */
function showPage(record: RuleRecord): void {
  // The weekdays stand in when the record has no days of its own; spread after them, its days win.
  const before = windowOf({ SelectedDayOrRange: joinDays(WEEKDAYS), ...record });
  const titles = titlesOf(record);
  const hasAllDay = !isSchedule(record.RuleType);
  // The same object as before until something is chosen. confirm relies on this to tell an
  // untouched window from one that was changed.
  let window = before;
  let isWholeDay = hasAllDay && isAllDay(before);
  // A switch that is tapped twice puts back what was there.
  let times: Omit<Window, 'days'> = isAllDay(before) ? (earlierTimes(record) ?? nextHour()) : before;
  // Gives both edges a time to fall back on when a rule that follows the sun is switched to the
  // clock.
  const clock = nextHour();
  /** What was last chosen of each source. */
  const moments: Record<Edge, Partial<Record<Source, Moment>>> = {
    start: { clock: clock.start },
    end: { clock: clock.end },
  };

  function change(changes: Partial<Window>): void {
    window = { ...window, ...changes };
    // While the whole day is on, the window holds the times of allDay, which mustn't replace the
    // ones to be put back.
    if (!isWholeDay) times = { start: window.start, end: window.end };
    render();
  }

  async function chooseSource(edge: Edge, source: Source): Promise<void> {
    // A tap on the source that is already chosen would otherwise look like a change of the window.
    if (source === sourceOf(window[edge]!)) return;
    const moment = moments[edge][source];
    // There is a clock time for both edges from the start, so this needs no lookup and no default.
    if (source === 'clock') return change({ [edge]: moment });
    await busyWith(async () => {
      // The sun is taken just when its times can be found; if not, the edge keeps its source. The
      // first time, it starts at the event itself, with an offset of 0.
      if (await findSunTimes(record, [source])) change({ [edge]: moment ?? { sun: source, offset: 0 } });
    });
  }

  function momentSection(edge: Edge): HTMLElement[] {
    const moment = window[edge];
    // An edge without a moment has no section, as with a schedule that has no end. The whole day
    // hides both.
    if (moment === undefined || isWholeDay) return [];
    // Remembered at each drawing, so that a return to a source finds its last value: from 18:00 to
    // sunset and back gives 18:00 again.
    moments[edge][sourceOf(moment)] = moment;
    const choose = (chosen: Moment) => change({ [edge]: chosen });
    const parts = section(
      titles[edge],
      segments(oneOf(sources, sourceOf(moment), source => chooseSource(edge, source))),
      typeof moment === 'number' ? clockRow(edge, titles[edge], moment, choose) : offsetChips(moment, choose),
    );
    // Names the second of the parts, so the order in which section returns them matters here.
    parts[1]!.id = edge;
    return typeof moment === 'number' ? parts : [...parts, todayLine(moment)];
  }

  function switchWholeDay(isOn: boolean): void {
    // Must be set before change is called. Switched on, it keeps the times of allDay out of times;
    // switched off, it lets the restored ones be stored and drawn.
    isWholeDay = isOn;
    change(isOn ? allDay : { start: times.start, end: times.end });
  }

  const render = () =>
    draw(
      hasAllDay && allDayCard(record, isWholeDay, switchWholeDay),
      ...momentSection('start'),
      ...momentSection('end'),
      ...daysSection(window.days, days => change({ days })),
    );

  render();
  startForm({
    title: items.SelectTimeDayTitle,
    // Wrapped in a function, so that the window and the switch are read when the person confirms
    // and not as they were at the start.
    confirm: () => confirm(record, before, window, isWholeDay),
    // Hands back the record as it came, without the choices made here.
    cancel: () => showEditor(record),
  });
}

withRecord(showPage);
