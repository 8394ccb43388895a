/** Who gets the energy switch's data. The export page tells the switch. */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { session } from '../common/storage.ts';
import { fillMarkup } from '../common/text.ts';
import { element } from '../page/element.ts';
import { loadUrl } from '../util/navigation.ts';
import { tellPerson } from '../util/popup.ts';
import { isAddress } from './energy/exports.ts';
import { startSettingsPage } from './energy/screen.ts';

const field = element<HTMLInputElement>('export_email');
const back = () => loadUrl(filePath.DEVICE_DATA_EXPORT);

function done(event: Event): void {
  event.preventDefault();
  const { value } = field;
  if (value && !isAddress(value)) {
    tellPerson({
      id: 'email_validation_popup',
      title: items.InvalidEmailAlert,
      text: fillMarkup(items.InvalidEmailMessage, value),
    });
    return;
  }
  session.DATA_EXPORT_EMAIL_ADDRESS.set(value);
  back();
}

field.value = session.DATA_EXPORT_EMAIL_ADDRESS.get() ?? '';
element('recipient').onsubmit = done;
element('set_email_done_btn').onclick = done;
element('set_email_cancel_btn').onclick = back;

startSettingsPage({ title: items.ExportEmail_Title, back });
