/**
 * A bulb, or a group of them. Its values are texts of fields with ":" between them:
 *
 *     onOff             0 or 1
 *     levelControl      brightness from 0 to 255 : 0
 *     sleepFader        length of the fade to off, in tenths of a second : its start, in Unix seconds
 *     colorControl      x : y : 0
 *     colorTemperature  mired : 0
 */

import { DaluDeviceModel } from '../../../js/app/extensions/models/devicemodel.ts';
import { convertColorToHex, toKelvin } from '../../../js/app/mixins/led.colorConversion.ts';
import type { DeviceRecord, Values } from '../../../js/common/device_record.ts';
import { whole } from '../../../js/common/numbers.ts';

const capabilities = ['colorControl', 'colorTemperature'] as const;
export type Capability = (typeof capabilities)[number];

/** Which wheels a bulb has. */
export const pickers = { NONE: 0, TEMPERATURE: 1, COLOR: 2, BOTH: 3 } as const;

const productNameObj = new Map<unknown, number>([
  ['temperatureBulb', pickers.TEMPERATURE],
  ['colorBulb', pickers.COLOR],
  ['flexBulb', pickers.BOTH],
]);

const FULL_LEVEL = 255;
const NO_FADER = '0:0';
const TENTHS_A_MINUTE = 600;

const unixTime = (): number => Math.round(Date.now() / 1000);
const levelOf = (percent: number): string => `${Math.round((percent * FULL_LEVEL) / 100)}:0`;

export class BulbModel extends DaluDeviceModel {
  override defaults() {
    return {
      onOff: '0',
      levelControl: levelOf(100),
      sleepFader: NO_FADER,
      colorControl: '0:0:0',
      colorTemperature: '0:0',
      /** The minutes of the next fade. */
      selectedTimer: 1,
      /** The minutes that were picked on the wheel, if any. */
      customOption: '',
      pickerView: productNameObj.get(this.baseObject?.information.productName) ?? pickers.NONE,
      /** A bulb tells both its colour and its white, and not in which of them it shines: the one set last. */
      activeCapability: 'colorControl',
      defaultFriendlyName: '',
    };
  }

  override validation = {
    onOff: { required: true },
    levelControl: { required: true },
    sleepFader: { required: true },
    colorControl: { required: true },
    colorTemperature: { required: true },
  };

  override get setCommand(): string {
    return 'SetAttributes';
  }
  override get getCommand(): string {
    return 'GetAttributes';
  }

  override initialize(): void {
    this.on('change:sleepFader', this.checkSleepFader);
  }

  /** Rules and other phones set colours too. */
  override takeRecord(record: Partial<DeviceRecord>): void {
    const told = { ...record.attributes, ...record.deviceCapabilities };
    const changed = capabilities.filter(name => name in told && told[name] !== this.get(name));
    if (changed.length === 1) this.report({ activeCapability: changed[0] });
    super.takeRecord(record);
  }

  override take(values: Values): void {
    const activeCapability = capabilities.find(name => name in values);
    if (activeCapability) this.report({ activeCapability });
    super.take(values);
  }

  // How it is

  get isOn(): boolean {
    return this.fields('onOff')[0] === 1;
  }

  /** In percent. */
  getLevelControl(): number {
    if (!this.get('levelControl')) return 0;
    const [level = FULL_LEVEL] = this.fields('levelControl');
    return Math.round((level * 100) / FULL_LEVEL);
  }

  get fadeMinutes(): number {
    const [length = 0] = this.fields('sleepFader');
    return length / TENTHS_A_MINUTE;
  }

  /** Seconds until the fader turns the bulb off. A bulb goes on telling of one that has run out. */
  get fadeLeft(): number {
    const [length = 0, start = 0] = this.fields('sleepFader');
    return length ? Math.max(0, Math.ceil(start + length / 10) - unixTime()) : 0;
  }

  /** By the phone's clock a fader may have run out that still goes on in a bulb that shines. */
  get isFading(): boolean {
    return this.isOn ? this.fadeMinutes > 0 : this.fadeLeft > 0;
  }

  /** Of a colour and a white, the one that the bulb shines in. */
  get capability(): Capability {
    return this.get('pickerView') === pickers.TEMPERATURE ? 'colorTemperature' : this.get('activeCapability');
  }

  get colour(): string {
    const [x, y] = this.fields('colorControl');
    return convertColorToHex(x, y);
  }

  get kelvin(): number {
    const [mired = 0] = this.fields('colorTemperature');
    return toKelvin(mired);
  }

  // What a person does with it

  /** Shows a brightness that the bulb isn't told yet. */
  setLevelControl(percent: number): void {
    this.set('levelControl', levelOf(percent));
  }

  /** It comes on at the brightness that it had, and no fader outlives its going off. */
  switchTo(isOn: boolean, delay: number): Promise<boolean> {
    const values = isOn
      ? { onOff: 1, levelControl: this.get('levelControl') || levelOf(100) }
      : { onOff: 0, ...(this.fadeMinutes > 0 && { sleepFader: NO_FADER }) };
    return this.choose(values, delay);
  }

  dim(percent: number): Promise<boolean> {
    return this.shine({ levelControl: levelOf(percent) });
  }

  /** The value is in the bulb's own units. */
  async tint(capability: Capability, value: string | number): Promise<void> {
    const hadFader = this.fadeLeft > 0;
    const isTaken = await this.shine({ [capability]: `${value}:0`, activeCapability: capability });
    // The call that ends a fader doesn't turn the bulb on.
    if (isTaken && hadFader && !this.isOn) await this.choose({ onOff: 1 });
  }

  fadeOut(minutes: number): Promise<boolean> {
    return this.choose({ sleepFader: `${minutes * TENTHS_A_MINUTE}:${unixTime()}` });
  }

  /** Whoever changes the light wants to see it. */
  private shine(values: Values): Promise<boolean> {
    if (this.isFading) return this.choose({ ...values, sleepFader: NO_FADER });
    return this.choose(this.isOn ? values : { onOff: '1', ...values });
  }

  private checkSleepFader(): void {
    if (!this.get('sleepFader')) this.report({ sleepFader: NO_FADER });
  }

  /** What is no number is missing. */
  private fields(name: string): (number | undefined)[] {
    return String(this.get(name))
      .split(':')
      .map(whole)
      .map(number => (Number.isNaN(number) ? undefined : number));
  }
}
