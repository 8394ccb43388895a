/**
 * The page's end of the simulated home: puts `nativeBridge` on the window, as the phone's shell does.
 *
 * It runs as a plain script before everything else on the page, so it has types but no imports.
 */
declare const homeClockOffset: number;

(() => {
  setClock(homeClockOffset);

  type Callback = ((value: unknown) => void) | undefined;
  const waiting = new Map<string, { success: Callback; error: Callback; message: string }>();
  // No two pages name a call alike, so the home can tell a repeated call from a new one.
  const visit = Math.random();
  let calls = 0;

  const bridge = new URL((document.currentScript as HTMLScriptElement).src.replace('bridge.js', 'bridge'));
  const socket = new WebSocket(bridge.href.replace('http', 'ws'));
  const connected = new Promise(resolve => socket.addEventListener('open', resolve));
  const parsed = new Promise(resolve => document.addEventListener('DOMContentLoaded', resolve));

  window.nativeBridge = {
    exec(success, error, service, action, args) {
      const call = `${visit} ${++calls}`;
      const message = JSON.stringify({ call, service, action, args });
      waiting.set(call, { success, error, message });
      connected.then(() => socket.send(message));
    },
  };

  socket.addEventListener('message', ({ data }) => {
    for (const message of JSON.parse(data)) {
      try {
        take(message);
      } catch (error) {
        reportError(error);
      }
    }
  });

  function take(message: import('./phone/page.ts').ToPage) {
    if ('answer' in message) answer(message);
    else if ('callback' in message) callBack(message);
    else if ('overlays' in message) draw(message.overlays);
    else if ('browser' in message) drawBrowser(message.browser);
    else if ('clock' in message) setClock(message.clock);
    else if (message.event === 'history back') history.back();
    else document.dispatchEvent(new Event(message.event));
  }

  // Requests to the cloud service stay at home.
  const cloud = /^https:\/\/cloud\.dalu\.example(:\d+)?/;
  const fetchOutside = window.fetch;
  window.fetch = (address, options) => {
    if (typeof address !== 'string' || !cloud.test(address)) return fetchOutside(address, options);
    const inside = new URL(address.replace(cloud, '/home/cloud'), location.href);
    for (const [name, value] of bridge.searchParams) inside.searchParams.set(name, value);
    return fetchOutside(inside, options);
  };

  const atHome = (place: string, address: string) => {
    const inside = new URL(`${place}${bridge.search}`, bridge);
    inside.searchParams.set('address', address);
    return inside.href;
  };

  // So do frames and videos of the made-up web.
  for (const [{ prototype }, place] of [
    [HTMLIFrameElement, 'site'],
    [HTMLMediaElement, 'video'],
  ] as const) {
    const source = Object.getOwnPropertyDescriptor(prototype, 'src')!;
    Object.defineProperty(prototype, 'src', {
      ...source,
      set(address: string) {
        source.set!.call(
          this,
          /^https:\/\/[\w.-]+\.example\//.test(address) ? atHome(place, address) : address,
        );
      },
    });
  }

  // And the files of the phone.
  window.XMLHttpRequest = class extends XMLHttpRequest {
    override open(method: string, address: string | URL, isAsync = true) {
      super.open(
        method,
        String(address).startsWith('file://') ? atHome('file', String(address)) : address,
        isAsync,
      );
    }
  };

  function drawBrowser(browser: { address: string; top: number } | null) {
    document.getElementById('home-browser')?.remove();
    if (!browser) return;
    const frame = document.createElement('iframe');
    Object.assign(frame, { id: 'home-browser', title: 'Browser', src: atHome('browser', browser.address) });
    frame.style.cssText = `position:fixed;left:0;bottom:0;z-index:99998;width:100%;height:calc(100% - ${browser.top}px);border:0;background:#fff`;
    document.documentElement.append(frame);
  }

  function answer(message: { answer: string; value?: unknown; error?: unknown; more?: boolean }) {
    const call = waiting.get(message.answer);
    if (!message.more) waiting.delete(message.answer);
    if ('error' in message) call?.error?.(message.error);
    else call?.success?.(message.value);
  }

  function callBack({ callback, args }: { callback: string; args: unknown[] }) {
    const [holder, name] = callback.split('.') as ['smartDevicePlugin', string];
    const listeners = window[holder] as Record<string, (...args: unknown[]) => void> | undefined;
    listeners?.[name]?.(...args);
  }

  /** The phone's clock is the home's. Left alone until that was moved. */
  function setClock(offset: number) {
    if (!offset) return;
    const RealDate = Object.getPrototypeOf(Date) === Function.prototype ? Date : Object.getPrototypeOf(Date);
    const now = () => RealDate.now() + offset;
    window.Date = class extends RealDate {
      constructor(...args: unknown[]) {
        super(...(args.length ? args : [now()]));
      }
      static now = now;
    } as unknown as DateConstructor;
  }

  /** What the shell shows over the app: the person can't reach anything below it. */
  function draw(overlays: string[]) {
    document.getElementById('home-overlay')?.remove();
    if (!overlays.length) return;
    const layer = document.createElement('div');
    layer.id = 'home-overlay';
    layer.setAttribute('role', 'progressbar');
    layer.setAttribute('aria-label', overlays.join(', '));
    layer.style.cssText =
      'position:fixed;inset:0;z-index:99999;background:#1c233366;display:grid;place-items:center';
    layer.innerHTML =
      '<svg width="48" height="48" viewBox="0 0 24 24" fill="none" stroke="#fff" stroke-width="2"><path d="M12 3a9 9 0 1 0 9 9"><animateTransform attributeName="transform" type="rotate" from="0 12 12" to="360 12 12" dur="1s" repeatCount="indefinite"/></path></svg>';
    document.documentElement.append(layer);
  }

  // Calls that a page makes while it is being left must still arrive.
  addEventListener('pagehide', () => {
    for (const { message } of waiting.values()) navigator.sendBeacon(bridge, message);
  });

  // Once: who listens too late has missed it.
  Promise.all([connected, parsed]).then(() => document.dispatchEvent(new Event('deviceready')));
})();
