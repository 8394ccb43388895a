import type { Imra } from './imra.ts';
import { Logger } from './logger.ts';

export interface Extension {
  name?: string;
  /** Adds its members to the application. The next extension waits for the promise. */
  initialize?(app: Imra): unknown;
  /** Runs when all extensions are ready. */
  afterAppStart?(app: Imra): void;
}

/** An extension, or a function that gets one: `() => import('./heavy.ts')`. */
export type ExtensionRef = Extension | ((app: Imra) => Extension | Promise<Extension>);

const logger = new Logger('Extensions');

/** Initialises extensions strictly one after another, so that each can rely on all before it. */
export class ExtManager {
  /** The extensions in their order, once all are ready. */
  initStatus?: Promise<Extension[]>;
  private refs: ExtensionRef[] = [];

  constructor(private app: Imra) {}

  add(ref: ExtensionRef): this {
    this.refuseWhenCalled();
    this.refs.push(ref);
    return this;
  }

  init(): Promise<Extension[]> {
    this.refuseWhenCalled();
    this.initStatus = this.initialize();
    return this.initStatus;
  }

  private refuseWhenCalled(): void {
    if (this.initStatus) throw new Error('Init extensions already called');
  }

  private async initialize(): Promise<Extension[]> {
    const ready: Extension[] = [];
    for (const ref of this.refs) {
      try {
        const extension = typeof ref === 'function' ? await ref(this.app) : ref;
        await extension.initialize?.(this.app);
        ready.push(extension);
      } catch (error) {
        logger.error('Error loading ext:', ref, error);
        throw error;
      }
    }
    return ready;
  }
}
