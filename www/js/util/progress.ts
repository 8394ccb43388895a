import { actions } from '../common/constants/actions.ts';
import { devicePlugin, nativeUtilPlugin } from '../plugins/index.ts';
import { reportError } from './log.ts';

/** The shell's own spinner, drawn over the whole app. */
export const progress = {
  show: (): void => nativeUtilPlugin.execute(null, null, actions.SHOW_PROGRESS),
  hide: (): void => nativeUtilPlugin.execute(null, null, actions.HIDE_PROGRESS),
};

/** Hides the overlay that the shell shows while rules are being saved. */
export const hideModal = (): void => nativeUtilPlugin.execute(null, null, actions.HIDE_RULE_PROGRESS);

export const CloneDB = {
  DEFAULT_DB_PATH: 'databases/pluginrules2.db',
  DEFAULT_CLONED_DB_PATH: 'databases/pluginrules2_clone.db',
} as const;

/** Copies the rules database before an edit, so that a failed save can be undone. */
export function cloneDB(): void {
  const fail = (error: unknown) => {
    reportError(error);
    hideModal();
  };
  devicePlugin.execute(hideModal, fail, actions.CLONE_DB, [
    CloneDB.DEFAULT_DB_PATH,
    CloneDB.DEFAULT_CLONED_DB_PATH,
  ]);
}
