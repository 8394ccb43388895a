import { sites } from '../../lang/settings.ts';
import { startNotice, startOver } from '../page/notice.ts';
import { loadExternalUrl } from '../util/navigation.ts';

startNotice({ try_again: startOver, more_info: () => loadExternalUrl(sites.maker) });
