/**
 * The only door to the phone's native shell.
 *
 * The shell puts `nativeBridge` on the window before any script of ours runs.
 * Without it the app is in a plain browser, where every call counts as done.
 */
import type { ServiceName } from './constants/services.ts';

export type Succeed = (answer: never) => void;
export type Fail = (reason: unknown) => void;

export interface NativeBridge {
  exec(
    success: (answer: unknown) => void,
    error: Fail,
    service: string,
    action: string | number,
    args: unknown[],
  ): void;
}

declare global {
  interface Window {
    nativeBridge?: NativeBridge;
  }
}

export const hasShell = (): boolean => Boolean(window.nativeBridge);

/** For a page of made-up devices: from now on it is in a plain browser, and nothing that it does reaches a home. */
export function leaveShell(): void {
  window.nativeBridge = undefined;
}

/** One call with callbacks. Listener actions call `success` once per event. */
export function exec(
  success: Succeed | null | undefined,
  error: Fail | null | undefined,
  service: ServiceName,
  action: string | number,
  args: unknown[] = [],
): void {
  const onSuccess = (answer: unknown) => success?.(answer as never);
  const onError: Fail = reason => error?.(reason);
  if (window.nativeBridge) window.nativeBridge.exec(onSuccess, onError, service, action, args);
  else queueMicrotask(() => onSuccess(undefined));
}

export class NoAnswer extends Error {
  override name = 'NoAnswer';
}

/** The answer, or an error when it takes longer than the given milliseconds. */
export function within<Answer>(
  patience: number,
  answer: Promise<Answer>,
  tooLate: () => Error,
): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const silence = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(tooLate()), patience);
  });
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer));
}

/** How long a screen waits for the shell before it goes on without the answer. */
export const PATIENCE = 15_000;

/** The answer to the named call, or `NoAnswer`. */
export const inTime = <Answer>(call: string, answer: Promise<Answer>, patience = PATIENCE): Promise<Answer> =>
  within(patience, answer, () => new NoAnswer(call));

/** One call as a promise that always ends: with the answer, the shell's error, or `NoAnswer`. */
export function ask<Answer = unknown>(
  service: ServiceName,
  action: string | number,
  args: unknown[] = [],
  patience = PATIENCE,
): Promise<Answer> {
  const answer = new Promise<Answer>((resolve, reject) => exec(resolve, reject, service, action, args));
  return inTime(`${service} ${action}`, answer, patience);
}
