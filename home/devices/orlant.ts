/*
 * Simulates a plug that measures what its appliance uses and mails the figures. Each change is
 * checked, the meter counts up to now, and only then do relay, power and state move. `Meter` and
 * `Exports` hold what the device's values don't show: the load, the past days and the schedule. At
 * midnight the meter closes the day before the exports begin the next one.
 */
import { Refusal } from '../faults.ts';
import { type Device, type Kind, toggle, type Values } from './device.ts';
import { changeRelay } from './relay.ts';

const [OFF, ON, STANDBY] = ['0', '1', '8'];
const [NOW, DAILY, WEEKLY, MONTHLY, NEVER] = ['0', '1', '2', '3', '4'];
const FACTORY_THRESHOLD = 8000;
/** How far above an appliance's rest the threshold is put when it is measured. */
const MARGIN = 2000;
/**
 * Today is one of them, so 13 past days stand behind the sums.
 */
const DAYS_COUNTED = 14;
const DAYS_EXPORTED = 30;
const COUNTERS = [
  'onFor',
  'tttOn',
  'past14TotalTime',
  'todayTotalKwh',
  'past14DaysKwh',
  'timeConnected',
  'hrsConnected',
];

interface Day {
  date: Date;
  seconds: number;
  energy: number;
}

/**
 * Goes by the calendar and not by 24 hours, so it holds across month ends and clock changes.
 */
const midnight = (date: Date, daysLater: number): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysLater);

/** Counts what the appliance behind the plug uses. */
class Meter {
  /** What the appliance draws while it gets power. */
  load = 100_000;
  /**
   * In milliseconds. Time up to here is already in the counters.
   */
  private countedUntil: number;
  /** The days before today, oldest first. The plug comes with two weeks of even use behind it. */
  private days: Day[];

  constructor(private device: Device) {
    this.countedUntil = device.clock.now();
    this.days = Array.from({ length: DAYS_COUNTED - 1 }, (_, at) => ({
      date: midnight(new Date(this.countedUntil), at + 1 - DAYS_COUNTED),
      seconds: Number(device.values.past14TotalTime) / (DAYS_COUNTED - 1),
      energy: Number(device.values.past14DaysKwh) / (DAYS_COUNTED - 1),
    }));
  }

  /** Brings the counters up to now. */
  count(): void {
    const { values, clock } = this.device;
    // Only whole seconds are counted, and the rest waits for the next count: after 1.7 seconds, 1
    // is added and 0.7 is left over.
    const seconds = Math.floor((clock.now() - this.countedUntil) / 1000);
    this.countedUntil += seconds * 1000;
    this.add(seconds, 'timeConnected', 'hrsConnected');
    // Milliwatts times seconds, divided by 60, are milliwatt-minutes: 100000 for 90 seconds adds
    // 150000.
    this.add((Number(values.powerNow) * seconds) / 60, 'todayTotalKwh', 'past14DaysKwh');
    if (values.binaryState === ON) this.add(seconds, 'onFor', 'tttOn', 'past14TotalTime');
  }

  /**
   * Gets the date of the day that ends, since the clock already shows the next one. Counting first
   * puts the last seconds into the old day.
   */
  endDay(date: Date): void {
    this.count();
    this.days = [...this.days, this.today(date)].slice(-DAYS_EXPORTED);
    // With the ended day added, the 14th from the end drops out of the sums. If there are fewer
    // days, as after `clear`, nothing is taken off.
    const oldest = this.days.at(-DAYS_COUNTED) ?? { seconds: 0, energy: 0 };
    this.add(-oldest.seconds, 'past14TotalTime');
    this.add(-oldest.energy, 'past14DaysKwh');
    Object.assign(this.device.values, { tttOn: '0', todayTotalKwh: '0' });
  }

  clear(): void {
    // Moves `countedUntil` to now. Otherwise the time before the clearing would turn up in the
    // next count.
    this.count();
    this.days = [];
    for (const name of COUNTERS) this.device.values[name] = '0';
  }

