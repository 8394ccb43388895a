/*
 * Reads and writes values that the shell keeps, and builds the recovery record on top of them.
 * Reading comes in two kinds: `readPreference` rejects on failure, while `sharedPreferences.get`
 * reports the failure and goes on with the default. The record is kept as three separate
 * preferences, which are written and read in the same order.
 */
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { sharedPreferencesConstants as names } from '../common/constants/preferences.ts';
import { plugins } from '../common/constants/services.ts';
import { sharedPreferencesPlugin } from '../plugins/index.ts';
import { infoLog, reportError } from './log.ts';

/** Fails when the shell can't tell: for those who write back what they make of the value. */
export async function readPreference<Value>(namespace: string, key: string, fallback: Value): Promise<Value> {
  const value = await ask<Value | undefined>(plugins.SHARED_PREFERENCES, actions.GET_PREFERENCE, [
    namespace,
    key,
    fallback,
  ]);
  // Only `undefined` gives way to the default; a stored false, 0 or null is returned as it is.
  return value === undefined ? fallback : value;
}

/** What the shell keeps over runs of the app. A preference that can't be read has its default. */
export const sharedPreferences = {
  // Passes no callbacks to the shell, so the caller isn't told how the write went.
  set: (namespace: string, key: string, value: unknown): void =>
    sharedPreferencesPlugin.execute(null, null, actions.SET_PREFERENCE, [namespace, key, value]),

  get<Value>(namespace: string, key: string, fallback: Value, callback?: (value: Value) => void): void {
    // The `catch` stands before the `then`, so an error thrown by the callback isn't taken for a
    // failed read.
    readPreference(namespace, key, fallback)
      .catch(reportError)
      .then((value = fallback) => callback?.(value as Value));
  },
};

export type RecoveryRecord = [isConsistent: boolean, counter: number, maxRetry: number];

const log = (text: string) => infoLog('dalu_util: ', `appRecoveryMechanism ::  ${text}`);

export const appRecoveryMechanism = {
  setData([flag, counter, maxRetry]: RecoveryRecord): void {
    log(`setData :: FLAG : ${flag}Counter :: ${counter}Max Retry :: ${maxRetry}`);
    sharedPreferences.set(names.APP_RECOVERY, names.APP_RECOVERY_CONSISTENT_FLAG, flag);
    sharedPreferences.set(names.APP_RECOVERY, names.APP_RECOVERY_COUNTER, counter);
    sharedPreferences.set(names.APP_RECOVERY, names.APP_RECOVERY_MAX_RETRY, maxRetry);
  },

  async getData(callback?: (record: RecoveryRecord) => void): Promise<void> {
    // Turns the callback of `get` into a promise, so that the reads can be awaited in turn.
    const read = <Value>(label: string, key: string, fallback: Value) =>
      new Promise<Value>(resolve => sharedPreferences.get(names.APP_RECOVERY, key, fallback, resolve)).then(
        value => {
          log(`getData :: ${label} : ${value}`);
          return value;
        },
      );
    const flag = await read('FLAG', names.APP_RECOVERY_CONSISTENT_FLAG, false);
    const counter = await read('counter', names.APP_RECOVERY_COUNTER, 0);
    const maxRetry = await read('maxRetry', names.APP_RECOVERY_MAX_RETRY, 0);
    // Each value falls back on its own: with true and 3 stored and the counter refused, the record
    // is [true, 0, 3].
    callback?.([flag, counter, maxRetry]);
  },
};
