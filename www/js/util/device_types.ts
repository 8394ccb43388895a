/** What a device's type says about it. Every answer is false for a type that the app doesn't know. */

import { textOf } from '../../lang/lang.ts';
import { daluHeater, ownTypes, partnerTypes } from '../common/constants/device_types.ts';
import { plainText } from '../common/text.ts';

const types = [...ownTypes, ...partnerTypes];
const byRemoteType = (remoteType: string) => types.find(type => type.REMOTE_TYPE === remoteType);

/** The type of a device at home, from the one that the cloud service gives it. */
export const remoteTypeToLocalType = (remoteType: string): string | false =>
  [...types, daluHeater].find(type => type.REMOTE_TYPE === remoteType)?.TYPE ?? false;

export const getDefaultIconPath = (type: string): string | false =>
  ownTypes.find(({ TYPE }) => TYPE === type)?.ICON ?? false;

export const getDefaultIconPathRemote = (remoteType: string): string | false =>
  byRemoteType(remoteType)?.ICON ?? false;

/** A text of the tables as the name of a device, which can't raise the French "MD" of a registered mark. */
export const asName = (text: string): string => plainText(text.replace(/<sup>MD<\/sup>/g, '®'));

export const getDefaultFriendlyName = (remoteType: string): string | false =>
  asName(textOf(byRemoteType(remoteType)?.NAME ?? '') ?? '') || false;
