/** The text that a notification rule sends to the phone. */
import { items } from '../../lang/lang.ts';
import { actions } from '../common/constants/actions.ts';
import { plainText } from '../common/text.ts';
import { make } from '../page/element.ts';
import { nativeUtilPlugin } from '../plugins/index.ts';
import { LONGEST_MESSAGE, messageAsTyped, setMessage } from '../rulebook/model/notification.ts';
import { showAlertMsg } from '../util/alert.ts';
import { reportError } from '../util/log.ts';
import { showEditor } from './editing/draft.ts';
import { draw, startForm, withRecord } from './screens/form.ts';

withRecord(record => {
  const area = make('textarea', {
    id: 'notify_message',
    value: messageAsTyped(record.NotifyMessage || ' '),
    maxLength: LONGEST_MESSAGE,
    rows: 3,
    ariaLabel: plainText(items.Message),
    oninput: grow,
  });

  function grow(): void {
    // Without this the field could grow but not shrink, because `scrollHeight` is never less than
    // the height that the element already has.
    area.style.height = '';
    // `scrollHeight` leaves out the borders, so they are added: 90 + 72 - 70 gives 92px.
    area.style.height = `${area.scrollHeight + area.offsetHeight - area.clientHeight}px`;
  }

  async function confirm(): Promise<unknown> {
    // Trimmed first, so a message of nothing but spaces is refused as empty.
    const typed = area.value.trim();
    if (!typed) return showAlertMsg(items.EmptyMessage_AlertMessage);
    if (typed.length > LONGEST_MESSAGE) return showAlertMsg(items.InvalidMessage_Alert);
    return showEditor(setMessage(record, typed));
  }

  draw(make('div', { className: 'prose' }, make('div', { className: 'field' }, area)));
  startForm({
    title: items.Message,
    label: items.Save,
    confirm,
    // Goes back with the record as it came, without what was typed.
    cancel: () => showEditor(record),
    onDeviceReady: () => nativeUtilPlugin.execute(null, reportError, actions.OPEN_SOFT_KEYBOARD),
  });
  // Measured after drawing, since an element outside the page has no height. Focus needs it in the
  // page too.
  grow();
  area.focus();
});
