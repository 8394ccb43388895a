/*
 * Lists the last 40 calls in the snapshot; printing the action as JSON keeps its quotes, so 9001
 * and "9001" can be told apart.
 */
import { html } from 'lit';
import type { Snapshot } from '../../home.ts';
import { card } from '../controls.ts';

const SHOWN = 40;

export const calls = (home: Snapshot) =>
  card(
    "What the app asked of the phone's shell, newest first",
    html`<ol class="calls">
      ${home.calls
        .slice(-SHOWN)
        .reverse()
        .map(
          ({ service, action, args }) =>
            html`<li><b>${service} ${JSON.stringify(action)}</b> ${JSON.stringify(args)}</li>`,
        )}
    </ol>`,
  );
