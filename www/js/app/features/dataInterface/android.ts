/**
 * One way to a device, wherever the phone is: through the shell at home, and through the cloud service away
 * from home.
 */
import { ask, exec, hasShell } from '../../../common/bridge.ts';
import { account, askCloud } from '../../../common/cloud.ts';
import { cloudAPI, WIDGET_MESSAGE_PATH } from '../../../common/constants/cloud.ts';
import { isRemote } from '../../../common/constants/network.ts';
import { deviceServices, plugins } from '../../../common/constants/services.ts';
import type { SqlRow } from '../../../common/database.ts';
import { parseXml } from '../../../common/xml.ts';
import { events } from '../../imra/ext/mediator.ts';
import { Model } from '../../plugins/view.overrides.ts';
import { getNetworkType, isRemoteEnabled } from '../bridge/app.ts';
import { type DeviceRule, database } from '../database/sqlite-notIos.ts';
import { actionMessage, answerFrom, blobMessage, readingsMessage, textIn } from './cloud_messages.ts';
import type { DeviceModel, Values } from './device_model.ts';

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
  const answer = await ask<Answer | string>(plugins.DALU_SMART_DEVICE, action, args);
  if (typeof answer === 'string') throw answer;
  return answer;
}

async function post(path: string, message: string): Promise<Document> {
  const response = await askCloud(path, await account(), message);
  const answer = response.ok ? parseXml(await response.text()) : null;
  if (!answer) throw new Error(`The cloud service answered ${response.status}.`);
  return refuseAbsent(answer);
}

/** The status 3 says that the device can't be reached. */
function refuseAbsent(answer: Document): Document {
  if (Number.parseInt(textIn(answer, 'status'), 10) === 3) throw answer;
  return answer;
}

