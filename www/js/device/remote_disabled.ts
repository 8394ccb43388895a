import { startNotice, startOver } from '../notice.ts';

startNotice({ try_again: startOver });
