import { textOf } from '../../lang/lang.ts';
import { settings } from '../common/settings.ts';

export const isProductionBuild = (): boolean => settings.environment === 'production';

/** The address that links the web-automation service to this home. */
export function get_ifttt_url(pin: string): string {
  const template = textOf(isProductionBuild() ? 'ifttt_URL' : 'staging_ifttt_URL') ?? '';
  return template.split('@@@').join(encodeURIComponent(pin));
}
