import { items } from '../../lang/lang.ts';
import { actions } from '../common/constants/actions.ts';
import { nativeUtilPlugin } from '../plugins/index.ts';

/** The shell draws it over the whole app, so it goes at the latest with its page: the next one knows nothing of it. */
function overlay(showing: string, hiding: string) {
  function hide(): void {
    removeEventListener('pagehide', hide);
    nativeUtilPlugin.execute(null, null, hiding);
  }
  function show(...args: string[]): void {
    addEventListener('pagehide', hide);
    nativeUtilPlugin.execute(null, null, showing, args);
  }
  return { show, hide };
}

/** A plain spinner. */
export const progress = overlay(actions.SHOW_PROGRESS, actions.HIDE_PROGRESS);

/** A cover, for while a page isn't ready for taps. */
export const splash = overlay(actions.SHOW_SPLASH_ON_LOADING, actions.HIDE_SPLASH_ON_LOADING);

const ruleProgress = overlay(actions.SHOW_RULE_PROGRESS, actions.HIDE_RULE_PROGRESS);

/** What the shell shows while rules are being fetched or saved. */
export const showModal = (text = items.RULE_STATUS_REFRESHING_DB): void => ruleProgress.show('', text);
export const hideModal = ruleProgress.hide;

/** Shows the shell's spinner for as long as the work takes. */
export function withProgress<Result>(work: Promise<Result>): Promise<Result> {
  progress.show();
  return work.finally(progress.hide);
}
