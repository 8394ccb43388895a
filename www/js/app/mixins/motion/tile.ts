/*
 * Turns what a motion sensor reports into a line on its tile. A change of `binaryState` becomes an
 * `appState` on the model, and the binding on `appState` and `statusTS` draws the line from that.
 * A change of place or a new minute draws it again without new data, since the wording depends on
 * both.
 */
import { whenSensed } from '../../../common/sensed.ts';
import { onPlace } from '../../../common/whereabouts.ts';
import { TileBaseView } from '../../extensions/views/tileBase.ts';
import type { Bindings } from '../../plugins/bindings.ts';
import { everyMinute } from '../appliance/time.ts';
import { customDateFormat } from '../pickerArrays.ts';
import { appStates, type MotionModel, sensedAt } from './model.ts';
import './tile.css';
import template from './tile.hbs';

/** How long the tile is excited about a new motion. */
const EXCITEMENT = 1_000;

/** The tile of what senses motion. At home it says how things are; away, when something last moved. */
export class MotionTile extends TileBaseView {
  declare model: MotionModel;
  override template = template;
  override bindings: Bindings = {
    h1: 'friendlyName',
    '.current_mode': { observe: ['appState', 'statusTS'], update: this.showState },
  };
  private calming?: ReturnType<typeof setTimeout>;
  /**
   * The last valid moment. A later `statusTS` that is no moment leaves it as it is.
   */
  private lastMotion?: Date;

  override listen(): void {
    this.listenTo(this.model, 'change:binaryState', this.updateState);
    // The watching starts right here. What the inner call returns is the handler, which ends the
    // watching on "stop".
    this.sandbox.on(
      'stop',
      onPlace(() => this.bindModel()),
    );
    // Its "today" may be over.
    this.sandbox.on(
      'stop',
      everyMinute(() => this.bindModel()),
    );
  }

  /** A motion that is going on already has not just begun. */
  override render(): this {
    // Reported straight away as MOTION, so opening the app during a motion skips BEGUN.
    this.model.report({ appState: this.model.isSensing ? appStates.MOTION : appStates.STILL });
    return this;
  }

  private updateState(): void {
    const { STILL, MOTION, BEGUN } = appStates;
    const show = (appState: number) => this.model.report({ appState });
    // Without this, a motion that ends within the second would be shown as MOTION again after
    // STILL.
    clearTimeout(this.calming);
    // From STILL, a new motion shows 2 at once and 1 after 1000 ms. If the state was not STILL, it
    // goes to 1 directly.
    if (!this.model.isSensing) show(STILL);
    else if (this.model.get('appState') !== STILL) show(MOTION);
    else {
      show(BEGUN);
      // The timer hands MOTION to `show` as its argument.
      this.calming = setTimeout(show, EXCITEMENT, MOTION);
    }
  }

  private showState($line: JQuery, appState: number, statusTS: unknown): void {
    // The whole class attribute is rewritten below, which also drops the mode of the previous
    // state. Away from home there is no mode class.
    const { isRemote } = this;
    this.lastMotion = sensedAt(statusTS) ?? this.lastMotion;
    $line
      .attr('class', `line2 current_mode${isRemote ? '' : ` mode-${appState}`}`)
      .text(isRemote ? this.getMotionSenseTimeMsg() : this.i18n('state', appState));
  }

  private getMotionSenseTimeMsg(): string {
    // With no valid moment so far, the text is that of STILL.
    if (!this.lastMotion) return this.i18n('state.0');
    // Takes a format and returns a writer for dates, such as "07:05 PM" for the time and "Mar 03"
    // for the day.
    const written = (format: string) => (date: Date) =>
      customDateFormat(date, format, key => this.sandbox.i18n.t(key));
    return whenSensed(this.lastMotion, {
      today: this.i18n('state.3'),
      yesterday: this.i18n('state.4'),
      earlier: this.i18n('state.3'),
      time: written('#hh#:#mm# #AMPM#'),
      day: written('#MMM# #DD#'),
    });
  }
}
