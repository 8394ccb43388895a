import { uniqueId } from 'underscore';
import { type MediatorOptions, mediator } from './ext/mediator.ts';
import { widgets } from './ext/widgets.ts';
import { type Extension, type ExtensionRef, ExtManager } from './extensions.ts';
import { Logger } from './logger.ts';
import type { Core, Sandbox, Services } from './sandbox.ts';
import type { WidgetSource } from './widget_source.ts';

export interface Config {
  /** The application's name in the log. */
  name?: string;
  /** Lets the application and all sandboxes log what they do. */
  debug?: boolean;
  /** Logs every event that a sandbox sends. */
  logEvents?: boolean;
  mediator?: MediatorOptions;
  /** Where widgets come from, by the name that stands after "@" in an element's widget reference. */
  widgets?: { sources: Record<string, WidgetSource> };
}

export interface StartOptions {
  /** Where the first widgets are. */
  widgets?: string | Element;
}

/**
 * The application of a page: its services, its live sandboxes, and the extensions that give it everything else.
 */
export class Imra {
  readonly extensions = new ExtManager(this);
  readonly core: Core;
  /** The root sandbox: what an extension puts on it is a member of every sandbox. */
  readonly sandbox: Sandbox;
  readonly sandboxes = new Map<string, Sandbox>();
  readonly logger: Logger;
  started = false;
  startOptions: StartOptions = {};

  constructor(readonly config: Config = {}) {
    const services = { dom: {}, util: {} } as Services;
    this.logger = new Logger(config.name ?? 'imra', config.debug);
    this.core = Object.create(services);
    this.sandbox = Object.assign(Object.create(services), { ref: '', logger: this.logger });
    this.use(mediator).use(widgets);
  }

  createSandbox(): Sandbox {
    const ref = uniqueId('sandbox-');
    const sandbox: Sandbox = Object.assign(Object.create(this.sandbox), {
      ref,
      logger: new Logger(ref, this.config.debug),
    });
    this.sandboxes.set(ref, sandbox);
    return sandbox;
  }

  /** Nothing in the app needs it. */
  getSandbox(ref: string): Sandbox | undefined {
    return this.sandboxes.get(ref);
  }

  /** Adds an extension. Only before `start`. */
  use(ref: ExtensionRef): this {
    this.extensions.add(ref);
    return this;
  }

  start(options: StartOptions = {}): Promise<Extension[]> {
    if (this.started) {
      this.logger.log('Imra already started... !');
      return this.extensions.initStatus!;
    }
    this.logger.log('Starting Imra...');
    const ready = this.extensions.init();
    this.startOptions = options;
    this.started = true;
    ready.then(
      extensions => this.afterStart(extensions),
      error => {
        this.logger.error('Error initializing app...', error);
        this.stop();
      },
    );
    return ready;
  }

  stop(): void {
    this.started = false;
  }

  private afterStart(extensions: Extension[]): void {
    for (const extension of extensions) {
      try {
        extension.afterAppStart?.(this);
      } catch (error) {
        this.logger.error('Error on', extension.name ?? extension, '.afterAppStart callback:', error);
      }
    }
  }
}
