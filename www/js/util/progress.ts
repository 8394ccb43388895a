import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { nativeUtilPlugin } from '../plugins/index.ts';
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
  const paths = [CloneDB.DEFAULT_DB_PATH, CloneDB.DEFAULT_CLONED_DB_PATH];
  ask(plugins.DEVICE, actions.CLONE_DB, paths).catch(reportError).then(hideModal);
}
