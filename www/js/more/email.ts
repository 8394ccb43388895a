/** The owner's e-mail address, which the shell keeps. */
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';

export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text);

/** Empty when there is none. */
export const readEmail = async (): Promise<string> =>
  (await ask<string | undefined>(plugins.NATIVE_UTIL, actions.PREF_GET_EMAIL)) ?? '';

export const storeEmail = (address: string) => ask(plugins.NATIVE_UTIL, actions.PREF_SET_EMAIL, [address]);
