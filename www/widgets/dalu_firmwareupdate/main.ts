/**
 * Finds new firmware for the listed devices, offers it, and follows their updates to the end.
 *
 * All news goes through `advance` of js/run.ts. Here its outcome is stored, shown and told.
 */
import $ from 'jquery';
import { debounce, omit } from 'underscore';
import { storage } from '../../js/app/extensions/storage.ts';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import {
  type Answer,
  type AnswerEntry,
  doFirmwareUpdate,
  getAvailableUpdates,
  sendUpdateStatus,
} from '../../js/app/libs/bridgePlugins/firmwareUpdatePlugin.ts';
import { readCode } from '../../js/common/constants/firmware.ts';
import type { DeviceRecord } from '../../js/common/device_record.ts';
import { isTrue } from '../../js/common/flags.ts';
import { reportError } from '../../js/common/log.ts';
import { pause } from '../../js/common/pause.ts';
import { answerShell } from '../../js/common/shell.ts';
import { isFirmwareUpdating, type ReleaseNote, session } from '../../js/common/storage.ts';
import styles from './css/dalu_firmwareupdate.css?inline';
import { Absences } from './js/absences.ts';
import { FirmwareUpdate, type Updates } from './js/firmwareupdate.ts';
import { InProgress } from './js/inprogress.ts';
import { notesOf, payloadOf, readAnswer, requestEntry } from './js/offers.ts';
import { Popups } from './js/popups.ts';
import { isInProgress, offersOf, type Records } from './js/records.ts';
import { advance, type Effect, type NewRecord, type RunEvent, SILENCE_LIMIT } from './js/run.ts';
import { Searches } from './js/searches.ts';
import { allSaved, loadRecords, saveChanges } from './js/store.ts';
import { deviceOf, Tiles } from './js/tiles.ts';
import badge from './templates/firmwareupdateHeaderBtn.hbs';

declare module '../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    showFirmwareUpdate: [isRouted?: boolean];
    showFirmwareUpdateInProgress: [isRouted?: boolean];
    'global.firmwareUpdateAvailable': [isAvailable: boolean];
    'global.firmwareUpdateInProgress': [isInProgress: boolean];
  }
}

/** Stored during a run, for the list, the menu and the tutorials. */
const IN_PROGRESS = 'firmwareUpdateInProgress';

/** Devices report in bursts. After so many milliseconds of quiet, a burst is over. */
const SETTLE_TIME = 3_000;

/** Also the time that devices have to report when the app comes back, before their silence counts. */
const TICK = 30_000;

/**
 * Milliseconds between two looks for the parent sandbox.
 */
const PARENT_POLL = 20;

/**
 * Turns what the shell, the list and the timers tell into events for `take`, which replaces the
 * records, saves the difference, updates flags and screens, and then carries out the effects.
 * Until the store is read, such news waits in `backlog`, and questions about the state are
 * answered from what the last page left in storage and session.
 */
export default class FirmwareUpdates extends PlainView {
  static styles = styles;

  /**
   * `declare` emits no field, so the class can't reset to undefined what `initialize` has set,
   * even if a base constructor calls it.
   */
  declare private records: Records;
  /** What has happened while the store is being read. */
  declare private backlog?: (() => void)[];
  /** The tile that each device had when its record was last looked at. */
  declare private seenOn: Map<string, unknown>;
  declare private tiles: Tiles;
  declare private absences: Absences;
  declare private searches: Searches;
  declare private popups: Popups;
  declare private updateScreen: FirmwareUpdate;
  declare private progressScreen: InProgress;
  declare private $badge?: JQuery;
  declare private settle: () => void;
  declare private ticker?: ReturnType<typeof setInterval>;

