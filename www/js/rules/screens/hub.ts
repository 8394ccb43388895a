/** What the list and the chooser have in common: every way through the rule pages ends on one of them. */

import { filePath } from '../../common/pages.ts';
import { make, picture } from '../../page/element.ts';
import { hasRules, ruleSession } from '../../rulebook/store/storage.ts';
import { clearEdit } from '../editing/draft.ts';

export function arrive(): void {
  clearEdit();
  // Or the next save away from home would end on the chooser.
  ruleSession.RULES_REMOTE_MODE.set('false');
}

export const hubPage = (): string => (hasRules() ? filePath.ENABLED_RULES : filePath.CREATE_RULE);

/** For a page that has nothing to list. */
export const emptyNotice = (iconName: string, ...content: HTMLElement[]): HTMLElement =>
  make('div', { className: 'notice' }, picture(iconName), ...content);
