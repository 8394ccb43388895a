/*
 * Sets up the weekly schedule for the purifier: its controls, its rules' name and prefix, and the
 * setting a new day starts with.
 */
import type { Setting } from '../../../js/app/mixins/appliance/schedule/rules.ts';
import { WeeklySchedule } from '../../../js/app/mixins/appliance/schedule/weekly.ts';
import controls from '../templates/schedule.hbs';

export class Schedule extends WeeklySchedule {
  protected controls = controls;
  protected rule = { prefix: 'air-', name: 'Air purifier rule', done: { Mode: 'Off' } };

  /** A new day goes on with the mode that shows. */
  protected newSetting(shown?: Setting): Setting {
    // The ionizer isn't carried over: after a day with Mode 'High' and the ionizer on, the new one
    // gets 'High' and 'false'.
    return { Mode: shown?.['Mode'] ?? 'Low', Ionizer: 'false' };
  }
}
