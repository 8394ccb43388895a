/** How the controls that several appliances have are drawn. */

/** Marks the one button of a menu whose `data-value` this is; none, when it has no such button. */
export function markOption($menu: JQuery, value: unknown): void {
  for (const option of $menu.find('[data-value]')) {
    const isChosen = option.dataset['value'] === String(value);
    option.classList.toggle('activeTile', isChosen);
    option.setAttribute('aria-pressed', String(isChosen));
  }
}

/** The `data-value` of the button that was tapped. */
export const tappedValue = (event: JQuery.TriggeredEvent): string => event.currentTarget.dataset.value;

/** The upper ends of the stages of a filter's life: 0 is used up, 10 is time to order. */
const bands = [0, 10, 25, 50, 75, 100];
const stateOf = (band: number): string => `state-${String(band).padStart(2, '0')}`;

/**
 * Draws a view's `<span class="gauge"><i></i><b></b></span>`, a ring that empties with the filter, and shows its
 * warnings: `.timeOrder` near the filter's end, `.timeReplace` at it.
 */
export function drawFilter($view: JQuery, percent: number): void {
  const band = bands.find(band => percent <= band) ?? 100;
  const $gauge = $view.find('.gauge').removeClass(bands.map(stateOf)).addClass(stateOf(band));
  $gauge
    .css('--part', `${percent}%`)
    .find('b')
    .text(Number.isNaN(percent) ? '' : `${percent}%`);
  $view.find('.timeOrder, .timeReplace').prop('hidden', true);
  if (band <= 10) $view.find(band ? '.timeOrder' : '.timeReplace').prop('hidden', false);
}
