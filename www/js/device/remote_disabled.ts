import { startOver } from '../dalu_util.ts';
import { startNotice } from '../page/notice.ts';

startNotice({ try_again: startOver });
