/**
 * Events between widgets.
 *
 * What is sent through a sandbox is heard only by what listens through the same sandbox, so that fifty widgets
 * of a kind can use the same names. Names with "global." in them are heard by everybody.
 */
import { type ConstructorOptions, EventEmitter2 } from 'eventemitter2';
import type { Extension } from '../extensions.ts';
import type { Sandbox } from '../sandbox.ts';

// biome-ignore lint/suspicious/noExplicitAny: each event has arguments of its own
export type Listener<Args extends any[] = any[]> = (this: any, ...args: Args) => void;
export type MediatorOptions = ConstructorOptions;

declare module '../sandbox.ts' {
  interface Core {
    /** The emitter behind all sandboxes, where names are as they are. */
    mediator: EventEmitter2;
  }
  interface Sandbox {
    /** Hears an event. The listener runs with `context` as its `this`, or with the sandbox. */
    on<Name extends EventName>(name: Name, listener: Listener<SandboxEvents[Name]>, context?: unknown): void;
    /** What isn't given may be anything, so `view.listenTo(sandbox, …)` ends with `view.stopListening()`. */
    off(name?: EventName, listener?: Listener, context?: unknown): void;
    /** Sends an event: all listeners have run when this returns. */
    emit<Name extends EventName>(name: Name, ...args: SandboxEvents[Name]): void;
    /** Ends everything that was heard through this sandbox. */
    stopListening(): void;
  }
}

// Names are compared whole. With wildcards each `off` walks the listeners of all widgets, which takes seconds
// when a long device list closes.
const defaults: MediatorOptions = { delimiter: '.', maxListeners: 0, ignoreErrors: true };

/** For code outside the sandboxes: `events` carries "frameworkEvent" and "error", `appEvents` the popups' events. */
export const events = new EventEmitter2(defaults);
export const appEvents = new EventEmitter2(defaults);

/** Tells the person that what they asked for hasn't been done. */
export const tellError = (reason: unknown): void => void events.emit('error', reason);

interface Heard {
  name: string;
  listener: Listener;
  context: unknown;
  run: (...args: unknown[]) => void;
}

const scoped = (sandbox: Sandbox, name: string): string =>
  sandbox.ref && !name.includes('global.') ? `${name}.${sandbox.ref}` : name;

export const mediator: Extension = {
  name: 'mediator',

  initialize({ core, config, sandbox: root, logger }) {
    const emitter = new EventEmitter2({ ...defaults, ...config.mediator });
    const heardBy = new WeakMap<Sandbox, Heard[]>();
    core.mediator = emitter;

    root.on = function (name, listener, context) {
      if (typeof name !== 'string' || typeof listener !== 'function')
        throw new Error('Invalid arguments passed to sandbox.on');
      const run = (...args: unknown[]) => {
        try {
          (listener as Listener).apply(context ?? this, args);
        } catch (error) {
          // The other listeners, and the sender, have nothing to do with it.
          this.logger.error(`A listener of "${name}" failed.`, error);
        }
      };
      const heard = { name: scoped(this, name), listener, context, run };
      heardBy.set(this, [...(heardBy.get(this) ?? []), heard]);
      emitter.on(heard.name, run);
    };

    root.off = function (name, listener, context) {
      if (!listener && !context) return;
      const stays = (heard: Heard) =>
        (name && heard.name !== scoped(this, name)) ||
        (listener && heard.listener !== listener) ||
        (context && heard.context !== context);
      const all = heardBy.get(this) ?? [];
      heardBy.set(this, all.filter(stays));
      for (const heard of all) if (!stays(heard)) emitter.off(heard.name, heard.run);
    };

    root.emit = function (name, ...args) {
      if (config.logEvents) logger.log('Event emitted', name, ...args);
      emitter.emit(scoped(this, name), ...(args as unknown[]));
    };

    root.stopListening = function () {
      for (const { name, run } of heardBy.get(this) ?? []) emitter.off(name, run);
      heardBy.delete(this);
    };

    emitter.on('imra.sandbox.stop', (sandbox: Sandbox) => sandbox.stopListening());
  },
};
