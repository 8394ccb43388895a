import $ from 'jquery';

const lastTouch = new WeakMap<EventTarget, number>();
/** A touch passes all elements around it that listen, and counts once. */
const counted = new WeakSet<Event>();

/** Two touches of the same element within half a second; those closer than a bounce count as one. */
function count(touch: Event): void {
  const { target, timeStamp } = touch;
  if (!target || counted.has(touch)) return;
  counted.add(touch);
  const pause = timeStamp - (lastTouch.get(target) ?? Number.NEGATIVE_INFINITY);
  const isDouble = pause > 20 && pause < 500;
  lastTouch.set(target, isDouble ? Number.NEGATIVE_INFINITY : timeStamp);
  if (isDouble) $(target).trigger('dblclick');
}

/** From now on `$(element).on('dblclick', …)` hears double taps, in the place of the browser's own event. */
export function useDoubleTap(): void {
  $.event.special['dblclick'] = {
    setup(this: EventTarget) {
      this.addEventListener('touchend', count);
    },
    teardown(this: EventTarget) {
      this.removeEventListener('touchend', count);
    },
  };
}
