/*
 * Gives the notice's `try_again` choice its action: starting over.
 */
import { startNotice } from '../page/notice.ts';
import { startOver } from '../util/navigation.ts';

startNotice({ try_again: startOver });
