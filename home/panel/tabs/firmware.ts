/*
 * Offers an outcome of the firmware update for each device, and two buttons that set it for all at
 * once. Both ways end in the same request, and the snapshot's newFirmware gives each control its
 * position.
 */
import { html } from 'lit';
import { outcomes } from '../../devices/firmware.ts';
import type { Snapshot } from '../../home.ts';
import { button, card, control } from '../controls.ts';
import { pull } from '../remote.ts';

const options = { '': 'there is none', ...outcomes };

/**
 * JSON leaves out undefined fields, so without udns the request names no devices.
 */
const release = (outcome: unknown, udns?: string[]) => pull('POST', '/firmware', { outcome, udns });

export const firmware = ({ devices, newFirmware }: Snapshot) =>
  card(
    'New firmware',
    html`<p class="buttons">
        ${button('Release for all', () => release('succeeds'), 'main')}
        ${button('Withdraw all', () => release(''))}
      </p>
      <p class="hint">The app looks for it a minute after its start, then every two hours, and when its firmware screen is opened.</p>
      ${devices.map(({ information: { udn }, properties }) =>
        control({ label: properties.friendlyName || udn, options, position: newFirmware[udn] }, outcome =>
          release(outcome, [udn]),
        ),
      )}`,
  );
