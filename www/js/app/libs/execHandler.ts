/** Calls of the widget app to the shell, each with a promise of its answer. */
import { exec, hasShell } from '../../common/bridge.ts';
import type { ServiceName } from '../../common/constants/services.ts';
import { infoLog } from '../../common/log.ts';
import { type Answer, end, type OpenCall, open } from './openCalls.ts';

export interface ExecOptions {
  /** The key under which the window hears the answer. Without it the bridge itself answers. */
  useWindowMethod?: string | undefined;
  ignoreTimeout?: boolean;
  /** Hears the answer of a call that succeeded, just before the promise resolves. */
  callback?: ((answer: never) => void) | undefined;
  /** Without it, no record of the device ends the call. */
  echo?: OpenCall['echo'];
}

/** A call has failed because nobody answered it, and not because it was refused. */
export const isTimeout = (reason: unknown): boolean => (reason as Answer | undefined)?.error === 'timeout';

/** Nobody answered the call, and the device has been heard of since. */
export const isKept = (reason: unknown): boolean => (reason as Answer | undefined)?.error === 'kept';

export class ExecHandler implements OpenCall {
  static readonly timeoutLimit = 15_000;

  readonly echo: OpenCall['echo'];
  isThere = false;
  private service = '';
  action = '';
  private timeout?: ReturnType<typeof setTimeout>;
  private resolve!: (answer: unknown) => void;
  private reject!: (reason: unknown) => void;
  private readonly settled = new Promise<unknown>((resolve, reject) => {
    this.resolve = resolve;
    this.reject = reject;
  });

  constructor(readonly options: ExecOptions = {}) {
    this.echo = options.echo;
  }

  go<Result = Answer>(service: ServiceName, action: string, args: unknown[] = []): Promise<Result> {
    this.service = service;
    this.action = action;
    const key = this.options.useWindowMethod;
    if (key) open(key, this);
    if (!hasShell()) {
      if (key) end(key, this, { udn: key, success: 'true' });
      else this.success({});
      return this.settled as Promise<Result>;
    }
    if (key && !this.options.ignoreTimeout)
      this.timeout = setTimeout(() => {
        const error = this.isThere ? 'kept' : 'timeout';
        end(key, this, { success: false, error });
      }, ExecHandler.timeoutLimit);
    // What the bridge says to a call that the window answers doesn't count.
    exec(
      (answer: unknown) => key || this.success(answer),
      reason => key || this.error(reason),
      service,
      action,
      args,
    );
    return this.settled as Promise<Result>;
  }

  success(answer: unknown): void {
    try {
      this.options.callback?.(answer as never);
    } catch (error) {
      this.error(error);
      return;
    }
    this.log('SUCCESS');
    this.resolve(answer);
  }

  error(reason: unknown): void {
    this.log('ERROR');
    this.reject(reason);
  }

  answer(answer: Answer): void {
    clearTimeout(this.timeout);
    if (answer.onDeviceUpdated || answer.success === 'true') this.success(answer);
    else this.error(answer);
  }

  /** Answers can hold secrets: they are never written out. */
  private log(outcome: string): void {
    infoLog('ExecHandler', `${outcome}:${this.service}:${this.action}`);
  }
}
