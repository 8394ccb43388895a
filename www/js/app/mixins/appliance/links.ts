import { exec, hasShell } from '../../../common/bridge.ts';
import { actions } from '../../../common/constants/actions.ts';
import { plugins } from '../../../common/constants/services.ts';
import { settings } from '../../../common/settings.ts';

/** Texts name a site and a path, "__maker__/help": where the sites are is a setting. */
export const siteLink = (link: string): string =>
  link.replace(/^__(\w+?)__/, (slot, site) => (settings.sites as Record<string, string>)[site] ?? slot);

/** Opens a web page outside the app, and nothing that isn't one. */
export function openOutside(link: string, windowName: string): void {
  const address = siteLink(link);
  if (!/^https?:\/\//i.test(address)) console.warn('This is no web address:', address);
  else if (hasShell()) exec(null, null, plugins.APP, actions.OPEN_OUTSIDE, [address, { openExternal: true }]);
  else window.open(address, windowName, 'noopener');
}
