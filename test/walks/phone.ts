/** A phone with the app on it, whose pages are loaded, left and closed as people do it. */
import { compileFunction } from 'node:vm';
import { build, type Rolldown } from 'vite';
import { messageName } from '../../home/cloud/messages.ts';
import type { Home } from '../../home/home.ts';
import type { ToPage } from '../../home/phone/page.ts';
import { carryOut } from '../../home/services/index.ts';
import { actions } from '../../www/js/common/constants/actions.ts';
import { plugins } from '../../www/js/common/constants/services.ts';
import { AbortSignal, DOMParser, Storage } from './web_view.ts';

export type App = typeof import('./app.ts');

export type Fate = 'refused' | 'silent' | 'late' | 'done, but its answer is lost';

/** What becomes of the call with that number, among those that leave the phone or those that don't. */
export interface Mishap {
  fate: Fate;
  /**
   * Counted from 0 since `expect`, apart for local calls and for those that leave the phone: call
   * 2 with `isLocal` false is the third of the latter.
   */
  call: number;
  isLocal: boolean;
  /** Seconds that a late one takes. */
  seconds: number;
}

const LATENCY = 40;
/**
 * Shared by all phones, so no two calls have the same number.
 */
let calls = 0;

/**
 * Built once, when this module loads, and kept in memory. The bundle puts its exports in a
 * variable `app`, which the function below returns.
 */
const [{ output }] = (await build({
  configFile: false,
  logLevel: 'error',
  define: { 'import.meta.url': '"https://app.example/js/app.js"' },
  build: {
    write: false,
    minify: false,
    rollupOptions: { checks: { pluginTimings: false } },
    lib: { entry: `${import.meta.dirname}/app.ts`, formats: ['iife'], name: 'app' },
  },
})) as [Rolldown.RolldownOutput];

const scope = ['window', 'localStorage', 'sessionStorage', 'setTimeout', 'clearTimeout', 'fetch'];
/**
 * What a browser has as globals comes in as parameters, so each call makes a copy of the app with
 * module state, storage and timers of its own. The order has to match the arguments in `load`.
 */
const loadApp = compileFunction(`${output[0].code}\nreturn app;`, [...scope, 'AbortSignal', 'DOMParser']);

/**
 * These are counted apart from the others, and noted just when one goes wrong.
 */
const local = new Set<unknown>([
  actions.COPY_DB_SKELETON,
  actions.READ_PRAGA_VERSION,
  actions.GET_NETWORK_TYPE,
  actions.IS_REMOTE_ENABLED,
  actions.GET_REMOTE_DB_VERSION,
  actions.SET_REMOTE_DB_VERSION,
  actions.CLONE_DB,
  actions.GPS_LOCATION,
  actions.GET_RULE_SCHEDULE_STRING,
  actions.GET_RULE_SENSOR_SCHEDULE_STRING,
  actions.CREATE_CLOUD_REQUEST_FOR_SCHEDULE_STRING,
  actions.ACTION_GET_DB_CONTENT,
]);

const nameOf = (action: unknown): string =>
  Object.entries(actions).find(([, value]) => value === action)?.[0] ?? String(action);

export class Phone {
  readonly home: Home;
  mishap?: Mishap;
  /**
   * How many calls of each sort there have been since `expect`.
   */
  private counted = { local: 0, away: 0 };
  private localStorage = new Storage();
  private sessionStorage = new Storage();
  private page?: { app: App; isOpen: boolean };

  constructor(
    readonly owner: string,
    home: Home,
    private note: (text: string) => void,
  ) {
    this.home = home.seenFrom(owner);
  }

  /**
   * Loads a page at first use. After `turnPage` this gives another copy, so a caller must not hold
   * on to an earlier one.
   */
  get app(): App {
    this.page ??= this.load();
    return this.page.app;
  }

  /** The next page takes the place of this one, whose timers and open calls end. */
  turnPage(): void {
    // The functions given to that page look at this very object, so they fall silent while those
    // of the next page work.
    if (this.page) this.page.isOpen = false;
    this.page = undefined;
  }

  /**
   * Local storage stays, as on a phone, while the session starts empty.
   */
  closeApp(): void {
    this.turnPage();
    this.sessionStorage = new Storage();
  }

  /** Of the calls from now on, one goes wrong. */
  expect(mishap?: Mishap): void {
    this.mishap = mishap;
    this.counted = { local: 0, away: 0 };
  }

