/** The rule under edit, as the pages hand it to one another in `RULE_NEW`. */
import { DELIMITER_COMMA, timestamp } from '../../common/constants/rules.ts';

/** Pages write numbers as texts too. */
export type Numeric = number | string;

export type NotifyKind = 'notifyMotion' | 'notifyModule' | 'notifyPower' | 'notifyFob' | 'notifyDoor';

/** Which editor a rule has. `RuleType` can't tell: three kinds of notification share one. */
export type Kind = 'schedule' | 'away' | 'autoOff' | 'motion' | 'module' | 'thermostat' | NotifyKind;

export type SunWord = 'Sunrise' | 'Sunset';

/** `setWindow` writes it. A time that follows the sun carries its tag, and not its offset. */
export interface When {
  StartTime?: Numeric;
  /** On the clock, also when that is the next day's. */
  EndTime?: Numeric;
  RuleDuration?: Numeric;
  StartSRSS?: SunWord;
  EndSRSS?: SunWord;
  /** Seconds after the sun, for the start and for the end. */
  OnModeOffset?: Numeric;
  OffModeOffset?: Numeric;
  /** The start's once more, for bulbs with one action. */
  StartSRSSoffset?: Numeric;
  onSRSS_Title?: string;
  offSRSS_Title?: string;
}

/** What a rule does with one device, or what it tells of it. */
export interface DeviceEntry {
  StartAction?: Numeric;
  EndAction?: Numeric;
  /** Seconds from the end of a motion to `EndAction`. */
  SensorDuration?: Numeric;
  FName?: string;

  /** 1 for a bulb or group. */
  SelectedLedValue?: Numeric;
  bridgeUDN?: string;
  /** "80%" */
  Brightness?: string;
  /** Tenths of a second, in multiples of 100: any other would change the last digit of the time. */
  FadeIn?: Numeric;
  FadeOut?: Numeric;

  /** The event that a notification tells of. */
  Level?: Numeric;
  ProductName?: string;
}

export interface SunDay {
  timeSR?: Numeric;
  timeSS?: Numeric;
  RuleDuration?: Numeric;
}

export interface RuleRecord {
  kind: Kind;
  RuleType: string;
  /** As typed. */
  RuleName?: string;
  /** That of a rule which waits for firmware is "1": it is meant to run. */
  State: Numeric;
  /** Above 0 for a stored rule. */
  id?: number;
  /** Day names joined by "-", or "Daily", "Weekdays" or "Weekends". */
  SelectedDayOrRange?: string;
  /** By day id. */
  SRSSSelectedDays?: Record<string, SunDay>;
  When: When;
  /** By UDN; a module as ":sensor:switch", a bulb or group by its own id. Rows follow the order of the keys. */
  Devices: Record<string, DeviceEntry>;

  /** What an editor gives the devices that are yet to be chosen. */
  StartAction?: Numeric;
  /** Auto-off: seconds. */
  CountdownTime?: Numeric;
  /** Motion: the sensors' ids joined by ",", and their sensitivity. */
  SelectedSensors?: string;
  SelectedSensorsValue?: Numeric;
  /** Modules that set the rule off, with a `moduleTrigger` each. */
  Sensors?: Record<string, { state: Numeric; FName?: string }>;
  nests?: Record<string, { awayState: string; FName?: string; ProductName?: string }>;
  /** What was chosen in this editor and has gone since. It is never saved. */
  Earlier?: Earlier;

  // Notifications
  NotifyMessage?: string;
  /** The least seconds between two: of power, and of sensors. */
  Frequency?: Numeric;
  NotificationDuration?: Numeric;
  /** The id of its notification. The save sets it. */
  SensorDuration?: Numeric;
  HowOften?: string;
  Message?: string;
  NM_FlagOne?: boolean;
  NM_FlagMult?: boolean;
  DeviceList?: string;
}

export interface Earlier extends Pick<RuleRecord, 'Devices' | 'Sensors' | 'nests'> {
  /** The rule when it last had a start and an end of its own. */
  timed?: Pick<RuleRecord, 'RuleType' | 'When' | 'Devices' | 'StartAction'>;
}

/** NaN for what is missing, also when storage has made null of it. */
export const numberOf = (value?: Numeric | null): number => Number.parseFloat(`${value}`);

export const isBulb = ({ SelectedLedValue }: DeviceEntry): boolean => Number(SelectedLedValue) === 1;

export const sensorsOf = ({ SelectedSensors = '' }: RuleRecord): string[] =>
  SelectedSensors.split(DELIMITER_COMMA).filter(Boolean);

export interface Span {
  StartTime: number;
  RuleDuration: number;
}

export function spanOf({ StartTime, EndTime, RuleDuration }: When): Span {
  const length = numberOf(EndTime) - numberOf(StartTime);
  return {
    StartTime: Math.trunc(numberOf(StartTime)),
    RuleDuration: numberOf(RuleDuration ?? (length < 0 ? length + timestamp.MAX_HOUR : length)),
  };
}

/** What `SRSSSelectedDays` holds for spans by day id. Nothing unless the rule follows the sun. */
export function sunDays({ StartSRSS, EndSRSS }: When, spans: (readonly [dayId: number, Span])[]) {
  if (!StartSRSS && !EndSRSS) return undefined;
  const dayOf = ({ StartTime, RuleDuration }: Span): SunDay => ({
    ...(StartSRSS && { [StartSRSS === 'Sunrise' ? 'timeSR' : 'timeSS']: StartTime }),
    RuleDuration,
  });
  return Object.fromEntries(spans.map(([id, span]) => [id, dayOf(span)]));
}

/** With that day's sun. Where the table lacks something, the rule's own times hold. */
export function spanOn({ When, SRSSSelectedDays }: RuleRecord, day: number): Span {
  const { timeSR, timeSS, RuleDuration } = SRSSSelectedDays?.[day] ?? {};
  const start = When.StartSRSS && (When.StartSRSS === 'Sunrise' ? timeSR : timeSS);
  const duration = (When.StartSRSS || When.EndSRSS) && RuleDuration;
  const own = spanOf(When);
  return spanOf({ StartTime: start ?? own.StartTime, RuleDuration: duration ?? own.RuleDuration });
}
