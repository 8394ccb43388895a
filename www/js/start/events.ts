/** What the shell tells of by itself while a device is being set up. */
import { exec, NoAnswer } from '../common/bridge.ts';
import { plugins } from '../common/constants/services.ts';
import { setupActions } from '../common/constants/setup.ts';
import { timeout } from '../common/constants/timeout.ts';
import { pause } from '../common/pause.ts';
import { setup } from '../common/storage.ts';
import { reportError } from '../util/log.ts';
import { showConnectedToText } from './status.ts';

export type EventName =
  | 'wifi_state_changed'
  /** Ends an attempt to join the home network, with its status. */
  | 'smart_network_stablized'
  | 'check_dalu_after_setup'
  | 'smart_registration';

interface SetupEvent {
  listen: EventName;
  smartString: string;
  SSID?: string;
}

const waiting = new Set<(event: SetupEvent) => void>();

function take(event: SetupEvent | undefined): void {
  if (event?.listen === 'wifi_state_changed') showConnectedToText(event.smartString);
  if (event?.listen === 'smart_network_stablized' && event.SSID) setup.ssid.set(event.SSID);
  if (event) for (const hear of waiting) hear(event);
}

async function start(): Promise<void> {
  exec(null, null, plugins.SETUP, setupActions.ACTION_STOP_SETUP_LISTENERS);
  await pause(100);
  exec(take, reportError, plugins.SETUP, setupActions.ACTION_START_SETUP_LISTENERS);
}

let listening: Promise<void> | undefined;

/** Listens from now on, until the page is left. Whoever waits for an event does this first. */
export const listen = (): Promise<void> => {
  listening ??= start();
  return listening;
};

/** The next word of an event that says something to the point. */
export function hear(name: EventName, isToThePoint: (word: string) => boolean = Boolean): Promise<string> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      waiting.delete(check);
      reject(new NoAnswer(name));
    }, timeout.DEVICE_ANSWER);
    const check = ({ listen, smartString }: SetupEvent) => {
      const word = String(smartString);
      if (listen !== name || !isToThePoint(word)) return;
      clearTimeout(timer);
      waiting.delete(check);
      resolve(word);
    };
    waiting.add(check);
  });
}
