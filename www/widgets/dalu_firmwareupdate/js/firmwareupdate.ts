/** What is new in the firmware on offer, and the button that starts the update. */
import { uniq } from 'underscore';
import { inTime, PATIENCE } from '../../../js/common/bridge.ts';
import { filePath, openPage } from '../../../js/common/pages.ts';
import type { ReleaseNote } from '../../../js/common/storage.ts';
import template from '../templates/firmwareupdate.hbs';
import releaseNotes from '../templates/releaseNotes.hbs';
import { FirmwareScreen, isRouted } from './screen.ts';

/** A page that was opened for this screen has yet to find its devices. */
const SEARCH_DELAY = 2_000;

export interface Updates {
  notes(): ReleaseNote[];
  search(): void;
  /** Resolves when the shell has accepted, and the run is stored. */
  start(): Promise<void>;
}

/** Why there are no notes, or why they are still there. Each is the key of its text. */
type Remark = 'searching' | 'nothingFound' | 'searchFailed' | 'startFailed';

export class FirmwareUpdate extends FirmwareScreen {
  override template = template;
  declare updates: Updates;
  private remark?: Remark;
  private searchTimer?: ReturnType<typeof setTimeout>;

  override get viewName() {
    return 'firmwareupdate noMainHeader settings';
  }

  override get events() {
    return { ...super.events, 'tap .update': this.updateNow, 'tap .search': () => this.search(0) };
  }

  override afterRender(): void {
    if (this.updates.notes().length) this.say(undefined);
    else this.search(SEARCH_DELAY);
  }

  override endListening(): void {
    clearTimeout(this.searchTimer);
  }

  override backButton(): void {
    if (isRouted()) this.addBackButtonCommand({ key: 'cancel', callback: () => this.goBack() });
    else super.backButton();
  }

  override goBack(): void {
    openPage(filePath.MORE_MENU);
  }

  searchEnded(hasFailed: boolean): void {
    clearTimeout(this.searchTimer);
    this.say(hasFailed ? 'searchFailed' : undefined);
  }

  draw(): void {
    const notes = this.updates.notes();
    const hasNotes = notes.length > 0;
    const startRemark = this.remark === 'startFailed' ? this.remark : undefined;
    const remark = hasNotes ? startRemark : (this.remark ?? 'nothingFound');
    const names = uniq(notes.map(({ displayName }) => displayName)).join(', ');
    const cards = notes.filter(({ wasDiscovered }) => wasDiscovered);
    this.$('.releaseNotes').empty();
    if (hasNotes) this.$('.releaseNotes').append(this.i18n(releaseNotes, { names, cards }));
    this.$('.remark')
      .prop('hidden', !remark)
      .attr('data-remark', remark ?? null);
    this.$('.remark p').text(remark ? this.i18n('firmwareupdate', remark) : '');
    this.$('.update').prop('disabled', !hasNotes);
    this.$('.search').prop('hidden', hasNotes || remark === 'searching');
  }

  private say(remark?: Remark): void {
    this.remark = remark;
    this.draw();
  }

  private search(delay: number): void {
    this.say('searching');
    clearTimeout(this.searchTimer);
    this.searchTimer = setTimeout(() => {
      this.searchTimer = setTimeout(() => this.searchEnded(true), PATIENCE);
      this.updates.search();
    }, delay);
  }

  private async updateNow(): Promise<void> {
    const { uiInterface } = this.sandbox;
    this.say(undefined);
    uiInterface.showSpinner();
    try {
      // A start that is accepted later still counts, and takes the screen on.
      await inTime('doFirmwareUpdate', this.updates.start());
    } catch {
      this.failUpdate();
    }
    uiInterface.hideSpinner();
  }

  private failUpdate(): void {
    this.say('startFailed');
    this.$('.content').scrollTop(0);
  }
}
