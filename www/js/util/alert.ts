import { tellPerson } from './popup.ts';

/** `message` is markup. */
export const showAlertMsg = (message: string, id?: string): Promise<unknown> =>
  tellPerson({ id, text: message });
