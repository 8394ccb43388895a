import { reportError } from '../util/log.ts';
import { askPerson } from '../util/popup.ts';
import { cancelSetup } from './after_setup.ts';
import { tryAgain } from './leave.ts';
import { stopWorking } from './status.ts';

/**
 * Runs a step of a setup. One that gets no good answer ends in a message: the person starts over, which
 * goes on where the setup stopped, or gives it up.
 */
export async function runStep(step: () => Promise<void>): Promise<void> {
  try {
    await step();
  } catch (error) {
    reportError(error);
    stopWorking();
    if ((await askPerson('network_failure_popup')) !== 'again') return cancelSetup();
    tryAgain();
  }
}
