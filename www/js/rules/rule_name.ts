/** The name of the rule under edit, of any kind. */

import { items } from '../../lang/lang.ts';
import { plainText } from '../common/text.ts';
import { make, markup } from '../page/element.ts';
import { problem } from '../page/rows.ts';
import { showEditor } from './editing/draft.ts';
import { draw, startForm, withRecord } from './screens/form.ts';

const LONGEST = 30;

withRecord(record => {
  const input = make('input', {
    id: 'rule_name',
    value: record.RuleName ?? '',
    autocomplete: 'off',
    enterKeyHint: 'done',
    ariaLabel: plainText(items.RuleName),
  });
  const objection = problem('');

  function confirm(): void {
    // Spread into an array, the name is counted by code points, so a simple emoji is one and not
    // two. A default name of 34 passes if left alone, but shortened to 32 it is refused.
    const RuleName = input.value.trim();
    // Some default names are longer.
    const isTooLong = [...RuleName].length > LONGEST && RuleName !== record.RuleName;
    // Whether the objection is hidden also serves as the verdict: only then is the name kept.
    objection.hidden = Boolean(RuleName) && !isTooLong;
    if (objection.hidden) showEditor({ ...record, RuleName });
    else
      objection.replaceChildren(
        markup(isTooLong ? items.TooLongRuleName_Alert : items.EmptyName_AlertMessage),
      );
  }

  const form = make('form', { className: 'prose' }, make('div', { className: 'field' }, input), objection);
  form.addEventListener('submit', event => {
    // The return key submits the form, and the browser would otherwise load the page anew.
    event.preventDefault();
    confirm();
  });
  draw(form);
  startForm({ title: items.RuleName, confirm, cancel: () => showEditor(record) });
  input.focus();
  // Selected, so that typing replaces the old name.
  input.select();
});
