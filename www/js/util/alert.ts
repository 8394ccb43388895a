import { items } from '../../lang/lang.ts';
import { tellPerson } from '../page/popup.ts';

/** `message` is markup. */
export const showAlertMsg = (message: string, id?: string): Promise<unknown> =>
  tellPerson({ id, text: message, buttons: { ok: items.AlertOK } });
