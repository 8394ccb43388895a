/** How often the energy switch's data is mailed, for a page that has no popup of its own for that. */
import { items } from '../../lang/lang.ts';
import { session } from '../common/storage.ts';
import { setMarkup } from '../common/text.ts';
import { element, markup } from '../page/element.ts';
import { choiceRow } from '../page/rows.ts';
import { loadPreviousUrl } from '../util/navigation.ts';
import { getRestOfDaysBeforeDelivery, intervals, MONTHLY } from './energy/exports.ts';
import { startSettingsPage } from './energy/screen.ts';

let interval = session.DATA_EXPORT_SCHEDULE_MODE.get() ?? MONTHLY;

function applyScheduleInterval(mode: string): void {
  interval = mode;
  const line = element('next_email_interval');
  const days = getRestOfDaysBeforeDelivery(mode, new Date());
  setMarkup(line, days > 1 ? items.ExportNextEmailDays : items.ExportNextEmailDay, days);
  line.parentElement!.hidden = !intervals.has(mode);
}

for (const [mode, name] of intervals) {
  const id = `export_interval_${name.replace('ExportInterval', '').toLowerCase()}`;
  const row = { id, label: markup(items[name]), checked: mode === interval };
  element('intervals').append(choiceRow('interval', row, () => applyScheduleInterval(mode)));
}
applyScheduleInterval(interval);

startSettingsPage({
  title: items.ExportInterval_Title,
  back() {
    session.DATA_EXPORT_SCHEDULE_MODE.set(interval);
    loadPreviousUrl();
  },
});
