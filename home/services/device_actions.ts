/** The shell's older way to a device: each action is answered by the call itself, and a text is an error. */
import { WIDGET_MESSAGE_PATH } from '../../www/js/common/constants/cloud.ts';
import { AUTH_CODE } from '../cloud/address.ts';
import { weeklyDays } from '../cloud/messages.ts';
import { Blobs } from '../devices/blobs.ts';
import { asAttributes, asTexts, type Device, type Values } from '../devices/device.ts';
import type { Home } from '../home.ts';
import type { Page } from '../phone/page.ts';
import { textIn } from '../xml.ts';
import { later, type Service } from './service.ts';
import { reach } from './smart_device.ts';

/**
 * An action whose name starts with Set changes the device and has it report before the values are
 * read, so a save is answered with the values that it led to. Any other action just reads. If
 * reach fails, nothing is changed and the caller gets its error.
 */
export async function callStateAction(
  home: Home,
  udn: string,
  action: string,
  data: object,
): Promise<Values> {
  const device = await reach(home, { udn });
  if (action.startsWith('Set')) {
    device.obey(asAttributes(data));
    device.report();
  }
  return device.values;
}

export async function updateWeeklyCalendar(home: Home, udn: string, xml: string): Promise<object> {
  const device = await reach(home, { udn });
  // The list has one entry for each of weeklyDays, in that order, so the position tells the day.
  home.rules.keeperOf(device).setWeek(
    udn,
    weeklyDays.map(day => textIn(xml, day)),
  );
  return {};
}

/** How each page ends its subscription to a device. */
const subscriptions = new WeakMap<Page, Map<Device, () => void>>();

type BlobCall = [udn: string, service: null, action: string, sent: { data: object }];

export const deviceActions: Service = {
  getDevice: async (home, [udn]: [string]) => (await reach(home, { udn })).record,

  GetBlobStorage: async (home, [udn]: BlobCall) => (await reach(home, { udn })).part(Blobs).values,

  // Values are merged: a blob that data doesn't name keeps its value, and the answer holds all of
  // them.
  SetBlobStorage: async (home, [udn, , , { data }]: BlobCall) =>
    Object.assign((await reach(home, { udn })).part(Blobs).values, asTexts(data)),

  /** One answer for each value that changes. Asking again ends it. */
  subscribeDeviceChange: (home, [udn]: [string], { page, again }) => {
    const device = home.devices.find(udn);
    const ends = subscriptions.get(page) ?? new Map<Device, () => void>();
    subscriptions.set(page, ends);
    ends.get(device)?.();
    // delete tells whether there was a subscription. The first call finds none and subscribes, the
    // second ends it and answers undefined, the third subscribes anew.
    if (ends.delete(device)) return undefined;
    // Compares with the values before the change: from a=1, b=0 to a=1, b=1 only b is sent.
    const tell = (before: Values) => {
      for (const [notifyType, state] of Object.entries(device.values))
        if (state !== before[notifyType]) again({ notifyType, state });
    };
    device.on('changed', tell);
    // off must get the very function that on got, so the closure keeps it.
    ends.set(device, () => device.off('changed', tell));
    // Keeps carryOut from sending a closing answer; the values go out through again.
    return later;
  },

  sendRemoteMessage: (home, [message]: [string]) =>
    home.cloud.ask(WIDGET_MESSAGE_PATH, AUTH_CODE, message).xml,
};
