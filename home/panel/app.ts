/*
 * Offers buttons that send phone events to the home, and one that restarts the app in its frame.
 */
import { html } from 'lit';
import { button, element } from './controls.ts';
import { pull } from './remote.ts';

/** What the app keeps for a session ends with it. */
export function restartApp(): void {
  // Emptied before the page loads again, so that it starts without the old session.
  sessionStorage.clear();
  element<HTMLIFrameElement>('app').contentWindow?.location.replace('/index.html');
}

const event = (event: string) => () => pull('POST', '/event', { event });

export const phoneButtons = html`
  ${button('Back', event('backbutton'))} ${button('Leave app', event('pause'))}
  ${button('Return', event('resume'))} ${button('Restart app', restartApp)}
`;
