/** Messages about an energy plug's data. Only the status of the answer tells whether one was taken. */

import { exportsOf, orlant } from '../devices/orlant.ts';
import { Refusal } from '../faults.ts';
import { textIn, writeXml } from '../xml.ts';
import type { CloudAnswer, Known } from './address.ts';
import { isOnLine, macOf } from './device_list.ts';
import { messageName } from './messages.ts';

export function energyMessage({ devices }: Known, _rest: string, body: string): CloudAnswer {
  // Both are trimmed because the search below compares them exactly.
  const [pluginId, macAddress] = ['recipientId', 'macAddress'].map(name => textIn(body, name).trim());
  const name = messageName(body);
  const device = devices.all.find(
    one => one.kind === orlant && one.record.information.pluginID === pluginId && macOf(one) === macAddress,
  );
  // An unknown plug or message gets 400 before reachability is looked at, so 502 always means a
  // known plug that is off line or not listening.
  if (!device || !['getDataExportInfo', 'scheduleDataExport'].includes(name)) return { status: 400, xml: '' };
  if (!isOnLine(devices, device) || !device.isListening) return { status: 502, xml: '' };
  try {
    const field = (field: string) => textIn(textIn(body, 'content'), field);
    // Scheduling comes before the answer is built, so that the exports listed below are read after
    // the change.
    if (name === 'scheduleDataExport')
      device.act({ emailAddress: field('emailAddress'), dataExportType: field('dataExportType') });
    return { xml: writeXml({ plugins: { plugin: { applianceConsumption: exportsOf(device) } } }) };
  } catch (error) {
    // Values that the device refuses become an answer of 400; any other error goes on to the
    // caller.
    if (error instanceof Refusal) return { status: 400, xml: '' };
    throw error;
  }
}