const isAway = async (): Promise<boolean> => {
  const [hasAccess, network] = await Promise.all([isRemoteEnabled(), getNetworkType()]);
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

/** A device that doesn't answer gets a second chance. */
async function callLocally(model: DeviceModel, command: string, data: Values): Promise<Values> {
  const call = () => askDevice<Values>('callAction', model.get('udn'), model.eventService, command, { data });
  try {
    return await call().catch(async () => {
      model.trigger('loseConnection', false);
      await new Promise(resolve => setTimeout(resolve, RETRY_PAUSE));
      return call();
    });
  } catch (error) {
    // The device may be busy with an update.
    window.devicelistEvents?.emit('checkFirmware', { udn: model.get('udn') });
    throw error;
  } finally {
    model.trigger('loseConnection', true);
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

export const devicePlugin = {
  /** Finds out where the phone is. Away from home nobody reports changes, so the device is asked again and again. */
  async checkIfRemote(model: DeviceModel): Promise<boolean> {
    model.isRemoteEnabled = await isAway();
    clearInterval(polling.get(model));
    // The first slow cookers don't report changes at home either.
    if (model.isRemoteEnabled || /rodododo/i.test(model.get('udn')))
      polling.set(
        model,
        setInterval(() => model.fetch(), POLLING_PAUSE),
      );
    return model.isRemoteEnabled;
  },

  /** The device's record. Away from home the device list has it already. */
  getBaseDevice: async (model: DeviceModel): Promise<Values> =>
    model.isRemoteEnabled ? {} : askDevice('getDevice', model.get('udn')),

  setDevice: (model: DeviceModel, data: Values) =>
    devicePlugin.callAction({ model, command: model.setCommand, data }),

  async getDevice(model: DeviceModel, { getBaseDevice = false } = {}): Promise<Values | Document | SqlRow[]> {
    model.isRemoteEnabled = await isAway();
    const readState = () => devicePlugin.callAction({ model, command: model.getCommand, data: {} });
    if (!getBaseDevice || (model.isRemoteEnabled && !model.hasRules)) return readState();
    if (!model.hasRules) return devicePlugin.getBaseDevice(model);
    await Promise.all([devicePlugin.getBaseDevice(model), readState()]);
    return devicePlugin.fetchRules(model);
  },

  async callAction(options: {
    model: DeviceModel;
    command: string;
    data: Values;
  }): Promise<Values | Document> {
    const { model, command, data } = options;
    return (await isAway())
      ? telling(model, 'callActionRemote', callRemotely(model, command, data))
      : telling(model, 'callActionLocal', callLocally(model, command, data));
  },

  /** Reads or writes the kind of filter, which the device keeps for the app. */
  async blobStorage({
    model,
    action,
    data,
  }: {
    model: DeviceModel;
    action: string;
    data: Values;
  }): Promise<unknown> {
    if (await isAway()) {
      const message = blobMessage(model, action, data['FilterType']);
      const answer = await telling(model, 'blobStorageRemote', post(WIDGET_MESSAGE_PATH, message));
      const attributes = [...answer.querySelectorAll('attribute')];
      const found = attributes.find(attribute => textIn(attribute, 'name') === 'FilterType');
      return found && Number.parseInt(textIn(found, 'value'), 10);
    }
    const answer = await askDevice<Values>(action, model.get('udn'), null, action, { data });
    const { FilterType, filterType } = answer;
    return Number.isNaN(Number.parseInt(String(FilterType), 10)) ? filterType : FilterType;
  },

  sendRemoteMessage: (message: string, args: object): Promise<unknown> =>
    ask(plugins.DALU_SMART_DEVICE, 'sendRemoteMessage', [message, args]),

  fetchRules: (model: DeviceModel): Promise<SqlRow[]> => database.getRules(model.get('udn')),

  updateRule: (model: DeviceModel, rule: DeviceRule): Promise<void> =>
    database.updateRule(model.get('udn'), rule),

  updateWeeklyCalendar: (model: DeviceModel, calendar: string): Promise<Values> =>
    askDevice('callAction', model.get('udn'), deviceServices.RULES, 'UpdateWeeklyCalendar', calendar),

  /** The rule is stored only when the device has taken the calendar that it runs by. */
  async updateRuleAndCalendar(model: DeviceModel, rule: DeviceRule, calendar: string): Promise<void> {
    try {
      await devicePlugin.updateWeeklyCalendar(model, calendar);
      await devicePlugin.updateRule(model, rule);
      model.trigger('saveRule');
    } catch (error) {
      events.emit('error', error);
    }
  },

  /** Follows the device from now on. Resolves when the first changes have been taken over. */
  subscribeDeviceChange: (model: DeviceModel): Promise<void> =>
    new Promise((resolve, reject) => {
      let changes: Values = {};
      let timer: ReturnType<typeof setTimeout>;
      const takeOver = async () => {
        const before = new Model({ ...model.attributes });
        model.set(changes);
        changes = {};
        await devicePlugin.checkIfRemote(model);
        await model.saveToCache();
        model.trigger('syncFromSubscription', before, model);
      };
      const hear = (change: Change | string) => {
        if (typeof change === 'string') return reject(change);
        Object.assign(changes, readChange(change));
        clearTimeout(timer);
        timer = setTimeout(() => takeOver().then(resolve, reject), CHANGES_PAUSE);
      };
      exec(hear, reject, plugins.DALU_SMART_DEVICE, 'subscribeDeviceChange', [model.get('udn')]);
    }),

  /** The shell ends a subscription when it is asked for again by nobody. */
  unsubscribeDeviceChange: (model: DeviceModel): void =>
    exec(null, null, plugins.DALU_SMART_DEVICE, 'subscribeDeviceChange', [model.get('udn')]),

  notifyUserEvent: (event: string, model: DeviceModel): void => {
    model.trigger('nativeUserEvent', event);
  },
};

const askFirmware = async <Answer>(
  action: string,
  inBrowser: Answer,
  args: unknown[] = [],
): Promise<Answer> => (hasShell() ? ask(plugins.FIRMWARE_INTERFACE, action, args) : inBrowser);

export const firmwareUpdate = {
  getAvailableRemoteUpdates: (devices: unknown[]) =>
    askFirmware('getAvailableRemoteUpdates', [{ UDN: 'test' }], [devices]),
  getAvailableUpdates: () => askFirmware('getAvailableUpdates', [{ UDN: 'test' }]),
  doFirmwareUpdate: () => askFirmware('doUpdate', undefined),
  getFirmwareUpdateReleaseNotes: () => askFirmware('getReleaseNotes', 'notes'),
};
