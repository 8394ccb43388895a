import { textOf } from '../../lang/lang.ts';
import { setText, type Value } from '../common/text.ts';
import { infoLog, TAG } from '../util/log.ts';

/** Shows the text that the element's key names, with its slots filled. */
export function replaceParameters(element: Element, parameters: readonly Value[]): void {
  const key = element.getAttribute('_key');
  const template = key && textOf(key);
  if (!key) infoLog(TAG, "Component does not have '_key' attribute");
  else if (!template) infoLog(TAG, `Template is not found for key: ${key}`);
  else setText(element, template, ...parameters);
}
