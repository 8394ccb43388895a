/**
 * The model of a device: what it is like, as far as it has told, and the way to change it.
 *
 * Every device widget extends it. The device's own word comes in through `report`, a person's choice goes out
 * through `save`; views hear of both by the events of the attributes, and of the end of a save by "save".
 */
import _ from 'underscore';
import { inTime } from '../../../common/bridge.ts';
import { deviceServices } from '../../../common/constants/services.ts';
import type { DeviceRecord, Values } from '../../../common/device_record.ts';
import { isTrue } from '../../../common/flags.ts';
import { allEnded } from '../../../common/promises.ts';
import { loadDataInterface } from '../../features/dataInterface/load.ts';
import { tellError } from '../../imra/ext/mediator.ts';
import type { Sandbox } from '../../imra/sandbox.ts';
import { cleanName } from '../../libs/brandMark.ts';
import { deviceCache } from '../../libs/deviceCache.ts';
import { isKept } from '../../libs/execHandler.ts';
import { type Answer, type Echo, hearRecord, PROVEN } from '../../libs/openCalls.ts';
import type { EngineRule } from '../../libs/rulesEngine/rule.ts';
import * as smartDevice from '../../libs/smartDevicePlugin.ts';
import * as times from '../../mixins/pickerArrays.ts';
import { DeepModel } from '../../plugins/deepModel.ts';
import { readCloudAnswer, readCloudRecord, readShellAnswer } from './answers.ts';
import { type Call, Choices, type Timing } from './choices.ts';

/** A device that speaks is there, also after a change that failed, unless it says otherwise. */
const HEARD_OF = { isDiscovered: 'true' };

/** How long what is stored of a device counts as its state. */
const FRESH = 3_600_000;

type Part = 'attributes' | 'deviceCapabilities' | 'properties' | 'information';
/** In the order in which they count: of a name in two parts, the later one's value holds. */
const PARTS: Part[] = ['attributes', 'deviceCapabilities', 'properties', 'information'];

export interface SaveOptions extends Timing {
  /** Shows and caches the values, and calls no device. */
  preSave?: boolean;
  success?(model: DaluDeviceModel, answer: unknown, options: SaveOptions): void;
  error?(model: DaluDeviceModel, reason: unknown, options: SaveOptions): void;
}

export type FetchOptions = Pick<SaveOptions, 'success' | 'error'>;

/** An entry of the device list, which may say that the device is out of reach instead of how it is. */
type ListEntry = Values & {
  state?: unknown;
  attributeList?: unknown;
  inactive?: unknown;
  loseConnection?: unknown;
};

interface Parent {
  save(model: DaluDeviceModel, data: Values, echo: () => Echo): Promise<unknown>;
}

interface ModelOptions {
  sandbox?: Sandbox;
  baseObject?: DeviceRecord;
}

type TimeHelpers = typeof times;

/** What widgets add to their device's model. */
export interface DaluDeviceModel extends TimeHelpers {
  /** The names that a save and a cloud answer may hold, each with its rule. */
  validation?: Values | (() => Values);
  mapToLocal?(values: Values): Values;
  mapToRemote?(values: Values): Values;
  /** Refuses the state that has just been read. */
  validateResponse?(): boolean;
  /** Rules that the appliance comes with. */
  getDefaultRules?: readonly EngineRule[];
}

// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: widgets fill in the hooks of the interface
export class DaluDeviceModel extends DeepModel {
  declare baseObject: DeviceRecord;
  declare private choices: Choices;
  /** Why the last choice failed. */
  declare private failure?: unknown;

  constructor(attributes?: Values, options?: ModelOptions) {
    super({ udn: options?.baseObject?.information.udn, ...attributes }, options);
  }

  override preinitialize(_attributes?: Values, options?: ModelOptions): void {
    if (options?.sandbox) this.sandbox = options.sandbox;
    if (options?.baseObject) this.baseObject = options.baseObject;
    this.idAttribute = 'udn';
    this.choices = new Choices({
      set: values => this.set(values),
      has: name => this.recordedNames.includes(name),
      // What shows as chosen already was set before it was saved.
      former: (name, chosen) => (this.get(name) === chosen ? this.originalState?.[name] : this.get(name)),
      send: (values, call) => this.send(values, call),
      ask: names => this.ask(names),
      keep: values => this.writeRecord(values),
      ended: isTaken => this.ended(isTaken),
    });
  }