  get table(): string {
    const days = [...this.days, this.today(new Date(this.device.clock.now()))].slice(-DAYS_EXPORTED);
    // A kilowatt-hour is 60000000 milliwatt-minutes, so 6480000 are shown as 0.108.
    const line = ({ date, seconds, energy }: Day) =>
      [date.toDateString(), Math.round(seconds / 60), (energy / 60_000_000).toFixed(3)].join(', ');
    return ['Day, minutes on, kWh', ...days.map(line)].join('\n');
  }

  private today(date: Date): Day {
    const { tttOn, todayTotalKwh } = this.device.values;
    return { date, seconds: Number(tttOn), energy: Number(todayTotalKwh) };
  }

  private add(amount: number, ...names: string[]): void {
    const { values } = this.device;
    // Rounding can make the days taken off add up to more than the sum held, so it stops at zero.
    for (const name of names) values[name] = String(Math.max(0, Math.round(Number(values[name]) + amount)));
  }
}

/** Mails its data, once or by a schedule. */
class Exports {
  schedule = NEVER;
  /** In seconds, or nothing. */
  lastSent = '';

  constructor(private device: Device) {}

  /**
   * An order for now leaves the schedule alone: with a daily schedule, 0 mails once and
   * `dataExportType` goes back to 1.
   */
  take(type: string): void {
    if (type !== NOW) {
      this.schedule = type;
      return;
    }
    this.send();
    // It tells that it has taken the order, and then goes on as it was.
    this.device.after('export', 0, () => this.device.act({ dataExportType: this.schedule }));
  }

  /**
   * Weekly mail goes out as a Sunday begins, monthly mail as the last day of a month begins. The
   * schedule for never has no entry, so nothing is sent.
   */
  beginDay(date: Date): void {
    const isDue = {
      [DAILY]: true,
      [WEEKLY]: date.getDay() === 0,
      [MONTHLY]: midnight(date, 1).getDate() === 1,
    };
    if (isDue[this.schedule]) this.send();
  }

  private send(): void {
    const { device } = this;
    const to = device.values.emailAddress;
    const subject = `Usage of ${device.record.properties.friendlyName}`;
    // Without an address or power the mail is dropped, not put off, and `lastSent` stays as it
    // was.
    if (!to || !device.hasPower) return;
    this.lastSent = String(Math.floor(device.clock.now() / 1000));
    device.emit('mailed', { to, subject, text: device.part(Meter).table });
  }
}

/**
 * Takes the schedule from `Exports`, because `dataExportType` among the values can briefly be the
 * order for now.
 */
export function exportsOf(device: Device) {
  const { schedule, lastSent } = device.part(Exports);
  return { emailAddress: device.values.emailAddress, dataExportType: schedule, lastDataExportTs: lastSent };
}

/** A home has one price of energy: the other plugs take it from the one that was told. */
export function spreadCost(
  told: Device,
  all: readonly Device[],
  { energyPerUnitCost, currency }: Values,
): void {
  if (told.kind !== orlant || !(energyPerUnitCost || currency)) return;
  // Both come from the plug's values, so the pair stays together even if only one of them was
  // told.
  const price = { energyPerUnitCost: told.values.energyPerUnitCost!, currency: told.values.currency! };
  for (const other of all) if (other.kind === orlant && other !== told && !other.fault) other.act(price);
}

function check({ values }: Device, changes: Values): void {
  // A field that isn't in the change passes as 0, but an empty text is refused.
  for (const name of ['powerThreshold', 'energyPerUnitCost', 'currency'])
    if (!/^\d+$/.test(changes[name] ?? '0')) throw new Refusal(`No such ${name}: ${changes[name]}`);
  const { dataExportType = NEVER, emailAddress = values.emailAddress } = changes;
  if (![NOW, DAILY, WEEKLY, MONTHLY, NEVER].includes(dataExportType))
    throw new Refusal(`No such export: ${dataExportType}`);
  if (dataExportType === NOW && !emailAddress) throw new Refusal('Nobody to export to');
}

