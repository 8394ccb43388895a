/** Slides that scroll sideways, with dots and a button that goes on. Calls `end` at the last one. */
export function startSlides(
  slides: HTMLElement,
  dots: HTMLElement,
  next: HTMLElement,
  end: () => void,
): void {
  const steps = [...slides.children];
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
  next.addEventListener('click', () => {
    const following = steps[current + 1];
    if (following) following.scrollIntoView({ behavior: 'smooth', inline: 'center' });
    else end();
  });
}