  private load() {
    // Made before the app, because the functions that the app is given close over it.
    const page = { isOpen: true } as { app: App; isOpen: boolean };
    // Looks when it is run, not when it is wrapped: a timer set by an open page does nothing if
    // the page has gone by then.
    const ifOpen =
      <Args extends unknown[]>(run: (...args: Args) => void) =>
      (...args: Args) =>
        void (page.isOpen && run(...args));
    const later = (run: () => void, milliseconds: number) => setTimeout(ifOpen(run), milliseconds);

    const exec = (
      succeed: (value: unknown) => void,
      fail: (reason: unknown) => void,
      service: string,
      action: string,
      args: unknown[],
    ) => {
      // Messages that answer no call are passed over. Values are cloned both ways, so page and
      // home don't share objects.
      const answer = ifOpen((message: ToPage) => {
        if (!('answer' in message)) return;
        if ('error' in message) fail(message.error);
        else succeed(message.value === undefined ? undefined : structuredClone(message.value));
      });
      const call = { call: `${++calls}`, service, action, args: structuredClone(args) };
      const work = (send: typeof answer) => void carryOut(this.home, { send, hearsDevices: false }, call);
      // Calls to other services are carried out at once, without being counted, and so can't meet
      // a mishap.
      if (service !== plugins.DEVICE) return work(answer);
      const refuse = () => answer({ answer: '', error: 'refused' });
      this.meet(nameOf(action), local.has(action), { work, answer, refuse });
    };

    const fetch = (address: string, { body = '', headers, signal }: Request) =>
      new Promise((resolve, reject) => {
        const { pathname, searchParams } = new URL(address);
        // `signal` is a number of milliseconds here. This is what ends a request that gets no
        // answer; once there is one, the late rejection has no effect.
        later(() => reject(new Error('TimeoutError')), signal);
        // Comes before `meet`, so a request made offline uses up no number.
        if (this.home.phone.isOffline) return reject(new TypeError('Failed to fetch'));
        const answer = ifOpen(({ status = 200, xml }: { status?: number; xml: string }) =>
          resolve({ ok: status < 400, status, statusText: `${status}`, text: async () => xml }),
        );
        this.meet(`cloud ${body ? messageName(body) : 'list'}`, false, {
          // The cloud acts at once and its answer arrives after the latency. A silent one has
          // acted too, but leaves the page to its timeout.
          work: listener => {
            const { isSilent, ...given } = this.home.cloud.ask(
              pathname,
              headers.Authorization,
              body,
              searchParams,
            );
            if (!isSilent) setTimeout(listener, LATENCY, given);
          },
          answer,
          refuse: () => answer({ status: 500, xml: '' }),
        });
      });

    const given = [{ nativeBridge: { exec } }, this.localStorage, this.sessionStorage, later, clearTimeout];
    page.app = loadApp(...given, fetch, AbortSignal, DOMParser);
    return page;
  }

  /** Lets a call have its fate. What it does goes on when the page that made it has gone. */
  private meet<Answer>(
    name: string,
    isLocal: boolean,
    call: { work(listener: (answer: Answer) => void): void; answer(answer: Answer): void; refuse(): void },
  ): void {
    // The number is taken before counting up, so the first call is 0. As it grows with each call,
    // a mishap is met once at most until `expect` starts anew.
    const number = this.counted[isLocal ? 'local' : 'away']++;
    const { mishap } = this;
    const isMet = mishap?.isLocal === isLocal && mishap.call === number;
    const fate = isMet ? mishap.fate : undefined;
    if (fate || !isLocal) this.note(`  ${name}${fate ? `: ${fate}` : ''}`);
    // 'silent' has no branch here or below: nothing is done and nobody answers.
    if (!fate) call.work(call.answer);
    if (fate === 'refused') setTimeout(call.refuse, LATENCY);
    // The work is done in full, but its listener drops the answer.
    if (fate === 'done, but its answer is lost') call.work(() => {});
    // The work itself waits, not just the answer. With 30 seconds it changes the home 30,000 ms
    // later, even if the page has been left by then.
    if (fate === 'late')
      setTimeout(() => {
        this.note(`  ${name} is done after ${mishap!.seconds} seconds`);
        call.work(call.answer);
      }, mishap!.seconds * 1000);
  }
}

interface Request {
  body?: string;
  headers: { Authorization: string };
  /** See `AbortSignal`. */
  signal: number;
}
