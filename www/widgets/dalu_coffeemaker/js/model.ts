import { deviceCache } from '../../../js/app/libs/deviceCache.ts';
import type { EngineRule } from '../../../js/app/libs/rulesEngine/rule.ts';
import { ApplianceModel, required } from '../../../js/app/mixins/appliance/model.ts';
import { DEFAULT_TIMES } from '../../../js/app/mixins/appliance/schedule/draft.ts';
import { ownRules } from '../../../js/app/mixins/appliance/schedule/rules.ts';
import defaultRules from '../rulesTemplate/defaultRules.json';
import { type Brewer, modes } from './brew_states.ts';
import { type BrewSchedule, readSchedule } from './schedule.ts';

const reported = {
  mode: modes.ready,
  modeTime: 0,
  timeRemaining: 0,
  waterLevelReached: 0,
  cleanAdvise: 0,
  filterAdvise: 0,
  brewing: 0,
  brewed: 1_403_174_880,
  cleaning: 0,
  lastCleaned: 0,
};

export class Model extends ApplianceModel {
  override defaults() {
    return {
      ...reported,
      /** The owner wants to hear of `filterAdvise`. */
      filterNotification: 0,
      /** The schedule as last read or saved. */
      scheduleEnable: 1,
      brews: [],
      /** What a new brew day begins with, in seconds; `setDefault` once that is the owner's own time. */
      defaultTime: DEFAULT_TIMES.start,
      setDefault: 0,
      /** The brew that was dismissed on the tile: its `brewed`. */
      tapped: 0,
      defaultFriendlyName: '',
    };
  }

  override validation = required(...Object.keys(reported));
  override getDefaultRules = defaultRules as EngineRule[];

  get brewer(): Brewer {
    return {
      mode: this.whole('mode'),
      timeRemaining: this.whole('timeRemaining'),
      brewed: this.whole('brewed'),
      lastCleaned: this.whole('lastCleaned'),
    };
  }

  get schedule(): BrewSchedule {
    return { isEnabled: this.whole('scheduleEnable') === 1, brews: this.get('brews') };
  }

  get ownDefaultTime(): number | undefined {
    return this.whole('setDefault') ? this.whole('defaultTime') : undefined;
  }

  /** Takes the schedule from the rules that the appliance holds. */
  takeRules(rules: readonly EngineRule[]): void {
    const { isEnabled, brews } = readSchedule(ownRules(rules, this.getDefaultRules), this.schedule.isEnabled);
    const last = brews.at(-1);
    if (last && !this.whole('setDefault')) this.report({ defaultTime: last.start, setDefault: 1 });
    this.keep({ scheduleEnable: Number(isEnabled), brews });
  }

  /** What the cache says of the appliance grows old. The wish for reminders doesn't. */
  override async fetchFromCache(): Promise<void> {
    const [stored] = await Promise.all([deviceCache.get(this), super.fetchFromCache()]);
    this.report({ filterNotification: stored?.['filterNotification'] ?? 0 });
  }
}
