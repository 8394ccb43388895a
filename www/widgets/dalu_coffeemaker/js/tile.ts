/*
 * Shows what the coffee maker is doing, starts a brew on a tap and keeps the model's schedule in
 * step with the appliance's rules. Model events, clocks, finished reads and the dismissing tap
 * hand a step function to move(), which works out the next display from the present one, the model
 * and the time, and then draws. Taking over the rules after a sync, and ending the wait for them,
 * hold back until the cached values are in.
 */
import rulesTemplate from '../../../js/app/mixins/appliance/rulesTemplate/template.xml?raw';
import { ApplianceTile } from '../../../js/app/mixins/appliance/tile.ts';
import { everyMinute } from '../../../js/app/mixins/appliance/time.ts';
import { timeText } from '../../../js/app/mixins/pickerArrays.ts';
import { isTrue } from '../../../js/common/flags.ts';
import {
  afterBrew,
  afterMode,
  afterRead,
  afterSecond,
  atStart,
  dismiss,
  isTimed,
  localSeconds,
  type Move,
  modes,
} from './brew_states.ts';
import type { Model } from './model.ts';
import { Notices } from './notices.ts';
import { nextBrew } from './schedule.ts';

/**
 * No-break spaces keep the words of a status on one line.
 */
const line = (...words: string[]): string => words.join('\u00a0');

export class Tile extends ApplianceTile<Model> {
  override rulesTemplate = rulesTemplate;
  private display = atStart;
  /** Runs each second, for as long as the display waits for something. */
  private timer: ReturnType<typeof setInterval> | undefined;
  private dots = 0;
  /** What the cache has comes first: the appliance's word is newer, and a write before it would lose it. */
  declare private restored: Promise<void>;

  protected get isOn(): boolean {
    return this.display.modeClone === modes.brewing || this.display.modeClone === modes.cleaning;
  }

  protected override get isBusy(): boolean {
    return super.isBusy || this.display.modeClone === modes.syncing;
  }

  protected override get powerLook(): number {
    const { modeClone } = this.display;
    // Relies on the numeric order of the modes: everything below ready looks like refill, and so
    // does a carafe that was taken away.
    return modeClone < modes.ready || modeClone === modes.carafeTaken ? modes.refill : modeClone;
  }

  protected get status(): string {
    const { modeClone, brewedTime } = this.display;
    const { brewed, timeRemaining } = this.model.brewer;
    const text = (mode: number) => this.i18n(`mode.${mode}`);
    switch (modeClone) {
      case modes.syncing:
        // Runs through none, one, two and three dots, then starts again.
        return '.'.repeat(this.dots % 4);
      case modes.refill:
        return text(modes.noWater);
      case modes.ready:
        return this.readyStatus;
      case modes.brewed:
        // A brewedTime of 0 falls back to the time the model reports.
        return line(text(modeClone), this.i18n('labels.at'), timeText(brewedTime || brewed));
      case modes.cleaning:
        return `${text(modeClone)} (${timeRemaining}m ${this.i18n('labels.remaining')})`;
      default:
        return Object.values<number>(modes).includes(modeClone) ? text(modeClone) : '';
    }
  }

  private get readyStatus(): string {
    const ready = this.i18n('mode.3');
    if (this.model.whole('cleanAdvise') === 1) return line(ready, this.i18n('labels.cleanSoon'));
    const brew = nextBrew(this.model.schedule, new Date());
    if (!brew) return ready;
    // 0 days ahead gives "today" and 1 "tomorrow". From 2 on the list has no entry, so a brew on
    // day 3 uses the key days.3.
    const day = ['today', 'tomorrow'][brew.daysAhead] ?? `days.${brew.day}`;
    return line(this.i18n(`app:date.${day}`), timeText(brew.start));
  }

  override render(): this {
    const { model, sandbox } = this;
    const notices = new Notices(model);
    // The second timer runs only while something is awaited. This clock redraws the tile at other
    // times too, so the next brew shown doesn't go stale.
    const stopClock = everyMinute(() => this.move(afterSecond));
    this.listenTo(model, 'change:mode', () => this.move(afterMode));
    this.listenTo(model, 'change:brewed', () => this.move(afterBrew));
    this.listenTo(model, 'change:cleanAdvise', () => notices.cleanCheck());
    this.listenTo(model, 'change:filterAdvise change:filterNotification', () => notices.filterCheck());
    this.listenTo(model, 'change:isDiscovered', this.readWhenBack);
    this.listenTo(sandbox, 'ruleChanged', () => model.takeRules(sandbox.rulesEngine!.rules));
    this.listenTo(sandbox, 'ruleCleared', () => model.takeRules([]));
    this.listenTo(sandbox, 'stop', () => {
      stopClock();
      clearInterval(this.timer);
    });
    // Has to be assigned before rulesSync() or unlock() can run, as both chain on it.
    this.restored = this.restore();
    super.render();
    this.move(afterSecond);
    notices.cleanCheck();
    return this;
  }

  override rulesSync(): void {
    const { rules } = this.sandbox.rulesEngine!;
    // Queued before the step that unlock() adds to the same promise, so the model has the new
    // schedule by the time the tile is drawn.
    this.restored.then(() => this.model.takeRules(rules));
    this.unlock();
  }

  override rulesSyncTimeout(): void {
    this.unlock();
  }

  /**
   * A read that failed or timed out still ends the wait; the model keeps the schedule it had.
   */
  override getRulesError(): void {
    this.unlock();
  }

  protected setMode(): void {
    // A tap dismisses a finished brew or starts one when ready. In other modes it does nothing.
    if (this.display.modeClone === modes.brewed) this.move(dismiss);
    else if (this.display.modeClone === modes.ready) this.brew();
  }

  private async brew(): Promise<void> {
    this.display = { ...this.display, flag: true };
    // Spreads the display as it is after the wait, since other moves may have replaced it
    // meanwhile. Only the flag is taken back.
    if (!(await this.savePower({ mode: modes.brewing }, 0))) this.display = { ...this.display, flag: false };
  }

  private async restore(): Promise<void> {
    // The failure is caught here so that restored still resolves. If it were rejected, neither the
    // rules nor the end of the read would get through.
    await this.fetchFromCache().catch(reason => console.warn('The coffee maker starts afresh.', reason));
    this.display = { ...this.display, tapped: this.model.whole('tapped') };
  }

  /** While it was away its rules couldn't be read, and may have been changed. */
  private readWhenBack(model: Model, isThere: unknown): void {
    // Only the change from away to there asks for the rules again.
    if (isTrue(isThere) && !isTrue(model.previous('isDiscovered'))) this.checkRules();
  }

  private unlock(): void {
    this.restored.then(() => this.move(afterRead));
  }

  private move(move: Move): void {
    const before = this.display;
    this.display = move(before, this.model.brewer, localSeconds(new Date()));
    const { tapped, modeClone } = this.display;
    // Kept only when it differs, so that the move of each second doesn't write to the model.
    if (tapped !== before.tapped) this.model.keep({ tapped });
    // Decided anew on every move. The ??= below keeps a running interval, so repeated moves never
    // start a second one.
    if (modeClone === modes.syncing || isTimed(this.display))
      this.timer ??= setInterval(() => this.tick(), 1000);
    else {
      clearInterval(this.timer);
      this.timer = undefined;
    }
    this.draw();
  }

  private tick(): void {
    this.dots++;
    this.move(afterSecond);
  }
}
