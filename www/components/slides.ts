/** Slides that scroll sideways, with a dot for each. What it gives moves on or back, and is false at the ends. */
export function followSlides(slides: HTMLElement, dots: HTMLElement): (by: 1 | -1) => boolean {
  const steps = [...slides.children];
  // For a keyboard, whose arrows then scroll them.
  slides.tabIndex = 0;
  dots.replaceChildren(...steps.map(() => document.createElement('li')));
  let current = 0;
  const show = (step: number) => {
    current = step;
    [...dots.children].forEach((dot, i) => {
      dot.classList.toggle('current', i === step);
    });
  };
  const observer = new IntersectionObserver(
    entries => {
      for (const entry of entries) if (entry.isIntersecting) show(steps.indexOf(entry.target));
    },
    { root: slides, threshold: 0.6 },
  );
  for (const step of steps) observer.observe(step);
  return by => {
    const wanted = steps[current + by];
    wanted?.scrollIntoView({ behavior: 'smooth', inline: 'center' });
    return Boolean(wanted);
  };
}

/** Slides with a button that goes on. Calls `end` at the last one. */
export function startSlides(
  slides: HTMLElement,
  dots: HTMLElement,
  next: HTMLElement,
  end: () => void,
): void {
  const move = followSlides(slides, dots);
  next.addEventListener('click', () => move(1) || end());
}
