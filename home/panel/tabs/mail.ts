/*
 * Shows each letter of the snapshot as a fold with its subject, receiver and local time.
 */
import { html } from 'lit';
import type { Snapshot } from '../../home.ts';
import { card } from '../controls.ts';

const letter = ({ time, to, subject, text }: Snapshot['mail'][number]) => html`<details>
  <summary><b>${subject}</b> to ${to} <small>${new Date(time).toLocaleString('en-GB')}</small></summary>
  <pre>${text}</pre>
</details>`;

/**
 * The letters are reversed after map has made a new array, so the snapshot keeps its order.
 */
export const mail = (home: Snapshot) =>
  card(
    'E-mail that was sent, newest first',
    home.mail.length
      ? home.mail.map(letter).reverse()
      : html`<p class="hint">None yet. An energy plug sends its data, when it is asked to export them, and the app a report of a problem.</p>`,
  );
