/** Tells the page once that both the platform and the document are ready, in whichever order they came. */

import { infoLog } from './common/log.ts';
import { onPlatform } from './common/shell.ts';

const platform = new Promise<void>(resolve => onPlatform('deviceready', resolve));
const parsed = new Promise<void>(resolve => {
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', () => resolve());
  else resolve();
});

/** For modules that may have missed the event, because they waited for their texts. */
export const frameworksLoaded = Promise.all([platform, parsed]).then(() => {
  document.dispatchEvent(new Event('dalu-frameworks-loaded', { bubbles: true, cancelable: true }));
  infoLog('ready', 'frameworks are ready');
});