  /**
   * The backlog has to exist before `listen`, as news that comes before the store is read would
   * otherwise meet empty records. The reading itself isn't awaited.
   */
  override initialize(): void {
    const { sandbox } = this;
    this.records = [];
    this.backlog = [];
    this.seenOn = new Map();
    // Each call starts the wait again: calls at 0, 1 and 2 seconds lead to one review at 5
    // seconds.
    this.settle = debounce(() => this.whenLoaded(() => this.setUpdateStatus()), SETTLE_TIME);
    this.tiles = new Tiles(sandbox, code => this.i18n('wifistatus', code));
    this.absences = new Absences(this.tiles);
    this.searches = new Searches(() => this.getAvailableUpdates());
    this.popups = new Popups(key => this.i18n(key), {
      // There is no question while the update screen is open, since that shows the offers already.
      isWorthAsking: () => this.offers.length > 0 && !this.updateScreen.isOnScreen,
      accept: () => this.showUpdate(),
    });
    const updates: Updates = {
      notes: () => this.notes,
      search: () => this.getAvailableUpdates(),
      start: () => this.startUpdate(),
    };
    this.updateScreen = new FirmwareUpdate({ sandbox, updates, parentElement: $('#mainContainer') });
    this.progressScreen = new InProgress({ sandbox, updateScreen: this.updateScreen });
    this.listen();
    this.initializeDatabase();
  }

  /**
   * While the backlog exists, the records are still empty and would deny a run that outlived the
   * last page.
   */
  private get updateInProgress(): boolean {
    return this.backlog ? isFirmwareUpdating() : isInProgress(this.records);
  }

  private get offers(): Records {
    return offersOf(this.records);
  }

  /**
   * Before loading, these are the notes that `showRecords` left in the session.
   */
  private get notes(): ReleaseNote[] {
    return this.backlog ? (session.releaseNote.get() ?? []) : notesOf(this.offers);
  }

  // Hearing

  private listen(): void {
    const { sandbox } = this;
    // Wraps a handler so that it waits for the store with its arguments kept. It also binds
    // `this`, which is why the methods below can be passed bare.
    const later =
      <Args extends unknown[]>(hear: (...args: Args) => void) =>
      (...args: Args) =>
        this.whenLoaded(() => hear.apply(this, args));
    answerShell('firmwareUpdatePlugin', {
      onStatusChange: later(this.onFirmwareUpdateStatusChange),
      onGetAvailableUpdates: later(this.isUpdateAvailable),
      onCollection: later(this.addToCollection),
    });
    sandbox.on('global.deviceAdded', later(this.checkUpdateStatus));
    sandbox.on('global.deviceRemoved', later(this.withdrawOfferOf));
    sandbox.on('global.deviceHidden', later(this.withdrawOfferOf));
    // Not wrapped, because `settle` itself waits for the store when its time comes.
    sandbox.on('global.hasBridge', () => this.settle());
    sandbox.on('global.getZigbeeStatusDone', () => this.searches.getZigbeeStatusDone());
    sandbox.on('global.reset', later(this.reset));
    // Nothing ticks while the app is paused. On resume a fresh interval starts, so the first tick
    // comes a full TICK later and devices can report before it.
    sandbox.on('global.onPause', () => clearInterval(this.ticker));
    sandbox.on('global.onResume', later(this.watchSilence));
    // The screens open without waiting for the store, since `updateInProgress` and `notes` have
    // answers before that.
    sandbox.on('showFirmwareUpdate', this.showUpdate, this);
    sandbox.on('showFirmwareUpdateInProgress', this.showFirmwareUpdateInProgress, this);
  }

  private whenLoaded(work: () => void): void {
    if (this.backlog) this.backlog.push(work);
    else work();
  }

  /**
   * `loadRecords` returns an empty list when it fails, so the backlog is worked off in that case
   * too.
   */
  private async initializeDatabase(): Promise<void> {
    this.records = await loadRecords();
    const backlog = this.backlog!;
    // Cleared before anything else, because the getters that `showRecords` uses switch over to the
    // records by it. The loop below has no await, so no later news can overtake what has waited.
    this.backlog = undefined;
    this.showRecords();
    for (const work of backlog) work();
    this.watchSilence();
    await this.listenOnParent();
  }

