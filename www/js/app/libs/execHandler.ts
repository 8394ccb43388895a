/**
 * Calls of the widget app to the shell, each with a promise of its answer.
 *
 * Some calls are answered not by the bridge but later, through `onDeviceChanged` on the window. Such an answer
 * names a key (a device, a group or a bridge) but not the call, so the calls of a key are answered in their order.
 */
import { exec, hasShell } from '../../common/bridge.ts';
import type { ServiceName } from '../../common/constants/services.ts';
import { infoLog } from '../../common/log.ts';
import { answerShell } from '../../common/shell.ts';

export interface Answer {
  /** "true", as text, when the action succeeded. */
  success?: string | boolean;
  /** The answer is no answer but the notice that the device has changed. */
  onDeviceUpdated?: boolean;
  error?: string;
  [name: string]: unknown;
}

export interface ExecOptions {
  /** The key under which the window hears the answer. Without it the bridge itself answers. */
  useWindowMethod?: string | undefined;
  ignoreTimeout?: boolean;
  /** Hears the answer of a call that succeeded, just before the promise resolves. */
  callback?: ((answer: never) => void) | undefined;
  /**
   * Whether the notice that the device has changed is about this call. Devices change for other reasons too.
   * Without it, any notice is.
   */
  isDone?: (() => boolean) | undefined;
}

/** A call has failed because nobody answered it, and not because it was refused. */
export const isTimeout = (reason: unknown): boolean => (reason as Answer | undefined)?.error === 'timeout';

/** The calls that a device's new state answers as well as a word of success. */
const stateChanges = ['setDeviceState', 'setGroupState'];

export class ExecHandler {
  static readonly timeoutLimit = 15_000;

  private service = '';
  private action = '';
  private timeout?: ReturnType<typeof setTimeout>;
  private resolve!: (answer: unknown) => void;
  private reject!: (reason: unknown) => void;
  private readonly settled = new Promise<unknown>((resolve, reject) => {
    this.resolve = resolve;
    this.reject = reject;
  });

  constructor(readonly options: ExecOptions = {}) {}

  go<Result = Answer>(service: ServiceName, action: string, args: unknown[] = []): Promise<Result> {
    this.service = service;
    this.action = action;
    const key = this.options.useWindowMethod;
    if (key) initWindowMethod(key, this);
    if (!hasShell()) {
      if (key) onDeviceChanged(key, { udn: key, success: 'true' });
      else this.success({});
      return this.settled as Promise<Result>;
    }
    if (key && !this.options.ignoreTimeout)
      this.timeout = setTimeout(() => {
        forget(key, this);
        this.error({ success: false, error: 'timeout' });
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

  get changesState(): boolean {
    return stateChanges.includes(this.action);
  }

  /** Answers can hold secrets: they are never written out. */
  private log(outcome: string): void {
    infoLog('ExecHandler', `${outcome}:${this.service}:${this.action}`);
  }
}

/** The calls that wait for the window's answer, by key, the oldest first. */
const callbackList: Record<string, ExecHandler[]> = Object.create(null);

function initWindowMethod(key: string, handler: ExecHandler): void {
  callbackList[key] ??= [];
  callbackList[key].push(handler);
}

function forget(key: string, handler: ExecHandler): void {
  callbackList[key] = callbackList[key]!.filter(other => other !== handler);
}

function read(answer: Answer | string): Answer {
  if (typeof answer !== 'string') return answer;
  try {
    return JSON.parse(answer) ?? {};
  } catch {
    return { success: false, error: 'unreadable' };
  }
}

/** Settles the oldest call of the key. A notice that a device has changed only settles a change of its state. */
function onDeviceChanged(key: string, given: Answer | string): void {
  const answer = read(given);
  const isNotice = Boolean(answer.onDeviceUpdated);
  const handler = callbackList[key]?.find(({ changesState }) => changesState || !isNotice);
  if (!handler || (isNotice && handler.options.isDone?.() === false)) return;
  forget(key, handler);
  handler.answer(answer);
}

export const smartDeviceCallbacks = answerShell('smartDevicePlugin', { callbackList, onDeviceChanged });
