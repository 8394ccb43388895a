/*
 * Routes a page's call to its operation and sends the outcome back to that page. The service name
 * picks a table and the action name an operation in it; the result or the error then goes out
 * under the call's own identifier. Faults from the phone's settings take effect in between, before
 * the operation runs.
 */
import { plugins, type ServiceName } from '../../www/js/common/constants/services.ts';
import { pause, Refusal } from '../faults.ts';
import type { Home } from '../home.ts';
import type { FromPage, Page } from '../phone/page.ts';
import { daluSmartDevice } from './dalu_smart_device.ts';
import { database } from './database.ts';
import { device } from './device.ts';
import { energy } from './energy.ts';
import { firmware, firmwareInterface } from './firmware.ts';
import { browser, moreTab, moreUtil, thermostatAccount } from './more.ts';
import { nativeUtil } from './native_util.ts';
import { app, globalization, networkManager, sharedPreferences, webService } from './phone.ts';
import { ruleDevices } from './rule_devices.ts';
import { rules } from './rules.ts';
import { later, type Service } from './service.ts';
import { setup } from './setup.ts';
import { smartDevice } from './smart_device.ts';
import { smartUi, ui } from './ui.ts';

/**
 * Where tables are spread into one, a later table wins if two share an action name, so a new
 * action must not reuse a name from its neighbours.
 */
const services: Partial<Record<ServiceName, Service>> & Record<string, Service | undefined> = {
  [plugins.APP]: app,
  [plugins.BROWSER]: browser,
  [plugins.DALU_SMART_DEVICE]: daluSmartDevice,
  [plugins.DALU_SMART_UI]: smartUi,
  [plugins.DATABASE]: database,
  [plugins.DEVICE]: { ...device, ...energy, ...rules, ...ruleDevices },
  [plugins.FIRMWARE_INTERFACE]: firmwareInterface,
  [plugins.FIRMWARE_UPDATE]: firmware,
  [plugins.GLOBALIZATION]: globalization,
  [plugins.MORE_TAB]: moreTab,
  [plugins.NATIVE_UTIL]: { ...nativeUtil, ...moreUtil },
  [plugins.NETWORK_MANAGER_PLUGIN]: networkManager,
  [plugins.SETUP]: setup,
  [plugins.SHARED_PREFERENCES]: sharedPreferences,
  [plugins.SMART_DEVICE_PLUGIN]: { ...smartDevice, ...thermostatAccount },
  [plugins.UI]: ui,
  [plugins.WEB_SERVICE]: webService,
};

/** The names come from a page, and "constructor" must find nothing. */
const own = <Value>(table: Record<string, Value> = {}, name: string | number): Value | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;

/** Carries out a page's call. One that comes twice, because the page was being left, is done once. */
export async function carryOut(home: Home, page: Page, { call, ...asked }: FromPage): Promise<void> {
  const { calls, settings } = home.phone;
  // Stands before the first await, so a repeat that arrives during the pause is already known.
  if (!calls.note(call, asked)) return;
  const { service, action, args } = asked;
  const fault = settings.faults[`${service} ${action}`];
  await pause(fault, settings.latency);
  // The operation isn't run either, and the page never gets an answer.
  if (fault === 'silent') return;
  try {
    // Thrown inside the try, so the page gets it like a refusal by the operation itself.
    if (fault === 'refuse') throw new Refusal('refused');
    const operation = own(own(services, service), action);
    if (!operation) throw new Refusal(`${service} has no operation ${action}`);
    // more marks an answer that doesn't close the call.
    const again = (value: unknown) => page.send({ answer: call, value, more: true });
    // await takes plain and promised results alike, and brings a rejected promise to the catch.
    const value = await operation(home, args as never, { page, again });
    if (value !== later) page.send({ answer: call, value });
  } catch (error) {
    // A refusal is an ordinary answer. Other errors are also logged, since they point to a failure
    // in the simulation.
    if (!(error instanceof Refusal)) console.error(error);
    page.send({ answer: call, error: String(error instanceof Error ? error.message : error) });
  }
}