  get eventService(): string {
    return deviceServices.EVENTS;
  }
  /** Nothing in the app needs it. */
  get rulesService(): string {
    return deviceServices.RULES;
  }
  get setCommand(): string {
    return 'SetAttribute';
  }
  get getCommand(): string {
    return 'GetAttribute';
  }
  /** Nothing in the app needs it. */
  get hasStatus(): boolean {
    return true;
  }
  get dataInterface(): typeof loadDataInterface {
    return loadDataInterface;
  }

  /** The device's own word. What a person has chosen stays until the device has answered to it. */
  report(values: Values): void {
    this.choices.report(values);
  }

  /** Takes a later record of the device, whole or in part. Everybody who holds the first one sees the change. */
  takeRecord(record: Partial<DeviceRecord>): void {
    const whole = this.baseObject as Record<Part, object>;
    const given = PARTS.filter(part => record[part]);
    const flat = (parts: Partial<typeof whole>): Values =>
      Object.assign({}, ...given.map(part => parts[part]));
    for (const part of given) whole[part] = Object.assign(whole[part] ?? {}, record[part]);
    this.choices.hear(flat(record));
    this.report({ ...HEARD_OF, ...flat(whole) });
    this.preserveState();
  }

  /** Whoever was told these for the device says that it has taken them. */
  take(values: Values): void {
    this.choices.take(values);
  }

  /** Goes back to what the device has said, and beyond that to the preserved state. Choices stay until they are answered. */
  override undo(): void {
    const changed = _.pick(
      { ...this.originalState, ...this.choices.confirmed },
      (value: unknown, name: string) => !this.choices.has(name) && !_.isEqual(value, this.get(name)),
    );
    if (_.isEmpty(changed)) return;
    this.set(structuredClone(changed));
    this.trigger('save', this, undefined, { undo: true });
  }

  /** Shows what was stored of the device in the last hour. */
  async fetchFromCache(): Promise<void> {
    if (!this.get('serialNumber') && !this.baseObject) return;
    const stored = await deviceCache.get(this);
    if (!stored || stored.timestamp <= Date.now() - FRESH) return;
    this.report(stored);
    this.trigger('syncFromCache', this, stored);
  }

  /** Asks the device. */
  override fetch(options: FetchOptions = {}): Promise<unknown> {
    return this.read(options, answer => {
      if (this.validateResponse?.() === false) this.trigger('syncError', 'fetch');
      else {
        this.tellSuccess(answer, options);
        this.saveToCache().finally(() => this.trigger('syncDeviceAndStatus'));
      }
    });
  }

  /** Asks the device, and neither checks nor caches what it says. */
  override getStatus(options: FetchOptions = {}): Promise<unknown> {
    return this.read(options, answer => this.tellSuccess(answer, options));
  }

  private async read(options: FetchOptions, done: (answer: unknown) => void): Promise<unknown> {
    const reading = this.askState();
    this.trigger('request', this, reading, options);
    try {
      const answer = await inTime('getDevice', reading);
      done(answer);
      return answer;
    } catch (reason) {
      this.raiseError(reason, options);
      throw reason;
    }
  }

  private askState(): Promise<unknown> {
    const asked = this.choices.moment;
    // It counts at once: the shell's next word may come in the same go, and is newer.
    const take = (answer: Values | string) => {
      if (typeof answer === 'string') throw answer;
      this.report(this.choices.hearAnswer({ ...HEARD_OF, ...this.parse(answer) }, asked));
      // It says as much as a record.
      hearRecord(this.baseObject.information.udn);
    };
    return smartDevice.getDevice(take, this);
  }

  /** Names, and all that belongs to a group, come with the records of the list. */
  private async ask(names: string[]): Promise<void> {
    if (this.sandbox?.stopped) return;
    const { component, properties } = this.baseObject;
    const isListed = (name: string) => Boolean(component?.groupMaster) || properties[name] !== undefined;
    const [listed, own] = _.partition(names, isListed);
    if (listed.length) smartDevice.refreshDevices();
    if (own.length) await this.askState();
  }

