/**
 * One way to a device, wherever the phone is: through the shell at home, and through the cloud service away
 * from home.
 */
import Backbone from 'backbone';
import { once } from 'underscore';
import { exec, hasShell } from '../../../common/bridge.ts';
import { account, askCloud, askCloudAt } from '../../../common/cloud.ts';
import { cloudAPI, WIDGET_MESSAGE_PATH } from '../../../common/constants/cloud.ts';
import { isRemote } from '../../../common/constants/network.ts';
import { deviceServices, plugins } from '../../../common/constants/services.ts';
import type { SqlRow } from '../../../common/database.ts';
import type { Values } from '../../../common/device_record.ts';
import { whole } from '../../../common/numbers.ts';
import { pause } from '../../../common/pause.ts';
import { parseXml, textIn } from '../../../common/xml.ts';
import { tellError } from '../../imra/ext/mediator.ts';
import { Model } from '../../plugins/view.overrides.ts';
import * as bridge from '../bridge/app.ts';
import { Database, type DeviceRule } from '../database/sqlite-notIos.ts';
import { actionMessage, answerFrom, blobMessage, readingsMessage } from './cloud_messages.ts';
import type { DeviceModel } from './device_model.ts';

declare global {
  interface Window {
    /** The cloud's device list, on pages that have loaded it. */
    remoteResult?: Document;
  }
}

const RETRY_PAUSE = 15_000;
const POLLING_PAUSE = 60_000;
/** A device often reports several changes in a row. */
const CHANGES_PAUSE = 100;

/** The shell's answers are objects. A text is an error, whichever callback brings it. */
async function askDevice<Answer>(action: string, ...args: unknown[]): Promise<Answer> {
  const answer = await bridge.makeBridgeCall<Answer | string>(plugins.DALU_SMART_DEVICE, action, null, args);
  if (typeof answer === 'string') throw answer;
  return answer;
}

async function read(response: Response): Promise<Document> {
  const answer = response.ok ? parseXml(await response.text()) : null;
  if (!answer) throw new Error(`The cloud service answered ${response.status}.`);
  return answer;
}

const post = async (path: string, message: string): Promise<Document> =>
  refuseAbsent(await read(await askCloud(path, await account(), message)));

/** The status 3 says that the device can't be reached. */
function refuseAbsent(answer: Document): Document {
  if (whole(textIn(answer, 'status')) === 3) throw answer;
  return answer;
}

const isAway = async (): Promise<boolean> => {
  const [hasAccess, network] = await Promise.all([bridge.isRemoteEnabled(), bridge.getNetworkType()]);
  return hasAccess && isRemote(network);
};

/** Tells the model which step failed, and passes the failure on. */
const telling = async <Answer>(model: DeviceModel, step: string, work: Promise<Answer>): Promise<Answer> => {
  try {
    return await work;
  } catch (error) {
    model.trigger('syncError', step);
    throw error;
  }
};

/** An action that failed gets a second chance. One without an answer doesn't: the device may have done it. */
async function callLocally(model: DeviceModel, command: string, data: Values): Promise<Values> {
  const call = () => askDevice<Values>('callAction', model.get('udn'), model.eventService, command, { data });
  const again = async (reason: unknown) => {
    if (typeof reason !== 'string') throw reason;
    model.trigger('loseConnection', false);
    await pause(RETRY_PAUSE);
    return call();
  };
  try {
    return await telling(model, 'callActionLocal', call().catch(again)).finally(() =>
      model.trigger('loseConnection', true),
    );
  } catch (error) {
    // The device may be busy with an update.
    window.devicelistEvents?.emit('checkFirmware', { udn: model.get('udn') });
    throw error;
  }
}

async function callRemotely(model: DeviceModel, command: string, data: Values): Promise<Document> {
  const records = [...(window.remoteResult?.querySelectorAll('device') ?? [])];
  const record = records.find(device => textIn(device, 'macAddress') === model.get('macAddress'));
  if (!record || /set/i.test(command)) return post(WIDGET_MESSAGE_PATH, actionMessage(model, command, data));
  const hasReadings = /orlant/i.test(textIn(record, 'modelCode'));
  const readings = hasReadings ? await post(cloudAPI.ORLANT_PARAMS, readingsMessage(record)) : undefined;
  return refuseAbsent(parseXml(answerFrom(record, readings))!);
}

const polling = new WeakMap<DeviceModel, ReturnType<typeof setInterval>>();

interface Change {
  state?: unknown;
  notifyType?: string;
  /** Values by name, or as JSON text with the `value` of each name. */
  attributeList?: Values | string;
}

