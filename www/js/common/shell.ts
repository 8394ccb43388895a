/**
 * What the shell calls in the page: functions on named holders of the window, and document events.
 *
 * A holder is made once and only ever added to, because several modules hang their callbacks on it.
 */
import { hasShell } from './bridge.ts';

export interface ShellCallbacks {
  smartDevicePlugin: object;
  networkPlugin: object;
  firmwareUpdatePlugin: object;
  sensorEvents: object;
}

declare global {
  interface Window extends Partial<ShellCallbacks> {
    /** Made by the head of every page, before anything is loaded. */
    deviceReady?: Promise<unknown>;
  }
}

/** Adds members to a holder, making it when this is the first module to need it. */
export function answerShell<Members extends object>(name: keyof ShellCallbacks, members: Members): Members {
  window[name] ??= {};
  return Object.assign(window[name], members);
}

/** Reports come as objects or as their text. */
export const readReport = <Report>(given: Report | string): Report =>
  typeof given === 'string' ? JSON.parse(given) : given;

/** The same for lists. "None" may also come as nothing, or as an empty text. */
export const readList = <Item>(given?: Item[] | string | null): Item[] =>
  (given ? readReport(given) : undefined) ?? [];

export type PlatformEvent = 'deviceready' | 'backbutton' | 'pause' | 'resume' | 'online' | 'offline';

/** Who asks for "deviceready" after it came is told at once, and so is a plain browser, which has no shell. */
export function onPlatform(event: PlatformEvent, listener: () => void): void {
  if (event !== 'deviceready') document.addEventListener(event, listener);
  else if (hasShell() && window.deviceReady) window.deviceReady.then(listener);
  else queueMicrotask(listener);
}

/** For what must still go out: the page is left, or the app pauses. Ends with what it answers. */
export function onLeaving(listener: () => void): () => void {
  addEventListener('pagehide', listener);
  document.addEventListener('pause', listener);
  return () => {
    removeEventListener('pagehide', listener);
    document.removeEventListener('pause', listener);
  };
}