  fetchFromDeviceList(entry: ListEntry): void {
    const isState = !('inactive' in entry || 'loseConnection' in entry);
    const isPlain = isState && !entry.attributeList;
    this.report(this.parse(isPlain ? { ...entry, BinaryState: entry.state } : entry) ?? {});
    if (isState) {
      this.trigger('sync', this, entry);
      this.saveToCache().finally(() => this.trigger('syncDeviceAndStatus'));
      return;
    }
    const isLost = isTrue(entry.loseConnection);
    if (!isLost && isTrue(entry.inactive)) this.trigger('syncError', 'fetchFromDeviceList');
    this.trigger('loseConnection', !isLost);
  }

  /** The cache is a help, not a promise: a failed write only says so. */
  saveToCache(): Promise<unknown> {
    return deviceCache.put(this).catch((error: unknown) => {
      console.warn('devicemodel: not cached', error);
      return error;
    });
  }

  /**
   * Changes the device. Takes a list of names, whose current values are sent, an object of values, or one name
   * and its value; without any, all that the device knows is sent. The promise is rejected when the change was
   * refused, invalid, unanswered or impossible; by then the model shows the confirmed state again.
   */
  override save(names: string[], options?: SaveOptions): Promise<unknown>;
  override save(values?: Values, options?: SaveOptions): Promise<unknown>;
  override save(name: string, value: unknown, options?: SaveOptions): Promise<unknown>;
  override async save(
    key: string[] | Values | string = this.recordedNames,
    value?: unknown,
    last?: SaveOptions,
  ): Promise<unknown> {
    const options = ((typeof key === 'string' ? last : value) ?? {}) as SaveOptions;
    const values = this.valuesOf(key, value);
    try {
      const answer = await this.change(values, options);
      this.tellSuccess(answer, options);
      return answer;
    } catch (reason) {
      this.raiseError(reason, options);
      throw reason;
    }
  }

  saveAction(names: string[], options?: SaveOptions): Promise<unknown> {
    return this.save(names, options);
  }

  /** Saves what a person chose, after a delay or by a timing. Tells whether the device took it; if not, so does `failSave`. */
  choose(values: Values, when: number | Timing = {}): Promise<boolean> {
    return this.save(values, typeof when === 'number' ? { delay: when } : when).then(
      () => true,
      reason => {
        // Choices that went out with one call fail together.
        if (reason !== this.failure) this.failSave(reason);
        this.failure = reason;
        return false;
      },
    );
  }

  /** A device that refuses or is silent counts as missing until it is heard of again. */
  failSave(reason: unknown): void {
    // What couldn't be sent says nothing of the device.
    if (reason instanceof Error) tellError(reason);
    else if (!isKept(reason)) this.report({ isDiscovered: false });
  }

  /** Shows and caches values without telling the device. They are no choice: its next word, or `undo`, ends them. */
  preSave(key: string[] | Values, options?: SaveOptions): void {
    this.save(key as Values, { ...options, preSave: true }).catch(() => {});
  }

  /** Stores the new state, and then tells the views that the save has ended. */
  finishSave(): void {
    this.saveToCache().then(answer => this.trigger('save', this, answer));
  }

  private valuesOf(key: string[] | Values | string, value: unknown): Values {
    if (Array.isArray(key))
      return _.pick(
        this.attributes,
        key.map(path => path.split('.')[0]!),
      );
    return this.byAttribute(typeof key === 'string' ? { [key]: value } : key);
  }

  private get recordedNames(): string[] {
    const { attributes, deviceCapabilities, properties } = this.baseObject;
    return Object.keys({ ...attributes, ...deviceCapabilities, ...properties });
  }

  private async change(values: Values, options: SaveOptions): Promise<unknown> {
    if (!this.isValidChange(values, options)) {
      this.choices.restore(Object.keys(values));
      this.ended(false);
      throw this.validationError;
    }
    if (!options.preSave) return this.choices.choose(values, options);
    this.set(values);
    this.finishSave();
    return undefined;
  }

  /** Comes once for all saves that went out with one call. */
  private ended(isTaken: boolean): void {
    if (isTaken) this.finishSave();
    else this.trigger('save', this, undefined, { undo: true });
  }

