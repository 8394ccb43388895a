/** What stands between a person and the way out of a page: work that a page load would end, and popups. */
import { progress } from '../util/progress.ts';

/** Nothing can be tapped until the work has ended. */
export async function busy<Result>(work: () => Promise<Result>): Promise<Result> {
  document.body.inert = true;
  progress.show();
  try {
    return await work();
  } finally {
    progress.hide();
    document.body.inert = false;
  }
}

/** For `back`: an open popup is answered with "cancel" instead, and a page that is `busy` stays. */
export const stepBack = (leave: () => unknown) => (): void => {
  const popup = document.querySelector<HTMLDialogElement>('dialog.popup[open]');
  if (popup) popup.close('cancel');
  else if (!document.body.inert) leave();
};
