import type { Fault } from './device.ts';
import { Refusal } from './device.ts';
import { type Home, surroundings } from './home.ts';
import { services } from './services/index.ts';

/** What the page's end of the bridge sends and gets. */
export type FromPage = { call: string; service: string; action: string; args: unknown[] };
export type ToPage =
  | { answer: string; value?: unknown; error?: unknown; more?: boolean }
  | { callback: string; args: unknown[] }
  | { event: string }
  | { overlays: string[] }
  | { clock: number };

/** What an operation returns when its answers come later, or more than once. */
export const later = Symbol('later');

/** One open page of the app, as the shell sees it. */
export class Page {
  hearsDevices = true;
  /** Where it listens for how a setup goes on. */
  hearSetup?: (event: object) => void;

  constructor(
    readonly home: Home,
    readonly send: (message: ToPage) => void,
  ) {
    home.pages.add(this);
  }

  close(): void {
    this.home.pages.delete(this);
  }

  /** Carries a call out. One that comes twice, because the page was being left, is done once. */
  async take({ call, service, action, args }: FromPage): Promise<void> {
    if (!this.home.isNew(call)) return;
    this.home.note({ service, action, args });
    const fault = this.home.state.faults[`${service} ${action}`];
    await pause(fault, this.home.state.latency);
    if (fault === 'silent') return;
    try {
      if (fault === 'refuse') throw new Refusal('refused');
      const operation = services[service]?.[action];
      if (!operation) throw new Refusal(`${service} has no operation ${action}`);
      const again = (value: unknown) => this.send({ answer: call, value, more: true });
      const value = await operation(this.home, args as never, { page: this, again });
      if (value !== later) this.send({ answer: call, value });
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(error);
      this.send({ answer: call, error: String(error instanceof Error ? error.message : error) });
    }
  }
}

export const pause = (fault?: Fault, time = surroundings.latency): Promise<void> =>
  new Promise(resolve => setTimeout(resolve, fault && typeof fault === 'object' ? fault.late * 1000 : time));
