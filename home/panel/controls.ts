/*
 * Turns the description of a control into a Lit template and reports what the user does through
 * move. The shape decides the look: no position gives a button, options a select, a range a number
 * field, and anything else a switch.
 */
import { html, type TemplateResult } from 'lit';
import { live } from 'lit/directives/live.js';
import type { Control, Position } from '../control.ts';

type Move = (position?: Position) => unknown;

/**
 * The cast hides a missing element: an unknown id gives null in spite of the type.
 */
export const element = <Type extends HTMLElement>(id: string) => document.getElementById(id) as Type;

/**
 * Calls act without the click event, which a move would otherwise take for a position.
 */
export const button = (text: string, act: () => unknown, look = ''): TemplateResult =>
  html`<button type="button" class=${look} @click=${() => act()}>${text}</button>`;

export const card = (title: string, content: unknown): TemplateResult =>
  html`<section class="card" aria-label=${title}><h2>${title}</h2>${content}</section>`;

/** One labelled row. */
export function control(shown: Control, move: Move): TemplateResult {
  if (shown.position === undefined) return html`<p class="row">${button(shown.label, move)}</p>`;
  return html`<label class="row"><span>${shown.label}</span>${field(shown, move)}</label>`;
}

function field({ options, range, position }: Control, move: Move): TemplateResult {
  const changed = (read: (input: HTMLInputElement) => Position) => (event: Event) => {
    const input = event.target as HTMLInputElement;
    // An empty or out-of-range number stops here, with the browser's own message, and is not sent.
    if (input.reportValidity()) move(read(input));
  };
  if (options) {
    // A position that no label is for must not pass for the first one.
    const all = Object.hasOwn(options, String(position))
      ? options
      : { ...options, [String(position)]: position };
    return html`<select @change=${changed(({ value }) => value)}>
      ${Object.entries(all).map(
        ([value, text]) =>
          html`<option value=${value} .selected=${live(value === position)}>${text}</option>`,
      )}
    </select>`;
  }
  // Not live, or each look at the home would wipe out what is being typed.
  if (range)
    return html`<input type="number" required step="any" min=${range.min} max=${range.max}
      .value=${String(position)} @change=${changed(({ valueAsNumber }) => valueAsNumber)} />${range.unit}`;
  // live compares with what the page shows, so a switch that the user flipped goes back if the
  // home's position stayed the same.
  return html`<input type="checkbox" role="switch" .checked=${live(Boolean(position))}
    @change=${changed(({ checked }) => checked)} />`;
}
