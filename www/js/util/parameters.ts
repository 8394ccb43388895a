import { textOf } from '../../lang/lang.ts';
import { settings } from '../common/settings.ts';
import { setText, type Value } from '../common/text.ts';
import { infoLog, TAG } from './log.ts';

/** Shows the text that the element's key names, with its slots filled. */
export function replaceParameters(element: Element, parameters: readonly Value[]): void {
  const key = element.getAttribute('_key');
  const template = key && textOf(key);
  if (!key) infoLog(TAG, "Component does not have '_key' attribute");
  else if (!template) infoLog(TAG, `Template is not found for key: ${key}`);
  else setText(element, template, ...parameters);
}

export const isProductionBuild = (): boolean => settings.environment === 'production';

/** The address that links the web-automation service to this home. */
export function get_ifttt_url(pin: string): string {
  const template = textOf(isProductionBuild() ? 'ifttt_URL' : 'staging_ifttt_URL') ?? '';
  return template.split('@@@').join(encodeURIComponent(pin));
}
