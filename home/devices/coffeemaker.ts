/*
 * Simulates a coffee maker whose state is a mode with some times and advices, kept as text in the
 * device's values. Changes arrive at `change`, which passes a new mode to the device's `Brewer`;
 * that checks it, stops the work in hand and plans the next on the home's clock. Finished work
 * comes back through `device.act`, and so through `change` again. The levers for water and carafe
 * work out the mode from what is in place.
 */
import { Refusal } from '../faults.ts';
import { appliance } from './appliance.ts';
import { type Device, type Lever, toggle } from './device.ts';

const modes = {
  noWater: '0',
  noCarafe: '1',
  neither: '2',
  ready: '3',
  brewing: '4',
  brewed: '5',
  cleaning: '6',
  cleaned: '7',
  carafeTaken: '8',
};

const BREW_MINUTES = 8;
const CLEAN_MINUTES = 30;
/** After so many brews it gives its advice. */
const brewsUntil = { filterAdvise: 30, cleanAdvise: 50 };

class Brewer {
  /** An empty one, in its place. */
  hasCarafe = true;
  /**
   * Brews counted towards each advice. A cleaning that starts clears one count, a change of
   * filterAdvise to "0" the other.
   */
  brewsSince = { filterAdvise: 0, cleanAdvise: 0 };

  constructor(private device: Device) {}

  get hasWater(): boolean {
    return this.device.values['waterLevelReached'] === '1';
  }

  /** Seconds since 1970 by the clock on the kitchen wall. */
  private get time(): string {
    // The offset is in minutes and negative east of Greenwich: at UTC+2 it is -120, which adds
    // 7200 seconds.
    const now = new Date(this.device.clock.now());
    return String(Math.floor(now.getTime() / 1000) - now.getTimezoneOffset() * 60);
  }

  /** Ends what it was doing, and begins what the mode asks for. */
  enter(mode: string): void {
    const { device } = this;
    const { values } = device;
    const isWork = mode === modes.brewing || mode === modes.cleaning;
    // Both checks come before anything is touched, so a refusal leaves mode and running work as
    // they were.
    if (!Object.values(modes).includes(mode)) throw new Refusal(`A coffee maker has no mode ${mode}`);
    if (isWork && values['mode'] !== modes.ready) throw new Refusal("The coffee maker isn't ready");
    device.cancel('work');
    Object.assign(values, { mode, brewing: '0', cleaning: '0', timeRemaining: '0' });
    if (mode === modes.brewing) {
      values['brewing'] = this.time;
      device.after('work', BREW_MINUTES * 60, () => this.endBrew());
    } else if (mode === modes.cleaning) {
      Object.assign(values, { cleaning: this.time, timeRemaining: String(CLEAN_MINUTES), cleanAdvise: '0' });
      this.brewsSince.cleanAdvise = 0;
      device.every('work', 60, () => this.clean());
    }
  }

  /** Somebody has seen to tank or carafe. At work it only minds a carafe that is taken away. */
  attend(hasWater: boolean, hasCarafe: boolean): void {
    const { device } = this;
    const isAtWork = [modes.brewing, modes.cleaning].includes(device.values['mode']!);
    // Water is ignored during work; only a missing carafe gets past here, and its new mode cancels
    // the work.
    if (isAtWork && hasCarafe) return;
    this.hasCarafe = hasCarafe;
    // After a brew both are gone: filling the tank gives noCarafe, and putting the carafe back
    // then gives ready.
    const [ifWater, ifNone] = hasCarafe ? [modes.ready, modes.noWater] : [modes.noCarafe, modes.neither];
    const mode = isAtWork ? modes.carafeTaken : hasWater ? ifWater : ifNone;
    device.change({ mode, waterLevelReached: hasWater ? '1' : '0' });
  }

  private endBrew(): void {
    // The filter also does the counting, one up for each advice. At the 30th brew only
    // filterAdvise is due, as 30 is still below 50.
    const due = (['filterAdvise', 'cleanAdvise'] as const).filter(
      advice => ++this.brewsSince[advice] >= brewsUntil[advice],
    );
    this.end({ mode: modes.brewed, brewed: this.time, ...Object.fromEntries(due.map(name => [name, '1'])) });
  }

  private clean(): void {
    // Counts from 30 down to 1 in 29 minutes; the 30th would give 0 and ends the cleaning instead.
    // Changes without a mode don't reach `enter`, so the plan goes on.
    const left = Number(this.device.values['timeRemaining']) - 1;
    if (left > 0) this.device.act({ timeRemaining: String(left) });
    else this.end({ mode: modes.cleaned, lastCleaned: this.time });
  }

  /** The water is in the carafe now. */
  private end(changes: Record<string, string>): void {
    this.hasCarafe = false;
    this.device.act({ ...changes, waterLevelReached: '0' });
  }
}

const brewerOf = (device: Device) => device.part(Brewer);

/** Its buttons do nothing while it isn't ready. */
const button = (label: string, mode: string): Lever => ({
  label,
  // Without this check `enter` would throw a `Refusal`, as it does when the app asks for work too
  // early.
  pull: device => void (device.values['mode'] === modes.ready && device.change({ mode })),
});

export const coffeeMaker = appliance({
  label: 'Coffee maker',
  productType: 'CoffeeMaker',
  udnPrefix: 'CoffeeMaker',
  modelCode: 'CoffeeMaker',
  urn: 'urn:Morvex:device:CoffeeMaker:1',
  defaultName: 'Zu. Rodaze® Brewer',
  attributes: {
    mode: modes.ready,
    modeTime: '0',
    timeRemaining: '0',
    waterLevelReached: '1',
    cleanAdvise: '0',
    filterAdvise: '0',
    brewing: '0',
    brewed: '0',
    cleaning: '0',
    lastCleaned: '0',
  },
  ruleWords: { Mode: ['RefillWater', 'PlaceCarafe', 'Refill', 'Ready', 'Brewing', 'Brewed'] },
  defaultRules: [
    {
      id: 'coffee-brewed',
      key: 'Mode',
      value: 'Brewed',
      message: 'CoffeeReady',
      text: '__friendlyName__ has your coffee ready',
    },
  ],

  change(device, changes) {
    const { mode, filterAdvise } = changes;
    // This goes before the assignment because `enter` reads the old mode and resets times, which
    // the given changes may then overwrite.
    if (mode !== undefined && mode !== device.values['mode']) brewerOf(device).enter(mode);
    if (filterAdvise === '0') brewerOf(device).brewsSince.filterAdvise = 0;
    Object.assign(device.values, changes);
  },

  levers: {
    water: {
      label: 'Water in the tank',
      read: device => brewerOf(device).hasWater,
      pull: (device, isIn) => brewerOf(device).attend(Boolean(isIn), brewerOf(device).hasCarafe),
    },
    carafe: {
      label: 'Empty carafe in place',
      read: device => brewerOf(device).hasCarafe,
      pull: (device, isIn) => brewerOf(device).attend(brewerOf(device).hasWater, Boolean(isIn)),
    },
    brew: button('Brew', modes.brewing),
    clean: button('Clean', modes.cleaning),
    cleanAdvise: toggle('Advises a cleaning', 'cleanAdvise'),
    filterAdvise: toggle('Advises a new filter', 'filterAdvise'),
  },
});
