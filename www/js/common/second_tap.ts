/**
 * Who taps twice means what was there the first time. So a tap does nothing that follows another so soon and so near,
 * when what that one met has gone: a question has opened over it, say, or the next page has loaded.
 */
import { keep, session } from './storage.ts';

/** From its click to the next press. Who has seen the next button and means it takes longer. */
const SOON = 350;
/** In pixels. */
const NEAR = 40;

/** When the finger came down: for the first tap maybe before this page could hear it. Its click is the same tap. */
let pressed = performance.timeOrigin;

/** What the last tap met. On a new page there is nothing of it. */
let met: Element | null | undefined;

const controlOf = (target: EventTarget | null): Element | null =>
  target instanceof Element ? (target.closest('button, label, a, [tabindex="0"]') ?? target) : null;

/** Also when the page has drawn it anew. What lay over the page has gone for good. */
function isMet(control: Element | null): boolean {
  if (control === met) return true;
  const [now, before] = [control, met].map(element => element?.closest('dialog, .smart-overlay'));
  return met?.isConnected === false && now === before && control?.textContent === met.textContent;
}

function heed(event: PointerEvent): void {
  const { type, target, pointerType, clientX: x, clientY: y } = event;
  // Keys and screen readers choose from what there is.
  if (!pointerType) return;
  // A busy page hears of it late.
  const time = performance.timeOrigin + event.timeStamp;
  if (type === 'pointerdown') pressed = time;
  const last = session.lastTap.get();
  const isSecond = last && Math.abs(pressed - last.time) < SOON && Math.hypot(x - last.x, y - last.y) < NEAR;
  if (isSecond && ![target, document.elementFromPoint(last.x, last.y)].some(now => isMet(controlOf(now)))) {
    event.preventDefault();
    event.stopImmediatePropagation();
  } else if (type === 'click') {
    met = controlOf(target);
    keep(session.lastTap, { time, x, y });
  }
}

// Steppers and wheels act before there is a click.
for (const type of ['pointerdown', 'click'] as const) addEventListener(type, heed, { capture: true });
