import { startNotice, startOver } from '../page/notice.ts';

startNotice({ try_again: startOver });
