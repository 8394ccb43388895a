import { sites } from '../../lang/settings.ts';
import * as daluUtil from '../dalu_util.ts';
import { startNotice, startOver } from '../page/notice.ts';

startNotice({ try_again: startOver, more_info: () => daluUtil.loadExternalUrl(sites.maker) });