/** It can be told on or off. Whether on is standby, only the power decides. */
function change(device: Device, changes: Values): void {
  // Comes before anything is touched, so a refused change leaves the meter and the values alone.
  check(device, changes);
  const { values, clock } = device;
  const meter = device.part(Meter);
  const before = values.binaryState;
  // The time until now must be counted with the old power and state, before either changes.
  meter.count();
  changeRelay(device, changes.binaryState === STANDBY ? { ...changes, binaryState: ON } : changes);
  // This is a text, so '0' passes as well and sets a load of nothing.
  if (changes.powerNow) meter.load = Number(changes.powerNow);

  const isOff = values.binaryState === OFF;
  // The load outlives switching off: the power falls to 0, and on again the appliance draws what
  // it drew before.
  values.powerNow = String(isOff ? 0 : meter.load);
  if (!isOff) values.binaryState = meter.load > Number(values.powerThreshold) ? ON : STANDBY;
  // Compared only now that on and standby are told apart. Going from standby to on also starts
  // `onFor` again, while going off leaves it standing.
  if (values.binaryState !== before) {
    values.stateChangeTS = changes.stateChangeTS ?? String(Math.floor(clock.now() / 1000));
    if (values.binaryState === ON) values.onFor = changes.onFor ?? '0';
  }
  if (changes.dataExportType) device.part(Exports).take(changes.dataExportType);
}

function planMidnight(device: Device): void {
  const today = new Date(device.clock.now());
  const tomorrow = midnight(today, 1);
  // Ending the day first puts it into the table that `beginDay` may mail. The plan covers one
  // midnight, so it has to be renewed each time.
  device.at('midnight', tomorrow.getTime(), () => {
    device.part(Meter).endDay(today);
    device.part(Exports).beginDay(tomorrow);
    planMidnight(device);
  });
}

const count = (device: Device): void => device.part(Meter).count();

/** The thresholds that a reset finds, by its type. */
export const thresholdResets: Record<string, (device: Device) => number> = {
  resetThreshold: () => FACTORY_THRESHOLD,
  resetAutoThreshold: ({ values }) => Number(values.powerNow) + MARGIN,
};

export function clearUsage(device: Device, { emailInterval = '', ...settings }: Values): void {
  // Must come before the clearing, so that an export ordered with it still mails the old usage.
  device.change({ ...settings, dataExportType: emailInterval });
  device.part(Meter).clear();
  device.report();
}

/** Power in milliwatts, energy in milliwatt-minutes, times in seconds. */
export const orlant: Kind = {
  label: 'Energy plug',
  productType: 'Orlant',
  udnPrefix: 'Orlant',
  modelCode: 'Orlant',
  urn: 'urn:Morvex:device:orlant:1',
  defaultName: 'Dalu Orlant',
  attributes: {
    binaryState: OFF,
    onFor: '0',
    past14TotalTime: '98000',
    tttOn: '0',
    past14DaysKwh: '756000000',
    stateChangeTS: '1377511106',
    powerThreshold: String(FACTORY_THRESHOLD),
    timeConnected: '1209600',
    hrsConnected: '1209600',
    todayTotalKwh: '0',
    powerNow: '0',
    energyPerUnitCost: '111',
    currency: '1',
    ruleAutoOffTime: '0',
    emailAddress: '',
    dataExportType: NEVER,
  },
  change,
  measure: count,
  start(device) {
    count(device);
    // Between changes, the counters are thus at most about a minute behind.
    device.every('count', 60, () => count(device));
    planMidnight(device);
  },
  levers: {
    power: toggle('On', 'binaryState'),
    load: {
      label: 'The appliance draws',
      range: { min: 0, max: 3600, unit: 'W' },
      read: device => device.part(Meter).load / 1000,
      pull: (device, watts) => device.change({ powerNow: String(Math.round(Number(watts) * 1000)) }),
    },
  },
};
