/** Two touches of the same element within half a second; those closer than a bounce count as one. */
export function onDoubleTap(element: HTMLElement, listener: (target: EventTarget) => void): void {
  const lastTouch = new WeakMap<EventTarget, number>();
  element.addEventListener('touchend', ({ target, timeStamp }) => {
    if (!target) return;
    const pause = timeStamp - (lastTouch.get(target) ?? Number.NEGATIVE_INFINITY);
    const isDouble = pause > 20 && pause < 500;
    lastTouch.set(target, isDouble ? Number.NEGATIVE_INFINITY : timeStamp);
    if (isDouble) listener(target);
  });
}
