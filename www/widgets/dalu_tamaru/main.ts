/** The sensors behind a bridge: door and window contacts, motion sensors, key fobs, and those that hear an alarm. */
import { DaluDeviceModel as Model } from '../../js/app/extensions/models/devicemodel.ts';
import { TileBaseView } from '../../js/app/extensions/views/tileBase.ts';
import { everyMinute } from '../../js/app/mixins/appliance/time.ts';
import { sensedAt } from '../../js/app/mixins/motion/model.ts';
import type { Bindings } from '../../js/app/plugins/bindings.ts';
import { sensorModelOf, statusCode } from '../../js/common/constants/bridge_devices.ts';
import { whenSensed } from '../../js/common/sensed.ts';
import { isSensorOn } from '../../js/common/sensor_events.ts';
import styles from './css/dalu_tamaru.css?inline';
import template from './templates/tile.hbs';

/** What a kind of sensor has when it is off, and when it is on. */
type Pair = [off: string, on: string];

interface Look {
  icon?: Pair;
  /** Keys of texts. */
  words?: Pair;
  /** The class of the status line while the sensor is on. */
  highlight?: string;
  showsTime?: true;
  canBeDisarmed?: true;
}

const looks: Record<string, Look> = {
  DOORWINDOWS: { icon: ['door-Open', 'door-Closed'], words: ['open', 'closed'], canBeDisarmed: true },
  PIR: { highlight: 'LedBrihtnesscolorChange', showsTime: true, canBeDisarmed: true },
  KEYFOB: { icon: ['fobAwayIcon', 'fobIcon'], words: ['away', 'home'], showsTime: true },
  ALARM: { icon: ['', 'alarmDetectedIcon'], words: ['quiet', 'alarm'], highlight: 'alarmDetectedTxtColor' },
};

const codeOf = (isOn: boolean): string => (isOn ? statusCode.ON : statusCode.OFF);
const isKnown = (state: unknown): boolean => (state ?? '') !== '';

class Tile extends TileBaseView {
  override template = template;
  override bindings: Bindings = {
    h1: 'friendlyName',
    '.sliderValue': { observe: ['binaryState', 'statusTS'], update: this.showState },
    '.disarmed': { observe: 'sensorEnabled', update: this.showArming },
  };

  /** The "today" of its line may be over. */
  override listen(): void {
    this.sandbox.on(
      'stop',
      everyMinute(() => this.bindModel()),
    );
  }

  override render(): this {
    const { udn } = this.record.information;
    this.$('.row-tile').attr('id', `mainLIID${udn}`);
    this.$icon.attr({ id: udn, 'dalu-device-modelcode': this.modelCode });
    return this;
  }

  /** Of a sensor that has said nothing yet, the tile claims nothing. */
  private showState($line: JQuery, state: unknown, statusTS: unknown): void {
    const { icon, words, highlight, showsTime, canBeDisarmed } = this.look;
    const isOn = isSensorOn(state);
    const place = isKnown(state) ? Number(isOn) : -1;
    const word = words?.[place] ? this.i18n('state', words[place]) : '';
    const date = showsTime && sensedAt(statusTS);
    $line.text(
      date ? this.timeText(date) : word || (words ? '' : this.i18n('state', isOn ? 'motion' : 'still')),
    );
    // Beside a time the icon alone says where a key fob is.
    const label = date && word ? word : null;
    this.$icon.attr({ role: label && 'img', 'aria-label': label });
    if (highlight) $line.toggleClass(highlight, isOn);
    if (icon) this.$icon.removeClass(icon).addClass(icon[place] ?? '');
    if (isKnown(state) && !canBeDisarmed) this.$icon.attr('dalu-device-state-code', codeOf(isOn));
  }

  private showArming($note: JQuery, state: unknown): void {
    if (!this.look.canBeDisarmed || !isKnown(state)) return;
    const isArmed = isSensorOn(state);
    this.$icon.toggleClass('tamaru_on', isArmed).toggleClass('tamaru_off', !isArmed);
    this.$icon.attr('dalu-device-state-code', codeOf(isArmed));
    $note.text(isArmed ? '' : this.i18n('state.disarmed'));
  }

  private timeText(date: Date): string {
    return whenSensed(date, {
      today: this.i18n('sensed.today'),
      yesterday: this.i18n('sensed.yesterday'),
      earlier: this.i18n('sensed.earlier'),
    });
  }

  private get modelCode(): string {
    return sensorModelOf(this.record.information.modelCode) ?? '';
  }

  private get look(): Look {
    return looks[this.modelCode] ?? {};
  }

  private get $icon(): JQuery {
    return this.$('.tile1 .icon');
  }
}

export default { type: 'TileAndDrawer', styles, Model, Tile };
