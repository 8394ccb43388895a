/** When to ask for new firmware. */
import { storage } from '../../../js/app/extensions/storage.ts';
import { session } from '../../../js/common/storage.ts';

/** Stored for as long as the last search counts as recent. */
const CHECKED = 'fwUpdateCheck';
const SECONDS_BETWEEN = 7200;

/** Milliseconds in which the list finds its devices first. */
const AFTER_START = 60_000;
const AFTER_REMOTE_CHANGE = 10_000;
const AFTER_REPORTS = 5_000;

const noteSearch = () => storage.setItem(CHECKED, 'true', SECONDS_BETWEEN);

export class Searches {
  private checkForUpdatesTimer?: ReturnType<typeof setTimeout>;
  private isZigbeeStatusDone?: boolean;

  constructor(private readonly search: () => void) {
    const first = session.initGetUpdates.get();
    // Later starts don't put off the next regular search, or short visits would never see one.
    if (!first) noteSearch();
    if (first !== 'true') {
      session.initGetUpdates.set('planned');
      setTimeout(() => {
        session.initGetUpdates.set('true');
        search();
      }, AFTER_START);
    }
    if (session.remoteChanged.get() !== null) {
      session.remoteChanged.remove();
      setTimeout(search, AFTER_REMOTE_CHANGE);
    }
  }

  checkForUpdates(): void {
    clearTimeout(this.checkForUpdatesTimer);
    if (storage.getItem(CHECKED)) return;
    this.checkForUpdatesTimer = setTimeout(() => {
      noteSearch();
      this.search();
    }, AFTER_REPORTS);
  }

  /** A bridge with new firmware may have some for its bulbs, once it has read them. */
  afterRun(): void {
    this.isZigbeeStatusDone = false;
    this.checkForUpdates();
  }

  getZigbeeStatusDone(): void {
    if (!storage.getItem(CHECKED) || this.isZigbeeStatusDone !== false) return;
    this.isZigbeeStatusDone = true;
    this.search();
  }

  reset(): void {
    storage.removeItem(CHECKED);
  }
}
