import { sites } from '../../lang/settings.ts';
import { loadExternalUrl, startOver } from '../dalu_util.ts';
import { startNotice } from '../page/notice.ts';

startNotice({ try_again: startOver, more_info: () => loadExternalUrl(sites.maker) });
