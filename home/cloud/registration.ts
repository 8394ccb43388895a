/*
 * Answers a registration request with phone records, whose number and home ids follow from a
 * setting. The same setting can instead make the service stay silent or answer with a bare status.
 */
import { writeXml } from '../xml.ts';
import type { CloudAnswer, Known } from './address.ts';

const record = (uniqueId: string, homeId: string) => ({
  smartDeviceId: '40817',
  description: 'Phone',
  uniqueId,
  privateKey: 'simulated',
  status: 'Enabled',
  homeId,
  reUnionKey: '1',
  reUnionKeyTS: '1',
});

/** What the device that was just set up is registered as. One that hasn't joined the home is none. */
export function registration({ settings, devices }: Known): CloudAnswer {
  const records = {
    registered: ['1'],
    homeless: [''],
    two: ['1', '1'],
    mixed: ['', '1'],
    none: [],
  } as Record<string, string[]>;
  const homeIds = records[settings.registration];
  // This has to come before the status is read, since "silent" has no records and would turn into
  // NaN there.
  if (settings.registration === 'silent') return { xml: '', isSilent: true };
  if (!homeIds) return { status: Number(settings.registration), xml: '' };
  const isThere = devices.unpacked.some(({ hasJoined }) => hasJoined);
  // With "mixed", phone-0 gets an empty home id and phone-1 gets "1".
  const smartDevice = isThere ? homeIds.map((id, at) => record(`phone-${at}`, id)) : [];
  return { xml: writeXml({ smartDevices: { smartDevice } }) };
}