  /** The list introduces itself when the widget has started. */
  private async listenOnParent(): Promise<void> {
    while (!this.sandbox.parentSandbox) await pause(PARENT_POLL);
    // Needs no wrapping in `later`, as the store has been read by now.
    this.sandbox.parentSandbox.on('deviceUpdated', this.checkUpdateStatus, this);
    this.lookAtNewTiles();
    this.settle();
  }

  /** Nothing can be updated that isn't there. Who only moves into a group is back in the same go. */
  private async withdrawOfferOf({ udn }: { udn: string }): Promise<void> {
    // Lets the rest of the current synchronous work finish, so that a device taken out and put
    // back at once is found in the list again and keeps its offer.
    await null;
    if (!this.tiles.listed(udn)) this.take({ type: 'gone', key: String(udn) });
  }

  private watchSilence(): void {
    // A resume without a pause before it would otherwise leave two intervals running.
    clearInterval(this.ticker);
    this.ticker = setInterval(() => {
      this.take({ type: 'tick' });
      this.absences.review(this.records, Date.now());
    }, TICK);
  }

  /**
   * News without `information` names no device and is passed over.
   */
  private checkUpdateStatus(news?: Partial<DeviceRecord>): void {
    if (!news?.information) return;
    this.lookAt(news.information.udn, news);
    this.settle();
  }

  /** News may be a part of a record, and the list takes it in only after it has told. */
  private lookAt(udn: string, news: Partial<DeviceRecord> = {}): void {
    // A report changes nothing for a device without a record, so the work is spared.
    if (!this.records.some(record => record.udn === udn)) return;
    const listed = this.tiles.listed(udn);
    if (!listed) return;
    // Noted even if there is no tile yet. `lookAtNewTiles` then finds a difference as soon as one
    // appears, and the report is repeated for it.
    this.seenOn.set(udn, this.tiles.findSandbox(udn));
    // The told properties win over the listed ones, which may still be the old ones.
    const device = deviceOf({ ...listed, properties: { ...listed.properties, ...news.properties } });
    this.take({ type: 'report', udn, device });
  }

  /** Nobody announces groups and bridges. The bridges go first, so that a bulb's own line has the last word. */
  private lookAtNewTiles(): void {
    const udns = this.tiles.devices.map(({ information }) => information.udn).reverse();
    // A device without a record never gets into `seenOn`, so it counts as new each time, but
    // `lookAt` leaves at once.
    const isNew = (udn: string) =>
      !this.seenOn.has(udn) || this.seenOn.get(udn) !== this.tiles.findSandbox(udn);
    for (const udn of udns) if (isNew(udn)) this.lookAt(udn);
  }

  private onFirmwareUpdateStatusChange(udn: string, status: number | string): void {
    // The shell may send the code as a number or as text. What `readCode` can't read is dropped.
    const code = readCode(status);
    const listed = this.tiles.listed(udn);
    if (code !== undefined) this.take({ type: 'status', udn, code, device: listed && deviceOf(listed) });
  }

  /**
   * A handover never overwrites a record that is already known, so repeating a collection does no
   * harm to a run.
   */
  private addToCollection(records: NewRecord[]): void {
    for (const record of records.filter(({ udn }) => udn))
      this.take({ type: 'handover', record: { ...record, status: readCode(record.status) } });
    this.lookAtNewTiles();
    this.settle();
  }

  private reset(): void {
    // Offers go, but devices that take part in a run stay, so a reset can't lose its end.
    this.take({ type: 'reset' });
    this.searches.reset();
  }

  // Searching and starting

  private getAvailableUpdates(): void {
    // No search during a run. Without the parent there is no list to ask about either.
    if (this.updateInProgress || !this.sandbox.parentSandbox) return;
    const found = this.tiles.devices.filter(({ properties }) => isTrue(properties['isDiscovered']));
    // Only a failed request is dealt with here. The answer comes by way of
    // `onGetAvailableUpdates`.
    getAvailableUpdates(found.map(requestEntry)).catch(() => this.updateScreen.searchEnded(true));
  }

