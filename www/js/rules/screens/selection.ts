/** A list of devices, of which a tap picks the one that the next page asks about. */
import { items } from '../../../lang/lang.ts';
import { ruleKinds } from '../../common/constants/rules.ts';
import { filePath } from '../../common/pages.ts';
import { askRemoteAccess, isAway } from '../../common/whereabouts.ts';
import { card, linkRow } from '../../page/rows.ts';
import type { DeviceList } from '../../rulebook/model/kind_table.ts';
import type { RuleRecord } from '../../rulebook/model/record.ts';
import { showAlertMsg } from '../../util/alert.ts';
import { loadUrl } from '../../util/navigation.ts';
import { findDevices } from '../editing/devices.ts';
import { iconOf, nameOf } from '../editing/known_devices.ts';
import { draw, drawSpinner, startRulePage, withRecord } from './form.ts';
import { askWhatHappens } from './one_device.ts';
import { unlistedNotice } from './unlisted.ts';

/**
 * What sets one selection page apart from another. `lists` is asked anew at each search, with the
 * record under edit.
 */
interface Selection {
  title: string;
  lists(record: RuleRecord): DeviceList[];
  /** The page that asks, unless it is a motion rule's. */
  next: string;
}

/**
 * Shows a spinner, and leaves the search to `onDeviceReady`, which draws the result over it.
 * Without a record under edit `withRecord` goes elsewhere and none of this runs.
 */
export const startSelection = ({ title, lists, next }: Selection): void =>
  withRecord(record => {
    const page = record.RuleType === ruleKinds.MOTION_CONTROLLED ? filePath.SENSORS_WHAT_HAPPENS : next;

    async function onDeviceReady(): Promise<void> {
      // At home nobody is asked. Away, a refusal leads to the page about remote access, but a
      // question that fails counts as a yes, so the search is still tried.
      const mayReachDevices = !isAway() || (await askRemoteAccess().catch(() => true));
      if (!mayReachDevices) return loadUrl(filePath.REMOTE_NOT_AVAILABLE);
      const { devices, isComplete } = await findDevices(...lists(record));
      const rows = devices.map(({ id }) => {
        const row = linkRow({ label: nameOf(id), icon: iconOf(id) }, () => askWhatHappens(id, page));
        row.dataset['udn'] = id;
        return row;
      });
      // A search that was cut short shows the rows it found with the notice below them. The notice
      // gets this whole function, so trying again repeats the check for remote access too.
      draw(rows.length > 0 && card(...rows), !isComplete && unlistedNotice(onDeviceReady));
      // An empty list is reported as "none found" only when the search was complete; otherwise the
      // notice already tells why devices are missing.
      if (isComplete && !rows.length) await showAlertMsg(items.unableToDetect);
    }

    drawSpinner();
    startRulePage({ title, onDeviceReady });
  });
