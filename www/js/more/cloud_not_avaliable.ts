/*
 * Offers two ways on from a notice: starting over, or the maker's site.
 */
import { sites } from '../../lang/settings.ts';
import { startNotice } from '../page/notice.ts';
import { loadExternalUrl, startOver } from '../util/navigation.ts';

startNotice({ try_again: startOver, more_info: () => loadExternalUrl(sites.maker) });
