import { textOf } from '../../lang/lang.ts';
import { daluHeater, ownTypes, partnerTypes } from '../common/constants/device_types.ts';
import { asName } from '../util/device_types.ts';

const types = [...ownTypes, ...partnerTypes];

const byRemoteType = (remoteType: string) => types.find(type => type.REMOTE_TYPE === remoteType);

/** The type of a device at home, from the one that the cloud service gives it. */
export const remoteTypeToLocalType = (remoteType: string): string | false =>
  [...types, daluHeater].find(type => type.REMOTE_TYPE === remoteType)?.TYPE ?? false;

export const getDefaultIconPath = (type: string): string | false =>
  ownTypes.find(({ TYPE }) => TYPE === type)?.ICON ?? false;

export const getDefaultIconPathRemote = (remoteType: string): string | false =>
  byRemoteType(remoteType)?.ICON ?? false;

export const getDefaultFriendlyName = (remoteType: string): string | false =>
  asName(textOf(byRemoteType(remoteType)?.NAME ?? '') ?? '') || false;
