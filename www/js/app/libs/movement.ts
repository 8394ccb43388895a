/**
 * Movement on the screen.
 *
 * Only transforms and opacity move: the browser does that beside the script, so it stays smooth while a widget
 * works. An element rests where its style puts it; a movement only says where it comes from, or where it goes.
 */

/** An element and its way. A missing end of the way is where the element rests. */
export type Step = [element: Element, from: Keyframe, to?: Keyframe];

const EASE_OUT = 'cubic-bezier(0.215, 0.61, 0.355, 1)';
export const EASE_IN = 'cubic-bezier(0.55, 0.085, 0.68, 0.53)';

/** So long after a movement has begun a finger may still be on its way to where things were before. */
const REACTION = 500;

const wantsCalm = matchMedia('(prefers-reduced-motion: reduce)');
const running = new Set<Animation>();

// Nobody sees it, and the browser would hold everything up that waits for the end.
document.addEventListener('visibilitychange', () => {
  if (document.hidden) for (const animation of running) animation.finish();
});

/** Several elements that move as one. */
export class Movement {
  /** True when it has arrived, false when it was cancelled on the way. */
  readonly ended: Promise<boolean>;
  private readonly animations: Animation[];

  constructor(
    private readonly steps: Step[],
    duration: number,
    easing = EASE_OUT,
  ) {
    this.animations = steps.map(([element, from, to = {}]) =>
      element.animate([from, to], { duration: wantsCalm.matches ? 1 : duration, easing }),
    );
    this.ended = Promise.all(this.animations.map(follow)).then(
      () => true,
      () => false,
    );
  }

  /** What moves takes no taps until a person has seen where it is now. */
  deafen(): void {
    for (const [element] of this.steps)
      this.animations.push(element.animate({ pointerEvents: ['none', 'none'] }, REACTION));
  }

  cancel(): void {
    for (const animation of this.animations) animation.cancel();
  }
}

function follow(animation: Animation): Promise<unknown> {
  running.add(animation);
  if (document.hidden) animation.finish();
  return animation.finished.finally(() => running.delete(animation));
}

/**
 * The ways of elements from where they are to where a change of the page puts them. Those that nobody can see,
 * neither before nor after, have none.
 */
export function ways(elements: Iterable<Element>, change: () => void): Step[] {
  const places = () => new Map([...elements].map(element => [element, element.getBoundingClientRect()]));
  const isVisible = ({ top, bottom }: DOMRect) => bottom > 0 && top < innerHeight;
  const before = places();
  change();
  const steps: Step[] = [];
  for (const [element, place] of places()) {
    const old = before.get(element);
    if (!old || old.top === place.top || !(isVisible(old) || isVisible(place))) continue;
    steps.push([element, { transform: `translateY(${old.top - place.top}px)` }]);
  }
  return steps;
}

export function scrollerOf(element: Element): Element {
  let parent = element.parentElement;
  while (parent && !/auto|scroll/.test(getComputedStyle(parent).overflowY)) parent = parent.parentElement;
  return parent ?? document.scrollingElement!;
}