  private isUpdateAvailable(answer: Answer | string): void {
    try {
      const { entries, errors } = readAnswer(answer);
      if (errors.length) console.warn('dalu_firmwareupdate: the search had errors.', errors);
      // All entries are stored before the screen hears that the search has ended, so it can show
      // them complete.
      for (const entry of entries) this.saveUpdateResponse(entry);
      this.updateScreen.searchEnded(errors.length > 0);
      if (entries.length) this.setUpdateAvailable();
    } catch (error) {
      console.warn("dalu_firmwareupdate: the answer of a search can't be read.", error);
      this.updateScreen.searchEnded(true);
    }
  }

  /**
   * Only the first firmware of an entry is used. A device that is neither listed nor a stored
   * bridge gets no offer.
   */
  private saveUpdateResponse({ uniqueId: udn, modelCode, firmwares: [firmware] }: AnswerEntry): void {
    const device = this.tiles.known(udn);
    if (!device) return;
    const { information, properties } = device;
    // A bulb in a group goes by the group's name if there is one: with groupID "1" and groupName
    // "Hall" it is offered as "Hall".
    const record: NewRecord = {
      // How far an update is, only the device can say.
      ...omit(firmware as NewRecord, 'status', 'isStarted'),
      ...deviceOf(device).place,
      udn,
      modelCode,
      productType: information.productType,
      friendlyName: String((properties['groupID'] && properties['groupName']) || properties['friendlyName']),
      defaultFriendlyName: this.tiles.findSandbox(udn)?.model?.get('defaultFriendlyName'),
    };
    this.take({ type: 'offer', record });
    // Compares the fresh offer with what the device runs. If that version is installed already,
    // the report removes the offer again.
    this.lookAt(udn);
  }

  private async startUpdate(): Promise<void> {
    // The screen shows the session's notes before the offers themselves are read.
    await new Promise<void>(resolve => this.whenLoaded(resolve));
    // Taken once, so the devices marked as started are the ones that were sent, even if the offers
    // change while the shell answers.
    const { offers } = this;
    if (!offers.length) throw new Error('There is nothing to update');
    // If the shell refuses, this throws before the start is recorded, and the offers stay as they
    // were.
    await doFirmwareUpdate(payloadOf(offers));
    this.take({ type: 'start', udns: offers.map(({ udn }) => udn) });
    // The next screen says that the app may be closed.
    await allSaved();
  }

  // The run

  private take(event: RunEvent): void {
    const before = this.records;
    const { records, effects } = advance(before, event, Date.now());
    // Set before the effects are carried out, because `finishUpdate` reads the offers that are
    // left.
    this.records = records;
    // News that changes no record writes nothing and redraws nothing, though it may still have
    // effects.
    if (saveChanges(before, records)) this.showRecords();
    for (const effect of effects) this.carryOut(effect);
  }

  private carryOut(effect: Effect): void {
    if (effect.type === 'show') this.tiles.emitStatusMessage(effect.udn, effect.code);
    else if (effect.type === 'tell')
      sendUpdateStatus({ udn: effect.udn, status: effect.code }).catch(reportError);
    else this.finishUpdate(effect.failed);
  }

  private finishUpdate(failed: string[]): void {
    // Devices that can't be found, or have no name, give an empty text and are left out of the
    // popup, which then appears without names.
    const names = failed.map(udn => String(this.tiles.known(udn)?.properties['friendlyName'] ?? ''));
    if (failed.length) this.popups.updateFailedPopup(names.filter(Boolean));
    // Another phone may have updated only some of the devices.
    else if (!this.offers.length) this.popups.updateCompletePopup();
    // Devices that failed may be on offer again, and the note of the day would keep the person
    // from being asked about them.
    this.popups.askAnew();
    this.searches.afterRun();
    this.settle();
    // The last device tells its new version after it has said that it is done.
    pause(SETTLE_TIME)
      .then(() => import('./js/blocked_rules.ts'))
      .then(({ enableBlockedRules }) => enableBlockedRules())
      .catch(reportError);
  }

  // Telling the rest of the app

