/** The editor of schedules and of Away mode. */
import { list, numbers } from '../../components/wheel_picker.ts';
import { items } from '../../lang/lang.ts';
import { ruleAction } from '../common/constants/rules.ts';
import { markup } from '../page/element.ts';
import { hint, linkRow } from '../page/rows.ts';
import { earlierTimes, restoreStartActions } from '../rulebook/model/earlier.ts';
import { type Offered, setDevice, setStartAction, startActionOf } from '../rulebook/model/entries.ts';
import { type DeviceEntry, isBulb, type RuleRecord } from '../rulebook/model/record.ts';
import type { SunTimes } from '../rulebook/model/week.ts';
import { endAfter, type Moment, nextHour, setWindow, sunsOf, windowOf } from '../rulebook/model/window.ts';
import { devicesSection, type Editor, nameSection, startEditor, whenSection } from './screens/editor.ts';
import { busyWith, oneOf, section, segments } from './screens/form.ts';
import { pick } from './screens/pickers.ts';
import { findSunTimes } from './screens/sky.ts';
import { momentText, say, spanText } from './screens/words.ts';

const { ON, OFF } = ruleAction;

const modes = [
  ['both', items.OnOff],
  ['on', items.AfterMotionOn],
  ['off', items.AfterMotionOff],
] as const;

type Mode = (typeof modes)[number][0];

/**
 * The mode isn't stored but read from the window and the start action. An end makes it 'both';
 * without one, any start action other than ON counts as 'off'.
 */
function modeOf(record: RuleRecord): Mode {
  if (windowOf(record).end !== undefined) return 'both';
  return startActionOf(record) === ON ? 'on' : 'off';
}

/** As it was before, unless the start has come to lie there. */
function endOf(record: RuleRecord, start: Moment): Moment {
  const end = earlierTimes(record)?.end;
  // Compared as text, because a moment of the sun is an object, and two equal ones would still
  // differ by identity.
  return end === undefined || momentText(end) === momentText(start) ? endAfter(start) : end;
}

/**
 * Keeps the days and the start, and changes the end and the actions to suit the mode. The rule is
 * changed in one go at the end, so it can't be left with a new action and an old window.
 */
async function chooseMode({ record, change }: Editor, mode: Mode): Promise<void> {
  if (mode === modeOf(record)) return;
  const { days, start } = windowOf(record);
  // An undefined end is what modeOf later reads as 'on' or 'off', so it must be cleared for those
  // modes.
  const window = { days, start, end: mode === 'both' ? endOf(record, start) : undefined };
  const switching =
    mode === 'both' ? restoreStartActions(record) : setStartAction(record, mode === 'off' ? OFF : ON);
  const take = (sunTimes?: SunTimes) => change(setWindow(switching, window, sunTimes));
  const suns = sunsOf(window);
  // A window that goes by the clock alone needs no sun times and is taken at once.
  if (!suns.length) return take();
  await busyWith(async () => {
    const sunTimes = await findSunTimes(record, suns);
    // Without sun times nothing is taken over, and the rule keeps its former mode.
    if (sunTimes) take(sunTimes);
  });
}

/** A bulb can't go off first and on later. */
function withFitting(editor: Editor): Editor {
  const { record, devices } = editor;
  // Rules that just switch on or off, and those that start with on, can offer every device.
  if (modeOf(record) !== 'both' || startActionOf(record) === ON) return editor;
  // A device with a bridgeUDN is left out unless the rule already has it; one that is in the rule
  // stays listed, so that it can still be taken out.
  return { ...editor, devices: devices.filter(({ id, bridgeUDN }) => !bridgeUDN || id in record.Devices) };
}

/**
 * Tenths become seconds for the text: 300 is shown as a span of 30 seconds, and 0 as Off.
 */
const fadeText = (tenths: number): string => (tenths ? spanText(tenths / 10) : say(items.Off));

/** In tenths of a second. Each is a multiple of 100, or it would change what the rule's time stands for. */
const fades = list([0, 100, 300, 600, 1200, 3000, 6000, 9000, 18_000], { text: fadeText });
const brightnesses = numbers({ min: 5, max: 100, step: 5, unit: '%' });

/**
 * The bulb must already be in the record, since its entry is read without a check. Devices that
 * aren't bulbs, and Away mode, get no rows.
 */
function lightRows({ record, change }: Editor, bulb: Offered): HTMLElement[] {
  const entry = record.Devices[bulb.id]!;
  if (!isBulb(entry) || record.kind === 'away') return [];
  const set = (changes: DeviceEntry) => change(setDevice(record, bulb, changes));
  const row = (label: string, value: string, onTap: () => unknown) => {
    const made = linkRow({ label: markup(label), value }, onTap);
    made.classList.add('below');
    return made;
  };
  // parseFloat reads past the percent sign that is stored with the number, so '45%' gives 45,
  // where Number would give NaN. A bulb without a brightness counts as 100.
  const percent = Number.parseFloat(entry.Brightness ?? '100');
  const brightness = row(items.brightness, `${percent}%`, () =>
    pick(items.brightness, brightnesses, percent, picked => set({ Brightness: `${picked}%` })),
  );
  const fade = (label: string, field: 'FadeIn' | 'FadeOut') => {
    // A fade that isn't stored counts as 0 and so shows as Off.
    const tenths = Number(entry[field] ?? 0);
    return row(label, fadeText(tenths), () => pick(label, fades, tenths, picked => set({ [field]: picked })));
  };
  // Looks at both ends, as either may switch the bulb on or off. The actions are made numbers
  // first, and a missing one becomes NaN, which matches neither. On and then off gives brightness
  // and both fades; off alone gives just the fade out.
  const does = (action: number) => [entry.StartAction, entry.EndAction].map(Number).includes(action);
  return [
    ...(does(ON) ? [brightness, fade(items.fadeIn, 'FadeIn')] : []),
    ...(does(OFF) ? [fade(items.fadeOut, 'FadeOut')] : []),
  ];
}

startEditor({
  titles: ({ kind }) =>
    kind === 'away'
      ? [items.NewHouseSitterRule, items.EditAwayModeRuleEditRuleTitle]
      : [items.NewRuleTimerRuleTitle, items.EditTimerRuleEditRuleTitle],

  // A rule without a start gets one from nextHour. That is spread last, so its times replace those
  // of windowOf while the days stay. A rule that has a start time is left as it is.
  prepare: ({ record }) =>
    record.When.StartTime === undefined ? setWindow(record, { ...windowOf(record), ...nextHour() }) : record,

  content: editor => [
    ...(editor.record.kind === 'away'
      ? [hint(markup(items.ToMakeItLookDaluHouseSittr))]
      : section(
          items.WhatHappens,
          segments(oneOf(modes, modeOf(editor.record), mode => chooseMode(editor, mode))),
        )),
    ...whenSection(editor),
    ...nameSection(editor),
    ...devicesSection(withFitting(editor), { StartAction: startActionOf(editor.record) }, bulb =>
      lightRows(editor, bulb),
    ),
  ],
});
