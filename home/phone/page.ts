import type { Call } from './calls.ts';

/** What the page's end of the bridge sends and gets. */
export type FromPage = Call & { call: string };
export type ToPage =
  | { answer: string; value?: unknown; error?: unknown; more?: boolean }
  | { callback: string; args: unknown[] }
  | { event: string }
  | { overlays: string[] }
  | { browser: { address: string; top: number } | null }
  | { clock: number };

/** One open page of the app, as the shell sees it. */
export interface Page {
  send(message: ToPage): void;
  hearsDevices: boolean;
  /** Where it listens for how a setup goes on. */
  hearSetup?: (event: object) => void;
}

export function readCall(frame: string): FromPage {
  const { call, service, action, args } = JSON.parse(frame);
  const isAction = typeof action === 'string' || typeof action === 'number';
  if (typeof call !== 'string' || typeof service !== 'string' || !isAction || !Array.isArray(args))
    throw new Error('This is no call');
  return { call, service, action, args };
}
