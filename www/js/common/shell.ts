/**
 * What the shell calls in the page: functions on named holders of the window, and document events.
 *
 * A holder is made once and only ever added to, because several modules hang their callbacks on it.
 */
import { hasShell } from './bridge.ts';

export interface ShellCallbacks {
  smartDevicePlugin: object;
  networkPlugin: object;
  sensorEvents: object;
}

declare global {
  interface Window extends Partial<ShellCallbacks> {}
}

/** Adds members to a holder, making it when this is the first module to need it. */
export function answerShell<Members extends object>(name: keyof ShellCallbacks, members: Members): Members {
  window[name] ??= {};
  return Object.assign(window[name], members);
}

export type PlatformEvent = 'deviceready' | 'backbutton' | 'pause' | 'resume' | 'online' | 'offline';

/** A plain browser has no shell to wait for: it is ready at once. */
export function onPlatform(event: PlatformEvent, listener: () => void): void {
  if (event === 'deviceready' && !hasShell()) queueMicrotask(listener);
  else document.addEventListener(event, listener);
}