  private showRecords(): void {
    this.sandbox.collection = this.records;
    // Kept in the session for the next page, which needs them before it has read the store.
    session.releaseNote.set(this.notes);
    if (!this.offers.length) this.withdrawOffer();
    if (this.updateInProgress) this.setUpdateInProgress();
    else {
      // The screen for the run closes along with its flags, and an open update screen is drawn
      // anew with the present offers.
      storage.removeItem(IN_PROGRESS);
      session.firmwareUpdateInProgress.remove();
      this.progressScreen.close();
      if (this.updateScreen.isOnScreen) this.updateScreen.draw();
    }
  }

  private setUpdateStatus(): void {
    // Comes first, so that offers already installed are gone before the rest are announced.
    this.lookAtNewTiles();
    this.absences.review(this.records, Date.now());
    this.setUpdateAvailable();
    this.searches.checkForUpdates();
  }

  private setUpdateInProgress(): void {
    // The limit of 3,600,000 milliseconds makes 3,600 seconds here. Each change of the records
    // during a run writes the flag anew, so it lapses by itself if the app doesn't come back.
    storage.setItem(IN_PROGRESS, 'true', SILENCE_LIMIT / 1000);
    session.firmwareUpdateInProgress.set('true');
    this.sandbox.emit('global.firmwareUpdateInProgress', true);
    // Someone on the update screen is taken along to the progress. Anyone elsewhere in the app is
    // left where they are.
    if (this.updateScreen.isOnScreen && !this.progressScreen.isOnScreen) this.gotoInProgress();
  }

  private setUpdateAvailable(): void {
    // Offers for devices that can't be found now don't count. If none is left, nothing is
    // announced.
    const devices = this.offers.flatMap(({ udn }) => this.tiles.known(udn) ?? []);
    if (!devices.length) return;
    const isReachable = devices.some(({ properties }) => isTrue(properties['isDiscovered']));
    // Stored as the text "true" or "false". One reachable device among several is enough for
    // "true".
    session.showFirmwareUpdateAvailable.set(`${isReachable}`);
    if (isReachable) this.addFirmwareupdateHeaderBtn();
    else {
      this.removeFirmwareupdateHeaderBtn();
      this.sandbox.emit('global.firmwareUpdateAvailable', false);
    }
    session.firmwareUpdateAvailable.set('true');
    this.sandbox.emit('global.firmwareUpdateAvailable', true);
    this.popups.askOnce();
  }

  private withdrawOffer(): void {
    this.removeFirmwareupdateHeaderBtn();
    // `showRecords` comes here at each change without offers, so the flag keeps the event from
    // being sent again and again.
    if (!session.firmwareUpdateAvailable.get()) return;
    session.firmwareUpdateAvailable.remove();
    this.sandbox.emit('global.firmwareUpdateAvailable', false);
  }

  private addFirmwareupdateHeaderBtn(): void {
    // At most one badge exists at a time. The arrow function keeps the tap event from being taken
    // for `isFromRoute`.
    this.$badge ??= this.i18n(badge)
      .on('tap', () => this.showUpdate())
      .prependTo('#headerComponent .controls');
  }

  private removeFirmwareupdateHeaderBtn(): void {
    this.$badge?.remove();
    // Forgotten as well as removed, or `??=` would never build another.
    this.$badge = undefined;
  }

  // Screens

  private showUpdate(isFromRoute = false): void {
    // Whichever screen is asked for, the state decides which one opens. Both methods read the same
    // getter, so they can't send each other round in circles.
    if (this.updateInProgress) this.showFirmwareUpdateInProgress(isFromRoute);
    else this.updateScreen.show(isFromRoute);
  }

  private showFirmwareUpdateInProgress(isFromRoute = false): void {
    if (!this.updateInProgress) this.updateScreen.show(isFromRoute);
    else {
      this.progressScreen.setPreviousElement($('#mainContainer'));
      this.progressScreen.show(isFromRoute);
    }
  }

  private gotoInProgress(): void {
    // Here the update screen lies behind the progress, not the main container as when it is opened
    // directly.
    this.progressScreen.setPreviousElement(this.updateScreen.$el);
    this.progressScreen.show();
  }
}
