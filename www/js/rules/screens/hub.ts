/** What the list and the chooser have in common: every way through the rule pages ends on one of them. */

import { items } from '../../../lang/lang.ts';
import { filePath } from '../../common/pages.ts';
import { button, make, markup, picture } from '../../page/element.ts';
import { hasRules, ruleSession } from '../../rulebook/store/storage.ts';
import { clearEdit } from '../editing/draft.ts';

export function arrive(): void {
  clearEdit();
  // Or the next save away from home would end on the chooser.
  ruleSession.RULES_REMOTE_MODE.set('false');
}

export const hubPage = (): string => (hasRules() ? filePath.ENABLED_RULES : filePath.CREATE_RULE);

/** For a list that can't be had, or not all of it, which doesn't mean that there is no more. */
export const retryNotice = (text: string, retry: () => unknown): HTMLElement =>
  make(
    'div',
    { className: 'prose unlisted', role: 'alert' },
    make('p', {}, markup(text)),
    button(items.TryAgain, retry),
  );

/** For a page that has nothing to list. */
export const emptyNotice = (iconName: string, ...content: HTMLElement[]): HTMLElement =>
  make('div', { className: 'notice' }, picture(iconName), ...content);