  /** Others hold the record too, and the next one that comes in part is merged into it: it must never be behind. */
  private writeRecord(values: Values): void {
    const { attributes, deviceCapabilities, properties } = this.baseObject ?? {};
    for (const map of [attributes, deviceCapabilities, properties])
      for (const [name, value] of Object.entries(values)) if (map?.[name] !== undefined) map[name] = value;
  }

  private tellSuccess(answer: unknown, options: SaveOptions): void {
    options.success?.(this, answer, options);
    this.trigger('sync', this, answer, options);
  }

  private raiseError(reason: unknown, options: SaveOptions): void {
    options.error?.(this, reason, options);
    this.trigger('error', this, reason, options);
  }

  /** One call for the device's state, one for its properties, or one to its group when it stands for that. */
  protected async send(values: Values, call: Call): Promise<unknown> {
    const { component, attributes, properties, deviceCapabilities } = this.baseObject;
    const known = (...maps: (Values | undefined)[]) =>
      _.pick(values, (_value: unknown, name: string) => maps.some(map => map?.[name] !== undefined));
    const state = known(attributes, deviceCapabilities);
    const settings = known(properties);
    const taken = (sent: Values) => (answer: Answer) => {
      if (answer !== PROVEN) call.take(sent);
    };
    const echo = () => call.echo(state);
    if (component?.groupMaster)
      return (component.parent as Parent).save(this, { ...state, ...settings }, echo);
    // Each record repeats the device's name, so the old one is no answer.
    const isNamed = (): Echo => (call.echo(settings) === 'same' ? 'same' : undefined);
    const calls: Promise<Answer>[] = [];
    if (!_.isEmpty(state)) calls.push(smartDevice.setDeviceState(taken(state), this, state, echo));
    if (!_.isEmpty(settings))
      calls.push(smartDevice.setDeviceProperties(taken(settings), this, settings, isNamed));
    if (!calls.length)
      throw new Error(`data was not found in Attributes or Properties:${JSON.stringify(values)}`);
    const sending = allEnded(calls);
    this.trigger('request', this, sending, {});
    const answer: Answer = Object.assign({}, ...(await sending));
    const { success: _success, onDeviceUpdated: _notice, ...news } = answer;
    this.report(this.parse(news) ?? {});
    return answer;
  }

  /** Only what is about to be saved has to be valid, not all that the model holds. */
  private isValidChange(values: Values, options: SaveOptions): boolean {
    const error = this.validate?.(values, options);
    if (error) this.validationError = error;
    if (error) this.trigger('invalid', this, error, { ...options, validationError: error });
    return !error;
  }

  /** Only names that the widget knows come in from the cloud; the device's name always does. */
  private accepted(values: Values, keepsName = false): Values {
    const { validation } = this;
    const names = (typeof validation === 'function' ? validation.call(this) : validation) ?? {};
    const isName = (name: string) => keepsName && /friendlyname/i.test(name);
    const kept = _.pick(values, (_value: unknown, name: string) => isName(name) || name in names);
    return _.mapObject(kept, (value: unknown, name: string) =>
      isName(name) && typeof value === 'string' ? cleanName(value) : value,
    );
  }

  /** An answer of the shell or of the cloud service, as attributes. */
  override parse(answer: unknown): Values | undefined {
    if (answer instanceof Document || answer instanceof Element) {
      const values = readCloudAnswer(answer);
      return this.accepted(this.mapToLocal?.(values) ?? values, true);
    }
    return Array.isArray(answer) || !answer ? undefined : readShellAnswer(answer as Values);
  }

  /** Nothing in the app needs it. */
  parseOriginalRemote(text: string): Values {
    const values = readCloudRecord(text);
    return this.accepted(this.mapToLocal?.(values) ?? values);
  }

  /** What of some data belongs to this model and says something. */
  trimResponse(data?: Values): Values {
    const names = Object.keys(_.result(this, 'defaults') ?? {});
    return data
      ? _.pick(
          data,
          (value: unknown, name: string) => names.includes(name) && Boolean(value || name === 'udn'),
        )
      : {};
  }

  /** Writes the model's values back into one map of the device's record. Nothing in the app needs it. */
  updateBaseObject(map: 'attributes' | 'properties' | 'deviceCapabilities'): void {
    const record = this.baseObject[map];
    for (const name of Object.keys(record)) if (this.get(name)) record[name] = this.get(name);
  }
}

Object.assign(DaluDeviceModel.prototype, times);
