/** Offers of firmware: from the answer of a search to their release notes, and to what starts them. */
import { omit, uniq } from 'underscore';
import type {
  Answer,
  AnswerEntry,
  RequestEntry,
} from '../../../js/app/libs/bridgePlugins/firmwareUpdatePlugin.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';
import type { ReleaseNote } from '../../../js/common/storage.ts';
import { escapeMarkup } from '../../../js/common/text.ts';
import type { FirmwareUpdateRecord, Records } from './records.ts';

export const requestEntry = ({ information, properties }: DeviceRecord): RequestEntry => ({
  uniqueId: information.udn,
  modelCode: information.modelCode,
  firmwareVersion: properties['firmwareVersion'],
  hwVersion: information['hwVersion'] || 'v1',
  macAddress: information.mac,
  productType: information.productType,
});

/** The devices for which there is firmware. Throws when the answer can't be read. */
export function readAnswer(given: Answer | string): { entries: AnswerEntry[]; errors: unknown[] } {
  const answer: Answer = typeof given === 'string' ? JSON.parse(given) : given;
  const entries = (answer.updates ?? answer).daluDeviceFirmwares ?? [];
  return { entries: entries.filter(({ firmwares }) => firmwares?.length), errors: answer.errors ?? [] };
}

/** Some notes have the three bytes of their bullet as three characters. */
const BULLET = /(?:^|\n)\s*(?:•|\u00e2\u0080\u00a2)/;

function asMarkup(notes: string | undefined): string {
  const [heading = '', ...items] = escapeMarkup(notes ?? '')
    .split(BULLET)
    .map(text => text.trim());
  return items.length ? `${heading}<ul>${items.map(item => `<li>${item}</li>`).join('')}</ul>` : heading;
}

/** In the order in which the models first appear. */
const byModel = (records: Records): FirmwareUpdateRecord[][] =>
  uniq(records.map(({ modelCode }) => modelCode)).map(model =>
    records.filter(({ modelCode }) => modelCode === model),
  );

export const notesOf = (offers: Records): ReleaseNote[] =>
  byModel(offers).map(records => {
    const { modelCode = '', productType: type, releaseNotes, timestamp } = records[0]!;
    const productType = (type || modelCode).replace(/^socket$/, 'switch');
    const names = records.map(({ defaultFriendlyName }) => defaultFriendlyName).filter(Boolean);
    return {
      modelCode,
      productType,
      releaseNotes: asMarkup(releaseNotes),
      displayName: names.at(-1) ?? productType,
      wasDiscovered: records.some(({ wasDiscovered }) => wasDiscovered),
      timestamp,
    };
  });

const setUpdatePayload = (record: FirmwareUpdateRecord) => ({
  ...omit(record, 'models', 'tags', 'reported'),
  delayStart: 0,
});

/** Bulbs come first, and those of one model in one entry. */
export const payloadOf = (offers: Records) => [
  ...byModel(offers.filter(({ bridgeUDN }) => bridgeUDN)).map(bulbs =>
    setUpdatePayload({ ...bulbs[0]!, udn: bulbs.map(({ udn }) => udn).join(',') }),
  ),
  ...offers.filter(({ bridgeUDN }) => !bridgeUDN).map(setUpdatePayload),
];
