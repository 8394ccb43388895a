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

const bands = [0, 10, 25, 50, 75, 100] as const;

/** The upper end of a sixth of a filter's life: 0 is used up, 10 is time to order. */
export type Band = (typeof bands)[number];

export const filterBand = (percent: number): Band => bands.find(band => percent <= band) ?? 100;

/** Draws `<span class="gauge"><i></i><b></b></span>`: a ring that empties with the filter, and the percentage. */
export function drawGauge($gauge: JQuery, percent: number): void {
  const stateOf = (band: Band) => `state-${String(band).padStart(2, '0')}`;
  $gauge.removeClass(bands.map(stateOf)).addClass(stateOf(filterBand(percent)));
  $gauge.css('--part', `${percent}%`).find('b').text(`${percent}%`);
}
