/** Real touches and clicks of the browser, for what made-up events don't show. */
import { cdp } from 'vitest/browser';

type Kind = 'touch' | 'mouse';

/** The test's frame is shrunk to fit into the window that the browser knows. */
function place(element: Element, x: number, y: number): { x: number; y: number } {
  const frame = window.frameElement!.getBoundingClientRect();
  const scale = frame.width / window.innerWidth;
  const box = element.getBoundingClientRect();
  return {
    x: frame.x + (box.x + box.width / 2 + x) * scale,
    y: frame.y + (box.y + box.height / 2 + y) * scale,
  };
}

export function pointer(kind: Kind, element: Element) {
  const start = place(element, 0, 0);
  const send = (type: 'Start' | 'Move' | 'End', at = start): Promise<unknown> => {
    if (kind === 'touch')
      return cdp().send('Input.dispatchTouchEvent', {
        type: `touch${type}`,
        touchPoints: type === 'End' ? [] : [at],
      });
    const event = { Start: 'mousePressed', Move: 'mouseMoved', End: 'mouseReleased' } as const;
    return cdp().send('Input.dispatchMouseEvent', {
      type: event[type],
      ...at,
      button: 'left',
      clickCount: 1,
    });
  };
  return {
    down: () => send('Start'),
    move: (x: number, y: number) => send('Move', place(element, x, y)),
    up: (x = 0, y = 0) => send('End', place(element, x, y)),
  };
}
