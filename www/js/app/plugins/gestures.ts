/**
 * Gestures as element events: `$(element).on('tap', '.button', …)`, the same for "hold" and "drag".
 *
 * - "tap" is the browser's click, so a keyboard and a screen reader can tap too.
 * - "hold" comes while the finger still rests: after 500 ms, or after `{ after: 3000 }` given as the event's data.
 * - "drag" comes with each movement and once at its end, with a `Drag` as the listener's second argument.
 *   Its element needs the style `touch-action: none` (or `pan-y`), else the browser scrolls instead.
 *
 * Whoever prevents the default of a hold or a drag prevents the tap that would end it.
 */
import $ from 'jquery';

/** How far the finger is, in pixels, from where it came down. */
export interface Drag {
  x: number;
  y: number;
  done: boolean;
  /** The system has taken the finger away, for a call say. Where it was then means nothing. */
  cancelled?: true;
}

type PressEvent = JQuery.TriggeredEvent & {
  originalEvent: PointerEvent;
  handleObj: { handler(this: Element, event: JQuery.Event, drag?: Drag): void };
};

const HOLD_TIME = 500;
/** A finger never rests quite still. */
const SLOP = 10;

const isMoved = ({ x, y }: Drag): boolean => Math.hypot(x, y) > SLOP;

/** Swallows the click that the browser makes of the press at hand, and no later one. */
export function preventTap(): void {
  const over = new AbortController();
  const listen = (type: string, listener: (event: Event) => void) =>
    window.addEventListener(type, listener, { capture: true, signal: over.signal });
  listen('click', event => {
    event.stopImmediatePropagation();
    event.preventDefault();
    over.abort();
  });
  listen('pointerdown', () => over.abort());
  listen('keydown', () => over.abort());
}

/** Follows a finger until it is up, the browser scrolls with it, or the returned function is called. */
function follow(down: PointerEvent, moved: (drag: Drag) => void): () => void {
  const over = new AbortController();
  const listen = (type: 'pointermove' | 'pointerup' | 'pointercancel', done: boolean) =>
    window.addEventListener(
      type,
      ({ pointerId, clientX, clientY }) => {
        if (pointerId !== down.pointerId) return;
        if (done) over.abort();
        moved({
          x: clientX - down.clientX,
          y: clientY - down.clientY,
          done,
          ...(type === 'pointercancel' && { cancelled: true }),
        });
      },
      { signal: over.signal },
    );
  listen('pointermove', false);
  listen('pointerup', true);
  listen('pointercancel', true);
  return () => over.abort();
}

/** Runs the listener of a press with an event of the gesture's own. */
function recognise(type: string, element: Element, press: PressEvent): (drag?: Drag) => void {
  const { handler } = press.handleObj;
  const { data, target, delegateTarget } = press;
  return drag => {
    const event = $.Event(press.originalEvent as unknown as string, {
      type,
      data,
      target,
      delegateTarget,
      currentTarget: element,
    });
    handler.call(element, event, drag);
    if (event.isDefaultPrevented()) preventTap();
  };
}

const gestures = {
  tap: { bindType: 'click', delegateType: 'click' },

  hold: {
    bindType: 'pointerdown',
    delegateType: 'pointerdown',
    handle(this: Element, press: PressEvent) {
      const hold = recognise('hold', this, press);
      const timer = setTimeout(() => {
        stop();
        hold();
      }, press.data?.after ?? HOLD_TIME);
      const stop = follow(press.originalEvent, drag => {
        if (!drag.done && !isMoved(drag)) return;
        clearTimeout(timer);
        stop();
      });
    },
  },

  drag: {
    bindType: 'pointerdown',
    delegateType: 'pointerdown',
    handle(this: Element, press: PressEvent) {
      const drag = recognise('drag', this, press);
      let dragging = false;
      follow(press.originalEvent, moved => {
        dragging ||= isMoved(moved);
        if (dragging) drag(moved);
      });
    },
  },
};

Object.assign($.event.special, gestures);