function readChange({ state, notifyType = '', attributeList }: Change): Values {
  if (!attributeList) return { [notifyType]: state };
  if (typeof attributeList === 'object') return attributeList;
  const members: Record<string, { value: unknown }> = JSON.parse(attributeList);
  return Object.fromEntries(Object.entries(members).map(([name, { value }]) => [name, value]));
}

/** Hears an answer before the promise of it settles. */
type Callback<Answer> = ((answer: Answer) => void) | null | undefined;

async function passing<Answer>(callback: Callback<Answer>, work: Answer | Promise<Answer>): Promise<Answer> {
  const answer = await work;
  callback?.(answer);
  return answer;
}

interface ActionOptions {
  model: DeviceModel;
  command: string;
  data: Values;
  callback?: Callback<Values | Document>;
}

interface BlobOptions {
  model: DeviceModel;
  /** It reads when its name has "get" in it. */
  action: string;
  data: Values;
  /** Hears the kind of filter that was read. */
  callback?: Callback<unknown>;
}

/** Made with the first rule, since it begins with a download. */
const database = once(() => new Database());

const operations = {
  ...bridge,

  /** Finds out where the phone is. Away from home nobody reports changes, so the device is asked again and again. */
  async checkIfRemote(model: DeviceModel): Promise<boolean> {
    model.isRemoteEnabled = await isAway();
    clearInterval(polling.get(model));
    const poll = () => Promise.allSettled([model.fetch()]);
    // The first slow cookers don't report changes at home either.
    if (model.isRemoteEnabled || /rodododo/i.test(model.get('udn')))
      polling.set(model, setInterval(poll, POLLING_PAUSE));
    return model.isRemoteEnabled;
  },

  /** The device's record. Away from home the device list has it already. */
  getBaseDevice: (callback: Callback<Values>, model: DeviceModel): Promise<Values> =>
    passing(callback, model.isRemoteEnabled ? {} : askDevice<Values>('getDevice', model.get('udn'))),

  setDevice: (
    callback: ActionOptions['callback'],
    model: DeviceModel,
    data: Values,
  ): Promise<Values | Document> =>
    devicePlugin.callAction({ model, command: model.setCommand, data, callback }),

  /** Where there is more than one thing to read, the callback hears of each, and the promise has none. */
  async getDevice(
    callback: Callback<Values | Document | SqlRow[]>,
    model: DeviceModel,
    { getBaseDevice = false } = {},
  ): Promise<Values | Document | undefined> {
    model.isRemoteEnabled = await isAway();
    const readState = () => devicePlugin.callAction({ model, command: model.getCommand, data: {}, callback });
    if (!getBaseDevice || (model.isRemoteEnabled && !model.hasRules)) return readState();
    if (!model.hasRules) return devicePlugin.getBaseDevice(callback, model);
    await Promise.all([devicePlugin.getBaseDevice(callback, model), readState()]);
    // The database has logged it, and the device was read all the same.
    devicePlugin.fetchRules(callback, model).catch(() => {});
    return undefined;
  },

  async callAction({ model, command, data, callback }: ActionOptions): Promise<Values | Document> {
    const calling = (await isAway())
      ? telling(model, 'callActionRemote', callRemotely(model, command, data))
      : callLocally(model, command, data);
    return passing<Values | Document>(callback, calling);
  },

  /** Reads or writes the kind of filter, which the device keeps for the app. Nothing in the app needs it. */
  async blobStorage({ model, action, data, callback }: BlobOptions): Promise<Values | Document> {
    const tell = /get/i.test(action) ? callback : undefined;
    if (await isAway()) {
      const message = blobMessage(model, action, data['FilterType']);
      const answer = await telling(model, 'blobStorageRemote', post(WIDGET_MESSAGE_PATH, message));
      const attributes = [...answer.querySelectorAll('attribute')];
      const found = attributes.find(attribute => textIn(attribute, 'name') === 'FilterType');
      tell?.(found && whole(textIn(found, 'value')));
      return answer;
    }
    const answer = await askDevice<Values>(action, model.get('udn'), null, action, { data });
    const { FilterType, filterType } = answer;
    tell?.(Number.isNaN(whole(FilterType)) ? filterType : FilterType);
    return answer;
  },

  sendRemoteMessage(message: string, args: object, callback?: (answer: unknown) => void): void {
    exec(callback, callback, plugins.DALU_SMART_DEVICE, 'sendRemoteMessage', [message, args]);
  },

  /** A device without rules has one empty row. */
  fetchRules: (callback: Callback<SqlRow[]>, model: DeviceModel): Promise<SqlRow[]> =>
    passing(
      callback,
      new Promise<SqlRow[]>((resolve, reject) => {
        database()
          .getRules({ id: model.get('udn'), callback: resolve, errorCallback: reject })
          .catch(reject);
      }),
    ),

  updateRule: (rule: DeviceRule, callback: Callback<void>, model: DeviceModel): Promise<void> =>
    passing(callback, database().updateRule({ id: model.get('udn'), rule })),

  updateWeeklyCalendar: (calendar: string, callback: Callback<Values>, model: DeviceModel): Promise<Values> =>
    passing(
      callback,
      askDevice<Values>(
        'callAction',
        model.get('udn'),
        deviceServices.RULES,
        'UpdateWeeklyCalendar',
        calendar,
      ),
    ),

  /** The rule is stored only when the device has taken the calendar that it runs by. Nothing in the app needs it. */
  async updateRuleAndCalendar(
    rule: DeviceRule,
    calendar: string,
    callback: Callback<void>,
    model: DeviceModel,
  ): Promise<void> {
    try {
      await devicePlugin.updateWeeklyCalendar(calendar, null, model);
      await devicePlugin.updateRule(rule, callback, model);
    } catch (error) {
      tellError(error);
      throw error;
    }
    model.trigger('saveRule');
  },

  /** Follows the device from now on. Resolves when the first changes have been taken over, with the last of them. */
  subscribeDeviceChange: (callback: Callback<Change>, model: DeviceModel): Promise<Change> =>
    new Promise((resolve, reject) => {
      let changes: Values = {};
      let timer: ReturnType<typeof setTimeout>;
      const takeOver = async (last: Change) => {
        const before = new Model({ ...model.attributes });
        model.report(changes);
        changes = {};
        await devicePlugin.checkIfRemote(model);
        await model.saveToCache();
        model.trigger('syncFromSubscription', before, model);
        return passing(callback, last);
      };
      const hear = (change: Change | string) => {
        if (typeof change === 'string') return reject(change);
        Object.assign(changes, readChange(change));
        clearTimeout(timer);
        timer = setTimeout(() => takeOver(change).then(resolve, reject), CHANGES_PAUSE);
      };
      exec(hear, reject, plugins.DALU_SMART_DEVICE, 'subscribeDeviceChange', [model.get('udn')]);
    }),

  /** The shell ends a subscription when it is asked for again by nobody. Nothing in the app needs it. */
  unsubscribeDeviceChange: (model: DeviceModel): void =>
    exec(null, null, plugins.DALU_SMART_DEVICE, 'subscribeDeviceChange', [model.get('udn')]),

  /** The shell of this platform has no screens whose events it could tell. Nothing in the app needs it. */
  subscribeUserEvents(_callback: Callback<string>, _model: DeviceModel): void {},

  /** Nothing in the app needs it. */
  notifyUserEvent(event: string, model?: DeviceModel): void {
    (model ?? devicePlugin).trigger('nativeUserEvent', event);
  },

  /** Nothing in the app needs it. */
  cloudInterface(xml: string, callback: Callback<Document>, { cloudUrl }: DeviceModel): void {
    const asking = async () => {
      if (!cloudUrl) throw new Error('The model has no cloudUrl.');
      return read(await askCloudAt(cloudUrl, await account(), xml));
    };
    asking().then(callback, tellError);
  },

  /** Nothing in the app needs it. */
  async getAuthorizationCode(): Promise<[authCode: string, homeId: string]> {
    const { authCode, homeId } = await account();
    return [authCode, homeId];
  },
};

/** It has events of its own, for those that are about no device. */
export const devicePlugin: typeof operations & Backbone.Events = Object.assign(operations, Backbone.Events);

const askFirmware = async <Answer>(action: string, inBrowser: Answer, args?: unknown[]): Promise<Answer> =>
  hasShell() ? bridge.makeBridgeCall(plugins.FIRMWARE_INTERFACE, action, null, args) : inBrowser;

export const firmwareUpdate = {
  getAvailableRemoteUpdates: (devices: unknown[]) =>
    askFirmware('getAvailableRemoteUpdates', [{ UDN: 'test' }], [devices]),
  getAvailableUpdates: () => askFirmware('getAvailableUpdates', [{ UDN: 'test' }]),
  /** An update takes as long as it takes. */
  doFirmwareUpdate: (): Promise<unknown> =>
    new Promise((resolve, reject) => exec(resolve, reject, plugins.FIRMWARE_INTERFACE, 'doUpdate')),
  /** Nothing in the app needs it. */
  getFirmwareUpdateReleaseNotes: () => askFirmware('getReleaseNotes', 'notes'),
};
