import { items } from '../../lang/lang.ts';
import { actions } from '../common/constants/actions.ts';
import { nativeUtilPlugin } from '../plugins/index.ts';

/** The shell's own spinner, drawn over the whole app. It would outlive the page, and the next one knows nothing of it. */
export const progress = {
  show(): void {
    addEventListener('pagehide', progress.hide);
    nativeUtilPlugin.execute(null, null, actions.SHOW_PROGRESS);
  },
  hide(): void {
    removeEventListener('pagehide', progress.hide);
    nativeUtilPlugin.execute(null, null, actions.HIDE_PROGRESS);
  },
};

/** The shell's cover, for while a page isn't ready for taps. */
export const splash = {
  show: (): void => nativeUtilPlugin.execute(null, null, actions.SHOW_SPLASH_ON_LOADING),
  hide: (): void => nativeUtilPlugin.execute(null, null, actions.HIDE_SPLASH_ON_LOADING),
};

/** The overlay that the shell shows while rules are being fetched or saved. */
export const showModal = (text = items.RULE_STATUS_REFRESHING_DB): void =>
  nativeUtilPlugin.execute(null, null, actions.SHOW_RULE_PROGRESS, ['', text]);

export const hideModal = (): void => nativeUtilPlugin.execute(null, null, actions.HIDE_RULE_PROGRESS);

/** Shows the shell's spinner for as long as the work takes. */
export function withProgress<Result>(work: Promise<Result>): Promise<Result> {
  progress.show();
  return work.finally(progress.hide);
}
