import type { DeviceRecord } from '../../common/device_record.ts';

const parts = ['information', 'properties', 'attributes', 'deviceCapabilities'] as const;

/** Writes news into a record, where everybody who holds it sees them. It has all its parts afterwards. */
export function merge(known: DeviceRecord, news: Partial<DeviceRecord> = {}): DeviceRecord {
  for (const part of parts) known[part] = Object.assign(known[part] ?? {}, news[part]) as never;
  return known;
}

/** Some shells tell only among the properties whether a device is on. */
export function withState<News extends Partial<DeviceRecord>>(news: News): News {
  const { attributes, properties } = news;
  if (attributes?.['binaryState'] === '' && properties && !properties['groupID'])
    attributes['binaryState'] = properties['state'] ?? '';
  return news;
}

/** Gives a record what it lacks, and leaves what it has. */
export function fillIn(known: DeviceRecord, older: Partial<DeviceRecord>): DeviceRecord {
  return merge(known, Object.fromEntries(parts.map(part => [part, { ...older[part], ...known[part] }])));
}
