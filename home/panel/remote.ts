/** The panel's way to the home: it pulls levers, and keeps looking at what the home is like. */
import type { Snapshot } from '../home.ts';

const LOOK_EVERY = 400;

export const known: { home?: Snapshot; trouble: string; isLost: boolean } = { trouble: '', isLost: false };

let draw = (): void => {};
let asked = 0;
let underWay = 0;

/** Draws the panel anew, after something that only the panel knows has changed. */
export const redraw = (): void => draw();

export async function pull(method: string, path: string, sent?: object): Promise<void> {
  const turn = ++asked;
  underWay++;
  try {
    const response = await fetch(`/home${path}`, { method, body: sent && JSON.stringify(sent) });
    if (method !== 'GET') known.trouble = response.ok ? '' : await response.text();
    const home = response.ok && (await response.json());
    // An older answer would put a control back that was worked since.
    if (home && turn === asked) known.home = home;
    known.isLost = false;
  } catch {
    known.isLost = true;
  }
  if (--underWay === 0) draw();
}

export function follow(show: () => void): void {
  draw = show;
  const look = () => underWay || pull('GET', '');
  setInterval(look, LOOK_EVERY);
  look();
}
