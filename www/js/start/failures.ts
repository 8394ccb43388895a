/** Why a setup doesn't go on, and what the person can do then. */
import { items } from '../../lang/lang.ts';
import { clearSetup } from '../common/storage.ts';
import { setMarkup } from '../common/text.ts';
import { element } from '../page/element.ts';
import { askPerson } from '../util/popup.ts';
import { loadIndexPage } from './leave.ts';
import { setStatus, stopWorking } from './status.ts';

/**
 * Waits with a message on the page, above the buttons that lead on from there, for the phone to get to
 * another network. The setup goes on then where it stopped.
 */
export function waitWith(status: string): void {
  stopWorking();
  setStatus(status);
  element('way_on').hidden = false;
  document.addEventListener('networkReturned', loadIndexPage);
}

/** Ends the setup with a message. What follows begins afresh. */
export function endWith(status: string): void {
  clearSetup();
  waitWith(status);
}

async function showRemoteStatus(text: string, footer: string, header = ''): Promise<string> {
  stopWorking();
  for (const id of ['remote_setup_failure_footer', 'remote_setup_success_footer'])
    element(id).hidden = id !== footer;
  element('remote_status_header').hidden = !header;
  element('remote_status_header').textContent = header;
  setMarkup(element('remote_status_body'), text);
  return askPerson('remote_status_popup');
}

/** Tells why remote access isn't on. Answers when the person has read it. */
export const tellRemoteFailure = (text: string): Promise<string> =>
  showRemoteStatus(text, 'remote_setup_success_footer');

/** Whether the person wants to try registering the device again. */
export const offerRetry = async (): Promise<boolean> =>
  (await showRemoteStatus(
    items.errorRemoteAccessFailed,
    'remote_setup_failure_footer',
    'Remote Access Enable',
  )) === 'again';
