import { cloudAPI } from '../../www/js/common/constants/cloud.ts';
import type { Home } from '../home.ts';
import { deviceList } from './device_list.ts';
import { registration } from './registration.ts';

export interface CloudAnswer {
  status?: number;
  xml: string;
  /** The service never answers. */
  isSilent?: boolean;
}

/** The cloud service's addresses, by how they begin. Each gets what follows, and the body that was sent. */
export const cloud: Record<string, (home: Home, rest: string, body: string) => CloudAnswer> = {
  [cloudAPI.LED_DEVICE_LIST]: deviceList,
  [cloudAPI.SMART_SETUP_REGISTRATION]: registration,
};

export function askCloud(
  home: Home,
  path: string,
  authorization: string | undefined,
  body: string,
): CloudAnswer {
  const address = Object.keys(cloud).find(start => path.startsWith(start));
  if (!home.state.cloudAvailable) return { status: 503, xml: '' };
  if (!authorization) return { status: 403, xml: '' };
  return address ? cloud[address]!(home, path.slice(address.length), body) : { status: 404, xml: '' };
}
